/*
 * Turns the configurations of a basket into an order that is completed and paid from the start,
 * with its totals, codes and gift cards. Each configuration is matched to its product, priced with
 * the promo codes and tied to the guest it names; claimOf and detailsOf then build what the buyer
 * gets and reads. Nothing is stored here. Ids and codes are drawn at random, so a second call with
 * the same input gives other codes, and the result has to be kept rather than built again.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { isNonNullable } from 'common/base/guards'
import moment, { type Moment } from 'moment-timezone'
import { type Localized, text } from '../Localized'
import { valuesOf } from './attributes'
import { guestOf, keycardFor, needsKeycard } from './guests'
import { type Configuration, CURRENCY, priceOf, round, sum } from './prices'
import { daysOf, type Product, productWith } from './products'
import type { Giftcard, Guest } from './seedShop'

export type Order = ReturnType<typeof orderFor>

/**
 * The promo codes count in the order of the list, since each takes its share of what the earlier
 * discounts have left.
 */
interface OrderDetails {
  id: string
  guests: Guest[]
  promoCodes: string[]
  createdAt: Moment
}

export function orderFor(
  configurations: Configuration[],
  { id, guests, promoCodes, createdAt }: OrderDetails,
) {
  const shipping = shippingOf(configurations)
  // A receipt has no line for the parcel, so the first thing in it says why the total is higher.
  const firstPosted = configurations.find(({ upid }) => productWith(upid)?.shipping)
  const postage = `${CURRENCY} ${shipping.toFixed(2)}`
  const postageNote = detail('Text', {
    text: text(`Plus ${postage} shipping`, `Zuzüglich ${postage} Versand`),
  })
  // Filled from inside the flatMap below, so it is complete only once products has been built.
  const giftcards: Giftcard[] = []
  const products = configurations.flatMap(configuration => {
    const product = productWith(configuration.upid)
    // An unknown product drops out of the order without an error, and so out of the totals.
    if (!product) return []
    const { original, discount, addons } = priceOf(product, configuration, promoCodes)
    const guest = guestOf(configuration, guests)
    const days = daysOf(configuration.attributes)
    // The card is worth the price before discounts: one for CHF 100, bought with a code that takes
    // off 10, still holds 100.
    const giftcard = product.id === 'gift-card' ? newGiftcard(original) : undefined
    if (giftcard) giftcards.push(giftcard)
    return {
      id: randomUUID(),
      name: nameOf(product, configuration),
      description: product.shortDescription,
      status: 'completed',
      price: original,
      discount,
      currency: CURRENCY,
      serviceType: product.section,
      orderId: id,
      transactionId: `T-${id}`,
      purchaseTime: createdAt.format(),
      validity: days[0]
        ? { datetimeRange: { start: days[0].format(), end: days.at(-1)?.clone().endOf('day').format() } }
        : { timestamp: createdAt.format() },
      claim: product.shipping ? null : claimOf(product, configuration, guest, giftcard),
      productOrderDetails: [
        ...detailsOf(product, configuration, guest),
        ...addons.map(({ title }) => detail('Text', { text: title })),
        ...(configuration === firstPosted ? [postageNote] : []),
      ],
    }
  })
  // Shipping is added once and never discounted. An adult day pass at 82 with 16.40 off and a hat
  // at 59 with 7 for the parcel come to 148 in total and 131.60 paid.
  const totalPrice = round(sum(products.map(({ price }) => price)) + shipping)
  return {
    id,
    createdAt: createdAt.format(),
    status: 'completed',
    paymentStatus: 'paid',
    currency: CURRENCY,
    totalPrice,
    totalPaid: round(totalPrice - sum(products.map(({ discount }) => discount))),
    totalRefunded: 0,
    products,
    giftcards,
  }
}

/**
 * The upper bound of randomInt is exclusive, so both groups have exactly four digits. The code is
 * the formatted one without its blanks: TALV 1234 5678 becomes TALV12345678.
 */
function newGiftcard(amount: number): Giftcard {
  const codeFormatted = `TALV ${randomInt(1000, 10_000)} ${randomInt(1000, 10_000)}`
  return { id: randomUUID(), code: codeFormatted.replaceAll(' ', ''), codeFormatted, amount, amountSpent: 0 }
}

/** Everything comes in one parcel. */
export const shippingOf = (configurations: Configuration[]) =>
  Math.max(0, ...configurations.map(({ upid }) => productWith(upid)?.shipping ?? 0))

/** The product with all that was chosen for it; where there is nothing to choose, a word says nothing. */
export function nameOf({ title, common }: Product, { attributes }: Configuration): Localized {
  // A value without an id is passed over, otherwise it would match an attribute that nobody has
  // chosen yet.
  const choices = common.flatMap(attribute => {
    const options = valuesOf(attribute)
    const chosen = options.find(({ id }) => id && id === attributes[attribute.attributeId])?.title
    return chosen && options.length > 1 ? [chosen] : []
  })
  return listed([title, ...choices])
}

const listed = (words: Localized[]) =>
  text(words.map(({ en }) => en).join(', '), words.map(({ de }) => de).join(', '))

/** A pass goes onto the guest's keycard, or there is a code for a new one. Everything else comes with a ticket. */
function claimOf(product: Product, configuration: Configuration, guest?: Guest, giftcard?: Giftcard) {
  const keycard = keycardFor(product, guest)
  const holder = guest && { ...guest, dateOfBirth: guest.dateOfBirth?.slice(0, 10), keycard }
  // Twelve digits without a leading zero. ITF encodes digits in pairs, so their number has to stay
  // even.
  const number = `${randomInt(10 ** 11, 10 ** 12)}`
  // One guest may hold several codes. Without a guest, the app itself names the product.
  const words = [
    guest && nameOf(product, configuration),
    periodOf(configuration),
    // Whoever gets the card types its code in.
    giftcard && text(giftcard.codeFormatted, giftcard.codeFormatted),
  ].filter(isNonNullable)
  const title = listed(words)
  const ticket = {
    type: 'qrcode',
    format: 'QR',
    code: giftcard?.code ?? `TLV-${number}`,
    guest: holder,
    codeInfo: words.length > 0 ? { title } : null,
  }
  const newKeycard = {
    type: 'barcode',
    format: 'ITF',
    code: number,
    guest: holder,
    codeInfo: { title, text: pickUp },
  }
  // There are three outcomes. A product that needs no keycard gets a ticket, a guest without a
  // card gets a code to collect one, and for a guest with a card both lists stay empty and the
  // claim details name the key.
  const isTicket = !needsKeycard(product)
  return {
    ticketCodes: isTicket ? [ticket] : [],
    collectionCodes: isTicket || keycard ? [] : [newKeycard],
    claimDetails: [
      guest && detail('Name', { title: guest.title, name: `${guest.firstName} ${guest.lastName}` }),
      keycard && detail('Key', { keys: [keycard] }),
      isTicket && detail('Ticket', { tickets: [number] }),
    ].filter(Boolean),
  }
}

const pickUp = text(
  'Scan this code at the machine of any valley station to get your keycard.',
  'Scanne diesen Code am Automaten einer Talstation, dann kommt deine Keycard.',
)

/**
 * The set merges equal days, so a pass that begins and ends on the same day shows it once. Without
 * days the result is undefined, which claimOf filters out.
 */
function periodOf({ attributes }: Configuration) {
  const days = new Set(daysOf(attributes).map(day => day.format('DD.MM.YYYY')))
  if (days.size === 0) return undefined
  const period = [[...days].join(' - '), attributes.time].filter(Boolean).join(', ')
  return text(period, period)
}

/**
 * The two type names differ in their first letter only: DateRange gives
 * DateRangeProductOrderDetail0 and dateRangeProductOrderDetail0.
 */
const detail = (kind: string, fields: object) => ({
  __typename: `${kind}ProductOrderDetail0`,
  _type: `${kind[0]?.toLowerCase()}${kind.slice(1)}ProductOrderDetail0`,
  ...fields,
})

function detailsOf(product: Product, { attributes }: Configuration, guest?: Guest) {
  const keycard = keycardFor(product, guest)
  const [first, last] = daysOf(attributes)
  // The time is read as a duration from midnight. The clone is needed because add changes a moment
  // in place, and first is still formatted below.
  const time = attributes.time ? first?.clone().add(moment.duration(`${attributes.time}`)) : undefined
  return [
    guest && detail('Name', { title: guest.title, name: `${guest.firstName} ${guest.lastName}` }),
    last && detail('DateRange', { from: first?.format(), to: last.format() }),
    first && !last && !time && detail('Date', { date: first.format() }),
    time && detail('Time', { time: time.format() }),
    attributes.height && detail('Text', { text: `${attributes.height} cm` }),
    keycard && detail('Key', { keys: [keycard] }),
    // Says where to be, and when.
    product.section === 'activities' && detail('Text', { text: product.description }),
  ].filter(Boolean)
}
