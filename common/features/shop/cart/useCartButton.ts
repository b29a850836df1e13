import { useOnReturn } from 'common/backend/useOnReturn'
import type { HeavyTitleRightButton } from 'common/components/StandardContentScreen/headerParts'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { useEffect } from 'react'
import { useUniversalShopContext } from '../shopStores'

/** For the header of a screen that is an observer. */
export function useCartButton(): HeavyTitleRightButton {
  const { cartStore } = useUniversalShopContext()
  const { isLoggedIn } = useLoginContext().userStore
  // The screen before this one may have asked in vain.
  const askForNumber = () => {
    if (!cartStore.cartQuestion.isAnswered && !cartStore.loading) cartStore.load()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new closure alone is no new guest
  useEffect(askForNumber, [isLoggedIn])
  useOnReturn({ ask: askForNumber })
  return {
    icon: 'shopping-cart-closed',
    label: t('Shop - Cart - Screen title', 'Shopping Cart'),
    numberOfNotifications: cartStore.numberOfItemsInCart,
    onPress: () => navigateToUniversalShopScreen('UniversalShopCart'),
  }
}
