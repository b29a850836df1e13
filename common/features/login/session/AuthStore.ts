import type { LoginRedirectTarget } from 'common/backend/AuthProvider'
import { Refusal } from 'common/backend/dataOrFailure'
import { forgetGuestAnswers } from 'common/backend/guestClient'
import { UserProvider } from 'common/backend/UserProvider'
import { assertNever } from 'common/base/guards'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { showToastLongCenter, showToastShortCenter } from 'common/core/feedback/toasts'
import { handleAuthRedirectScreenNavigation, navigateBack } from 'common/core/navigation/NavigationService'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import { trackLoginCompleted, trackLoginStarted } from 'common/features/analytics/profileTracking'
import type { ProfileStoreMap } from 'common/features/profile/profileStores'
import { deepLinks } from 'common/platform/links/deepLinks'
import { t } from 'i18next'
import { computed, observable, observableRef } from 'mobx'
import { onboardingStore } from '../onboardingStore'
import {
  type AuthCapability,
  type AuthenticationService,
  assertCapability,
  hasCapability,
  type IsWanted,
  type ServiceWith,
  type SocialLoginProvider,
} from '../services/AuthenticationService'
import { CognitoAuthenticationService } from '../services/CognitoAuthenticationService'
import { KavuAuthenticationService } from '../services/KavuAuthenticationService'
import { showSignInFailure } from './signInFailure'

export type AuthFlow = 'login' | 'sign-up' | null

export interface SupportedAuthCapabilities extends Record<Exclude<AuthCapability, 'socialSignIn'>, boolean> {
  socialLoginProviders: SocialLoginProvider[]
}

/** Stands between the sign-in screens and the service that knows the accounts. */
export class AuthStore {
  readonly service = createService(this)
  @observableRef accessor redirectAfterLogin: LoginRedirectTarget = ''
  /** The sign-in has a screen of its own, which closes before the redirect. */
  @observable accessor navigateBackAfterLogin = false
  @observable accessor flow: AuthFlow = null
  @observable accessor socialLoginLoading = false
  private signIns = new LateAnswers()
  /** The service has signed the guest in, and their data is on its way. */
  private isCompleting = false

  constructor(private profileStores: Pick<ProfileStoreMap, 'profileStore' | 'privacyPolicyStore'>) {}

  @computed get supportedCapabilities(): SupportedAuthCapabilities {
    const { service } = this
    return {
      socialLoginProviders: hasCapability(service, 'socialSignIn') ? service.getSocialLoginProviders() : [],
      passwordlessSignIn: hasCapability(service, 'passwordlessSignIn'),
      passwordlessSignUp: hasCapability(service, 'passwordlessSignUp'),
      passwordSignIn: hasCapability(service, 'passwordSignIn'),
      passwordSignUp: hasCapability(service, 'passwordSignUp'),
    }
  }

  get codeLength() {
    return this.serviceWith('passwordlessSignIn').getCodeLength()
  }

  getPasswordValidationRules() {
    return this.serviceWith('passwordSignUp').getPasswordValidationRules()
  }

  async getAccessToken() {
    try {
      return await this.service.getAccessToken()
    } catch (error) {
      // The backend would end the session of a guest who asks as nobody. Others have none to lose.
      if (this.profileStores.profileStore.profile) throw error
      return ''
    }
  }

  /** True whatever the backend answered: nobody learns here which addresses have an account. */
  forgotPassword = (email: string) => attempt(() => this.serviceWith('passwordSignIn').forgotPassword(email))

  handleLoginRedirect() {
    const target = this.redirectAfterLogin
    if (this.navigateBackAfterLogin) navigateBack()
    handleAuthRedirectScreenNavigation(target)
    this.setRedirectAfterLogin('')
  }

  startSocialLogin(provider: SocialLoginProvider) {
    return this.whileSocialLoginLoads(async () => {
      const service = this.serviceWith('socialSignIn')
      trackLoginStarted(provider)
      await service.startSocialLogin(provider)
    })
  }

  finishSocialLogin(provider: SocialLoginProvider | 'UNEXPECTED') {
    return this.whileSocialLoginLoads(async () => {
      await UserProvider.onLogIn()
      if (this.profileStores.privacyPolicyStore.hasConsented) this.handleLoginRedirect()
      if (provider !== 'UNEXPECTED') trackLoginCompleted(provider)
      onboardingStore.setAppOnboarded()
    })
  }

  onSubmitPasswordlessEmail = (email: string) =>
    attempt(
      () => this.serviceWith('passwordlessSignIn').startPasswordlessLogin(email),
      () =>
        showToastLongCenter(
          this.supportedCapabilities.passwordlessSignUp
            ? t(
                'Profile - Login - Do you have an account error',
                "Sorry, something went wrong sending your login code. Are you sure you've created an account with this email address?",
              )
            : t(
                'Profile - Login - Email submit error',
                'Sorry, something went wrong sending your login code',
              ),
        ),
    )

  onSubmitPasswordlessCode = (email: string, code: string) =>
    this.logIn(
      'passcode',
      () => this.serviceWith('passwordlessSignIn').assertPasswordlessLoginCode(email, code),
      () =>
        showToastLongCenter(
          t(
            'Profile - Login - Code submit error',
            'Oops, that didn’t work. Please double-check the code and try again.',
          ),
        ),
    )

  onSubmitPasswordlessSignUpEmail = (email: string) =>
    attempt(
      () => this.serviceWith('passwordlessSignUp').startPasswordlessSignUp(email),
      () =>
        showToastShortCenter(
          t(
            'Profile - Sign up - Email submission error',
            'Oops, that didn’t work. If you already have an account with the provided email address, tap the login link.',
          ),
        ),
    )

  onSubmitPasswordlessSignUpCode = (email: string, code: string) =>
    this.logIn(
      'passcode',
      () => this.serviceWith('passwordlessSignUp').assertPasswordlessSignUpCode(email, code),
      () =>
        showToastLongCenter(
          t(
            'Profile - Sign up - Code submit error',
            'Oops, that didn’t work. Please double-check the code and try again.',
          ),
        ),
      async () => {
        const { profileStore } = this.profileStores
        // What the screens show is that of nobody.
        forgetGuestAnswers()
        if (await profileStore.loadProfile()) profileStore.identify()
        // Tries once more, and ends the session if there is still no profile.
        else await UserProvider.onLogIn()
      },
    )

  onSubmitPasswordSignUp = (email: string, password: string) =>
    this.logInWithPassword(
      async isWanted => {
        try {
          await this.serviceWith('passwordSignUp').signUpWithEmailAndPassword(email, password, isWanted)
        } catch (error) {
          if (!(error instanceof Refusal)) throw error
          // An earlier try may have made the account, although the guest was not signed in then.
          await this.serviceWith('passwordSignIn').signInWithEmailAndPassword(email, password, isWanted)
        }
      },
      () =>
        t(
          'Profile - Sign up - Email/Password submit error',
          'Oops, that didn’t work. Please double-check your email address and/or password and try again.',
        ),
    )

  onSubmitPasswordSignIn = (email: string, password: string) =>
    this.logInWithPassword(
      isWanted => this.serviceWith('passwordSignIn').signInWithEmailAndPassword(email, password, isWanted),
      () =>
        t(
          'Profile - Sign in - Email/Password submit error',
          'Oops, that didn’t work. Please double-check your email address and/or password and try again.',
        ),
    )

  setLanguage(user: string, language: string) {
    this.service.setLanguage?.(user, language).catch(logError)
  }

  setFlow = (flow: AuthFlow) => {
    this.flow = flow
  }

  setRedirectAfterLogin(target: LoginRedirectTarget) {
    this.redirectAfterLogin = target
  }

  setNavigateBackAfterLogin(goesBack: boolean) {
    this.navigateBackAfterLogin = goesBack
  }

  /** The answer to a sign-in that is on its way counts no more. True when it has left a session to end. */
  dropSignIn() {
    const { isCompleting } = this
    this.signIns.drop()
    this.isCompleting = false
    return isCompleting
  }

  /** Does not wait: the guest is signed out here, whatever the services say. */
  clearUserData(isAccountDeleted = false) {
    this.dropSignIn()
    this.flow = null
    this.service.clearUserData(isAccountDeleted)
    // What it holds was read as the guest who leaves.
    forgetGuestAnswers()
    deepLinks.signOut()
  }

  private serviceWith<Capability extends AuthCapability>(capability: Capability) {
    assertCapability(this.service, capability)
    return this.service as ServiceWith<Capability>
  }

  /** Only a backend that was reached can find fault with what the guest typed. */
  private logInWithPassword(authenticate: (isWanted: IsWanted) => Promise<void>, refusalText: () => string) {
    trackLoginStarted('password')
    return this.logIn('password', authenticate, error =>
      error instanceof Refusal ? showToastLongCenter(refusalText()) : showSignInFailure(),
    )
  }

  private async logIn(
    type: 'password' | 'passcode',
    authenticate: (isWanted: IsWanted) => Promise<unknown>,
    onFailure: (error: unknown) => void,
    complete = () => UserProvider.onLogIn(),
  ) {
    const isWanted = this.signIns.watchLatest()
    const hasSession = await attempt(
      () => authenticate(isWanted),
      error => isWanted() && onFailure(error),
    )
    if (!hasSession) return false
    if (!isWanted()) {
      // The cloud's SDK has taken it all the same, in place of any other.
      this.service.clearUserData(false)
      return false
    }
    // Whoever comes so far has typed nothing wrong; the user store tells what else has failed.
    this.isCompleting = true
    const isLoggedIn = (await attempt(complete)) && isWanted()
    if (isWanted()) this.isCompleting = false
    if (isLoggedIn) trackLoginCompleted(type)
    return isLoggedIn
  }

  private async whileSocialLoginLoads(step: () => Promise<void>) {
    this.socialLoginLoading = true
    try {
      await step()
    } finally {
      this.socialLoginLoading = false
    }
  }
}

function createService(authStore: AuthStore): AuthenticationService {
  const { auth } = settings.services
  const name = auth.service
  switch (name) {
    case 'kavu':
      return new KavuAuthenticationService()
    case 'cognito':
      return new CognitoAuthenticationService(auth, authStore)
    default:
      throw assertNever(name, 'throw')
  }
}

/** A mistyped password is nothing for the log. */
async function attempt(steps: () => Promise<unknown>, onFailure?: (error: unknown) => void) {
  try {
    await steps()
    return true
  } catch (error) {
    onFailure?.(error)
    return false
  }
}
