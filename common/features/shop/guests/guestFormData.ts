import type { ShopPartyFragment, ShopPartyInput } from 'common/backend/operations.generated'
import { formatDateWithTimezone, parseAppDate } from 'common/base/dateTime/appDate'
import { t } from 'i18next'
import type { PerItemField } from '../product/ShopProduct'
import {
  failureThatSays,
  type ValidationFailure,
  type ValueWithValidationFailures,
  withNoValidationFailures,
  withValidationFailures,
} from './validationFailures'

/** Somebody for whom the user buys. */
export type ShopParty = ShopPartyFragment

const RESERVED_IDS = ['id', 'title', 'firstName', 'lastName', 'dateOfBirth', 'keycard', 'hasKeycard'] as const

/** A guest while being edited. Any further field answers a question of a product, under its attribute id. */
export type GuestFormData = Record<(typeof RESERVED_IDS)[number], ValueWithValidationFailures> &
  Record<string, ValueWithValidationFailures>

export interface AttributeValidationFailures {
  attributeId?: string | null
  validationFailures: ValidationFailure[]
}

const isFurtherField = (id: string) => !RESERVED_IDS.some(reserved => reserved === id)

export const keycardEntryOf = (party?: ShopParty) => party?.additionalData.find(({ id }) => id === 'keycard')

export function guestFormDataFromParty(party?: ShopParty): GuestFormData {
  const keycard = keycardEntryOf(party)
  const further = party?.additionalData.filter(({ id }) => isFurtherField(id)) ?? []
  return {
    ...Object.fromEntries(further.map(({ id, value }) => [id, withNoValidationFailures(value)])),
    id: withNoValidationFailures(party?.id),
    title: withNoValidationFailures(party?.title || 'mr'),
    firstName: withNoValidationFailures(party?.firstName ?? ''),
    lastName: withNoValidationFailures(party?.lastName ?? ''),
    dateOfBirth: withNoValidationFailures(formatDateWithTimezone(party?.dateOfBirth)),
    keycard: withNoValidationFailures(keycard?.value),
    hasKeycard: withNoValidationFailures(party?.firstName && keycard ? 'true' : 'false'),
  }
}

const entry = (id: string, value?: string) => ({ id, value, displayName: value })

/** One that is typed in part, or that no calendar has, would be saved as none. */
export const hasUnreadableDateOfBirth = ({ dateOfBirth }: GuestFormData) =>
  !!dateOfBirth.value && !parseAppDate(dateOfBirth.value)

/** A number is asked for only after "I have a keycard", and belongs to that answer. */
const isRequired = ({ attributeId, optional, requiredVariants }: PerItemField) =>
  !optional || (attributeId === 'keycard' && !!requiredVariants)

const isEmpty = (field: PerItemField, form: GuestFormData) =>
  !form[field.attributeId]?.value?.trim() && !('defaultValue' in field && field.defaultValue)

/** Every empty field that the product needs says so. */
export function withMissingFields(form: GuestFormData, fields: PerItemField[]): GuestFormData {
  const missing = failureThatSays(
    t('Product Variant Card - Guest - field missing', 'Please fill in this field'),
  )
  const marked = fields
    .filter(field => isRequired(field) && isEmpty(field, form))
    .map(({ attributeId }) => [attributeId, { value: '', validationFailures: [missing] }])
  return { ...form, ...Object.fromEntries(marked) }
}

/** What has been typed stays; everything else becomes what is saved by now. */
export const withNewerValues = (form: GuestFormData, before: GuestFormData, now: GuestFormData) => ({
  ...form,
  ...Object.fromEntries(
    Object.entries(now).filter(
      ([id, { value }]) => form[id]?.value === before[id]?.value && value !== before[id]?.value,
    ),
  ),
})

/**
 * With a product id the backend can tell whether the keycard is good for that product. Every property that the backend
 * takes has to stand here, or what the guest typed would be lost on the way.
 */
export function partyInputFromGuestFormData(
  form: GuestFormData,
  productId?: string | number,
): ShopPartyInput {
  const keycard = form.hasKeycard.value === 'true' ? form.keycard.value : undefined
  return {
    title: form.title.value,
    firstName: form.firstName.value,
    lastName: form.lastName.value,
    dateOfBirth: parseAppDate(form.dateOfBirth.value ?? '')?.format() ?? null,
    additionalData: [
      ...(keycard ? [entry('keycard', keycard)] : []),
      ...(keycard && productId ? [entry('productId', `${productId}`)] : []),
      ...Object.entries(form)
        .filter(([id]) => isFurtherField(id))
        .map(([id, { value }]) => entry(id, value)),
    ],
  } satisfies Record<Exclude<keyof ShopPartyInput, 'id'>, unknown>
}

/** Whether the backend has the guest as they were typed. */
export const isSavedAs =
  ({ id: _id, ...input }: ShopPartyInput) =>
  (party: ShopParty) =>
    JSON.stringify(partyInputFromGuestFormData(guestFormDataFromParty(party))) === JSON.stringify(input)

/** The keycard field shows them all, whichever attribute they name. */
export const addProductValidationFailuresToGuestFormData = (
  form: GuestFormData,
  attributeFailures: AttributeValidationFailures[],
) =>
  withValidationFailures(form, id =>
    id === 'keycard' ? attributeFailures.flatMap(({ validationFailures }) => validationFailures) : [],
  )
