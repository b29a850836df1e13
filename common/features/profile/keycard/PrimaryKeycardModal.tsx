import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FooterContainer } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { ScrollView } from 'react-native'

interface PrimaryKeycardModalProps {
  isVisible: boolean
  hideModal: () => void
  onModalHide?: () => void
}

export const keycardActionText = (hasKeycard: boolean) =>
  hasKeycard
    ? t('Profile - Primary keycard - Change keycard', 'Change keycard')
    : t('Profile - Primary keycard - Add keycard', 'Add keycard')

export const PrimaryKeycardModal = observer(function PrimaryKeycardModal({
  hideModal,
  ...modal
}: PrimaryKeycardModalProps) {
  const { primaryKeycardStore: store } = useProfileContext()

  return (
    <FullScreenModal {...modal} onRequestClose={hideModal}>
      <ModalHeader title={keycardActionText(store.hasKeycard)} hideModal={hideModal} />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" />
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
