/*
 * Puts together the live start screen: header, alerts, the landing's blocks and the buttons for
 * SOS and the home resort. The stores supply the header props, the login state and the home
 * resort, and as an observer the screen redraws when these change. The content below loads its own
 * data.
 */
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { trackLiveLandingPageView } from 'common/features/analytics/liveTracking'
import { observer } from 'mobx-react-lite'
import { LiveAlertMessage } from '../alerts/LiveAlertMessage'
import { FloatingHomeButton, QuickAccessHomeButtonStaticHeader } from '../resorts/homeButtons'
import { openResort } from '../resorts/openResort'
import { useHomeButtonCollapse } from '../resorts/useHomeButtonCollapse'
import { useSos } from '../sos/useSos'
import { LiveLandingLayout } from './LiveLandingLayout'
import { LiveScreen } from './LiveScreen'

export const LiveLanding = observer(function LiveLanding() {
  const { quickAccessHeaderStore } = useGlobalContext()
  const { userStore } = useLoginContext()
  // Read here and not inside the header callbacks, so that this observer tracks it. Without a home
  // resort both home buttons are left out.
  const homeResort = quickAccessHeaderStore.livePageHomeResort
  const collapse = useHomeButtonCollapse(quickAccessHeaderStore)
  // One call supplies the header button, the floating button and the modal, so that they work on
  // the same state; the modal has to be rendered too.
  const sos = useSos('small')
  useOnFocusTrueOnce(trackLiveLandingPageView)

  return (
    <LiveScreen>
      <QuickAccessScrollViewScreen
        {...quickAccessHeaderStore.getQuickAccessHeaderProps('live')}
        isLoggedIn={userStore.isLoggedIn}
        headerLeftComponent={() => sos.headerButton}
        headerRightComponent={() =>
          !!homeResort && <QuickAccessHomeButtonStaticHeader onPress={() => openResort(homeResort)} />
        }
        floatingComponent={() => (
          <>
            {!!homeResort && <FloatingHomeButton {...collapse} onPress={() => openResort(homeResort)} />}
            {sos.floatingButton}
          </>
        )}
      >
        <LiveAlertMessage />
        <LiveLandingLayout requerySlopeMapOnResume />
        {sos.modal}
      </QuickAccessScrollViewScreen>
    </LiveScreen>
  )
})
