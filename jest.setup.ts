import i18next from 'i18next'
import { configure } from 'mobx'
import { Dimensions } from 'react-native'
import './projects/talvero/settings/initTalveroSettings'

// A phone of common size.
const screen = { width: 390, height: 844, scale: 3, fontScale: 1 }
Dimensions.set({ window: screen, screen })

configure({ enforceActions: 'never' })
i18next.init({
  lng: 'en',
  resources: {},
  compatibilityJSON: 'v3',
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false },
})

// A test that wants an answer gives it; none reaches the services that may be running on this machine.
globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'))

// What lies in the phone and not in the packages.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.mock('react-native-webview', () => ({ __esModule: true, default: 'WebView', WebView: 'WebView' }))
jest.mock('react-native-blob-util', () => ({}))
jest.mock('expo-media-library', () => ({}))
jest.mock('expo-notifications', () => ({}))
jest.mock('@braze/react-native-sdk', () => ({}))
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }))
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@rnmapbox/maps', () => require('./e2e/native/mapPackage'))
jest.mock('@segment/analytics-react-native', () => ({}))
jest.mock('common/platform/services/hasServiceKey', () => ({ hasServiceKey: () => false }))
