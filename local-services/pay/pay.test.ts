/*
 * Plays the guest at the payment page: opens payments directly in the records, sends decisions as
 * the form would, and checks both the text shown and the state kept.
 */
import { localNow } from '../localTime'
import { Payments } from './Payments'
import { createPayService } from './payService'

/**
 * The service gets these same records, so the tests can read the state behind the page.
 */
const payments = new Payments()
const { answer } = createPayService(payments)
const press = (id: string, decision: string) =>
  answer(
    new Request(`http://localhost/pay/${id}`, { method: 'POST', body: new URLSearchParams({ decision }) }),
  )

test.each([
  ['pay', 'paid', 'Danke. Deine Zahlung ist durch.'],
  ['payPending', 'pending', 'Danke. Deine Zahlung ist durch.'],
  ['decline', 'declined', 'Deine Bank hat die Zahlung abgelehnt.'],
  ['cancel', 'cancelled', 'Die Zahlung wurde abgebrochen.'],
])('who presses %s has %s, and cannot decide again', async (decision, state, text) => {
  const payment = payments.open({ amount: 75.5, currency: 'CHF', language: 'de' })
  const page = await (await answer(new Request(`http://localhost/pay/${payment.id}`))).text()
  expect(page).toContain('CHF 75.50')

  expect(await (await press(payment.id, decision)).text()).toContain(text)
  // The second decision differs from the first, so the state would change if it counted.
  await press(payment.id, decision === 'pay' ? 'cancel' : 'pay')
  expect(payments.get(payment.id)?.state).toBe(state)
})

// The first row's endsAt is taken while the table is built, so it has been reached by the time the
// test presses.
test.each([
  [
    'whose offer ends while its page is open',
    { amount: 12, endsAt: localNow() },
    'ended',
    'You have paid nothing',
  ],
  ['of nothing', { amount: 0 }, 'paid', 'Thank you'],
])('a payment %s cannot be made', async (_, order, state, text) => {
  const payment = payments.open({ ...order, currency: 'CHF', language: 'en' })
  expect(await (await press(payment.id, 'pay')).text()).toContain(text)
  expect(payments.get(payment.id)?.state).toBe(state)
})
