import { randomUUID } from 'node:crypto'
import type { Moment } from 'moment-timezone'
import { localNow } from '../localTime'

export interface Payment {
  id: string
  amount: number
  currency: string
  language: 'en' | 'de'
  /** From then on nobody can pay it any more. */
  endsAt?: Moment
  /** "pending": the guest has paid, but the shop does not know yet. */
  state: 'open' | 'pending' | 'paid' | 'declined' | 'cancelled' | 'ended'
}

/** The payment partner's records: the shop opens a payment, the guest decides on its page, the shop asks what came of it. */
export class Payments {
  private payments = new Map<string, Payment>()

  /** Where there is nothing to pay, the guest has nothing to decide. */
  open(order: Omit<Payment, 'id' | 'state'>) {
    const payment: Payment = { ...order, id: randomUUID(), state: order.amount > 0 ? 'open' : 'paid' }
    this.payments.set(payment.id, payment)
    return payment
  }

  get(id: string) {
    const payment = this.payments.get(id)
    if (payment?.state === 'open' && payment.endsAt?.isSameOrBefore(localNow())) payment.state = 'ended'
    return payment
  }
}
