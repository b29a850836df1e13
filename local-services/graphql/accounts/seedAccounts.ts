/*
 * Defines what an account holds and creates the ones that exist from the start, one guest and one
 * member of staff, along with an empty map of sessions. Sign-up uses the same newAccount, so
 * seeded and new accounts have the same shape.
 */
import { randomUUID } from 'node:crypto'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { protectedPassword } from './passwords'

export interface Account {
  id: string
  email: string
  /** As `protectedPassword` keeps it. */
  password: string
  firstName: string | null
  lastName: string | null
  phoneNumber: string | null
  displayName: string | null
  avatarUrl: string | null
  languageCode: LanguageCode
  public: boolean
  aclRights: { moduleName: string; actions: string[] }[]
  privacyPolicyConsentStatus: 'PENDING' | 'ACCEPTED' | 'REJECTED'
}

/**
 * Protects the password itself, so callers pass it in plain. Names start as null and the privacy
 * policy as PENDING.
 */
export function newAccount(email: string, password: string, languageCode: LanguageCode): Account {
  return {
    id: randomUUID(),
    email,
    password: protectedPassword(password),
    firstName: null,
    lastName: null,
    phoneNumber: null,
    displayName: null,
    avatarUrl: null,
    languageCode,
    public: false,
    aclRights: [],
    privacyPolicyConsentStatus: 'PENDING',
  }
}

/** Has been here before: cards, orders and a filled cart belong to this guest. */
export const GUEST_ID = '5f0c7d6e-3b1a-4c52-9d1f-6a1f0e7b2c11'

/**
 * What follows the spread overrides newAccount's values: the guest gets the fixed id that other
 * data refers to, while the member of staff keeps a random one that differs at each seeding.
 */
export function seedAccounts() {
  const accounts: Account[] = [
    {
      ...newAccount('guest@talvero.example', 'mountains', 'en'),
      id: GUEST_ID,
      firstName: 'Mira',
      lastName: 'Sundal',
      phoneNumber: '+41 00 000 21 07',
      displayName: 'Mira',
      privacyPolicyConsentStatus: 'ACCEPTED',
    },
    {
      ...newAccount('staff@talvero.example', 'mountains', 'de'),
      firstName: 'Jon',
      lastName: 'Valär',
      aclRights: [{ moduleName: 'memberships', actions: ['ALL'] }],
      privacyPolicyConsentStatus: 'ACCEPTED',
    },
  ]
  return {
    accounts,
    /** Ids of the signed-in users by access token. */
    sessions: new Map<string, string>(),
  }
}
