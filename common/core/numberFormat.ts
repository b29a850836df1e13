import type { LanguageCode } from 'common/core/settings/SettingsTree'

let language: LanguageCode = 'en'

/** Numbers are written as the country does it, in the words of the language. */
export function setNumberLocale(code: LanguageCode) {
  language = code
}

export function formatNumber(value: number, decimals = 0) {
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals }
  return new Intl.NumberFormat(`${language}-CH`, digits).format(value)
}
