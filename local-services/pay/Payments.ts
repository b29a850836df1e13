import { randomUUID } from 'node:crypto'

export interface Payment {
  id: string
  amount: number
  currency: string
  language: 'en' | 'de'
  /** "pending": the guest has paid, but the shop does not know yet. */
  state: 'open' | 'pending' | 'paid' | 'declined' | 'cancelled'
}

/** The payment partner's records: the shop opens a payment, the guest decides on its page, the shop asks what came of it. */
export class Payments {
  private payments = new Map<string, Payment>()

  open(order: Pick<Payment, 'amount' | 'currency' | 'language'>) {
    const payment: Payment = { ...order, id: randomUUID(), state: 'open' }
    this.payments.set(payment.id, payment)
    return payment
  }

  get(id: string) {
    return this.payments.get(id)
  }
}
