export interface IdentityConfig {
  userPoolId: string
  userPoolWebClientId: string
  oauth: {
    domain: string
    scopes: string[]
    redirectSignIn: string
    redirectSignOut: string
    responseType: 'code'
    /** Shows a hosted page and gives the address that it ended on, if it did. */
    urlOpener(url: string, redirectUrl: string): Promise<string | undefined>
  }
}

/** A sign-in that waits for the code that was sent to the guest. */
export interface PendingSignIn {
  answerChallenge(code: string): Promise<void>
}

/** The cloud service that keeps accounts and their sessions. Its errors carry their code as `name`. */
export interface Identity {
  /** None without a session. */
  getIdToken(): Promise<string | undefined>
  signUp(username: string, password: string, attributes?: { locale: string }): Promise<void>
  startCustomSignIn(username: string): Promise<PendingSignIn>
  startHostedSignIn(provider: 'Google' | 'Apple'): Promise<void>
  /** The listener gets the provider types of the new session's identities. */
  onHostedSignIn(listener: (providerTypes: string[]) => void): void
  setLocale(locale: string): Promise<void>
  signOut(): Promise<void>
  deleteUser(): Promise<void>
}

/** The SDK is large, and editions with accounts of their own never load it. */
export const loadIdentity = async (config: IdentityConfig): Promise<Identity> =>
  (await import('./identitySdk')).configureIdentity(config)
