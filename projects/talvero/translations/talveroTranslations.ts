import type { Translations } from 'common/core/translations/baseTranslations'

/** Where this edition says something in other words than the shared product. */
export const talveroTranslations: Translations = {
  en: {
    'MapBoxMap - User not in region':
      'You seem to be outside of the region, so the map stays with the results.',
  },
  de: {},
}
