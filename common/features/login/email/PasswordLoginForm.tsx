/*
 * Collects an address and a password, with a second entry of the password where the caller asks
 * for one, and hands them to the caller's onSubmit. The texts live in local state; validity, hints
 * and the button's state are derived from them on each render, so nothing has to be kept in step.
 * The button and the last field's return key both end in submit, which guards itself before it
 * starts the request.
 */
import { LinkButton } from 'common/components/buttons/LinkButton'
import { StandardTextField } from 'common/components/forms/StandardTextField'
import { Block, CenteredContainer, Row } from 'common/components/layout'
import { useSetter } from 'common/core/hooks/async'
import { animateLinear } from 'common/theme/animateLinear'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { TextInputHandle } from 'common/theme/Text'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useRef, useState } from 'react'
import { MainButton } from '../entry/MainButton'
import type { PasswordValidationRule } from '../services/AuthenticationService'
import { emailKeyboard, isValidEmailRegex } from './emailField'
import type { LoginBodyProps } from './LoginModal'
import { useFirstField } from './useFirstField'

interface PasswordLoginFormProps extends LoginBodyProps {
  title: string
  submitButtonText: string
  shouldVerifyPassword?: boolean
  /**
   * Each text also serves as the React key of its line, so two rules must not share one. The
   * expressions must not carry a g or y flag: RegExp.test would then remember its position and
   * answer differently for the same password.
   */
  passwordValidationRules?: PasswordValidationRule[]
  forgotPasswordLinkText?: string
  onForgotPasswordLinkPress?: () => void
  onSubmit: (email: string, password: string) => Promise<boolean>
}

export function PasswordLoginForm({
  title,
  submitButtonText,
  shouldVerifyPassword,
  passwordValidationRules: rules,
  forgotPasswordLinkText,
  onForgotPasswordLinkPress,
  onSubmit,
  onSuccess,
}: PasswordLoginFormProps) {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [verification, setVerification] = useState('')
  const emailField = useFirstField()
  const passwordField = useRef<TextInputHandle>(null)
  const verificationField = useRef<TextInputHandle>(null)

  // onSuccess runs only once onSubmit has resolved to true. After false the three texts stay as
  // typed, ready for another try.
  const [isBusy, send] = useSetter(async () => {
    if (await onSubmit(email, password)) await onSuccess()
  })
  const isEmailValid = isValidEmailRegex.test(email)
  // While the address is being typed it is never complete, so the next field has to be begun.
  const lacksEmail = !isEmailValid && password !== ''
  // Trimming serves only to refuse a blank password; the comparison and the request use the text
  // with its spaces, so 'mountain ' does not match 'mountain'.
  const canSubmit =
    !isBusy &&
    isEmailValid &&
    password.trim() !== '' &&
    (!shouldVerifyPassword || verification === password) &&
    (!rules || rules.some(({ rule }) => rule.test(password)))

  // The return key gets here even while the button is disabled, so the condition is checked again.
  function submit() {
    if (!canSubmit) return
    animateLinear()
    send()
  }

  function changeEmail(text: string) {
    if (password !== '' && isValidEmailRegex.test(text) !== isEmailValid) animateLinear()
    setEmail(text)
  }

  // Lines appear or vanish only between an empty and a begun password, and only if there are rules
  // to list or an incomplete address to point out.
  function changePassword(text: string) {
    if ((rules || !isEmailValid) && (text === '') !== (password === '')) animateLinear()
    setPassword(text)
  }

  // Later letters change just the colour and icon of the match line, so only the first one, or
  // emptying the field, animates.
  function changeVerification(text: string) {
    if ((text === '') !== (verification === '')) animateLinear()
    setVerification(text)
  }

  // Shared by both password fields. Their focus tells useFirstField that the guest has moved on,
  // or its delayed focus would pull the cursor back to the address. `as const` keeps the literal
  // types that the field's props expect.
  const secretField = {
    maskedEntryMode: 'maskedWithToggle',
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: shouldVerifyPassword ? 'new-password' : 'current-password',
    contextMenuHidden: true,
    onFocus: emailField.onOtherFieldFocus,
  } as const

  // The return key leads from address to password, then to the second entry if there is one, and
  // submits from the last field.
  return (
    <>
      <Block marginBottom="lrg">
        <Title.std role="heading">{title}</Title.std>
      </Block>
      <StandardTextField
        {...emailKeyboard}
        ref={emailField.ref}
        title={t('Profile - Login with password - email field header', 'E-mail')}
        subtitle={
          lacksEmail && (
            <PasswordLoginPolicyRule
              text={t('Profile - Login with password - email incomplete', 'An address like anna@example.com')}
              passedTest={false}
            />
          )
        }
        value={email}
        onChangeText={changeEmail}
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <StandardTextField
        {...secretField}
        ref={passwordField}
        title={t('Profile - Login with password - password field header', 'Password')}
        subtitle={
          password !== '' &&
          rules?.map(({ rule, text }) => (
            <PasswordLoginPolicyRule key={text} text={text} passedTest={rule.test(password)} />
          ))
        }
        value={password}
        onChangeText={changePassword}
        returnKeyType={shouldVerifyPassword ? 'next' : 'go'}
        onSubmitEditing={shouldVerifyPassword ? () => verificationField.current?.focus() : submit}
      />
      {shouldVerifyPassword && (
        <StandardTextField
          {...secretField}
          ref={verificationField}
          title={t('Profile - Login with password - verify password field header', 'Verify password')}
          subtitle={
            verification !== '' && (
              <PasswordLoginPolicyRule
                text={t('Profile - Login with password - passwords match', 'The same password twice')}
                passedTest={verification === password}
              />
            )
          }
          value={verification}
          onChangeText={changeVerification}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      )}
      <CenteredContainer>
        {forgotPasswordLinkText && onForgotPasswordLinkPress && (
          <Block marginBottom="tiny">
            <LinkButton text={forgotPasswordLinkText} onPress={onForgotPasswordLinkPress} />
          </Block>
        )}
        <MainButton
          text={submitButtonText}
          marginTop="small"
          loading={isBusy}
          disabled={!canSubmit}
          onPress={submit}
        />
      </CenteredContainer>
    </>
  )
}

/**
 * Icon and colour both follow passedTest. The address hint passes a plain false, as it is shown
 * only while the address is incomplete.
 */
function PasswordLoginPolicyRule({ text, passedTest }: { text: string; passedTest: boolean }) {
  const color = passedTest ? 'green1' : 'red1'
  return (
    <Row alignItems="center" marginTop="micro">
      <KavuIcon name={passedTest ? 'check' : 'cancel'} iconSize="tiny" color={color} />
      <Block marginLeft="micro">
        <Body.tiny color={color}>{text}</Body.tiny>
      </Block>
    </Row>
  )
}
