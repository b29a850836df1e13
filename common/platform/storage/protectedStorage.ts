import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import * as SecureStore from 'expo-secure-store'
import { deviceStorage } from './deviceStorage'
import type { KeyValueStorage } from './KeyValueStorage'

const FIRST_WAIT = 250
const LAST_WAIT = 16_000

/** Goes with the app when it is deleted, while an iPhone keeps the secrets themselves for the next installation. */
const markOf = (key: string) => `protected:${key}`

/**
 * For what nobody but the app may read, such as access tokens. A key store that is locked or busy fails, which says
 * nothing about what it holds: it is asked again. After half a minute it counts as broken, and the call fails.
 */
export const protectedStorage: KeyValueStorage = {
  getItem: key =>
    patiently(async () =>
      // Without its mark a secret may be that of whoever had the app before.
      (await deviceStorage.getItem(markOf(key))) ? await SecureStore.getItemAsync(key) : null,
    ),
  setItem: (key, value) =>
    patiently(async () => {
      await SecureStore.setItemAsync(key, value)
      await deviceStorage.setItem(markOf(key), 'set')
    }),
  removeItem: key => SecureStore.deleteItemAsync(key),
}

async function patiently<Answer>(ask: () => Promise<Answer>) {
  for (let wait = FIRST_WAIT; wait <= LAST_WAIT; wait *= 2) {
    try {
      return await ask()
    } catch (error) {
      logError(error)
    }
    await delay(wait)
  }
  return ask()
}
