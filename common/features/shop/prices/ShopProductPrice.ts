/*
 * Turns price fragments of the backend into translated texts. The formatters go by which amount
 * field a price has, not by its __typename, and return undefined if they find none they know. The
 * amounts all pass through placeholders, so they look alike in each text.
 */
import type { ShopProductPriceFragment } from 'common/backend/operations.generated'
import { t } from 'i18next'

export type ShopProductPrice = ShopProductPriceFragment

export const pickFirstCurrencyUnitPrice = (prices: readonly ShopProductPrice[]) =>
  prices.find(({ unit }) => unit?.__typename === 'UniversalShopProductPriceUnitCurrency0')

export const isDiscounted = ({ __typename }: ShopProductPrice) =>
  __typename === 'UniversalShopProductDiscountedPrice0' ||
  __typename === 'UniversalShopProductDiscountedStartingFromPrice0'

/**
 * Two decimals and no thousands separator: 2500.5 becomes '2500.50'.
 */
const placeholders = ({ unit }: ShopProductPrice, amount: number) => ({
  currency: unit?.currency ?? '',
  amount: amount.toFixed(2),
})

const exactly = (price: ShopProductPrice, amount: number) =>
  t('Universal Shop - Price With Currency', '{{ currency }} {{ amount }}', placeholders(price, amount))

const startingFrom = (price: ShopProductPrice, amount: number) =>
  t(
    'Universal Shop - Starting From Price With Currency',
    'from {{ currency }} {{ amount }}',
    placeholders(price, amount),
  )

export function formatPrice(price: ShopProductPrice) {
  // Asks whether the field is there, not for its value, so that 0 is still shown: a
  // startingFromAmount of 0 reads 'from CHF 0.00'.
  if ('amount' in price) return exactly(price, price.amount)
  return 'startingFromAmount' in price ? startingFrom(price, price.startingFromAmount) : undefined
}

/** What it cost before the discount. */
export function formatOriginalPrice(price: ShopProductPrice) {
  if ('originalAmount' in price) return exactly(price, price.originalAmount)
  return 'originalStartingFromAmount' in price
    ? startingFrom(price, price.originalStartingFromAmount)
    : undefined
}

export function formatAddonPrice(price: ShopProductPrice) {
  if ('amount' in price) {
    return t(
      'Universal Shop - Addon Price With Currency',
      '+ {{ currency }} {{ amount }}',
      placeholders(price, price.amount),
    )
  }
  // A first estimate gets no plus sign: 15 reads 'from CHF 15.00', while a firm 15 reads '+ CHF
  // 15.00'.
  if (!('startingFromAmount' in price)) return undefined
  return t(
    'Universal Shop - Starting From Addon Price With Currency',
    'from {{ currency }} {{ amount }}',
    placeholders(price, price.startingFromAmount),
  )
}

/** The one price of a list that guests see. */
export function formatFirstPrice(prices: readonly ShopProductPrice[] = []) {
  // Prices in other units are passed over; if none is left, or there is no list, the result is
  // undefined.
  const price = pickFirstCurrencyUnitPrice(prices)
  return price && formatPrice(price)
}
