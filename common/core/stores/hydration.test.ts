/*
 * Takes stores through restore and keeping, with a map in place of the device's storage. Single
 * stores are restored by hand; the last test alone registers some and runs the two passes.
 * Records, passes and the flags of `hydrationStore` outlive a test, so stores need keys of their
 * own, and the gate can be seen opening only once.
 */
import type { KeyValueStorage } from 'common/platform/storage/KeyValueStorage'
import { observable } from 'mobx'
import {
  hydrationStore,
  initStores,
  onRehydratedHandler,
  rehydrateNonPriorityStores,
  rehydratePriorityStores,
  rehydrateWithOptionalCachedValue,
} from './hydration'
import type { PersistableStore } from './PersistableStore'

class VisitStore implements PersistableStore {
  @observable accessor visits = 0
  @observable accessor rehydrated = false
  isPriority = false

  constructor(
    public persistenceKey: string,
    public storage: KeyValueStorage,
    public persistenceVersion?: number,
  ) {}

  get isNew() {
    return this.visits === 0
  }

  getPersistedValues(): Record<string, unknown> {
    return { visits: this.visits }
  }
}

const records = new Map<string, string>()
const storage: KeyValueStorage = {
  getItem: async key => records.get(key) ?? null,
  setItem: async (key, value) => {
    records.set(key, value)
  },
  removeItem: async key => {
    records.delete(key)
  },
}

/**
 * A change queues its write behind promises, and a timer fires only after those have run.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

test('a changed value is there at the next start, and the defaults never replace it', async () => {
  const firstRun = new VisitStore('visits', storage)
  await rehydrateWithOptionalCachedValue(firstRun)
  expect(records.has('visits')).toBe(false)
  firstRun.visits += 1
  await settled()

  const secondRun = new VisitStore('visits', storage)
  // Nothing watches the store before its restore: 99 is never written, and the stored 1 replaces
  // it.
  secondRun.visits = 99
  await settled()
  await rehydrateWithOptionalCachedValue(secondRun)

  expect(secondRun.visits).toBe(1)
})

// The first text fails to parse, the second on reading `version` of null. In the third, null is no
// number like the default 0, and in the fourth, version 1 is not the 2 the store asks for.
test.each([
  ['is no record', '{"values":'],
  ['is empty', 'null'],
  ['is of another kind', '{"version":2,"values":{"visits":null}}'],
  ['has another version', '{"version":1,"values":{"visits":7}}'],
])('a store starts from its defaults when what is stored %s', async (_, record) => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  records.set('broken', record)
  const afterRehydrate = jest.fn()
  const store = Object.assign(new VisitStore('broken', storage, 2), { afterRehydrate })

  await rehydrateWithOptionalCachedValue(store)

  expect(store).toMatchObject({ visits: 0, rehydrated: true })
  expect(afterRehydrate).toHaveBeenCalledTimes(1)
})

test('what an earlier version of the app has kept under another name costs nothing but itself', async () => {
  // `isNew` has only a getter, so assigning it would throw before `visits` had its turn. It is not
  // among the persisted values and is left out.
  records.set('renamed', '{"values":{"isNew":false,"visits":7}}')
  const store = new VisitStore('renamed', storage)
  await rehydrateWithOptionalCachedValue(store)
  expect(store.visits).toBe(7)
})

test('an entry of another form costs itself alone', async () => {
  const values = {
    searches: ['lake', null, 7, 'hut'],
    terms: [{ terms: ['a'], link: 'live' }, { terms: ['b', 7] }, { terms: [] }, 'c', {}],
    orders: [{ id: '1' }, null],
  }
  // `['b', 7]` falls to its 7 and `{}` to the missing list, while an empty list has no entry that
  // could fail. `orders` has no sample, so only its null goes.
  records.set('lists', JSON.stringify({ values }))
  const store = Object.assign(new VisitStore('lists', storage), {
    searches: [],
    terms: [],
    orders: null,
    entrySamples: { searches: '', terms: { terms: [''] } },
    getPersistedValues: () => values,
  })

  await rehydrateWithOptionalCachedValue(store)

  expect(store).toMatchObject({
    searches: ['lake', 'hut'],
    terms: [{ terms: ['a'], link: 'live' }, { terms: [] }],
    orders: [{ id: '1' }],
  })
})

test('the gate opens when both passes have ended, whatever the stores do', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const failing = Object.assign(new VisitStore('failing', storage), {
    isPriority: true,
    afterRehydrate: jest.fn(() => {
      throw new Error('no engagement service')
    }),
  })
  const storeMap = { failing, other: new VisitStore('other', storage), config: { title: 'no store' } }
  expect(initStores(storeMap)).toEqual([storeMap, true])
  let isOpen = false
  const opened = onRehydratedHandler().then(() => {
    isOpen = true
  })

  await rehydrateNonPriorityStores()
  expect([isOpen, hydrationStore.priorityStoresHydrated, storeMap.other.rehydrated]).toEqual([
    false,
    false,
    true,
  ])

  // The second call gets the promise of the first, so `afterRehydrate` runs once. Its error still
  // leaves the store marked as restored.
  await Promise.all([rehydratePriorityStores(), rehydratePriorityStores()])
  await opened
  expect(failing.rehydrated).toBe(true)
  expect(failing.afterRehydrate).toHaveBeenCalledTimes(1)
})
