/*
 * Lets the guest add, change or remove the primary keycard in a full-screen modal. The picker
 * shows a row for each supported system, and a saved row passes its keycard up to the modal, which
 * gives it to the store. Closing after a save or a removal is left to the store, through the
 * callbacks it is handed.
 */
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FooterContainer, ModalContentContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { trackPrimaryKeycardConnected } from 'common/features/analytics/profileTracking'
import { isAndroid } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import type { Keycard, KeycardSystem } from './Keycard'
import { animateKeycardPicker } from './picker/KeycardPickerRow'
import { KeycardPickerTypeRow } from './picker/KeycardPickerTypeRow'

interface PrimaryKeycardModalProps {
  isVisible: boolean
  hideModal: () => void
  onModalHide?: () => void
}

/**
 * Also names the button that opens the modal, so button and title agree.
 */
export const keycardActionText = (hasKeycard: boolean) =>
  hasKeycard
    ? t('Profile - Primary keycard - Change keycard', 'Change keycard')
    : t('Profile - Primary keycard - Add keycard', 'Add keycard')

export const PrimaryKeycardModal = observer(function PrimaryKeycardModal({
  hideModal,
  ...modal
}: PrimaryKeycardModalProps) {
  const { primaryKeycardStore: store } = useProfileContext()
  // Tracking and closing sit in the callback, not after the call, so the modal does not close
  // merely because a save was started. Only the type of the card is tracked, not its number.
  const save = (keycard: Keycard) =>
    store.saveKeycard(keycard, () => {
      trackPrimaryKeycardConnected(keycard.type)
      hideModal()
    })

  // The keyboard is dealt with per platform: the modal avoids it on Android, while the scroll
  // view's inset adjustment works on iOS only. With "handled", a tap on a button counts at once,
  // even while the keyboard is open.
  return (
    <FullScreenModal {...modal} onRequestClose={hideModal} avoidsKeyboard={isAndroid}>
      <ModalHeader title={keycardActionText(store.hasKeycard)} hideModal={hideModal} />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <ModalContentContainer>
          <PrimaryKeycardPicker savingKeycard={store.isSaving} onSaveKeycard={save} />
        </ModalContentContainer>
      </ScrollView>
      {store.hasKeycard && (
        <FooterContainer inModal>
          <StandardButton
            text={t('Profile - Primary keycard - Remove keycard', 'Remove keycard')}
            loading={store.isRemoving}
            onPress={() => store.onPressRemoveKeycard(hideModal)}
          />
        </FooterContainer>
      )}
    </FullScreenModal>
  )
})

interface PrimaryKeycardPickerProps {
  /**
   * One flag for all rows, as the store does not tell here which system is being saved.
   */
  savingKeycard: boolean
  onSaveKeycard: (keycard: Keycard) => void
}

function PrimaryKeycardPicker({ savingKeycard, onSaveKeycard }: PrimaryKeycardPickerProps) {
  const { supportedKeycardTypes, keycardConfig } = useProfileContext().primaryKeycardStore.config
  // Undefined at first, so all rows start closed. As one system is held, opening a row closes the
  // one before.
  const [openSystem, setOpenSystem] = useState<KeycardSystem>()
  return supportedKeycardTypes.map(system => (
    <KeycardPickerTypeRow
      key={system}
      config={keycardConfig[system]}
      expanded={system === openSystem}
      saving={savingKeycard}
      onFocus={() => {
        animateKeycardPicker()
        setOpenSystem(system)
      }}
      onSave={onSaveKeycard}
    />
  ))
}
