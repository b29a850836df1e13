/*
 * Tests the explore store together with real content, filter, favourites and search term stores,
 * while navigation, links and the clock are under the tests' control. Most tests fill a store
 * through createStore, start a search or the favourites, advance the fake timers and compare the
 * ids of the rows that are left. Results depend on records, editors' terms, filters and the time,
 * so many tests change one of these afterwards and look at the same list again. The clock store is
 * shared by the tests and is set back before each of them.
 */
import { UserProvider } from 'common/backend/UserProvider'
import { LocationStore } from 'common/core/global/LocationStore'
import { TimeStore } from 'common/core/global/TimeStore'
import { routeExploreDeepLink } from 'common/core/navigation/exploreDeepLink'
import { setTopLevelNavigator } from 'common/core/navigation/NavigationService'
import { links } from 'common/platform/links/links'
import { autorun } from 'mobx'
import { TableBookingStoreMock } from '../booking/TableBookingStoreMock'
import { FavoritesStoreBase } from '../favorites/FavoritesStoreBase'
import { ExploreFilterStore } from '../filters/ExploreFilterStore'
import type { ExploreContentItem, ExploreContentTour } from '../records/ExploreContent'
import { ExploreContentStoreKavu } from '../records/ExploreContentStoreKavu'
import { ExploreSearchTermFeatureStore } from '../searchTerms/ExploreSearchTermFeatureStore'
import { ExploreStoreBase } from './ExploreStoreBase'
import { SearchTermMapStore } from './SearchTermMapStore'

/**
 * The title equals the id, so searching for an id finds the record. Fields in more override the
 * defaults, and the cast allows records that lack the rest.
 */
const record = (id: string, more: object = {}) =>
  ({
    id,
    title: id,
    description: '',
    contentType: 'poi',
    primaryCategory: { id: 'poi', name: '' },
    ...more,
  }) as ExploreContentItem

/**
 * Here distance is the length of the tour, not how far away it is. The corners in feature are what
 * the map is later expected to fit.
 */
const tour = (id: string, type: string, more: Partial<ExploreContentTour> = {}) =>
  record(id, {
    contentType: 'tour',
    primaryCategory: { id: type, name: '' },
    difficulty: 'easy',
    distance: 5000,
    status: 'OPEN',
    feature: { northEast: [9, 47], southWest: [8, 46] },
    ...more,
  })

UserProvider.setStore({ isLoggedIn: true, async onLogIn() {}, async logOut() {} })

const dispatch = jest.fn()
// Screens are not really opened: the navigator only records what is dispatched, and screensOpened
// reads the screen names from there.
setTopLevelNavigator({ dispatch, canGoBack: () => false, getRootState: jest.fn(), goBack() {} })
const openLink = jest.spyOn(links, 'open').mockResolvedValue(undefined)
const log = jest.spyOn(console, 'error')

const screensOpened = () => dispatch.mock.calls.map(([{ payload }]) => payload.params.screen)

const timeStore = new TimeStore()

function createStore(records: ExploreContentItem[] = []) {
  const locationStore = new LocationStore()
  const content = new ExploreContentStoreKavu(
    { records: () => [], syncTimestamp: '' },
    timeStore,
    locationStore,
    { setTransportHighlightStations() {} },
    new ExploreSearchTermFeatureStore(),
  )
  // Puts the records straight into the store, keyed by id, without a sync having taken place.
  content.staticContent = new Map(records.map(item => [item.id, item]))
  const store = new ExploreStoreBase(
    new TableBookingStoreMock(),
    content,
    new FavoritesStoreBase(),
    new SearchTermMapStore(),
    new ExploreFilterStore(timeStore),
    locationStore,
  )
  // Marks the search terms as no longer loading; otherwise a search would wait for them, as the
  // tests with a link show.
  store.searchTermMapStore.loading = false
  store.searchStore.recentSearches = []
  return store
}

const idsOf = (items: { id: string }[] | null) => items?.map(({ id }) => id)

async function search(store: ExploreStoreBase, term: string) {
  // Started first and awaited only after the clock has moved. Awaiting it at once would hang,
  // because fake timers do not advance by themselves.
  const searching = store.submitSearch(term)
  await jest.advanceTimersByTimeAsync(1000)
  return searching
}

beforeEach(() => {
  // Fixes the time at ten in the morning on a Tuesday, on which the opening hours, events and
  // table requests below rely.
  jest.useFakeTimers({ now: new Date('2026-07-14T10:00:00+02:00') })
  timeStore.setCurrentDateTime(new Date().toISOString())
  // Forgets recorded calls but keeps implementations, so the mocked link opener still resolves.
  jest.clearAllMocks()
  log.mockReturnValue()
})
afterAll(() => jest.useRealTimers())

describe('a search', () => {
  test('opens the list, fills it once and takes no other search meanwhile', async () => {
    const store = createStore([record('Lake'), record('Hut')])
    const onDone = jest.fn()
    store.submitSearch('Lake', onDone)
    // Comes while the first search is pending and has to vanish without a trace: one screen and
    // the result for "Lake" are expected.
    store.submitSearch('Hut')
    // The two steps enclose the end of the search, which is still pending after 390 ms and done
    // after 410.
    await jest.advanceTimersByTimeAsync(390)
    expect(store).toMatchObject({ submitSearchPending: true, searchResults: null })
    expect(onDone).not.toHaveBeenCalled()

    await jest.advanceTimersByTimeAsync(20)
    expect(store).toMatchObject({ submitSearchPending: false, searchStore: { searchLoading: false } })
    expect(screensOpened()).toEqual(['ExploreSearchResultsList'])
    expect(idsOf(store.filteredSearchResults)).toEqual(['Lake'])
    expect(onDone).toHaveBeenCalledTimes(1)
  })

  describe('by a link that is faster than the first terms', () => {
    const openList = async () => {
      // The result tells whether the terms were used: as plain text "Lake" finds the place of that
      // name, while the editors' term of the same name asks for restaurants and finds Hut.
      const store = createStore([record('Lake'), record('Hut', { contentType: 'restaurant' })])
      store.searchTermMapStore.loading = true
      store.openSearchResultsList('Lake')
      // Long enough for the search to stop being pending although no terms have come. The list
      // then waits by itself, so other searches are not blocked.
      await jest.advanceTimersByTimeAsync(15_000)
      expect(screensOpened()).toEqual(['ExploreSearchResultsList'])
      expect(store).toMatchObject({ awaitsResults: true, submitSearchPending: false, searchResults: null })
      return store
    }
    const terms = [{ terms: ['Lake'], contentType: 'restaurant' as const }]

    test('waits for them on the open list', async () => {
      const store = await openList()
      // Setting the terms is enough to fill the open list; no second screen may open for it.
      store.searchTermMapStore.map = terms
      await jest.advanceTimersByTimeAsync(1000)
      expect(idsOf(store.searchResults)).toEqual(['Hut'])
      expect(screensOpened()).toHaveLength(1)
    })

    test('goes on without them when they fail to come, and follows them later', async () => {
      const store = await openList()
      // No longer loading and still without terms means that they failed to come, so the text is
      // searched for as it is.
      store.searchTermMapStore.loading = false
      await jest.advanceTimersByTimeAsync(1000)
      expect(idsOf(store.searchResults)).toEqual(['Lake'])
      // With each further try, an empty list would begin to wait again.
      store.searchTermMapStore.loading = true
      expect(store.awaitsResults).toBe(false)
      store.searchTermMapStore.map = terms
      await store.refreshResults()
      expect(idsOf(store.searchResults)).toEqual(['Hut'])
    })

    test('is dropped when the guest has gone on', async () => {
      const store = await openList()
      // Clearing also ends the wait, so terms that arrive afterwards must not fill a list that was
      // left.
      store.clearSearchResults()
      store.searchTermMapStore.map = terms
      await jest.advanceTimersByTimeAsync(1000)
      expect(store).toMatchObject({ searchResults: null, searchStore: { submittedSearch: '' } })
    })
  })

  test('for a term that leads elsewhere opens the link and leaves the results', async () => {
    const store = createStore([record('Lake')])
    store.searchTermMapStore.map = [{ terms: ['Weather'], deepLinkUrl: 'live' }]
    await search(store, 'Lake')
    // Not awaited, so that the loading state can be seen before the timers run.
    store.submitSearch('Weather')
    expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/:\/\/live$/))
    expect(store.searchStore.searchLoading).toBe(true)
    await jest.advanceTimersByTimeAsync(1000)
    expect(store).toMatchObject({ submitSearchPending: false, searchStore: { searchLoading: false } })
    expect(idsOf(store.searchResults)).toEqual(['Lake'])
  })

  test('finds what editors chose for the term, layouts without content left out', async () => {
    const store = createStore([record('Lake'), tour('Ridge', 'bike-tour')])
    const content = (...ids: string[]) => ids.map(id => ({ id, type: 'exploreContentPoi' }))
    const layout = { _type: 'exploreSearchTermFeatureTwoByTwo' } as const
    // "gone" has no record and is skipped, as is the layout without content. Ridge stands in two
    // layouts and appears twice, because repeats are kept.
    store.contentStore.searchTermFeatureStore.features = [
      {
        id: 'best-of',
        searchTerms: ['Best of'],
        useSearchTermLayoutsAsContent: true,
        layouts: [
          { ...layout, content: content('Ridge', 'gone') },
          layout,
          { ...layout, content: content('Lake', 'Ridge') },
        ],
      },
    ]
    await search(store, 'Best of')
    expect(idsOf(store.filteredSearchResults)).toEqual(['Ridge', 'Lake', 'Ridge'])
  })

  test('takes the type of tour from its editors once, and lets the guest choose another', async () => {
    const store = createStore([tour('Ridge', 'hike-trail'), tour('Pass', 'bike-tour')])
    store.searchTermMapStore.map = [{ terms: ['Biking'], contentType: 'tour', tourType: 'bike' }]
    await search(store, 'Biking')
    // The type taken from the term must not count as a change of filters made by the guest, hence
    // the pending flag.
    expect(store.filterStore).toMatchObject({ filterTourType: 'bike', handleFiltersChangedPending: false })

    store.filterStore.setTourType('hike-trail')
    // Runs the same term again. If the type were taken over a second time, the guest's own choice
    // would be lost.
    await store.setSearchResultsForCurrentTerm()
    expect(store.filterStore.filterTourType).toBe('hike-trail')
  })

  test("for the guest's own words shows tours like the best match among the rest", () => {
    const store = createStore()
    store.searchResults = [record('Hut'), tour('Pass', 'bike-tour'), tour('Ridge', 'hike-trail')]
    const typeChip = () => store.filterBarItems.find(({ id }) => id === 'tour-type')?.text
    // Pass is the first tour among the results, so its type is shown and Ridge is left out,
    // although no filter was set. Hut is no tour and stays.
    expect([idsOf(store.filteredSearchResults), typeChip()]).toEqual([['Hut', 'Pass'], 'Bike tours'])

    // An explicit choice narrows the list to tours of that type, so Hut goes as well.
    store.filterStore.setTourType('hike-trail')
    expect([idsOf(store.filteredSearchResults), typeChip()]).toEqual([['Ridge'], 'Hiking trails'])
  })

  test('right after the start waits for the records', async () => {
    const store = createStore()
    // The records arrive after 800 ms and are announced after 900. A search that did not wait
    // would end at about 400 and find nothing.
    store.contentStore.snapshotMapped = new Promise(resolve => setTimeout(resolve, 900))
    store.submitSearch('Lake')
    // Starts suggestions alongside the search, since both have to wait for the records.
    store.setSearchText('Lake')
    await jest.advanceTimersByTimeAsync(800)
    store.contentStore.staticContent = new Map([['Lake', record('Lake')]])
    await jest.advanceTimersByTimeAsync(200)
    expect([store.searchResults, store.searchStore.searchSuggestions].map(idsOf)).toEqual([
      ['Lake'],
      ['Lake'],
    ])
  })

  test('that fails does not stand in the way of the next', async () => {
    const store = createStore([record('Lake')])
    // Fails for the first search only; the next one runs the real method again.
    jest.spyOn(store.contentStore, 'getResultsForSearchTerm').mockRejectedValueOnce(new Error())
    await search(store, 'Hut')
    expect(store).toMatchObject({ submitSearchPending: false, searchStore: { searchLoading: false } })
    await search(store, 'Lake')
    expect(idsOf(store.searchResults)).toEqual(['Lake'])
  })

  test('whose text has changed ends with the results of the newer one', async () => {
    const store = createStore()
    // Collects the resolve functions, so that the test decides when each search gets its answer.
    const answers: ((items: ExploreContentItem[]) => void)[] = []
    jest
      .spyOn(store.contentStore, 'getResultsForSearchTerm')
      .mockImplementation(() => new Promise(resolve => answers.push(resolve)))
    const older = store.setSearchResultsForCurrentTerm()
    const newer = store.setSearchResultsForCurrentTerm()
    // Lets both searches reach the mock, so that both answers can be given below.
    await jest.advanceTimersByTimeAsync(0)
    answers[0]?.([record('older')])
    answers[1]?.([record('newer')])
    // Waiting for the older search is enough to see the newer results, so a caller never goes on
    // with outdated ones.
    await older
    expect(idsOf(store.searchResults)).toEqual(['newer'])
    await newer
  })
})

describe('favourites', () => {
  async function showFavorites(store: ExploreStoreBase) {
    store.setSearchResultsAsFavorites()
    await jest.advanceTimersByTimeAsync(1000)
  }

  test('show in their order, under a title that is no recent search, until the guest leaves', async () => {
    const store = createStore([record('Lake'), tour('Pass', 'bike-tour')])
    // The order is that of the favourites, not of the records, and "gone" is left out because it
    // has no record.
    store.favoritesStore.favorites = ['Pass', 'gone', 'Lake']
    await search(store, 'Lake')
    await showFavorites(store)
    expect(idsOf(store.filteredSearchResults)).toEqual(['Pass', 'Lake'])
    expect(store.searchStore).toMatchObject({ submittedSearch: 'Your favorites', recentSearches: ['Lake'] })

    store.clearUserData()
    expect(store.filteredSearchResults).toEqual([])
    expect(store.searchStore.recentSearches).toEqual([])
  })

  test('are counted in the trail sheets whatever their type, until the guest chooses one', async () => {
    const store = createStore([tour('Pass', 'bike-tour'), tour('Ridge', 'bike-tour'), tour('Walk', 'other')])
    store.favoritesStore.favorites = ['Pass', 'Ridge', 'Walk']
    await showFavorites(store)
    // Walk is counted although its type differs from the first tour's. For favourites no type is
    // assumed, so the count is 3 until one is chosen.
    expect(store.searchResultsTourDifficultiesWithCounts).toEqual([{ id: 'easy', text: 'Easy (3)' }])
    store.filterStore.setTourType('bike-tour')
    expect(store.searchResultsTourDifficultiesWithCounts).toEqual([{ id: 'easy', text: 'Easy (2)' }])
  })

  test('take over what has come from the backend since', async () => {
    const store = createStore([record('Concert', { contentType: 'event', occurrences: [] })])
    // At first Concert has its old title and Market has no record at all; after the refresh both
    // carry the new title.
    store.favoritesStore.favorites = ['Concert', 'Market']
    await showFavorites(store)
    store.contentStore.staticContent = new Map(
      ['Concert', 'Market'].map(id => [id, record(id, { title: 'New', contentType: 'event' })]),
    )
    await store.refreshResults()
    expect(store.filteredSearchResults.map(({ title }) => title)).toEqual(['New', 'New'])
  })

  test('can be narrowed to any type of tour, whatever was searched before', async () => {
    const store = createStore([tour('Pass', 'bike-tour'), tour('Ridge', 'hike-trail'), record('Hut')])
    store.favoritesStore.favorites = ['Pass', 'Ridge', 'Hut']
    // The search before leaves a type of tour behind, which must not carry over and hide Ridge
    // among the favourites.
    store.searchTermMapStore.map = [{ terms: ['Biking'], contentType: 'tour', tourType: 'bike-tour' }]
    await search(store, 'Biking')
    await showFavorites(store)
    expect([store.resultList.tourTypeOfSearch, store.resultList.currentTourType]).toEqual(['', ''])
    store.filterStore.setTourType('hike-trail')
    expect(idsOf(store.filteredSearchResults)).toEqual(['Ridge'])
  })

  test('are whole again after the guest has looked for a table among them', async () => {
    const store = createStore([tour('Pass', 'bike-tour'), record('Hut')])
    store.favoritesStore.favorites = ['Pass', 'Hut']
    await showFavorites(store)
    await store.setTableBookingFilter(2, '2026-07-14', '19:00')
    // No bookings have been found, so nothing is left while a table is being looked for. Clearing
    // the request brings the same favourites back.
    expect(store.filteredSearchResults).toEqual([])
    store.tableBookingStore.clearSelectedConfig()
    expect(idsOf(store.filteredSearchResults)).toEqual(['Pass', 'Hut'])
    await store.setTableBookingFilter(2, '2026-07-14', '19:00')
    // Opening the favourites anew also ends the request for a table, without it being cleared by
    // hand.
    await showFavorites(store)
    expect(idsOf(store.filteredSearchResults)).toEqual(['Pass', 'Hut'])

    await search(store, 'Pass')
    expect(store.filterStore.filterOnlyFavorites).toBe(false)
  })

  test('that cannot be shown do not stand in the way of a search', async () => {
    const store = createStore([record('Lake')])
    // A failure here must not leave the store pending, or the search that follows would be
    // ignored.
    jest.spyOn(store.favoritesStore, 'loadFavorites').mockRejectedValueOnce(new Error())
    await showFavorites(store)
    await search(store, 'Lake')
    expect(idsOf(store.filteredSearchResults)).toEqual(['Lake'])
  })
})

describe('the list', () => {
  // The cases below share these records. Ridge is the first tour, so by default Pass is hidden for
  // its type; Parking is an info page and is left out while there are other results.
  const results = [
    record('Lake', { location: { lon: 9.8, lat: 46.5 }, tags: ['quiet'] }),
    record('Hut', {
      contentType: 'restaurant',
      categories: [{ id: 'fondue', name: 'Fondue' }],
      orderingId: '7',
    }),
    record('Parking', { contentType: 'info-content' }),
    tour('Ridge', 'hike-trail', { distance: 12_000, difficulty: 'difficult', status: null }),
    tour('Meadow', 'hike-trail', { communes: [{ id: 'valley', name: 'Valley' }] }),
    tour('Pass', 'bike-tour', { status: 'CLOSED' }),
  ]

  // Both ends of a length range count as inside, so Meadow with 5000 and Ridge with 12 000 pass. A
  // status of null counts as UNKNOWN, and one matching category out of several is enough.
  test.each([
    ['nothing', {}, ['Lake', 'Hut', 'Ridge', 'Meadow']],
    ['the usual type of tour', { filterTourType: 'hike-trail' }, ['Lake', 'Hut', 'Ridge', 'Meadow']],
    ['another type of tour', { filterTourType: 'bike-tour' }, ['Pass']],
    ['difficulty', { filterTourDifficulties: ['easy'] }, ['Meadow']],
    ['length', { filterTourLength: { min: 5000, max: 12_000 } }, ['Ridge', 'Meadow']],
    ['an unknown status', { filterTourOpenStatuses: ['UNKNOWN'] }, ['Ridge']],
    ['region', { filterTourCommunes: ['valley'] }, ['Meadow']],
    ['category', { filterSelectedCategories: ['fondue', 'pizza'] }, ['Hut']],
    ['tag', { filterSelectedFilters: ['quiet'] }, ['Lake']],
    ['online orders', { filterOnlyOrderNow: true }, ['Hut']],
    ['distance, unknown ones last', { filterSelectedSort: 'distance' }, ['Hut', 'Lake', 'Ridge', 'Meadow']],
  ])('follows %s', (_, filter, ids) => {
    // Distances come from the records in the content store, not from the results. The guest stands
    // exactly at Hut, Lake is a little away, and the tours without a distance keep their order at
    // the end.
    const store = createStore([record('Hut', { location: { lon: 9.9, lat: 46.5 } }), ...results.slice(0, 1)])
    store.locationStore.location = { longitude: 9.9, latitude: 46.5, altitude: null, accuracy: null }
    store.searchResults = results
    // With a sync from the same day, the stored tour statuses count as current.
    store.contentStore.syncedOn = '2026-07-14'
    Object.assign(store.filterStore, filter)
    expect(idsOf(store.filteredSearchResults)).toEqual(ids)
  })

  test('keeps places that are open now, and while a table is looked for those that have one', async () => {
    // Weekday 2 is the Tuesday of the fixed clock. At ten, Early is open and Late is not; Always
    // has no opening times and does not count as open.
    const openFrom = (from: string) => ({
      openTimes: { main: [{ ISOWeekday: 2, times: [{ from, to: '18:00' }] }], ranges: null },
    })
    const places = [record('Early', openFrom('08:00')), record('Late', openFrom('14:00')), record('Always')]
    const store = createStore(places)
    store.searchResults = places
    store.filterStore.filterOnlyOpen = true
    expect(idsOf(store.filteredSearchResults)).toEqual(['Early'])

    await store.setTableBookingFilter(2, '2026-07-14', '19:00')
    expect(store.filterBarItems.map(({ id }) => id)).toEqual(['sort-by', 'book-a-table'])
    expect(store.filteredSearchResults).toEqual([])
    // An empty array is enough, since having an entry is what counts. Late is shown although it is
    // closed right now, so the filter for open places rests meanwhile.
    store.tableBookingStore.bookings = { Late: [] }
    expect(idsOf(store.filteredSearchResults)).toEqual(['Late'])
  })

  test('names an event for each of the next days on which it begins', async () => {
    const occurrences = ['2026-07-15', '2026-07-17', '2026-07-18'].map(startDate => ({ startDate }))
    const store = createStore([record('Concert', { contentType: 'event', occurrences })])
    store.searchTermMapStore.map = [{ terms: ['Events'], contentType: 'event' }]
    await search(store, 'Events')
    const days = () => store.filteredSearchResults.map(row => 'day' in row && row.day)
    // Seen from the 14th, the 17th is near enough and the 18th is not. When the clock passes to
    // the 16th, the first day drops out and the 18th comes in.
    expect(days()).toEqual(['2026-07-15', '2026-07-17'])
    timeStore.setCurrentDateTime('2026-07-16T00:01:00+02:00')
    expect(days()).toEqual(['2026-07-17', '2026-07-18'])
  })

  test('offers the categories of the events that it names, and those that the guest has chosen', async () => {
    const event = (id: string, startDate: string) =>
      record(id, { contentType: 'event', categories: [{ id, name: id }], occurrences: [{ startDate }] })
    const store = createStore([event('Music', '2026-07-15'), event('Church', '2026-07-26')])
    store.searchTermMapStore.map = [{ terms: ['Events'], contentType: 'event' }]
    await search(store, 'Events')
    // Skips the first two items of the bar, which are not categories.
    const categories = () => store.filterBarItems.slice(2).map(({ id }) => id)
    expect(categories()).toEqual(['Music'])
    store.filterStore.toggleFilterSelectedCategory('Music')
    store.filterStore.setEventDateFilter('2026-07-26', '2026-07-26')
    // Music has no event on the chosen day but stays on offer because the guest selected it;
    // otherwise it could not be deselected.
    expect(categories()).toEqual(['Church', 'Music'])
  })

  test('shows a page where nothing else was found', () => {
    const store = createStore()
    // The counterpart of Parking above: an info page is held back only while there is something
    // else to show.
    store.searchResults = [record('Emergency', { contentType: 'info-content' })]
    expect(idsOf(store.filteredSearchResults)).toEqual(['Emergency'])
  })

  // In the first case nothing is found and the sync has failed; in the second, opening statuses
  // are a day old. Either way an empty list might be wrong.
  test.each([
    ['was just published', 'Concert', {}, { syncFailed: true }],
    ['is open today', 'Ridge', { filterTourOpenStatuses: ['OPEN'] }, { syncedOn: '2026-07-13' }],
  ])('says nothing of what %s until the backend has told', async (_, term, filters, lastSync) => {
    const store = createStore([tour('Ridge', 'hike-trail')])
    store.contentStore.syncedOn = '2026-07-14'
    await search(store, term)
    Object.assign(store.filterStore, filters)
    expect(store.awaitsResults).toBe(false)
    Object.assign(store.contentStore, lastSync)
    expect(store.awaitsResults).toBe(true)
  })

  test('lets go of an event when it has ended, and is the same list until then', async () => {
    const event = (id: string, endTime: string) =>
      record(id, {
        contentType: 'event',
        occurrences: [{ startDate: '2026-07-14', startTime: '09:00', endTime }],
      })
    const store = createStore([event('Walk', '12:00'), event('Market', '18:00')])
    store.searchTermMapStore.map = [{ terms: ['Events'], contentType: 'event' }]
    await search(store, 'Events')
    // Records each list that observers get. The step to 11:30 adds no entry, so the list kept its
    // identity; at 12:00 Walk has reached its end time and is gone.
    const shown: (string[] | undefined)[] = []
    const stop = autorun(() => shown.push(idsOf(store.filteredSearchResults)))
    for (const time of ['11:30', '12:00']) timeStore.setCurrentDateTime(`2026-07-14T${time}:00+02:00`)
    stop()
    expect(shown).toEqual([['Walk', 'Market'], ['Market']])
  })

  test('goes from one search to the next without a state in between', async () => {
    const store = createStore([tour('Ridge', 'hike-trail'), tour('Pass', 'bike-tour'), record('Hut')])
    store.searchTermMapStore.map = [{ terms: ['Biking'], contentType: 'tour', tourType: 'bike-tour' }]
    await search(store, 'Ridge')
    const shown: (string[] | undefined)[] = []
    // If results and type of tour changed one after the other, the autorun would record a mixed
    // list between these two.
    const stop = autorun(() => shown.push(idsOf(store.filteredSearchResults)))
    await search(store, 'Biking')
    stop()
    expect(shown).toEqual([['Ridge'], ['Pass']])
  })
})

test('the map goes to the result whose card is in front', () => {
  const store = createStore()
  const camera = { flyTo: jest.fn(), fitBounds: jest.fn(), setCamera: jest.fn() }
  store.locationStore.setMapboxCameraRef(camera)
  store.searchResults = [
    record('Lake', { location: { lon: 9.8, lat: 46.5 } }),
    tour('Ridge', 'hike-trail'),
    record('Nowhere'),
  ]
  // Only two of the four steps move the camera: Lake is flown to and Ridge is fitted by its
  // corners. Nowhere has no location, and index 3 lies past the end.
  for (const index of [0, 1, 2, 3]) store.setSelectedCarouselIdx(index)
  expect(camera.flyTo.mock.calls).toEqual([[[9.8, 46.5], 700]])
  expect(camera.fitBounds.mock.calls).toEqual([[[9, 47], [8, 46], [150, 60], 700]])
})

test('a place that lies nowhere has no marker', () => {
  const store = createStore()
  store.searchResults = [record('Lake', { location: { lon: 9.8, lat: 46.5 } }), record('Nowhere')]
  expect(store.filteredSearchResultsAsFeatureCollection.features.map(({ id }) => id)).toEqual(['Lake'])
})

test('a term that links to its own search is searched for, not followed again', async () => {
  const store = createStore([record('lake')])
  // The link names the very term that leads to it. Following it on each search would go round in
  // circles, so the second submit has to search.
  store.searchTermMapStore.map = [{ terms: ['lake'], deepLinkUrl: 'explore/search?term=lake&openNow=true' }]

  await store.submitSearch('lake')
  await search(store, 'lake')

  expect(openLink).toHaveBeenCalledTimes(1)
  expect(idsOf(store.searchResults)).toEqual(['lake'])
  expect(store.searchStore.searchText).toBe('lake')
})

test('a link that comes during a search runs after it, with nothing of the two mixed', async () => {
  const store = createStore([record('lake'), record('hut')])
  store.submitSearch('lake')
  await jest.advanceTimersByTimeAsync(100)
  // Arrives 100 ms into the running search. Neither its term nor its sorting may show until that
  // search is over.
  routeExploreDeepLink(store, { action: '/search', term: 'hut', sortBy: 'distance' })
  expect(store).toMatchObject({
    searchStore: { submittedSearch: 'lake' },
    filterStore: { filterSelectedSort: 'relevance' },
  })

  await jest.advanceTimersByTimeAsync(1000)
  expect(store).toMatchObject({
    searchStore: { submittedSearch: 'hut' },
    filterStore: { filterSelectedSort: 'distance' },
  })
  expect(idsOf(store.searchResults)).toEqual(['hut'])
})

test.each([
  [{ categories: 'spa' }, ['Baths']],
  [{ tourDifficulties: 'easy' }, ['Meadow']],
  [{ eventsFromDate: '2026-07-20', eventsToDate: '2026-07-21' }, ['Concert']],
])('a link with nothing but %j finds all that fits, also what comes later', async (query, ids) => {
  const store = createStore()
  // The store is still empty here, so the first run finds nothing, and refreshResults has to
  // repeat the search from the link's filters alone.
  routeExploreDeepLink(store, { action: '/search', ...query })
  await jest.advanceTimersByTimeAsync(1000)
  const records = [
    ...Array.from({ length: 60 }, (_, number) => record(`Bench ${number}`)),
    record('Baths', { categories: [{ id: 'spa', name: 'Spa' }] }),
    tour('Meadow', 'hike-trail'),
    tour('Forest', 'bike-tour'),
    record('Concert', {
      contentType: 'event',
      occurrences: [{ startDate: '2026-07-20', endDate: '2026-07-20', startTime: '20:00', endTime: '22:00' }],
    }),
  ]
  store.contentStore.staticContent = new Map(records.map(item => [item.id, item]))
  await store.refreshResults()
  expect(idsOf(store.filteredSearchResults)).toEqual(ids)
})

test('stored favourites show at once, and a backend that is slow holds up no search', async () => {
  const store = createStore([record('lake'), record('hut')])
  store.favoritesStore.favorites = ['hut']
  // A promise that never settles plays the slow backend; whatever awaited it would hang.
  jest.spyOn(store.favoritesStore, 'loadFavorites').mockReturnValue(new Promise(() => {}))

  store.setSearchResultsAsFavorites()
  await jest.advanceTimersByTimeAsync(1000)
  expect(idsOf(store.searchResults)).toEqual(['hut'])

  await search(store, 'lake')
  expect(idsOf(store.searchResults)).toEqual(['lake'])
})

// Hut has a record, so that list is complete. "new" has none, and before a sync it may still
// arrive, so the list waits.
test.each([
  [['hut'], false],
  [['hut', 'new'], true],
])('before the first sync, a list of the favourites %j waits for more: %s', async (favorites, isWaiting) => {
  const store = createStore([record('hut')])
  store.favoritesStore.favorites = favorites
  store.setSearchResultsAsFavorites()
  await jest.advanceTimersByTimeAsync(1000)
  expect(store.awaitsResults).toBe(isWaiting)
})

test('favourites that follow a search for events show no filter of days as set', async () => {
  const store = createStore([record('Concert', { contentType: 'event', occurrences: [] })])
  store.searchTermMapStore.map = [{ terms: ['Events'], contentType: 'event' }]
  await search(store, 'Events')
  expect(store.filterBarSelectedItems).toEqual(['events'])

  // The days shown by default for events were never chosen by the guest, and the favourites must
  // not inherit them as a selected filter.
  store.setSearchResultsAsFavorites()
  await jest.advanceTimersByTimeAsync(1000)
  expect(store.filterBarSelectedItems).toEqual([])
})
