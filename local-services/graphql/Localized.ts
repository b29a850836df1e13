import type { LanguageCode } from 'common/base/settings/SettingsTree'

/** What guests read, in every language. The fields of the schema hand out theirs. */
export type Localized = Record<LanguageCode, string>

export const text = (en: string, de: string): Localized => ({ en, de })
