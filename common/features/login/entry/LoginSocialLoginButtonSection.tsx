/*
 * Builds the list of sign-in buttons from the capabilities the auth store reports, followed by a
 * footer with language and FAQ links. The e-mail and password buttons open the caller's login
 * modal, and the password ones record the chosen flow first. Social providers bypass the modal and
 * start directly through the store.
 */
import { logError } from 'common/base/logger'
import { FullWidthButton } from 'common/components/buttons/FullWidthButton'
import { TextButton } from 'common/components/buttons/TextButton'
import { CenteredContainer, FilledContainer, Row } from 'common/components/layout'
import { useGlobalContext, useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import { LanguageModal } from 'common/features/profile/language/LanguageModal'
import { Body } from 'common/theme/typography'
import { useThemeComponents, useThemeTouchableSize } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { SocialLoginProvider } from '../services/AuthenticationService'
import type { AuthFlow } from '../session/AuthStore'
import { LoginLink } from './LoginLink'
import { MainButton } from './MainButton'
import { SocialLoginButton } from './SocialLoginButton'

/**
 * inScreen tells whether the section stands in the login screen; it is passed to the store as the
 * wish to navigate back after a social sign-in.
 */
interface LoginSocialLoginButtonSectionProps {
  inScreen: boolean
  onShowLoginModal: () => void
}

/** One button for each way to sign in that the edition's service has. */
export function LoginSocialLoginButtonSection({
  inScreen,
  onShowLoginModal,
}: LoginSocialLoginButtonSectionProps) {
  const { authStore } = useLoginContext()
  const { emailLoginButtonColor } = useThemeComponents().authScreensStyle
  const height = useThemeTouchableSize('std')
  // The providers are a list and the remaining capabilities are flags, so they are split here;
  // `can` then reads as a condition in front of each button.
  const { socialLoginProviders, ...can } = authStore.supportedCapabilities

  // The flow has to be set before the modal opens: the password form's parent copies it when it
  // mounts and would miss a later change. The "Continue with Email" button skips this step and
  // leaves the store's flow untouched.
  const startFlow = (flow: AuthFlow) => () => {
    authStore.setFlow(flow)
    onShowLoginModal()
  }
  const startSocialLogin = (provider: SocialLoginProvider) => () => {
    // The store completes this sign-in by itself, and has to know where it began.
    authStore.setNavigateBackAfterLogin(inScreen)
    // The promise is not awaited by the button, so a rejection is caught and logged here instead
    // of going unhandled.
    authStore.startSocialLogin(provider).catch(logError)
  }

  // The "or" line appears only if at least one provider follows it; otherwise a filler takes its
  // place before the footer. Google comes before Apple whatever the order in the list.
  return (
    <>
      {can.passwordlessSignIn && (
        <FullWidthButton backgroundColor={emailLoginButtonColor} height={height} onPress={onShowLoginModal}>
          {t('Profile - Not logged in - Email sign in', 'Continue with Email')}
        </FullWidthButton>
      )}
      {can.passwordSignUp && (
        <Row justifyContent="center">
          <MainButton
            text={t('Profile - Not logged in - Sign Up with email and password', 'CREATE ACCOUNT')}
            flexWrap
            paddingHorizontal="semi"
            onPress={startFlow('sign-up')}
          />
        </Row>
      )}
      {can.passwordSignIn && (
        <LoginLink
          marginTop="semi"
          question={t(
            'Profile - Not logged in - Login with email and password - already have account text',
            'Do you already have an account?',
          )}
          text={t('Profile - Not logged in - Login with email and password', 'Login now')}
          onPress={startFlow('login')}
        />
      )}
      {socialLoginProviders.length > 0 ? (
        <CenteredContainer marginVertical="semi">
          <Body.semi>{t('Profile - Not logged in - or text between logins', 'or')}</Body.semi>
        </CenteredContainer>
      ) : (
        <FilledContainer />
      )}
      {socialLoginProviders.includes('google') && (
        <SocialLoginButton socialLoginTypeProvider="GOOGLE" onPress={startSocialLogin('google')} />
      )}
      {socialLoginProviders.includes('apple') && (
        <SocialLoginButton socialLoginTypeProvider="APPLE" onPress={startSocialLogin('apple')} />
      )}
      <Footer />
    </>
  )
}

/** What a guest may need without an account. */
const Footer = observer(function Footer() {
  // Read inside an observer, so the footer redraws by itself when the language settings change.
  // With one language there is nothing to choose and the button is left out; it appears from two
  // on.
  const { supportedLanguages } = useProfileContext().languageStore.config
  // The double negation below turns a missing or empty address into false; React Native would
  // reject an empty string rendered outside a text element.
  const { faqUrl } = useGlobalContext().staticContentStore
  // The language modal stays mounted beside the buttons, and these props open and close it.
  const [showLanguages, languageModal] = useModalProps()
  return (
    <CenteredContainer marginTop="lrg" marginBottom="semi">
      {supportedLanguages.length > 1 && (
        <TextButton onPress={showLanguages}>{t('Profile - Language - Title', 'Change language')}</TextButton>
      )}
      {!!faqUrl && (
        <TextButton marginTop="std" onPress={() => openWebsite(faqUrl)}>
          {t('Profile - FAQ - Title', 'FAQ')}
        </TextButton>
      )}
      <LanguageModal {...languageModal} />
    </CenteredContainer>
  )
})
