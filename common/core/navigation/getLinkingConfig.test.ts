/*
 * Checks who takes a link that reaches the app. One linking object serves all tests, and receive
 * pushes a URL through the callback that it registers. The navigation functions are spies, so a
 * case sees which was called and with what, without any screens. The last tests cover the state
 * made from a path and the link that started the app.
 */
import { getStateFromPath } from '@react-navigation/native'
import { links } from 'common/platform/links/links'
import { getLinkingConfig, reopenLaunchLink } from './getLinkingConfig'
import * as NavigationService from './NavigationService'

const toExplore = jest.spyOn(NavigationService, 'navigateToExploreDeepLink').mockReturnValue(undefined)
const toPermission = jest.spyOn(NavigationService, 'navigatePermissionRequestDeepLink').mockReturnValue()

const toLogin = jest.spyOn(NavigationService, 'navigateToExploreScreen').mockReturnValue()

/**
 * pathsOf reads no more of a route than its path, so this function is not called here.
 */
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

// Forgets the calls but keeps the return values set above, which a reset would drop.
beforeEach(() => jest.clearAllMocks())

async function receive(url: string, toScreen = jest.fn()) {
  const subscribe = jest.spyOn(links, 'subscribe').mockReturnValue(() => {})
  linking.subscribe?.(toScreen)
  // Awaits the callback just registered, so uncoverScreens and the routing are done before
  // anything is expected.
  await subscribe.mock.lastCall?.[0](url)
}

// A router can decline: without "?type=" the permission link goes on to the screen, as does the
// bare profile, whose path is only "/". A host without a router goes there directly, and "no link"
// makes URL throw, so nobody takes it.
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
])('%s is taken by: %s', async (url, taker) => {
  const toScreen = jest.fn()

  await receive(url, toScreen)

  const taken = { explore: toExplore, permission: toPermission, login: toLogin, screen: toScreen }
  const takers = Object.entries(taken).filter(([, take]) => take.mock.calls.length > 0)
  // Compares the whole list, so a link taken twice fails too.
  expect(takers.map(([name]) => name)).toEqual(taker ? [taker] : [])
})

test('the last of two values counts', async () => {
  await receive('talverobeta://explore/search?term=a%20b&openNow=false&openNow=true')
  // Object.fromEntries keeps the last of equal names. The values stay text, and the action keeps
  // the slash of its path.
  expect(toExplore).toHaveBeenCalledWith({ action: '/search', term: 'a b', openNow: 'true' })
})

test('a linked screen lies on the first one of its tab', () => {
  // initialRouteName is what puts ExploreLanding below the detail, so that there is a screen to go
  // back to.
  const tab = getStateFromPath('explore/detail/42', linking.config)?.routes[0]

  expect(tab?.name).toBe('Explore')
  expect(tab?.state?.routes).toEqual([
    expect.objectContaining({ name: 'ExploreLanding' }),
    expect.objectContaining({ name: 'ExplorePOIDetail', params: { id: '42' } }),
  ])
})

test('a link hands its parameters to the screen, but gives the navigation no orders', () => {
  // "%73tate" reads "state" once decoded, so names must be compared after decoding. Only tab is
  // left of the query; the id comes from the path.
  const link = 'explore/detail/42?screen=constructor&%73tate=1&params=2&tab=menu'
  const tab = linking.getStateFromPath?.(link, linking.config)?.routes[0]

  expect(tab?.state?.routes[1]?.params).toEqual({ id: '42', tab: 'menu' })
})

test.each([
  ['talverobeta://live', 'talverobeta://live'],
  ['https://a.example', null],
])('started by %s, the app opens %s, and again when it has screens', async (launchUrl, opened) => {
  const open = jest.spyOn(links, 'open').mockReset().mockResolvedValue()
  jest.spyOn(links, 'takeLaunchUrl').mockResolvedValue(launchUrl)

  expect(await linking.getInitialURL?.()).toBe(opened)
  expect(open).not.toHaveBeenCalled()
  // Takes the address that getInitialURL has remembered, then forgets it, so the next case reads
  // its own.
  await reopenLaunchLink()
  expect(open.mock.calls.flat()).toEqual(opened ? [opened] : [])
})
