/*
 * Checks, normalizes and extracts keycard numbers; the parsers return null for a code they cannot
 * use.
 */
import { matchStringToRegexSafely } from 'common/base/guards'
import { settings } from 'common/base/settings/settings'

/**
 * Groups of 8, 3 and 3 letters or digits, with each hyphen optional.
 */
const WTP_NUMBER = /^([a-z\d]{8})-?([a-z\d]{3})-?([a-z\d]{3})$/i

export const isWtpNumber = (text: string) => WTP_NUMBER.test(text.trim())

/**
 * “7k4t2m9q3xa-5bc” becomes “7K4T2M9Q-3XA-5BC”.
 */
export const normalizeWtpNumber = (text: string) => text.trim().replace(WTP_NUMBER, '$1-$2-$3').toUpperCase()

export const normalizeSkidataNumber = (text: string) => text.replace(/\s/g, '')

/**
 * Blanks may stand anywhere, as in “01-1614 7133 4051”.
 */
export const isSkidataNumber = (text: string) => /^01-\d+$/.test(normalizeSkidataNumber(text))

export const isSwissPassNumber = (text?: string) => /^\d{12}$/.test(text ?? '')

/** The code on the resort's own card links to its ticket shop, with the number between two marks. */
export function parseTicketShopLink(text: string) {
  const host = settings.features.keycard?.ticketShopHost
  return (host && matchStringToRegexSafely(text, new RegExp(`${host}/#(.*)#`))?.[1]) || null
}

export function parseSwissPassLink(text: string) {
  // “…?id=123456789012=more” gives “123456789012”; without “=” id is undefined and fails the
  // check.
  const [, id] = text.split('=')
  return isSwissPassNumber(id) ? id : null
}
