import { useNavigation } from '@react-navigation/native'
import { formatAmount } from 'common/base/numberFormat'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { Keyboard } from 'react-native'
import { UniversalShopStdFooterButton } from '../cards/UniversalShopStdFooterButton'
import { getItemsToPay, isReadyForCheckout } from '../cart/cartItemTexts'
import type { ShopCart } from '../cart/UniversalShopProductCartStore'
import { useUniversalShopContext } from '../shopStores'
import { sayCartChanged } from './UniversalShopCheckoutStore'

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

  const pay = async (confirmedCart: ShopCart) => {
    const typeId = paymentStoreKavu.selectedPaymentMethodTypeId
    // A purchase that completed while the dialog was open has taken the confirmation with it.
    if (!typeId || !checkoutStore.termsAndConditionsConfirmed) return
    // A link may have led elsewhere meanwhile, where nobody would see the payment's page.
    const isSeen = () => navigation.isFocused()
    if (!isSeen()) return navigateToUniversalShopScreen('UniversalShopCheckout')
    if ((await checkoutStore.initializeWebviewPayment(typeId, confirmedCart, isSeen)) === false)
      onCartChange()
  }

  const payWithTypedCode = async (shownCart: ShopCart, code: string) => {
    Keyboard.dismiss()
    let problem: string | undefined
    await cartStore.applyPromoCode(reason => {
      problem = reason
    })
    const { cart, cartQuestion } = cartStore
    if (!cart || !isReadyForCheckout(cart) || !navigation.isFocused()) return
    // It may count all the same: its answer got lost, and so did the cart that would tell.
    if (problem && cartQuestion.hasFailed && !cartQuestion.isAsking) {
      const text = t(
        'Universal Shop - Checkout - code not checked',
        'We could not check whether {{code}} counts. Please try again.',
        { code },
      )
      return showToastLongCenter(text)
    }
    if (idsToPay(cart) === idsToPay(shownCart)) return askToPay(cart, () => pay(cart), { code, problem })
    // Another phone has changed more than the code.
    sayCartChanged(cart)
    onCartChange()
  }

  const confirm = () => {
    if (!cart) return
    const code = cartStore.promoCodeToApply
    if (code) payWithTypedCode(cart, code)
    else if (cartTotal === 0) pay(cart)
    else askToPay(cart, () => pay(cart))
  }

  return (
    <UniversalShopStdFooterButton
      // The cart's button has the same key, but only this one charges.
      text={t('Universal Shop - Cart - Checkout button label', 'CONFIRM & PAY', { context: 'pay' })}
      Subtext={cart && formatAmount(cart.currency, cartTotal)}
      disabled={isCheckoutDisabled}
      loading={cartStore.applyingPromoCode}
      onPress={confirm}
    />
  )
})

const idsToPay = (cart: ShopCart) =>
  getItemsToPay(cart)
    .map(({ cartItemId }) => cartItemId)
    .join()

/** A code that was typed and not applied may have changed the sum on the button, or nothing, against all hopes. */
function askToPay(
  { currency, defaultTotal }: ShopCart,
  onConfirm: () => void,
  typed?: { code: string; problem?: string },
) {
  const sum = typed && { code: typed.code, price: formatAmount(currency, defaultTotal) }
  const message = [
    typed?.problem,
    sum &&
      (typed.problem
        ? t('Universal Shop - Checkout - price without code', 'Without {{code}} you pay {{price}}.', sum)
        : t('Universal Shop - Checkout - price with code', 'With {{code}} you pay {{price}}.', sum)),
    defaultTotal > 0 &&
      t(
        'Universal Shop Checkout - payment webview redirect message',
        "We'll forward you to a secure and trusted payment processing partner, which will handle all your payment information",
      ),
  ]
  areYouSureAlert({
    title: typed?.problem
      ? t('Universal Shop - Checkout - pay without code', 'Pay without this code?')
      : t('Universal Shop Checkout - Alert title', 'Pay now?'),
    message: message.filter(Boolean).join('\n\n'),
    okLabel: t('Universal Shop Checkout - Footer - Checkout button', 'Buy now'),
    cancelable: true,
    onConfirm,
  })
}
