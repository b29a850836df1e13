import { kavuQuery } from 'common/backend/kavuQuery'
import { quietly } from 'common/base/quietly'
import { showToast } from 'common/platform/messages/toast'
import { ProfileTransactionsStore } from './ProfileTransactionsStore'
import type { ShopOrderDetails } from './ShopOrder'

jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')

const WAIT = 2500
const order = (id: string) => ({ id }) as ShopOrderDetails
const orderWith = (claim: object | null) =>
  ({ id: 'a', status: 'completed', paymentStatus: 'paid', products: [{ claim }] }) as ShopOrderDetails
const answerAfter = (time: number, answer: object) =>
  jest
    .mocked(kavuQuery)
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, time, answer)))

beforeEach(() => {
  jest.resetAllMocks()
  jest.useFakeTimers()
})

test('a slow answer for the order before never shows as the selected one', async () => {
  const store = new ProfileTransactionsStore()
  answerAfter(9000, { shopOrderDetails0: order('a') })
  answerAfter(10, { shopOrderDetails0: order('b') })
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(WAIT)
  store.setSelectedTransaction('b')
  await jest.advanceTimersByTimeAsync(WAIT - 1)
  expect(kavuQuery).toHaveBeenCalledTimes(1)
  await jest.runAllTimersAsync()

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
  expect(store.detailsOf(id)).toEqual(shown)
  await jest.runAllTimersAsync()

  expect(store.detailsOf(id)).toEqual(shown)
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
  expect([store.detailsOf('a'), store.paidOrderId]).toEqual([early?.shopOrderDetails0 ?? undefined, 'a'])

  const issued = orderWith({ ticketCodes: [{ code: 'TLV-1' }] })
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0: issued })
  await jest.advanceTimersByTimeAsync(20 * WAIT)
  expect([store.detailsOf('a'), store.paidOrderId]).toEqual([issued, null])
  const { length } = jest.mocked(kavuQuery).mock.calls
  await jest.runAllTimersAsync()
  expect(kavuQuery).toHaveBeenCalledTimes(length)
})

test.each([
  ['no details', null, 1],
  ['no codes', orderWith({}), 1],
  ['the ticket of another order', orderWith({ ticketCodes: [{ code: 'TLV-2' }] }), 0],
])('a phone with %s asks at its start for the order that was just paid', async (_, orderDetails, times) => {
  const store = new ProfileTransactionsStore()
  Object.assign(store, { orderDetails, paidOrderId: 'a' })
  jest.mocked(kavuQuery).mockResolvedValue({})
  store.afterRehydrate()
  await jest.advanceTimersByTimeAsync(WAIT)
  expect(kavuQuery).toHaveBeenCalledTimes(times)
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
  await Promise.all([store.refreshTransactions(), jest.runAllTimersAsync()])

  expect(store).toMatchObject({
    transactions: [order('a')],
    refreshingTransactionsList: false,
    listQuestion: { hasFailed: true },
  })
  expect(showToast).toHaveBeenCalledTimes(1)
  await quietly(() => store.loadTransactionsGql())
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('answers that come after a sign-out are dropped', async () => {
  const store = new ProfileTransactionsStore()
  answerAfter(9000, { shopOrders0: [order('a')] })
  answerAfter(9000, { shopOrderDetails0: order('a') })
  store.loadTransactionsGql()
  store.setSelectedTransaction('a')
  await jest.advanceTimersByTimeAsync(WAIT)
  store.clearUserData()
  await jest.runAllTimersAsync()

  expect(store.getPersistedValues()).toEqual({
    transactionList: null,
    orderDetails: null,
    paidOrderId: null,
  })
})
