/*
 * Shows a modal that takes an e-mail address and passes it to the owner, who requests the reset.
 * Typing fills the state, submit checks the address, and only a valid one is sent. The owner
 * controls visibility, and a successful sending does not hide the modal by itself.
 */
import { StandardTextField, type StandardTextFieldProps } from 'common/components/forms/StandardTextField'
import { Block, CenteredContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { useSetter } from 'common/core/hooks/async'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useState } from 'react'
import { MainButton } from '../entry/MainButton'
import { emailKeyboard, isValidEmailRegex } from './emailField'
import { ModalForm } from './ModalForm'
import { useFirstField } from './useFirstField'

/**
 * onSubmit resolves to whether the request succeeded, and that decides if the typed address is
 * cleared.
 */
interface LoginForgotPasswordModalProps {
  isVisible: boolean
  hideModal: () => void
  onSubmit: (email: string) => Promise<boolean>
}

export function LoginForgotPasswordModal({ isVisible, hideModal, onSubmit }: LoginForgotPasswordModalProps) {
  // Held outside the modal's content, so an address not yet sent is still there when the modal is
  // hidden and shown again while this component stays mounted.
  const [email, setEmail] = useState('')
  // After a failure the address stays, and the guest can send it again without typing. After a
  // success the empty field also disables the button.
  const [isBusy, send] = useSetter(async () => {
    if (await onSubmit(email)) setEmail('')
  })

  // Serves both the button and the keyboard's send key. The key is not disabled by an empty field
  // as the button is, so the check has to be made here.
  function submit() {
    if (isValidEmailRegex.test(email)) return send()
    showToastShortCenter(
      t('Profile - Forgot password screen - faulty email error', 'Please enter a valid email address'),
    )
  }

  return (
    <FullScreenModal isVisible={isVisible}>
      <ModalForm hideModal={hideModal}>
        <Title.std role="heading">
          {t('Profile - Forgot password screen - content title', 'Type in your email to reset your password')}
        </Title.std>
        <Block marginTop="std" marginBottom="lrg">
          <Body.std>
            {t(
              'Profile - Forgot password screen - content sub-title',
              "Please enter your email. If your email address is known in our system, we'll send you a link to reset your password",
            )}
          </Body.std>
        </Block>
        <EmailField value={email} onChangeText={setEmail} onSubmitEditing={submit} />
        <CenteredContainer>
          <MainButton
            text={t('Profile - Forgot password screen - submit button', 'Reset password')}
            textTransform="uppercase"
            disabled={email === ''}
            loading={isBusy}
            onPress={submit}
          />
        </CenteredContainer>
      </ModalForm>
    </FullScreenModal>
  )
}

/** Comes and goes with the modal's content, and so takes the focus at each showing. */
const EmailField = (props: StandardTextFieldProps) => (
  <StandardTextField
    {...emailKeyboard}
    {...props}
    ref={useFirstField().ref}
    title={t('Profile - Login with password - email field header', 'E-mail')}
    returnKeyType="send"
  />
)
