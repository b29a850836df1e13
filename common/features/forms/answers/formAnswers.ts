/*
 * Defines the shape of an answer for each parameter type and the answer that a question starts
 * with. The store calls getInitialValue only while it holds no entry for the parameter, so a
 * stored null wins over the initial value.
 */
import type { FormParameter, SingleChoiceValue } from '../FormParameter'
import type { FormInputs } from './formInputs'

/** Days as "YYYY-MM-DD"; a single day is both. */
export interface DateRange {
  start: string
  end: string
}

export interface Coordinates {
  longitude: number
  latitude: number
}

export interface ProductChoiceSelection {
  pickerId: string
  optionId: string
  /** The answers to the picker's own questions. */
  inputs: FormInputs
}

interface ProductChoice {
  selections: ProductChoiceSelection[]
}

export interface Party {
  members: { id: string; firstName?: string | null; lastName?: string | null; dateOfBirth?: string | null }[]
}

/** What the store keeps for each type of parameter. */
export interface Answers {
  /**
   * With never, the answer type shrinks to null alone, as for times.
   */
  BooleanParameter: never
  DateRangeParameter: DateRange
  /** As typed: a comma stays a comma. */
  DecimalParameter: string
  EmailAddressParameter: string
  ImageParameter: { base64Payload: string }
  IntegerParameter: number
  LocationParameter: Coordinates
  LongTextParameter: string
  PartyParameter: Party
  PhoneNumberParameter: string
  ProductChoiceParameter: ProductChoice
  ShortTextParameter: string
  /**
   * The whole value with its label is kept, though only its id is sent.
   */
  SingleChoiceParameter: SingleChoiceValue
  TimeParameter: never
}

export type Answer<Parameter extends FormParameter = FormParameter> = Answers[Parameter['__typename']] | null

/**
 * An initial 0 or empty text survives, since only null and undefined are replaced. Types without a
 * case start out with null.
 */
export function getInitialValue(parameter: FormParameter): Answer {
  switch (parameter.__typename) {
    case 'ShortTextParameter':
    case 'LongTextParameter':
    case 'EmailAddressParameter':
    case 'PhoneNumberParameter':
      return parameter.initialStringValue ?? null
    case 'IntegerParameter':
      return parameter.initialIntegerValue ?? null
    case 'SingleChoiceParameter':
      return parameter.initialSingeChoiceValue ?? null
    default:
      return null
  }
}
