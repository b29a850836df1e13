/*
 * Translates between a shop address and the generic form, in both directions. One function builds
 * the fields with their initial values, and another finds the answers by field id and makes the
 * backend's input of them, for new addresses as well as for updates. The ids are the link between
 * the two: an id changed on one side only would silently send an empty value. The check before
 * saving goes through the same mapping, so it judges what would be sent.
 */
import type { ShopAddressInput } from 'common/backend/operations.generated'
import type { SimpleInput } from 'common/features/forms/answers/formInputs'
import type { FormParameter, SingleChoiceValue } from 'common/features/forms/FormParameter'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import type { ShopAddress } from '../UniversalShopCheckoutStore'
import { translateAddressCountry, translateAddressTitle } from './addressTexts'

/**
 * The id is the value that gets saved; the label is only for display.
 */
const titleChoice = (id: string) => ({ id, label: translateAddressTitle(id) })
const countryChoice = (id: string) => ({ id, label: translateAddressCountry(id) })
/** The only choice of its field, which therefore shows as a switch. */
const IS_DEFAULT = { id: 'isDefault', label: '' }

/**
 * Fields are required unless the caller says otherwise. An override has to come after the spread,
 * as with the company, or it would be overwritten.
 */
const text = (id: string, name: string, initialStringValue?: string) => ({
  id,
  name,
  required: true,
  placeholder: t('Universal Shop - Checkout - address form placeholder', 'Enter'),
  initialStringValue,
})

const words = (...field: Parameters<typeof text>) =>
  ({ __typename: 'ShortTextParameter', ...text(...field), autoCapitalize: 'WORDS' }) as const

const choice = (id: string, name: string, values: SingleChoiceValue[], initial?: SingleChoiceValue) =>
  ({
    __typename: 'SingleChoiceParameter',
    id,
    name,
    required: true,
    values,
    initialSingeChoiceValue: initial,
  }) as const

/** The fields of the address form, filled in from an address that is being edited. */
export function mapShopAddressToFormInput(
  address: ShopAddress | undefined,
  titles: string[] | null,
  countries: string[],
): FormParameter[] {
  // Null titles mean that the form has no such field, while an empty list gives a required field
  // without choices, which blocks saving.
  const title = choice(
    'title',
    t('Universal Shop - Checkout - address form title', 'Title'),
    titles?.map(titleChoice) ?? [],
    address?.title ? titleChoice(address.title) : undefined,
  )
  // The order here is the order on the screen. The form also looks for the id 'street' to split
  // the rows into two groups after it.
  return [
    ...(titles ? [title] : []),
    words(
      'first-name',
      t('Universal Shop - Checkout - address form first name', 'First name'),
      address?.firstName,
    ),
    words(
      'last-name',
      t('Universal Shop - Checkout - address form last name', 'Last name'),
      address?.lastName,
    ),
    {
      __typename: 'LongTextParameter',
      ...text(
        'street',
        t('Universal Shop - Checkout - address form street name', 'Street'),
        address?.addressLines.join('\n'),
      ),
    },
    {
      ...words(
        'company',
        t('Universal Shop - Checkout - address form company name', 'Company'),
        address?.company,
      ),
      required: false,
    },
    {
      __typename: 'ShortTextParameter',
      ...text(
        'zip-code',
        t('Universal Shop - Checkout - address form zip code', 'Postal code'),
        address?.postalCode,
      ),
    },
    words('city', t('Universal Shop - Checkout - address form city', 'City'), address?.city),
    choice(
      'country',
      t('Universal Shop - Checkout - address form country', 'Country'),
      countries.map(countryChoice),
      address && countryChoice(address.countryCode),
    ),
    {
      __typename: 'PhoneNumberParameter',
      ...text('phone', t('Universal Shop - Checkout - address form phone', 'Phone'), address?.phone),
    },
    {
      ...choice(
        'default',
        t('Universal Shop - Checkout - is default address form', 'Default address'),
        [IS_DEFAULT],
        address?.isDefault ? IS_DEFAULT : undefined,
      ),
      required: false,
    },
  ]
}

/**
 * Without an address all fields start empty, and the default switch is off.
 */
export const createAddressFormFields = (titles: string[] | null, countries: string[]) =>
  mapShopAddressToFormInput(undefined, titles, countries)

/**
 * A field without an answer is no error here: texts become empty, the title becomes null. Whether
 * required fields are filled in is for the form store to tell.
 */
function mapAddressSimpleInputToBaseInput(inputs: SimpleInput[]): ShopAddressInput {
  const inputOf = (fieldId: string) => inputs.find(({ id }) => id === fieldId)
  const textOf = (fieldId: string) => inputOf(fieldId)?.value ?? ''
  // The street is one text with line breaks: 'Chesa Alva' and 'Via Maistra 1' on two lines become
  // two address lines. The empty case is handled apart, since splitting an empty text would give
  // one empty line instead of none. The default switch has a single choice, so any answer to it
  // means yes.
  return {
    addressLines: textOf('street') ? textOf('street').split(/\r?\n/) : [],
    city: textOf('city'),
    company: textOf('company'),
    countryCode: inputOf('country')?.valueId ?? '',
    firstName: textOf('first-name'),
    isDefault: !!inputOf('default'),
    lastName: textOf('last-name'),
    phone: textOf('phone'),
    postalCode: textOf('zip-code'),
    region: null,
    title: inputOf('title')?.valueId ?? null,
  }
}

export const mapFormInputsToCreateAddressInput = (form: FormStore) =>
  mapAddressSimpleInputToBaseInput(form.simpleInputs)

/** Without a list of titles the form asks for none, and the address keeps the one that it has. */
export function mapFormInputsToUpdateAddressInput(form: FormStore, { id, title }: ShopAddress) {
  const input = mapAddressSimpleInputToBaseInput(form.simpleInputs)
  // The title comes after the spread to replace the null of a form without titles: null from the
  // form and 'mrs' in the address give 'mrs'.
  return { id, ...input, title: input.title ?? title }
}

/** Blanks are no name. */
export function canSaveAddress(form: FormStore) {
  // A last name of a single blank counts as filled in for a plain emptiness check, but trims to
  // nothing and is refused here.
  const { firstName, lastName } = mapFormInputsToCreateAddressInput(form)
  return form.valuesOk && !!firstName.trim() && !!lastName.trim()
}
