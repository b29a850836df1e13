import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import { navigateToUrl } from 'common/core/navigation/NavigationService'
import { ProfileTransactionsStore } from 'common/features/profile/orders/ProfileTransactionsStore'
import { showToast } from 'common/platform/messages/toast'
import { UniversalShopProductCartStore } from '../../cart/UniversalShopProductCartStore'
import { type ShopAddress, UniversalShopCheckoutStore } from '../UniversalShopCheckoutStore'
import { createPaymentFlow } from './createPaymentFlow'

jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/core/navigation/NavigationService', () => ({
  navigateToUrl: jest.fn(),
  popToTop: jest.fn(),
}))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))

const PAID = { completed: true, orderId: '7' }

/** Its page has just been closed. */
function unsettledPayment(answer: object | null) {
  jest.clearAllMocks()
  jest.mocked(kavuQuery).mockResolvedValue({ shopHasCompletedWebviewPurchase0: answer })
  const userStore = { isLoggedIn: true, addClearUserDataStore() {} }
  const cartStore = new UniversalShopProductCartStore(userStore)
  const checkoutStore = new UniversalShopCheckoutStore(userStore, cartStore)
  checkoutStore.addresses = [{ id: 'home' } as ShopAddress]
  checkoutStore.supplierVerificationData = 'payment'
  const transactionsStore = new ProfileTransactionsStore()
  const flow = createPaymentFlow({ checkoutStore, cartStore, transactionsStore })
  return { flow, checkoutStore, loadCart: jest.spyOn(cartStore, 'load') }
}

test('a purchase is acted on once, although the last poll and the closing both hear of it', async () => {
  const { flow } = unsettledPayment(PAID)
  await Promise.all([flow.settle(), flow.settleAfterInterruption()])

  expect(jest.mocked(navigateToUrl).mock.calls).toEqual([['profile/shop-transaction/7']])
  expect(showToast).not.toHaveBeenCalled()
})

test('a payment that was left open loads the cart again, and is not reported at every start', async () => {
  const { flow, loadCart } = unsettledPayment(null)
  await flow.settleAfterInterruption()
  await flow.settleAfterStart()

  expect(loadCart).toHaveBeenCalledTimes(1)
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('paying again shows the order of an earlier payment that went through after all', async () => {
  const { flow } = unsettledPayment(PAID)
  await Promise.all([flow.start('card'), flow.start('card')])

  expect(kavuMutate).not.toHaveBeenCalled()
  expect(navigateToUrl).toHaveBeenCalledTimes(1)
})

test('the next guest hears nothing of the payment of one who has left', async () => {
  const { flow, checkoutStore } = unsettledPayment(PAID)
  const settling = flow.settle()
  checkoutStore.clearUserData()
  await settling

  expect(navigateToUrl).not.toHaveBeenCalled()
})

test.each([
  ['the new payment starts', null],
  ['an earlier payment is checked', 'payment'],
])('no payment page waits for a guest who leaves the checkout while %s', async (_, earlierPayment) => {
  const { flow, checkoutStore } = unsettledPayment(null)
  checkoutStore.supplierVerificationData = earlierPayment
  jest
    .mocked(kavuMutate)
    .mockResolvedValue({ payment: { redirectUrl: 'page', supplierVerificationData: 'new' } })

  const starting = flow.start('card')
  checkoutStore.leaveCheckout()
  await starting
  expect(checkoutStore.isWebviewVisible).toBe(false)

  await flow.start('card')
  expect(checkoutStore.isWebviewVisible).toBe(true)
})
