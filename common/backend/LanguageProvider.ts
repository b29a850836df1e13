import type { LanguageCode } from 'common/base/settings/SettingsTree'

interface LanguageStore {
  language: LanguageCode
}

// Every request names the guest's language, and the store that keeps it sends requests itself.
export class LanguageProvider {
  private static store: LanguageStore = { language: 'en' }

  static setStore(store: LanguageStore) {
    LanguageProvider.store = store
  }

  static get language() {
    return LanguageProvider.store.language
  }
}
