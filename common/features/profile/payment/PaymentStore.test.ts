import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import { momentTz } from 'common/base/dateTime/momentTz'
import { showToast } from 'common/platform/messages/toast'
import { isPaymentMethodExpired, type PaymentMethod } from './PaymentMethod'
import { PaymentStore } from './PaymentStore'

jest.mock('common/backend/kavuMutate', () => ({ kavuMutate: jest.fn() }))
jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))
jest.mock('common/platform/messages/toast', () => ({ showToast: jest.fn() }))
jest.mock('common/base/logger')

const cards = ['MASTER_CARD', 'UNKNOWN', 'JCB'].map(brand => ({ id: brand, brand, last4: '4242' }))
const finish = (action: Promise<void>) => Promise.all([action, jest.runAllTimersAsync()])

async function loadedStore() {
  jest.resetAllMocks()
  jest.useFakeTimers()
  jest.mocked(kavuQuery).mockResolvedValue({ creditCards: cards })
  const store = new PaymentStore('SWELL', { supportedCreditCardBrands: [], supportedPaymentTypes: [] })
  await finish(store.loadPaymentMethods())
  return store
}

test("cards get the app's brands, and the first is selected until a type is", async () => {
  const store = await loadedStore()
  expect(store.paymentMethods?.map(({ brand }) => brand)).toEqual(['MASTERCARD', 'VISA', undefined])
  expect(store.selectedPaymentMethodSummary).toBe('···· 4242')

  store.selectedPaymentMethodType = 'TWINT'
  expect(store.selectedPaymentMethod).toBeUndefined()
})

test('a removal takes the list of the backend; one of an unknown card sends nothing', async () => {
  const store = await loadedStore()
  jest.mocked(kavuMutate).mockResolvedValue({ creditCards: cards.slice(0, 1) })
  await finish(store.removePaymentMethod({ id: 'JCB' } as PaymentMethod))
  await finish(store.removePaymentMethod({ id: 'JCB' } as PaymentMethod))

  expect(store).toMatchObject({ paymentMethods: [{ id: 'MASTER_CARD' }], isRemoving: false })
  expect(kavuMutate).toHaveBeenCalledTimes(1)
  expect(showToast).toHaveBeenCalledTimes(1)
})

test('a sign-out drops the cards, also those on their way', async () => {
  const store = await loadedStore()
  const refresh = store.refreshPaymentMethods()
  store.clearUserData()
  await finish(refresh)

  expect(store.paymentMethods).toBeNull()
})

test.each([
  [2026, 3, false],
  [2026, 2, true],
  [2027, 1, false],
  [2025, 12, true],
])('on the last day of March 2026 a card of %i/%i has expired: %s', (expiryYear, expiryMonth, isExpired) => {
  expect(isPaymentMethodExpired({ expiryYear, expiryMonth }, momentTz('2026-03-31T23:30'))).toBe(isExpired)
})
