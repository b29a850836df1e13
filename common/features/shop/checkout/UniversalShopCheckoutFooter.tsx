import { useNavigation } from '@react-navigation/native'
import { formatAmount } from 'common/base/numberFormat'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { UniversalShopStdFooterButton } from '../cards/UniversalShopStdFooterButton'
import { isReadyForCheckout } from '../cart/cartItemTexts'
import { useUniversalShopContext } from '../shopStores'

interface UniversalShopCheckoutFooterProps {
  /** The cart has been found to be another than the one on the screen. */
  onCartChange: () => void
}

export const UniversalShopCheckoutFooter = observer(function UniversalShopCheckoutFooter({
  onCartChange,
}: UniversalShopCheckoutFooterProps) {
  const { cartStore, checkoutStore } = useUniversalShopContext()
  const { paymentStoreKavu } = useProfileContext()
  const { cart, cartTotal } = cartStore
  const navigation = useNavigation()

  const isCheckoutDisabled =
    cartTotal === null ||
    !isReadyForCheckout(cart) ||
    !paymentStoreKavu.selectedPaymentMethodTypeId ||
    !checkoutStore.selectedAddress ||
    !checkoutStore.hasCurrentTerms ||
    !checkoutStore.termsAndConditionsConfirmed

  const pay = async () => {
    const typeId = paymentStoreKavu.selectedPaymentMethodTypeId
    // A purchase that completed while the dialog was open has taken the confirmation with it.
    if (!typeId || !checkoutStore.termsAndConditionsConfirmed) return
    // A link may have led elsewhere meanwhile, where nobody would see the payment's page.
    const isSeen = () => navigation.isFocused()
    if (!isSeen()) return navigateToUniversalShopScreen('UniversalShopCheckout')
    if ((await checkoutStore.initializeWebviewPayment(typeId, cart, isSeen)) === false) onCartChange()
  }

  return (
    <UniversalShopStdFooterButton
      // The cart's button has the same key, but only this one charges.
      text={t('Universal Shop - Cart - Checkout button label', 'CONFIRM & PAY', { context: 'pay' })}
      Subtext={cart && formatAmount(cart.currency, cartTotal)}
      disabled={isCheckoutDisabled}
      onPress={() => (cartTotal === 0 ? pay() : checkOutAreYouSureAlert(pay))}
    />
  )
})

const checkOutAreYouSureAlert = (onConfirm: () => void) =>
  areYouSureAlert({
    title: t('Universal Shop Checkout - Alert title', 'Pay now?'),
    message: t(
      'Universal Shop Checkout - payment webview redirect message',
      "We'll forward you to a secure and trusted payment processing partner, which will handle all your payment information",
    ),
    okLabel: t('Universal Shop Checkout - Footer - Checkout button', 'Buy now'),
    cancelable: true,
    onConfirm,
  })
