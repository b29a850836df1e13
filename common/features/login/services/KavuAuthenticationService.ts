import { kavuMutate } from 'common/backend/kavuMutate'
import {
  AuthKavuPasswordSignInDocument,
  AuthKavuPasswordSignUpDocument,
  AuthKavuSignOutDocument,
  AuthResetPasswordDocument,
} from 'common/backend/operations.generated'
import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { rehydrateWithOptionalCachedValue } from 'common/core/stores/hydration'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { protectedStorage } from 'common/platform/storage/protectedStorage'
import { t } from 'i18next'
import { observable } from 'mobx'
import type { AuthenticationService, IsWanted } from './AuthenticationService'

const WAITS_FOR_TOKEN = [1000, 2000, 6000]

/** Accounts of the product's own backend. */
export class KavuAuthenticationService implements AuthenticationService, PersistableStore {
  readonly name = 'kavu'
  persistenceKey = 'AuthStore'
  storage = protectedStorage
  @observable accessor rehydrated = false
  /** What the device keeps. */
  @observable accessor accessToken: string | null = null
  /** Of the last sign-in or sign-out. The guest may be faster than the device with the token of before. */
  private newToken: string | null | undefined = undefined

  constructor() {
    rehydrateWithOptionalCachedValue(this).then(() => {
      if (this.newToken !== undefined) this.accessToken = this.newToken
    })
  }

  private get token() {
    return this.newToken === undefined ? this.accessToken : this.newToken
  }

  private get isTokenKnown() {
    return this.rehydrated || this.newToken !== undefined
  }

  /**
   * Empty while nobody is signed in. Requests may ask before the token is back from the device; rejects when that takes
   * too long, since it says nothing about who is there.
   */
  async getAccessToken() {
    for (const time of WAITS_FOR_TOKEN) {
      if (this.isTokenKnown) break
      await delay(time)
    }
    if (!this.isTokenKnown) throw new Error('The device does not hand over the token')
    return this.token ?? ''
  }

  private setToken(token: string | null) {
    this.newToken = token
    // Only what changes after the restore is written.
    if (this.rehydrated) this.accessToken = token
  }

  async signInWithEmailAndPassword(email: string, password: string, isWanted: IsWanted) {
    const variables = { email, password }
    const { credentials } = await kavuMutate({ mutation: AuthKavuPasswordSignInDocument, variables })
    this.keepToken(credentials, isWanted)
  }

  async signUpWithEmailAndPassword(email: string, password: string, isWanted: IsWanted) {
    const variables = { email, password }
    const { credentials } = await kavuMutate({ mutation: AuthKavuPasswordSignUpDocument, variables })
    this.keepToken(credentials, isWanted)
  }

  private keepToken(credentials: { accessToken: string } | null, isWanted: IsWanted) {
    if (!credentials) throw new Error('No credentials came back')
    if (!isWanted()) throw new Error('Nobody waits for this sign-in any more')
    this.setToken(credentials.accessToken)
  }

  async forgotPassword(email: string) {
    const { authResetPassword } = await kavuMutate({
      mutation: AuthResetPasswordDocument,
      variables: { email },
    })
    return authResetPassword
  }

  getPasswordValidationRules() {
    const text = t('Password validation rule - minimum 8 chars - title text', 'Minimum 8 character long')
    return [{ rule: /^.{8,}$/, text }]
  }

  /** The token goes at once: the answer may never come, or come when the next guest has signed in. */
  async clearUserData() {
    const { token: accessToken } = this
    this.setToken(null)
    // One that the device cannot read now must not come back at the next start.
    this.storage.removeItem(this.persistenceKey).catch(logError)
    if (!accessToken) return
    // Refused as a matter of course when the session has expired or the account is gone.
    await kavuMutate({ mutation: AuthKavuSignOutDocument, context: { accessToken } }).catch(() => {})
  }

  getPersistedValues() {
    return { accessToken: this.accessToken }
  }
}
