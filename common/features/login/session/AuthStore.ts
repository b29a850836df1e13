import type { LoginRedirectTarget } from 'common/backend/AuthProvider'
import { UserProvider } from 'common/backend/UserProvider'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { handleAuthRedirectScreenNavigation, navigateBack } from 'common/core/navigation/NavigationService'
import { trackLoginCompleted, trackLoginStarted } from 'common/features/analytics/profileTracking'
import { deepLinks } from 'common/platform/deepLinks'
import { t } from 'i18next'
import { observable, observableRef } from 'mobx'
import { KavuAuthenticationService } from '../services/KavuAuthenticationService'

/** Stands between the sign-in screens and the service that knows the accounts. */
export class AuthStore {
  service = new KavuAuthenticationService()
  @observableRef accessor redirectAfterLogin: LoginRedirectTarget = ''
  @observable accessor navigateBackAfterLogin = false

  getAccessToken() {
    return this.service.getAccessToken()
  }

  onSubmitPasswordSignIn = (email: string, password: string) =>
    this.submit(
      () => this.service.signInWithEmailAndPassword(email, password),
      t(
        'Profile - Sign in - Email/Password submit error',
        'Oops, that didn’t work. Please double-check your email address and/or password and try again.',
      ),
    )

  onSubmitPasswordSignUp = (email: string, password: string) =>
    this.submit(
      () => this.service.signUpWithEmailAndPassword(email, password),
      t(
        'Profile - Sign up - Email/Password submit error',
        'Oops, that didn’t work. Please double-check your email address and/or password and try again.',
      ),
    )

  private async submit(signIn: () => Promise<void>, failureText: string) {
    try {
      trackLoginStarted('password')
      await signIn()
      await UserProvider.onLogIn()
      trackLoginCompleted('password')
      return true
    } catch {
      showToastLongCenter(failureText)
      return false
    }
  }

  handleLoginRedirect() {
    if (this.navigateBackAfterLogin) navigateBack()
    handleAuthRedirectScreenNavigation(this.redirectAfterLogin)
    this.setRedirectAfterLogin('')
  }

  setRedirectAfterLogin(target: LoginRedirectTarget) {
    this.redirectAfterLogin = target
  }

  setNavigateBackAfterLogin(goesBack: boolean) {
    this.navigateBackAfterLogin = goesBack
  }

  /** Does not wait: the guest is signed out here, whatever the services say. */
  clearUserData(_isAccountDeleted = false) {
    this.service.clearUserData()
    deepLinks.signOut()
  }
}
