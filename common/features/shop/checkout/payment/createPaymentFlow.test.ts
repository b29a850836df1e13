/*
 * Runs the payment flow against real cart, checkout and transaction stores, with only the backend,
 * navigation and messages replaced. A small fake backend holds the outcome of each payment and the
 * current cart, and a test changes these between steps to play what happens elsewhere. Results are
 * read from the outside: which order was opened, how many toasts or dialogs came, and how many
 * payments were started. Timers are fake, so minutes of waiting pass at once.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import { navigateToProfileScreen } from 'common/core/navigation/NavigationService'
import { ProfileTransactionsStore } from 'common/features/profile/orders/ProfileTransactionsStore'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import { showToast } from 'common/platform/messages/toast'
import { UniversalShopProductCartStore } from '../../cart/UniversalShopProductCartStore'
import { type ShopAddress, UniversalShopCheckoutStore } from '../UniversalShopCheckoutStore'
import { createPaymentFlow } from './createPaymentFlow'

jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/core/navigation/NavigationService', () => ({
  navigateToProfileScreen: jest.fn(),
  popToTopFrom: jest.fn(),
}))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/platform/messages/alertDialog', () => ({ showAlertDialog: jest.fn() }))
jest.mock('common/base/logger')

/**
 * The backend's answer for a purchase that went through; the `orderId` is what the receipt is
 * opened with.
 */
const PAID = { completed: true, orderId: '7' }
/**
 * The one item costs the whole total, so the two agree. `cartOf(0)` is a free order that still has
 * an item, unlike the empty carts below, which also replace `items`.
 */
const cartOf = (defaultTotal: number) => ({
  currency: 'CHF',
  defaultTotal,
  items: [{ cartItemId: 'pass', price: defaultTotal }],
})

/** Somebody with a full cart, who has paid or not: `backend` says what it knows. */
function createGuest() {
  // Also drops the implementations a former test has set, which is why all of them are set again
  // below.
  jest.resetAllMocks()
  jest.useFakeTimers()
  const backend = { outcomes: {} as Record<string, object>, cart: cartOf(50) as object | undefined }
  // Reads `backend` at each query, so a change made by a test counts from the next question on.
  // One answer serves queries for outcomes, carts and terms alike. A payment without an entry in
  // `outcomes` yields undefined, which stands for undecided.
  jest.mocked(kavuQuery).mockImplementation(async ({ variables }) => ({
    shopHasCompletedWebviewPurchase0:
      backend.outcomes[variables?.supplierVerificationData?.supplierVerificationData],
    cart: backend.cart,
    generalTermsAndConditions: [],
  }))
  // Numbers the payments in the order they start: the first is `payment 1`, the next `payment 2`.
  // Tests use these as keys of `outcomes`.
  let payments = 0
  jest.mocked(kavuMutate).mockImplementation(async () => ({
    payment: { redirectUrl: 'page', supplierVerificationData: `payment ${++payments}` },
  }))

  const userStore = { isLoggedIn: true, isLoggingOut: false, userId: 'lio', addClearUserDataStore() {} }
  const cartStore = new UniversalShopProductCartStore(userStore)
  const checkoutStore = new UniversalShopCheckoutStore(userStore, cartStore)
  checkoutStore.addresses = [{ id: 'home' } as ShopAddress]
  cartStore.cart = cartOf(50) as never
  const transactionsStore = new ProfileTransactionsStore()
  const flow = createPaymentFlow({ checkoutStore, cartStore, transactionsStore })
  return { backend, userStore, cartStore, checkoutStore, flow }
}

/**
 * Ends with the payment page open, which the flow treats differently from a closed one: it asks
 * every second and says nothing yet. Tests that need it closed call `clearWebviewData` first.
 */
async function createPayingGuest() {
  const guest = createGuest()
  await guest.checkoutStore.initializeWebviewPayment('card')
  expect(guest.checkoutStore.isWebviewVisible).toBe(true)
  return guest
}

/**
 * The async variant lets promises run between timers. The watch needs that, as it sets its next
 * timer only after an answer.
 */
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000)
/**
 * The params of each opened profile screen, in order. A receipt gives its `id`; the plain list of
 * transactions would give undefined.
 */
const openedOrders = () => jest.mocked(navigateToProfileScreen).mock.calls.map(([, params]) => params)

test('an undecided payment is asked for ever more rarely, reported once, and leads to its order', async () => {
  const { backend, checkoutStore, flow } = await createPayingGuest()
  // As after a restart, which brings back the payment without its page.
  checkoutStore.clearWebviewData()
  // Forgets the queries made while the payment started but keeps the fake answers, so that only
  // those of the watch are counted.
  jest.mocked(kavuQuery).mockClear()
  flow.watch()
  await seconds(600)
  // The pause is a second for the first ten seconds, then a tenth of the time gone by. That makes
  // about 10 questions up to 10 s and some 43 more up to 600 s, since each pause then stretches
  // the elapsed time by a tenth. One every second would make 600.
  expect(jest.mocked(kavuQuery).mock.calls.length).toBeLessThan(60)
  expect(showToast).toHaveBeenCalledTimes(1)

  backend.outcomes = { 'payment 1': PAID }
  // After 600 s a pause lasts about a minute, so 100 s are sure to hold another question.
  await seconds(100)
  expect(openedOrders()).toEqual([{ id: '7' }])
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('no other payment starts before the guest has said that they did not pay', async () => {
  const { checkoutStore, flow } = await createPayingGuest()
  checkoutStore.clearWebviewData()
  await checkoutStore.initializeWebviewPayment('card')
  // Still one: the second attempt ends before it reaches the backend, because the first payment is
  // undecided.
  expect(kavuMutate).toHaveBeenCalledTimes(1)

  await flow.giveUp()
  await checkoutStore.initializeWebviewPayment('card')
  expect(kavuMutate).toHaveBeenCalledTimes(2)
})

test('a purchase is acted on once, also when the guest denies it at that moment', async () => {
  const { backend, flow } = await createPayingGuest()
  backend.outcomes = { 'payment 1': PAID }
  // `giveUp` settles first as well, so two questions about the same payment are under way together
  // and both learn that it is paid.
  await Promise.all([flow.settle(), flow.giveUp()])
  expect(openedOrders()).toEqual([{ id: '7' }])
})

test.each([
  ['went through as well', { completed: true, orderId: '8' }, [{ id: '7' }, { id: '8' }]],
  ['was not completed', { completed: false }, [{ id: '7' }]],
])(
  'a denied payment turns out to be paid, and the next one, which %s, is not forgotten',
  async (_, next, orders) => {
    const { backend, checkoutStore, flow } = await createPayingGuest()
    checkoutStore.clearWebviewData()
    // Sets `payment 1` aside instead of dropping it. That makes way for `payment 2`, while the
    // first is still asked for.
    await flow.giveUp()
    await checkoutStore.initializeWebviewPayment('card')
    expect(checkoutStore.isWebviewVisible).toBe(true)

    backend.outcomes = { 'payment 1': PAID }
    backend.cart = { ...cartOf(0), items: [] }
    await flow.settle()
    expect(openedOrders()).toEqual([{ id: '7' }])
    // The receipt of the first payment closes the page of the second and sets that one aside too.
    expect(checkoutStore.isWebviewVisible).toBe(false)
    await checkoutStore.initializeWebviewPayment('card')
    expect(kavuMutate).toHaveBeenCalledTimes(2)

    backend.outcomes = { 'payment 2': next }
    await flow.settle()
    expect(openedOrders()).toEqual(orders)
    // A payment set aside that was not completed goes without a toast, as nobody waits for it any
    // more.
    expect([checkoutStore.pendingPayment, jest.mocked(showToast).mock.calls]).toEqual([undefined, []])
  },
)

test('who has not paid hears so at once, also when another phone has emptied the cart', async () => {
  const { backend, cartStore, flow } = await createPayingGuest()
  backend.outcomes = { 'payment 1': { completed: false } }
  backend.cart = { ...cartOf(0), items: [] }
  await cartStore.load()
  backend.cart = new Promise(() => {})
  // The answer `completed: false` decides, not the empty cart. `settle` starts a new load of the
  // cart but does not wait for it before it speaks.
  await flow.settle()
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('only the guest who has paid hears of it, also when another one pays on the same phone', async () => {
  const { backend, userStore, checkoutStore, flow } = await createPayingGuest()
  backend.outcomes = { 'payment 1': PAID }
  // Not awaited yet, so that the sign-out and the next guest come in while the answer is on its
  // way.
  const settling = flow.settle()
  checkoutStore.clearUserData()
  userStore.userId = 'mira'
  await settling
  checkoutStore.addresses = [{ id: 'home' } as ShopAddress]
  await checkoutStore.initializeWebviewPayment('card')
  expect(checkoutStore.isWebviewVisible).toBe(true)
  await flow.settle()
  expect(openedOrders()).toEqual([])

  // The first guest's payment has outlasted the sign-out and is found again under their `userId`.
  userStore.userId = 'lio'
  await flow.settle()
  expect(openedOrders()).toEqual([{ id: '7' }])
})

// Each row names the cart the backend returns, then the dialogs and toasts expected. The guest has
// seen a total of 50, so 80 calls for a dialog, while an unreadable cart only gives a toast.
test.each([
  ['costs something else by now', cartOf(80), 1, 0],
  ['has nothing left to pay for', { ...cartOf(0), items: [] }, 0, 0],
  ['cannot be read', undefined, 0, 1],
])('a cart that %s is not charged', async (_, cart, dialogs, toasts) => {
  const { backend, checkoutStore } = createGuest()
  backend.cart = cart
  await checkoutStore.initializeWebviewPayment('card')

  expect(kavuMutate).not.toHaveBeenCalled()
  expect(checkoutStore.checkingOut).toBe(false)
  expect(showAlertDialog).toHaveBeenCalledTimes(dialogs)
  expect(showToast).toHaveBeenCalledTimes(toasts)
})

test.each([true, false])(
  'no payment page opens over another screen, be the checkout gone (%s) or not',
  async isGone => {
    const { checkoutStore } = createGuest()
    let isSeen = true
    // The third argument tells whether the checkout is still in sight. It turns false only after
    // the start, so an answer taken at the beginning would not do.
    const starting = checkoutStore.initializeWebviewPayment('card', undefined, () => isSeen)
    if (isGone) checkoutStore.leaveCheckout()
    else isSeen = false
    await starting
    expect([checkoutStore.isWebviewVisible, checkoutStore.checkingOut]).toEqual([false, false])
  },
)

test('a free order whose answer gets lost may be among the transactions', async () => {
  const { backend, checkoutStore } = createGuest()
  const cart = cartOf(0)
  backend.cart = cart
  // A lost answer leaves open whether the order was placed, hence the toast that sends the guest
  // to their transactions.
  jest.mocked(kavuMutate).mockRejectedValue(new Error('Network request failed'))
  await checkoutStore.initializeWebviewPayment('card', cart as never)
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ text: expect.stringContaining('look at your transactions') }),
  )
})

test('a free order leads to its receipt, also when its guest has gone elsewhere meanwhile', async () => {
  const { backend, checkoutStore, flow } = createGuest()
  const cart = cartOf(0)
  backend.cart = cart
  backend.outcomes = { free: PAID }
  jest.mocked(kavuMutate).mockImplementation(async () => {
    // The guest leaves during the request itself. No page opens then, but the payment is kept, and
    // `settle` still finds its order.
    checkoutStore.leaveCheckout()
    return { payment: { redirectUrl: 'page', supplierVerificationData: 'free' } }
  })
  await checkoutStore.initializeWebviewPayment('card', cart as never)
  expect(checkoutStore.isWebviewVisible).toBe(false)
  await flow.settle()
  expect(openedOrders()).toEqual([{ id: '7' }])
})
