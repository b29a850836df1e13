/*
 * Runs the store against a backend of scripted answers to pin how syncs change records, and what
 * states, distances and searches make of them. Only `fetch` is replaced, so the real request,
 * error handling and mapping take part. A test fills `answers`, syncs, then reads the store and,
 * from `askedSince`, the times it asked from. The clock and the guest's location are shared by all
 * tests here, so a test that depends on them sets them itself.
 */
import { AuthProvider } from 'common/backend/AuthProvider'
import { settings } from 'common/base/settings/settings'
import { locationStore, timeStore } from 'common/core/global/globalStores'
import i18next from 'i18next'
import { ExploreSearchTermFeatureStore } from '../searchTerms/ExploreSearchTermFeatureStore'
import type { ExploreContentItem, ExploreContentTour, StoredExploreContent } from './ExploreContent'
import { ExploreContentStoreKavu } from './ExploreContentStoreKavu'

interface Answer {
  items?: StoredExploreContent[] | null
  deleted?: string[] | null
  errors?: { message: string }[]
}

/** What the backend answers, in order; after the last one it breaks down. */
let answers: (Answer | null)[]
/**
 * The time that each request asked from, noted before the answer is looked up, so failed requests
 * are in it too.
 */
let askedSince: string[]

beforeAll(() => {
  AuthProvider.setStore({ getAccessToken: async () => '', setRedirectAfterLogin: () => {} })
  // The promise is returned so that Jest waits for the translations before the first test.
  return i18next.init()
})
beforeEach(() => {
  answers = []
  askedSince = []
  jest.spyOn(console, 'error').mockImplementation(() => {})
  jest.spyOn(console, 'info').mockImplementation(() => {})
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    expect(address).toBe(settings.api.url)
    askedSince.push(JSON.parse(`${options?.body}`).variables.lastSyncTimestamp)
    const updatedExploreContent = answers.shift()
    // Null is an answer, one without any changes; only a used-up list gives undefined and breaks
    // the connection.
    if (updatedExploreContent === undefined) throw new TypeError('Network request failed')
    return new Response(
      JSON.stringify({ data: { updatedExploreContent }, errors: updatedExploreContent?.errors }),
    )
  })
})
afterEach(() => jest.restoreAllMocks())

/**
 * `members` come last and so can replace any default, even `__typename`.
 */
const record = (id: string, title: string, members = {}) =>
  ({
    __typename: 'ExploreContentPoi',
    id,
    contentType: 'poi',
    title: { en: title },
    primaryCategory: { id: 'poi', name: null },
    ...members,
  }) as unknown as StoredExploreContent
/**
 * A page has two names, its record id and the key in links, and the title repeats the key so that
 * `titles` shows it.
 */
const page = (id: string, infoPageId: string, members = {}) =>
  record(id, infoPageId, { __typename: 'ExploreContentInfoPage', infoPageId, ...members })

const SNAPSHOT_TIME = '2024-07-09T09:32:14+02:00'

const createStore = (records: StoredExploreContent[] = []) =>
  new ExploreContentStoreKavu(
    { records: () => records, syncTimestamp: SNAPSHOT_TIME },
    timeStore,
    locationStore,
    { setTransportHighlightStations: () => {} },
    new ExploreSearchTermFeatureStore(),
  )

/**
 * A store with its snapshot mapped and one sync done. That sync brings nothing, so the next one
 * still asks from the snapshot's time; its own request is wiped from `askedSince`.
 */
async function storeWith(...records: StoredExploreContent[]) {
  const store = createStore(records)
  store.initContent()
  answers = [{}]
  await store.syncContent()
  askedSince = []
  return store
}
const titles = (store: ExploreContentStoreKavu) => store.contentList.map(({ title }) => title)

test('a sync adds, changes and removes, and what is gone stays away', async () => {
  const store = await storeWith(
    record('1', 'Lake'),
    record('2', 'Hut'),
    page('p1', 'dogs'),
    page('p2', 'arrival'),
  )

  // The second list names a place by its id, one page by its record id and the other by its key:
  // all three ways must remove. The third repeats that list beside a new record.
  answers = [
    { items: [record('3', 'Bar'), record('1', 'Lake Arvetta')], deleted: [] },
    { items: [], deleted: ['3', 'p1', 'arrival'] },
    { items: [record('4', 'Sauna')], deleted: ['3', 'p1', 'arrival'] },
  ]
  await store.syncContent()
  // A changed record keeps its place, because a Map holds on to the position of a key that is set
  // again. Pages follow the places.
  expect(titles(store)).toEqual(['Lake Arvetta', 'Hut', 'Bar', 'dogs', 'arrival'])
  await store.syncContent()
  expect(titles(store)).toEqual(['Lake Arvetta', 'Hut'])
  expect(await store.syncContent()).toBe(true)
  expect(titles(store)).toEqual(['Lake Arvetta', 'Hut', 'Sauna'])

  // The same removals again and no records: nothing is replaced, so the sync reports no change.
  answers = [{ items: [], deleted: ['3', 'p1', 'arrival'] }]
  expect(await store.syncContent()).toBe(false)
})

test('the next sync asks from the time of the last one that brought something', async () => {
  const store = await storeWith()

  // Two answers without changes, one with a record, one more without; the fifth sync finds none
  // and fails.
  answers = [{ items: null, deleted: null }, null, { items: [record('1', 'Lake')] }, {}]
  for (let sync = 0; sync < 5; sync++) await store.syncContent()

  // The third request is the one that brings the record, so the new time shows from the fourth on.
  // The empty fourth answer does not move it, hence the fifth asks from the same time.
  expect(askedSince.slice(0, 3)).toEqual(Array(3).fill(SNAPSHOT_TIME))
  expect(askedSince[3]).not.toBe(SNAPSHOT_TIME)
  expect(askedSince[4]).toBe(askedSince[3])
})

test('a failed sync leaves everything as it was', async () => {
  const store = await storeWith(record('1', 'Lake'))

  // No answers are left, so both syncs fail, and the second asks from the same time as the first.
  await store.syncContent()
  await store.syncContent()

  expect(titles(store)).toEqual(['Lake'])
  expect(store.loadingContent).toBe(false)
  expect(askedSince).toEqual([SNAPSHOT_TIME, SNAPSHOT_TIME])
})

test.each([
  ['the changes', { items: null, deleted: [] }],
  ['what is gone', { items: [], deleted: null }],
])('a list of %s that got lost to an error is no answer', async (_, lists) => {
  const store = createStore()
  // The same lists come twice, first with an error and then without. Only the error turns a
  // missing list into a failure; an empty list has arrived and is fine.
  answers = [{ ...lists, errors: [{ message: 'A record lacks its title' }] }, lists]
  await store.syncContent()
  expect([store.syncState, store.syncedOn, store.needsSync]).toEqual(['failed', '', true])
  await store.syncContent()
  expect(store.syncState).toBe('done')
})

test('an event is over only for an app that has heard of its new days', async () => {
  const event = { contentType: 'event', occurrences: [{ startDate: '2024-07-10' }] }
  const store = createStore()
  const states = []
  // Fails, works, fails. The last round shows that a failure outweighs the earlier success: the
  // day of that sync is still stored, yet the event no longer counts as over.
  for (const answer of [undefined, {}, undefined]) {
    answers = answer ? [answer] : []
    await store.syncContent()
    states.push([store.syncState, store.isOver(event as unknown as ExploreContentItem)])
  }
  expect(states).toEqual([
    ['failed', false],
    ['done', true],
    ['failed', false],
  ])
})

test('a tour counts as open only on a day that has had a sync, and as closed until it opens', async () => {
  // The real `setTimeout` and `setImmediate` stay, so that waiting for a request does not hang on
  // a faked clock.
  jest.useFakeTimers({ now: new Date('2027-07-14T10:00:00Z'), doNotFake: ['setImmediate', 'setTimeout'] })
  const store = createStore()
  const season = { jul: true } as ExploreContentTour['season']
  const states = []
  for (const day of ['14', '14', '15', '15']) {
    jest.setSystemTime(new Date(`2027-07-${day}T10:00:00Z`))
    // The store takes today from `timeStore`, which does not follow the system time by itself
    // here.
    timeStore.setCurrentDateTime(new Date().toISOString())
    // Read before the sync of the round. So the first 14th has had no sync, the second has, and
    // the 15th starts again with a sync that is a day old.
    states.push(['OPEN', 'CLOSED'].map(status => store.tourStatus({ status, season } as ExploreContentTour)))
    answers = [{}]
    await store.syncContent()
  }
  expect(states.map(([open]) => open)).toEqual(['UNKNOWN', 'OPEN', 'UNKNOWN', 'OPEN'])
  expect(states.map(([, closed]) => closed)).toEqual(Array(4).fill('CLOSED'))
  jest.useRealTimers()
})

test('one sync runs at a time, after the snapshot is there', async () => {
  const store = await storeWith(record('1', 'Lake'))

  // The snapshot is being mapped again while both syncs are asked for. A sync that did not wait
  // would have its "Lake Arvetta" overwritten by "Lake"; a second run would end with "Lake
  // Giavrina".
  store.initContent()
  answers = [{ items: [record('1', 'Lake Arvetta')] }, { items: [record('1', 'Lake Giavrina')] }]
  await Promise.all([store.syncContent(), store.syncContent()])

  expect(titles(store)).toEqual(['Lake Arvetta'])
})

test('states and distances move with the clock and the guest', async () => {
  const everyDay = [1, 2, 3, 4, 5, 6, 7].map(ISOWeekday => ({
    ISOWeekday,
    times: [{ from: '08:00', to: '18:00' }],
  }))
  const store = await storeWith(
    record('1', 'Lake', { openTimes: { main: everyDay }, location: { lon: 9.8, lat: 46.5 } }),
    record('2', 'Nowhere', { location: { lon: 0, lat: 46.5 } }),
  )

  timeStore.setCurrentDateTime('2027-08-02T07:00:00+02:00')
  expect(store.contentStatus.get('1')?.status).toBe('opening')
  // The opening minute itself already counts as open.
  timeStore.setCurrentDateTime('2027-08-02T08:00:00+02:00')
  expect(store.contentStatus.get('1')?.status).toBe('open')
  expect(store.contentStatus.get('2')?.status).toBe('unknown')

  locationStore.location = null
  expect(store.contentDistance).toBeNull()
  expect(store.getDistanceForEntry('1')).toBeUndefined()
  locationStore.setLocationFromMapbox({
    coords: { longitude: 9.8, latitude: 46.6 } as GeolocationCoordinates,
  })
  // The guest is 0.1 degrees of latitude further north, and a degree is about 111 km.
  expect(store.getDistanceForEntry('1')).toBeCloseTo(11.1, 1)
  expect(store.getDistanceForEntry('2')).toBeUndefined()
})

test('editors narrow a search by type, category and kind of tour', async () => {
  const lake = { categories: [{ id: 'lake', name: { en: 'Lake' } }] }
  // The type stays "poi" from `record`; the mapping makes these tours by their `__typename`.
  const tour = (id: string, type: string, difficulty: string) =>
    record(id, `Tour ${id}`, { __typename: 'ExploreContentTour', difficulty, primaryCategory: { id: type } })
  const store = await storeWith(
    record('1', 'Arvetta', lake),
    record('2', 'Arvetta bar', { __typename: 'ExploreContentRestaurant', contentType: 'restaurant' }),
    record('3', 'Giavrina', lake),
    tour('4', 'hike-trail', 'EASY'),
    tour('5', 'hike-trail', 'DIFFICULT'),
    tour('6', 'bike-tour', 'EASY'),
    page('p', 'arvetta', { hideFromSearch: true }),
  )
  // Unless `searchWithinCategory` is set the text is not used, so most calls leave it out.
  const find = async (props: object, text = '') =>
    (await store.getContentForSearchTermProps({ terms: [], ...props }, text)).map(({ id }) => id)

  expect(await find({ contentType: 'restaurant' })).toEqual(['2'])
  // One matching category is enough; nothing here has "spa".
  expect(await find({ categories: ['lake', 'spa'] })).toEqual(['1', '3'])
  // The text finds 1 and 2, and the category then drops the bar.
  expect(await find({ categories: ['lake'], searchWithinCategory: true }, 'arvetta')).toEqual(['1'])
  // Tour 5 fails on difficulty, tour 6 on type.
  expect(await find({ contentType: 'tour', tourType: 'hike-trail', tourDifficulties: ['easy'] })).toEqual([
    '4',
  ])
  // The page is titled "arvetta" too, but it is hidden from search.
  expect((await store.getResultsForSearchTerm('arvetta')).map(({ id }) => id)).toEqual(['1', '2'])
  // The order is that of the ids asked for, and unknown ids are skipped.
  expect(store.filterContentByIds(['6', 'nothing', '1']).map(({ id }) => id)).toEqual(['6', '1'])
})
