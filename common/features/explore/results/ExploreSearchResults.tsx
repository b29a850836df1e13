/*
 * The screen of search results: a frame with title and filter bar around the list and the button
 * to the map. One shared scroll offset links the list, which gets it for its scrolling, with the
 * frame. While a search is pending the frame is told to load, and each change of that state sets
 * the offset back to 0.
 */
import { StandardContentScreenWithFilterBarWrapper } from 'common/components/StandardContentScreen/StandardContentScreenWithFilterBarWrapper'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { ExploreFilterBar } from '../filters/ExploreFilterBar'
import { ExploreFilterBarModals } from '../filters/ExploreFilterBarModals'
import { ExploreSearchResultsList } from './ExploreSearchResultsList'
import { ExploreSearchResultsMapToggleButton } from './FloatingMapButton'

export const ExploreSearchResults = observer(function ExploreSearchResults() {
  const { exploreStore, exploreSearchStore } = useExploreContext()
  // Read during render, so that the observer draws again and the effect below runs when it
  // changes.
  const { submitSearchPending } = exploreStore
  // Belongs to this screen and not to the list, so it outlives a list that is replaced and must be
  // reset by hand.
  const scrollY = useSharedValue(0)
  // The list that comes next starts at its top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change brings a new list or takes one away
  useEffect(() => {
    scrollY.value = 0
  }, [submitSearchPending])

  // The results live in the store and would outlast the screen, so they are cleared on the way
  // out.
  const leave = () => {
    exploreStore.clearSearchResults()
    navigateBack()
  }

  // The modals stand beside the frame and not among its scrolling content.
  return (
    <>
      <StandardContentScreenWithFilterBarWrapper
        title={exploreSearchStore.submittedSearch}
        scrollY={scrollY}
        loading={submitSearchPending}
        onBackPress={leave}
        filterBar={<ExploreFilterBar />}
      >
        <ExploreSearchResultsList scrollY={scrollY} />
        <ExploreSearchResultsMapToggleButton />
      </StandardContentScreenWithFilterBarWrapper>
      <ExploreFilterBarModals />
    </>
  )
})
