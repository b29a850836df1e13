/*
 * Renders the two halves of a receipt: the bought products, handed in as props, and the sums below
 * them, read from transactionsStore. The product half holds no state and turns its array into name
 * and value rows, while the sums observe the store and draw nothing until orderDetails is there.
 * Prices and discounts are formatted in the product's own currency; subtotal, total and refund in
 * that of the order.
 */
import { formatAmount } from 'common/base/numberFormat'
import { Block, FullWidthSeparator, Row } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import type { ThemeColor, ThemeFontWeight } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import type { ShopOrderProduct } from '../ShopOrder'
import { NameValuePairSection, Spacer } from './NameValuePairSection'
import { mapProductOrderDetailsToStringArray } from './orderTexts'

/**
 * Returns a bare array, so the caller supplies the surrounding layout. The id is the React key and
 * has to be unique within the list; the quantity in the name is a fixed 1, so an entry reads as
 * one piece.
 */
export const ProfileTransactionDetailsProducts = ({ products }: { products: ShopOrderProduct[] }) =>
  products.map(({ id, name, currency, price, productOrderDetails }) => (
    <Fragment key={id}>
      <NameValuePairSection
        name={`1 x ${name}`}
        value={formatAmount(currency, price)}
        additionalLines={mapProductOrderDetailsToStringArray(productOrderDetails)}
      />
      <Block marginVertical="small">
        <FullWidthSeparator />
      </Block>
    </Fragment>
  ))

export const ProfileTransactionDetailTotalSum = observer(function ProfileTransactionDetailTotalSum() {
  const { transactionsStore } = useProfileContext()
  const { orderDetails, subtotal, total } = transactionsStore
  if (!orderDetails) return null
  const { currency, products, totalRefunded } = orderDetails
  // With a subtotal of 80 and a total of 70 the row shows; with 70 and 70, or a subtotal of 0 or
  // null, it is left out.
  const hasSubtotal = !!subtotal && subtotal !== total
  // Missing products give an empty array, and a discount of 0 is dropped, so the length tells
  // whether discount rows exist and the separator under them is needed.
  const discounted = products?.filter(({ discount }) => discount) ?? []
  return (
    <Block style={{ gap: 16 }}>
      {hasSubtotal && (
        <NameValuePairSection
          name={t('Profile Transactions - Subtotal label', 'Subtotal')}
          value={formatAmount(currency, subtotal)}
        />
      )}
      {discounted.map(product => (
        <NameValuePairSection
          key={product.id}
          name={`${t('Profile Transactions - Discount label', 'Discount')} ${product.name}`}
          value={`-${formatAmount(product.currency, product.discount)}`}
        />
      ))}
      {(hasSubtotal || discounted.length > 0) && <FullWidthSeparator />}
      {total !== null && (
        <Sum
          label={t('Profile Transactions - Total label', 'Total')}
          amount={formatAmount(currency, total)}
          fontWeight="lrg"
        />
      )}
      {!!totalRefunded && (
        <>
          <FullWidthSeparator />
          <Sum
            label={t('Profile Transactions - Refunded label', 'Refunded')}
            amount={formatAmount(currency, totalRefunded)}
            color="red1"
          />
        </>
      )}
      <Spacer />
    </Block>
  )
})

interface SumProps {
  label: string
  amount: string
  color?: ThemeColor
  fontWeight?: ThemeFontWeight
}

const Sum = ({ label, amount, color = 'black', fontWeight }: SumProps) => (
  <Row justifyContent="space-between">
    <Body.std color={color} fontWeight={fontWeight}>
      {label}
    </Body.std>
    <Body.std color={color} fontWeight={fontWeight}>
      {amount}
    </Body.std>
  </Row>
)
