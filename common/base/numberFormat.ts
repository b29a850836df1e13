import type { LanguageCode } from './settings/SettingsTree'

let language: LanguageCode = 'en'

/** Those who read German are at home here; those who read English come from all over. */
const locales: Record<LanguageCode, string> = { en: 'en', de: 'de-CH' }

export function setNumberLocale(code: LanguageCode) {
  language = code
}

// Phones take long to make one, and lists write hundreds of numbers.
const formats = new Map<string, Intl.NumberFormat>()

export function formatNumber(value: number, decimals = 0) {
  const key = `${language} ${decimals}`
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals }
  const format = formats.get(key) ?? new Intl.NumberFormat(locales[language], digits)
  formats.set(key, format)
  return format.format(value)
}

export const formatAltitude = (metres: number) => `${formatNumber(metres)}m`

/** For carts and orders that name none. */
export const DEFAULT_CURRENCY = 'CHF'

/** Money reads the same in every language. Nothing for a sum that did not come. */
export const formatAmount = (currency: string | null, amount: number | null) =>
  typeof amount === 'number' ? `${currency || DEFAULT_CURRENCY} ${amount.toFixed(2)}` : ''
