import { padDayAndMonth } from 'common/base/dateTime/appDate'
import type { MaskType } from './inputSettings'

const placeholders: Record<string, RegExp> = { 9: /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /./ }

/**
 * Fits what is typed into a pattern, in which 9 stands for a digit, A for a letter, S for either and * for anything.
 * A separator appears only with the character after it, so that deleting never gets stuck on one.
 */
export function maskText(text: string, type: MaskType, format: string) {
  if (type === 'only-numbers') return text.replace(/\D/g, '')
  const pattern = type === 'datetime' ? format.replace(/[a-z]/gi, '9') : format
  const typed = [...text]
  let masked = ''
  let separators = ''
  for (const sign of pattern) {
    const allowed = placeholders[sign]
    if (!allowed) {
      if (typed[0] === sign) typed.shift()
      separators += sign
      continue
    }
    const position = typed.findIndex(character => allowed.test(character))
    if (position < 0) break
    masked += separators + typed.splice(0, position + 1).pop()
    separators = ''
  }
  return masked
}

/** Keeps day, month and year within what a birthday can be while they are typed; gives the digits alone. */
export function clampDateOfBirth(text: string, currentYear: number) {
  let digits = padDayAndMonth(text).replace(/\D/g, '').slice(0, 8)
  // No day begins with a 4 and no month with a 2: these are whole already.
  if (digits.length <= 2 && digits >= '4') digits = `0${digits}`
  if (digits.length === 3 && digits.slice(2) >= '2') digits = `${digits.slice(0, 2)}0${digits.slice(2)}`
  const atMost = (start: number, limit: number) =>
    Number(digits.slice(start)) > limit ? `${digits.slice(0, start)}${limit}` : digits
  if (digits.length <= 2) return atMost(0, digits.length === 1 ? 3 : 31)
  if (digits.length <= 4) return atMost(2, digits.length === 3 ? 1 : 12)
  return atMost(4, currentYear)
}
