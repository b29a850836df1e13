import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { Block } from 'common/components/layout'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { useRenderResult } from '../results/useRenderResult'

/** The results on the small cards that will lie over the map. */
export const ExploreSearchResultsMap = observer(function ExploreSearchResultsMap() {
  const { exploreStore, exploreSearchStore } = useExploreContext()
  const renderResult = useRenderResult(({ id }) => navigateToExploreScreen('ExplorePOIDetail', { id }), true)
  // The next search opens the list again, however the guest has left.
  useCleanupEffect(() => {
    exploreStore.resultsOpenedDirectlyInMap = false
  })
  return (
    <BasicScreen title={exploreSearchStore.submittedSearch} showCloseButton>
      <FlatList
        data={exploreStore.filteredSearchResults}
        renderItem={({ item }) => <Block alignItems="center">{renderResult(item)}</Block>}
        keyExtractor={({ id }, position) => `${id}-${position}`}
      />
    </BasicScreen>
  )
})
