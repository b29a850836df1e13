/*
 * Loads the default landing and shows its blocks, a spinner or an error with a retry. The query
 * answers from the cache first, then from the network, and polls after that.
 */
import { LanguageProvider } from 'common/backend/LanguageProvider'
import { useGetDefaultLiveLandingQuery } from 'common/backend/operationHooks.generated'
import { Spinner } from 'common/components/blocks/Spinner'
import { Block } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { screenHeight } from 'common/theme/screenMetrics'
import { LiveGenericErrorBlock, liveFailureText } from './LiveGenericErrorBlock'
import { LiveLandingLayoutBlock } from './LiveLandingLayoutBlock'
import { LIVE_POLL_INTERVAL } from './LiveScreen'

/** The destination's own landing, kept fresh. Once there is one, it stays whatever becomes of later polls. */
export function LiveLandingLayout({ requerySlopeMapOnResume }: { requerySlopeMapOnResume?: boolean }) {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { data, loading, refetch } = useGetDefaultLiveLandingQuery({
    fetchPolicy: 'cache-and-network',
    pollInterval: LIVE_POLL_INTERVAL,
  })
  const landing = data?.landing

  // This comes before the loading check because a cached landing arrives while the network request
  // is still loading; the other order would cover it with a spinner.
  if (landing)
    return <LiveLandingLayoutBlock landing={landing} requerySlopeMapOnResume={requerySlopeMapOnResume} />
  if (loading) {
    return (
      <Block marginTop="xLrg">
        <Spinner />
      </Block>
    )
  }
  // Reached whenever loading has ended without a landing, be it a failure or an empty answer.
  return (
    <LiveGenericErrorBlock
      height={screenHeight}
      text={liveFailureText()}
      onRetryPress={() => {
        // The headers are loaded again as well, without waiting for them. Only the promise of the
        // landing query is returned to the button.
        quickAccessHeaderStore.loadHeaders(LanguageProvider.language)
        return refetch()
      }}
    />
  )
}
