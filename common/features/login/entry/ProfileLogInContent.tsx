import type { LoginRedirectTarget } from 'common/backend/AuthProvider'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { useGlobalContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useSetter } from 'common/core/hooks/async'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'

interface ProfileLogInContentProps {
  redirectAfterLogin?: LoginRedirectTarget
  /** On a screen of its own, which the guest leaves by signing in. */
  isScreen?: boolean
}

/** Signs a guest in, and asks whoever is new for the consent without which nobody counts as signed in. */
export const ProfileLogInContent = observer(function ProfileLogInContent({
  redirectAfterLogin = '',
  isScreen = false,
}: ProfileLogInContentProps) {
  const { authStore } = useLoginContext()
  const { privacyPolicyStore } = useProfileContext()
  const finishLogin = useFinishLogin()
  useOnFocusTrueOnce(() => {
    authStore.setRedirectAfterLogin(redirectAfterLogin)
    authStore.setNavigateBackAfterLogin(isScreen)
    // The guest may have signed in on another tab since.
    finishLogin()
  })
  return privacyPolicyStore.requiresConsent ? <ConsentForm /> : <PasswordForm />
})

function useFinishLogin() {
  const { authStore, userStore } = useLoginContext()
  const { onboardingStore } = useGlobalContext()
  return () => {
    if (!userStore.isLoggedIn) return
    if (onboardingStore.appOnboarded) authStore.handleLoginRedirect()
    else onboardingStore.setAppOnboarded()
  }
}

function PasswordForm() {
  const { authStore } = useLoginContext()
  const finishLogin = useFinishLogin()
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [isBusy, submit] = useSetter(async (action: typeof authStore.onSubmitPasswordSignIn) => {
    if (await action(email.trim(), password)) finishLogin()
  })
  const isComplete = email.includes('@') && password.length >= 8

  return (
    <>
      <StandardTextField
        title={t('Profile - Login - Email', 'E-mail address')}
        value={email}
        onChangeText={setEmail}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
      />
      <StandardTextField
        title={t('Profile - Login - Password', 'Password')}
        value={password}
        onChangeText={setPassword}
        autoComplete="current-password"
        maskedEntryMode="maskedWithToggle"
      />
      <FullWidthButton
        backgroundColor="primary"
        disabled={!isComplete}
        loading={isBusy}
        onPress={() => submit(authStore.onSubmitPasswordSignIn)}
      >
        {t('Profile - Login - Login button', 'Log in')}
      </FullWidthButton>
      <FullWidthButton
        marginTop="xSmall"
        backgroundColor="white"
        borderColor="primary"
        color="primary"
        disabled={!isComplete || isBusy}
        onPress={() => submit(authStore.onSubmitPasswordSignUp)}
      >
        {t('Profile - Login - Sign up button', 'Create an account')}
      </FullWidthButton>
    </>
  )
}

const ConsentForm = observer(function ConsentForm() {
  const { userStore } = useLoginContext()
  const { privacyPolicyStore } = useProfileContext()
  const finishLogin = useFinishLogin()
  return (
    <>
      <Body.std>
        {t(
          'Profile - Login - Consent text',
          'To sign you in we need your consent to our privacy policy: your data serves your bookings and guest cards, and nobody else gets it.',
        )}
      </Body.std>
      <FullWidthButton
        marginTop="std"
        backgroundColor="primary"
        loading={privacyPolicyStore.accepting}
        onPress={() => userStore.acceptPrivacyPolicy().then(finishLogin)}
      >
        {t('Profile - Login - Consent button', 'I agree')}
      </FullWidthButton>
    </>
  )
})
