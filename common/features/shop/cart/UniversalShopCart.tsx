import { useNavigation } from '@react-navigation/native'
import { formatAmount } from 'common/base/numberFormat'
import { Block, ContentContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { useSetter } from 'common/core/hooks/async'
import { useLoadOnVisit, useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToUniversalShopScreen } from 'common/core/navigation/NavigationService'
import { trackShopCartViewed } from 'common/features/analytics/shopTracking'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { UniversalShopStdFooterButton } from '../cards/UniversalShopStdFooterButton'
import { useUniversalShopContext } from '../shopStores'
import {
  getItemsToPay,
  isReadyForCheckout,
  parseShopCartItemAddonsToValueLabelArray,
  parseShopCartItemAttributesToStringArray,
} from './cartItemTexts'
import { UniversalShopCartEmptyComponent } from './UniversalShopCartEmptyComponent'
import { UniversalShopCartItem } from './UniversalShopCartItem'
import { UniversalShopLoginTouchable } from './UniversalShopLoginTouchable'
import type { ShopCartItem } from './UniversalShopProductCartStore'

const title = () => t('Shop - Cart - Screen title', 'Shopping Cart')

export const UniversalShopCart = observer(function UniversalShopCart() {
  const { userStore } = useLoginContext()
  if (userStore.isLoggedIn) return <SignedInCart />
  return (
    <StandardContentScreenHeavyTitle title={title()}>
      <ContentContainer>
        <UniversalShopLoginTouchable redirectRouteName="UniversalShopCart" redirectParams={{}} />
      </ContentContainer>
    </StandardContentScreenHeavyTitle>
  )
})

const SignedInCart = observer(function SignedInCart() {
  const { cartStore } = useUniversalShopContext()
  const { backgroundColor } = useThemeComponents().universalShop.cart
  useOnFocusTrueOnce(trackShopCartViewed)
  useLoadOnVisit(() => cartStore.show())

  const navigation = useNavigation()
  const [isCheckingCart, checkOut] = useSetter(async () => {
    await cartStore.load()
    // A guest who has gone elsewhere meanwhile stays there.
    if (navigation.isFocused() && isReadyForCheckout(cartStore.cart)) {
      navigateToUniversalShopScreen('UniversalShopCheckout')
    }
  })

  const { cart, cartTotal } = cartStore
  const items = cart?.items ?? []
  const isReady = cartTotal !== null && isReadyForCheckout(cart)
  return (
    <>
      <StandardContentScreenHeavyTitle
        title={title()}
        backgroundColor={backgroundColor === 'transparent' ? undefined : backgroundColor}
        paddingBottom="small"
        footer={
          <UniversalShopStdFooterButton
            text={t('Universal Shop - Cart - Checkout button label', 'CHECKOUT')}
            Subtext={cart && isReady ? formatAmount(cart.currency, cartTotal) : undefined}
            disabled={!isReady}
            loading={isCheckingCart}
            onPress={checkOut}
          />
        }
      >
        <UniversalShopCartHeaderComponent />
        {items.map((item, position) => (
          <CartRow key={item.cartItemId} item={item} isLast={position === items.length - 1} />
        ))}
        {items.length === 0 && <UniversalShopCartEmptyComponent />}
      </StandardContentScreenHeavyTitle>
      <FullScreenLoadingOverlay
        isVisible={cartStore.removing}
        message={t('Universal Shop - remove from cart - screen overlay message', 'Removing...')}
      />
    </>
  )
})

const CartRow = observer(function CartRow({ item, isLast }: { item: ShopCartItem; isLast: boolean }) {
  const { cartStore } = useUniversalShopContext()
  const { cart } = cartStore
  return (
    <ContentContainer>
      <UniversalShopCartItem
        {...item}
        currency={cart?.currency ?? null}
        hasExpired={!!cart && !getItemsToPay(cart).includes(item)}
        image={item.image?.url}
        attributes={parseShopCartItemAttributesToStringArray(item.attributes)}
        addons={parseShopCartItemAddonsToValueLabelArray(item.addons)}
        isLastItem={isLast}
        onRemove={() =>
          removeFromCartAreYouSureAlert(() => cartStore.removeItemFromCart(item.upid, item.cartItemId))
        }
      />
    </ContentContainer>
  )
})

const removeFromCartAreYouSureAlert = (onConfirm: () => void) =>
  areYouSureAlert({
    title: t('Universal Shop Cart - Remove - Remove title text', 'Are you sure?'),
    message: t(
      'Universal Shop Cart - Remove - Removal message',
      'Please confirm if you want to delete this item',
    ),
    okLabel: t('Universal Shop Cart - Remove - Remove text', 'Confirm'),
    okIsDestructive: true,
    onConfirm,
  })

const UniversalShopCartHeaderComponent = () => <Block marginTop="tiny" />
