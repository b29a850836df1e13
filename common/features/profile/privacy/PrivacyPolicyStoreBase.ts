import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { LanguageStoreBase } from 'common/core/translations/LanguageStoreBase'
import { observable, observableRef } from 'mobx'
import type { ProfileStoreBase } from '../account/ProfileStoreBase'

/** All but the title are markdown. */
export interface PrivacyPolicyContent {
  dataUsageTitle: string
  dataUsage: string
  accountDeletionWarning: string
  loginTermsAndConditionsFooter: string
}

/** The policy's texts and the guest's consent. The user store runs the flows and sets their flags. */
export abstract class PrivacyPolicyStoreBase implements PersistableStore {
  persistenceKey = 'PrivacyPolicyStore'
  @observable accessor rehydrated = false
  @observableRef accessor content: PrivacyPolicyContent = {
    dataUsageTitle: '',
    dataUsage: '',
    accountDeletionWarning: '',
    loginTermsAndConditionsFooter: '',
  }
  @observable accessor accepting = false
  @observable accessor rejecting = false
  @observable accessor deleting = false
  @observable accessor loadingContent = false
  @observable accessor loadFailed = false

  constructor(
    private profileStore: Pick<ProfileStoreBase, 'profile'>,
    private languageStore: Pick<LanguageStoreBase, 'language'>,
  ) {}

  protected abstract load(language: string): Promise<PrivacyPolicyContent>

  get saving() {
    return this.accepting || this.rejecting
  }

  get status() {
    return this.profileStore.profile?.privacyPolicyStatus
  }

  get hasConsented() {
    return this.status === 'CONSENTED'
  }

  get requiresConsent() {
    return this.status === 'REQUIRES_CONSENT'
  }

  /** The texts known so far stay when no new ones come. */
  loadContent = async () => {
    this.loadingContent = true
    try {
      this.content = await this.load(this.languageStore.language)
      this.loadFailed = false
    } catch (error) {
      logError(error)
      this.loadFailed = true
    } finally {
      this.loadingContent = false
    }
  }

  getPersistedValues() {
    return { content: this.content }
  }

  /** The consent goes with the profile. */
  clearUserData() {}
}
