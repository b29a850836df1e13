/*
 * Builds the data that the shop starts with: a store that makes a customer for each user, and a
 * list of gift cards kept outside the customers. The guest account gets a regular customer with a
 * cart, orders and credit, other users an empty one. The regular customer's dates are reckoned
 * from the current day and moved away from times without lifts, so the last stay lies in the past
 * and the next one ahead. Small builders make configurations, which fill the cart directly and
 * become orders through orderFor.
 */
import { randomUUID } from 'node:crypto'
import { localNow, localTime } from '../../localTime'
import { GUEST_ID } from '../accounts/seedAccounts'
import { type Localized, text } from '../Localized'
import { seasonAt } from '../live/statuses'
import { PerUser } from '../PerUser'
import { type Order, orderFor } from './orders'
import type { Configuration } from './prices'
import { ridesBeforeSunrise } from './sunrise'

/** Somebody for whom the user buys. */
export interface Guest {
  /**
   * Configurations name a guest by this id in their personId, so the two must match.
   */
  id: string
  title: string | null
  firstName: string | null
  lastName: string | null
  dateOfBirth: string | null
  additionalData: { id: string; value?: string | null; displayName?: string | null }[]
}

export interface Line {
  id: string
  configuration: Configuration
}

export interface Address {
  id: string
  title?: string | null
  firstName: string
  lastName: string
  addressLines: string[]
  postalCode: string
  city: string
  countryCode: string
  phone: string
  company: string
  isDefault: boolean
}

/** A payment at the partner's page, and the order that comes of it. */
interface Purchase {
  paymentId: string
  lines: Line[]
  order: Order
}

export interface Giftcard {
  id: string
  code: string
  codeFormatted: string
  amount: number
  /**
   * Counted within amount, not taken off it: the card 'new' has 200 − 45 = 155 left.
   */
  amountSpent: number
}

/**
 * In the seed the type goes with one optional field: GIFTCARD with giftcardLast4, REFUND and
 * PAYMENT with orderNumber, OTHER with message. The compiler does not enforce this. Amounts are
 * signed, so the seeded ones add up to 100 + 42 + 10 − 25 = 127.
 */
interface CreditMovement {
  id: string
  type: 'GIFTCARD' | 'REFUND' | 'PAYMENT' | 'OTHER'
  amount: number
  dateCreated: string
  message?: Localized
  giftcardLast4?: string
  orderNumber?: string
}

export interface Customer {
  cartId: string
  lines: Line[]
  promoCodes: string[]
  guests: Guest[]
  addresses: Address[]
  creditCards: {
    id: string
    last4: string
    brand: string
    expYear: number
    expMonth: number
    default: boolean
  }[]
  purchases: Purchase[]
  /** The newest first. */
  orders: Order[]
  credit: CreditMovement[]
}

/**
 * A function and not a constant, so that customers get arrays and a cart id of their own; with a
 * shared object, lines added for one user would show up for another.
 */
const newCustomer = (): Customer => ({
  cartId: randomUUID(),
  lines: [],
  promoCodes: [],
  guests: [],
  addresses: [],
  creditCards: [],
  purchases: [],
  orders: [],
  credit: [],
})

/**
 * The fixed offset is that of winter time, which still holds in Central Europe in mid-March.
 * Without a keycard the list stays empty, instead of holding an entry with no value.
 */
const guest = (
  id: string,
  title: string,
  firstName: string,
  yearOfBirth: number,
  keycard?: string,
): Guest => ({
  id,
  title,
  firstName,
  lastName: 'Sundal',
  dateOfBirth: `${yearOfBirth}-03-14T00:00:00+01:00`,
  additionalData: keycard ? [{ id: 'keycard', value: keycard, displayName: keycard }] : [],
})

const configuration = (
  catalogId: string,
  productId: string,
  attributes: object,
  addons: Record<string, boolean> = {},
): Configuration => ({
  upid: { catalogId, productId, subsetId: 'standard' },
  attributes: { ...attributes },
  addons,
})

/** Has been here before: the guest that trials sign in as. */
function regularCustomer(): Customer {
  const now = localNow()
  // Moment objects change in place, hence the clone: without it, each call would shift now for the
  // next one. Negative numbers give days in the past.
  const day = (days: number) => now.clone().startOf('day').add(days, 'days').format()
  // The second guest is born nine years before the current year, so he is 8 until 14 March and 9
  // from then on, a child whenever the seed runs.
  const guests = [
    guest('mira', 'mrs', 'Mira', 1988, '01-1614 7133 4051'),
    guest('lio', 'mr', 'Lio', now.year() - 9),
  ]
  // Both ends count as days: from 9 to 11 makes 11 − 9 + 1 = 3.
  const pass = (personId: string, category: string, from: number, to: number) =>
    configuration('tickets', 'mountain-pass', {
      ticketTypeId: 'valley',
      dates: [day(from), day(to)],
      numberOfDays: to - from + 1,
      category,
      personId,
    })
  /** Going on or back from the start, the first of three days on which lifts run. */
  const stayFrom = (start: number, step: 1 | -1): number =>
    [start, start + 2].some(days => seasonAt(localTime(day(days))) === 'between')
      ? stayFrom(start + step, step)
      : start
  // If day 9 or day 11 falls between the seasons, days 10 and 12 are tried next, and so on until
  // neither does.
  const arrival = stayFrom(9, 1)
  // Searches backwards, so the stay ends 40 days ago at the latest.
  const lastArrival = stayFrom(-42, -1)
  const lastOrder = lastArrival - 3
  // The rides depend on the date, so the time is looked up for the very day that is booked, the
  // second of the stay.
  const sunrise = configuration(
    'tickets',
    'sunrise',
    {
      startDate: day(lastArrival + 1),
      time: ridesBeforeSunrise(localTime(day(lastArrival + 1)))[0],
      category: 'adult',
    },
    { breakfast: true },
  )
  const rental = configuration('activities', 'rental', {
    startDate: day(lastArrival + 2),
    category: 'child',
    personId: 'lio',
    height: '134',
    level: 'advanced',
    helmet: 'yes',
  })
  // The details are spread last and win over what orderFor works out. daysAgo counts backwards as
  // a positive number, which is why lastOrder is negated for it.
  const order = (
    id: string,
    daysAgo: number,
    configurations: Configuration[],
    details: Partial<Order> = {},
  ) => ({
    ...orderFor(configurations, {
      id,
      guests,
      promoCodes: [],
      createdAt: now.clone().subtract(daysAgo, 'days'),
    }),
    ...details,
  })
  // Made ahead of the list because its entry there reads it twice: totalPaid becomes
  // totalRefunded, and the products are copied with a new status.
  const canceled = order('20388', 300, [
    configuration('tickets', 'track-pass', { duration: 'week', category: 'adult' }),
  ])
  // The empty customer is spread first and supplies the cart id, promo codes and purchases; spread
  // last, it would wipe the rest.
  return {
    ...newCustomer(),
    guests,
    lines: [
      { id: 'mira-pass', configuration: pass('mira', 'adult', arrival, arrival + 2) },
      { id: 'lio-pass', configuration: pass('lio', 'child', arrival, arrival + 2) },
    ],
    addresses: [
      {
        id: 'home',
        title: 'mrs',
        firstName: 'Mira',
        lastName: 'Sundal',
        addressLines: ['Seeweg 4'],
        postalCode: '8099',
        city: 'Seldorf',
        countryCode: 'CH',
        phone: '+41 00 000 21 07',
        company: '',
        isDefault: true,
      },
    ],
    creditCards: [
      { id: 'visa', last4: '4242', brand: 'VISA', expYear: now.year() + 2, expMonth: 8, default: true },
      {
        id: 'master-card',
        last4: '1881',
        brand: 'MASTER_CARD',
        expYear: now.year() - 1,
        expMonth: 4,
        default: false,
      },
    ],
    orders: [
      order('20455', 0, [configuration('goods', 'hat', { color: 'lake', category: 'large' })], {
        status: 'processing',
        paymentStatus: 'processing',
      }),
      order('20431', -lastOrder, [
        pass('mira', 'adult', lastArrival, lastArrival + 2),
        pass('lio', 'child', lastArrival, lastArrival + 2),
        sunrise,
        rental,
      ]),
      {
        ...canceled,
        status: 'canceled',
        paymentStatus: 'fully_refunded',
        totalRefunded: canceled.totalPaid,
        products: canceled.products.map(product => ({ ...product, status: 'canceled', claim: null })),
      },
    ],
    credit: [
      { id: '4', type: 'PAYMENT', amount: -25, dateCreated: day(lastOrder), orderNumber: '20431' },
      {
        id: '3',
        type: 'OTHER',
        amount: 10,
        dateCreated: day(lastOrder - 15),
        message: text('For the closed lift', 'Für den geschlossenen Lift'),
      },
      { id: '2', type: 'REFUND', amount: 42, dateCreated: day(-298), orderNumber: '20388' },
      { id: '1', type: 'GIFTCARD', amount: 100, dateCreated: day(-310), giftcardLast4: '7F3K' },
    ],
  }
}

/**
 * The card 'spent' matches the GIFTCARD movement of the regular customer: the same last four
 * characters and the same 100, all of it used up.
 */
export const seedShop = () => ({
  customers: new PerUser<Customer>(userId => (userId === GUEST_ID ? regularCustomer() : newCustomer())),
  giftcards: [
    { id: 'spent', code: 'TALV20417F3K', codeFormatted: 'TALV 2041 7F3K', amount: 100, amountSpent: 100 },
    { id: 'new', code: 'TALV2042QM8D', codeFormatted: 'TALV 2042 QM8D', amount: 200, amountSpent: 45 },
  ] as Giftcard[],
})
