/*
 * Runs the navigation functions against a fake navigator and a spied `links.open`, so that no real
 * screen or link opens. The navigator is held in the module and shared by all its functions, which
 * is why it is handed over again before each test. Links are checked by the address that reaches
 * `open`, screens by the action that reaches `dispatch`.
 */
import { hydrationStore } from 'common/core/stores/hydration'
import { links } from 'common/platform/links/links'
import {
  handleAuthRedirectScreenNavigation,
  navigateBack,
  navigateToExploreScreen,
  navigateToUrl,
  navigateToUrlAfterRehydration,
  popToTop,
  setTopLevelNavigator,
} from './NavigationService'

/**
 * It has to give a promise, because the code calls `catch` on the result.
 */
const open = jest.spyOn(links, 'open').mockResolvedValue()
const navigator = { canGoBack: jest.fn(), dispatch: jest.fn(), getRootState: jest.fn(), goBack: jest.fn() }

beforeEach(() => {
  // Clears the recorded calls but not the return values, so what `mockReturnValue` sets in one
  // test still holds in the next.
  jest.clearAllMocks()
  setTopLevelNavigator(navigator)
})

test.each([
  ['https://talvero.example/a', 'https://talvero.example/a'],
  ['tel:+41000000000', 'tel:+41000000000'],
  ['/profile/edit-profile', 'talverobeta://profile/edit-profile'],
  ['explore/info/abc', 'talverobeta://explore/info/abc'],
  ['lorvent://live/webcams/7', 'talverobeta://live/webcams/7'],
  ['talverobeta://live', 'talverobeta://live'],
  ['Lorvent://live', 'talverobeta://Lorvent://live'],
  ['sms:123', 'talverobeta://sms:123'],
  ['HTTPS://talvero.example', 'talverobeta://HTTPS://talvero.example'],
])('the link %s is opened as %s', (link, url) => {
  expect(navigateToUrl(link)).toBe(true)
  expect(open).toHaveBeenCalledWith(url)
})

test('a link that arrives while the app starts opens once, 750 ms after the stores are back', async () => {
  jest.useFakeTimers()
  const opened = navigateToUrlAfterRehydration('live')
  // Proves that the 750 ms do not run before the stores are back, however long that takes.
  await jest.advanceTimersByTimeAsync(5000)
  hydrationStore.priorityStoresHydrated = true
  hydrationStore.nonPriorityStoresHydrated = true

  await jest.advanceTimersByTimeAsync(749)
  expect(open).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(await opened).toBe(true)
  expect(open).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('after the sign-in a link from outside leads nowhere but into the app', () => {
  handleAuthRedirectScreenNavigation('https://evil.example/login')
  handleAuthRedirectScreenNavigation('')
  handleAuthRedirectScreenNavigation({})
  expect(open.mock.calls).toEqual([['talverobeta://evil.example/login']])
  expect(navigator.dispatch).not.toHaveBeenCalled()

  handleAuthRedirectScreenNavigation({ url: 'https://talvero.example/offers' })
  expect(open).toHaveBeenLastCalledWith('https://talvero.example/offers')

  handleAuthRedirectScreenNavigation({ routeName: 'ExploreLanding', params: { id: '1' } })
  expect(navigator.dispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      payload: expect.objectContaining({ name: 'ExploreLanding', params: { id: '1' } }),
    }),
  )
})

test('the first screen is the end of the way back', () => {
  navigator.canGoBack.mockReturnValue(false)
  navigateBack()
  popToTop()
  expect(navigator.goBack).not.toHaveBeenCalled()
  expect(navigator.dispatch).not.toHaveBeenCalled()
})

test.each([
  [
    'its tab is open',
    0,
    'ExploreInfo',
    { target: 'stack', payload: { name: 'ExploreInfo', params: { id: '1' }, pop: true } },
  ],
  [
    'another tab is open',
    1,
    'ExploreInfo',
    { payload: { name: 'Explore', params: { screen: 'ExploreInfo' } } },
  ],
  [
    'its stack does not know it yet',
    0,
    'ExploreLogin',
    { payload: { name: 'Explore', params: { screen: 'ExploreLogin' } } },
  ],
] as const)('a screen is ordered from the right navigator when %s', (_, index, screen, order) => {
  // Both tabs know `ExploreInfo`, so with index 1 only the name of the open tab keeps the order
  // from going to the wrong stack.
  const state = { key: 'stack', routeNames: ['ExploreInfo'] }
  navigator.getRootState.mockReturnValueOnce({
    index,
    routes: [
      { name: 'Explore', state },
      { name: 'Live', state },
    ],
  })
  navigateToExploreScreen(screen, { id: '1' })
  // The nested array also fixes the number of orders at one.
  expect(navigator.dispatch.mock.calls).toMatchObject([[order]])
})
