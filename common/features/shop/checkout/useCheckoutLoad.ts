import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useThemeComponents } from 'common/theme/useTheme'
import { useState } from 'react'
import { useUniversalShopContext } from '../shopStores'

/** Loads all that the checkout shows. `hasFailed` says that what came is not enough to pay. */
export function useCheckoutLoad() {
  const { cartStore, checkoutStore } = useUniversalShopContext()
  const { paymentStoreKavu } = useProfileContext()
  const { address } = useThemeComponents().universalShop
  const [hasFailed, setFailed] = useState(false)

  async function load() {
    setFailed(false)
    const [hasTerms, hasAddresses, hasCountries] = await Promise.all([
      checkoutStore.loadGeneralTermsAndConditions(),
      checkoutStore.loadAddresses(),
      checkoutStore.loadCountries(address?.countries.comparator),
      checkoutStore.loadTitles(),
      paymentStoreKavu.load(),
      // A link leads here without passing the cart.
      cartStore.load(),
    ])
    const canNameAddress = hasAddresses && (hasCountries || !!checkoutStore.selectedAddress)
    // Another screen may have asked for the cart since, and its answer counts.
    const hasCart = !!cartStore.cart || cartStore.loading
    setFailed(!(hasTerms && canNameAddress && hasCart && paymentStoreKavu.selectedPaymentMethodType))
  }
  useEffectOnce(() => {
    load()
    return () => checkoutStore.leaveCheckout()
  })
  return { hasFailed, load }
}
