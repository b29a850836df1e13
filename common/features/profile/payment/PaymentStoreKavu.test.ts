/*
 * Checks which payment type the store selects when it loads two offers in a row.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import { PaymentStoreKavu } from './PaymentStoreKavu'

jest.mock('common/backend/kavuQuery', () => ({ kavuQuery: jest.fn() }))

const offer = (...types: string[]) =>
  jest
    .mocked(kavuQuery)
    .mockResolvedValue({ paymentMethods: { paymentMethodTypes: types.map(type => ({ id: type, type })) } })

test.each([
  [['TWINT', 'CREDIT_CARD'], 'CREDIT_CARD', 'INVOICE'],
  [['TWINT', 'PAYPAL'], 'TWINT', 'TWINT'],
  [[], null, 'INVOICE'],
])('of %j the choice is %s, and once only INVOICE and TWINT are offered %s', async (types, first, later) => {
  // One store serves both loads, so the second offer meets the first choice: TWINT is still
  // offered and stays, while CREDIT_CARD is gone and gives way to INVOICE, the first.
  const store = new PaymentStoreKavu()
  offer(...types)
  await store.load()
  expect(store.selectedPaymentMethodTypeId).toBe(first)
  offer('INVOICE', 'TWINT')
  await store.load()
  expect(store.selectedPaymentMethodTypeId).toBe(later)
})
