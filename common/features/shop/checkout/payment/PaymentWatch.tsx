import { useOnResumeListenerEffect } from 'common/core/hooks/effects'
import { hydrationStore } from 'common/core/stores/hydration'
import { observer } from 'mobx-react-lite'
import { useEffect, useReducer } from 'react'
import { useUniversalShopContext } from '../../shopStores'
import { usePaymentFlow } from './usePaymentFlow'

/**
 * Brings the ticket to whoever has paid, wherever they are by then: phones end an app while its guest confirms a
 * payment in that of their bank, and links lead away from its page.
 */
export const PaymentWatch = observer(function PaymentWatch() {
  const { ownPayments, pendingPayment, checkingOut, isWebviewVisible } =
    useUniversalShopContext().checkoutStore
  const payment = usePaymentFlow()
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0)
  useOnResumeListenerEffect(countReturn)

  // Orders that are restored later would replace the new one.
  const isWatching = hydrationStore.nonPriorityStoresHydrated && ownPayments.length > 0
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these is a reason to ask at once
  useEffect(
    () => (isWatching ? payment.watch() : undefined),
    [isWatching, pendingPayment?.supplierVerificationData, checkingOut, isWebviewVisible, returns],
  )
  return null
})
