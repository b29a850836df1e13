/*
 * Lets the guest see, choose, add, edit and remove delivery addresses during the checkout. The
 * same card serves in two places: on the checkout page for the selected address, and in a modal
 * list with one card for each saved address. The cards share their state through the checkout
 * store, so an address picked in the list shows up on the page at once. What a card's button opens
 * depends on its action: CHANGE opens the list, ADD and EDIT open the form.
 */
import { EmptyAnswer } from 'common/components/blocks/EmptyAnswer'
import { TextButton } from 'common/components/buttons/TextButton'
import { StandardButton } from 'common/components/buttons/themed/StandardButton'
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { Block, ContentScroller, Row } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { RadioItem } from 'common/components/sheets/RadioItem'
import { useBoolean, useHasBeenTrue } from 'common/core/hooks/state'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import type { FunctionComponent } from 'react'
import { KeyValueCard } from '../../cards/KeyValueCard'
import { StdUniversalShopContainer } from '../../cards/StdUniversalShopContainer'
import { useUniversalShopContext } from '../../shopStores'
import type { ShopAddress } from '../UniversalShopCheckoutStore'
import { getAddressSummary } from './addressTexts'
import type { AddressAction, UniversalShopAddressFormProps } from './UniversalShopAddressForm'

export const UniversalShopCheckoutAddressSelector = observer(function UniversalShopCheckoutAddressSelector() {
  // Without a selected address the card offers ADD and goes straight to the form; with one it
  // offers CHANGE and goes to the list, from which the other addresses can be reached.
  const { selectedAddress } = useUniversalShopContext().checkoutStore
  return (
    <UniversalShopCheckoutAddressCard
      address={selectedAddress}
      action={selectedAddress ? 'CHANGE' : 'ADD'}
      hideDefaultAddressIndicator
    />
  )
})

/**
 * The texts are looked up at each call and not once when the module loads, so they follow the
 * language in use at that time.
 */
const getButtonTextForCardAction = (action: AddressAction) =>
  ({
    ADD: t('Universal Shop - Checkout - add address button label', 'ADD'),
    CHANGE: t('Universal Shop - Checkout - change address button label', 'CHANGE'),
    EDIT: t('Universal Shop - Checkout - edit address button label', 'EDIT'),
  })[action]

interface AddressCardProps {
  address?: ShopAddress
  action: AddressAction
  /**
   * Not enough by itself: a default address gets no remove button even if this is set.
   */
  canRemove?: boolean
  /**
   * Takes effect only together with an address; otherwise the card has a plain heading in place of
   * the radio button.
   */
  canSelect?: boolean
  hideDefaultAddressIndicator?: boolean
}

/**
 * Each card contains the list modal, and that modal contains cards again. The nesting ends only
 * because a hidden modal does not mount its children; rendering them regardless would never finish
 * once there is a saved address.
 */
const UniversalShopCheckoutAddressCard: FunctionComponent<AddressCardProps> = observer(function AddressCard({
  address,
  action,
  canRemove,
  canSelect,
  hideDefaultAddressIndicator,
}) {
  const { checkoutStore } = useUniversalShopContext()
  // Only CHANGE opens this list. Picking an address there does not close it; the guest does that.
  const [isListVisible, showList, hideList] = useBoolean(false)
  // An open form outlives a switch of the card from ADD to CHANGE: for both actions it gets ADD
  // and no address, so its fields are not replaced while someone is typing.
  const [isFormVisible, showForm, hideForm] = useBoolean(false)
  const label = t('Universal shop - Universal shop delivery section title', 'Address')
  return (
    <StdUniversalShopContainer style={{ gap: 8 }}>
      {canSelect && address ? (
        <RadioItem
          id={address.id}
          label={label}
          checked={checkoutStore.selectedAddress?.id === address.id}
          onPress={() => checkoutStore.setSelectedAddress(address)}
        />
      ) : (
        <Title.small>{label}</Title.small>
      )}
      {address && <Body.small color="gray4">{getAddressSummary(address).join('\n')}</Body.small>}
      {address?.isDefault && !hideDefaultAddressIndicator && (
        <Body.tiny color="gray4">
          {t('Universal Shop - Checkout - address set as default text', 'Set as default address')}
        </Body.tiny>
      )}
      {action === 'ADD' && (
        <EmptyAnswer
          question={checkoutStore.addressQuestion}
          failureText={t(
            'Universal Shop - Checkout - addresses not loaded',
            'Your addresses could not be loaded.',
          )}
          onRetry={() => checkoutStore.loadAddresses()}
        >
          <NoAddressWarning />
        </EmptyAnswer>
      )}
      <Row alignItems="center">
        <Row flex={1}>
          {canRemove && !address?.isDefault && (
            <TextButton
              icon="trash"
              color="red1"
              textSize="small"
              onPress={() => address && checkoutStore.removeAddress(address.id)}
            >
              {t('Universal Shop - Checkout - remove address button label', 'Remove')}
            </TextButton>
          )}
        </Row>
        <StandardButton
          text={getButtonTextForCardAction(action)}
          onPress={action === 'CHANGE' ? showList : showForm}
        />
        <UniversalShopChangeOrAddAddressModal isVisible={isListVisible} onClose={hideList} />
        {/* The first address may come from another phone, while a new one is being typed here. */}
        <AddressFormOnDemand
          isVisible={isFormVisible}
          onClose={hideForm}
          {...(action === 'EDIT' ? { action, address } : { action: 'ADD' })}
        />
      </Row>
    </StdUniversalShopContainer>
  )
})

/** Most guests pay without opening the form, which brings the code of every kind of field along. */
function AddressFormOnDemand(props: UniversalShopAddressFormProps) {
  // Once shown, the form stays mounted when it is hidden again, which keeps its store and thereby
  // a new address that is not saved yet.
  if (!useHasBeenTrue(props.isVisible)) return null
  // The module is loaded at the first render that gets here. Later calls return the same cached
  // module, so the component keeps its identity and React does not remount it. A normal import of
  // a value from that file at the top would load it at once; the type import there is erased.
  const {
    UniversalShopAddressForm,
  }: typeof import('./UniversalShopAddressForm') = require('./UniversalShopAddressForm')
  return <UniversalShopAddressForm {...props} />
}

/**
 * Stands inside EmptyAnswer, which is given a separate text and a retry for addresses that could
 * not be loaded.
 */
const NoAddressWarning = () => (
  <Row alignItems="center" justifyContent="center" marginVertical="tiny" style={{ gap: 8 }}>
    <KavuIcon name="info" iconSize="xSmall" color="red1" />
    <Body.std color="red1">
      {t('Universal Shop - Checkout - add address body test', 'No address set')}
    </Body.std>
  </Row>
)

const UniversalShopChangeOrAddAddressModal = observer(function UniversalShopChangeOrAddAddressModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean
  onClose: () => void
}) {
  // The overlay for a removal lies over the whole list and not over a single card, as the store
  // has one flag for all of them.
  const { addresses, removingAddress } = useUniversalShopContext().checkoutStore
  // Belongs to the form for a new address, which is separate from the edit form that each card in
  // the list has.
  const [isFormVisible, showForm, hideForm] = useBoolean(false)
  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={onClose} onModalHide={onClose}>
      <ModalHeader hideModal={onClose} noShadow />
      <ContentScroller hasHorizontalPadding={false} keyboardShouldPersistTaps="handled">
        <Block padding="small" paddingBottom="xLrg" style={{ gap: 16 }}>
          {addresses.map(address => (
            <UniversalShopCheckoutAddressCard
              key={address.id}
              address={address}
              action="EDIT"
              canRemove
              canSelect
            />
          ))}
          <KeyValueCard
            label={t('Universal shop - checkout - add new addres modal', 'Add new address')}
            Value={<KavuIcon name="add" iconSize="small" color="gray4" />}
            onPress={showForm}
          />
        </Block>
      </ContentScroller>
      <AddressFormOnDemand isVisible={isFormVisible} onClose={hideForm} action="ADD" />
      <FullScreenLoadingOverlay isVisible={removingAddress} />
    </FullScreenModal>
  )
})
