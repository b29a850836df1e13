import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { ModalForm } from './ModalForm'
import { PasswordLoginOrSignUp } from './PasswordLoginOrSignUp'
import { PasswordlessLogin, PasswordlessLoginOrSignup } from './passwordlessFlows'

interface LoginModalProps {
  isVisible: boolean
  onHideModal: () => void
  /** With true right after a sign-in, and without an argument once the modal has gone. */
  onModalHidden: (success?: true) => void
}

export interface LoginBodyProps {
  onSuccess: () => void | Promise<void>
}

/** Signs a guest in, or up, with an e-mail address. */
export function LoginModal({ isVisible, onHideModal, onModalHidden }: LoginModalProps) {
  const { authStore, userStore } = useLoginContext()
  const { privacyPolicyStore } = useProfileContext()
  // A new guest is asked for the consent next.
  useAsyncEffectOnce(() => privacyPolicyStore.loadContent())

  const close = () => {
    userStore.leaveLogIn()
    onHideModal()
  }

  const onSuccess = () => {
    try {
      onModalHidden(true)
    } finally {
      onHideModal()
    }
  }

  return (
    <FullScreenModal
      isVisible={isVisible}
      onRequestClose={close}
      onModalHide={() => {
        authStore.setFlow(null)
        onModalHidden()
      }}
    >
      <ModalForm hideModal={close}>
        <SupportedAuthServiceCapability onSuccess={onSuccess} />
      </ModalForm>
    </FullScreenModal>
  )
}

function SupportedAuthServiceCapability(props: LoginBodyProps) {
  const { authStore } = useLoginContext()
  // A sign-in may take the modal's owner off the screen before the modal can hide.
  useCleanupEffect(() => authStore.setFlow(null))

  const can = authStore.supportedCapabilities
  // Codes cannot be checked without the sign-in, so a sign-up alone is of no use.
  if (can.passwordlessSignIn) {
    return can.passwordlessSignUp ? (
      <PasswordlessLoginOrSignup {...props} />
    ) : (
      <PasswordlessLogin {...props} />
    )
  }
  if (can.passwordSignIn || can.passwordSignUp) return <PasswordLoginOrSignUp {...props} />
  return <AllLoginMethodsUnavailable />
}

const AllLoginMethodsUnavailable = () => (
  <Body.small>{t('Profile - Login - Unavailable', 'All login methods unavailable.')}</Body.small>
)
