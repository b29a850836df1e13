/*
 * Mounts the sheets for filtering and sorting results, each only while the results give it
 * something to offer, apart from the event calendar. The visibility flags live in the filter
 * store: a chip raises one, and the sheet reads it through useSheet. Saved values go back to the
 * stores, and the list is then refreshed either directly through exploreStore or through the
 * pending flag that the filter bar watches.
 */
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { BookATableModal } from '../booking/BookATableModal'
import { getExploreSortOptions } from './exploreFilters'
import { EventCalendarModal } from './sheets/EventCalendarModal'
import { ExploreTourLengthModal } from './sheets/ExploreTourLengthModal'
import {
  ExploreSearchSortByModal,
  ExploreTourCommunesModal,
  ExploreTourDifficultyModal,
  ExploreTourStatusModal,
  ExploreTourTypeModal,
} from './sheets/optionSheets'
import { SearchFilterModal } from './sheets/SearchFilterModal'
import { useSheet } from './sheets/useSheet'

/** The sheets that the chips of the filter bar open. None changes a filter before the guest saves it. */
export const ExploreFilterBarModals = observer(function ExploreFilterBarModals() {
  const { exploreStore } = useExploreContext()
  // Null means that there are no results to filter; a result object that holds no hits still
  // counts as present.
  const hasResults = exploreStore.searchResults !== null
  const hasTours = exploreStore.searchResultsHaveTours
  const hasLengths = exploreStore.filteredResultsAsCurrentTourType.length > 0

  // The chip stands without such tours too; its press must not open the sheet over some later results.
  const { filterStore } = exploreStore
  // True when the length chip was pressed while no tour of the current type is there to measure.
  // Without the reset below, the flag would stay raised while the sheet is unmounted.
  const isAskedInVain = !hasLengths && filterStore.searchTourLengthModalVisible
  // Done in an effect because a store must not be changed while rendering. Lowering the flag makes
  // isAskedInVain false, so the effect runs once more and then does nothing.
  useEffect(() => {
    if (isAskedInVain) filterStore.setSearchTourLengthModalVisible(false)
  }, [isAskedInVain, filterStore])

  return (
    <>
      {exploreStore.searchResultsHaveBookATable && <ExploreBookATableModal />}
      {hasResults && <ExploreSearchFilterModal />}
      {hasResults && <ExploreSearchSortByModal />}
      <ExploreEventCalendarModal />
      {hasTours && <ExploreTourDifficultyModal />}
      {hasResults && <ExploreTourTypeModal />}
      {hasLengths && <ExploreTourLengthModal />}
      {hasTours && <ExploreTourStatusModal />}
      {hasTours && <ExploreTourCommunesModal />}
    </>
  )
})

/**
 * The table request is kept in tableBookingStore, not among the filters, so neither handler here
 * relies on the pending flag of the filter store.
 */
const ExploreBookATableModal = observer(function ExploreBookATableModal() {
  const { exploreStore } = useExploreContext()
  const { filterStore, tableBookingStore } = exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchBookATableModalVisible,
    filterStore.setSearchBookATableModalVisible,
  )
  return (
    <BookATableModal
      {...sheet}
      initialConfig={tableBookingStore.validConfig}
      onSave={closing((numGuests, date, time) => exploreStore.setTableBookingFilter(numGuests, date, time))}
      onClear={closing(() => {
        // The request has to be gone before the refresh is asked for, or the refresh would still
        // find it.
        tableBookingStore.clearSelectedConfig()
        exploreStore.handleSearchFiltersChanged()
      })}
    />
  )
})

/**
 * Saves several filters in one go. Because setFilterOptions resets whatever it is not given, the
 * tour type and length, which this sheet does not edit, are passed back unchanged. Saving also
 * ends the order-now mode, and togglePending raises the flag that makes the filter bar refresh the
 * list.
 */
const ExploreSearchFilterModal = observer(function ExploreSearchFilterModal() {
  const { exploreStore } = useExploreContext()
  const { filterStore } = exploreStore
  const { sheet, closing } = useSheet(filterStore.searchFilterVisible, filterStore.setSearchFilterVisible)
  return (
    <SearchFilterModal
      {...sheet}
      {...exploreStore.resultCounts.generalOptions}
      sortOptions={getExploreSortOptions()}
      selectedSort={filterStore.filterSelectedSort}
      showOnlyOpen={exploreStore.searchResultsHaveOpenHours}
      onlyOpen={filterStore.filterOnlyOpen}
      selectedCategories={filterStore.filterSelectedCategories}
      selectedFilters={filterStore.filterSelectedFilters}
      selectedTourDifficulties={filterStore.filterTourDifficulties}
      selectedTourStatuses={filterStore.filterTourOpenStatuses}
      selectedTourCommunes={filterStore.filterTourCommunes}
      onSave={closing(
        (
          selectedSort,
          onlyOpen,
          selectedCategories,
          selectedFilters,
          tourDifficulties,
          tourOpenStatuses,
          tourCommunes,
        ) =>
          filterStore.setFilterOptions({
            selectedSort,
            onlyOpen,
            selectedCategories,
            selectedFilters,
            tourDifficulties,
            tourOpenStatuses,
            tourCommunes,
            // The kind of trail and its length have sheets of their own.
            tourType: filterStore.filterTourType,
            tourLengthMin: filterStore.filterTourLength?.min,
            tourLengthMax: filterStore.filterTourLength?.max,
            onlyOrderNow: false,
            togglePending: true,
          }),
      )}
    />
  )
})

const ExploreEventCalendarModal = observer(function ExploreEventCalendarModal() {
  const { exploreStore } = useExploreContext()
  const { filterStore } = exploreStore
  // Takes the days in effect, not the stored choice, so the calendar never opens on a period that
  // is already over.
  const { startDate, endDate } = filterStore.eventDays
  const { sheet, closing } = useSheet(
    filterStore.searchEventCalendarModalVisible,
    filterStore.setSearchEventCalendarModalVisible,
  )
  return (
    <EventCalendarModal
      {...sheet}
      startDate={startDate}
      endDate={endDate}
      onSave={closing((start, end) => {
        // setEventDateFilter does not raise the pending flag, hence the explicit refresh, which
        // must come after the new days are stored.
        filterStore.setEventDateFilter(start, end)
        exploreStore.handleSearchFiltersChanged()
      })}
    />
  )
})
