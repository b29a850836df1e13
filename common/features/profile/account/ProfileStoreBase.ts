import { delayAtLeast } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { fullName } from 'common/base/texts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Analytics } from 'common/features/analytics/Analytics'
import { trackAvatarPhotoAdded, trackProfileEdited } from 'common/features/analytics/profileTracking'
import { t } from 'i18next'
import { observable, observableRef } from 'mobx'
import type { ProfileChanges, UserProfile } from './UserProfile'

const SHORTEST_SAVE = 1000

/** Who is signed in. Kept on the device, so that the first screen after a start knows it. */
export abstract class ProfileStoreBase implements PersistableStore {
  persistenceKey = 'ProfileStore'
  isPriority = true
  @observable accessor rehydrated = false
  @observableRef accessor profile: UserProfile | null = null
  /** Its deletion was asked for and never answered; only a profile tells that it is still there. */
  @observable accessor mayBeDeleted = false
  @observable accessor isSavingProfile = false
  @observable accessor isSavingAvatar = false
  protected answers = new LateAnswers()
  private requests = 0
  /** The request whose answer the profile is. */
  private answeredRequest = 0

  abstract saveProfile(changes: ProfileChanges): Promise<UserProfile>
  abstract saveAvatar(data: string, mimeType: string): Promise<UserProfile>

  get userId() {
    return this.profile?.id || null
  }

  get userCombinedId() {
    if (!this.profile) return null
    return this.displayName ? `${this.displayName} - ${this.profile.id}` : this.profile.id
  }

  get avatar() {
    return this.profile?.avatar || null
  }

  get fullName() {
    return this.profile && fullName(this.profile)
  }

  get displayName() {
    return this.profile?.displayName || null
  }

  get email() {
    return this.profile?.email || null
  }

  /** False when nothing was saved. */
  saveProfileDetails = async (changes: ProfileChanges, silent = false) => {
    if (!this.profile) return false
    this.isSavingProfile = true
    try {
      const profile = await this.receiveProfile(delayAtLeast(this.saveProfile(changes), SHORTEST_SAVE))
      if (!profile) return false
      trackProfileEdited(profile, changes)
      if (!silent) {
        showToastShortCenter(
          t('Profile - Edit profile - Save details success message', 'Your profile has been updated.'),
        )
      }
      return true
    } catch (error) {
      logError(error)
      showToastShortCenter(
        t(
          'Profile - Edit profile - Save details error message',
          'Sorry, something went wrong saving your profile details. Please try again.',
        ),
      )
      return false
    } finally {
      this.isSavingProfile = false
    }
  }

  /** Rejects when the upload fails. */
  saveProfileAvatar = async (data: string, mimeType: string) => {
    this.isSavingAvatar = true
    try {
      const profile = await this.receiveProfile(this.saveAvatar(data, mimeType))
      if (!profile) return
      if (profile.avatar) Analytics.setAvatarImage(profile.avatar)
      trackAvatarPhotoAdded()
    } finally {
      this.isSavingAvatar = false
    }
  }

  /** An answer that comes after the sign-out is dropped: it would sign the guest in again. */
  protected async receiveProfile(answer: Promise<UserProfile>, isLoad = false) {
    const isWanted = this.answers.watch()
    const load = ++this.requests
    const profile = await answer.catch(error => {
      // Nor does the next guest hear of its failure.
      if (isWanted()) throw error
      logError(error)
    })
    if (!profile || !isWanted()) return null
    // A change counts from when it is done: no load that was asked for before may bring the old values back.
    const request = isLoad ? load : ++this.requests
    if (request < this.answeredRequest) return this.profile
    this.answeredRequest = request
    this.profile = profile
    this.mayBeDeleted = false
    return profile
  }

  getPersistedValues() {
    return { profile: this.profile, mayBeDeleted: this.mayBeDeleted }
  }

  clearUserData() {
    this.answers.drop()
    this.profile = null
    this.mayBeDeleted = false
  }
}
