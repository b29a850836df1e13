import { useGetLiveLandingByIdQuery } from 'common/backend/operationHooks.generated'
import { EmptyScreen } from 'common/components/blocks/EmptyScreen'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { BackgroundContainer } from 'common/components/layout'
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackWeatherStationDetail } from 'common/features/analytics/liveTracking'
import { observer } from 'mobx-react-lite'
import { LiveAlertMessage } from '../alerts/LiveAlertMessage'
import { LiveLandingLayoutBlock } from '../landing/LiveLandingLayoutBlock'
import { useSos } from '../sos/useSos'
import { LiveLandingHomeResortToggle } from './LiveLandingHomeResortToggle'
import { useHomeResort } from './useHomeResort'

export function LiveLandingDetailScreen({ route }: { route: { params?: { id?: string } } }) {
  const id = route.params?.id ?? ''
  // A link to another resort gives this route another id; nothing of the first resort may carry over.
  return <Resort key={id} id={id} />
}

const Resort = observer(function Resort({ id }: { id: string }) {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  const { data, loading } = useGetLiveLandingByIdQuery({ variables: { id }, skip: !id })
  const { isActive, homeResortAction } = useHomeResort(id)
  const sos = useSos('small')
  useEffectOnce(() => {
    trackWeatherStationDetail()
  })

  if (!data && loading) {
    return (
      <BackgroundContainer>
        <FullScreenLoadingIndicator />
      </BackgroundContainer>
    )
  }
  const landing = data?.landing
  if (!landing) return <EmptyScreen />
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
