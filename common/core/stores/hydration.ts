import { logError } from 'common/base/logger'
import { deviceStorage } from 'common/platform/storage/deviceStorage'
import { observable, reaction, when } from 'mobx'
import type { PersistableStore } from './PersistableStore'

export const hydrationStore = observable({
  priorityStoresHydrated: false,
  nonPriorityStoresHydrated: false,
})

const registeredStores = new Set<PersistableStore>()
const restores = new Map<PersistableStore, Promise<void>>()
const passes: Partial<Record<'priority' | 'other', Promise<void>>> = {}

const isStore = (entry: unknown): entry is PersistableStore =>
  typeof entry === 'object' && entry !== null && 'persistenceKey' in entry

/**
 * Registers the stores of a map; restoring them is left to the two passes, which start only once every
 * provider shows its children. Calling it again for the same map registers nothing anew.
 */
export function initStores<StoreMap extends object>(storeMap: StoreMap): [StoreMap, ready: boolean] {
  for (const entry of Object.values(storeMap)) {
    if (isStore(entry)) registeredStores.add(entry)
  }
  return [storeMap, true]
}

export const rehydratePriorityStores = () =>
  runPass(
    'priority',
    store => store.isPriority === true,
    () => {
      hydrationStore.priorityStoresHydrated = true
    },
  )

export const rehydrateNonPriorityStores = () =>
  runPass(
    'other',
    store => store.isPriority !== true,
    () => {
      hydrationStore.nonPriorityStoresHydrated = true
    },
  )

/** Resolves once both passes have ended. */
export const onRehydratedHandler = () =>
  when(() => hydrationStore.priorityStoresHydrated && hydrationStore.nonPriorityStoresHydrated)

/** Restores one store out of turn. Never rejects: a store that cannot be restored keeps its defaults. */
export function rehydrateWithOptionalCachedValue(store: PersistableStore) {
  let restore = restores.get(store)
  if (!restore) {
    restore = restoreStore(store)
    restores.set(store, restore)
  }
  return restore
}

function runPass(pass: 'priority' | 'other', belongs: (store: PersistableStore) => boolean, end: () => void) {
  passes[pass] ??= Promise.all(
    [...registeredStores].filter(belongs).map(rehydrateWithOptionalCachedValue),
  ).then(end)
  return passes[pass]
}

async function restoreStore(store: PersistableStore) {
  // What cannot be read counts as no record.
  const values = (await readRecord(store).catch(logError)) ?? {}
  try {
    Object.assign(store, fitting(values, store))
    await store.afterRehydrate?.(values)
  } catch (error) {
    logError(error)
  }
  store.rehydrated = true
  keepRecordCurrent(store)
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value)

/**
 * What the store no longer keeps, and a value of another kind than its default, count as not stored: an earlier version
 * of the app may have written the record. An empty default tells no kind.
 */
function fitting(values: Record<string, unknown>, store: PersistableStore) {
  const kept = store.getPersistedValues?.() ?? {}
  const fits = ([name, value]: [string, unknown]) => {
    if (!(name in kept)) return false
    const initial = Reflect.get(store, name)
    return initial === null || initial === undefined || kindOf(initial) === kindOf(value)
  }
  const withoutMisfits = ([name, value]: [string, unknown]) => {
    const sample = store.entrySamples?.[name]
    const isEntry = (entry: unknown) => entry !== null && (sample === undefined || isLike(sample, entry))
    return [name, Array.isArray(value) ? value.filter(isEntry) : value]
  }
  return Object.fromEntries(Object.entries(values).filter(fits).map(withoutMisfits))
}

/** Has all members of the sample, each of its kind. A list in the sample holds one entry, which stands for all. */
function isLike(sample: unknown, value: unknown): boolean {
  if (kindOf(sample) !== kindOf(value)) return false
  if (Array.isArray(value)) return value.every(entry => isLike((sample as unknown[])[0], entry))
  return (
    typeof sample !== 'object' ||
    Object.entries(sample ?? {}).every(([name, member]) => isLike(member, Reflect.get(value as object, name)))
  )
}

interface StoredRecord {
  version?: number
  values: Record<string, unknown>
}

async function readRecord({ persistenceKey, persistenceVersion, storage = deviceStorage }: PersistableStore) {
  const text = persistenceKey && (await storage.getItem(persistenceKey))
  if (!text) return {}
  const record = JSON.parse(text) as StoredRecord
  return record.version === persistenceVersion ? record.values : {}
}

/** Starts after the restore, so that the defaults never replace a stored record. */
function keepRecordCurrent(store: PersistableStore) {
  const { persistenceKey, persistenceVersion, storage = deviceStorage } = store
  if (!persistenceKey) return
  let written = Promise.resolve()
  reaction(
    () => JSON.stringify({ version: persistenceVersion, values: store.getPersistedValues?.() ?? {} }),
    record => {
      // One after the other: a slow write must not replace a later one.
      written = written.then(() => storage.setItem(persistenceKey, record)).catch(logError)
    },
    { onError: logError },
  )
}
