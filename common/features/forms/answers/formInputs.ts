import type { FormParameter } from '../FormParameter'
import type { Answer, Answers } from './formAnswers'

export interface FormInput<Value = unknown> {
  id: string
  nameId?: string | null
  value: Value
}

/** In the order in which the groups are sent. */
const inputKeys = {
  DateRangeParameter: 'dateRangeInputs',
  DecimalParameter: 'decimalInputs',
  EmailAddressParameter: 'emailAddressInputs',
  IntegerParameter: 'integerInputs',
  LocationParameter: 'locationInputs',
  LongTextParameter: 'longTextInputs',
  PartyParameter: 'partyInputs',
  PhoneNumberParameter: 'phoneNumberInputs',
  ProductChoiceParameter: 'productChoiceInputs',
  ShortTextParameter: 'shortTextInputs',
  SingleChoiceParameter: 'singleChoiceInputs',
  ImageParameter: 'imageInputs',
} as const

type SentType = keyof typeof inputKeys
type SentValue<Type extends SentType> = Type extends 'SingleChoiceParameter' ? { id: string } : Answers[Type]

/** The answers as the backend takes them: grouped by kind, without empty groups. */
export type FormInputs = { [Type in SentType as (typeof inputKeys)[Type]]?: FormInput<SentValue<Type>>[] } & {
  /** No field fills it. */
  booleanInputs?: FormInput<boolean>[]
}

export interface SimpleInput extends FormInput<string | null> {
  /** Of a single choice, whose value is then its label. */
  valueId: string | null
}

export const createFormInputs = () =>
  Object.fromEntries(
    [...Object.values(inputKeys), 'booleanInputs'].map(key => [key, [] as FormInput[]]),
  ) as Record<keyof FormInputs, FormInput[]>

/** Null for the types that are never sent. */
export const getInputKeyForParameter = ({ __typename }: FormParameter): keyof FormInputs | null =>
  inputKeys[__typename as SentType] ?? null

/** Answers of every type are sent as they are kept. */
export const mapValueForParameter = (_parameter: FormParameter, answer?: Answer) => answer ?? null

/** The answer behind something that was sent earlier. */
export function mapInputForParameter(parameter: FormParameter, { value }: FormInput): Answer {
  if (parameter.__typename !== 'SingleChoiceParameter') return value as Answer
  return parameter.values.find(({ id }) => id === (value as { id: string } | null)?.id) ?? null
}
