import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateToProfileScreen, popToTopFrom } from 'common/core/navigation/NavigationService'
import type { ProfileTransactionsStore } from 'common/features/profile/orders/ProfileTransactionsStore'
import { t } from 'i18next'
import { runInAction } from 'mobx'
import type { UniversalShopProductCartStore } from '../../cart/UniversalShopProductCartStore'
import type { UniversalShopCheckoutStore } from '../UniversalShopCheckoutStore'

interface PaymentStores {
  checkoutStore: UniversalShopCheckoutStore
  cartStore: UniversalShopProductCartStore
  transactionsStore: ProfileTransactionsStore
}

const SHORTEST_PAUSE = 1000

/** No more than that: the same cart may have been paid on another phone. */
const sayNotPaid = () =>
  showToastLongCenter(t('Universal Shop Checkout - payment not completed', 'This payment was not completed.'))

/** Short, since Android shows a longer text in a dialog, which would still say so over the receipt. */
const sayNotConfirmed = () =>
  showToastLongCenter(
    t(
      'Universal Shop Checkout - payment not confirmed',
      'Your payment is not confirmed yet. We keep checking.',
    ),
  )

/** Leads every payment to one order or to none, and tells the guest the truth until then. */
export function createPaymentFlow({ checkoutStore, cartStore, transactionsStore }: PaymentStores) {
  /** All at once, so that nothing but the receipt is drawn. */
  const showOrder = (orderId: string | null) =>
    runInAction(() => {
      checkoutStore.completeWebviewPurchase()
      cartStore.clearCart()
      // A cart that stays open has to say that it is empty now.
      cartStore.load()
      transactionsStore.expectOrder(orderId)
      checkoutStore.clearWebviewData()
      // A second one that had begun may go through as well. The receipt is no place to speak of it.
      checkoutStore.setPaymentAside(checkoutStore.supplierVerificationData)
      // In another tab the guest may be filling in a form, or showing a code.
      popToTopFrom('UniversalShopCheckout')
      if (orderId) navigateToProfileScreen('ProfileTransactionDetails', { id: orderId })
      else navigateToProfileScreen('ProfileTransactionsList')
    })

  /** Asks for the guest's payments and acts on each answer that settles one. */
  const settle = () =>
    Promise.all(
      checkoutStore.ownPayments.map(async payment => {
        const outcome = await checkoutStore.askForPaymentOutcome(payment)
        if (outcome?.completed) return showOrder(outcome.orderId)
        // Of one that was set aside nobody expects anything.
        if (!outcome || outcome.isSetAside) return
        checkoutStore.clearWebviewData()
        cartStore.load()
        sayNotPaid()
      }),
    )

  /** Asks until every payment is settled or the watch is stopped; the longer that takes, the less often. */
  function watch() {
    const begin = Date.now()
    let timer: ReturnType<typeof setTimeout> | undefined
    let isStopped = false
    const ask = async () => {
      await settle()
      const { ownPayments, pendingPayment, isWebviewVisible: isPageOpen } = checkoutStore
      if (isStopped || ownPayments.length === 0) return
      if (pendingPayment && !isPageOpen && !pendingPayment.isReported) {
        checkoutStore.setPaymentReported()
        sayNotConfirmed()
      }
      timer = setTimeout(
        ask,
        isPageOpen ? SHORTEST_PAUSE : Math.max(SHORTEST_PAUSE, (Date.now() - begin) / 10),
      )
    }
    ask()
    return () => {
      isStopped = true
      clearTimeout(timer)
    }
  }

  /** The guest says that they did not pay. Should the backend know better, now or later, its word counts. */
  async function giveUp() {
    const { supplierVerificationData } = checkoutStore
    await settle()
    checkoutStore.setPaymentAside(supplierVerificationData)
    cartStore.load()
  }

  return { settle, watch, giveUp }
}
