/*
 * Follows explore links through `routeExploreDeepLink` with a fake store and checks which of the
 * store's methods are called and with what. The clock stands still on a Wednesday, because
 * relative days are counted from now. The day parser is also tested by itself.
 */
import {
  type ExploreDeepLinkParams,
  parseDateFromPossibleRelativeString,
  routeExploreDeepLink,
} from './exploreDeepLink'

const WEDNESDAY = new Date('2026-07-15T10:00:00Z')
beforeEach(() => jest.useFakeTimers({ now: WEDNESDAY }))
afterEach(() => jest.useRealTimers())

function follow(params: Omit<ExploreDeepLinkParams, 'action'>, action = '/search') {
  const store = {
    filterStore: {
      defaultSortOption: 'relevance',
      setFilterOptions: jest.fn(),
      setEventDateFilter: jest.fn(),
    },
    submitSearchPending: false,
    clearSearchResults: jest.fn(),
    openSearchField: jest.fn(),
    openSearchResultsList: jest.fn((_term: string, followUp?: () => void) => followUp?.()),
    openResultsDirectlyInMap: jest.fn(),
    setTableBookingFilter: jest.fn(),
    setSearchResultsAsFavorites: jest.fn(),
  }
  // Needs no await: with no search pending, the routing reaches the store before its first pause.
  routeExploreDeepLink(store, { ...params, action })
  return store
}

// Flags count only as the exact text `true`, so `TRUE` gives false. Lengths are read up to the
// first character that is no number: `2.5km` gives 2.5, `long` gives undefined. Missing lists
// become empty ones.
test('a search link brings its filters along', () => {
  const store = follow({
    term: 'fondue',
    categories: 'a,b',
    openNow: 'true',
    orderNow: 'TRUE',
    tourLengthMin: '2.5km',
    tourLengthMax: 'long',
  })

  expect(store.clearSearchResults).toHaveBeenCalled()
  expect(store.filterStore.setFilterOptions).toHaveBeenCalledWith({
    selectedSort: 'relevance',
    onlyOpen: true,
    onlyOrderNow: false,
    selectedCategories: ['a', 'b'],
    selectedFilters: [],
    tourType: undefined,
    tourDifficulties: [],
    tourLengthMin: 2.5,
    tourLengthMax: undefined,
    tourOpenStatuses: [],
    tourCommunes: [],
  })
  expect(store.openSearchResultsList).toHaveBeenCalledWith('fondue', undefined, true)
})

// Guests, date and time are needed together. `four` is no number and counts as 0 guests, so no
// follow-up is made and the first call is undefined.
test.each([
  [
    { bookTableNumGuests: '4', bookTableDate: 'tomorrow', bookTableTime: '19:00' },
    [4, '2026-07-16', '19:00'],
  ],
  [{ bookTableNumGuests: '4', bookTableDate: 'tomorrow' }, undefined],
  [{ bookTableNumGuests: 'four', bookTableDate: 'tomorrow', bookTableTime: '19:00' }, undefined],
])('%j asks for the table %j', (params, request) => {
  expect(follow(params).setTableBookingFilter.mock.calls[0]).toEqual(request)
})

// Both days must exist and be in order. 30 February fails the first rule, and a missing end fails
// it too.
test.each([
  ['2026-08-01', '2026-08-03', 1],
  ['2026-08-03', '2026-08-01', 0],
  ['2026-02-30', '2026-08-01', 0],
  ['2026-08-01', undefined, 0],
])('events from %s to %s set %s date filter', (eventsFromDate, eventsToDate, times) => {
  const { filterStore } = follow({ eventsFromDate, eventsToDate })
  expect(filterStore.setEventDateFilter).toHaveBeenCalledTimes(times)
})

// Sorting and the map only arrange results, so with a blank term and empty categories they still
// lead to the search field. One category is enough to search without a term.
test.each([
  [{}, 'openSearchField'],
  [{ term: ' ', sortBy: 'distance', openInMap: 'true', categories: '' }, 'openSearchField'],
  [{ openNow: 'true' }, 'openSearchResultsList'],
  [{ term: '', categories: 'a', openInMap: 'true' }, 'openResultsDirectlyInMap'],
] as const)('a search link with %j leads to %s', (params, step) => {
  const { openSearchField, openSearchResultsList, openResultsDirectlyInMap } = follow(params)
  const steps = { openSearchField, openSearchResultsList, openResultsDirectlyInMap }
  // Gives one name for each call, so a second step would fail the test as well.
  expect(Object.entries(steps).flatMap(([name, { mock }]) => mock.calls.map(() => name))).toEqual([step])
})

test('a link to the favourites needs nothing else', () => {
  const store = follow({ term: 'fondue' }, '/favorites')
  expect(store.setSearchResultsAsFavorites).toHaveBeenCalled()
  expect(store.clearSearchResults).not.toHaveBeenCalled()
})

// Weekdays count forward from Wednesday, day 3: Monday is (1 - 3 + 7) % 7 = 5 days on, the 20th,
// and Wednesday is 0 days on, today. Text that is neither a real date nor a known word also gives
// today.
test.each([
  ['today', '2026-07-15'],
  ['tomorrow', '2026-07-16'],
  ['monday', '2026-07-20'],
  ['sunday', '2026-07-19'],
  ['wednesday', '2026-07-15'],
  ['saturday', '2026-07-18'],
  ['2026-12-24', '2026-12-24'],
  ['2026-02-30', '2026-07-15'],
  ['24.12.2026', '2026-07-15'],
  ['Invalid date', '2026-07-15'],
])('the day "%s" is %s', (text, day) => {
  expect(parseDateFromPossibleRelativeString(text)).toBe(day)
})
