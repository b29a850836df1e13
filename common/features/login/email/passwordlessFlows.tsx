/*
 * Runs the two steps of a sign-in by e-mailed code: first the address, then the code. The hook at
 * the end holds both texts and the current step, and returns ready-made props for each step's
 * form. One component follows the store's flow and offers a choice between login and sign-up; the
 * other serves a single flow for both.
 */
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useAnimatedBoolean } from 'common/core/hooks/state'
import { trackLoginStarted } from 'common/features/analytics/profileTracking'
import { animateLinear } from 'common/theme/animateLinear'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { AuthFlow } from '../session/AuthStore'
import { isValidEmailRegex } from './emailField'
import type { LoginBodyProps } from './LoginModal'
import { PasswordlessLoginFlowSelection } from './PasswordlessLoginFlowSelection'
import {
  PasswordlessEnterCode,
  PasswordlessEnterEmail,
  PasswordlessLoginOnly,
  PasswordlessSignUpOnly,
} from './passwordlessSteps'

/**
 * As an observer it redraws when the store's flow changes. Address and code live in the hook above
 * the forms, so a switch between login and sign-up keeps what was typed.
 */
export const PasswordlessLoginOrSignup = observer(function PasswordlessLoginOrSignup({
  onSuccess,
}: LoginBodyProps) {
  const { flow, setFlow } = useLoginContext().authStore
  const { isCodeStep, emailStep, codeStep } = usePasswordlessSteps(flow === 'sign-up', onSuccess)
  const switchTo = (nextFlow: AuthFlow) => () => {
    animateLinear()
    setFlow(nextFlow)
  }

  // Checked before the flow, so the code form stays up whichever flow is set.
  if (isCodeStep) return <PasswordlessEnterCode {...codeStep} />
  if (flow === 'login') return <PasswordlessLoginOnly {...emailStep} onShowSignUpForm={switchTo('sign-up')} />
  if (flow === 'sign-up') return <PasswordlessSignUpOnly {...emailStep} onShowLoginForm={switchTo('login')} />
  return <PasswordlessLoginFlowSelection onSignUp={switchTo('sign-up')} onLogin={switchTo('login')} />
})

export function PasswordlessLogin({ onSuccess }: LoginBodyProps) {
  const { isCodeStep, emailStep, codeStep } = usePasswordlessSteps(false, onSuccess)
  if (isCodeStep) return <PasswordlessEnterCode {...codeStep} />
  return (
    <PasswordlessEnterEmail
      {...emailStep}
      onAlreadyHaveCode={() => {
        // The hook keeps a code typed earlier when the guest goes back to the address, so it is
        // emptied before the code step shows again.
        codeStep.setCode('')
        emailStep.onAlreadyHaveCode()
      }}
    />
  )
}

/**
 * isSignUp selects the pair of store methods and the label of the code button. While no flow is
 * chosen it is false.
 */
function usePasswordlessSteps(isSignUp: boolean, onSuccess: LoginBodyProps['onSuccess']) {
  const { authStore } = useLoginContext()
  const [email, setEmail] = useState('')
  const [code, setCode] = useState('')
  const [isCodeStep, showCodeStep, showEmailStep] = useAnimatedBoolean(false)
  const { codeLength } = authStore
  const emailValid = isValidEmailRegex.test(email)
  const codeValid = code.length === codeLength

  // An incomplete address ends as false without a request, which covers the return key. The code
  // step opens only after the store reports success.
  async function submitEmail() {
    const sendCode = isSignUp
      ? authStore.onSubmitPasswordlessSignUpEmail
      : authStore.onSubmitPasswordlessEmail
    const isSent = emailValid && (await sendCode(email))
    if (isSent) showCodeStep()
    return isSent
  }

  // onSuccess is awaited before the result is returned, so the form counts as busy until it has
  // finished. A code of the wrong length never reaches the store.
  async function submitCode() {
    trackLoginStarted('passcode')
    const checkCode = isSignUp ? authStore.onSubmitPasswordlessSignUpCode : authStore.onSubmitPasswordlessCode
    const isSignedIn = codeValid && (await checkCode(email, code))
    if (isSignedIn) await onSuccess()
    return isSignedIn
  }

  return {
    isCodeStep,
    emailStep: { email, setEmail, emailValid, onSubmit: submitEmail, onAlreadyHaveCode: showCodeStep },
    codeStep: {
      email,
      code,
      setCode,
      codeValid,
      codeLength,
      submitButtonText: isSignUp
        ? t('Profile - Sign up - submit code button text', 'Create account')
        : t('Profile - Login - Login', 'Login'),
      onSubmit: submitCode,
      onCodeNotSent: showEmailStep,
    },
  }
}
