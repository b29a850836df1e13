import { BackgroundContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { popToTop } from 'common/core/navigation/NavigationService'
import { trackPolicyScreenView } from 'common/features/analytics/profileTracking'
import { PrivacyPolicyForm } from 'common/features/login/consent/PrivacyPolicyForm'
import { observer } from 'mobx-react-lite'

export const PrivacyPolicyScreen = observer(function PrivacyPolicyScreen() {
  const { privacyPolicyStore } = useProfileContext()
  useEffectOnce(() => {
    privacyPolicyStore.loadContent()
    trackPolicyScreenView()
  })
  return (
    <BackgroundContainer>
      {privacyPolicyStore.loadingContent ? (
        <FullScreenLoadingOverlay />
      ) : (
        <PrivacyPolicyForm noBackButton={false} onRejected={popToTop} onCancel={popToTop} />
      )}
    </BackgroundContainer>
  )
})
