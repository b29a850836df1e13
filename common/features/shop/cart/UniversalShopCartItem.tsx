import { convertTimeToCustomFormat } from 'common/base/dateTime/dateLabels'
import { isUrl } from 'common/base/guards'
import { formatAmount } from 'common/base/numberFormat'
import { InfoBlock } from 'common/components/blocks/InfoBlock'
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, FullWidthSeparator, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { View } from 'react-native'
import { UniversalShopImage } from '../cards/UniversalShopImage'
import type { ShopCartItem } from './UniversalShopProductCartStore'

interface Amounts extends Pick<ShopCartItem, 'price' | 'discount' | 'totalDiscount' | 'discountDetails'> {
  currency: string | null
}

interface UniversalShopCartItemProps extends Amounts, Pick<ShopCartItem, 'title' | 'expirationDate'> {
  shortDescription?: string
  image?: string
  attributes: string[]
  addons: { label: string; value: string }[]
  hasExpired?: boolean
  onRemove: () => void
  isLastItem?: boolean
}

const Card = styled(View)({ gap: 12 }, ({ theme }) => {
  const { padding, backgroundColor, shadow, borderRadius } = theme.components.universalShop.cart.itemCard
  return applyTheme({ padding, backgroundColor, shadow, borderRadius })
})

export function UniversalShopCartItem(props: UniversalShopCartItemProps) {
  const { title, shortDescription, image, attributes, addons, expirationDate } = props
  const look = useThemeComponents().universalShop.cart.itemCard
  const discount = props.totalDiscount ?? props.discount ?? 0
  return (
    <Block marginBottom={props.isLastItem ? 'std' : 'small'}>
      <Card>
        <Row alignItems="flex-start" style={{ gap: 12 }}>
          {isUrl(image) && (
            <UniversalShopImage
              image={{ __typename: 'ShopUniversalImageUrl0', url: image }}
              width={64}
              height={64}
            />
          )}
          <Block flex={1} style={{ gap: 2 }}>
            <Row alignItems="flex-start" style={{ gap: 8 }}>
              <Title.small color={look.titleColor} style={{ flex: 1 }}>
                {title}
              </Title.small>
              <IconButton
                icon="trash"
                label={t('Universal Shop - remove item - button label', 'Remove {{title}}', { title })}
                color="gray4"
                iconSize="small"
                onPress={props.onRemove}
              />
            </Row>
            {!!shortDescription && <Body.small color={look.descriptionColor}>{shortDescription}</Body.small>}
            {attributes.map(line => (
              <Body.tiny key={line} color={look.attributesColor}>
                {line}
              </Body.tiny>
            ))}
          </Block>
        </Row>
        {addons.length > 0 && (
          <Block>
            <Line
              isBold
              label={t('Universal Shop - cart item summary - add ons label', 'included add-ons')}
            />
            {addons.map(addon => (
              <Line key={addon.label} {...addon} />
            ))}
          </Block>
        )}
        {discount > 0 && <Discounts {...props} total={discount} />}
        {(addons.length > 0 || discount > 0) && <FullWidthSeparator />}
        <Line
          isBold
          label={t('Universal Shop - cart item summary - item total label', 'Item Total')}
          value={formatAmount(props.currency, props.price)}
        />
        {!!expirationDate && <Expiry date={expirationDate} hasExpired={props.hasExpired} />}
      </Card>
    </Block>
  )
}

function Line({ label, value, isBold }: { label?: string | null; value?: string; isBold?: boolean }) {
  const look = isBold ? ({ fontWeight: 'lrg', color: 'titleTextColor' } as const) : {}
  return (
    <Row style={{ gap: 12 }}>
      <Body.small {...look} style={{ flex: 1 }}>
        {label}
      </Body.small>
      {!!value && <Body.small {...look}>{value}</Body.small>}
    </Row>
  )
}

function Discounts({ discountDetails, total, currency }: Amounts & { total: number }) {
  return (
    <Block>
      <Line isBold label={t('Universal Shop - cart item summary - discount label', 'Discount')} />
      {discountDetails?.map(({ description, code, value }) => (
        <Line
          key={`${description} ${code}`}
          label={description || code}
          value={value && value > 0 ? formatAmount(currency, -value) : undefined}
        />
      ))}
      <Line
        label={t('Universal Shop - cart item summary - total discount label', 'Total discount ')}
        value={formatAmount(currency, -total)}
      />
    </Block>
  )
}

function Expiry({ date, hasExpired }: { date: string; hasExpired?: boolean }) {
  const time = convertTimeToCustomFormat(date, t('Offer expires at - date format', 'YYYY-MM-DD HH:mm'))
  return (
    // The block brings margins of its own.
    <Block style={{ marginTop: -8, marginBottom: -12 }}>
      {hasExpired ? (
        <InfoBlock
          type="warning"
          icon="warning"
          title={t(
            'This offer has expired and is not included in checkout.',
            'This offer has expired and is not included in checkout.',
          )}
        />
      ) : (
        <InfoBlock icon="info" title={`${t('Offer expires at', 'Offer expires at')} ${time}.`} />
      )}
    </Block>
  )
}
