/*
 * Formats a price and leaves the drawing to the function passed as children, either for a given
 * price or for the first of a list that is in a currency.
 */
import { type ReactNode, useMemo } from 'react'
import {
  formatOriginalPrice,
  formatPrice,
  pickFirstCurrencyUnitPrice,
  type ShopProductPrice,
} from './ShopProductPrice'

type DrawPrice = (texts: { formattedCurrentPrice?: string; formattedOriginalPrice?: string }) => ReactNode

export function PriceDisplay({ price, children }: { price: ShopProductPrice; children: DrawPrice }) {
  const texts = useMemo(
    () => ({ formattedCurrentPrice: formatPrice(price), formattedOriginalPrice: formatOriginalPrice(price) }),
    [price],
  )
  return children(texts)
}

export function FirstCurrencyUnitPriceDisplay({
  prices,
  children,
}: {
  prices: readonly ShopProductPrice[]
  children: DrawPrice
}) {
  // Without such a price children is not called. The memo hook sits in PriceDisplay, so this
  // choice never skips a hook.
  const price = pickFirstCurrencyUnitPrice(prices)
  return price ? <PriceDisplay price={price}>{children}</PriceDisplay> : null
}

/** The style of a price before its discount. */
export const struckThrough = { textDecorationLine: 'line-through' } as const
