import * as SecureStore from 'expo-secure-store'
import type { KeyValueStorage } from './KeyValueStorage'

/** For what nobody but the app may read, such as access tokens. */
export const protectedStorage: KeyValueStorage = {
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: key => SecureStore.deleteItemAsync(key),
}
