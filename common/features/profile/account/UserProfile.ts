import type { UserGetProfileQuery } from 'common/backend/operations.generated'

export type BackendUser = NonNullable<UserGetProfileQuery['profile']>

export type PrivacyPolicyConsentStatus = 'CONSENTED' | 'REQUIRES_CONSENT' | 'REJECTED'

export interface UserProfile extends BackendUser {
  avatar: string | null
  language: string | null
  privacyPolicyStatus?: PrivacyPolicyConsentStatus
  isEmployee: boolean
}

/** Null clears a value. */
export type ProfileChanges = Partial<
  Record<'firstName' | 'lastName' | 'phoneNumber' | 'displayName', string | null>
>

const consentStatuses: Record<string, PrivacyPolicyConsentStatus> = {
  ACCEPTED: 'CONSENTED',
  PENDING: 'REQUIRES_CONSENT',
  REJECTED: 'REJECTED',
}

export const mapKavuPrivacyPolicyConsentStatus = (status?: string | null) => consentStatuses[status ?? '']
