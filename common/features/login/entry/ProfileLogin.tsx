/*
 * Lays out the sign-in page: heading, picture and sign-in buttons in a scroller, with the email
 * modal and two loading overlays beside it. The button section opens the modal through showModal,
 * the modal closes itself through hideModal, and its outcome goes straight to the caller. The
 * overlays follow flags in the language and auth stores, which is why the component is an
 * observer.
 */
import { loadingText } from 'common/components/blocks/Spinner'
import { BackgroundContainer, Block, ContentScroller } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { useLoginContext, useProfileContext } from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { LoginModal } from '../email/LoginModal'
import { AccountLoginOrSignUpHeader } from './headings'
import { LoginSocialLoginButtonSection } from './LoginSocialLoginButtonSection'
import { Panorama } from './Panorama'

interface ProfileLoginProps {
  /**
   * True drops the status bar padding and the top margin; without it the page makes that room
   * itself.
   */
  inScreen: boolean
  /**
   * Passed on as the modal's onModalHidden. ProfileLogInContent leads on only for a true success,
   * so false or undefined leaves the guest on this page.
   */
  onEmailLoginModalHide: (success?: boolean) => void
}

export const ProfileLogin = observer(function ProfileLogin({
  inScreen,
  onEmailLoginModalHide,
}: ProfileLoginProps) {
  const { authStore } = useLoginContext()
  const { languageStore } = useProfileContext()
  const [isModalVisible, showModal, hideModal] = useBoolean(false)
  return (
    <BackgroundContainer>
      <ContentScroller contentContainerStyle={{ flexGrow: 1, paddingTop: inScreen ? 0 : statusBarHeight }}>
        <Block marginTop={inScreen ? 'none' : 'std'}>
          <AccountLoginOrSignUpHeader />
        </Block>
        <Panorama />
        <LoginSocialLoginButtonSection inScreen={inScreen} onShowLoginModal={showModal} />
      </ContentScroller>
      <FullScreenLoadingOverlay
        isVisible={languageStore.savingLanguage}
        message={t('Profile - Language logged out - Restarting', 'Restarting...')}
      />
      <LoginModal isVisible={isModalVisible} onHideModal={hideModal} onModalHidden={onEmailLoginModalHide} />
      <FullScreenLoadingOverlay isVisible={authStore.socialLoginLoading} message={loadingText()} />
    </BackgroundContainer>
  )
})
