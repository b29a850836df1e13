import type { LanguageCode } from './settings/SettingsTree'

let language: LanguageCode = 'en'

/** Numbers are written as the country does it, in the words of the language. */
export function setNumberLocale(code: LanguageCode) {
  language = code
}

// Phones take long to make one, and lists write hundreds of numbers.
const formats = new Map<string, Intl.NumberFormat>()

export function formatNumber(value: number, decimals = 0) {
  const key = `${language} ${decimals}`
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals }
  const format = formats.get(key) ?? new Intl.NumberFormat(`${language}-CH`, digits)
  formats.set(key, format)
  return format.format(value)
}

export const formatAltitude = (metres: number) => `${formatNumber(metres)}m`
