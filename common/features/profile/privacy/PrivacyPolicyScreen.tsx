/*
 * Loads the policy's texts when the screen opens and shows a loading screen until they are in,
 * then the consent form. Rejecting and cancelling both lead back to the first screen of the stack.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { BackgroundContainer, FilledContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useLoader } from 'common/core/hooks/async'
import { popToTop } from 'common/core/navigation/NavigationService'
import { trackPolicyScreenView } from 'common/features/analytics/profileTracking'
import { PrivacyPolicyForm } from 'common/features/login/consent/PrivacyPolicyForm'

export function PrivacyPolicyScreen() {
  const { privacyPolicyStore } = useProfileContext()
  // The promise of loadContent resolves even when loading fails, as the store logs the error and
  // keeps its earlier texts, so the form then shows those.
  const { loading } = useLoader(() => {
    trackPolicyScreenView()
    return privacyPolicyStore.loadContent()
  })

  return loading ? (
    // The way back stays open, however long the texts take.
    <BasicScreen backgroundColor="appBackgroundColor" noShadow>
      <FilledContainer>
        <FullScreenLoadingOverlay />
      </FilledContainer>
    </BasicScreen>
  ) : (
    <BackgroundContainer>
      <PrivacyPolicyForm noBackButton={false} onRejected={popToTop} onCancel={popToTop} />
    </BackgroundContainer>
  )
}
