/*
 * Draws the bottom line of an item: a button that removes it and, opposite, its price in whatever
 * state that is. A price on its way shows the one before it, and a discounted one shows the
 * original amount above the new one.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, Row } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { AsyncValueDisplay, NO_PRICE_YET } from '../../prices/AsyncValueDisplay'
import { struckThrough } from '../../prices/PriceDisplay'
import {
  formatFirstPrice,
  formatOriginalPrice,
  formatPrice,
  isDiscounted,
  type ShopProductPrice,
} from '../../prices/ShopProductPrice'
import type { AsyncPrices } from '../../prices/UniversalShopProductOfferStore'

interface ProductVariantConfigurationCardFooterProps {
  /** Of the item, for screen readers. */
  title: string
  /**
   * Carries its own state, so the footer needs no separate flag for loading.
   */
  price: AsyncPrices
  /** Removes the item. */
  onPress?: () => void
}

/**
 * For all texts without a discount, so that a placeholder and the price that replaces it look the
 * same.
 */
const plain = (text?: string) => <Body.small color="gray4">{text}</Body.small>

export function ProductVariantConfigurationCardFooter({
  title,
  price,
  onPress,
}: ProductVariantConfigurationCardFooterProps) {
  return (
    // As high with one line as with two: the page would jump at every new price.
    <Row alignItems="flex-end" justifyContent="space-between" style={{ minHeight: 32 }}>
      <IconButton
        icon="trash"
        label={t('Universal Shop - remove item - button label', 'Remove {{title}}', { title })}
        iconSize="small"
        color="gray4"
        onPress={onPress}
      />
      <AsyncValueDisplay
        asyncValue={price}
        unavailable={() => plain(NO_PRICE_YET)}
        pending={({ prevValue }) => plain(formatFirstPrice(prevValue) ?? NO_PRICE_YET)}
      >
        {({ value }) => {
          // The first discounted price wins, even if it is not the first in the list. Only without
          // any is the first price shown.
          const discounted = value.find(isDiscounted)
          return discounted ? <DiscountedPrice price={discounted} /> : plain(formatFirstPrice(value))
        }}
      </AsyncValueDisplay>
    </Row>
  )
}

function DiscountedPrice({ price }: { price: ShopProductPrice }) {
  // Only the first piece of information counts. With the message `Early bird` the price is
  // preceded by `Early bird:`, without one it stands alone.
  const reason = price.additionalInfo?.[0]?.message
  return (
    <Block flex={1} alignItems="flex-end">
      <Body.tiny color="gray4" style={struckThrough}>
        {formatOriginalPrice(price)}
      </Body.tiny>
      <Body.small color="red1">
        {reason ? `${reason}:  ` : ''}
        {formatPrice(price)}
      </Body.small>
    </Block>
  )
}
