/*
 * Draws the button that adds the product to the cart, with the current price as a second line. The
 * price arrives as an asynchronous value, and each of its states maps to a line of text or to
 * nothing, while the press and the disabled state go straight on to the shared footer button.
 */
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { UniversalShopStdFooterButton, useFooterTextColor } from '../../cards/UniversalShopStdFooterButton'
import { AsyncValueDisplay } from '../../prices/AsyncValueDisplay'
import { formatFirstPrice, type ShopProductPrice } from '../../prices/ShopProductPrice'
import type { AsyncPrices } from '../../prices/UniversalShopProductOfferStore'

interface UniversalShopProductDetailFooterProps {
  priceForCurrentConfiguration: AsyncPrices
  disabled: boolean
  onPress: () => void
}

/**
 * Gives null rather than an empty text element when there is no price to format.
 */
function priceLine(prices: ShopProductPrice[] | undefined, color: ThemeColor) {
  const text = formatFirstPrice(prices)
  return text ? <Body.tiny color={color}>{text}</Body.tiny> : null
}

export function UniversalShopProductDetailFooter({
  priceForCurrentConfiguration,
  ...button
}: UniversalShopProductDetailFooterProps) {
  // Follows the disabled state, so the price matches its button. Only a delayed price departs from
  // it and turns grey, while a pending one shows the previous price in the usual colour.
  const color = useFooterTextColor(button.disabled)
  return (
    <UniversalShopStdFooterButton
      {...button}
      text={t('Universal Shop - Product Configuration - Add to cart button label', 'ADD TO CART')}
      Subtext={
        <AsyncValueDisplay
          asyncValue={priceForCurrentConfiguration}
          unavailable={() => null}
          pending={({ prevValue }) => priceLine(prevValue, color)}
          delayed={({ prevValue }) => priceLine(prevValue, 'gray3')}
        >
          {({ value }) => priceLine(value, color)}
        </AsyncValueDisplay>
      }
    />
  )
}
