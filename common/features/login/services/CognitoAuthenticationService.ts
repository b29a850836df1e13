/*
 * Signs guests in through a Cognito user pool, either with a code sent by e-mail or on a hosted
 * Google or Apple page. The SDK is loaded once in the constructor, and the methods wait for that
 * same promise. The code flow has two halves: a start method stores the pending sign-in, and an
 * assert method answers it, so the start must come first. Social sign-in ends elsewhere: the SDK
 * reports it to a listener, which passes the provider on to the auth store.
 */
import { kavuQuery } from 'common/backend/kavuQuery'
import { LanguageProvider } from 'common/backend/LanguageProvider'
import { AuthUserStatusDocument, AuthUserVerifiedDocument } from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import type { CognitoSettings } from 'common/base/settings/SettingsTree'
import { settings } from 'common/base/settings/settings'
import { trackLoginFailed } from 'common/features/analytics/profileTracking'
import { type Identity, loadIdentity, type PendingSignIn } from 'common/platform/services/identity'
import { randomUUID } from 'expo-crypto'
import type { AuthenticationService, SocialLoginProvider } from './AuthenticationService'
import { cognitoOAuthUrlOpener } from './cognitoOAuthUrlOpener'

/**
 * Just the one method needed here, which spares this service a dependency on the whole store.
 */
interface AuthStore {
  finishSocialLogin(provider: SocialLoginProvider | 'UNEXPECTED'): Promise<void>
}

/** Accounts of a cloud user pool: a code by e-mail, or Google and Apple. The session lives in its SDK. */
export class CognitoAuthenticationService implements AuthenticationService {
  readonly name = 'cognito'
  /**
   * Replaced by each new start, so a code is checked against the latest request only.
   */
  passwordlessLoginResponse: PendingSignIn | null = null
  /**
   * A promise, since a constructor cannot wait. If loading fails, each method that awaits it fails
   * as well.
   */
  private identity: Promise<Identity>

  constructor(
    private cognitoSettings: CognitoSettings,
    private authStore: AuthStore,
  ) {
    const { userPoolId, userPoolWebClientId, domain } = cognitoSettings
    const { urlScheme } = settings.app
    this.identity = loadIdentity({
      userPoolId,
      userPoolWebClientId,
      oauth: {
        domain,
        scopes: ['phone', 'email', 'profile', 'openid'],
        redirectSignIn: `${urlScheme}://profile?`,
        redirectSignOut: `${urlScheme}://profile`,
        responseType: 'code',
        urlOpener: cognitoOAuthUrlOpener,
      },
    })
    // Registered at once, so that a sign-in returning from the browser finds a listener. The inner
    // catch logs failures of the store, the outer one a failure to load the SDK.
    this.identity
      .then(identity =>
        identity.onHostedSignIn(types => this.authStore.finishSocialLogin(providerOf(types)).catch(logError)),
      )
      .catch(logError)
  }

  /** The SDK also fails where it has a session and cannot renew it, such as without a network. */
  async getAccessToken() {
    return (await (await this.identity).getIdToken()) ?? null
  }

  async startPasswordlessLogin(email: string) {
    // Only a preparation: if the lookup or the sign-up fails, the code is requested all the same.
    await this.addEmailAccountToSocialOne(email).catch(() => {})
    this.passwordlessLoginResponse = await (await this.identity).startCustomSignIn(email)
  }

  /** The pool sends no codes to an address that it only knows through Google or Apple. */
  private async addEmailAccountToSocialOne(email: string) {
    const { authUserStatus } = await kavuQuery({ query: AuthUserStatusDocument, variables: { email } })
    const types = authUserStatus?.accountTypes ?? []
    // ['social'] gets an e-mail account added, ['social', 'password'] already has one, and an
    // unknown address gives an empty list and is left alone.
    if (types.includes('social') && !types.includes('password')) {
      // The random password is kept nowhere, as signing in by code does not ask for it.
      await (await this.identity).signUp(email, randomUUID())
    }
  }

  async assertPasswordlessLoginCode(_email: string, code: string) {
    if (!this.passwordlessLoginResponse) throw new Error('No active login session')
    await this.passwordlessLoginResponse.answerChallenge(code)
    // A wrong code is no error to the pool; it just asks again.
    if (!(await this.getAccessToken())) throw new Error('Login failed')
  }

  async startPasswordlessSignUp(email: string) {
    try {
      await (await this.identity).signUp(email, randomUUID(), { locale: LanguageProvider.language })
    } catch (error) {
      // An existing but unverified account is let through, so a guest who broke off an earlier
      // sign-up can ask for a new code. Other errors go to the caller.
      if ((error as Error).name !== 'UsernameExistsException') throw error
      const { authUserVerified } = await kavuQuery({ query: AuthUserVerifiedDocument, variables: { email } })
      if (authUserVerified) throw new Error('A verified account already exists with this email address')
    }
    // Sign-up continues as a login, which is why both codes are checked in the same way.
    await this.startPasswordlessLogin(email)
  }

  assertPasswordlessSignUpCode(email: string, code: string) {
    return this.assertPasswordlessLoginCode(email, code)
  }

  getCodeLength() {
    return this.cognitoSettings.passwordlessCodeLength
  }

  /**
   * Reports failure by returning false instead of rejecting. True only means that the hosted page
   * was started without an error; the sign-in itself arrives through the listener.
   */
  async startSocialLogin(provider: SocialLoginProvider) {
    try {
      await (await this.identity).startHostedSignIn(provider === 'apple' ? 'Apple' : 'Google')
      return true
    } catch (error) {
      logError(error)
      trackLoginFailed(provider)
      return false
    }
  }

  getSocialLoginProviders() {
    // The order of this list is the order of the result, with Apple first. If only Google is
    // supported, the result is ['google'].
    return (['apple', 'google'] as const).filter(provider => this.cognitoSettings.supports[provider])
  }

  /** The SDK finishes by itself. */
  async finishSocialLogin() {}

  /** The SDK only ever changes the user of its session. */
  async setLanguage(_user: string, language: string) {
    await (await this.identity).setLocale(language)
  }

  async clearUserData(isAccountDeleted: boolean) {
    // The catch comes last in the chain, so it also covers an SDK that did not load, and the
    // promise never rejects.
    await this.identity
      .then(identity => (isAccountDeleted ? identity.deleteUser() : identity.signOut()))
      .catch(logError)
  }
}

/**
 * Google wins if both are present. ['SignInWithApple'] gives 'apple', and an empty or unknown list
 * gives 'UNEXPECTED', which the store has to handle.
 */
function providerOf(providerTypes: string[]) {
  if (providerTypes.includes('Google')) return 'google'
  return providerTypes.includes('SignInWithApple') ? 'apple' : 'UNEXPECTED'
}
