import type { PartyMemberType } from 'common/features/profile/party/partyMemberTypes'

/** The backend sends null where parameters that the app builds itself leave a field out. */
type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null }

type Parameter<Type extends string, Fields = unknown> = {
  __typename: Type
  /** Key of the answer; unique within its form. */
  id: string
  /** Stable key of the name, sent along with the answer. */
  nameId?: string | null
  name: string
  required: boolean
} & Optional<Fields>

interface TextFields {
  placeholder: string
  initialStringValue: string
}

interface AutofillFields {
  /** The field of the guest's profile that gives the initial answer. */
  autofill: string
}

export type ShortTextParameter = Parameter<
  'ShortTextParameter',
  TextFields & AutofillFields & { maximumLength: number; autoCapitalize: string }
>
export type LongTextParameter = Parameter<'LongTextParameter', TextFields>
export type EmailAddressParameter = Parameter<'EmailAddressParameter', TextFields & AutofillFields>
export type PhoneNumberParameter = Parameter<'PhoneNumberParameter', TextFields>

export type IntegerParameter = Parameter<
  'IntegerParameter',
  { initialIntegerValue: number; minimum: number; maximum: number; subText: string }
>

export type DecimalParameter = Parameter<
  'DecimalParameter',
  { initialDecimalValue: string; minimumDecimal: string; maximumDecimal: string; baseUnitLabel: string }
>

export type BooleanParameter = Parameter<'BooleanParameter', { subText: string }>
export type TimeParameter = Parameter<'TimeParameter'>

export type DateRangeParameter = Parameter<
  'DateRangeParameter',
  {
    minimumDate: string
    maximumDate: string
    availableDates: { date: string }[]
    maximumConsecutiveDays: number
    calendarPrompt: string
    initialStartDate: string
    initialEndDate: string
    /** "DateAndNumberOfDaysPicker" asks for a first day and a number in place of two days. */
    displayTitle: string
    numberOfDaysInputTitle: string
  }
>

export type LocationParameter = Parameter<
  'LocationParameter',
  {
    placeholder: string
    validationErrorMessage: string
    /** GeoJSON polygons. Without the list any place will do. */
    allowedRegions: { polygon: unknown }[]
  }
>

export interface ProductOption {
  id: string
  name: string
  description?: string | null
  price?: { amount: string | number; currencyCode: string } | null
  images?: { url: string }[] | null
}

export interface ProductPicker {
  id: string
  title: string
  noSelectionLabel: string
  options: ProductOption[]
  /** Asked before an option counts as chosen; an empty list still asks to confirm. */
  parameters?: FormParameter[] | null
}

export type ProductChoiceParameter = Parameter<'ProductChoiceParameter'> & { pickers: ProductPicker[] }

export interface SingleChoiceValue {
  id: string
  label: string
  title?: string | null
}

export type SingleChoiceParameter = Parameter<
  'SingleChoiceParameter',
  // The backend spells it so.
  { initialSingeChoiceValue: SingleChoiceValue }
> & { values: SingleChoiceValue[] }

export type PartyParameter = Parameter<'PartyParameter'> & {
  memberTypes: PartyMemberType[]
  defaultMemberType: PartyMemberType
}

export type ImageParameter = Parameter<
  'ImageParameter',
  { placeholder: string; subText: string; maxHeight: number; maxWidth: number }
>

/** One question of a form that the backend describes. */
export type FormParameter =
  | BooleanParameter
  | DateRangeParameter
  | DecimalParameter
  | EmailAddressParameter
  | ImageParameter
  | IntegerParameter
  | LocationParameter
  | LongTextParameter
  | PartyParameter
  | PhoneNumberParameter
  | ProductChoiceParameter
  | ShortTextParameter
  | SingleChoiceParameter
  | TimeParameter

export interface InputParameterGroup {
  __typename: 'InputParameterGroup'
  id: string
  title: string | null
  parameters: FormParameter[]
}
