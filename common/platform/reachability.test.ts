/*
 * Runs the real package on a faked native module and a faked fetch, to show that an answer from
 * the backend alone is enough.
 */
import { settings } from 'common/base/settings/settings'
import { reachability } from './reachability'

// The package itself, down to an iPhone in a Wi-Fi, which tells no more than this.
jest.mock('@react-native-community/netinfo', () => jest.requireActual('@react-native-community/netinfo'))
jest.mock('@react-native-community/netinfo/lib/commonjs/internal/nativeModule', () => ({
  __esModule: true,
  default: {
    configure() {},
    addListener() {},
    removeListeners() {},
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }),
  },
}))

test('the internet can be reached while the backend answers anything, whoever else does not', async () => {
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockImplementation(async address => {
    if (address !== settings.api.url) throw new Error('No answer')
    // An error status on purpose: reachabilityTest accepts whatever comes back.
    return new Response(null, { status: 405 })
  })
  const hear = jest.fn()
  reachability.subscribe(state => hear(state.isInternetReachable))
  // Under fake timers nothing scheduled runs by itself; this also lets pending promises settle
  // before the check.
  await jest.advanceTimersByTimeAsync(1000)
  expect(hear).toHaveBeenLastCalledWith(true)
})
