/*
 * Shows the current filtered results in a plain scrolling list, drawn in their carousel form under
 * the submitted search as title. The cards come from useRenderResult, and pressing one opens its
 * detail screen.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { Block } from 'common/components/layout'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { useRenderResult } from '../components/useRenderResult'

/** The results on the small cards that will lie over the map. */
export const ExploreSearchResultsMap = observer(function ExploreSearchResultsMap() {
  const { exploreStore, exploreSearchStore } = useExploreContext()
  const renderResult = useRenderResult(({ id }) => navigateToExploreScreen('ExplorePOIDetail', { id }), true)
  // The key includes the position because one record can stand in the results more than once, and
  // its id alone would then not be unique.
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
