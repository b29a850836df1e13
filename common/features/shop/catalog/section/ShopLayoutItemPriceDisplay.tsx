import { Row } from 'common/components/layout'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { PriceDisplay, struckThrough } from '../../prices/PriceDisplay'
import type { ShopProductPrice } from '../../prices/ShopProductPrice'

interface ShopLayoutItemPriceDisplayProps {
  price?: ShopProductPrice
  hasMarginTop?: boolean
  /** Spread over the whole width. */
  priceFull?: boolean
}

export function ShopLayoutItemPriceDisplay({
  price,
  hasMarginTop,
  priceFull,
}: ShopLayoutItemPriceDisplayProps) {
  return (
    <Row
      alignItems="center"
      justifyContent={priceFull ? 'space-between' : 'flex-end'}
      marginTop={hasMarginTop ? 'small' : 'none'}
      style={{ gap: 8 }}
    >
      {price && (
        <PriceDisplay price={price}>
          {({ formattedCurrentPrice, formattedOriginalPrice }) => (
            <>
              {formattedOriginalPrice && (
                <Body.small color="gray5" style={struckThrough}>
                  {formattedOriginalPrice}
                </Body.small>
              )}
              <Body.small color="gray5">{formattedCurrentPrice}</Body.small>
            </>
          )}
        </PriceDisplay>
      )}
      <KavuIcon name="caret-right" iconSize="small" />
    </Row>
  )
}
