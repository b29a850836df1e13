/*
 * Shows the landing of one resort, named by the id in the route, and asks for it again at a fixed
 * interval. The outer component only turns the id into a key; the inner one runs the query and
 * chooses between a notice that the resort is gone, a loading or failure screen, and the landing's
 * blocks. The home resort state is shared with the toggle, and is cleared when the resort turns
 * out to be gone.
 */
import { useGetLiveLandingByIdQuery } from 'common/backend/operationHooks.generated'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackWeatherStationDetail } from 'common/features/analytics/liveTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { LiveAlertMessage } from '../alerts/LiveAlertMessage'
import { liveFailureText } from '../landing/LiveGenericErrorBlock'
import { LiveLandingLayoutBlock } from '../landing/LiveLandingLayoutBlock'
import { LIVE_POLL_INTERVAL, LiveScreen } from '../landing/LiveScreen'
import { useSos } from '../sos/useSos'
import { LiveLandingHomeResortToggle } from './LiveLandingHomeResortToggle'
import { useHomeResort } from './useHomeResort'

export function LiveLandingDetailScreen({ route }: { route: { params?: { id?: string } } }) {
  // A route without an id gives an empty string, for which the query below is skipped.
  const id = route.params?.id ?? ''
  // A link to another resort gives this route another id; nothing of the first resort may carry over.
  return (
    <LiveScreen>
      <Resort key={id} id={id} />
    </LiveScreen>
  )
}

const Resort = observer(function Resort({ id }: { id: string }) {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  const { data, errors, loading, refetch } = useGetLiveLandingByIdQuery({
    variables: { id },
    skip: !id,
    pollInterval: LIVE_POLL_INTERVAL,
  })
  const { isActive, homeResortAction, forget } = useHomeResort(id)
  // Null without errors is the backend's answer that there is no such landing. While no answer is
  // in, `data` is undefined and this stays false, and a null that comes with errors counts as a
  // failure, so neither costs the guest the home resort.
  const isGone = data?.landing === null && !errors
  // Changes the store after rendering, not during it, since observers depend on that store.
  useEffect(() => {
    if (isGone) forget()
  }, [isGone, forget])
  const sos = useSos('small')
  // Once per mount; another id remounts the component through its key and so counts again.
  useEffectOnce(() => {
    trackWeatherStationDetail()
  })

  if (isGone) {
    return <EmptyScreen errorMessage={t('Live Landing - Gone', 'This area is no longer available.')} />
  }
  const landing = data?.landing
  // Reached while loading, after a failure and for an empty id.
  if (!landing) {
    return <EmptyScreen loading={loading} errorMessage={liveFailureText()} refetch={refetch} />
  }
  return (
    <QuickAccessScrollViewScreen
      {...quickAccessHeaderStore.getQuickAccessHeaderProps(landing.quickAccessHeaderId ?? 'live')}
      isLoggedIn={userStore.isLoggedIn}
      canGoBack
      headerRightComponent={() => sos.headerButton}
      floatingComponent={() => sos.floatingButton}
    >
      <LiveAlertMessage landingId={landing.id} />
      <LiveLandingHomeResortToggle isActive={isActive} setIsActive={homeResortAction} />
      <LiveLandingLayoutBlock landing={landing} />
      {sos.modal}
    </QuickAccessScrollViewScreen>
  )
})
