import type { Translations } from 'common/core/translations/baseTranslations'

/** Where this edition says something in other words than the shared product. */
export const talveroTranslations: Translations = { en: {}, de: {} }
