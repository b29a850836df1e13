/*
 * Keeps values in the browser under AES-GCM. `setItem` encrypts with a new iv and stores both
 * parts as `iv.data` in Base64; `getItem` splits them and decrypts. Both wait for `getKey`, which
 * opens the database on first use and creates the key if there is none. `removeItem` leaves the
 * key alone, since the other values depend on it.
 */
import type { KeyValueStorage } from './KeyValueStorage'

// Values lie encrypted in the local storage. Their key lies in the browser's database and can be used there,
// but not be read out.

const DATABASE = 'kavu-protected'
const KEYS = 'keys'
const STORAGE_PREFIX = 'protected:'

function completed<T>(request: IDBRequest<T>) {
  return new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

async function openKey() {
  const opening = indexedDB.open(DATABASE, 1)
  // Runs when the database is new; without the store, the transaction below would throw.
  opening.onupgradeneeded = () => opening.result.createObjectStore(KEYS)
  const database = await completed(opening)
  const known = await completed<CryptoKey | undefined>(
    database.transaction(KEYS).objectStore(KEYS).get('storage'),
  )
  if (known) return known
  // `false` makes the key non-extractable: the database can hold it as an object, but no script
  // can export its bytes.
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  // Waited for before the key is handed out, so that nothing is encrypted with a key that could
  // not be stored.
  await completed(database.transaction(KEYS, 'readwrite').objectStore(KEYS).put(key, 'storage'))
  return key
}

let key: Promise<CryptoKey> | undefined
const getKey = () => {
  // The promise is kept rather than the key, so calls that overlap share one `openKey` and cannot
  // generate two keys.
  key ??= openKey()
  return key
}

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes))
const toBytes = (text: string) => Uint8Array.from(atob(text), character => character.charCodeAt(0))

export const protectedStorage: KeyValueStorage = {
  async getItem(name) {
    const stored = localStorage.getItem(STORAGE_PREFIX + name)
    if (!stored) return null
    // Base64 has no dot, so the split gives exactly the two parts.
    const [iv = '', data = ''] = stored.split('.')
    // Rejects if the data was altered or belongs to another key; such a value fails and is not
    // reported as null.
    const value = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: toBytes(iv) },
      await getKey(),
      toBytes(data),
    )
    return new TextDecoder().decode(value)
  },
  async setItem(name, value) {
    // AES-GCM must not see the same iv twice under one key, hence a new one per write. It is no
    // secret and may lie beside the data.
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const data = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await getKey(),
      new TextEncoder().encode(value),
    )
    localStorage.setItem(STORAGE_PREFIX + name, `${toText(iv)}.${toText(new Uint8Array(data))}`)
  },
  async removeItem(name) {
    localStorage.removeItem(STORAGE_PREFIX + name)
  },
}
