/*
 * Shows a payment's page and takes the guest's decision from its form. A POST changes the state
 * first and then renders like a GET, so its answer already shows the outcome. The state lives in
 * the Payments passed in, where others holding the same records see it.
 */
import { htmlPage } from '../pages/pagesService'
import type { Service } from '../Service'
import type { Payment, Payments } from './Payments'

/**
 * The keys serve twice: some label the buttons, the others are states of a payment and are looked
 * up by them.
 */
const texts = {
  en: {
    title: 'Secure payment',
    pay: 'Pay now',
    payPending: 'Pay, confirmed 20 seconds later',
    decline: 'Try a card that is declined',
    cancel: 'Cancel',
    declined: 'Your bank declined the payment.',
    paid: 'Thank you. Your payment went through.',
    cancelled: 'The payment was cancelled.',
    ended: 'This offer has ended. You have paid nothing.',
  },
  de: {
    title: 'Sichere Zahlung',
    pay: 'Jetzt bezahlen',
    payPending: 'Bezahlen, 20 Sekunden später bestätigt',
    decline: 'Abgelehnte Karte ausprobieren',
    cancel: 'Abbrechen',
    declined: 'Deine Bank hat die Zahlung abgelehnt.',
    paid: 'Danke. Deine Zahlung ist durch.',
    cancelled: 'Die Zahlung wurde abgebrochen.',
    ended: 'Dieses Angebot ist vorbei. Du hast nichts bezahlt.',
  },
}

const decisions: Record<string, Payment['state']> = {
  pay: 'paid',
  payPending: 'pending',
  decline: 'declined',
  cancel: 'cancelled',
}

const PENDING_TIME = 20_000

function decide(payment: Payment, decision: string | null) {
  // A missing or unknown decision counts as cancelled, so a POST never leaves the payment open.
  payment.state = decisions[decision ?? ''] ?? 'cancelled'
  if (payment.state !== 'pending') return
  const confirm = () => {
    payment.state = 'paid'
  }
  // Without unref, the waiting timer would keep the process alive for up to 20 seconds.
  setTimeout(confirm, PENDING_TIME).unref()
}

/** The payment partner's page, /pay/<payment id>. */
export const createPayService = (payments: Payments): Service => ({
  async answer(request) {
    // Looking the payment up also ends it if its time is over, so the check for 'open' below
    // already turns late decisions away.
    const payment = payments.get(new URL(request.url).pathname.split('/')[2] ?? '')
    if (!payment) return new Response('Not found', { status: 404 })
    if (request.method === 'POST' && payment.state === 'open') {
      decide(payment, new URLSearchParams(await request.text()).get('decision'))
    }

    const text = texts[payment.language]
    // To the guest, a pending payment reads as paid; only the state tells them apart.
    const content =
      payment.state === 'open'
        ? `<form method="post">
             <button class="primary" name="decision" value="pay">${text.pay}</button>
             <button name="decision" value="payPending">${text.payPending}</button>
             <button name="decision" value="decline">${text.decline}</button>
             <button name="decision" value="cancel">${text.cancel}</button>
           </form>`
        : `<p>${text[payment.state === 'pending' ? 'paid' : payment.state]}</p>`
    return htmlPage(
      payment.language,
      `<h1>${text.title}</h1><p>${payment.currency} ${payment.amount.toFixed(2)}</p>${content}`,
    )
  },
})
