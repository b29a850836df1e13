/*
 * Holds the sheets that each set one filter: sort order, type of trail, difficulty, status and
 * commune. Each reads its visibility flag, options and current choice from the explore store and
 * passes flag and setter to `useSheet`. The props from that hook open the sheet, and callbacks
 * that write to the store are wrapped in `closing`. As observers, the sheets render again when the
 * store values they read change.
 */
import { MultiOptionSelectSlideInModal } from 'common/components/sheets/MultiOptionSelectSlideInModal'
import { SingleOptionSelectSlideInModal } from 'common/components/sheets/SingleOptionSelectSlideInModal'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { getExploreSortOptions, withCountInText } from '../exploreFilters'
import { useSheet } from './useSheet'

/**
 * The sheets expect a `text` where sort orders and tour types have a `name`.
 */
const asOption = ({ id, name }: { id: string; name: string }) => ({ id, text: name })

/**
 * Saving without an id falls back to the store's default order, so the list is never left without
 * one.
 */
export const ExploreSearchSortByModal = observer(function ExploreSearchSortByModal() {
  const { filterStore } = useExploreContext().exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchSortModalVisible,
    filterStore.setSearchSortModalVisible,
  )
  return (
    <SingleOptionSelectSlideInModal
      {...sheet}
      headline={t('POI filter action - Sort by', 'Sort by')}
      options={getExploreSortOptions().map(asOption)}
      selectedId={filterStore.filterSelectedSort}
      onSave={closing((id = filterStore.defaultSortOption) => filterStore.setSearchSort(id))}
    />
  )
})

/**
 * Here the choice comes from the result list and not from the filter store, so a type that applies
 * without the guest's doing shows as selected too.
 */
export const ExploreTourTypeModal = observer(function ExploreTourTypeModal() {
  const { filterStore, resultList } = useExploreContext().exploreStore
  const { tourTypeOfSearch, currentTourType, usualTourType } = resultList
  const { sheet, closing } = useSheet(
    filterStore.searchTourTypeModalVisible,
    filterStore.setSearchTourTypeModalVisible,
  )
  // Called without an id, it stores an empty string, which stands for no chosen type. The
  // follow-up clearing runs after the new type is set, and also when the type is taken back.
  const choose = (id = '') => {
    filterStore.setTourType(id)
    filterStore.clearAfterTourTypeChange()
  }
  // If the search itself is tied to a type, that type is the only option left. Otherwise all known
  // types are offered, whether or not a result has them.
  const options = Object.values(filterStore.tourTypes)
    .filter(({ id }) => !tourTypeOfSearch || id === tourTypeOfSearch)
    .map(asOption)
  // Radio buttons are used from three options upwards. Clearing is offered only where there is no
  // usual type.
  return (
    <SingleOptionSelectSlideInModal
      {...sheet}
      headline={t('POI filter action - Trail type', 'Trail type')}
      options={options}
      useRadioGroup={options.length > 2}
      selectedId={currentTourType}
      onSave={closing(choose)}
      // Where tours of all types show, none of the options leads back to that.
      onClear={usualTourType ? undefined : closing(() => choose())}
    />
  )
})

/**
 * The options arrive with their counts already in the text, so they go to the sheet unchanged.
 */
export const ExploreTourDifficultyModal = observer(function ExploreTourDifficultyModal() {
  const { filterStore, searchResultsTourDifficultiesWithCounts } = useExploreContext().exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchTourDifficultyModalVisible,
    filterStore.setSearchTourDifficultyModalVisible,
  )
  return (
    <MultiOptionSelectSlideInModal
      {...sheet}
      headline={t('POI filter action - Tour difficulty', 'Trail Difficulty')}
      options={searchResultsTourDifficultiesWithCounts}
      selectedIds={filterStore.filterTourDifficulties}
      onSave={closing(filterStore.setTourDifficulties)}
    />
  )
})

/**
 * Works like the sheet for difficulties: several statuses can be chosen, and saving hands the
 * whole selection to the store.
 */
export const ExploreTourStatusModal = observer(function ExploreTourStatusModal() {
  const { filterStore, searchResultTourOpenStatusesWithCounts } = useExploreContext().exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchTourStatusModalVisible,
    filterStore.setSearchTourStatusModalVisible,
  )
  return (
    <MultiOptionSelectSlideInModal
      {...sheet}
      headline={t('POI filter action - Tour status', 'Trail status')}
      options={searchResultTourOpenStatusesWithCounts}
      selectedIds={filterStore.filterTourOpenStatuses}
      onSave={closing(filterStore.setTourStatuses)}
    />
  )
})

export const ExploreTourCommunesModal = observer(function ExploreTourCommunesModal() {
  const { filterStore, searchResultTourCommunesWithCounts } = useExploreContext().exploreStore
  const { sheet, closing } = useSheet(
    filterStore.searchTourCommunesModalVisible,
    filterStore.setSearchTourCommunesModalVisible,
  )
  // Communes arrive with name and count apart, so the text is put together here: "Arvetta" with 1
  // becomes "Arvetta (1)". They stay in the order in which they are given.
  return (
    <MultiOptionSelectSlideInModal
      {...sheet}
      headline={t('POI filter action - Tour communes', 'Trail region')}
      options={searchResultTourCommunesWithCounts.map(withCountInText)}
      selectedIds={filterStore.filterTourCommunes}
      onSave={closing(filterStore.setTourCommunes)}
    />
  )
})
