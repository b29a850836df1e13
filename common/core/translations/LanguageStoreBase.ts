/*
 * Holds the guest's language, keeps it on the device and restarts the app when it changes. The
 * value goes through `setLanguage` at a change and after a restore, so a code the settings lack
 * gives way to the device's choice, and the engagement service is told. `changeLanguage` sets it
 * first, then lets `saveLanguage` tell a backend, and restarts last; the new run reads the
 * language back from the record.
 */
import { delay, delayAtMost } from 'common/base/delay'
import { logError } from 'common/base/logger'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { settings } from 'common/base/settings/settings'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { getPreferredLanguages } from 'common/platform/device'
import { engagement } from 'common/platform/services/engagement'
import { restartApp } from 'common/platform/start/restartApp'
import { observable, runInAction } from 'mobx'

/** Each language in its own words. */
export const supportedLanguageNames: Record<LanguageCode, string> = { en: 'English', de: 'Deutsch' }

const RESTART_DELAY = 3000
const LONGEST_SAVE = 5000

export class LanguageStoreBase implements PersistableStore {
  @observable accessor language = getBestDefaultLanguage()
  @observable accessor rehydrated = false
  /** From the change until the app restarts. */
  @observable accessor savingLanguage = false
  persistenceKey = 'LanguageStore'
  isPriority = false
  config = {
    supportedLanguages: settings.services.locize.supportedLanguages.map(code => ({
      code,
      name: supportedLanguageNames[code],
    })),
  }

  setLanguage(code?: string) {
    this.language =
      this.config.supportedLanguages.find(language => language.code === code)?.code ??
      getBestDefaultLanguage()
    engagement.setLanguage(this.language)
  }

  /** Texts are loaded once, so the app starts anew in the new language, whether or not the backend hears of it. */
  async changeLanguage(code: LanguageCode) {
    try {
      // In one action, so nobody sees the new language without `savingLanguage`.
      runInAction(() => {
        this.savingLanguage = true
        this.setLanguage(code)
      })
      await delayAtMost(this.saveLanguage(code), LONGEST_SAVE)
    } catch (error) {
      logError(error)
    }
    await delay(RESTART_DELAY)
    restartApp()
  }

  /**
   * Does nothing here; a subclass with a backend overrides it.
   */
  async saveLanguage(_code: LanguageCode) {}

  afterRehydrate() {
    this.setLanguage(this.language)
  }

  getPersistedValues() {
    return { language: this.language }
  }

  /** The language stays when the guest signs out. */
  clearUserData() {}
}

/**
 * Compares the first preferred language by prefix, so 'de-CH' gives 'de'; where nothing matches or
 * the phone names none, the default is taken.
 */
export function getBestDefaultLanguage(): LanguageCode {
  const { supportedLanguages, defaultLanguage } = settings.services.locize
  const [preferred = ''] = getPreferredLanguages()
  return supportedLanguages.find(language => preferred.startsWith(language)) ?? defaultLanguage
}
