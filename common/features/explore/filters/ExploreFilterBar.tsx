import { FilterBarCategoryButton } from 'common/components/StandardContentScreen/FilterBarButton'
import {
  FilterBarScroller,
  Spacer,
  TinySpacer,
} from 'common/components/StandardContentScreen/FilterBarSimple'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { GastroOrderNowId, OpenNowFilterId } from './exploreFilters'

/** Narrows the results by a touch: what is open now, what takes orders, and the largest categories. */
export const ExploreFilterBar = observer(function ExploreFilterBar() {
  const { exploreStore } = useExploreContext()
  const { filterStore, filterBarItems, filterBarSelectedItems } = exploreStore
  const colors = useThemeComponents().exploreFilterBar
  const { handleFiltersChangedPending } = filterStore
  useEffect(() => {
    if (handleFiltersChangedPending) exploreStore.handleSearchFiltersChanged()
  }, [handleFiltersChangedPending, exploreStore])

  const switches = filterBarItems.filter(
    ({ id, onPress }) => !onPress || id === OpenNowFilterId || id === GastroOrderNowId,
  )
  return (
    <FilterBarScroller horizontal showsHorizontalScrollIndicator={false}>
      <Spacer />
      {switches.map(({ id, text, onPress }) => (
        <FilterBarCategoryButton
          key={id}
          {...colors}
          selected={filterBarSelectedItems.includes(id)}
          onPress={onPress ?? (() => filterStore.toggleFilterSelectedCategory(id))}
        >
          {text}
        </FilterBarCategoryButton>
      ))}
      <TinySpacer />
    </FilterBarScroller>
  )
})
