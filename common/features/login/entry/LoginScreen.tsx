/*
 * Shows the login content as a full screen and tells the auth store where to go after a sign-in.
 * The target comes from the route and is held in the store only while the screen has the focus.
 * The header changes with the route and with the need for consent.
 */
import { useFocusEffect } from '@react-navigation/native'
import type { LoginRedirectTarget } from 'common/backend/AuthProvider'
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { LinkButton } from 'common/components/buttons/LinkButton'
import { Block, FilledContainer } from 'common/components/layout'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { trackLoginPageView } from 'common/features/analytics/profileTracking'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { useSkipOnboarding } from '../onboarding/onboardingConstants'
import { ProfileLogInContent } from './ProfileLogInContent'

interface LoginScreenProps {
  route: { params?: { redirectAfterLogin?: LoginRedirectTarget; onSkipLoginDeeplinkUrl?: unknown } }
}

/**
 * As an observer it redraws when requiresConsent changes, which takes away the back button and
 * shifts the content.
 */
export const LoginScreen = observer(function LoginScreen({ route }: LoginScreenProps) {
  const { authStore } = useLoginContext()
  const { requiresConsent } = useProfileContext().privacyPolicyStore
  // Params may be missing altogether. The skip link's value counts only as present or absent here.
  const { redirectAfterLogin = '', onSkipLoginDeeplinkUrl } = route.params ?? {}
  useEffectOnce(trackLoginPageView)

  useFocusEffect(
    useCallback(() => {
      // useCallback keeps the effect from running again on every render. On blur the target is
      // reset only if it is still this screen's own; one that was set elsewhere in the meantime
      // stays.
      authStore.setRedirectAfterLogin(redirectAfterLogin)
      // A later sign-in somewhere else has nothing to do with this target.
      return () => {
        if (authStore.redirectAfterLogin === redirectAfterLogin) authStore.setRedirectAfterLogin('')
      }
    }, [authStore, redirectAfterLogin]),
  )

  return (
    <BasicScreen
      backgroundColor="appBackgroundColor"
      noShadow
      noBackButton={requiresConsent}
      IndependentRightComponent={onSkipLoginDeeplinkUrl ? LoginSkipButton : undefined}
    >
      {/* The consent form has a header of its own, which would clear the status bar a second time. */}
      <FilledContainer style={requiresConsent && { marginTop: -statusBarHeight }}>
        <ProfileLogInContent inScreen />
      </FilledContainer>
    </BasicScreen>
  )
})

const LoginSkipButton = () => (
  <Block marginRight="small">
    <LinkButton
      text={t('Login screen - Skip login button - button text', 'Skip')}
      color="black"
      onPress={useSkipOnboarding}
    />
  </Block>
)
