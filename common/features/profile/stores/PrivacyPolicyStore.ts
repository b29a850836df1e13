/*
 * Reads the guest's privacy consent from the profile in ProfileStore and keeps no copy. Accepting
 * sends a mutation but leaves the status alone, so hasConsented turns true only when a profile
 * with the new status is there.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { AcceptPrivacyPolicyDocument } from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { observable } from 'mobx'
import type { ProfileStore } from './ProfileStore'

export class PrivacyPolicyStore {
  @observable accessor accepting = false

  constructor(private profileStore: ProfileStore) {}

  get status() {
    return this.profileStore.profile?.privacyPolicyStatus
  }

  get hasConsented() {
    return this.status === 'CONSENTED'
  }

  /**
   * Not the opposite of hasConsented: without a profile or after a rejection both are false.
   */
  get requiresConsent() {
    return this.status === 'REQUIRES_CONSENT'
  }

  /** The next profile tells whether it was saved. */
  async savePrivacyPolicyAccepted() {
    try {
      await kavuMutate({ mutation: AcceptPrivacyPolicyDocument })
    } catch (error) {
      logError(error)
    }
  }

  /** The consent goes with the profile. */
  clearUserData() {}
}
