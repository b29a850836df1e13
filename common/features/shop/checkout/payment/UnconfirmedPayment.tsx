import { Spinner } from 'common/components/blocks/Spinner'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { CenteredContainer } from 'common/components/layout'
import { useSetter } from 'common/core/hooks/async'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { useUniversalShopContext } from '../../shopStores'
import { usePaymentFlow } from './usePaymentFlow'

/** In place of the checkout, so that nobody pays a second time for what may have been paid. */
export function UnconfirmedPayment() {
  const { checkoutStore } = useUniversalShopContext()
  const payment = usePaymentFlow()
  const [isGivingUp, giveUp] = useSetter(payment.giveUp)
  // A link may have led away from the checkout while the payment's page was open.
  useOnFocusTrueOnce(() => checkoutStore.setPaymentReported())

  return (
    <CenteredContainer flex={1} paddingHorizontal="semi" paddingBottom="xLrg" style={{ gap: 16 }}>
      <Spinner />
      <Title.small role="alert" textAlign="center">
        {t('Universal Shop - Checkout - unconfirmed payment title', 'Your payment is not confirmed yet')}
      </Title.small>
      <Body.std textAlign="center">
        {t(
          'Universal Shop - Checkout - unconfirmed payment text',
          'If you have paid, please do not pay again. We keep checking, and show you your tickets as soon as they are there.',
        )}
      </Body.std>
      <CTAButton
        text={t('Universal Shop - Checkout - unconfirmed payment button', 'I did not pay')}
        marginTop="small"
        height={44}
        backgroundColor="gray6"
        loading={isGivingUp}
        loadingColor="white"
        onPress={giveUp}
      />
    </CenteredContainer>
  )
}
