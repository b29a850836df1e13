// What lies in the phone and not in the packages. Everything above it is the app as it is shipped.
import { Dimensions, Linking } from 'react-native'

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 }
// Window and screen are equal here, so nothing is taken off for the bars of a phone.
Dimensions.set({ window: screen, screen })

// The app starts without a link unless a test file gives one before it renders.
jest.mocked(Linking.getInitialURL).mockResolvedValue(null)
jest.mocked(Linking.canOpenURL).mockResolvedValue(true)
// The listener stays in the recorded calls, from where openLink in nativeApp.ts takes it.
jest.mocked(Linking.addEventListener).mockReturnValue({ remove() {} } as never)

/** Takes every call, and answers with nothing but where the answer is given. */
function mockNative(answers: Record<string, unknown> = {}) {
  // Holds the given answers and each function made later, so a name leads to the same function
  // every time and a test can look up its calls.
  const members: Record<string | symbol, unknown> = { __esModule: true, ...answers }
  const native: object = new Proxy(members, {
    get(_, name) {
      // With a function called "then" the object would pass for a promise, and awaiting it would
      // never end. "default" leads back to the object itself, so default and named imports share
      // their functions.
      if (!(name in members) && name !== 'then')
        members[name] = name === 'default' ? native : jest.fn(async () => {})
      return members[name]
    },
  })
  return native
}
/**
 * The factories below are lifted above the rest of the file, and Jest lets them use outside names
 * only if these begin with "mock".
 */
const mockGranted = async () => ({ granted: true, canAskAgain: true })

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// The module is reachable by its source and by its built file, so both paths are replaced.
jest.mock('react-native-gesture-handler/src/RNGestureHandlerModule', () => mockNative())
jest.mock('react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule', () => mockNative())
// A plain string as a component renders as an element of that name, with nothing native behind it.
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView', WebView: 'WebView' }))
jest.mock('react-native-blob-util', () => mockNative())
jest.mock('expo-crypto', () => jest.requireActual('node:crypto'))
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: 'en' }] }))
// The items live in memory as long as this mocked module does. A missing key gives null, not
// undefined.
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void items.set(key, value),
    deleteItemAsync: async (key: string) => void items.delete(key),
  }
})
// The watch never reports by itself: tests take its listener and play positions to it. The last
// known position gets its time when asked, so it is always fresh.
jest.mock('expo-location', () =>
  mockNative({
    getForegroundPermissionsAsync: mockGranted,
    requestForegroundPermissionsAsync: mockGranted,
    hasServicesEnabledAsync: async () => true,
    watchPositionAsync: jest.fn(async () => ({ remove() {} })),
    getLastKnownPositionAsync: async () => ({
      coords: { latitude: 46.49, longitude: 9.84, altitude: 1800, accuracy: 10 },
      timestamp: Date.now(),
    }),
  }),
)
// Wrapped in jest.fn, so that a test can change the answers.
jest.mock('expo-image-picker', () =>
  mockNative({
    getCameraPermissionsAsync: jest.fn(mockGranted),
    requestCameraPermissionsAsync: jest.fn(mockGranted),
  }),
)
jest.mock('expo-camera', () => ({ CameraView: 'CameraView' }))
jest.mock('expo-media-library', () => mockNative({ getPermissionsAsync: mockGranted }))
jest.mock('expo-tracking-transparency', () => mockNative({ requestTrackingPermissionsAsync: mockGranted }))
jest.mock('expo-notifications', () =>
  mockNative({
    getPermissionsAsync: mockGranted,
    requestPermissionsAsync: mockGranted,
    getDevicePushTokenAsync: async () => ({ data: 'push token' }),
    getLastNotificationResponse: () => null,
    getPresentedNotificationsAsync: async () => [],
  }),
)
jest.mock('@rnmapbox/maps', () => require('./mapPackage'))
// Reports an empty object at once, during the subscription itself.
jest.mock('react-native-branch', () =>
  mockNative({ subscribe: (listener: (report: object) => void) => listener({}) }),
)
jest.mock('@braze/react-native-sdk', () =>
  mockNative({ getDeviceId: (answer: (error: null, id: string) => void) => answer(null, 'this phone') }),
)
jest.mock('@react-native-firebase/analytics', () => mockNative())
jest.mock('@react-native-firebase/app', () => ({
  // The key is looked up at each call, because startNativeApp sets it only after this file has
  // run.
  getApps: () => (process.env.EXPO_PUBLIC_SEGMENT_KEY ? [{ options: { apiKey: 'a1b2c3' } }] : []),
}))
jest.mock('@segment/analytics-react-native', () => {
  // Made once and handed out by every createClient, so a test that asks for a client gets the one
  // the app has used.
  const client = mockNative()
  return { createClient: () => client }
})
