/*
 * Puts the language switcher and the version lines into a full-screen modal. The parent owns the
 * visibility: the modal's close request, the header and a pick all call the same hideModal, and
 * the modal goes away when isVisible turns false. Because the switcher calls onPick first, hiding
 * is requested before the language change starts.
 */
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { iPhoneXBottomOffset } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { AppVersionAndBuildNumber } from './AppVersionAndBuildNumber'
import { LanguageSwitcher } from './LanguageSwitcher'

interface LanguageModalProps {
  isVisible: boolean
  hideModal: () => void
}

/** The choice of language for guests who are not signed in. */
export const LanguageModal = observer(function LanguageModal({ isVisible, hideModal }: LanguageModalProps) {
  // Read here so that the observer takes the back button out of the header while a language is
  // being saved.
  const { languageStore } = useProfileContext()
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={hideModal}>
      <ModalHeader
        title={t('Profile - Language - Title', 'Language')}
        hideModal={hideModal}
        noBackButton={languageStore.savingLanguage}
      />
      <LanguageSwitcher onPick={hideModal} />
      <View style={{ paddingBottom: iPhoneXBottomOffset }}>
        <AppVersionAndBuildNumber />
      </View>
    </FullScreenModal>
  )
})
