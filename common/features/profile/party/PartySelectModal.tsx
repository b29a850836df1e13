/*
 * Lets the guest choose who belongs to the group, on the same list as the profile page but with
 * switches in place of removal. Header, footer button and the close request of the modal all call
 * the same `hideModal`, so the Save button does no saving of its own. Whether the modal is open is
 * up to the parent.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { ModalContentContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { ModalFooter } from 'common/components/modals/ModalFooter'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { PartyLoader } from './PartyLoader'
import { PartyMembersList } from './PartyMembersList'

interface PartySelectModalProps {
  isVisible: boolean
  hideModal: () => void
  onModalHide?: () => void
}

/** The switches change the store at once, so every way out keeps the selection. */
export function PartySelectModal({ isVisible, hideModal, onModalHide }: PartySelectModalProps) {
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={hideModal} onModalHide={onModalHide}>
      <ModalHeader
        title={t('Party Member - Select group modal - Modal title', 'Select your group')}
        hideModal={hideModal}
        RightComponent={PartyLoader}
      />
      <DelayedRenderWrapper timeout={50}>
        <PartyMembersList canToggle ListHeader={Description} />
      </DelayedRenderWrapper>
      <ModalFooter
        buttonText={t('Party Member - Select group modal - Save button text', 'Save')}
        onPress={hideModal}
      />
    </FullScreenModal>
  )
}

/**
 * Declared outside the modal so that it stays the same component between renders. Defined inside,
 * it would be a new type each time and React would mount the list header afresh.
 */
function Description() {
  return (
    <ModalContentContainer>
      <Body.std>
        {t(
          'Party Member - Select group modal - Description',
          'Configure your group below. You can select existing guests or add someone new. For your convenience, your group will be saved for your next booking.',
        )}
      </Body.std>
    </ModalContentContainer>
  )
}
