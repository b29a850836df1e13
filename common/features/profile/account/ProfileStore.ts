import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  UserGetProfileDocument,
  UserSetProfilePublicDocument,
  UserUpdateAvatarDocument,
  UserUpdateProfileDocument,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { Analytics } from 'common/features/analytics/Analytics'
import { t } from 'i18next'
import { observable } from 'mobx'
import { ProfileStoreBase } from './ProfileStoreBase'
import {
  type BackendUser,
  mapKavuPrivacyPolicyConsentStatus,
  type ProfileChanges,
  type UserProfile,
} from './UserProfile'

export class ProfileStore extends ProfileStoreBase {
  @observable accessor isSettingProfilePublic = false
  /** What the guest may edit. */
  config = { fields: { avatar: true, firstName: true, lastName: true, phoneNumber: true, displayName: true } }

  /** False when no profile came; the one known so far stays. */
  loadProfile = async () => {
    try {
      const answer = this.profileOf(kavuQuery({ query: UserGetProfileDocument }, { profile: this.profile }))
      return (await this.receiveProfile(answer, true)) !== null
    } catch (error) {
      logError(error)
      return false
    }
  }

  override saveProfile(input: ProfileChanges) {
    return this.profileOf(kavuMutate({ mutation: UserUpdateProfileDocument, variables: { input } }))
  }

  override saveAvatar(data: string) {
    return this.profileOf(kavuMutate({ mutation: UserUpdateAvatarDocument, variables: { data } }))
  }

  async setProfilePublic() {
    this.isSettingProfilePublic = true
    try {
      await this.receiveProfile(this.profileOf(kavuMutate({ mutation: UserSetProfilePublicDocument })))
    } catch (error) {
      logError(error)
      showToastLongCenter(
        t('Profile - error setting profile public', 'An error occurred setting your profile public.'),
      )
    } finally {
      this.isSettingProfilePublic = false
    }
  }

  private async profileOf(answer: Promise<{ profile?: BackendUser | null }>) {
    const { profile } = await answer
    if (!profile) throw new Error('No profile came back')
    return this.mapUserProfile(profile)
  }

  mapUserProfile(user: BackendUser): UserProfile {
    return {
      ...user,
      avatar: user.avatarUrl ?? null,
      language: user.languageCode ?? null,
      privacyPolicyStatus: mapKavuPrivacyPolicyConsentStatus(user.privacyPolicyConsentStatus),
      isEmployee: false,
    }
  }

  /** From now on the engagement service knows whom it writes to. */
  identify() {
    if (this.profile) Analytics.identify(this.profile.id, this.profile.email ?? null)
  }

  /** The profile stays for a moment, but a change that is still on its way must not name the new user. */
  unidentify() {
    this.answers.drop()
    Analytics.unidentify()
  }

  /** Without an action, any right in the module will do. */
  checkRights(moduleName: string, action?: string) {
    const actions = this.profile?.aclRights?.find(right => right.moduleName === moduleName)?.actions ?? []
    return action ? actions.includes('ALL') || actions.includes(action) : actions.length > 0
  }
}

export const profileStore = new ProfileStore()
