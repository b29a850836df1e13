import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

/**
 * For a link to a record that is not there, or not yet. Links live longer than what they lead to, and others lead to
 * what has just been published, so only a sync that ends after the guest has come says that it is gone.
 */
export const MissingRecord = observer(function MissingRecord() {
  const { exploreContentStore } = useExploreContext()
  const { syncState } = exploreContentStore
  const [isAsking, setAsking] = useState(true)
  const [hasFailed, setFailed] = useState(false)
  // The app tries again by itself, too. That puts no other button under the finger that is about to press this one.
  if (syncState === 'failed' && !isAsking && !hasFailed) setFailed(true)
  const ask = async () => {
    setFailed(false)
    setAsking(true)
    await exploreContentStore.syncContent()
    setAsking(false)
  }
  useEffectOnce(() => {
    // At the start of the app the first sync comes by itself.
    if (syncState === 'waiting') setAsking(false)
    else ask()
  })

  const search = () => navigateToExploreScreen('ExploreSearchScreen')
  return (
    <EmptyScreen
      loading={isAsking || syncState === 'waiting'}
      {...(hasFailed
        ? {
            errorMessage: t('Explore - Missing record - Not loaded', 'This page could not be loaded.'),
            refetch: ask,
          }
        : {
            errorMessage: t(
              'Explore - Missing record - text',
              'What you are looking for is no longer available.',
            ),
            retryText: t('Explore - Missing record - search button', 'Search for something else'),
            refetch: search,
          })}
    />
  )
})
