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
  expect([store.subtotal, store.total]).toEqual([0, 0])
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

test('an order counts as just paid until its tickets are here', async () => {
  const store = new ProfileTransactionsStore()
  store.expectOrder('a')
  jest.mocked(kavuQuery).mockRejectedValueOnce(new Error('no network'))
  jest.mocked(kavuQuery).mockResolvedValue({ shopOrderDetails0: order('a') })
  store.setSelectedTransaction('a')
  await jest.runAllTimersAsync()
  expect(store.paidOrderId).toBe('a')
  store.loadTransactionByOrderIdGql()
  await jest.runAllTimersAsync()
  expect([store.detailsOf('a'), store.paidOrderId]).toEqual([order('a'), null])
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
    hasListLoadFailed: true,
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

  expect(store.getPersistedValues()).toEqual({ transactionList: null, orderDetails: null })
})
