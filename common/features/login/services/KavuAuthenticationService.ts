import { apolloCache } from 'common/backend/apolloCache'
import { kavuMutate } from 'common/backend/kavuMutate'
import {
  AuthKavuPasswordSignInDocument,
  AuthKavuPasswordSignUpDocument,
  AuthKavuSignOutDocument,
} from 'common/backend/operations.generated'
import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import { rehydrateWithOptionalCachedValue } from 'common/core/stores/hydration'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { protectedStorage } from 'common/platform/protectedStorage'
import { observable } from 'mobx'

const WAITS_FOR_TOKEN = [1000, 2000, 6000]

/** Accounts of the product's own backend. */
export class KavuAuthenticationService implements PersistableStore {
  name = 'kavu'
  persistenceKey = 'AuthStore'
  storage = protectedStorage
  @observable accessor rehydrated = false
  @observable accessor accessToken: string | null = null

  constructor() {
    rehydrateWithOptionalCachedValue(this)
  }

  /** Empty while nobody is signed in. Requests may ask before the token is back from the device. */
  async getAccessToken() {
    for (const time of WAITS_FOR_TOKEN) {
      if (this.rehydrated) break
      await delay(time)
    }
    return this.accessToken ?? ''
  }

  async signInWithEmailAndPassword(email: string, password: string) {
    const variables = { email, password }
    const { credentials } = await kavuMutate({ mutation: AuthKavuPasswordSignInDocument, variables })
    this.keepToken(credentials)
  }

  async signUpWithEmailAndPassword(email: string, password: string) {
    const variables = { email, password }
    const { credentials } = await kavuMutate({ mutation: AuthKavuPasswordSignUpDocument, variables })
    this.keepToken(credentials)
  }

  private keepToken(credentials: { accessToken: string } | null) {
    if (!credentials) throw new Error('No credentials came back')
    this.accessToken = credentials.accessToken
  }

  /** The request still carries the token that it ends. */
  async clearUserData() {
    try {
      await kavuMutate({ mutation: AuthKavuSignOutDocument })
    } catch (error) {
      logError(error)
    } finally {
      this.accessToken = null
      // What it holds was read as the guest who leaves.
      apolloCache.reset()
    }
  }

  getPersistedValues() {
    return { accessToken: this.accessToken }
  }
}
