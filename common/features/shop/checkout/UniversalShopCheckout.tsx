import { RetryNotice } from 'common/components/blocks/RetryNotice'
import { Spinner } from 'common/components/blocks/Spinner'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { Block, ContentContainer, ContentDivider, LoadingContainer } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { StandardContentScreenHeavyTitle } from 'common/components/StandardContentScreen/StandardContentScreenHeavyTitle'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useOnFocusTrueOnce } from 'common/core/hooks/focus'
import { useHasBeenTrue } from 'common/core/hooks/state'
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
  // From then on the guest may be typing a new one, which no later failure may take away.
  const hasAddresses = useHasBeenTrue(
    !!checkoutStore.selectedAddress || checkoutStore.addressQuestion.isAnswered,
  )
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
        <UniversalShopCartEmptyComponent />
      </StandardContentScreenHeavyTitle>
    )
  }

  const failure = hasFailed && !isPaying && (
    <RetryNotice
      text={t('Universal Shop - Checkout - Not loaded', 'The checkout could not be loaded.')}
      onRetry={load}
    />
  )
  if (failure && !hasAddresses) {
    return <StandardContentScreenHeavyTitle title={title()}>{failure}</StandardContentScreenHeavyTitle>
  }

  return (
    <>
      <StandardContentScreenHeavyTitle
        title={title()}
        footer={<UniversalShopCheckoutFooter onCartChange={load} />}
      >
        {failure && checkoutStore.hasCurrentTerms && <Block marginBottom="std">{failure}</Block>}
        {isFrameDrawn && <CheckoutSections hasFailed={hasFailed} onRetry={load} />}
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

interface CheckoutSectionsProps {
  hasFailed: boolean
  onRetry: () => void
}

const CheckoutSections = observer(function CheckoutSections({ hasFailed, onRetry }: CheckoutSectionsProps) {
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
        ) : hasFailed ? (
          <RetryNotice
            text={t('Universal Shop - Checkout - terms not loaded', 'The terms could not be loaded.')}
            onRetry={onRetry}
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
