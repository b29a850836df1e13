/*
 * Builds the payment flow from the stores in context. Each call returns new functions, but the
 * payments they act on live in the stores.
 */
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useUniversalShopContext } from '../../shopStores'
import { createPaymentFlow } from './createPaymentFlow'

export function usePaymentFlow() {
  const { checkoutStore, cartStore } = useUniversalShopContext()
  const { transactionsStore } = useProfileContext()
  return createPaymentFlow({ checkoutStore, cartStore, transactionsStore })
}
