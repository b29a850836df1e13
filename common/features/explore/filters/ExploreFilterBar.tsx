import { FilterBarCategoryButton } from 'common/components/StandardContentScreen/FilterBarButton'
import {
  FilterBarScroller,
  Spacer,
  TinySpacer,
} from 'common/components/StandardContentScreen/FilterBarSimple'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { GastroOrderNowId, OpenNowFilterId } from './exploreFilters'

interface ExploreFilterBarProps {
  /** Lies over a map, at `top`. */
  floating?: boolean
  top?: number
}

/** Narrows the results by a touch: what is open now, what takes orders, and the largest categories. */
export const ExploreFilterBar = observer(function ExploreFilterBar({
  floating,
  top = 0,
}: ExploreFilterBarProps) {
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
  const bar = (
    <FilterBarScroller floating={floating} horizontal showsHorizontalScrollIndicator={false}>
      <Spacer />
      {switches.map(({ id, text, onPress }) => (
        <FilterBarCategoryButton
          key={id}
          {...colors}
          floating={floating}
          selected={filterBarSelectedItems.includes(id)}
          onPress={onPress ?? (() => filterStore.toggleFilterSelectedCategory(id))}
        >
          {text}
        </FilterBarCategoryButton>
      ))}
      <TinySpacer />
    </FilterBarScroller>
  )
  return floating ? <Floating style={{ top }}>{bar}</Floating> : bar
})

const Floating = styled(View)({ position: 'absolute', left: 0, right: 0 }, applyTheme({ marginTop: 'std' }))
