import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { notLoadedYetText } from '../results/AwaitedResults'

/** For a link to a record that is not there, or not yet: links live longer than what they lead to. */
export const MissingRecord = observer(function MissingRecord() {
  const { loadingContent, syncState } = useExploreContext().exploreContentStore
  return (
    <EmptyScreen
      loading={syncState === 'done' ? loadingContent : syncState === 'waiting'}
      errorMessage={
        syncState === 'failed'
          ? notLoadedYetText()
          : t('Explore - Missing record - text', 'What you are looking for is no longer available.')
      }
      retryText={t('Explore - Missing record - search button', 'Search for something else')}
      refetch={() => navigateToExploreScreen('ExploreSearchScreen')}
    />
  )
})
