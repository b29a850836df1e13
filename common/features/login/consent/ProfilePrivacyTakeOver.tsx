import { BackgroundContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useLoader } from 'common/core/hooks/async'
import { type PrivacyPolicyCallbacks, PrivacyPolicyForm } from './PrivacyPolicyForm'

/** Stands in place of the sign-in until a guest who has signed in has also consented. */
export function ProfilePrivacyTakeOver(callbacks: PrivacyPolicyCallbacks) {
  const { privacyPolicyStore } = useProfileContext()
  const { loading } = useLoader(() => privacyPolicyStore.loadContent())
  return (
    <BackgroundContainer>
      {loading ? <FullScreenLoadingOverlay /> : <PrivacyPolicyForm {...callbacks} />}
    </BackgroundContainer>
  )
}
