import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { Block, ContentContainer, ContentDivider, LoadingContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { trackShopCheckoutPageView } from 'common/features/analytics/shopTracking'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useDeferredValue } from 'react'
import { getOverlayMessageForPromoCodeAction, isReadyForCheckout } from '../cart/cartItemTexts'
import { UniversalShopCartEmptyComponent } from '../cart/UniversalShopCartEmptyComponent'
import { UniversalShopLoginTouchable } from '../cart/UniversalShopLoginTouchable'
import { useUniversalShopContext } from '../shopStores'
import { UniversalShopCheckoutAddressSelector } from './address/UniversalShopCheckoutAddressSelector'
import { PromoCodeRow } from './PromoCodeRow'
import { UnconfirmedPayment } from './payment/UnconfirmedPayment'
import { UniversalShopCheckoutPaymentMethod } from './payment/UniversalShopCheckoutPaymentMethod'
import { UniversalShopCheckoutWebviewModal } from './payment/UniversalShopCheckoutWebviewModal'
import { CheckboxConfirmationStyle } from './terms/CheckboxConfirmationStyle'
import { UniversalShopCheckoutFooter } from './UniversalShopCheckoutFooter'
import { UniversalShopCheckoutSummary } from './UniversalShopCheckoutSummary'
import { useCheckoutLoad } from './useCheckoutLoad'

const title = () => t('Universal Shop - Checkout - Screen title', 'Checkout')

export const UniversalShopCheckout = observer(function UniversalShopCheckout({
  route,
}: {
  route: { params?: object }
}) {
  const { userStore } = useLoginContext()
  // Whoever leads here hands over a new record.
  if (userStore.isLoggedIn) return <SignedInCheckout visit={route.params} />
  return (
    <StandardContentScreenHeavyTitle title={title()}>
      <ContentContainer>
        <UniversalShopLoginTouchable redirectRouteName="UniversalShopCheckout" redirectParams={{}} />
      </ContentContainer>
    </StandardContentScreenHeavyTitle>
  )
})

const SignedInCheckout = observer(function SignedInCheckout({ visit }: { visit?: object }) {
  const { cartStore, checkoutStore } = useUniversalShopContext()

  useOnFocusTrueOnce(trackShopCheckoutPageView)
  const { hasFailed, load } = useCheckoutLoad(visit)
  // The screen starts to slide in with its frame; the sections follow in slices.
  const isFrameDrawn = useDeferredValue(true, false)

  // A payment that has begun keeps its page, whatever becomes of the cart.
  const isPaying = checkoutStore.checkingOut || checkoutStore.isWebviewVisible

  if (checkoutStore.supplierVerificationData && !isPaying) {
    return (
      <StandardContentScreenHeavyTitle title={title()}>
        <UnconfirmedPayment />
      </StandardContentScreenHeavyTitle>
    )
  }

  if (cartStore.cart && !isReadyForCheckout(cartStore.cart) && !isPaying) {
    return (
      <StandardContentScreenHeavyTitle title={title()}>
        <UniversalShopCartEmptyComponent hasExpiredItems={cartStore.cart.items.length > 0} />
      </StandardContentScreenHeavyTitle>
    )
  }

  // What is missing would read as "no address" or "no terms".
  if (hasFailed && !isPaying) {
    return (
      <StandardContentScreenHeavyTitle title={title()}>
        <RetryNotice
          text={t('Universal Shop - Checkout - Not loaded', 'The checkout could not be loaded.')}
          onRetry={load}
        />
      </StandardContentScreenHeavyTitle>
    )
  }

  return (
    <>
      <StandardContentScreenHeavyTitle
        title={title()}
        footer={<UniversalShopCheckoutFooter onCartChange={load} />}
      >
        {isFrameDrawn && <CheckoutSections />}
      </StandardContentScreenHeavyTitle>
      {checkoutStore.isWebviewVisible && (
        <UniversalShopCheckoutWebviewModal isVisible hideModal={checkoutStore.clearWebviewData} />
      )}
      <FullScreenLoadingOverlay
        isVisible={checkoutStore.checkingOut}
        message={t('Universal Shop - checking out - overlay text', 'Checking out...')}
      />
      <FullScreenLoadingOverlay
        isVisible={cartStore.applyingPromoCode}
        message={getOverlayMessageForPromoCodeAction('APPLY')}
      />
      <FullScreenLoadingOverlay
        isVisible={cartStore.removingPromoCode}
        message={getOverlayMessageForPromoCodeAction('REMOVE')}
      />
    </>
  )
})

const CheckoutSections = observer(function CheckoutSections() {
  const { cartStore, checkoutStore } = useUniversalShopContext()
  return (
    <>
      <ContentContainer>
        <SectionHeadline headline={t('Universal shop - Universal shop payment section title', 'Payment')} />
        <Block style={{ gap: 16 }}>
          {cartStore.cartTotal !== 0 && <UniversalShopCheckoutPaymentMethod />}
          <UniversalShopCheckoutAddressSelector />
        </Block>
      </ContentContainer>
      <ContentDivider />
      <ContentContainer>
        <SectionHeadline
          headline={t('Universal shop - Universal shop summary section title', 'Order Summary')}
        />
        <UniversalShopCheckoutSummary />
        <PromoCodeRow />
      </ContentContainer>
      <ContentDivider />
      <ContentContainer paddingBottom="xLrg">
        <SectionHeadline
          headline={t(
            'Universal shop - Universal shop terms and conditions section title',
            'Terms & Conditions',
          )}
        />
        {checkoutStore.hasCurrentTerms ? (
          <CheckboxConfirmationStyle
            noMarginTop
            generalTermsAndConditions={checkoutStore.generalTermsAndConditions}
            confirmed={checkoutStore.termsAndConditionsConfirmed}
            onConfirm={confirmed => {
              checkoutStore.termsAndConditionsConfirmed = confirmed
            }}
          />
        ) : (
          <LoadingContainer>
            <Spinner />
          </LoadingContainer>
        )}
      </ContentContainer>
    </>
  )
})
