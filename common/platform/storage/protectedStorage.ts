import * as SecureStore from 'expo-secure-store'
import { deviceStorage } from './deviceStorage'
import type { KeyValueStorage } from './KeyValueStorage'

/** Goes with the app when it is deleted, while an iPhone keeps the secrets themselves for the next installation. */
const markOf = (key: string) => `protected:${key}`

/** For what nobody but the app may read, such as access tokens. */
export const protectedStorage: KeyValueStorage = {
  async getItem(key) {
    // Without its mark a secret may be that of whoever had the app before.
    return (await deviceStorage.getItem(markOf(key))) ? SecureStore.getItemAsync(key) : null
  },
  async setItem(key, value) {
    await SecureStore.setItemAsync(key, value)
    await deviceStorage.setItem(markOf(key), 'set')
  },
  removeItem: key => SecureStore.deleteItemAsync(key),
}
