/*
 * Turns a customer's stored lines into the cart that the app shows, with prices, discounts, guests
 * and expiry worked out anew on each call. Expired lines stay visible as items but count neither
 * towards the total nor the shipping. The same expiry decides what can be paid and, through the
 * earliest one, how long a payment may take.
 */
import { isNonNullable } from 'common/base/guards'
import moment from 'moment-timezone'
import { localNow } from '../../localTime'
import { guestOf, keycardFor } from './guests'
import { nameOf, shippingOf } from './orders'
import { type Configuration, CURRENCY, priceOf, round, sum, unit } from './prices'
import { daysOf, endOfSale, picturesOf, productWith } from './products'
import type { Customer, Line } from './seedShop'

/** Lines whose offer has expired are not part of an order. */
export const payableLines = ({ lines }: Pick<Customer, 'lines'>) =>
  lines.filter(({ configuration }) => !expiryOf(configuration)?.isSameOrBefore(localNow()))

/** When the first of them is sold no longer. */
export function endOfSaleOf(lines: Line[]) {
  // Lines without an expiry are left out. If none has one, the result is undefined and there is no
  // limit.
  const expiries = lines.map(({ configuration }) => expiryOf(configuration)).filter(isNonNullable)
  return expiries.length > 0 ? moment.min(expiries) : undefined
}

/**
 * The first day decides, also for several days. An unknown product or a configuration without days
 * has no expiry, and payableLines then keeps the line.
 */
function expiryOf({ upid, attributes }: Configuration) {
  const product = productWith(upid)
  const [firstDay] = daysOf(attributes)
  return product && firstDay && endOfSale(product, firstDay)
}

export function cartOf(customer: Customer) {
  const payable = payableLines(customer)
  const shipping = shippingOf(payable.map(({ configuration }) => configuration))
  // Only payable lines are added up, while the items below include the expired ones. A line whose
  // product is unknown counts as 0.
  const amounts = payable.map(line => itemOf(line, customer)?.price ?? 0)
  return {
    id: customer.cartId,
    items: customer.lines.map(line => itemOf(line, customer)).filter(Boolean),
    defaultTotal: round(sum(amounts) + shipping),
    currency: CURRENCY,
    shipping,
    orderOptions: [],
    shippingServiceOptions: [],
  }
}

function itemOf({ id, configuration }: Line, { guests, promoCodes }: Customer) {
  const product = productWith(configuration.upid)
  // Such a line is dropped from the items instead of failing the whole cart.
  if (!product) return undefined
  const { amount, original, discount, discounts, addons } = priceOf(product, configuration, promoCodes)
  const days = daysOf(configuration.attributes)
  const guest = guestOf(configuration, guests)
  const keycard = keycardFor(product, guest)
  // Parts that do not apply come out as 0 or undefined, for instance when there are no days, and
  // the filter removes them from the attributes.
  return {
    cartItemId: id,
    upid: configuration.upid,
    title: nameOf(product, configuration),
    image: picturesOf(product)[0],
    attributes: [
      days.length && {
        __typename: 'ShopCartItem0DateAttribute',
        dates: days.map(day => day.format('YYYY-MM-DD')),
      },
      guest && { __typename: 'ShopCartItem0PersonAttribute', ...guest },
      keycard && { __typename: 'ShopCartItem0KeycardAttribute', keycard },
    ].filter(Boolean),
    addons: addons.map(({ title, price }) => ({
      __typename: 'ShopCartItem0NamePriceAddon',
      name: title,
      price: { amount: price, unit },
    })),
    price: amount,
    originalPrice: original,
    totalPrice: original,
    shipping: product.shipping ?? 0,
    discount,
    totalDiscount: discount,
    discountDetails: discounts,
    expirationDate: expiryOf(configuration)?.format(),
  }
}
