import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { useOnResumeListenerEffect } from 'common/core/hooks/effects'
import { onRehydratedHandler } from 'common/core/stores/hydration'
import { usePaymentFlow } from './usePaymentFlow'

/** Phones end an app while its guest confirms a payment in that of their bank. The ticket still has to reach them. */
export function useInterruptedPayment() {
  const payment = usePaymentFlow()
  useAsyncEffectOnce(() => onRehydratedHandler().then(payment.settleAfterStart))
  useOnResumeListenerEffect(payment.settle)
}
