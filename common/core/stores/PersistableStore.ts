import type { KeyValueStorage } from 'common/platform/storage/KeyValueStorage'

/** What a store tells the framework that keeps it on the device. */
export interface PersistableStore {
  /** Names the store's record on the device; a store without it is neither kept nor restored. */
  persistenceKey?: string
  /** Raised when a value that is kept changes its form; records of another version count as none. */
  persistenceVersion?: number
  /** The fields to keep, as plain data under the names of the store's own fields. */
  getPersistedValues?(): Record<string, unknown>
  /** For each stored list a sample of its entries. Those that lack something of it are not restored. */
  entrySamples?: Record<string, unknown>
  rehydrated?: boolean
  /** Restored at once; the others follow a little later. */
  isPriority?: boolean
  /**
   * Runs when the stored fields are in place, before `rehydrated` turns true. Gets all that was stored: an earlier
   * version of the app may have kept something in another form.
   */
  afterRehydrate?(stored: Record<string, unknown>): void | Promise<void>
  clearUserData?(): void | Promise<void>
  enabled?: boolean
  /** Where the record lies: secrets belong into protected storage. */
  storage?: KeyValueStorage
}
