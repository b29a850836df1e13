import { configure } from 'mobx'
import './projects/talvero/settings/initTalveroSettings'

configure({ enforceActions: 'never' })

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
