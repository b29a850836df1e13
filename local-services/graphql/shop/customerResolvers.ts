/*
 * Answers the shop's queries and changes for the signed-in customer, from guests and cart to
 * payment, orders and addresses. Nearly everything goes through customerOf, which first turns
 * payments that went through into orders, so no separate step has to report a payment.
 * Configurations are validated before they enter the cart and again before paying, because guests
 * and their ages can change in between. A payment keeps the cart lines and the finished order
 * together as a purchase until it is paid. Customer data is changed in place and lasts as long as
 * the context's data does.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { localNow, localTime } from '../../localTime'
import { type Context, type Resolvers, refusal, signedInUserId } from '../Context'
import { text } from '../Localized'
import { byId } from '../records'
import { cartOf, endOfSaleOf, payableLines } from './cart'
import { agesFor } from './guests'
import { orderFor } from './orders'
import { type Configuration, CURRENCY, promoCodes, sum } from './prices'
import { productWith } from './products'
import type { Address, Customer, Guest, Line } from './seedShop'
import { failuresOf, keycardFailures, validate } from './validation'

interface Input<Value> {
  input: Value
}
/**
 * The cart item's id matters only for updates, where it names the line to replace.
 */
type ConfigurationInput = Configuration & { cartItemId?: string | null }

const paymentMethods = [
  ['card', 'CREDIT_CARD', text('Credit card', 'Kreditkarte')],
  ['twint', 'TWINT', 'TWINT'],
  ['post-finance', 'POST_FINANCE', 'PostFinance'],
  ['paypal', 'PAYPAL', 'PayPal'],
  ['invoice', 'INVOICE', text('Invoice', 'Rechnung')],
] as const

export const customerResolvers: Resolvers = {
  Query: {
    cart: (_source, _args, context) => cartOf(customerOf(context)),
    shopParties0: (_source, _args, context) => customerOf(context).guests,
    shopGetGeneralTermsAndConditionsForCart0: () => [
      {
        label: text('Terms of the shop', 'Bedingungen des Shops'),
        link: text('/pages/en/shop-terms', '/pages/de/shop-terms'),
      },
      {
        label: text('Terms of use', 'Nutzungsbedingungen'),
        link: text('/pages/en/terms', '/pages/de/terms'),
      },
    ],
    paymentMethods: () => ({
      paymentMethodTypes: paymentMethods.map(([id, type, displayName]) => ({ id, type, displayName })),
    }),
    creditCards: (_source, _args, context) => creditCards(customerOf(context)),
    shopGetAddresses: (_source, _args, context) => customerOf(context).addresses,
    shopGetCountries: () => ['CH', 'LI', 'DE', 'AT', 'IT', 'FR', 'NL', 'BE', 'GB'],
    shopGetAddressTitles: () => ['mr', 'mrs'],
    shopHasCompletedWebviewPurchase0: (
      _source,
      {
        supplierVerificationData: { supplierVerificationData },
      }: { supplierVerificationData: VerificationData },
      context,
    ) => {
      // Reading the customer comes first, since that is what moves a paid purchase into the
      // orders.
      const { purchases, orders } = customerOf(context)
      const purchase = purchases.find(({ paymentId }) => paymentId === supplierVerificationData)
      if (purchase && orders.includes(purchase.order)) return { completed: true, orderId: purchase.order.id }
      // Null means that the outcome is still unknown, while open or pending. Any other state, or
      // an unknown payment, counts as not completed.
      const state = context.payments.get(purchase?.paymentId ?? '')?.state
      return state === 'open' || state === 'pending' ? null : { completed: false }
    },
    shopOrders0: (_source, _args, context) => customerOf(context).orders,
    shopOrderDetails0: (_source, { input }: Input<{ orderId: string }>, context) =>
      byId(customerOf(context).orders, input.orderId),
    shopGetGitfcard: (_source, { giftcardCode }: { giftcardCode: string }, { data }) => {
      // Spaces and dashes are ignored, as is the case: 'ab12-cd34' is looked up as 'AB12CD34'.
      const code = giftcardCode.replace(/\W/g, '').toUpperCase()
      const giftcard = data.shop.giftcards.find(giftcard => giftcard.code === code)
      if (!giftcard) return null
      const balance = giftcard.amount - giftcard.amountSpent
      return { ...giftcard, balance, currency: CURRENCY, disabled: false, redeemed: balance === 0 }
    },
    balance: (_source, _args, context) => sum(customerOf(context).credit.map(({ amount }) => amount)),
    shopGetUserAccountCreditTransactions: (
      _source,
      { limit, page }: { limit: number; page: number },
      context,
    ) => {
      const { credit } = customerOf(context)
      // Pages count from 1. With 23 movements and a limit of 10 there are 3 pages, and page 3
      // takes positions 20 up to 30, which yields the last 3.
      return {
        limit,
        page,
        numPages: Math.ceil(credit.length / limit),
        count: credit.length,
        results: credit
          .slice((page - 1) * limit, page * limit)
          .map(movement => ({ ...movement, number: movement.id, currency: CURRENCY })),
      }
    },
  },

  Mutation: {
    addToParty: (_source, { input }: Input<Guest>, context) => {
      if (!input.firstName?.trim()) throw refusal(context, 'The name is missing', 'Der Name fehlt')
      // The new id comes after the input, so an id sent along is overridden.
      const guest = { ...input, id: randomUUID() }
      customerOf(context).guests.push(guest)
      return guest
    },
    updateParty: (_source, { input }: Input<Guest>, context) => {
      const customer = customerOf(context)
      const guest = byId(customer.guests, input.id)
      if (!guest) return null
      // The guest is changed in place. Cart lines refer to the guest by id, so they see the new
      // details without being touched.
      Object.assign(guest, input)
      // What is in the cart costs what it does at the right age.
      for (const { configuration } of customer.lines) {
        const product = productWith(configuration.upid)
        if (!product || configuration.attributes.personId !== guest.id) continue
        // The age category is stored in the configuration and would otherwise stay that of the old
        // age. If no category fits, the previous one is left.
        const { own } = agesFor(product, configuration, guest)
        if (own) configuration.attributes.category = own.id
      }
      return guest
    },
    validateParty: (_source, { input }: Input<Guest>) => ({ validationResults: keycardFailures(input) }),

    shopValidateProductConfigurations: (_source, { input }: Input<ConfigurationInput[]>, context) => ({
      validationResults: resultsFor(input, customerOf(context)),
    }),
    shopAddToCart: (_source, { input }: Input<ConfigurationInput[]>, context) => {
      const customer = customerOf(context)
      // All configurations are checked before any is added, so one that fails keeps the whole
      // batch out.
      refuseInvalid(input, context)
      customer.lines.push(...input.map(configuration => ({ id: randomUUID(), configuration })))
      return cartOf(customer)
    },
    shopUpdateCart: (_source, { input }: Input<ConfigurationInput[]>, context) => {
      const customer = customerOf(context)
      refuseInvalid(input, context)
      // Lines keep their place and id, but the configuration is replaced as a whole. An edited
      // line is a new object and no longer counts as part of a payment begun before, because
      // purchases are matched by the line objects.
      customer.lines = customer.lines.map(line => {
        const configuration = input.find(({ cartItemId }) => cartItemId === line.id)
        return configuration ? { ...line, configuration } : line
      })
      return cartOf(customer)
    },
    shopRemoveFromCart: (_source, { input }: Input<{ cartItemId: string }>, context) => {
      const customer = customerOf(context)
      customer.lines = customer.lines.filter(({ id }) => id !== input.cartItemId)
      return cartOf(customer)
    },
    shopApplyPromoCode: (_source, { input }: Input<{ code: string }>, context) => {
      const customer = customerOf(context)
      const code = input.code.trim().toUpperCase()
      if (!promoCodes.has(code))
        throw refusal(context, 'This code does not exist', 'Diesen Code gibt es nicht')
      // The Set keeps a code from being applied twice.
      customer.promoCodes = [...new Set([...customer.promoCodes, code])]
      return cartOf(customer)
    },
    shopRemovePromoCode: (_source, { input }: Input<{ code: string }>, context) => {
      const customer = customerOf(context)
      customer.promoCodes = customer.promoCodes.filter(code => code !== input.code.trim().toUpperCase())
      return cartOf(customer)
    },

    shopInitializeWebviewPayment: (
      _source,
      { input }: Input<{ paymentMethodTypeId: string; addressId: string }>,
      context,
    ) => {
      const customer = customerOf(context)
      const lines = payableLines(customer)
      if (lines.length === 0) throw refusal(context, 'The cart is empty', 'Der Warenkorb ist leer')
      // All refusals come before the earlier payments are cancelled, so an attempt that is turned
      // down leaves an open payment usable.
      refuseSecondPayment(lines, context)
      refuseOutdated(lines, context)
      const isKnown = paymentMethods.some(([id]) => id === input.paymentMethodTypeId)
      if (!isKnown || !byId(customer.addresses, input.addressId)) {
        throw refusal(
          context,
          'Please choose an address and how to pay',
          'Bitte wähle Adresse und Zahlungsmittel',
        )
      }
      // Who starts anew gives the earlier page up, so that nothing is paid twice.
      for (const { paymentId } of customer.purchases) {
        const payment = context.payments.get(paymentId)
        if (payment?.state === 'open') payment.state = 'cancelled'
      }
      // The order is fixed now, with its prices, and becomes visible only once it is paid. Later
      // changes to the cart do not alter the amount. The order number lies between 21000 and
      // 98999, as the upper bound is excluded.
      const order = orderFor(
        lines.map(({ configuration }) => configuration),
        { ...customer, id: `${randomInt(21_000, 99_000)}`, createdAt: localNow() },
      )
      // The payment gets the time at which the first of its lines goes off sale, or no such limit
      // if none of them expires.
      const { id } = context.payments.open({
        amount: order.totalPaid,
        endsAt: endOfSaleOf(lines),
        currency: CURRENCY,
        language: context.language,
      })
      // The purchase keeps the line objects themselves, not copies; customerOf and
      // refuseSecondPayment compare by identity.
      customer.purchases.push({ paymentId: id, lines, order })
      // The same id comes back later as the verification data, by which the purchase is found
      // again.
      return { redirectUrl: `/pay/${id}`, supplierVerificationData: id }
    },
    shopRemoveSavedCreditCard: (_source, { cardId }: { cardId: string }, context) => {
      const customer = customerOf(context)
      customer.creditCards = customer.creditCards.filter(({ id }) => id !== cardId)
      return creditCards(customer)
    },

    shopCreateAddress: (_source, { input }: Input<Address>, context) =>
      saveAddress({ ...input, id: randomUUID() }, customerOf(context)),
    shopUpdateAddress: (_source, { input }: Input<Address>, context) => {
      const customer = customerOf(context)
      // An unknown id changes nothing, and the caller gets the list as it is.
      return byId(customer.addresses, input.id) ? saveAddress(input, customer) : customer.addresses
    },
    shopRemoveAddress: (_source, { id }: { id: string }, context) => {
      const customer = customerOf(context)
      customer.addresses = customer.addresses.filter(address => address.id !== id)
      return customer.addresses
    },
  },
}

interface VerificationData {
  supplierVerificationData: string
}

/** What the signed-in user has in the shop; payments that went through have become orders. */
function customerOf(context: Context) {
  const customer = context.data.shop.customers.of(signedInUserId(context))
  for (const { paymentId, lines, order } of customer.purchases) {
    // An order already in the list is skipped. This keeps the steps below to one run per purchase,
    // although this function runs on nearly every request; otherwise the gift cards would be added
    // again each time.
    if (context.payments.get(paymentId)?.state !== 'paid' || customer.orders.includes(order)) continue
    customer.orders.unshift(order)
    // Only the lines that were paid leave the cart. What was added while the payment was running
    // stays.
    customer.lines = customer.lines.filter(line => !lines.includes(line))
    customer.promoCodes = []
    // Gift cards go into the list of the whole shop, where their codes can then be looked up by
    // anyone who has one.
    context.data.shop.giftcards.push(...order.giftcards)
  }
  return customer
}

/** What the shop has against these, next to all that the customer has in the cart or has paid. */
function resultsFor(configurations: Configuration[], { lines, purchases, orders, guests }: Customer) {
  // Purchases also hold payments that were given up, so only those whose order has arrived count
  // as paid.
  const paid = purchases.filter(({ order }) => orders.includes(order)).flatMap(({ lines }) => lines)
  // The new configurations are part of the comparison too, so that items sent together can be
  // checked against each other.
  const others = [...configurations, ...[...lines, ...paid].map(({ configuration }) => configuration)]
  return configurations.map(configuration => validate(configuration, guests, others))
}

function refuseInvalid(configurations: Configuration[], context: Context) {
  // One failure in any of the configurations is enough to refuse them all.
  if (resultsFor(configurations, customerOf(context)).flatMap(failuresOf).length === 0) return
  throw refusal(context, 'Something is still missing', 'Es fehlt noch etwas')
}

/** Guests may have changed since they were put into the cart. */
function refuseOutdated(lines: Line[], context: Context) {
  const configurations = lines.map(({ configuration }) => configuration)
  for (const result of resultsFor(configurations, customerOf(context))) {
    const product = productWith(result.productConfiguration.upid)
    // Only the first failure of the first failing product is reported. Its additional information,
    // if there is any, has the more specific message, and the product's title shows which line is
    // meant.
    const [failure] = failuresOf(result)
    if (!product || !failure) continue
    const { message } = failure.additionalInfo ?? failure
    throw refusal(context, `${product.title.en}: ${message.en}`, `${product.title.de}: ${message.de}`)
  }
}

/** The partner's page of the first one is closed already, on this phone or on another. */
function refuseSecondPayment(lines: Line[], context: Context) {
  // Pending is the state between paying and the confirmation. Only a purchase that shares a line
  // with this cart blocks it, so other items can still be paid for meanwhile.
  const isBeingConfirmed = customerOf(context).purchases.some(
    ({ paymentId, lines: paid }) =>
      context.payments.get(paymentId)?.state === 'pending' && paid.some(line => lines.includes(line)),
  )
  if (!isBeingConfirmed) return
  throw refusal(
    context,
    'This cart has been paid, and the payment is being confirmed. Please wait a moment.',
    'Dieser Warenkorb ist bezahlt, und die Zahlung wird gerade bestätigt. Bitte warte einen Moment.',
  )
}

/**
 * A card is valid to the end of its month. Months count from 0 in moment, so an expMonth of 6
 * becomes 5, which is June, and the card expires when June is over.
 */
const creditCards = ({ creditCards }: Customer) =>
  creditCards.map(card => ({
    ...card,
    expired: localTime({ year: card.expYear, month: card.expMonth - 1 })
      .endOf('month')
      .isBefore(localNow()),
  }))

/** There is one default address, and the first one is it. */
function saveAddress(address: Address, customer: Customer) {
  const others = customer.addresses.filter(({ id }) => id !== address.id)
  // The address becomes the default if it asks to be or if no other one is. Clearing the flag on
  // the only default therefore has no effect.
  const isDefault = address.isDefault || !others.some(({ isDefault }) => isDefault)
  const known = customer.addresses.some(({ id }) => id === address.id)
  // A known address keeps its place in the list, and a new one goes to the end. With A as the
  // default, saving B as the default gives B the flag and takes it from A in the same pass, so two
  // never have it at once.
  customer.addresses = (known ? customer.addresses : [...customer.addresses, address]).map(saved => {
    if (saved.id === address.id) return { ...address, isDefault }
    return isDefault ? { ...saved, isDefault: false } : saved
  })
  return customer.addresses
}
