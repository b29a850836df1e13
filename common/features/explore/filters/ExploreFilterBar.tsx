import { useExploreContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { type ScrollView, View } from 'react-native'
import { FilterBar } from './FilterBar'
import { usePositionForSort } from './usePositionForSort'

interface ExploreFilterBarProps {
  /** Lies over a map, at `top`. */
  floating?: boolean
  top?: number
}

/** The filters that fit the results. Its screen also needs `ExploreFilterBarModals`, which the chips open. */
export const ExploreFilterBar = observer(function ExploreFilterBar({
  floating,
  top = 0,
}: ExploreFilterBarProps) {
  const { exploreStore } = useExploreContext()
  const { filterStore } = exploreStore
  useRefreshAfterChanges()
  usePositionForSort()

  const scroller = useRef<ScrollView>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search starts at the first chip
  useEffect(() => {
    // Not for the first search: to scroll makes a browser lay out the new screen ahead of time.
    return () => scroller.current?.scrollTo({ x: 0, animated: false })
  }, [exploreStore.searchStore.submittedSearch])

  const bar = (
    <FilterBar
      scrollerRef={scroller}
      items={exploreStore.filterBarItems}
      selectedIds={exploreStore.filterBarSelectedItems}
      onFilterPress={() => filterStore.setSearchFilterVisible(true)}
      onCategoryPress={filterStore.toggleFilterSelectedCategory}
      floating={floating}
      startSpacing="xSmall"
      {...useThemeComponents().exploreFilterBar}
    />
  )
  return floating ? <Floating style={{ top }}>{bar}</Floating> : bar
})

const Floating = styled(View)({ position: 'absolute', left: 0, right: 0 }, applyTheme({ marginTop: 'std' }))

function useRefreshAfterChanges() {
  const { exploreStore } = useExploreContext()
  const { handleFiltersChangedPending } = exploreStore.filterStore
  useEffect(() => {
    if (handleFiltersChangedPending) exploreStore.handleSearchFiltersChanged()
  }, [handleFiltersChangedPending, exploreStore])
}
