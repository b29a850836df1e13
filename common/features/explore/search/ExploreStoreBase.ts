import { featureCollection, point } from '@turf/helpers'
import { UserProvider } from 'common/backend/UserProvider'
import { delay } from 'common/base/delay'
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { logError } from 'common/base/logger'
import { CAMERA_MOVE, TOUR_PADDING } from 'common/components/MapboxMap/MapBoxProps'
import type { MapboxMapFeatureProperties } from 'common/components/MapboxMap/mapShapes'
import type { LocationStore } from 'common/core/global/LocationStore'
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { trackEventsForSearchProps, trackFavoritesPageView } from 'common/features/analytics/exploreTracking'
import { notificationsStore } from 'common/features/analytics/notificationsStore'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { computed, observable, observableRef, runInAction } from 'mobx'
import { LayoutAnimation } from 'react-native'
import type { TableBookingStoreBase } from '../booking/TableBookingStoreBase'
import type { FavoritesStoreBase } from '../favorites/FavoritesStoreBase'
import type { ExploreFilterStoreBase } from '../filters/ExploreFilterStoreBase'
import * as filters from '../filters/resultFilters'
import {
  allowBookATableForPOIs,
  allowOnlineGastroOrdersForPOIs,
  allowOpenHoursForPOIs,
  allowTourFiltersForPOIs,
  getCategoriesWithCountsFromPOIs,
  getExploreTourCommunesOptionsWithCounts,
  getExploreTourDifficultyOptionsWithCounts,
  getExploreTourOpenStatusOptionsWithCounts,
  getFilterOptionsWithCounts,
  getReservationIdsMappedToRestaurantId,
  getTagsWithCountsFromPOIs,
} from '../filters/resultOptions'
import { tourFeaturesFromResultSet } from '../map/tourFeatures'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'
import type { ExploreContentStoreKavu } from '../records/ExploreContentStoreKavu'
import { expandedEventsForDateRange } from '../records/eventOccurrences'
import { exploreSearchStore } from './ExploreSearchStoreBase'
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
  /** Before filters; null until the first search. */
  @observableRef accessor searchResults: ExploreContentItem[] | null = null
  /** What editors make of the submitted term. */
  @observableRef accessor searchProps: SearchTermMapEntry | null = null
  @observable accessor selectedCarouselIdx = 0
  @observable accessor showUserLocationOnMap = false
  @observable accessor loginModalVisible = false
  /** Lists of results are drawn anew when it changes, and only then. */
  @observable accessor lastResultUpdate = 0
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
  @computed get filteredSearchResults(): ExploreContentItem[] {
    return this.sorted(this.rows.filter(this.activeFilter()))
  }

  /** Counted over what the list holds once the general sheet is saved: the chosen days, the search's own tours. */
  @computed get generalFilterOptions() {
    const isOfType = this.tourTypeFilter(this.tourTypeOfSearch)
    return getFilterOptionsWithCounts(isOfType ? this.rows.filter(isOfType) : this.rows)
  }

  /** Empty when the term names none. */
  get tourTypeOfSearch() {
    return (!this.resultsArePicked && this.searchProps?.tourType) || ''
  }

  /**
   * The tours that show until the guest chooses another type: among results for the guest's own words those like the
   * best match. Empty where all of them do.
   */
  @computed get usualTourType() {
    if (this.resultsArePicked) return ''
    const bestMatch = this.searchProps ? undefined : this.tourResults[0]
    return bestMatch?.primaryCategory.id ?? this.filterStore.defaultTourType
  }

  get currentTourType() {
    return this.filterStore.getTourType(this.usualTourType)
  }

  @computed get filteredSearchResultsAsFeatureCollection() {
    const results = this.filteredSearchResults
    const places = results.filter(item => !isExploreContentTour(item))
    return featureCollection<GeoJSON.Point | GeoJSON.LineString, MapboxMapFeatureProperties>([
      ...places.flatMap(toMapPoint),
      ...tourFeaturesFromResultSet(results),
    ])
  }

  @computed get searchResultsHaveOpenHours() {
    return allowOpenHoursForPOIs(this.searchResults ?? [])
  }

  @computed get searchResultsHaveBookATable() {
    return allowBookATableForPOIs(this.searchResults ?? [])
  }

  @computed get searchResultsHaveGastroOrdering() {
    return allowOnlineGastroOrdersForPOIs(this.searchResults ?? [])
  }

  @computed get searchResultsHaveTours() {
    return allowTourFiltersForPOIs(this.searchResults ?? [])
  }

  get searchResultsAreOnlyEvents() {
    // The term of the last search says nothing about the favourites that followed it.
    return this.searchProps?.contentType === 'event' && !this.filterStore.filterOnlyFavorites
  }

  @computed get tourResults() {
    return (this.searchResults ?? []).filter(isExploreContentTour)
  }

  @computed get filteredResultsAsCurrentTourType() {
    const { currentTourType } = this
    return this.tourResults.filter(({ primaryCategory }) => primaryCategory.id === currentTourType)
  }

  /** What the trail sheets count. */
  get toursToNarrow() {
    return this.currentTourType ? this.filteredResultsAsCurrentTourType : this.tourResults
  }

  @computed get searchResultsCategoriesWithCounts() {
    return getCategoriesWithCountsFromPOIs(this.resultsToCount)
  }

  @computed get searchResultsTagsWithCounts() {
    return getTagsWithCountsFromPOIs(this.resultsToCount)
  }

  @computed get searchResultsTourDifficultiesWithCounts() {
    return getExploreTourDifficultyOptionsWithCounts(this.toursToNarrow)
  }

  @computed get searchResultTourOpenStatusesWithCounts() {
    return getExploreTourOpenStatusOptionsWithCounts(this.toursToNarrow)
  }

  @computed get searchResultTourCommunesWithCounts() {
    return getExploreTourCommunesOptionsWithCounts(this.toursToNarrow)
  }

  @computed get filterBarItems() {
    return this.filterStore.getFilterBarItems(
      this.searchResultsCategoriesWithCounts,
      this.searchResultsHaveOpenHours,
      this.searchResultsHaveBookATable,
      this.searchResultsAreOnlyEvents,
      this.searchResultsHaveGastroOrdering,
      this.searchResultsHaveTours,
      this.tableBookingStore.config,
      this.searchResultTourCommunesWithCounts,
      this.usualTourType,
    )
  }

  @computed get filterBarSelectedItems() {
    return this.filterStore.getFilterBarSelectedItems(
      this.searchResultsAreOnlyEvents,
      this.tableBookingStore.config,
      this.usualTourType,
    )
  }

  setSearchText(text: string, withSuggestions = true) {
    this.searchStore.setSearchText(text, withSuggestions, this.searchTermMapStore, this.contentStore)
  }

  async submitSearch(term: string, onDone?: () => void, keepsFilters = false, openResults = openList) {
    const wasLedHere = this.isLedToSearch
    this.isLedToSearch = false
    if (this.submitSearchPending) return
    if (!keepsFilters) this.clearSearchResults()
    const searchProps = this.searchTermMapStore.lookupPropsForSearchTerm(term)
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
      this.searchStore.submitSearch(term)
      await delay(RESULTS_DELAY)
      this.searchProps = searchProps
      trackEventsForSearchProps(searchProps, term)
      this.searchTermFeatureStore.setCurrentFeatureForSearchTerms(searchProps?.terms ?? [term])
      // The setter is for the guest, for whom it has the list drawn again.
      const { tourType } = searchProps ?? {}
      if (tourType && !this.layoutsAreResults) this.filterStore.filterTourType = tourType
      await this.setSearchResultsForCurrentTerm()
      this.forceResultListUpdate()
    })
    if (isDone) onDone?.()
  }

  async openSearchResultsList(
    term: string,
    onDone?: () => void,
    keepsFilters?: boolean,
    openResults?: () => void,
  ) {
    await delay(OPEN_SCREEN_DELAY)
    await this.searchTermMapStore.waitForFirstTerms()
    this.submitSearch(term, onDone, keepsFilters, openResults)
  }

  openResultsDirectlyInMap(term: string, onDone?: () => void, keepsFilters?: boolean) {
    return this.openSearchResultsList(term, onDone, keepsFilters, openMap)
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
      this.forceResultListUpdate()
    })
  }

  setSearchResultsForCurrentTerm() {
    return this.showResults(signal => this.findResults(signal))
  }

  async setSearchResultsAsFavorites() {
    if (this.submitSearchPending) return
    const isDone = await this.changeResults(async () => {
      this.filterStore.clearSelectedFilters()
      this.filterStore.filterOnlyFavorites = true
      await delay(OPEN_SCREEN_DELAY)
      openList()
      this.searchStore.showSubmittedSearch(
        t('Explore - Favorites search results title - search text', 'Your favorites'),
      )
      await this.showFavorites()
      await this.delayedResultListUpdate()
    })
    if (!isDone) return
    trackFavoritesPageView()
    if (!UserProvider.isLoggedIn) return
    // The stored ones stand already; the backend may take its time.
    await this.favoritesStore.loadFavorites().catch(logError)
    if (!this.filterStore.filterOnlyFavorites) return
    await this.showFavorites()
    this.forceResultListUpdate()
  }

  forceResultListUpdate() {
    // Two changes may fall into one millisecond.
    this.lastResultUpdate = Math.max(Date.now(), this.lastResultUpdate + 1)
  }

  async delayedResultListUpdate(time = REFRESH_DELAY) {
    this.changesUnderWay += 1
    await delay(time)
    runInAction(() => {
      this.changesUnderWay -= 1
      this.forceResultListUpdate()
    })
  }

  async handleSearchFiltersChanged() {
    this.searchStore.setSearchLoading(true)
    await this.delayedResultListUpdate()
    this.searchStore.setSearchLoading(false)
    this.filterStore.clearFiltersChangedPending()
  }

  /** Takes the map to the result whose card is in front. */
  setSelectedCarouselIdx(index: number) {
    this.selectedCarouselIdx = index
    const result = this.filteredSearchResults[index]
    const camera = this.locationStore.mapboxCameraRef
    if (!result || !camera) return
    if (isExploreContentTour(result)) {
      const { northEast, southWest } = result.feature
      if (northEast.length > 0) camera.fitBounds(northEast, southWest, TOUR_PADDING, CAMERA_MOVE)
      return
    }
    const { lon, lat, isValidLocation } = getValidatedExploreLocationObject(result.location)
    if (isValidLocation) camera.flyTo([lon, isAndroid ? lat - 0.001 : lat], CAMERA_MOVE)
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
      this.forceResultListUpdate()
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
    this.forceResultListUpdate()
  }

  private get searchTermFeatureStore() {
    return this.contentStore.searchTermFeatureStore
  }

  /** Editors chose the results for the term. */
  private get layoutsAreResults() {
    return !!this.searchTermFeatureStore.currentFeature?.useSearchTermLayoutsAsContent
  }

  /** Editors or the guest have chosen them one by one, so that all of them show. */
  private get resultsArePicked() {
    return this.layoutsAreResults || this.filterStore.filterOnlyFavorites
  }

  /** The results as a list shows them before filters: an event once for each of its days. */
  @computed private get rows(): ExploreContentItem[] {
    const results = (this.searchResults ?? []).filter(({ contentType }) => contentType !== 'info-content')
    if (!this.searchResultsAreOnlyEvents) return results
    const { startDate, endDate } = this.filterStore.eventDays
    return expandedEventsForDateRange(results, startDate, endDate)
  }

  private get resultsToCount() {
    return this.searchResultsHaveTours ? this.toursToNarrow : (this.searchResults ?? [])
  }

  private showFavorites() {
    return this.showResults(async () => this.contentStore.filterContentByIds(this.favoritesStore.favorites))
  }

  private async findResults(signal: AbortSignal) {
    const { contentStore, searchProps } = this
    const { searchText } = this.searchStore
    if (this.layoutsAreResults) {
      const layouts = this.searchTermFeatureStore.currentFeature?.layouts ?? []
      const references = layouts.flatMap(({ content }) => content ?? [])
      return contentStore.filterContentByIds(references.map(({ id }) => id))
    }
    return searchProps?.categories || searchProps?.contentType
      ? contentStore.getContentForSearchTermProps(searchProps, searchText, signal)
      : contentStore.getResultsForSearchTerm(searchText, undefined, signal)
  }

  /** Only the last search counts; whoever waits for an earlier one gets its results as well. */
  private showResults(find: (signal: AbortSignal) => Promise<ExploreContentItem[]>) {
    this.searching.abort()
    this.searching = new AbortController()
    const { signal } = this.searching
    this.resultsShown = this.contentStore.snapshotMapped
      .then(() => find(signal))
      .then(results => {
        if (signal.aborted) return this.resultsShown
        this.searchResults = results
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

  private activeFilter() {
    const { filterStore, tableBookingStore, contentStore, searchResultsHaveTours: hasTours } = this
    const {
      filterSelectedCategories: categories,
      filterSelectedFilters: tags,
      filterTourDifficulties: difficulties,
      filterTourOpenStatuses: statuses,
      filterTourCommunes: communes,
      filterTourLength: length,
    } = filterStore
    return filters.composeFilterPredicates([
      tableBookingStore.config && filters.createTableBookingFilter(tableBookingStore.bookings),
      filterStore.filterOnlyOpen && filters.createOpenNowFilter(contentStore.contentStatus),
      filterStore.filterOnlyOrderNow && filters.createOrderNowFilter(),
      categories.length > 0 && filters.createCategoriesFilter(categories),
      tags.length > 0 && filters.createTagsFilter(tags),
      hasTours && difficulties.length > 0 && filters.createTourDifficultyFilter(difficulties),
      hasTours && length && filters.createTourLengthFilter(length),
      this.tourTypeFilter(filterStore.filterTourType),
      hasTours && statuses.length > 0 && filters.createTourOpenStatusFilter(statuses),
      hasTours && communes.length > 0 && filters.createTourCommunesFilter(communes),
    ])
  }

  /** Tours of the usual type show among the other results; a type that the guest chooses shows alone. */
  private tourTypeFilter(chosen: string) {
    const { usualTourType } = this
    if (this.searchResultsHaveTours && chosen && chosen !== usualTourType) {
      return filters.createTourTypeFilter(chosen, false)
    }
    return usualTourType ? filters.createTourTypeFilter(usualTourType, true) : null
  }

  private sorted(results: ExploreContentItem[]) {
    if (this.searchProps?.contentType === 'webcam') {
      return [...results].sort((a: Webcam, b: Webcam) => ascending(a.priority, b.priority))
    }
    const distances = this.contentStore.contentDistance
    if (this.filterStore.filterSelectedSort !== 'distance' || !distances) return results
    return [...results].sort((a, b) => ascending(distances.get(a.id), distances.get(b.id)))
  }
}

type Webcam = ExploreContentItem & { priority?: number | null }

/** What has no value comes last. */
const ascending = (a?: number | null, b?: number | null) => (a ?? Number.MAX_VALUE) - (b ?? Number.MAX_VALUE)

/** None for a place that lies nowhere. */
function toMapPoint({ id, location, primaryCategory }: ExploreContentItem) {
  const { lon, lat, isValidLocation } = getValidatedExploreLocationObject(location)
  return isValidLocation ? point([lon, lat], { id, category: primaryCategory?.id ?? 'place' }, { id }) : []
}
