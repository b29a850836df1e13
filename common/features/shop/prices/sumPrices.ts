/*
 * Adds up the prices of several items. inOneKind first brings the lists into line, because prices
 * are added only if they agree in type, unit and currency: a firm 30 and an estimate of 10 would
 * otherwise stay two sums instead of one from 40. The amounts are then added field by field.
 */
import { isDiscounted, type ShopProductPrice } from './ShopProductPrice'

const AMOUNTS = ['amount', 'originalAmount', 'startingFromAmount', 'originalStartingFromAmount'] as const

type Amounts = Partial<Record<(typeof AMOUNTS)[number], number>>

/** The prices of all items together: one sum for each kind of price and each currency. */
export function sumPrices(lists: ShopProductPrice[][]) {
  const sums: ShopProductPrice[] = []
  for (const price of inOneKind(lists).flat()) {
    const sum: Amounts | undefined = sums.find(other => isSameKind(other, price))
    if (!sum) {
      // A copy, since later amounts are added to it in place and the given prices must stay as
      // they were.
      sums.push({ ...price })
      continue
    }
    for (const field of AMOUNTS) {
      const amount = (price as Amounts)[field]
      if (amount !== undefined) sum[field] = (sum[field] ?? 0) + amount
    }
  }
  return sums
}

const isSameKind = (one: ShopProductPrice, other: ShopProductPrice) =>
  one.__typename === other.__typename &&
  one.unit?.__typename === other.unit?.__typename &&
  one.unit?.currency === other.unit?.currency

/** Guests see one sum only: it has a discount, or is a first estimate, as soon as the price of one item is. */
const inOneKind = (lists: ShopProductPrice[][]) =>
  alike(alike(lists, isDiscounted, asDiscountedByNothing), isStartingFrom, asStartingFrom)

/**
 * Decides list by list: one that already has such a price stays untouched, the others are
 * rewritten price by price. If no list has one, all stay as they are.
 */
const alike = (
  lists: ShopProductPrice[][],
  isSo: (price: ShopProductPrice) => boolean,
  asSo: (price: ShopProductPrice) => ShopProductPrice,
) => (lists.flat().some(isSo) ? lists.map(prices => (prices.some(isSo) ? prices : prices.map(asSo))) : lists)

const isStartingFrom = (price: ShopProductPrice) => 'startingFromAmount' in price

/**
 * A firm 30 becomes 30 before and after the discount; together with 8 instead of 10 that makes 38
 * instead of 40.
 */
function asDiscountedByNothing(price: ShopProductPrice): ShopProductPrice {
  if (isStartingFrom(price)) {
    return {
      ...price,
      __typename: 'UniversalShopProductDiscountedStartingFromPrice0',
      originalStartingFromAmount: price.startingFromAmount,
    }
  }
  return 'amount' in price
    ? { ...price, __typename: 'UniversalShopProductDiscountedPrice0', originalAmount: price.amount }
    : price
}

function asStartingFrom(price: ShopProductPrice): ShopProductPrice {
  if (!('amount' in price)) return price
  // Built anew rather than spread, so that amount is gone: formatPrice looks for that field first
  // and would show the estimate as a firm price.
  const { amount: startingFromAmount, unit, additionalInfo } = price
  const estimate = { startingFromAmount, unit, additionalInfo }
  return 'originalAmount' in price
    ? {
        ...estimate,
        __typename: 'UniversalShopProductDiscountedStartingFromPrice0',
        originalStartingFromAmount: price.originalAmount,
      }
    : { ...estimate, __typename: 'UniversalShopProductStartingFromPrice0' }
}
