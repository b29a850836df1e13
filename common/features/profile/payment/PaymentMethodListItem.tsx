/*
 * Draws one saved card as a row, both for choosing a card and for managing the saved ones.
 * `canRemove` adds the remove button, and `disableSelect` takes away the check mark and, with it,
 * the press on a usable row. Selection, highlight and removal all live in the payment store; the
 * row only reads them and passes presses on.
 */
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, FloatingContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { formatExpiryMonth, isPaymentMethodExpired, type PaymentMethod } from './PaymentMethod'
import { PaymentBrandIcon } from './paymentIcons'

/**
 * Serves twice: in place of the asterisks in a masked number and, enlarged, as the highlight mark.
 * Numbers from PaymentStore carry bullets already and pass through unchanged.
 */
const BULLET = '•'

interface PaymentMethodListItemProps {
  paymentMethod: PaymentMethod
  onSelected?: () => void
  canRemove?: boolean
  disableSelect?: boolean
}

export const PaymentMethodListItem = observer(function PaymentMethodListItem({
  paymentMethod,
  onSelected,
  canRemove,
  disableSelect,
}: PaymentMethodListItemProps) {
  const { paymentStore } = useProfileContext()
  const { brand, maskedNumber, expiryMonth, expiryYear } = paymentMethod
  const expiry = `${formatExpiryMonth(expiryMonth)}.${expiryYear}`
  const isExpired = isPaymentMethodExpired(paymentMethod)
  // An expired card cannot be chosen, but where cards can be removed its row must not be disabled.
  // Without `canRemove` it gets the disabled Touchable below, even if `disableSelect` is set.
  const isDisabled = isExpired && !canRemove

  // Built once, because both ways out below show the same content, one bare and one inside a
  // Touchable.
  const row = (
    <Row alignItems="center" padding="small">
      <Block>
        <PaymentBrandIcon brand={brand} width={40} />
        {paymentStore.isHighlighted(paymentMethod) && <HighlightBullet />}
      </Block>
      <Block flex={1} marginLeft="small">
        <Body.std fontWeight="small">{maskedNumber.replaceAll('*', BULLET)}</Body.std>
        <Row style={{ gap: 8 }}>
          <Body.small color="gray4">{expiry}</Body.small>
          {isExpired && (
            <Body.small color="red2">{t('Payment Methods - Card expired', 'Card expired')}</Body.small>
          )}
        </Row>
      </Block>
      {!disableSelect && paymentStore.isSelected(paymentMethod) && (
        <KavuIcon name="check" color="actionTextColor" />
      )}
      {canRemove && <PaymentMethodRemoveButton paymentMethod={paymentMethod} />}
    </Row>
  )
  // A row that takes no presses is no button: it would hide the one inside it from screen readers.
  if (disableSelect && !isDisabled) return row
  return (
    <Touchable
      disabled={isDisabled}
      onPress={() => paymentStore.selectPaymentMethod(paymentMethod, onSelected)}
    >
      {row}
    </Touchable>
  )
})

const HighlightBullet = () => (
  <FloatingContainer top={-24} right={-8}>
    <Body.std color="green1" style={{ fontSize: 36, lineHeight: 48 }}>
      {BULLET}
    </Body.std>
  </FloatingContainer>
)

/**
 * The label names the last four digits, so that a screen reader can tell the buttons of several
 * cards apart. It only calls the store on a press and shows none of its state, so it needs no
 * observer.
 */
function PaymentMethodRemoveButton({ paymentMethod }: { paymentMethod: PaymentMethod }) {
  const { paymentStore } = useProfileContext()
  return (
    <Block marginLeft="small">
      <IconButton
        icon="cancel-circle"
        color="red2"
        label={t('Payment Methods - Remove credit card - Button label', 'Remove card ending {{last4}}', {
          last4: paymentMethod.last4,
        })}
        onPress={() => paymentStore.onPressRemovePaymentMethod(paymentMethod)}
      />
    </Block>
  )
}
