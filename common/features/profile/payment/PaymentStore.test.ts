/*
 * Runs the payment store against a mocked backend, from loading and selecting cards to removing
 * them and signing out, and checks the expiry rule as well. The store tests begin with
 * `loadedStore`, which leaves three cards in the store, and then change what the backend answers.
 */
import { Refusal } from 'common/backend/dataOrFailure'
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

/**
 * The backend's brand doubles as the id, so the card removed below as JCB is the third one, whose
 * brand the app does not know.
 */
const cards = ['MASTER_CARD', 'UNKNOWN', 'JCB'].map(brand => ({ id: brand, brand, last4: '4242' }))
const lose = () => {
  throw new Error('no network')
}
const refuse = () => {
  throw new Refusal('No')
}
/**
 * Runs the timers alongside the action. Awaiting the action first would hang as soon as it waits
 * for a fake timer.
 */
const finish = (action: Promise<void>) => Promise.all([action, jest.runAllTimersAsync()])

async function loadedStore() {
  // Also drops the answers that the previous test gave the mocks, so it must come before the new
  // one is set.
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

  // A chosen type takes the place of the card that was selected by default.
  store.selectedPaymentMethodType = 'TWINT'
  expect(store.selectedPaymentMethod).toBeUndefined()
})

// The columns are the mutation's result, the list loaded afterwards (null if that fails too) and
// the expected message. A lost answer is settled by the list: without the card the removal counts
// as done, with it as failed. A refusal is certain even without a list. Only when both get lost is
// the outcome unknown.
test.each([
  ['is answered', () => ({ creditCards: cards.slice(0, 2) }), cards, null],
  ['got lost, but was made', lose, cards.slice(0, 2), null],
  ['got lost', lose, cards, /^Your card could not be removed/],
  ['was refused, while the list got lost', refuse, null, /^Your card could not be removed/],
  ['got lost, like the list after it', lose, null, /^We cannot tell/],
])('a removal that %s tells what the backend has said', async (_, removal, list, message) => {
  const store = await loadedStore()
  jest.mocked(kavuMutate).mockImplementation(async () => removal())
  jest.mocked(kavuQuery).mockImplementation(async () => (list ? { creditCards: list } : lose()))
  await finish(store.removePaymentMethod({ id: 'JCB' } as PaymentMethod))

  expect([store.paymentMethods?.length, store.isRemoving]).toEqual([message ? 3 : 2, false])
  expect(jest.mocked(showToast).mock.calls.map(([{ text }]) => text)).toEqual(
    message ? [expect.stringMatching(message)] : [],
  )
})

// The refresh begins before the sign-out and answers after it, and must not bring the cards back.
test('a sign-out drops the cards, also those on their way', async () => {
  const store = await loadedStore()
  const refresh = store.refreshPaymentMethods()
  store.clearUserData()
  await finish(refresh)

  expect(store.paymentMethods).toBeNull()
})

// For 3/2026 the month from moment is 2, as it counts from zero; 2 + 1 gives 3, and 3 < 3 is
// false, so the card is still good.
test.each([
  [2026, 3, false],
  [2026, 2, true],
  [2027, 1, false],
  [2025, 12, true],
])('on the last day of March 2026 a card of %i/%i has expired: %s', (expiryYear, expiryMonth, isExpired) => {
  expect(isPaymentMethodExpired({ expiryYear, expiryMonth }, momentTz('2026-03-31T23:30'))).toBe(isExpired)
})
