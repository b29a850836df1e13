import { useOnReturn } from 'common/backend/useOnReturn'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import { useThemeComponents } from 'common/theme/useTheme'
import { useEffect, useState } from 'react'
import { useUniversalShopContext } from '../shopStores'
import { chargeOf } from './UniversalShopCheckoutStore'

/**
 * Loads all that the checkout shows, for every visit: the cart may lead back to a checkout that lies below it, whose
 * terms are those of an earlier cart. `hasFailed` says that what came is not enough to pay.
 */
export function useCheckoutLoad(visit?: object) {
  const { cartStore, checkoutStore } = useUniversalShopContext()
  const { paymentStoreKavu } = useProfileContext()
  const { address } = useThemeComponents().universalShop
  const [hasFailed, setFailed] = useState(false)
  const [loads] = useState(() => new LateAnswers())

  const isComplete = () =>
    !!cartStore.cart &&
    !!paymentStoreKavu.selectedPaymentMethodType &&
    checkoutStore.hasCurrentTerms &&
    (!!checkoutStore.selectedAddress ||
      (checkoutStore.addressQuestion.isAnswered && checkoutStore.countries.length > 0))

  async function load() {
    const isLatest = loads.watchLatest()
    setFailed(false)
    await Promise.all([
      checkoutStore.loadGeneralTermsAndConditions(),
      checkoutStore.loadAddresses(),
      checkoutStore.loadCountries(address?.countries.comparator),
      checkoutStore.loadTitles(),
      paymentStoreKavu.load(),
      // A link leads here without passing the cart.
      cartStore.load(),
    ])
    if (isLatest()) setFailed(!isComplete())
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every visit
  useEffect(() => {
    load()
  }, [visit])
  // Offers expire meanwhile, and other phones fill the same cart, which may bring other terms.
  useOnReturn({
    async ask() {
      const known = chargeOf(cartStore.cart)
      // Another phone may have removed the chosen one.
      checkoutStore.loadAddresses()
      const cart = await cartStore.load()
      if (hasFailed || (cart && chargeOf(cart) !== known)) load()
    },
    isAnswered: () => !hasFailed,
  })
  useCleanupEffect(() => checkoutStore.leaveCheckout())
  return { hasFailed, load }
}
