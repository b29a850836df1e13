/*
 * Shows what the guest is about to pay: a line for each item that getItemsToPay finds in the cart,
 * then the shipping, then the total. It observes the cart store, so a change to the cart redraws
 * it. The total is taken from the store as it is and not summed up here.
 */
import { FullWidthSeparator, Row } from 'common/components/layout'
import type { ThemeColor, ThemeFontWeight } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { Fragment } from 'react'
import { getItemsToPay } from '../cart/cartItemTexts'
import { useUniversalShopContext } from '../shopStores'

export const UniversalShopCheckoutSummary = observer(function UniversalShopCheckoutSummary() {
  // Without a cart there are no item or shipping lines. A shipping of 0 has no line either,
  // whereas a total of 0 is still shown, since only null hides it.
  const { cart, cartTotal } = useUniversalShopContext().cartStore
  // Two decimals are forced, so 12.5 reads as 12.50 and 5 as 5.00.
  const inCurrency = (amount: number) =>
    t('Universal Shop - Checkout - summary amount', '{{amount}} {{currency}}', {
      amount: amount.toFixed(2),
      currency: cart?.currency || ' CHF',
    })
  return (
    <>
      {(cart ? getItemsToPay(cart) : []).map(({ cartItemId, title, price }) => (
        <Fragment key={cartItemId}>
          <Line label={title} amount={inCurrency(price)} labelWeight="semi" />
          <FullWidthSeparator />
        </Fragment>
      ))}
      {!!cart?.shipping && (
        <>
          <Line
            label={t('Universal shop - Universal shop summary section shipping', 'Shipping')}
            amount={inCurrency(cart.shipping)}
            color="gray4"
          />
          <FullWidthSeparator />
        </>
      )}
      {cartTotal !== null && (
        <Line
          label={t('Universal shop - Universal shop summary section total', 'Total')}
          amount={inCurrency(cartTotal)}
          labelWeight="semi"
          amountWeight="semi"
        />
      )}
    </>
  )
})

interface LineProps {
  label: string
  amount: string
  color?: ThemeColor
  labelWeight?: ThemeFontWeight
  amountWeight?: ThemeFontWeight
}

/**
 * The label takes up all the width that the amount leaves, so a long title wraps and the amount
 * stays at the end of the row.
 */
const Line = ({ label, amount, color, labelWeight, amountWeight }: LineProps) => (
  <Row paddingVertical="tiny" style={{ gap: 16 }}>
    <Body.std color={color} fontWeight={labelWeight} style={{ flex: 1 }}>
      {label}
    </Body.std>
    <Body.std color={color} fontWeight={amountWeight}>
      {amount}
    </Body.std>
  </Row>
)
