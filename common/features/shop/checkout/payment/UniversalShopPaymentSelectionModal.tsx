/*
 * Lets the guest choose a way to pay in a full-screen list and keeps that choice apart from the
 * store until it is saved. A tap only changes local state. What is shown as checked comes from
 * that state where it still fits the store's list, or else from the store's own selection. Saving
 * writes the checked method to the store and closes; cancelling just closes. Once the modal is
 * hidden, the local choice is forgotten, so the next opening starts from the store again.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, ContentScroller } from 'common/components/layout'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { PullToRefresh } from 'common/components/PullToRefresh'
import { RadioItem } from 'common/components/sheets/RadioItem'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import type { ShopPaymentMethodType } from 'common/features/profile/payment/PaymentStoreKavu'
import { Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { View } from 'react-native'
import { CancelSaveFooter } from '../CancelSaveFooter'
import { PAYMENT_ICON_SIZE, PaymentMethodTypeIcon } from './PaymentMethodTypeIcon'

interface UniversalShopPaymentSelectionModalProps {
  isVisible: boolean
  hideModal: () => void
  /**
   * Called on each tap on a method, thus before saving and also when the guest cancels afterwards.
   */
  onPaymentMethodChanged?: () => void
}

export const UniversalShopPaymentSelectionModal = observer(function UniversalShopPaymentSelectionModal({
  isVisible,
  hideModal,
  onPaymentMethodChanged,
}: UniversalShopPaymentSelectionModalProps) {
  const { paymentStoreKavu } = useProfileContext()
  // Undefined until the first tap of an opening, which lets the store's selection show through.
  // With `a` selected in the store and `b` tapped, `b` is checked. If a refresh then brings a list
  // without `b`, the search finds nothing and `a` is checked again.
  const [picked, setPicked] = useState<ShopPaymentMethodType>()
  const { paymentMethodTypes, selectedPaymentMethodType } = paymentStoreKavu
  // A refresh may have taken the picked one away.
  const pending = paymentMethodTypes?.find(({ id }) => id === picked?.id) ?? selectedPaymentMethodType

  // Leaves the payment store as it is, so that closing without saving needs no undo.
  const pick = (type: ShopPaymentMethodType) => {
    onPaymentMethodChanged?.()
    setPicked(type)
  }
  // Saves what is checked, not what was tapped, so a method that a refresh has removed cannot be
  // written back. Without a tap the current selection is written once more; with no selection at
  // all the modal only closes.
  const save = () => {
    if (pending) paymentStoreKavu.selectPaymentMethodType(pending)
    hideModal()
  }

  // The choice is cleared when the modal has been hidden, whichever way it was closed. Clearing it
  // in `hideModal` would let the check mark jump back while the list is still in sight.
  return (
    <FullScreenModal
      isVisible={isVisible}
      onRequestClose={hideModal}
      onModalHide={() => setPicked(undefined)}
    >
      <ModalHeader hideModal={hideModal} noShadow />
      <PaymentSelectionGroup selectedPaymentMethodType={pending} onPaymentMethodTypeSelected={pick} />
      <UniversalShopPaymentSelectionModalFooter onSubmit={save} onCancel={hideModal} />
    </FullScreenModal>
  )
})

/**
 * Shared by the scrolling group and the list in it, which pass the tap up to the modal unchanged.
 */
interface Selecting {
  onPaymentMethodTypeSelected: (type: ShopPaymentMethodType) => void
}

/**
 * Reads the refresh state itself, as an observer of its own, so that the spinner of a pull does
 * not redraw the whole modal.
 */
const PaymentSelectionGroup = observer(function PaymentSelectionGroup({
  selectedPaymentMethodType,
  onPaymentMethodTypeSelected,
}: Selecting & { selectedPaymentMethodType: ShopPaymentMethodType | null }) {
  const { isRefreshing, refreshPaymentMethods } = useProfileContext().paymentStoreKavu
  return (
    <DelayedRenderWrapper timeout={50}>
      <Block flex={1} marginHorizontal="small">
        <ContentScroller
          hasHorizontalPadding={false}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refreshPaymentMethods} />}
        >
          <PaymentMethodListHeader />
          <UniversalShopPaymentMethodTypes
            selected={selectedPaymentMethodType?.id}
            onPaymentMethodTypeSelected={onPaymentMethodTypeSelected}
          />
        </ContentScroller>
      </Block>
    </DelayedRenderWrapper>
  )
})

const PaymentMethodListHeader = () => (
  <Block marginTop="tiny" marginBottom="small">
    <Title.std>
      {t('Payment Methods - Selection - Select a payment method - Title', 'Select a payment method')}
    </Title.std>
  </Block>
)

/**
 * Renders nothing while the store has no list. Methods are compared by `id` and not by object,
 * since a refresh may bring new objects for the same methods.
 */
const UniversalShopPaymentMethodTypes = observer(function UniversalShopPaymentMethodTypes({
  selected,
  onPaymentMethodTypeSelected,
}: Selecting & { selected?: string }) {
  return useProfileContext().paymentStoreKavu.paymentMethodTypes?.map(method => (
    <Block key={method.id} justifyContent="center" marginVertical="tiny">
      <RadioItem
        id={method.id}
        label={method.displayName}
        checked={method.id === selected}
        onPress={() => onPaymentMethodTypeSelected(method)}
      />
      {/* Presses on the icon reach the radio item behind it. */}
      <View aria-hidden pointerEvents="none" style={{ position: 'absolute', right: 0 }}>
        <PaymentMethodTypeIcon type={method.type} width={PAYMENT_ICON_SIZE} />
      </View>
    </Block>
  ))
})

const UniversalShopPaymentSelectionModalFooter = (props: { onSubmit: () => void; onCancel: () => void }) => (
  <CancelSaveFooter
    cancelLabel={t('Universal shop - payment method selection - cancel button', 'CANCEL')}
    saveLabel={t('Universal shop - payment method selection - save button', 'SAVE')}
    onCancel={props.onCancel}
    onSave={props.onSubmit}
  />
)
