/*
 * Pins down how the store finds, shows and keeps orders, with a mocked backend and a fake clock. A
 * typical test scripts the answers of kavuQuery, selects or expects an order, moves the clock and
 * then compares detailsOf, paidOrderIds or the persisted values. A restart of the app is played by
 * a new store that receives persisted values through Object.assign and then runs afterRehydrate,
 * in that order.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import { quietly } from 'common/base/quietly'
import { showToast } from 'common/platform/messages/toast'
import { ProfileTransactionsStore } from './ProfileTransactionsStore'
import type { ShopOrderDetails } from './ShopOrder'

jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')

/**
 * Milliseconds from a selection until its query has gone out. The first test relies on the exact
 * edge: at WAIT - 1 the query for the new order must still be outstanding.
 */
const WAIT = 2500
/**
 * A bare id without products. The store cannot tell from it whether tickets are due, which matters
 * in the tests about repeated asking.
 */
const order = (id: string) => ({ id }) as ShopOrderDetails
/**
 * A completed and paid order with one product. An empty claim means that codes are still missing,
 * null that the product names no claim.
 */
const orderWith = (claim: object | null) =>
  ({ id: 'a', status: 'completed', paymentStatus: 'paid', products: [{ claim }] }) as ShopOrderDetails
/**
 * An order that can admit somebody: its one code is built from the id, so ticket('b') carries
 * TLV-b and mixed-up orders show in a comparison. The id comes after the spread to replace the
 * fixed one.
 */
const ticket = (id: string) =>
  ({ ...orderWith({ ticketCodes: [{ code: `TLV-${id}` }] }), id, totalPaid: 20 }) as ShopOrderDetails
/**
 * Answers by the requested id, whatever the order of the queries, and with null for an id that is
 * not among the given orders.
 */
const answerAsBackend = (...orders: ShopOrderDetails[]) =>
  jest.mocked(kavuQuery).mockImplementation(async ({ variables }) => {
    const { orderId } = (variables as { input: { orderId: string } }).input
    return { shopOrderDetails0: orders.find(({ id }) => id === orderId) ?? null }
  })
/**
 * Queues one answer for the next query, so calls to this helper must stand in the order in which
 * the store will ask. The third argument of setTimeout is what resolve receives.
 */
const answerAfter = (time: number, answer: object) =>
  jest
    .mocked(kavuQuery)
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, time, answer)))

beforeEach(() => {
  // A reset, unlike a clear, also removes scripted and queued answers, so that one test's backend
  // cannot reply in the next.
  jest.resetAllMocks()
  jest.useFakeTimers()
})

test('a slow answer for the order before never shows as the selected one', async () => {
  const store = new ProfileTransactionsStore()
  // The query for a is out by 2500 ms and its answer takes 9000 ms more. The query for b leaves at
  // 5000 ms and is answered 10 ms later, so the answer for a arrives when b has long been
  // selected.
  answerAfter(9000, { shopOrderDetails0: order('a') })
  answerAfter(10, { shopOrderDetails0: order('b') })
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(WAIT)
  store.setSelectedTransaction('b')
  await jest.advanceTimersByTimeAsync(WAIT - 1)
  expect(kavuQuery).toHaveBeenCalledTimes(1)
  await jest.runAllTimersAsync()

  // undefined for a shows that its late answer was dropped and not kept under its own id.
  expect([store.detailsOf('a'), store.detailsOf('b')]).toEqual([undefined, order('b')])
})

test.each([
  ['a', order('a')],
  ['b', undefined],
])('the stored order a shows at once, but only for itself, asked for %s', async (id, shown) => {
  const store = new ProfileTransactionsStore()
  store.orderDetails = order('a')
  jest.mocked(kavuQuery).mockRejectedValue(new Error('no network'))
  store.setSelectedTransaction(id)
  // Checked before the clock moves: the stored order has to be there without a query, and must not
  // stand in for b.
  expect(store.detailsOf(id)).toEqual(shown)
  await jest.runAllTimersAsync()

  expect(store.detailsOf(id)).toEqual(shown)
  // Both flags hold together after a failure, so isLoading alone does not tell whether the load
  // has failed.
  expect([store.isLoading, store.hasDetailsLoadFailed]).toEqual([true, true])
})

test.each([
  ['a', order('a')],
  ['b', null],
])('the ticket of order a stays on the phone when the backend has nothing for %s', async (id, shown) => {
  const store = new ProfileTransactionsStore()
  store.orderDetails = order('a')
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0: null })
  store.setSelectedTransaction(id)
  await jest.runAllTimersAsync()

  // An empty answer does not wipe what the phone has for a. For b it gives null, which means that
  // the backend has answered with nothing, unlike undefined in the test before.
  expect(store.detailsOf(id)).toEqual(shown)
  expect(store.getPersistedValues().orderDetails).toEqual(order('a'))
})

test.each([
  ['cannot be loaded', null],
  ['has no details', { shopOrderDetails0: null }],
  ['does not tell its claims', { shopOrderDetails0: order('a') }],
  ['has no codes', { shopOrderDetails0: orderWith({}) }],
])('an order that was just paid and %s yet is asked for until its tickets are here', async (_, early) => {
  const store = new ProfileTransactionsStore()
  jest.mocked(kavuQuery).mockImplementation(async () => early ?? Promise.reject(new Error('no network')))
  store.expectOrder('a')
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(10 * WAIT)
  // After 25 seconds a stays on the list of paid orders. Details without codes are shown
  // meanwhile, whereas a failure or a null answer leaves undefined, so an order that was just paid
  // does not appear as missing.
  expect([store.detailsOf('a'), store.paidOrderIds]).toEqual([early?.shopOrderDetails0 ?? undefined, ['a']])

  const issued = orderWith({ ticketCodes: [{ code: 'TLV-1' }] })
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0: issued })
  await jest.advanceTimersByTimeAsync(20 * WAIT)
  // The arrival of a code is what takes the order off paidOrderIds.
  expect([store.detailsOf('a'), store.paidOrderIds]).toEqual([issued, []])
  // The count is taken once the tickets are here; running the remaining timers must not raise it.
  const { length } = jest.mocked(kavuQuery).mock.calls
  await jest.runAllTimersAsync()
  expect(kavuQuery).toHaveBeenCalledTimes(length)
})

test.each([
  ['no details', null],
  ['no codes', orderWith({})],
  ['details that name no claim yet', { ...orderWith(null), createdAt: new Date().toISOString() }],
  ['the ticket of another order', { ...ticket('b') }],
])('a phone with %s asks at its start for the order that was just paid', async (_, orderDetails) => {
  const store = new ProfileTransactionsStore()
  // The record of an earlier version.
  Object.assign(store, { orderDetails })
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0: ticket('a') })
  // The argument carries a single paidOrderId, where the store now keeps a list. Nothing is
  // selected yet, so the one query within WAIT must come from this id having been taken over.
  store.afterRehydrate({ orderDetails, paidOrderId: 'a' })
  await jest.advanceTimersByTimeAsync(WAIT)
  expect(kavuQuery).toHaveBeenCalledTimes(1)
  expect(store.paidOrderIds).toEqual([])
  store.setSelectedTransaction('a')
  expect(store.detailsOf('a')).toEqual(ticket('a'))
  store.setSelectedTransaction('b')
  // b is read right after its selection, before a query could answer. In the case with the other
  // order's ticket it must therefore come from the phone, which proves that fetching a did not
  // displace it.
  expect(store.detailsOf('b')).toEqual(orderDetails?.id === 'b' ? ticket('b') : undefined)
})

test('the tickets of two orders come to the phone while the guest looks at an old receipt', async () => {
  const store = new ProfileTransactionsStore()
  jest.mocked(kavuQuery).mockRejectedValue(new Error('no network'))
  store.expectOrder('a')
  store.setSelectedTransaction('a')
  store.expectOrder('b')
  // Selecting a third order must not end the wait for a and b. All three are answered once the
  // backend works again, and the canceled old one is shown without being a ticket to keep.
  store.setSelectedTransaction('old')
  await jest.advanceTimersByTimeAsync(WAIT)
  answerAsBackend(ticket('a'), ticket('b'), { ...ticket('old'), status: 'canceled' })
  await jest.runAllTimersAsync()
  expect(store.detailsOf('old')).toMatchObject({ status: 'canceled' })

  // From here on the network is gone, so the tickets of both orders can come from the persisted
  // values alone.
  jest.mocked(kavuQuery).mockRejectedValue(new Error('no network'))
  const nextRun = Object.assign(new ProfileTransactionsStore(), store.getPersistedValues())
  nextRun.afterRehydrate()
  for (const id of ['a', 'b']) {
    nextRun.setSelectedTransaction(id)
    // total follows the selected order, here the 20 that ticket sets.
    expect([nextRun.detailsOf(id), nextRun.total]).toEqual([ticket(id), 20])
  }
})

test('a phone keeps what admits somebody, and no more than that', async () => {
  // Noon UTC decides the cases below. An end of 2027-01-05 without a time still counts, so such a
  // day lasts until it is over. The end of yesterday's ticket is 22:59:59 UTC on January 4 and has
  // passed. A ticket without validity does not expire.
  jest.setSystemTime(new Date('2027-01-05T12:00:00Z'))
  const store = new ProfileTransactionsStore()
  const until = (end: string) => ({ products: [{ validity: { datetimeRange: { end } } }] })
  const orders = [
    ticket('season'),
    { ...ticket('today'), ...until('2027-01-05') },
    { ...ticket('yesterday'), ...until('2027-01-04T23:59:59+01:00') },
    { ...ticket('refunded'), paymentStatus: 'fully_refunded' },
    { ...ticket('partly refunded'), paymentStatus: 'partially_refunded' },
    ticket('canceled on another phone'),
  ] as ShopOrderDetails[]
  answerAsBackend(...orders)
  const open = async (id: string) => {
    store.setSelectedTransaction(id)
    await jest.advanceTimersByTimeAsync(WAIT)
  }
  for (const { id } of orders) await open(id)
  // The list, not the details, reports this cancellation, and that must suffice to remove the kept
  // ticket. The null beside it checks that a gap in the list does no harm.
  jest
    .mocked(kavuQuery)
    .mockResolvedValueOnce({ shopOrders0: [{ id: 'canceled on another phone', status: 'canceled' }, null] })
  await store.loadTransactionsGql()
  expect(store.usableOrders.map(({ id }) => id)).toEqual(['season', 'today', 'partly refunded'])
  // The canceled order was the last one opened, so its details have to go from this field as well.
  expect(store.orderDetails).toBeNull()

  // 80 tickets against a limit of 50: the kept list stops growing there, and the order opened last
  // is at its end.
  const many = Array.from({ length: 80 }, (_, number) => ticket(`${number}`))
  answerAsBackend(...many)
  for (const { id } of many) await open(id)
  expect(store.usableOrders).toHaveLength(50)
  expect(store.usableOrders.at(-1)).toEqual(many.at(-1))
})

test('an order that lacks parts keeps the rest, be it from the backend or from the phone', async () => {
  const [product] = ticket('a').products ?? []
  // Gaps sit at three depths: among the products, the ticket codes and the claim details. The
  // store has to take out the null entries and leave their neighbours, which gives the order
  // called whole below.
  const claim = { ticketCodes: [null, { code: 'TLV-1' }], claimDetails: [null] }
  const orderDetails = {
    ...ticket('a'),
    products: [null, { ...product, claim }],
  } as unknown as ShopOrderDetails
  const whole = {
    ...ticket('a'),
    products: [{ ...product, claim: { ...claim, ticketCodes: [{ code: 'TLV-1' }], claimDetails: [] } }],
  }

  // The persisted record has orderDetails but no usableOrders. afterRehydrate has to clean the
  // order and also enter it among the usable ones.
  const restored = Object.assign(new ProfileTransactionsStore(), { orderDetails })
  restored.afterRehydrate({ orderDetails })
  expect([restored.orderDetails, restored.usableOrders]).toEqual([whole, [whole]])

  const store = new ProfileTransactionsStore()
  answerAsBackend(orderDetails)
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(WAIT)
  expect(store.detailsOf('a')).toEqual(whole)
})

test.each([
  ['was called off', { ...orderWith({}), status: 'canceled' }],
  ['was refunded', { ...orderWith({}), paymentStatus: 'fully_refunded' }],
  ['is on a keycard', orderWith({ claimDetails: [{ __typename: 'KeyProductOrderDetail0' }] })],
  ['comes by post', orderWith(null)],
])('an older order that %s is asked for once', async (_, shopOrderDetails0) => {
  const store = new ProfileTransactionsStore()
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0 })
  store.setSelectedTransaction('a')
  // Running the timers to their end would bring out a second query if one were planned. None is,
  // as these orders have no codes to wait for and expectOrder was not called.
  await jest.runAllTimersAsync()
  expect(kavuQuery).toHaveBeenCalledTimes(1)
})

test('a failed refresh keeps the list, and says so to whoever has asked for it', async () => {
  const store = new ProfileTransactionsStore()
  jest
    .mocked(kavuQuery)
    .mockResolvedValueOnce({ shopOrders0: [order('a')] })
    .mockRejectedValue(new Error('no network'))
  await store.loadTransactionsGql()
  // The timers run beside the refresh, not after it: if the refresh waits on the fake clock,
  // awaiting it alone would never finish.
  await Promise.all([store.refreshTransactions(), jest.runAllTimersAsync()])

  expect(store).toMatchObject({
    transactions: [order('a')],
    refreshingTransactionsList: false,
    listQuestion: { hasFailed: true },
  })
  expect(showToast).toHaveBeenCalledTimes(1)
  // A plain load fails as well, but the count of toasts stays at one, since the message belongs to
  // the refresh that the guest has asked for.
  await quietly(() => store.loadTransactionsGql())
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('answers that come after a sign-out are dropped', async () => {
  const store = new ProfileTransactionsStore()
  // The list is asked for first, so it takes the first queued answer. Both answers are still under
  // way when clearUserData runs at 2500 ms.
  answerAfter(9000, { shopOrders0: [order('a')] })
  answerAfter(9000, { shopOrderDetails0: order('a') })
  store.loadTransactionsGql()
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(WAIT)
  store.clearUserData()
  await jest.runAllTimersAsync()

  // toEqual also fixes the set of persisted fields, so a further field with a value would fail
  // here until its state after a sign-out is stated.
  expect(store.getPersistedValues()).toEqual({
    transactionList: null,
    orderDetails: null,
    usableOrders: [],
    paidOrderIds: [],
  })
})
