import { getNowMoment, momentTz, parseMomentTz } from 'common/base/dateTime/momentTz'

const TYPED = 'DD.MM.YYYY'
const STORED = 'YYYY-MM-DD'

export const DATE_OF_BIRTH_LENGTH = TYPED.length

/** Puts the dots in as the guest types, and lets the guest delete them. */
export function maskDateOfBirth(text: string, previous: string) {
  const digits = text.replace(/\D/g, '').slice(0, 8)
  const isTyping = text.length > previous.length
  const dotAfter = (count: number) =>
    digits.length > count || (digits.length === count && isTyping) ? '.' : ''
  return digits.slice(0, 2) + dotAfter(2) + digits.slice(2, 4) + dotAfter(4) + digits.slice(4)
}

export function isValidDateOfBirth(text: string) {
  const date = parseMomentTz(text, TYPED)
  return date.format(TYPED) === text && date.isBefore(getNowMoment()) && date.format(STORED) > '1900-01-01'
}

export const formatDateForEditing = (date: string | null) => (date ? momentTz(date).format(TYPED) : '')

export const formatDateForSaving = (text: string) => (text ? parseMomentTz(text, TYPED).format(STORED) : null)
