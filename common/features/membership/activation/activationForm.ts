/*
 * Turns a membership definition into the parameters of a form, and the filled form back into input
 * for the backend. activationParameters runs before the FormStore is made; the two functions at
 * the end read that store when the guest or the staff send it. Both turn date ranges into start
 * and end dates through toDates, so the stay looks the same wherever it is sent.
 */
import type { MembershipDefinitionFragment, MembershipFormInput } from 'common/backend/operations.generated'
import { getTodaysDate } from 'common/base/dateTime/momentTz'
import type { FormParameter } from 'common/features/forms/FormParameter'
import type { FormStore } from 'common/features/forms/FormStore'
import { t } from 'i18next'
import { ADULTS, CHILDREN } from './validFor'

type Definition = Pick<MembershipDefinitionFragment, 'submissionType' | 'inputFields' | 'dateRange'>

const MOST_CHILDREN_ONLINE = 3

/** A guest's own card is for one adult; only staff activate a card for several. */
export function activationParameters(
  { submissionType, inputFields, dateRange }: Definition,
  isOffline: boolean,
  today = getTodaysDate(),
): FormParameter[] {
  // A deep copy keeps changes to the form's fields away from the definition that was passed in. A
  // null list becomes an empty one.
  const copies: FormParameter[] = JSON.parse(JSON.stringify(inputFields ?? []))
  const fields = isOffline ? copies : copies.filter(({ id }) => id !== ADULTS).map(withCapOnChildren)
  // An application has no stay of its own here, even if its definition carries a dateRange.
  if (submissionType !== 'CODE' || !dateRange) return fields

  // The comparison below is one of strings, which follows the calendar only as long as both are
  // written YYYY-MM-DD. With today at 2025-07-10, a minimum of 2025-06-01 becomes 2025-07-10,
  // 2025-07-17 stays, and null stays null.
  const { minimumDate } = dateRange
  return [
    ...fields,
    {
      ...dateRange,
      minimumDate: minimumDate && minimumDate < today ? today : minimumDate,
      numberOfDaysInputTitle: t('Membership - Activate - Number of nights input title', 'Number of nights'),
      displayTitle: 'DateAndNumberOfDaysPicker',
    },
  ]
}

const withCapOnChildren = (field: FormParameter) =>
  field.__typename === 'IntegerParameter' && field.id === CHILDREN
    ? { ...field, maximum: MOST_CHILDREN_ONLINE }
    : field

/**
 * Keeps id and value and drops whatever else an entry carries. A group that the form lacks becomes
 * null, not an empty list.
 */
const entries = <Value>(inputs?: { id: string; value: Value }[]) =>
  inputs?.map(({ id, value }) => ({ id, value })) ?? null

/**
 * A range that was not filled in yields two empty strings, so callers get both fields in any case.
 */
const toDates = (range?: { start: string; end: string }) => ({
  startDate: range?.start ?? '',
  endDate: range?.end ?? '',
})

export function membershipMapFormInputs({ formInputs }: FormStore): MembershipFormInput {
  return {
    dateRangeInputs:
      formInputs.dateRangeInputs?.map(({ id, value }) => ({ id, value: toDates(value) })) ?? [],
    decimalInputs: entries(formInputs.decimalInputs),
    emailAddressInputs: entries(formInputs.emailAddressInputs),
    integerInputs: entries(formInputs.integerInputs),
    locationInputs: entries(formInputs.locationInputs),
    longTextInputs: entries(formInputs.longTextInputs),
    phoneNumberInputs: entries(formInputs.phoneNumberInputs),
    shortTextInputs: entries(formInputs.shortTextInputs),
    singleChoiceInputs: entries(formInputs.singleChoiceInputs),
    imageInputs: entries(formInputs.imageInputs),
    booleanInputs: null,
  }
}

export const membershipGetDateRangeFromFormStore = ({ formInputs }: FormStore) =>
  toDates(formInputs.dateRangeInputs?.[0]?.value)
