import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateToUrl, popToTop } from 'common/core/navigation/NavigationService'
import type { ProfileTransactionsStore } from 'common/features/profile/orders/ProfileTransactionsStore'
import { t } from 'i18next'
import type { UniversalShopProductCartStore } from '../../cart/UniversalShopProductCartStore'
import type { UniversalShopCheckoutStore } from '../UniversalShopCheckoutStore'

interface PaymentStores {
  checkoutStore: UniversalShopCheckoutStore
  cartStore: UniversalShopProductCartStore
  transactionsStore: ProfileTransactionsStore
}

const sayNotPaid = () =>
  showToastLongCenter(
    t(
      'Universal Shop Checkout - payment not completed',
      'The payment was not completed and no order was placed. Your cart is still there.',
    ),
  )

const sayNotKnown = () =>
  showToastLongCenter(
    t(
      'Universal Shop Checkout - payment outcome unknown',
      'We could not find out whether your payment went through. We will check again before you pay anything else.',
    ),
  )

/** Leads every payment to one order or to none, and tells the guest which. */
export function createPaymentFlow({ checkoutStore, cartStore, transactionsStore }: PaymentStores) {
  function showOrder(orderId: string | null) {
    checkoutStore.completeWebviewPurchase()
    cartStore.clearCart()
    if (orderId) {
      transactionsStore.setIsLoading(true)
      transactionsStore.clearOrderDetails()
    }
    checkoutStore.clearWebviewData()
    popToTop()
    navigateToUrl(
      orderId ? `profile/shop-transaction/${encodeURIComponent(orderId)}` : 'profile/shop-transactions',
    )
  }

  function reportNotPaid() {
    if (!checkoutStore.isPaymentReported) sayNotPaid()
    checkoutStore.isPaymentReported = true
  }

  /** Asks for the unsettled payment, if there is one, and acts on an answer that ends it. */
  async function settle() {
    const outcome = await checkoutStore.askForPaymentOutcome()
    if (outcome?.state === 'completed') showOrder(outcome.orderId)
    if (outcome?.state === 'notCompleted') {
      checkoutStore.clearWebviewData()
      reportNotPaid()
    }
    return outcome?.state
  }

  /** Nothing else can be done in the checkout meanwhile. */
  async function settleInForeground() {
    checkoutStore.checkingPayment = true
    const state = await settle()
    checkoutStore.checkingPayment = false
    if (state === 'unknown') sayNotKnown()
    return state
  }

  /** The page has gone before the backend had an answer; the guest may have paid a moment earlier. */
  async function settleAfterInterruption() {
    const state = await settleInForeground()
    if (state === 'completed') return
    if (state === 'open') reportNotPaid()
    cartStore.load()
  }

  async function settleAfterStart() {
    if (!checkoutStore.supplierVerificationData) return
    await (checkoutStore.isPaymentReported ? settle() : settleAfterInterruption())
  }

  /** No new payment starts while an earlier one may have gone through. */
  async function start(paymentMethodTypeId: string) {
    if (checkoutStore.checkingPayment || checkoutStore.isWebviewVisible) return
    if (checkoutStore.supplierVerificationData) {
      const isStillThere = checkoutStore.watchCheckout()
      const state = await settleInForeground()
      if (!isStillThere() || (state !== 'open' && state !== 'notCompleted')) return
    }
    await checkoutStore.initializeWebviewPayment(paymentMethodTypeId)
  }

  return { start, settle, settleAfterInterruption, settleAfterStart }
}
