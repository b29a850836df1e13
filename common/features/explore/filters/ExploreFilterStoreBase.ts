/*
 * Holds what the guest has chosen to narrow the results by, which sheets are open, and the chips
 * that show both. Most choices pass through one private method that stores the value and raises
 * handleFiltersChangedPending; the filter bar watches that flag and has the list refreshed. The
 * chips are built afresh from the current results and the stored choices, and their handlers
 * either open a sheet or change a filter. Subclasses supply the tour types and may change the
 * defaults.
 */
import { addDays, laterDay } from 'common/base/dateTime/calendarDays'
import { getEventsFilterBarLabel } from 'common/base/dateTime/dateLabels'
import { toggled } from 'common/base/lists'
import type { TimeStore } from 'common/core/global/TimeStore'
import type { FilterOptions } from 'common/core/navigation/exploreDeepLink'
import { t } from 'i18next'
import { computed, observable, observableRef, runInAction } from 'mobx'
import { formatMetersDistance } from '../records/formatMetersDistance'
import { getCommaSeparatedStringFromDifficulties, getStatusTextForTourStatus } from '../records/tourLooks'
import {
  BookATableFilterId,
  EventsFilterId,
  type FilterBarItem,
  type FilterOptionWithCount,
  GastroOrderNowId,
  OpenNowFilterId,
  type ResultsToFilter,
  SortFilterId,
  TourCommunesFilterId,
  TourDifficultyFilterId,
  TourLengthFilterId,
  TourOpenStatusFilterId,
  TourTypeFilterId,
} from './exploreFilters'

const CATEGORIES_IN_BAR = 8

type TourFilter = 'Difficulty' | 'Length' | 'Type' | 'Status' | 'Communes'
type Sheet = 'Sort' | 'BookATable' | 'EventCalendar' | `Tour${TourFilter}`
/**
 * Spells out the names of the visibility fields, so setterOf accepts no other field: "Tour" and
 * "Length" give searchTourLengthModalVisible.
 */
type SheetFlag = 'searchFilterVisible' | `search${Sheet}ModalVisible`

export interface TourType {
  id: string
  name: string
}

/** Every filter, as it stands while the guest has chosen nothing. */
const NO_FILTERS = {
  filterOnlyOpen: false,
  filterOnlyOrderNow: false,
  filterSelectedCategories: [] as string[],
  /** Tags. */
  filterSelectedFilters: [] as string[],
  filterTourType: '',
  filterTourDifficulties: [] as string[],
  /** In metres. */
  filterTourLength: null as { min: number; max: number } | null,
  filterTourOpenStatuses: [] as string[],
  filterTourCommunes: [] as string[],
  /** The days that the guest or a link has chosen, both as "YYYY-MM-DD". */
  eventsDateFilter: null as { startDate: string; endDate: string } | null,
}

/**
 * An empty array is truthy, so lists are judged by their length and everything else by its truth
 * value.
 */
const isChosen = (value: unknown) => (Array.isArray(value) ? value.length > 0 : !!value)

/** What the guest narrows the results by. Every change by the guest asks for a refresh of the list. */
export abstract class ExploreFilterStoreBase {
  @observable accessor searchFilterVisible = false
  @observable accessor searchSortModalVisible = false
  @observable accessor searchBookATableModalVisible = false
  @observable accessor searchEventCalendarModalVisible = false
  @observable accessor searchTourDifficultyModalVisible = false
  @observable accessor searchTourLengthModalVisible = false
  @observable accessor searchTourTypeModalVisible = false
  @observable accessor searchTourStatusModalVisible = false
  @observable accessor searchTourCommunesModalVisible = false
  @observable accessor filterSelectedSort = 'relevance'
  @observable accessor filterOnlyOpen = NO_FILTERS.filterOnlyOpen
  @observable accessor filterOnlyOrderNow = NO_FILTERS.filterOnlyOrderNow
  /** The results are the guest's favourites. */
  @observable accessor filterOnlyFavorites = false
  /**
   * Only the reference is observed here, and the first value is the very array in NO_FILTERS.
   * Always assign a new list: changing one in place would notify nobody and could alter the
   * defaults of every store.
   */
  @observableRef accessor filterSelectedCategories = NO_FILTERS.filterSelectedCategories
  @observableRef accessor filterSelectedFilters = NO_FILTERS.filterSelectedFilters
  /** The list does not show the last changes yet. */
  @observable accessor handleFiltersChangedPending = false
  @observableRef accessor eventsDateFilter = NO_FILTERS.eventsDateFilter
  /**
   * Empty means no choice; getTourType then falls back to the type that the results usually show.
   */
  @observable accessor filterTourType = NO_FILTERS.filterTourType
  @observableRef accessor filterTourDifficulties = NO_FILTERS.filterTourDifficulties
  /**
   * Null means any length. Minimum and maximum are replaced together, so there is never half a
   * range.
   */
  @observableRef accessor filterTourLength = NO_FILTERS.filterTourLength
  @observableRef accessor filterTourOpenStatuses = NO_FILTERS.filterTourOpenStatuses
  @observableRef accessor filterTourCommunes = NO_FILTERS.filterTourCommunes

  /**
   * Counted from today, which is itself included: 6 covers seven days.
   */
  eventsSelectableDaysFilter = 6
  /** Shows where the search says nothing about tours. */
  defaultTourType = ''
  defaultSortOption = 'relevance'

  /** By id, in the order in which they are offered. */
  abstract get tourTypes(): Record<string, TourType>

  /** The chosen one, or the one that the results show without a choice. */
  getTourType(usualTourType: string) {
    // Looks at own keys only, since an id from a link may be anything, even "toString", which
    // every object inherits. The usual type is returned unchecked, so a lookup with the result can
    // still find nothing.
    return Object.hasOwn(this.tourTypes, this.filterTourType) ? this.filterTourType : usualTourType
  }

  /**
   * Asks for no more than dateToday, so a plain object with that one field will do.
   */
  constructor(private timeStore: Pick<TimeStore, 'dateToday'>) {}

  /** The days whose events show: of the chosen ones those that are not over, else the next few. */
  @computed get eventDays() {
    const today = this.timeStore.dateToday
    const { startDate = '', endDate = '' } = this.eventsDateFilter ?? {}
    // Dates written as "YYYY-MM-DD" sort as text in calendar order. Without a choice the end is
    // empty, which comes before any date and so leads to the default span. With today the 14th, a
    // choice of the 10th to the 20th becomes the 14th to the 20th, and the 10th to the 13th is
    // replaced altogether.
    return endDate < today
      ? { startDate: today, endDate: addDays(today, this.eventsSelectableDaysFilter) }
      : { startDate: laterDay(startDate, today), endDate }
  }

  /** Every list has a type of tour, and events their days. */
  get hasFiltersSet() {
    // Taken out of the defaults so that the remaining keys are just the filters that count as
    // narrowing. A filter added to NO_FILTERS is counted without further work.
    const { filterTourType, eventsDateFilter, ...narrowing } = NO_FILTERS
    const names = Object.keys(narrowing) as (keyof typeof narrowing)[]
    return this.filterSelectedSort !== this.defaultSortOption || names.some(name => isChosen(this[name]))
  }

  /**
   * These setters are arrow functions made per store, so they can be handed to useSheet as they
   * are, without losing their store.
   */
  setSearchFilterVisible = this.setterOf('searchFilterVisible')
  setSearchSortModalVisible = this.setterOf('searchSortModalVisible')
  setSearchBookATableModalVisible = this.setterOf('searchBookATableModalVisible')
  setSearchEventCalendarModalVisible = this.setterOf('searchEventCalendarModalVisible')
  setSearchTourDifficultyModalVisible = this.setterOf('searchTourDifficultyModalVisible')
  setSearchTourLengthModalVisible = this.setterOf('searchTourLengthModalVisible')
  setSearchTourTypeModalVisible = this.setterOf('searchTourTypeModalVisible')
  setSearchTourStatusModalVisible = this.setterOf('searchTourStatusModalVisible')
  setSearchTourCommunesModalVisible = this.setterOf('searchTourCommunesModalVisible')

  /**
   * The setters from here to the category toggle go through change, so each also marks the list as
   * out of date.
   */
  setSearchSort = (id: string) => this.change({ filterSelectedSort: id })
  /**
   * Leaves categories, tags and difficulties alone; clearAfterTourTypeChange is the separate step
   * that drops them.
   */
  setTourType = (id: string) => this.change({ filterTourType: id })
  setTourDifficulties = (ids: string[]) => this.change({ filterTourDifficulties: ids })
  setTourStatuses = (ids: string[]) => this.change({ filterTourOpenStatuses: ids })
  setTourCommunes = (ids: string[]) => this.change({ filterTourCommunes: ids })
  setFilterTourLength = (min: number, max: number) => this.change({ filterTourLength: { min, max } })
  clearFilterTourLength = () => this.change({ filterTourLength: null })

  toggleFilterSelectedCategory = (id: string) =>
    this.change({ filterSelectedCategories: toggled(this.filterSelectedCategories, id) })

  /** Categories, tags and difficulties differ from one type of tour to the next. */
  clearAfterTourTypeChange() {
    // One action, so observers see the three lists emptied together. The pending flag is not
    // raised here.
    runInAction(() => {
      this.filterSelectedCategories = []
      this.filterSelectedFilters = []
      this.filterTourDifficulties = []
    })
  }

  /** What the options leave out goes back to its default. */
  setFilterOptions({ togglePending = false, ...options }: FilterOptions & { togglePending?: boolean }) {
    const { tourLengthMin: min, tourLengthMax: max } = options
    // The type demands every filter but the event days, so a new entry in NO_FILTERS does not
    // compile until it is handled here too. A length needs both ends: 800 and 12,000 are kept,
    // while 0 and 12,000 give null.
    const filters: Omit<typeof NO_FILTERS, 'eventsDateFilter'> = {
      filterOnlyOpen: options.onlyOpen,
      filterOnlyOrderNow: options.onlyOrderNow,
      filterSelectedCategories: options.selectedCategories,
      filterSelectedFilters: options.selectedFilters,
      filterTourType: options.tourType || '',
      filterTourDifficulties: options.tourDifficulties,
      filterTourLength: min && max ? { min, max } : null,
      filterTourOpenStatuses: options.tourOpenStatuses,
      filterTourCommunes: options.tourCommunes,
    }
    runInAction(() => {
      Object.assign(this, filters, { filterSelectedSort: options.selectedSort })
      // Only ever raises the flag. Without togglePending, a refresh that is already waiting keeps
      // waiting.
      if (togglePending) this.handleFiltersChangedPending = true
    })
  }

  /** The order of the list stays as the guest likes it, and favourites stay favourites. */
  clearSelectedFilters() {
    // Object.assign writes through the accessors, so observers are told of each field. The chosen
    // event days go too, and the pending flag stays as it was.
    runInAction(() => Object.assign(this, NO_FILTERS))
  }

  /**
   * Has to follow a refresh: while the flag stays up, a further change does not alter it, and the
   * effect in the filter bar does not run again.
   */
  clearFiltersChangedPending() {
    this.handleFiltersChangedPending = false
  }

  /**
   * Does not ask for a refresh; a caller that wants one does so itself, as the calendar sheet
   * does.
   */
  setEventDateFilter(startDate: string, endDate: string) {
    this.eventsDateFilter = { startDate, endDate }
  }

  /**
   * Builds the chips in the order in which they stand. A table request cuts the bar down to
   * sorting and booking, and online ordering ends it early; otherwise tour chips and categories
   * follow.
   */
  getFilterBarItems(results: ResultsToFilter): FilterBarItem[] {
    const { tableBookingConfig } = results
    const sort = this.sortItem()
    const bookATable = {
      id: BookATableFilterId,
      text: t('Table booking - Book a table label', 'Book a table'),
      onPress: () => this.setSearchBookATableModalVisible(true),
    }
    // The booking chip now carries the request in place of a text.
    if (tableBookingConfig) return [sort, { ...bookATable, text: '', tableBookingConfig }]

    const items = [sort]
    if (results.hasOnlyEvents) items.push(this.eventsItem(this.eventDays))
    if (results.hasOpenHours) items.push(this.openNowItem())
    if (results.hasGastroOrdering) items.push(this.orderNowItem())
    // Booking, tours and categories are left out while only places with online ordering are asked
    // for.
    if (this.filterOnlyOrderNow) return items
    if (results.hasBookATable) items.push(bookATable)
    if (results.hasTours) items.push(...this.tourItems(results))
    // Copied first, because sort works in place and would reorder the list that belongs to the
    // results. Equal counts keep their order.
    const byCount = [...results.categories].sort((a, b) => b.count - a.count)
    // Category chips have no handler of their own; the filter bar passes a shared onCategoryPress
    // for them.
    return [...items, ...byCount.slice(0, CATEGORIES_IN_BAR).map(({ id, name }) => ({ id, text: name }))]
  }

  getFilterBarSelectedItems({ hasOnlyEvents, tableBookingConfig, usualTourType }: ResultsToFilter) {
    // The order of these keys is the order of the returned ids. Events are marked whenever the
    // results are events only, since such a list always has its days. A tour type counts only if
    // it differs from the usual one: choosing "hike-trail" where that is usual marks nothing.
    const isSelected: Record<string, boolean> = {
      [OpenNowFilterId]: this.filterOnlyOpen,
      [SortFilterId]: this.filterSelectedSort !== 'relevance',
      [EventsFilterId]: hasOnlyEvents,
      [BookATableFilterId]: tableBookingConfig !== null,
      [GastroOrderNowId]: this.filterOnlyOrderNow,
      [TourTypeFilterId]: this.filterTourType !== '' && this.filterTourType !== usualTourType,
      [TourDifficultyFilterId]: this.filterTourDifficulties.length > 0,
      [TourLengthFilterId]: this.filterTourLength !== null,
      [TourOpenStatusFilterId]: this.filterTourOpenStatuses.length > 0,
      [TourCommunesFilterId]: this.filterTourCommunes.length > 0,
    }
    return [...Object.keys(isSelected).filter(id => isSelected[id]), ...this.filterSelectedCategories]
  }

  /**
   * Names the order only when it is by distance; any other order shows the general label.
   */
  private sortItem(): FilterBarItem {
    return {
      id: SortFilterId,
      text:
        this.filterSelectedSort === 'distance'
          ? t('POI filter action - Distance', 'Distance from me')
          : t('POI filter action - Sort by label', 'Sort by'),
      icon: 'caret-down',
      onPress: () => this.setSearchSortModalVisible(true),
    }
  }

  /**
   * Gets the days in effect from eventDays, so the label never names days that have passed.
   */
  private eventsItem({ startDate, endDate }: { startDate: string; endDate: string }): FilterBarItem {
    return {
      id: EventsFilterId,
      text: getEventsFilterBarLabel(startDate, endDate),
      icon: 'calendar-time',
      iconOnLeft: true,
      onPress: () => this.setSearchEventCalendarModalVisible(true),
    }
  }

  private openNowItem(): FilterBarItem {
    return {
      id: OpenNowFilterId,
      text: t('POI filter action - Open now label', 'Open now'),
      // Reads the filter at the time of the press, so a chip built earlier still flips the current
      // value.
      onPress: () => this.change({ filterOnlyOpen: !this.filterOnlyOpen }),
    }
  }

  private orderNowItem(): FilterBarItem {
    return {
      id: GastroOrderNowId,
      text: t('POI filter action - Online Gastro ordering label', 'Order now'),
      onPress: () => {
        const isOn = this.filterOnlyOrderNow
        // Turning it on drops the other filters first; clearing afterwards would switch this one
        // off again. Turning it off does not bring them back.
        if (!isOn) this.clearSelectedFilters()
        this.change({ filterOnlyOrderNow: !isOn })
      },
    }
  }

  private tourItems({ communes, usualTourType }: ResultsToFilter): FilterBarItem[] {
    // The type chip falls back to a general label when neither the chosen nor the usual id is
    // among tourTypes, for instance when both are empty.
    const items: FilterBarItem[] = [
      {
        id: TourTypeFilterId,
        text:
          this.tourTypes[this.getTourType(usualTourType)]?.name ??
          t('POI filter action - Tour type', 'Trail type'),
        onPress: () => this.setSearchTourTypeModalVisible(true),
      },
      {
        id: TourOpenStatusFilterId,
        text: this.tourStatusText(),
        onPress: () => this.setSearchTourStatusModalVisible(true),
      },
      {
        id: TourCommunesFilterId,
        text: this.tourCommunesText(communes),
        onPress: () => this.setSearchTourCommunesModalVisible(true),
      },
      {
        id: TourDifficultyFilterId,
        text:
          getCommaSeparatedStringFromDifficulties(this.filterTourDifficulties) ||
          t('POI filter action - Tour difficulty', 'Difficulty'),
        onPress: () => this.setSearchTourDifficultyModalVisible(true),
      },
      {
        id: TourLengthFilterId,
        text: this.tourLengthText(),
        onPress: () => this.setSearchTourLengthModalVisible(true),
      },
    ]
    // Without communes in the results the region sheet would have nothing to list, so its chip is
    // left out. The caret is added here for all tour chips at once.
    return items
      .filter(({ id }) => id !== TourCommunesFilterId || communes.length > 0)
      .map(item => ({ ...item, icon: 'caret-down' }))
  }

  private tourStatusText() {
    if (this.filterTourOpenStatuses.length === 0) return t('POI filter action - Tour status', 'Trail status')
    // OPEN and CLOSED give "Status: Open,Closed".
    return t('POI filter action - Default Tour status label', 'Status: {{statuses}}', {
      statuses: this.filterTourOpenStatuses.map(getStatusTextForTourStatus).join(','),
    })
  }

  private tourCommunesText(communes: FilterOptionWithCount[]) {
    if (this.filterTourCommunes.length === 0) return t('POI filter action - Tour communes', 'Trail region')
    // Only ids are stored, so names come from the current results. An id that they lack adds
    // nothing: "valley" and "gone" give "Regions: Valley".
    return t('POI filter action - Default commune status label', 'Regions: {{selectedCommuneNames}}', {
      selectedCommuneNames: this.filterTourCommunes
        .flatMap(id => communes.find(commune => commune.id === id)?.name ?? [])
        .join(', '),
    })
  }

  private tourLengthText() {
    if (!this.filterTourLength) return t('POI filter action - Tour length', 'Trail Length')
    const { min, max } = this.filterTourLength
    // 800 and 12,000 metres read "800m - 12.0km".
    return `${formatMetersDistance(min)} - ${formatMetersDistance(max)}`
  }

  private setterOf(flag: SheetFlag) {
    return (isVisible: boolean) => {
      this[flag] = isVisible
    }
  }

  /**
   * Stores the values and raises the flag in one action, so no observer sees a new filter while
   * the list still passes for up to date.
   */
  private change(values: Partial<ExploreFilterStoreBase>) {
    runInAction(() => Object.assign(this, values, { handleFiltersChangedPending: true }))
  }
}
