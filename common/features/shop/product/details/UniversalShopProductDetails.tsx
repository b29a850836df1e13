/*
 * Opens the product named by the route and shows it, from loading through configuring to adding it
 * to the cart. Shared stores hold the state: the content store has the product, the config store
 * the guest's choices, and the cart store the outcome of adding. The screen starts the load, then
 * draws whichever state the content store reports. Only a signed-in guest gets the configurator
 * and the footer; others see the product with a login prompt. The configurator and the footer read
 * the stores themselves instead of receiving props.
 */
import { useNavigation } from '@react-navigation/native'
import { useOnReturn } from 'common/backend/useOnReturn'
import { FullScreenLoadingIndicator } from 'common/components/blocks/FullScreenLoadingIndicator'
import { GenericErrorBlock } from 'common/components/blocks/GenericErrorBlock'
import { Block, ContentContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { navigateToUniversalShopScreen, popToTop } from 'common/core/navigation/NavigationService'
import { trackUniversalShopProductView } from 'common/features/analytics/shopTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react'
import type Animated from 'react-native-reanimated'
import { UniversalShopLoginTouchable } from '../../cart/UniversalShopLoginTouchable'
import { useCartButton } from '../../cart/useCartButton'
import { ShopLoadFailure } from '../../catalog/ShopLoadFailure'
import { useUniversalShopContext } from '../../shopStores'
import { ShopCommonAttributesLayouts } from '../attributes/ShopCommonAttributesLayouts'
import { ProductVariantConfigurationCard } from '../items/ProductVariantConfigurationCard'
import { ValidationFailuresWithAdditionalInfoCards } from '../items/ValidationFailuresWithAdditionalInfoCards'
import type { Upid } from '../ShopProduct'
import { ProductPresentation } from './ProductPresentation'
import { StandardContentScreenProductDetails } from './StandardContentScreenProductDetails'
import { UniversalShopProductDetailFooter } from './UniversalShopProductDetailFooter'

/**
 * All three ids are needed to find a product. If one is missing, nothing is loaded and the guest
 * is told at once that the product is not available.
 */
export function UniversalShopProductDetails({ route }: { route: { params?: Partial<Upid> } }) {
  const { catalogId, productId, subsetId } = route.params ?? {}
  if (!catalogId || !productId || !subsetId) {
    return (
      <ScreenWithoutProduct>
        <ProductGone />
      </ScreenWithoutProduct>
    )
  }
  // The key makes React build a new screen when any of the ids changes, so effects that run once
  // on mount run again for the next product.
  return (
    <ProductScreen key={`${catalogId}/${productId}/${subsetId}`} upid={{ catalogId, productId, subsetId }} />
  )
}

const ProductScreen = observer(function ProductScreen({ upid }: { upid: Upid }) {
  const { universalShopStore, contentStore, productConfigStore, productOfferStore, guestStore, cartStore } =
    useUniversalShopContext()
  const { isLoggedIn } = useLoginContext().userStore
  const cartButton = useCartButton()
  const scroller = useRef<Animated.ScrollView>(null)
  const navigation = useNavigation()

  // The order matters: the configuration is initialised from the content store, so that store has
  // to be turned to this product first. Calling this again starts the configuration afresh.
  const open = () => {
    universalShopStore.loadShopProductAndRefreshChildStores(upid)
    productConfigStore.initProductConfigFromContentStore()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: another product gets a screen of its own
  useLayoutEffect(open, [])
  // Opening it again would drop what the guest has configured.
  useOnReturn({
    ask: open,
    // The store is shared between products, so a loaded product counts only if it is the one of
    // this screen.
    isAnswered: () => contentStore.productId === upid.productId && !!contentStore.product,
    isLasting: true,
  })
  // Asks for the price only and leaves the configuration as it is.
  useOnReturn({ ask: () => productOfferStore.updatePriceForCurrentConfiguration() })
  useOnFocusTrueOnce(() => trackUniversalShopProductView(upid))
  // Runs after the first render and again when the guest signs in on this screen. Layout effects
  // run before it, so `open` has already been called by then.
  useEffect(() => {
    if (!isLoggedIn) return
    // A sign-out has emptied the configuration.
    productConfigStore.initProductConfigFromContentStore()
    guestStore.loadShopPartiesGql()
  }, [isLoggedIn, productConfigStore, guestStore])
  useOnReturn({
    ask: () => isLoggedIn && guestStore.loadShopPartiesGql(),
    // An empty list counts as not answered, so parties that failed to load can be asked for again.
    isAnswered: () => guestStore.parties.length > 0,
    isLasting: true,
  })

  // The outcome has three cases: true leads to the cart, another truthy value means there are
  // reasons to show, and a falsy one leaves the screen as it is.
  const addToCart = async () => {
    const outcome = await cartStore.addItemToCart(productConfigStore.cartInput)
    // A guest who has gone elsewhere meanwhile stays there.
    if (!navigation.isFocused()) return
    // The strict comparison matters, since a truthy outcome that is not true has to reach the
    // branch that scrolls. That scroll waits for a frame, so that newly added cards can be drawn
    // first.
    if (outcome === true) {
      // From the cart no way leads back to the filled product: one more press would buy it twice.
      popToTop()
      navigateToUniversalShopScreen('UniversalShopCart')
    }
    // The reasons stand below the last card.
    else if (outcome) requestAnimationFrame(() => scroller.current?.scrollToEnd())
  }

  // The first render happens before the layout effect has called `open`, when the store may still
  // hold another product. Comparing the ids keeps that one from flashing up.
  if (contentStore.isProductLoading || contentStore.productId !== upid.productId) {
    return <ShopProductDetailLoadingComponent />
  }
  // A product that is gone offers the way to the shop, whereas any other failure offers a retry,
  // which runs `open` again.
  if (!contentStore.product) {
    return (
      <ScreenWithoutProduct>
        {contentStore.isProductGone ? <ProductGone /> : <ShopLoadFailure onRetry={open} />}
      </ScreenWithoutProduct>
    )
  }

  return (
    <>
      <StandardContentScreenProductDetails
        title={contentStore.productTitle}
        image={contentStore.productHeaderImage}
        rightButtons={[cartButton]}
        scrollerRef={scroller}
        footer={isLoggedIn && <AddToCartFooter onPress={addToCart} />}
      >
        <ProductPresentation />
        <ContentContainer marginTop="std" paddingBottom="std">
          {isLoggedIn ? (
            <ProductConfigurator />
          ) : (
            <UniversalShopLoginTouchable
              redirectRouteName="UniversalShopProductDetails"
              redirectParams={upid}
            />
          )}
        </ContentContainer>
      </StandardContentScreenProductDetails>
      <FullScreenLoadingOverlay
        isVisible={cartStore.adding}
        message={t('Universal Shop - add to from cart - screen overlay message', 'Adding products...')}
      />
    </>
  )
})

/**
 * Reads the stores in an observer of its own, so a change to an item redraws this part without the
 * picture and the header around it.
 */
const ProductConfigurator = observer(function ProductConfigurator() {
  const { contentStore, productConfigStore: config, cartStore } = useUniversalShopContext()
  return (
    <>
      <ShopCommonAttributesLayouts commonAttributes={contentStore.productCommonAttributes ?? []} />
      <Block marginTop="std" style={{ gap: 16 }}>
        {config.productVariantConfigurations.map(item => {
          // Several items may share an attribute and an option, so deleting also passes the item's
          // own id to say which one goes. It runs through the quantity attribute because the
          // counts have to fall with the items.
          const { attributeId, quantityCharacteristicId, productVariantConfigurationId: id } = item
          return (
            <ProductVariantConfigurationCard
              key={id}
              productVariantConfiguration={item}
              onChange={changed => config.updateProductVariantConfiguration(changed)}
              onDelete={() => config.decrementQuantityAttribute(attributeId, quantityCharacteristicId, id)}
            />
          )
        })}
      </Block>
      <ValidationFailuresWithAdditionalInfoCards
        validationFailures={cartStore.productConfigurationValidationFailures}
      />
    </>
  )
})

/** Apart from the screen, which would otherwise be drawn anew with every price. */
const AddToCartFooter = observer(function AddToCartFooter({ onPress }: { onPress: () => void }) {
  // The press is possible only when the configuration is ready and the last validated one was
  // valid. Either of them being false disables the button.
  const { productConfigStore, productOfferStore, cartStore } = useUniversalShopContext()
  return (
    <UniversalShopProductDetailFooter
      priceForCurrentConfiguration={productOfferStore.aggregatedPricesForCurrentProductConfiguration}
      disabled={
        !productConfigStore.isProductConfigurationReadyForCart ||
        !cartStore.isLastValidatedProductConfigurationValid
      }
      onPress={onPress}
    />
  )
})

/**
 * Keeps the back and cart buttons within reach while there is no product to show. The hook among
 * the props runs on every render, so the order of hooks stays the same.
 */
const ScreenWithoutProduct = observer(function ScreenWithoutProduct({ children }: { children: ReactNode }) {
  return (
    <StandardContentScreenProductDetails title="" rightButtons={[useCartButton()]}>
      {children}
    </StandardContentScreenProductDetails>
  )
})

/** Links live longer than what they lead to. */
const ProductGone = () => (
  <GenericErrorBlock
    backgroundColor="appBackgroundColor"
    text={t('Shop - Product gone - text', 'This product is no longer available.')}
    retryText={t('Universal Shop - Universal shop empty list - button text', 'Browse the shop')}
    onRetryPress={() => navigateToUniversalShopScreen('UniversalShop')}
  />
)

/**
 * Uses the same frame as the failures, so the header stays in place when loading ends in one of
 * them.
 */
const ShopProductDetailLoadingComponent = () => (
  <ScreenWithoutProduct>
    <FullScreenLoadingIndicator />
  </ScreenWithoutProduct>
)
