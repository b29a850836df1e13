import { UserProvider } from 'common/backend/UserProvider'
import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import type { LocationStore } from 'common/core/global/LocationStore'
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { trackEventsForSearchProps, trackFavoritesPageView } from 'common/features/analytics/exploreTracking'
import { notificationsStore } from 'common/features/analytics/notificationsStore'
import { t } from 'i18next'
import { computed, observable, observableRef, runInAction, when } from 'mobx'
import { LayoutAnimation } from 'react-native'
import type { TableBookingStoreBase } from '../booking/TableBookingStoreBase'
import type { FavoritesStoreBase } from '../favorites/FavoritesStoreBase'
import type { ExploreFilterStoreBase } from '../filters/ExploreFilterStoreBase'
import { ResultCounts } from '../filters/ResultCounts'
import { getReservationIdsMappedToRestaurantId } from '../filters/resultOptions'
import { getMapFeatures, moveCameraTo } from '../map/resultsOnMap'
import type { ExploreContentItem } from '../records/ExploreContent'
import type { ExploreContentStoreKavu } from '../records/ExploreContentStoreKavu'
import { ResultList } from '../results/ResultList'
import { exploreSearchStore } from './ExploreSearchStoreBase'
import { findResults } from './findResults'
import type { SearchTermMapEntry, SearchTermMapStore } from './SearchTermMapStore'

/** Long enough for the list to come in before it fills. */
const RESULTS_DELAY = 400
const REFRESH_DELAY = 250
const OPEN_SCREEN_DELAY = 50
const CLEAR_TEXT_DELAY = 1000

const openList = () => navigateToExploreScreen('ExploreSearchResultsList')
const openMap = () => navigateToExploreScreen('ExploreSearchResultsMap', { modal: true, hideTabBar: true })

/** Leads from what the guest searches for to the list of results. */
export class ExploreStoreBase implements PersistableStore {
  persistenceKey = 'ExploreStore'
  searchStore = exploreSearchStore
  notificationsStore = notificationsStore
  resultList = new ResultList(this)
  resultCounts = new ResultCounts(this, this.resultList)
  /** Before filters; null until the first search. */
  @observableRef accessor searchResults: ExploreContentItem[] | null = null
  /** What editors make of the submitted term. */
  @observableRef accessor searchProps: SearchTermMapEntry | null = null
  @observable accessor selectedCarouselIdx = 0
  @observable accessor showUserLocationOnMap = false
  @observable accessor loginModalVisible = false
  @observable private accessor changesUnderWay = 0
  private isLedToSearch = false
  private searching = new AbortController()
  private resultsShown = Promise.resolve()

  constructor(
    public tableBookingStore: TableBookingStoreBase,
    public contentStore: ExploreContentStoreKavu,
    public favoritesStore: FavoritesStoreBase,
    public searchTermMapStore: SearchTermMapStore,
    public filterStore: ExploreFilterStoreBase,
    public locationStore: LocationStore,
  ) {}

  /** New searches are ignored meanwhile, and screens show that the list is about to change. */
  @computed get submitSearchPending() {
    return this.changesUnderWay > 0
  }

  /** What every list and map of results shows. */
  get filteredSearchResults() {
    return this.resultList.items
  }

  @computed get filteredSearchResultsAsFeatureCollection() {
    return getMapFeatures(this.filteredSearchResults)
  }

  /** A search waits for its terms, or for the latest records and states, so that an empty list says nothing. */
  @computed get awaitsResults() {
    const { searchResults, contentStore } = this
    const hasNoTerms = !searchResults && this.searchTermMapStore.isAwaited
    const lacksFavorites =
      this.filterStore.filterOnlyFavorites &&
      this.favoritesStore.favorites.length > (searchResults?.length ?? 0)
    const lacksRecords = this.searchResultsAreOnlyEvents || lacksFavorites || searchResults?.length === 0
    const lacksStates = this.filterStore.filterTourOpenStatuses.includes('OPEN')
    return (
      hasNoTerms ||
      (lacksRecords && contentStore.syncState !== 'done') ||
      (lacksStates && contentStore.syncedOn !== contentStore.today)
    )
  }

  /** The list is that of the favourites, and none are known. */
  get hasNoFavorites() {
    return this.filterStore.filterOnlyFavorites && this.favoritesStore.favorites.length === 0
  }

  get searchResultsHaveOpenHours() {
    return this.resultCounts.filterBar.hasOpenHours
  }

  get searchResultsHaveBookATable() {
    return this.resultCounts.filterBar.hasBookATable
  }

  get searchResultsHaveGastroOrdering() {
    return this.resultCounts.filterBar.hasGastroOrdering
  }

  get searchResultsHaveTours() {
    return this.resultList.hasTours
  }

  get searchResultsAreOnlyEvents() {
    return this.resultList.hasOnlyEvents
  }

  get tourResults() {
    return this.resultList.tours
  }

  get filteredResultsAsCurrentTourType() {
    return this.resultCounts.toursToNarrow
  }

  get searchResultsCategoriesWithCounts() {
    return this.resultCounts.options.categories
  }

  get searchResultsTagsWithCounts() {
    return this.resultCounts.options.additionalFilters
  }

  get searchResultsTourDifficultiesWithCounts() {
    return this.resultCounts.options.tourDifficulties
  }

  get searchResultTourOpenStatusesWithCounts() {
    return this.resultCounts.options.tourOpenStatuses
  }

  get searchResultTourCommunesWithCounts() {
    return this.resultCounts.options.tourCommunes
  }

  @computed get filterBarItems() {
    return this.filterStore.getFilterBarItems(this.resultCounts.filterBar)
  }

  @computed get filterBarSelectedItems() {
    return this.filterStore.getFilterBarSelectedItems(this.resultCounts.filterBar)
  }

  setSearchText(text: string, withSuggestions = true) {
    this.searchStore.setSearchText(text, withSuggestions, this.searchTermMapStore, this.contentStore)
  }

  async submitSearch(term: string, onDone?: () => void, keepsFilters = false, openResults = openList) {
    const wasLedHere = this.isLedToSearch
    this.isLedToSearch = false
    if (this.submitSearchPending) return
    if (!keepsFilters) this.clearSearchResults()
    const searchProps = term.trim()
      ? this.searchTermMapStore.lookupPropsForSearchTerm(term)
      : this.propsForFiltersAlone()
    // A term may lead to a search link with filters; that search runs, whatever its own term would lead to.
    if (searchProps?.deepLinkUrl && !wasLedHere) {
      this.isLedToSearch = /explore\/search\b/.test(searchProps.deepLinkUrl)
      this.searchStore.setSearchLoading(true)
      navigateToUrl(searchProps.deepLinkUrl)
      this.clearSearchFocusAndTextAfterDelay()
      return
    }
    const isDone = await this.changeResults(async () => {
      openResults()
      if (term.trim()) this.searchStore.submitSearch(term)
      else this.searchStore.showSubmittedSearch(t('Explore - Filtered results title', 'Results'))
      await delay(RESULTS_DELAY)
      trackEventsForSearchProps(searchProps, term)
      await this.showResultsFor(term, searchProps)
    })
    if (isDone) onDone?.()
  }

  async openSearchResultsList(
    term: string,
    onDone?: () => void,
    keepsFilters?: boolean,
    openResults = openList,
  ) {
    // An open list would show the results of the last search without their filters.
    await this.changeResults(() => delay(OPEN_SCREEN_DELAY))
    const isTooEarly = !!term.trim() && this.searchTermMapStore.isAwaited
    if (isTooEarly) {
      // At the very first start a link can be faster than the terms, which may take as long as the network does.
      this.searchResults = null
      this.searchStore.showSubmittedSearch(term)
      openResults()
      await when(() => !this.searchTermMapStore.isAwaited)
      // The guest has gone on meanwhile.
      if (this.searchStore.submittedSearch !== term) return
    }
    this.submitSearch(term, onDone, keepsFilters, isTooEarly ? () => {} : openResults)
  }

  openResultsDirectlyInMap(term: string, onDone?: () => void, keepsFilters?: boolean) {
    return this.openSearchResultsList(term, onDone, keepsFilters, openMap)
  }

  openSearchField() {
    navigateToExploreScreen('ExploreSearchScreen')
  }

  /** The results themselves stay until others replace them. */
  clearSearchResults() {
    runInAction(() => {
      this.searchStore.clearSearchText()
      this.searchStore.clearSubmittedSearch()
      this.tableBookingStore.clearSelectedConfig()
      this.filterStore.clearSelectedFilters()
      this.filterStore.filterOnlyFavorites = false
      this.searchTermFeatureStore.clearCurrentFeature()
    })
  }

  /** The open list, from the records and terms that have come since. */
  async refreshResults() {
    const { searchText, hasSubmittedSearch } = this.searchStore
    if (this.filterStore.filterOnlyFavorites) return this.showFavorites()
    // A search that still waits for its terms finds the new records by itself.
    if (!hasSubmittedSearch || !this.searchResults) return
    const newProps = this.searchProps ? null : this.searchTermMapStore.lookupPropsForSearchTerm(searchText)
    return newProps ? this.showResultsFor(searchText, newProps) : this.setSearchResultsForCurrentTerm()
  }

  setSearchResultsForCurrentTerm() {
    const { searchProps } = this
    const { currentFeature: feature } = this.searchTermFeatureStore
    const text = this.searchStore.searchText
    return this.showResults(signal => findResults(this.contentStore, { text, searchProps, feature }, signal))
  }

  async setSearchResultsAsFavorites() {
    if (this.submitSearchPending) return
    const isDone = await this.changeResults(async () => {
      await delay(OPEN_SCREEN_DELAY)
      openList()
      this.searchStore.showSubmittedSearch(
        t('Explore - Favorites search results title - search text', 'Your favorites'),
      )
      await this.showFavorites(() => {
        this.tableBookingStore.clearSelectedConfig()
        this.filterStore.clearSelectedFilters()
        this.filterStore.filterOnlyFavorites = true
      })
      await delay(REFRESH_DELAY)
    })
    if (!isDone) return
    trackFavoritesPageView()
    if (!UserProvider.isLoggedIn) return
    // The stored ones stand already; the backend may take its time.
    await this.loadFavorites().catch(logError)
  }

  /** Also into the open list: another phone may have changed them. */
  async loadFavorites() {
    await this.favoritesStore.loadFavorites()
    if (this.filterStore.filterOnlyFavorites) await this.showFavorites()
  }

  /** Takes the list away for a moment: what the filters leave of it starts at its top. */
  async handleSearchFiltersChanged() {
    await this.changeResults(() => delay(REFRESH_DELAY))
    this.filterStore.clearFiltersChangedPending()
  }

  /** Takes the map to the result whose card is in front. */
  setSelectedCarouselIdx(index: number) {
    this.selectedCarouselIdx = index
    const result = this.filteredSearchResults[index]
    const camera = this.locationStore.mapboxCameraRef
    if (result && camera) moveCameraTo(result, camera)
  }

  setShowUserLocationOnMap(isShown: boolean) {
    this.showUserLocationOnMap = isShown
  }

  /** Keeps the restaurants with a free table. */
  async setTableBookingFilter(numGuests: number, date: string, time: string) {
    if (!this.searchResults) return
    const restaurants = getReservationIdsMappedToRestaurantId(this.searchResults)
    this.searchStore.setSearchLoading(true)
    try {
      this.filterStore.clearSelectedFilters()
      await this.tableBookingStore.loadAvailableBookings(numGuests, date, time, restaurants)
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    } catch (error) {
      logError(error)
      this.tableBookingStore.clearSelectedConfig()
    } finally {
      this.searchStore.setSearchLoading(false)
    }
  }

  async clearSearchFocusAndTextAfterDelay(time = CLEAR_TEXT_DELAY) {
    const { searchText } = this.searchStore
    await delay(time)
    runInAction(() => {
      this.searchStore.setSearchLoading(false)
      // The guest may search for something else by now.
      if (this.searchStore.searchText !== searchText || this.searchStore.hasSubmittedSearch) return
      this.searchStore.clearSearchText()
      this.searchStore.setSearchFocused(false)
    })
  }

  showLoginModal() {
    this.loginModalVisible = true
  }

  hideLoginModal() {
    this.loginModalVisible = false
  }

  getPersistedValues() {
    return {}
  }

  clearUserData() {
    this.favoritesStore.clearUserData()
    this.notificationsStore.clearUserData()
    this.searchStore.recentSearches = []
    if (this.filterStore.filterOnlyFavorites) this.searchResults = []
  }

  private get searchTermFeatureStore() {
    return this.contentStore.searchTermFeatureStore
  }

  /** Days can only be chosen among events. */
  private propsForFiltersAlone(): SearchTermMapEntry {
    return { terms: [], contentType: this.filterStore.eventsDateFilter ? 'event' : undefined }
  }

  private showResultsFor(text: string, searchProps: SearchTermMapEntry | null) {
    const terms = searchProps?.terms ?? [text]
    const feature = this.searchTermFeatureStore.getFeatureForSearchTerms(terms)
    return this.showResults(
      signal => findResults(this.contentStore, { text, searchProps, feature }, signal),
      () => {
        this.searchProps = searchProps
        this.searchTermFeatureStore.setCurrentFeatureForSearchTerms(terms)
        const { tourType } = searchProps ?? {}
        // The setter is for the guest, to whom it shows that the list changes.
        if (tourType && !feature?.useSearchTermLayoutsAsContent) this.filterStore.filterTourType = tourType
      },
    )
  }

  private showFavorites(changeAlong?: () => void) {
    return this.showResults(
      async () => this.contentStore.filterContentByIds(this.favoritesStore.favorites),
      changeAlong,
    )
  }

  /**
   * Only the last search counts; whoever waits for an earlier one gets its results as well. What changes along with
   * the results does so in one step, so that no screen shows half of it.
   */
  private showResults(
    find: (signal: AbortSignal) => Promise<ExploreContentItem[]>,
    changeAlong?: () => void,
  ) {
    this.searching.abort()
    this.searching = new AbortController()
    const { signal } = this.searching
    this.resultsShown = this.contentStore.snapshotMapped
      .then(() => find(signal))
      .then(results => {
        if (signal.aborted) return this.resultsShown
        runInAction(() => {
          changeAlong?.()
          this.searchResults = results
        })
      })
    return this.resultsShown
  }

  /** Lets screens show that the results change until the step has ended, in whatever way. */
  private async changeResults(step: () => Promise<void>) {
    this.changesUnderWay += 1
    this.searchStore.setSearchLoading(true)
    try {
      await step()
      return true
    } catch (error) {
      logError(error)
      return false
    } finally {
      runInAction(() => {
        this.searchStore.setSearchLoading(false)
        this.changesUnderWay -= 1
      })
    }
  }
}
