/*
 * Fetches the signed-in user's profile, maps it to the app's own fields and holds it for other
 * code to read, or null when there is none. The getters and identify work on that one field, so
 * identify has an effect only once a profile is there. Clearing the profile does not touch
 * analytics; unidentify is a call of its own.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import { UserGetProfileDocument, type UserGetProfileQuery } from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Analytics } from 'common/features/analytics/Analytics'
import { observable, observableRef } from 'mobx'

type BackendUser = NonNullable<UserGetProfileQuery['profile']>

export type PrivacyPolicyConsentStatus = 'CONSENTED' | 'REQUIRES_CONSENT' | 'REJECTED'

export interface UserProfile extends BackendUser {
  avatar: string | null
  language: string | null
  privacyPolicyStatus?: PrivacyPolicyConsentStatus
  isEmployee: boolean
}

/**
 * ACCEPTED becomes CONSENTED, for instance. A status that is no key here gives undefined, for
 * which PrivacyPolicyStore reports neither consent nor a need for it.
 */
const consentStatuses: Record<string, PrivacyPolicyConsentStatus> = {
  ACCEPTED: 'CONSENTED',
  PENDING: 'REQUIRES_CONSENT',
  REJECTED: 'REJECTED',
}

/** Who is signed in. Kept on the device, so that the first screen after a start knows it. */
export class ProfileStore implements PersistableStore {
  persistenceKey = 'ProfileStore'
  isPriority = true
  @observable accessor rehydrated = false
  @observableRef accessor profile: UserProfile | null = null

  /**
   * An empty id counts as none.
   */
  get userId() {
    return this.profile?.id || null
  }

  get email() {
    return this.profile?.email || null
  }

  /** Keeps the profile known so far when no new one comes. */
  loadProfile = async () => {
    try {
      const { profile } = await kavuQuery({ query: UserGetProfileDocument })
      // An answer without a profile is no sign-out; only clearUserData empties the field.
      if (profile) this.profile = mapUserProfile(profile)
    } catch (error) {
      logError(error)
    }
  }

  /** From now on the engagement service knows whom it writes to. */
  identify() {
    if (this.profile) Analytics.identify(this.profile.id, this.profile.email ?? null)
  }

  unidentify() {
    Analytics.unidentify()
  }

  getPersistedValues() {
    return { profile: this.profile }
  }

  clearUserData() {
    this.profile = null
  }
}

/**
 * The spread comes first, so that a mapped field wins over a backend field of the same name.
 */
const mapUserProfile = (user: BackendUser): UserProfile => ({
  ...user,
  avatar: user.avatarUrl ?? null,
  language: user.languageCode ?? null,
  privacyPolicyStatus: consentStatuses[user.privacyPolicyConsentStatus ?? ''],
  isEmployee: false,
})

export const profileStore = new ProfileStore()
