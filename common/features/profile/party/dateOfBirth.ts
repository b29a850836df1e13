import { padDayAndMonth, parseAppDate } from 'common/base/dateTime/appDate'
import { APP_DATE_FORMAT, CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment, momentTz, parseMomentTz } from 'common/base/dateTime/momentTz'

export const DATE_OF_BIRTH_LENGTH = APP_DATE_FORMAT.length

/** Puts the dots in as the guest types, and lets the guest delete them. */
export function maskDateOfBirth(text: string, previous: string) {
  const isTyping = text.length > previous.length
  // One more digit between the others would push out the last of the year.
  if (previous.length === DATE_OF_BIRTH_LENGTH && text.length === DATE_OF_BIRTH_LENGTH + 1) return previous
  const digits = (isTyping ? padDayAndMonth(text) : text).replace(/\D/g, '').slice(0, 8)
  const dotAfter = (count: number) =>
    digits.length > count || (digits.length === count && isTyping) ? '.' : ''
  return digits.slice(0, 2) + dotAfter(2) + digits.slice(2, 4) + dotAfter(4) + digits.slice(4)
}

export function isValidDateOfBirth(text: string) {
  const date = parseAppDate(text)
  return !!date && date.isBefore(getNowMoment()) && date.format(CALENDAR_DATE_FORMAT) > '1900-01-01'
}

export const formatDateForEditing = (date: string | null) =>
  date ? momentTz(date).format(APP_DATE_FORMAT) : ''

export const formatDateForSaving = (text: string) =>
  text ? parseMomentTz(text, APP_DATE_FORMAT).format(CALENDAR_DATE_FORMAT) : null
