import { useProfileContext } from 'common/core/contexts/featureContexts'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import type { ScreenName } from 'common/core/navigation/RouteTable'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { KeyValueCard } from '../cards/KeyValueCard'

interface UniversalShopLoginTouchableProps {
  /** Where the guest returns to after signing in. */
  redirectRouteName: ScreenName
  redirectParams: object
}

export const UniversalShopLoginTouchable = observer(function UniversalShopLoginTouchable({
  redirectRouteName,
  redirectParams,
}: UniversalShopLoginTouchableProps) {
  const { privacyPolicyStore } = useProfileContext()
  return (
    <KeyValueCard
      leftIcon="user"
      label={
        privacyPolicyStore.requiresConsent
          ? t('Universal Shop Product Details - Login - Requires Consent', 'Accept Policy to continue')
          : t('Universal Shop Product Details - Login - Login to continue', 'Login to continue')
      }
      Value={t('Universal Shop Product Details - Login - Tap here', 'Tap here')}
      onPress={() =>
        navigateToUniversalShopScreen('UniversalShopLogin', {
          redirectAfterLogin: { routeName: redirectRouteName, params: redirectParams },
        })
      }
    />
  )
})
