/*
 * Decides whether an answer fits its parameter. The form store asks isValidValue for each answered
 * question, and asks it about null when a required one is empty, so the result for null decides
 * whether that question holds up the form. The checks take unknown values and test the shape
 * before they look inside.
 */
import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon'
import { isNonNullable, isValidEmailAddress, isValidPhoneNumber } from 'common/base/guards'
import type {
  DecimalParameter,
  FormParameter,
  IntegerParameter,
  LocationParameter,
  ShortTextParameter,
  SingleChoiceParameter,
} from '../FormParameter'

type Polygon = Parameters<typeof booleanPointInPolygon>[1]

/**
 * Null and arrays are objects to typeof as well, hence the two extra conditions.
 */
const isRecord = (answer: unknown): answer is Record<string, unknown> =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer)

/**
 * Both bounds are inclusive and a missing one is no limit, while 0 is a real bound. NaN fails
 * either comparison, so "abc" is rejected even without bounds.
 */
const isWithin = (number: number, minimum?: number | null, maximum?: number | null) =>
  number >= (minimum ?? -Infinity) && number <= (maximum ?? Infinity)

/** Reads the number that a text begins with, so a unit may follow it. */
const readDecimal = (text: string) => Number.parseFloat(text.replace(/,/g, '.'))
/**
 * An empty bound has to become null: parsed, it would be NaN and reject every number.
 */
const readBound = (text?: string | null) => (text ? readDecimal(text) : null)

/**
 * A maximum of 0 means no limit. With 3, "Gian" is too long.
 */
export const isValidShortText = (answer: unknown, { maximumLength }: ShortTextParameter) =>
  typeof answer === 'string' && (!maximumLength || answer.length <= maximumLength)

export const isValidLongText = (answer: unknown) => isNonNullable(answer) && answer !== ''

export const isValidIntegerValue = (answer: unknown, { minimum, maximum }: IntegerParameter) =>
  typeof answer === 'number' && isWithin(answer, minimum, maximum)

/**
 * With the bounds "1" and "5,5", "5,2" is read as 5.2 and passes, while "7" does not.
 */
export const isValidDecimalValue = (answer: unknown, { minimumDecimal, maximumDecimal }: DecimalParameter) =>
  typeof answer === 'string' &&
  isWithin(readDecimal(answer), readBound(minimumDecimal), readBound(maximumDecimal))

export const isValidDateRange = (answer: unknown) => isRecord(answer) && 'start' in answer && 'end' in answer

export function isValidLocation(answer: unknown, { allowedRegions }: LocationParameter) {
  if (!isRecord(answer)) return false
  // Longitude comes first, the order that Turf expects.
  const point = [Number(answer.longitude), Number(answer.latitude)]
  // Without a list of regions every place is allowed, but an empty list allows none.
  return allowedRegions?.some(({ polygon }) => booleanPointInPolygon(point, polygon as Polygon)) ?? true
}

/**
 * An object without selections still counts as answered in the store, so it fails here even when
 * the question is optional.
 */
export const isValidProductChoice = (answer: unknown) =>
  isRecord(answer) && Array.isArray(answer.selections) && answer.selections.length > 0

/**
 * Compares ids, so an equal copy of a value passes too.
 */
export const isValidSingleChoiceValue = (answer: unknown, { values }: SingleChoiceParameter) =>
  isRecord(answer) && values.some(({ id }) => id === answer.id)

export function isValidValue(answer: unknown, parameter: FormParameter) {
  switch (parameter.__typename) {
    case 'ShortTextParameter':
      return isValidShortText(answer, parameter)
    case 'LongTextParameter':
    case 'ImageParameter':
      return isValidLongText(answer)
    case 'EmailAddressParameter':
      return isValidEmailAddress(answer)
    case 'PhoneNumberParameter':
      return isValidPhoneNumber(answer)
    case 'IntegerParameter':
      return isValidIntegerValue(answer, parameter)
    case 'DecimalParameter':
      return isValidDecimalValue(answer, parameter)
    case 'DateRangeParameter':
      return isValidDateRange(answer)
    case 'LocationParameter':
      return isValidLocation(answer, parameter)
    case 'ProductChoiceParameter':
      return isValidProductChoice(answer)
    case 'SingleChoiceParameter':
      return isValidSingleChoiceValue(answer, parameter)
    case 'PartyParameter':
      // Holds for null as well, so a required party never keeps a form incomplete.
      return true
    default:
      // Booleans, times and types that the app does not know yet have no field to answer them in.
      return false
  }
}
