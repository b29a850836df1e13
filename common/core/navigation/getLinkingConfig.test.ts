import { getStateFromPath } from '@react-navigation/native'
import { links } from 'common/platform/links/links'
import { getLinkingConfig } from './getLinkingConfig'
import * as NavigationService from './NavigationService'

const toExplore = jest.spyOn(NavigationService, 'navigateToExploreDeepLink').mockReturnValue(undefined)
const toPermission = jest.spyOn(NavigationService, 'navigatePermissionRequestDeepLink').mockReturnValue()

const toLogin = jest.spyOn(NavigationService, 'navigateToExploreScreen').mockReturnValue()

const screen = () => () => null
const linking = getLinkingConfig({
  screens: {
    Explore: {
      path: 'explore',
      initialRouteName: 'ExploreLanding',
      screens: { ExploreLanding: { screen, path: '' }, ExplorePOIDetail: { screen, path: 'detail/:id' } },
    },
  },
})

beforeEach(() => jest.clearAllMocks())

test.each([
  ['talverobeta://explore/search?term=a%20b&openNow=false&openNow=true', 'explore'],
  ['talverobeta://explore/favorites', 'explore'],
  ['talverobeta://request-permission?type=location', 'permission'],
  ['talverobeta://request-permission', 'screen'],
  ['talverobeta://explore/detail/42', 'screen'],
  ['talverobeta://live/webcams/7', 'screen'],
  ['talverobeta://profile', 'screen'],
  ['talverobeta://profile/membership/activate/card?activationCode=TLV-1', 'login'],
  ['no link', undefined],
])('%s is taken by: %s', (url, taker) => {
  let receive = (_url: string) => {}
  jest.spyOn(links, 'subscribe').mockImplementation(listener => {
    receive = listener
    return () => {}
  })
  const toScreen = jest.fn()
  linking.subscribe?.(toScreen)

  receive(url)

  const taken = { explore: toExplore, permission: toPermission, login: toLogin, screen: toScreen }
  const takers = Object.entries(taken).filter(([, take]) => take.mock.calls.length > 0)
  expect(takers.map(([name]) => name)).toEqual(taker ? [taker] : [])
})

test('the last of two values counts', () => {
  jest.spyOn(links, 'subscribe').mockImplementation(receive => {
    receive('talverobeta://explore/search?term=a%20b&openNow=false&openNow=true')
    return () => {}
  })
  linking.subscribe?.(() => {})
  expect(toExplore).toHaveBeenCalledWith({ action: '/search', term: 'a b', openNow: 'true' })
})

test('a linked screen lies on the first one of its tab', () => {
  const tab = getStateFromPath('explore/detail/42', linking.config)?.routes[0]

  expect(tab?.name).toBe('Explore')
  expect(tab?.state?.routes).toEqual([
    expect.objectContaining({ name: 'ExploreLanding' }),
    expect.objectContaining({ name: 'ExplorePOIDetail', params: { id: '42' } }),
  ])
})

test('a link hands its parameters to the screen, but gives the navigation no orders', () => {
  const link = 'explore/detail/42?screen=constructor&%73tate=1&params=2&tab=menu'
  const tab = linking.getStateFromPath?.(link, linking.config)?.routes[0]

  expect(tab?.state?.routes[1]?.params).toEqual({ id: '42', tab: 'menu' })
})

test('a launch link of the app also comes back as an event, any other does not start it', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue()
  jest
    .spyOn(links, 'getLaunchUrl')
    .mockResolvedValueOnce('talverobeta://live')
    .mockResolvedValueOnce('https://a.example')

  expect(await linking.getInitialURL?.()).toBe('talverobeta://live')
  expect(await linking.getInitialURL?.()).toBeNull()
  expect(open.mock.calls).toEqual([['talverobeta://live']])
})
