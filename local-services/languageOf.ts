/*
 * German if the header starts with "de", English in all other cases.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'

export const languageOf = (request: Request): LanguageCode =>
  request.headers.get('accept-language')?.startsWith('de') ? 'de' : 'en'
