import { useNavigation } from '@react-navigation/native'
import { useGlobalContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ProfilePrivacyTakeOver } from '../consent/ProfilePrivacyTakeOver'
import { finishOnboarding } from '../onboarding/onboardingExits'
import { ProfileLogin } from './ProfileLogin'

interface ProfileLogInContentProps {
  /** On a screen of its own, which the guest leaves by signing in. */
  inScreen?: boolean
}

/** Signs a guest in, and asks whoever is new for the consent without which nobody counts as signed in. */
export const ProfileLogInContent = observer(function ProfileLogInContent({
  inScreen = false,
}: ProfileLogInContentProps) {
  const { privacyPolicyStore } = useProfileContext()
  const leadOn = useLeadOn(inScreen)

  return privacyPolicyStore.requiresConsent ? (
    <ProfilePrivacyTakeOver onAccepted={leadOn} onRejected={navigateBack} />
  ) : (
    <ProfileLogin inScreen={inScreen} onEmailLoginModalHide={success => success && leadOn()} />
  )
})

/** Takes a guest who is signed in to where they were going. */
function useLeadOn(inScreen: boolean) {
  const { authStore, userStore } = useLoginContext()
  const { onboardingStore } = useGlobalContext()
  const navigation = useNavigation()
  // A quick guest has consented before the sign-in has ended, and then both report it.
  const isDone = useRef(false)

  async function leadOn() {
    if (!userStore.isLoggedIn || userStore.isLoggingOut || isDone.current) return
    const isOnboarding = !onboardingStore.appOnboarded
    // Whoever has left the screen meanwhile stays where they are.
    if (inScreen && !isOnboarding && !navigation.isFocused()) return
    isDone.current = true
    if (isOnboarding) await finishOnboarding()
    authStore.setNavigateBackAfterLogin(inScreen && !isOnboarding)
    authStore.handleLoginRedirect()
  }

  useOnFocusTrueOnce(() => {
    // The guest may have signed in on another tab since. The screen names its target first.
    if (inScreen) setTimeout(leadOn)
  })
  return leadOn
}
