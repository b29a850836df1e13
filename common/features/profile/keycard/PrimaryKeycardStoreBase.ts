/*
 * Holds the guest's keycard as observable state and leaves the talking to a backend to subclasses,
 * which supply config, load, save and remove. The public actions wrap those calls: they raise a
 * busy flag, wait for the answer, store it and lower the flag in a finally block. A load or save
 * first takes a watch from the shared LateAnswers, and clearUserData drops these, so an answer
 * that arrives after the user's data is gone is not stored.
 */
import { delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { t } from 'i18next'
import { observable, observableRef, runInAction } from 'mobx'
import type { Keycard, KeycardSystem } from './Keycard'
import type { KeycardConfigs } from './systems/keycardConfig'

interface PrimaryKeycard extends Keycard {
  id: string
}

export interface CertificateService {
  enabled: boolean
  url: string
  /** The info page that describes the service. */
  contentPage: string
}

interface PrimaryKeycardStoreConfig {
  /** In the order in which the picker offers them. */
  supportedKeycardTypes: KeycardSystem[]
  keycardConfig: KeycardConfigs
}

/**
 * In milliseconds. A save that is answered after 1000 still keeps isSaving true until 2000, so the
 * busy state does not just flash by.
 */
const SHORTEST_CHANGE = 2000

/** The guest's own keycard; those of the group are kept with its members. */
export abstract class PrimaryKeycardStoreBase implements PersistableStore {
  persistenceKey = 'PrimaryKeycardStore'
  keycardEnabled = true
  guestcardEnabled = true
  @observable accessor rehydrated = false
  @observableRef accessor keycard: PrimaryKeycard | null = null
  @observableRef accessor axessCovidCertificateService: CertificateService | null = null
  @observable accessor loading = false
  @observable accessor isSaving = false
  @observable accessor isRemoving = false
  private answers = new LateAnswers()

  abstract get config(): PrimaryKeycardStoreConfig
  abstract load(): Promise<{
    keycard: PrimaryKeycard | null
    axessCovidCertificateService: CertificateService | null
  }>
  /**
   * Resolves to the keycard with its id; that result, not the argument, becomes the store's
   * keycard.
   */
  abstract save(keycard: Keycard): Promise<PrimaryKeycard>
  abstract remove(): Promise<void>

  get hasKeycard() {
    return this.keycard !== null
  }

  /**
   * Stays false while a keycard is already there, so a reload does not replace it with a loading
   * state.
   */
  get isLoading() {
    return !this.hasKeycard && this.loading
  }

  /** Rejects when the load fails. */
  loadKeycard = async () => {
    const isWanted = this.answers.watch()
    this.loading = true
    try {
      const { keycard, axessCovidCertificateService } = await this.load()
      if (!isWanted()) return
      // One action for both fields, so observers do not see the new keycard beside the old
      // service.
      runInAction(() => {
        this.keycard = keycard
        this.axessCovidCertificateService = axessCovidCertificateService
      })
    } finally {
      this.loading = false
    }
  }

  saveKeycard = async (keycard: Keycard, onSaved: () => void) => {
    const isWanted = this.answers.watch()
    this.isSaving = true
    try {
      const saved = await delayAtLeast(this.save(keycard), SHORTEST_CHANGE)
      // A dropped save changes nothing and does not call onSaved, but finally still lowers
      // isSaving.
      if (!isWanted()) return
      this.keycard = saved
      onSaved()
    } catch (error) {
      logError(error)
      showToastShortCenter(
        t(
          'Profile - Primary keycard - Save keycard error',
          'Sorry, something went wrong saving your keycard',
        ),
      )
    } finally {
      this.isSaving = false
    }
  }

  onPressRemoveKeycard = (onRemoved: () => void) =>
    areYouSureAlert({
      message: t('Profile - Primary keycard - Remove keycard confirmation', 'Your keycard will be removed.'),
      okLabel: t('Profile - Primary keycard - Remove button text', 'Remove'),
      okIsDestructive: true,
      onConfirm: () => this.removeKeycard(onRemoved),
    })

  /**
   * The keycard is cleared after the backend has confirmed. On failure it stays, onRemoved is not
   * called, and the guest sees a toast instead of the caller getting a rejection.
   */
  removeKeycard = async (onRemoved: () => void) => {
    this.isRemoving = true
    try {
      await delayAtLeast(this.remove(), SHORTEST_CHANGE)
      this.keycard = null
      onRemoved()
    } catch (error) {
      logError(error)
      showToastShortCenter(
        t(
          'Profile - Primary keycard - Remove keycard error',
          'Sorry, something went wrong removing your keycard',
        ),
      )
    } finally {
      this.isRemoving = false
    }
  }

  getPersistedValues() {
    return { keycard: this.keycard }
  }

  clearUserData() {
    // Comes with the clearing, or a load still running would put the old keycard back.
    this.answers.drop()
    this.keycard = null
  }
}
