import type { HeavyTitleRightButton } from 'common/components/StandardContentScreen/headerParts'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { useUniversalShopContext } from '../shopStores'

/** For the header of a screen that is an observer. */
export function useCartButton(): HeavyTitleRightButton {
  const { cartStore } = useUniversalShopContext()
  return {
    icon: 'shopping-cart-closed',
    label: t('Shop - Cart - Screen title', 'Shopping Cart'),
    numberOfNotifications: cartStore.numberOfItemsInCart,
    onPress: () => navigateToUniversalShopScreen('UniversalShopCart'),
  }
}
