/*
 * Checks the filter store through its public surface: options go in through setters or pressed
 * chips, and chips, selected ids and event days come out. Two sets of results mark the extremes,
 * one that offers nothing and one that offers everything. Each test builds its own store, so no
 * choice leaks from one to the next.
 */
import { ExploreFilterStore } from './ExploreFilterStore'
import type { ResultsToFilter } from './exploreFilters'

/**
 * A fixed today keeps the expected event days independent of the clock.
 */
const createStore = () => new ExploreFilterStore({ dateToday: '2026-07-14' })

/**
 * Differs from the defaults in everything but onlyOrderNow. The commune "gone" is missing from the
 * communes below on purpose, to show that a chip leaves out names it cannot find.
 */
const options = {
  selectedSort: 'distance',
  onlyOpen: true,
  onlyOrderNow: false,
  selectedCategories: ['lakes'],
  selectedFilters: ['quiet'],
  tourType: 'bike-tour',
  tourDifficulties: ['easy', 'difficult'],
  tourLengthMin: 800,
  tourLengthMax: 12_000,
  tourOpenStatuses: ['OPEN', 'CLOSED'],
  tourCommunes: ['valley', 'gone'],
}

/**
 * The last category has the highest count and the others tie, so the order shows both the sorting
 * and that ties keep their given order.
 */
const categories = Array.from({ length: 10 }, (_, index) => ({
  id: `c${index}`,
  name: `Category ${index}`,
  count: index === 9 ? 20 : 10,
}))
const communes = [{ id: 'valley', name: 'Valley', count: 3 }]

const plainResults: ResultsToFilter = {
  categories: [],
  communes: [],
  hasOpenHours: false,
  hasBookATable: false,
  hasGastroOrdering: false,
  hasOnlyEvents: false,
  hasTours: false,
  usualTourType: '',
  tableBookingConfig: null,
}
const resultsWithEverything: ResultsToFilter = {
  categories,
  communes,
  hasOpenHours: true,
  hasBookATable: true,
  hasGastroOrdering: true,
  hasOnlyEvents: true,
  hasTours: true,
  usualTourType: 'hike-trail',
  tableBookingConfig: null,
}
const request = { numGuests: 2, date: '2026-07-14', time: '19:00' }

const chipsOf = (store: ExploreFilterStore, results = resultsWithEverything) =>
  store.getFilterBarItems(results)
/**
 * Does nothing if the chip is absent or has no handler, so a test has to check the effect of the
 * press afterwards.
 */
const press = (store: ExploreFilterStore, id: string) =>
  chipsOf(store)
    .find(chip => chip.id === id)
    ?.onPress?.()

test('the bar offers what fits the results, and the eight categories that most of them have', () => {
  const store = createStore()
  store.setEventDateFilter('2026-07-14', '2026-07-17')
  // Category 9 leads with 20 results, then 0 to 6 follow with 10 each; 7 and 8 fall outside the
  // limit of eight.
  expect(chipsOf(store).map(({ text }) => text)).toEqual([
    'Sort by',
    '14 Jul – 17 Jul',
    'Open now',
    'Order now',
    'Book a table',
    'Hiking trails',
    'Trail status',
    'Trail region',
    'Difficulty',
    'Trail Length',
    'Category 9',
    ...categories.slice(0, 7).map(({ name }) => name),
  ])
  // toMatchObject also compares the length of an array, so this proves that a table request leaves
  // just these two chips, whatever else the results have.
  expect(chipsOf(store, { ...resultsWithEverything, tableBookingConfig: request })).toMatchObject([
    { id: 'sort-by' },
    { id: 'book-a-table', text: '', tableBookingConfig: request },
  ])
  expect(chipsOf(store, plainResults).map(({ id }) => id)).toEqual(['sort-by'])
})

test('chips name what is chosen, and stand selected', () => {
  const store = createStore()
  expect([store.getFilterBarSelectedItems(plainResults), store.hasFiltersSet]).toEqual([[], false])

  store.setFilterOptions(options)
  const texts = Object.fromEntries(chipsOf(store).map(({ id, text }) => [id, text]))
  expect(texts).toMatchObject({
    'sort-by': 'Distance from me',
    'tour-type': 'Bike tours',
    'tour-status': 'Status: Open,Closed',
    'tour-communes': 'Regions: Valley',
    'tour-difficulty': 'Easy, Difficult',
    'tour-length': '800m - 12.0km',
  })
  // The ids come in the fixed order of the store, with categories last. The tag "quiet" has no
  // chip and so does not appear, and "events" is there because of the results, not because of a
  // choice.
  expect(
    store.getFilterBarSelectedItems({ ...plainResults, hasOnlyEvents: true, tableBookingConfig: request }),
  ).toEqual([
    'open-now',
    'sort-by',
    'events',
    'book-a-table',
    'tour-type',
    'tour-difficulty',
    'tour-length',
    'tour-status',
    'tour-communes',
    'lakes',
  ])
})

test('a type of tour that does not exist counts as the usual one', () => {
  const store = createStore()
  // "toString" exists on every plain object by inheritance, so a simple lookup would wrongly find
  // it.
  store.setFilterOptions({ ...options, tourType: 'toString' })
  expect(store.getTourType('hike-trail')).toBe('hike-trail')
})

test('online orders stand alone, and are asked for without the other filters', () => {
  const store = createStore()
  store.setFilterOptions(options)
  // Without togglePending the flag stays down, so the raised flag below can only come from the
  // press.
  expect(store.handleFiltersChangedPending).toBe(false)
  press(store, 'order-now')
  expect(store).toMatchObject({ filterOnlyOrderNow: true, handleFiltersChangedPending: true })
  // The sort order "distance" outlives the clearing of the other filters.
  expect(store.getFilterBarSelectedItems(plainResults)).toEqual(['sort-by', 'order-now'])
  expect(store.filterSelectedFilters).toEqual([])
  expect(chipsOf(store).at(-1)?.id).toBe('order-now')

  press(store, 'order-now')
  expect(store.filterOnlyOrderNow).toBe(false)
})

test('options that are left out, or half a length, go back to their defaults', () => {
  const store = createStore()
  store.setFilterOptions(options)
  // A minimum of 0 counts as missing, so the maximum of 12,000 is dropped along with it.
  store.setFilterOptions({ ...options, tourType: undefined, tourLengthMin: 0, togglePending: true })
  expect(store).toMatchObject({
    filterTourType: '',
    filterTourLength: null,
    handleFiltersChangedPending: true,
  })
})

// Covers no choice, today alone, a period that has begun, one that is over, empty dates and a day
// to come. Today is the 14th, so a period ending that day still counts, while one ending on the
// 13th gives way to the 14th to 17th.
test.each([
  [null, ['2026-07-14', '2026-07-17']],
  [
    ['2026-07-14', '2026-07-14'],
    ['2026-07-14', '2026-07-14'],
  ],
  [
    ['2026-07-10', '2026-07-20'],
    ['2026-07-14', '2026-07-20'],
  ],
  [
    ['2026-07-10', '2026-07-13'],
    ['2026-07-14', '2026-07-17'],
  ],
  [
    ['', ''],
    ['2026-07-14', '2026-07-17'],
  ],
  [
    ['2026-07-15', '2026-07-15'],
    ['2026-07-15', '2026-07-15'],
  ],
] as const)('with %j chosen, events are listed for %j', (days, [startDate, endDate]) => {
  const store = createStore()
  if (days) store.setEventDateFilter(days[0], days[1])
  expect(store.eventDays).toEqual({ startDate, endDate })
})
