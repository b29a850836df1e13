/*
 * Shows the chosen way to pay on the checkout, with a button that opens the list to change it. The
 * choice itself lives in the profile's payment store: the modal writes it there, and as an
 * observer this section redraws with the new icon and name. Nothing is handed back from the modal,
 * so the two agree only through that store.
 */
import { StandardButton } from 'common/components/buttons/themed/StandardButton'
import { Row } from 'common/components/layout'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useModalProps } from 'common/core/hooks/state'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { StdUniversalShopContainer } from '../../cards/StdUniversalShopContainer'
import { PAYMENT_ICON_SIZE, PaymentMethodTypeIcon } from './PaymentMethodTypeIcon'
import { UniversalShopPaymentSelectionModal } from './UniversalShopPaymentSelectionModal'

export const UniversalShopCheckoutPaymentMethod = observer(function UniversalShopCheckoutPaymentMethod() {
  // Without a type the icon and name are left out, and the row's `flex-end` keeps the button on
  // the right.
  const { selectedPaymentMethodTypeEnumType: type, selectedPaymentMethodTypeDisplayName: name } =
    useProfileContext().paymentStoreKavu
  // Spread into the modal below, `modal` carries its visibility and the way to close it.
  const [showModal, modal] = useModalProps()
  return (
    <StdUniversalShopContainer>
      <Title.small>
        {t('Universal shop - Universal shop payment section subtitle', 'Payment method')}
      </Title.small>
      <Row alignItems="center" justifyContent="flex-end" marginTop="tiny">
        {!!type && (
          <Row flex={1} alignItems="center" marginRight="tiny" style={{ gap: 12 }}>
            <PaymentMethodTypeIcon type={type} width={PAYMENT_ICON_SIZE} />
            <Body.std fontWeight="semi" maxFontSizeMultiplier={1.2} style={{ flex: 1 }}>
              {name}
            </Body.std>
          </Row>
        )}
        <StandardButton
          text={t('Universal Shop - Checkout - Change button label', 'CHANGE')}
          onPress={showModal}
        />
      </Row>
      <UniversalShopPaymentSelectionModal {...modal} />
    </StdUniversalShopContainer>
  )
})
