/*
 * Shows a full-screen form for typing a new address or editing a saved one. An effect fills the
 * form store with fields built from the address and from the titles and countries of the checkout
 * store, so the fields are rebuilt when one of these changes. Saving maps the form to an input and
 * sends it through the checkout store; only a success clears the form and closes it.
 */
import { ModalHeader } from 'common/components/forms/ModalHeader'
import { ContentContainer, ContentScroller } from 'common/components/layout'
import { FullScreenLoadingOverlay } from 'common/components/modals/FullScreenLoadingOverlay'
import { FullScreenModal } from 'common/components/modals/FullScreenModal'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { createFormStoreWithProfileRef } from 'common/features/forms/FormStore'
import { InputParameterFieldGroup } from 'common/features/forms/InputParameterFieldGroup'
import { Title } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useUniversalShopContext } from '../../shopStores'
import { CancelSaveFooter } from '../CancelSaveFooter'
import type { ShopAddress } from '../UniversalShopCheckoutStore'
import {
  canSaveAddress,
  createAddressFormFields,
  mapFormInputsToCreateAddressInput,
  mapFormInputsToUpdateAddressInput,
  mapShopAddressToFormInput,
} from './addressFields'

/**
 * CHANGE belongs to the card of the selected address, where it opens the list; the form itself
 * knows only ADD and EDIT.
 */
export type AddressAction = 'ADD' | 'CHANGE' | 'EDIT'

export interface UniversalShopAddressFormProps {
  isVisible: boolean
  onClose: () => void
  action: 'ADD' | 'EDIT'
  /**
   * Needed for EDIT: without it nothing is sent and the form stays open. ADD ignores it.
   */
  address?: ShopAddress
}

const getActionTitle = (action: 'ADD' | 'EDIT') =>
  action === 'EDIT'
    ? t('Universal Shop - edit  address modal - title text', 'Edit address')
    : t('Universal Shop - create new address modal - title text', 'New address')

const countriesFailedText = () =>
  t(
    'Universal Shop - Checkout - loading countries error',
    'The countries could not be loaded. Please try again later',
  )

/** What was typed of a new address stays until it is saved, also while the form is hidden. */
export const UniversalShopAddressForm = observer(function UniversalShopAddressForm({
  isVisible,
  onClose,
  action,
  address,
}: UniversalShopAddressFormProps) {
  const { checkoutStore } = useUniversalShopContext()
  const { titles, countries } = checkoutStore
  // The initializer runs once per mount, so hiding and showing the form keeps the same store and
  // what was typed in it.
  const [form] = useState(createFormStoreWithProfileRef)
  useEffect(() => {
    form.setParameters(
      action === 'ADD'
        ? createAddressFormFields(titles, countries)
        : mapShopAddressToFormInput(address, titles, countries),
    )
  }, [form, action, address, titles, countries])

  // Runs each time an edit form is opened. ADD leaves early, as clearing here would lose a
  // half-typed new address. If the reload brings a different address object, the effect above sets
  // the fields anew.
  useEffect(() => {
    if (!isVisible || action !== 'EDIT') return
    // A change that was cancelled is none.
    form.clearValues()
    // What is not touched follows the address, which another phone may have changed.
    checkoutStore.loadAddresses()
  }, [isVisible, action, form, checkoutStore])

  const { comparator } = useThemeComponents().universalShop.address?.countries ?? {}
  // The checkout does not wait for the countries: most guests have an address.
  useEffect(() => {
    // Countries that are already there are not loaded again. After a failure the list is still
    // empty, so opening the form once more is another try.
    if (!isVisible || checkoutStore.countries.length > 0) return
    checkoutStore.loadCountries(comparator).then(haveCome => {
      if (!haveCome) showToastLongCenter(countriesFailedText())
    })
  }, [isVisible, checkoutStore, comparator])

  // Covers both kinds of saving: it disables the save button and shows the overlay, so the same
  // address is not sent twice.
  const isSaving = checkoutStore.creatingAddress || checkoutStore.updatingAddress
  const send = () => {
    if (action === 'ADD') return checkoutStore.createAddress(mapFormInputsToCreateAddressInput(form))
    return (
      action === 'EDIT' &&
      address &&
      checkoutStore.updateAddress(mapFormInputsToUpdateAddressInput(form, address))
    )
  }
  const save = async () => {
    // A falsy result leaves the form open with all that was typed, so the guest can try again. The
    // values must not be cleared before this point.
    if (!(await send())) return
    form.clearValues()
    onClose()
  }

  const parameters = form.parameters ?? []
  // The number of rows up to and including the street: 4 with a title field (title, first name,
  // last name, street), 3 without one. If there is no street yet, findIndex gives -1 and the sum
  // is 0, which puts all rows into the second group.
  const rowsToStreet = parameters.findIndex(({ id }) => id === 'street') + 1

  return (
    <FullScreenModal isVisible={isVisible} onRequestClose={onClose} onModalHide={onClose}>
      <ModalHeader hideModal={onClose} noShadow />
      <ContentContainer marginTop="tiny" marginBottom="small">
        <Title.std>{getActionTitle(action)}</Title.std>
      </ContentContainer>
      <ContentScroller hasHorizontalPadding={false} keyboardShouldPersistTaps="handled">
        {/* A long text such as the street ends its group: it draws no line below. */}
        {[parameters.slice(0, rowsToStreet), parameters.slice(rowsToStreet)].map((rows, index) => (
          <InputParameterFieldGroup
            // biome-ignore lint/suspicious/noArrayIndexKey: there are always these two
            key={index}
            formStore={form}
            group={{ __typename: 'InputParameterGroup', id: '', title: null, parameters: rows }}
          />
        ))}
      </ContentScroller>
      <CancelSaveFooter
        cancelLabel={t('todo todo', 'CANCEL')}
        saveLabel={t('todo tdo', 'SAVE')}
        isSaveDisabled={isSaving || !canSaveAddress(form)}
        onCancel={onClose}
        onSave={save}
      />
      <FullScreenLoadingOverlay isVisible={isSaving} />
    </FullScreenModal>
  )
})
