import {
  useExploreContext,
  useGlobalContext,
  useLoginContext,
  useProfileContext,
} from 'common/core/contexts/featureContexts'
import { useBoolean } from 'common/core/hooks/state'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { LoginModal } from '../email/LoginModal'

/** Stands beside an action that needs an account; the explore store's `showLoginModal` opens it. */
export const ExploreLoginModal = observer(function ExploreLoginModal() {
  const { exploreStore } = useExploreContext()
  const { userStore } = useLoginContext()
  const { primaryKeycardStore, privacyPolicyStore } = useProfileContext()
  const { settingsStore } = useGlobalContext()
  const { loginModalVisible } = exploreStore
  const [isVisible, show, hide] = useBoolean(false)

  useEffect(() => {
    if (loginModalVisible) show()
  }, [loginModalVisible, show])

  function onModalHidden(success?: true) {
    exploreStore.hideLoginModal()
    if (userStore.isLoggedIn && primaryKeycardStore.hasKeycard)
      settingsStore.showPushPermissionModalAfterDelay()
    // A new account is of no use before its consent, which the login screen asks for.
    if (success && privacyPolicyStore.requiresConsent) navigateToExploreScreen('ExploreLogin')
  }

  if (userStore.isLoggedIn && !loginModalVisible) return null
  return <LoginModal isVisible={isVisible} onHideModal={hide} onModalHidden={onModalHidden} />
})
