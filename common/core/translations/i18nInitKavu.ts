/*
 * Prepares i18next in three steps: the language is restored, the edition's texts are laid over the
 * shared ones, and both go to `init`. The restore has to end first, since `lng` is read from the
 * store. A missing table rejects the start.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { settings } from 'common/base/settings/settings'
import { rehydrateWithOptionalCachedValue } from 'common/core/stores/hydration'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import i18next from 'i18next'
import { baseTranslations, type Translations } from './baseTranslations'

/** Restores the guest's language first; it is only ever set here. */
export async function i18nInitKavu(
  languageStore: PersistableStore & { language: LanguageCode },
  editionTranslations: Translations,
) {
  await rehydrateWithOptionalCachedValue(languageStore)
  const resources = Object.fromEntries(
    settings.services.locize.supportedLanguages.map(language => {
      const [base, edition] = [baseTranslations[language], editionTranslations[language]]
      if (!base || !edition) throw new Error(`Translations for ${language} are not available`)
      return [language, { translation: { ...base, ...edition } }]
    }),
  )
  // A key may contain a colon, as in 'Test - Station: {{name}}', which must not split it; the v3
  // format finds plurals under `_plural`.
  await i18next.init({
    resources,
    lng: languageStore.language,
    compatibilityJSON: 'v3',
    keySeparator: false,
    nsSeparator: false,
    // Texts are drawn as text: an escaped apostrophe would be seen.
    interpolation: { escapeValue: false },
  })
}
