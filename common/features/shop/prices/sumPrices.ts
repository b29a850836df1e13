import { isDiscounted, type ShopProductPrice } from './ShopProductPrice'

const AMOUNTS = ['amount', 'originalAmount', 'startingFromAmount', 'originalStartingFromAmount'] as const

type Amounts = Partial<Record<(typeof AMOUNTS)[number], number>>

/** The prices of all items together: one sum for each kind of price and each currency. */
export function sumPrices(lists: ShopProductPrice[][]) {
  const sums: ShopProductPrice[] = []
  for (const price of withDiscountsAlike(lists).flat()) {
    const sum: Amounts | undefined = sums.find(other => isSameKind(other, price))
    if (!sum) {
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

/** Guests see one sum only, so an item at its full price has to count into that of the discounted ones. */
function withDiscountsAlike(lists: ShopProductPrice[][]) {
  if (!lists.flat().some(price => price.__typename === 'UniversalShopProductDiscountedPrice0')) return lists
  return lists.map(prices => (prices.some(isDiscounted) ? prices : prices.map(asDiscountedByNothing)))
}

const asDiscountedByNothing = (price: ShopProductPrice): ShopProductPrice =>
  price.__typename === 'UniversalShopProductAbsolutePrice0'
    ? { ...price, __typename: 'UniversalShopProductDiscountedPrice0', originalAmount: price.amount }
    : price
