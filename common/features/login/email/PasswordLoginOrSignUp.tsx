/*
 * Chooses between signing in and signing up with a password, and connects the shared form to the
 * matching methods of the auth store. Without a flow the guest picks one first; the pick stays in
 * this component and is not written to the store. The sign-in branch also runs the
 * forgotten-password dialogue and the message that follows it.
 */
import { KavuBasicSuccessFailureModal } from 'common/components/modals/KavuBasicSuccessFailureModal'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { useModalProps } from 'common/core/hooks/state'
import { t } from 'i18next'
import { useState } from 'react'
import { LoginForgotPasswordModal } from './LoginForgotPasswordModal'
import type { LoginBodyProps } from './LoginModal'
import { PasswordLoginForm } from './PasswordLoginForm'
import { PasswordlessLoginFlowSelection } from './PasswordlessLoginFlowSelection'

/** One modal has to be gone before iOS presents the next. */
const RESET_MESSAGE_DELAY = 500

/**
 * useState reads the store's flow on the first render only, so a flow set in the store afterwards
 * does not change a form that is already mounted.
 */
export function PasswordLoginOrSignUp({ onSuccess }: LoginBodyProps) {
  const { authStore } = useLoginContext()
  // The store forgets its flow when a sign-in fails halfway; the form stays as the guest filled it.
  const [flow, setFlow] = useState(authStore.flow)

  if (!flow) {
    return (
      <PasswordlessLoginFlowSelection onSignUp={() => setFlow('sign-up')} onLogin={() => setFlow('login')} />
    )
  }
  if (flow === 'login') return <PasswordLogin onSuccess={onSuccess} />
  // The store's methods are handed over without their store, so they have to work when called as
  // plain functions.
  return (
    <PasswordLoginForm
      title={t('Profile - Create a new account - Password sign up', 'Create an account')}
      submitButtonText={t('Profile - Login with password - Continue button text', 'CONTINUE')}
      shouldVerifyPassword
      passwordValidationRules={authStore.getPasswordValidationRules()}
      onSubmit={authStore.onSubmitPasswordSignUp}
      onSuccess={onSuccess}
    />
  )
}

/**
 * A component of its own, so that its modal hooks can exist for this flow alone; called after the
 * early returns above, they would break React's fixed order of hooks.
 */
function PasswordLogin({ onSuccess }: LoginBodyProps) {
  const { authStore } = useLoginContext()
  const [showForgotPassword, forgotPasswordModal] = useModalProps()
  const [showResetMessage, resetMessage] = useModalProps()

  // True means that the request was answered, not that the address has an account, which is why
  // the message says "when your email address exists". On false the modal is left open for another
  // try.
  async function resetPassword(email: string) {
    const isAnswered = await authStore.forgotPassword(email)
    if (isAnswered) {
      forgotPasswordModal.hideModal()
      // The message is asked for 500 ms after the first modal was told to hide.
      setTimeout(showResetMessage, RESET_MESSAGE_DELAY)
    } else {
      showToastLongCenter(
        t(
          'Profile - Forgot password screen - No answer',
          'We cannot tell whether your request got through. Look into your inbox, and try again if no e-mail comes.',
        ),
      )
    }
    return isAnswered
  }

  return (
    <>
      <PasswordLoginForm
        title={t('Profile - Create a new account - Password sign in', 'Sign in')}
        submitButtonText={t('Profile - Login with password - Continue button text', 'SIGN IN')}
        forgotPasswordLinkText={t(
          'Profile - Login with password - forgot password button - button text',
          'Forgot password?',
        )}
        onForgotPasswordLinkPress={showForgotPassword}
        onSubmit={authStore.onSubmitPasswordSignIn}
        onSuccess={onSuccess}
      />
      <LoginForgotPasswordModal {...forgotPasswordModal} onSubmit={resetPassword} />
      <KavuBasicSuccessFailureModal
        {...resetMessage}
        type="SUCCESS"
        title={t('Profile - Password reset success - title text - V2', 'Check your inbox')}
        subtitle={t(
          'Profile - Password reset success - subtitle text - V2',
          "You'll receive an email when your email address exists in our system\n\nPlease check your email inbox for further steps. You'll be redirected to the client website to reset your password",
        )}
      />
    </>
  )
}
