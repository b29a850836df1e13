import { compareShallow, computed } from 'mobx'
import type { TableBookingStoreBase } from '../booking/TableBookingStoreBase'
import type { ExploreFilterStoreBase } from '../filters/ExploreFilterStoreBase'
import * as filters from '../filters/resultFilters'
import { allowTourFiltersForPOIs } from '../filters/resultOptions'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'
import type { ExploreContentStoreBase } from '../records/ExploreContentStoreBase'
import {
  expandedEventsForDateRange,
  isExploreContentEventSpecificOccurrence,
} from '../records/eventOccurrences'
import type { SearchTermMapEntry } from '../search/SearchTermMapStore'

/** The last search, and the stores that its list depends on. */
export interface FinishedSearch {
  searchResults: ExploreContentItem[] | null
  searchProps: SearchTermMapEntry | null
  filterStore: ExploreFilterStoreBase
  tableBookingStore: TableBookingStoreBase
  contentStore: ExploreContentStoreBase
}

/** As time goes by, the rows of events are made anew, mostly to the same effect. */
const areSameRows = (old: ExploreContentItem[], next: ExploreContentItem[]) =>
  old.length === next.length && old.every((row, position) => isSameRow(row, next[position]))

export const isSameRow = (old: ExploreContentItem, next?: ExploreContentItem) =>
  old === next ||
  (!!next &&
    isExploreContentEventSpecificOccurrence(old) &&
    isExploreContentEventSpecificOccurrence(next) &&
    old.occurrence === next.occurrence &&
    old.day === next.day)

/** What of the results shows, and in which order. */
export class ResultList {
  constructor(private search: FinishedSearch) {}

  /** The same list as long as it holds the same results: screens have it drawn anew for another one. */
  @computed({ equals: compareShallow }) get items(): ExploreContentItem[] {
    return this.sorted(this.rows.filter(this.activeFilter()))
  }

  /** Before filters: an event once for each of its days. */
  @computed({ equals: areSameRows }) get rows(): ExploreContentItem[] {
    const found = this.search.searchResults ?? []
    const results = found.filter(({ contentType }) => contentType !== 'info-content')
    // Pages are no places, but better than nothing.
    if (!this.hasOnlyEvents) return results.length > 0 ? results : found
    const { filterStore, contentStore } = this.search
    const { startDate, endDate } = filterStore.eventDays
    // In the evening, the list begins with what one can still go to.
    return expandedEventsForDateRange(results, startDate, endDate, contentStore.now)
  }

  get hasOnlyEvents() {
    // The term of the last search says nothing about the favourites that followed it.
    return this.search.searchProps?.contentType === 'event' && !this.search.filterStore.filterOnlyFavorites
  }

  @computed get hasTours() {
    return allowTourFiltersForPOIs(this.search.searchResults ?? [])
  }

  @computed get tours() {
    return (this.search.searchResults ?? []).filter(isExploreContentTour)
  }

  /** Empty when the term names none. */
  get tourTypeOfSearch() {
    return (!this.isPicked && this.search.searchProps?.tourType) || ''
  }

  /**
   * The tours that show until the guest chooses another type: among results for the guest's own words those like the
   * best match. Empty where all of them do.
   */
  @computed get usualTourType() {
    if (this.isPicked) return ''
    const bestMatch = this.search.searchProps ? undefined : this.tours[0]
    return bestMatch?.primaryCategory.id ?? this.search.filterStore.defaultTourType
  }

  get currentTourType() {
    return this.search.filterStore.getTourType(this.usualTourType)
  }

  /** Tours of the usual type show among the other results; a type that the guest chooses shows alone. */
  tourTypeFilter(chosen: string) {
    const { usualTourType } = this
    if (this.hasTours && chosen && chosen !== usualTourType) {
      return filters.createTourTypeFilter(chosen, false)
    }
    return usualTourType ? filters.createTourTypeFilter(usualTourType, true) : null
  }

  /** Editors or the guest have chosen the results one by one, so that all of them show. */
  private get isPicked() {
    const { currentFeature } = this.search.contentStore.searchTermFeatureStore
    return !!currentFeature?.useSearchTermLayoutsAsContent || this.search.filterStore.filterOnlyFavorites
  }

  private activeFilter() {
    const { hasTours } = this
    const { filterStore, tableBookingStore, contentStore } = this.search
    const {
      filterSelectedCategories: categories,
      filterSelectedFilters: tags,
      filterTourDifficulties: difficulties,
      filterTourOpenStatuses: statuses,
      filterTourCommunes: communes,
      filterTourLength: length,
    } = filterStore
    // All restaurants stay until it is known which of them have a table.
    const hasBookings = tableBookingStore.config && !tableBookingStore.loadingBookings
    return filters.composeFilterPredicates([
      hasBookings && filters.createTableBookingFilter(tableBookingStore.bookings),
      filterStore.filterOnlyOpen && filters.createOpenNowFilter(contentStore.contentStatus),
      filterStore.filterOnlyOrderNow && filters.createOrderNowFilter(),
      categories.length > 0 && filters.createCategoriesFilter(categories),
      tags.length > 0 && filters.createTagsFilter(tags),
      hasTours && difficulties.length > 0 && filters.createTourDifficultyFilter(difficulties),
      hasTours && length && filters.createTourLengthFilter(length),
      this.tourTypeFilter(filterStore.filterTourType),
      hasTours &&
        statuses.length > 0 &&
        filters.createTourOpenStatusFilter(statuses, contentStore.tourStatus),
      hasTours && communes.length > 0 && filters.createTourCommunesFilter(communes),
    ])
  }

  private sorted(results: ExploreContentItem[]) {
    if (this.search.searchProps?.contentType === 'webcam') {
      return [...results].sort((a: Webcam, b: Webcam) => ascending(a.priority, b.priority))
    }
    if (this.search.filterStore.filterSelectedSort !== 'distance') return results
    const distances = this.search.contentStore.contentDistance
    return distances
      ? [...results].sort((a, b) => ascending(distances.get(a.id), distances.get(b.id)))
      : results
  }
}

type Webcam = ExploreContentItem & { priority?: number | null }

/** What has no value comes last. */
const ascending = (a?: number | null, b?: number | null) => (a ?? Number.MAX_VALUE) - (b ?? Number.MAX_VALUE)
