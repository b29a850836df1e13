/*
 * Shows the guest's saved cards on a profile page where they can be removed but not selected. The
 * loader in the header asks the store for the cards, the list and its header show what the store
 * holds, and an overlay covers the page during a removal. The parts pass no data to one another:
 * they meet in the payment store, and those that show its changing state are observers of their
 * own. The brands and types that the shop supports stand below the list.
 */
import { BasicScreen } from 'common/components/basicScreens/BasicScreen'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { HeaderActivityIndicator } from 'common/components/header/HeaderActivityIndicator'
import { Block, ContentContainer, ItemSeparator, Row } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { PullToRefresh } from 'common/components/PullToRefresh'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { useLoadOnVisit } from 'common/core/hooks/focus'
import { trackPaymentMethodScreenView } from 'common/features/analytics/profileTracking'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { FlatList } from 'react-native'
import { PaymentMethodListItem } from './PaymentMethodListItem'
import { PaymentBrandIcon, PaymentMethodTypeIcon } from './paymentIcons'

/**
 * Shared by brand and type logos, so that they stand in one row at the same width.
 */
const LOGO_WIDTH = 55

export const PaymentMethodsScreen = observer(function PaymentMethodsScreen() {
  const { paymentStore } = useProfileContext()
  useEffectOnce(trackPaymentMethodScreenView)
  // `refreshPaymentMethods` is handed over without an arrow function, so it has to work without
  // being called on the store. The supported methods come after the FlatList and not in its
  // footer, so they do not scroll with the cards.
  return (
    <BasicScreen
      title={t('Payment Methods - Profile screen title', 'Payment methods')}
      RightComponent={PaymentLoader}
    >
      <DelayedRenderWrapper timeout={50}>
        <FlatList
          data={paymentStore.paymentMethods}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <PaymentMethodListItem paymentMethod={item} canRemove disableSelect />}
          ItemSeparatorComponent={ItemSeparator}
          ListHeaderComponent={ListHeader}
          refreshControl={
            <PullToRefresh
              refreshing={paymentStore.isRefreshing}
              onRefresh={paymentStore.refreshPaymentMethods}
            />
          }
        />
        <SupportedPaymentMethods />
      </DelayedRenderWrapper>
      <FullScreenLoadingOverlay
        isVisible={paymentStore.isRemoving}
        message={t(
          'Payment Methods - Remove credit card - Removing payment method',
          'Removing your payment method...',
        )}
      />
    </BasicScreen>
  )
})

/**
 * Sits in the page header, outside the DelayedRenderWrapper, so the request does not wait for the
 * list to be rendered. As an observer of its own it takes in changes of `isLoading` without
 * rendering the whole screen again.
 */
const PaymentLoader = observer(function PaymentLoader() {
  const { paymentStore } = useProfileContext()
  useLoadOnVisit(() => paymentStore.loadPaymentMethods(true))
  return <HeaderActivityIndicator animating={paymentStore.isLoading} />
})

/**
 * Chooses between three states: nothing, the introduction to the cards, or an EmptyAnswer that is
 * given the state of the question and a way to retry. It is declared at module level so that
 * FlatList keeps it mounted between renders.
 */
const ListHeader = observer(function ListHeader() {
  const { paymentStore } = useProfileContext()
  const { hasPaymentMethods, listQuestion, isRefreshing } = paymentStore
  // The sign of a refresh stands there already.
  if (isRefreshing && !hasPaymentMethods && !listQuestion.isAnswered) return null
  // Cards come before the state of the question: as long as the store holds some, the introduction
  // stays, even if a later load has failed.
  return (
    <ContentContainer marginVertical="small">
      {hasPaymentMethods ? (
        <Body.std>
          {t(
            'Saved Payment Methods Screen - Headline',
            'Below is a list of your saved payment methods. When making a purchase in the shop, we offer you the option to save your payment method for future purchases. Tapping the X next to a saved payment method will remove it from your account.',
          )}
        </Body.std>
      ) : (
        <EmptyAnswer
          question={listQuestion}
          failureText={t('Payment Methods - Not loaded', 'Your payment methods could not be loaded.')}
          onRetry={() => paymentStore.loadPaymentMethods(true)}
        >
          <Body.std>
            {t(
              'Saved Payment Methods Screen - Headline - No saved payment methods',
              "You don't have any saved payment methods on your account. When making a purchase in the shop, we offer you the option to save your payment method for future purchases.",
            )}
          </Body.std>
        </EmptyAnswer>
      )}
    </ContentContainer>
  )
})

/**
 * The credit card type is left out because the brand logos already stand for it. With the brand
 * VISA and the types CREDIT_CARD and TWINT, two logos appear: VISA and TWINT.
 */
function SupportedPaymentMethods() {
  const { supportedCreditCardBrands, supportedPaymentTypes } = useProfileContext().paymentStore.config
  return (
    <Block alignItems="center" paddingHorizontal="small" paddingVertical="std">
      <Body.small color="gray4" textAlign="center">
        {t(
          'Saved Payment Methods Screen - Supported payment methods - Headline',
          'We support the following payment methods:',
        )}
      </Body.small>
      <Row marginTop="xSmall" style={{ gap: 8 }}>
        {supportedCreditCardBrands.map(brand => (
          <PaymentBrandIcon key={brand} brand={brand} width={LOGO_WIDTH} />
        ))}
        {supportedPaymentTypes
          .filter(type => type !== 'CREDIT_CARD')
          .map(type => (
            <PaymentMethodTypeIcon key={type} type={type} width={LOGO_WIDTH} />
          ))}
      </Row>
    </Block>
  )
}
