/*
 * Asks a guest whether to sign up or to log in, and reports the answer through one of two
 * callbacks. It holds no state, so the parent has to replace it once a choice is made.
 */
import { CTAButton } from 'common/components/buttons/CTAButton'
import { TextButton } from 'common/components/buttons/TextButton'
import { CenteredContainer } from 'common/components/layout'
import { Body, StrongText } from 'common/theme/typography'
import { t } from 'i18next'

/**
 * The Record type makes both callbacks required. The password form's parent stores the choice
 * locally, the passwordless one in the auth store.
 */
export const PasswordlessLoginFlowSelection = ({
  onSignUp,
  onLogin,
}: Record<'onSignUp' | 'onLogin', () => void>) => (
  <CenteredContainer marginTop="xLrg">
    <Body.semi textAlign="center">
      <StrongText>
        {t('Passwordless - Login flow selection - Sign up message', 'Sign up to get started, it’s easy!')}
      </StrongText>
    </Body.semi>
    <CTAButton
      text={t('Passwordless - Login flow selection - Sign up button text', 'Create your account')}
      marginTop="small"
      marginBottom="xLrg"
      onPress={onSignUp}
    />
    <Body.semi textAlign="center">
      <StrongText>
        {t('Passwordless - Login flow selection - Login message', 'Already have an account?')}
      </StrongText>
    </Body.semi>
    <TextButton color="accentColorDark" marginTop="small" onPress={onLogin}>
      {t('Passwordless - Login flow selection - Login button text', 'Login now')}
    </TextButton>
  </CenteredContainer>
)
