import i18next from 'i18next'
import { configure } from 'mobx'
import { Dimensions } from 'react-native'
import './projects/talvero/settings/initTalveroSettings'

// A phone of common size.
const screen = { width: 390, height: 844, scale: 3, fontScale: 1 }
Dimensions.set({ window: screen, screen })

configure({ enforceActions: 'never' })
i18next.init({ lng: 'en', resources: {}, keySeparator: false, nsSeparator: false })

// What lies in the phone and not in the packages.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.mock('expo-media-library', () => ({}))
jest.mock('expo-notifications', () => ({}))
jest.mock('@braze/react-native-sdk', () => ({}))
jest.mock('@react-native-firebase/app', () => ({ getApps: () => [] }))
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@rnmapbox/maps', () => {
  const views = ['MapView', 'Camera', 'Images', 'ShapeSource', 'UserLocation']
  const layers = ['CircleLayer', 'FillLayer', 'LineLayer', 'SymbolLayer']
  return {
    ...Object.fromEntries([...views, ...layers].map(name => [name, name])),
    UserLocationRenderMode: { Native: 'native', Normal: 'normal' },
    setAccessToken: async () => {},
  }
})
jest.mock('@segment/analytics-react-native', () => ({}))
jest.mock('common/platform/hasServiceKey', () => ({ hasServiceKey: () => false }))
