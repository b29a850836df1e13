import { sanityApiClient } from 'common/backend/sanityApiClient'
import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { LanguageStoreBase } from 'common/core/translations/LanguageStoreBase'
import { observable, runInAction } from 'mobx'
import type { ProfileStoreBase } from '../account/ProfileStoreBase'

const TEXTS = `*[_type == "settingsDigitalIdentity"][0]{
  "description": description[$language],
  "infoButtonContent": infoButtonContent[$language]
}`

type IdentityTexts = Record<'description' | 'infoButtonContent', string | null>

const getDigitalIdentityContent = (language: string) =>
  sanityApiClient.fetch<IdentityTexts | null>(TEXTS, { language })

/** The guest's details as a code to show at a desk, and the texts that explain it. */
export class DigitalIdentityStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'DigitalIdentityStore'
  @observable accessor rehydrated = false
  @observable accessor description = ''
  @observable accessor infoButtonContent = ''
  @observable accessor loadingContent = false

  constructor(
    private languageStore: Pick<LanguageStoreBase, 'language'>,
    private profileStore: Pick<ProfileStoreBase, 'profile'>,
  ) {}

  /** Readers go by the line, so a missing value leaves its line empty. */
  get digitalIdentityString() {
    const { profile } = this.profileStore
    return profile ? [profile.firstName, profile.lastName, profile.email, profile.phoneNumber].join('\n') : ''
  }

  /** The texts known so far stay when no new ones come. */
  loadContent = async () => {
    this.loadingContent = true
    try {
      const texts = await getDigitalIdentityContent(this.languageStore.language)
      if (!texts) return
      runInAction(() => {
        this.description = texts.description ?? ''
        this.infoButtonContent = texts.infoButtonContent ?? ''
      })
    } catch (error) {
      logError(error)
    } finally {
      this.loadingContent = false
    }
  }

  getPersistedValues() {
    return { description: this.description, infoButtonContent: this.infoButtonContent }
  }
}
