/**
 * Plays several starts of the app within one process. Each `start` empties the module registry,
 * loads the settings, and collects what the launch link, the deep links and the notifications hand
 * over, in that order. The mocked phone reports the same at each start, so whatever is missing
 * from a result was held back by the app. This map stands outside the modules and outlasts a
 * reset, as a device's storage outlasts a restart.
 */
const mockKept = new Map<string, string>()
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockKept.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockKept.set(key, value),
  removeItem: async (key: string) => void mockKept.delete(key),
}))
// The reload does nothing here; the test calls `start` itself in its place.
jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }))
jest.mock('common/platform/services/hasServiceKey', () => ({ hasServiceKey: () => true }))

// What a phone tells at each start, whether the guest has just done it or long ago.
jest.mock('expo-notifications', () => ({
  setNotificationHandler() {},
  addNotificationReceivedListener() {},
  addNotificationResponseReceivedListener() {},
  getLastNotificationResponse: () => ({
    notification: { request: { identifier: 'snow', content: { data: { uri: 'live' } }, trigger: null } },
  }),
}))
jest.mock('react-native-branch', () => ({
  subscribe: (listener: (report: object) => void) =>
    listener({ params: { '+rn_cached_initial_event': true, $deeplink_path: 'shop' } }),
}))

/** The app's code runs from its beginning: what it follows. */
async function start() {
  // Throws away module state such as the `isRestarted` promise, which would otherwise still answer
  // for the previous start.
  jest.resetModules()
  require('projects/talvero/settings/initTalveroSettings')
  const { Linking } = require('react-native')
  // Has to follow the reset: the code loaded afterwards gets a new `Linking`, and a spy on the old
  // one would not be seen.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('talverobeta://profile')
  const followed: unknown[] = []
  const follow = (what: unknown) => what && followed.push(what)

  const { links } = require('common/platform/links/links')
  // The second call has to give null, which `follow` skips; a link given twice would appear twice
  // in the list.
  for (const _ of ['first screen', 'screen after a failure']) follow(await links.takeLaunchUrl())
  const { deepLinks } = require('common/platform/links/deepLinks')
  deepLinks.subscribe(({ params }: { params: Record<string, unknown> }) => follow(params.$deeplink_path))
  const { notificationCenter } = require('common/platform/notifications')
  notificationCenter.subscribe(({ payload }: { payload: { uri: string } }) => follow(payload.uri))
  // Lets promises that are already under way settle, so that late reports are in the list before
  // it is returned.
  await new Promise(setImmediate)
  return followed
}

test('what has started the app is followed once, also when the app restarts itself', async () => {
  expect(await start()).toEqual(['talverobeta://profile', 'shop', 'live'])

  await require('./restartApp').restartApp()
  // This start finds the mark that `restartApp` has stored and removes it, so the start after it
  // counts as an ordinary one.
  expect(await start()).toEqual([])

  // The guest has followed the links again; a message goes with its tap.
  expect(await start()).toEqual(['talverobeta://profile', 'shop'])
})
