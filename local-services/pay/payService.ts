import { htmlPage } from '../pages/pagesService'
import type { Service } from '../Service'
import type { Payments } from './Payments'

const texts = {
  en: {
    title: 'Secure payment',
    pay: 'Pay now',
    decline: 'Try a card that is declined',
    cancel: 'Cancel',
    declined: 'Your bank declined the payment.',
    paid: 'Thank you. Your payment went through.',
    cancelled: 'The payment was cancelled.',
  },
  de: {
    title: 'Sichere Zahlung',
    pay: 'Jetzt bezahlen',
    decline: 'Abgelehnte Karte ausprobieren',
    cancel: 'Abbrechen',
    declined: 'Deine Bank hat die Zahlung abgelehnt.',
    paid: 'Danke. Deine Zahlung ist durch.',
    cancelled: 'Die Zahlung wurde abgebrochen.',
  },
}

/** The payment partner's page, /pay/<payment id>. */
export const createPayService = (payments: Payments): Service => ({
  async answer(request) {
    const payment = payments.get(new URL(request.url).pathname.split('/')[2] ?? '')
    if (!payment) return new Response('Not found', { status: 404 })
    if (request.method === 'POST' && payment.state === 'open') {
      const decision = new URLSearchParams(await request.text()).get('decision')
      payment.state = decision === 'pay' ? 'paid' : decision === 'decline' ? 'declined' : 'cancelled'
    }

    const text = texts[payment.language]
    const content =
      payment.state === 'open'
        ? `<form method="post">
             <button class="primary" name="decision" value="pay">${text.pay}</button>
             <button name="decision" value="decline">${text.decline}</button>
             <button name="decision" value="cancel">${text.cancel}</button>
           </form>`
        : `<p>${text[payment.state]}</p>`
    return htmlPage(
      payment.language,
      `<h1>${text.title}</h1><p>${payment.currency} ${payment.amount.toFixed(2)}</p>${content}`,
    )
  },
})
