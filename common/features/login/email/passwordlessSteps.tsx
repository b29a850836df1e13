/*
 * Supplies the texts, headings and field settings for each step of the sign-in by code, all drawn
 * by the same form. The three address steps differ in wording and in the link to the other flow,
 * and share their wiring through one mapping function. State and requests come in as props from
 * the flow component, so nothing is remembered here.
 */
import { TextButton } from 'common/components/buttons/TextButton'
import { t } from 'i18next'
import {
  AccountLoginHeaderWithSteps,
  AccountLoginOrSignUpHeaderWithSteps,
  AccountSignUpHeaderWithSteps,
  EnterCodeHeaderWithSteps,
} from '../entry/headings'
import { emailKeyboard } from './emailField'
import { PasswordlessLoginForm } from './PasswordlessLoginForm'

/**
 * Matches the emailStep object that the flow's hook returns, which is spread into these components
 * as it is.
 */
interface EmailStepProps {
  email: string
  setEmail: (email: string) => void
  emailValid: boolean
  onSubmit: () => Promise<boolean>
  onAlreadyHaveCode: () => void
}

/**
 * Shared by the three address steps; the code step counts as 2 of 2.
 */
const FIRST_STEP = { currentStep: 1, numberOfSteps: 2 }

/**
 * Translates the hook's names into the form's props. The link to the code step waits for a valid
 * address just as the button does, because the code is later checked together with that address.
 * `as const` keeps 'send' and the keyboard settings as literal types.
 */
const emailStep = ({ email, setEmail, emailValid, onSubmit, onAlreadyHaveCode }: EmailStepProps) =>
  ({
    value: email,
    setValue: setEmail,
    submitDisabled: !emailValid,
    linkDisabled: !emailValid,
    onSubmit,
    onPressLink: onAlreadyHaveCode,
    textInputProps: { ...emailKeyboard, returnKeyType: 'send' },
  }) as const

/** For a service that does not tell a sign-in from a sign-up. */
export const PasswordlessEnterEmail = (props: EmailStepProps) => (
  <PasswordlessLoginForm
    {...emailStep(props)}
    RenderCustomTitle={() => <AccountLoginOrSignUpHeaderWithSteps {...FIRST_STEP} />}
    fieldTitle={t('Profile - Login - Enter your email', 'Enter your email to sign in or create an account.')}
    fieldPlaceholder={t('Profile - Login - Email address', 'Email address')}
    submitButtonText={t('Profile - Login - Send login code', 'Send login code')}
    linkText={t('Profile - Login - Have code', 'I already have a code')}
  />
)

/**
 * The switch to sign-up goes in as a child and so stands below the form's own link. It needs no
 * valid address, unlike that link.
 */
export const PasswordlessLoginOnly = (props: EmailStepProps & { onShowSignUpForm: () => void }) => (
  <PasswordlessLoginForm
    {...emailStep(props)}
    RenderCustomTitle={() => <AccountLoginHeaderWithSteps {...FIRST_STEP} />}
    fieldTitle={t('Profile - Login only - Enter your email', 'Enter your email to sign in.')}
    fieldPlaceholder={t('Profile - Login only - Email address', 'Email address')}
    submitButtonText={t('Profile - Login only - Send login code', 'Send login code')}
    linkText={t('Profile - Login only - Have code', 'I already have a code')}
  >
    <TextButton centerText marginTop="xLrg" onPress={props.onShowSignUpForm}>
      {t('Profile - Login only - Sign up button text', "Don't have an account? Sign up now.")}
    </TextButton>
  </PasswordlessLoginForm>
)

/**
 * The counterpart of the login step. Being a different component type, it mounts a fresh form on a
 * switch, so no busy flag carries over; the address survives because the parent holds it.
 */
export const PasswordlessSignUpOnly = (props: EmailStepProps & { onShowLoginForm: () => void }) => (
  <PasswordlessLoginForm
    {...emailStep(props)}
    RenderCustomTitle={() => <AccountSignUpHeaderWithSteps {...FIRST_STEP} />}
    fieldTitle={t('Profile - Sign up only - Enter your email', 'Enter your email to create an account.')}
    fieldPlaceholder={t('Profile - Sign up only - Email address', 'Email address')}
    submitButtonText={t('Profile - Sign up only - Send sign up code', 'Send sign up code')}
    linkText={t('Profile - Sign up only - Have code', 'I already have a code')}
  >
    <TextButton centerText marginTop="xLrg" onPress={props.onShowLoginForm}>
      {t('Profile - Sign up only - Login button text', 'Already have an account? Login now.')}
    </TextButton>
  </PasswordlessLoginForm>
)

/**
 * codeLength sets the field's limit and fills the texts, while codeValid arrives already worked
 * out from the same number.
 */
interface PasswordlessEnterCodeProps {
  email: string
  code: string
  setCode: (code: string) => void
  codeValid: boolean
  codeLength: number
  submitButtonText: string
  onSubmit: () => Promise<boolean>
  onCodeNotSent: () => void
}

/**
 * With a codeLength of 6 the placeholder reads "6-digit code" and the field takes no seventh
 * character. No linkDisabled is passed, so the way back to the address does not depend on the
 * code. The field takes the focus as it mounts, and 'one-time-code' lets the system offer a code
 * it has received.
 */
export const PasswordlessEnterCode = ({ email, codeLength, ...props }: PasswordlessEnterCodeProps) => (
  <PasswordlessLoginForm
    RenderCustomTitle={() => <EnterCodeHeaderWithSteps currentStep={2} numberOfSteps={2} />}
    fieldTitle={t(
      'Profile - Login - Check email + enter N-digit code (with email)',
      'Check your email ({{email}}) and enter the {{codeLength}}-digit code below:',
      { email, codeLength },
    )}
    fieldPlaceholder={t('Profile - Login - N-digit code', '{{codeLength}}-digit code', { codeLength })}
    submitButtonText={props.submitButtonText}
    linkText={t('Profile - Login - Have not code', 'I don’t have a code')}
    value={props.code}
    setValue={props.setCode}
    submitDisabled={!props.codeValid}
    onSubmit={props.onSubmit}
    onPressLink={props.onCodeNotSent}
    textInputProps={{
      keyboardType: 'numeric',
      autoComplete: 'one-time-code',
      autoFocus: true,
      maxLength: codeLength,
      returnKeyType: 'done',
    }}
  />
)
