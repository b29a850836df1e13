import { forgetGuestAnswers } from 'common/backend/guestClient'
import { delay } from 'common/base/delay'
import { identifyUserLogs, logError } from 'common/base/logger'
import { neverFailing } from 'common/base/neverFailing'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { popToTop } from 'common/core/navigation/NavigationService'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { ProfileStoreMap } from 'common/features/profile/profileStores'
import { t } from 'i18next'
import { compareShallow, computed, observable, reaction, runInAction, when } from 'mobx'
import type { AuthStore } from './AuthStore'
import { showSignInFailure } from './signInFailure'
import { userLogged } from './userLogged'

type ClearableStore = Required<Pick<PersistableStore, 'clearUserData'>>

/** One that fails must not keep the others from forgetting the guest. */
const forgetGuest = neverFailing((store: PersistableStore) => store.clearUserData?.())

/** Long enough to see what happens. */
const SIGN_OUT_TIME = 3000

/** Says whether somebody is signed in, and empties every store of a guest who leaves. */
export class UserStore {
  @observable accessor isLoggingOut = false
  isSessionOver = false
  @observable accessor isLoginModalVisible = false
  /** The profile is a tab of its own, from which no button leads back. */
  readonly isProfileScreenTopLevel = true
  private sessions = new LateAnswers()

  constructor(
    private authStore: AuthStore,
    private profileStores: ProfileStoreMap,
    private clearUserDataStores: ClearableStore[],
  ) {
    this.syncLanguageReaction()
  }

  /** The language of the app wins over the one that the account remembers. */
  private syncLanguageReaction() {
    const { profileStore, languageStore } = this.profileStores
    reaction(
      () => ({
        isReady: profileStore.rehydrated && languageStore.rehydrated && this.isLoggedIn,
        language: languageStore.language,
        profileLanguage: profileStore.profile?.language,
      }),
      ({ isReady, language, profileLanguage }) => {
        if (!isReady || language === profileLanguage) return
        languageStore.saveLanguage(language)
        profileStore.loadProfile()
      },
      { equals: compareShallow },
    )
  }

  /** Whoever has not accepted the privacy policy does not count as signed in. */
  @computed get isLoggedIn() {
    const { profileStore, privacyPolicyStore } = this.profileStores
    return profileStore.profile !== null && privacyPolicyStore.hasConsented
  }

  get userId() {
    return this.profileStores.profileStore.userId
  }

  get showLoginNFC() {
    return !this.isLoggedIn
  }

  loadSilently = async () => {
    try {
      if (await this.authStore.getAccessToken()) await this.profileStores.profileStore.loadProfile()
    } catch (error) {
      logError(error)
    }
  }

  /** For the start: the app was closed halfway through a sign-out, or a backup brought all but the token. */
  async forgetProfileWithoutToken() {
    const { profileStore } = this.profileStores
    if (!profileStore.profile || (await this.authStore.getAccessToken())) return
    runInAction(() => {
      profileStore.unidentify()
      this.clearRegisteredStores()
      this.clearProfile()
    })
  }

  onLogIn = async () => {
    const { profileStore, primaryKeycardStore, privacyPolicyStore } = this.profileStores
    const isCurrent = this.sessions.watchLatest()
    // An answer for the guest before may have come after their sign-out.
    forgetGuestAnswers()
    try {
      const [isLoaded] = await Promise.all([profileStore.loadProfile(), primaryKeycardStore.loadKeycard()])
      // The guest has tried again meanwhile, or has left.
      if (!isCurrent()) return
      if (!isLoaded || !privacyPolicyStore.status) throw new Error('No profile came back')
      if (this.isLoggedIn) userLogged({ logged: true })
      profileStore.identify()
      if (profileStore.userId) await identifyUserLogs(profileStore.userId)
    } catch (error) {
      if (!isCurrent()) return
      showSignInFailure()
      this.clearUserData()
      throw error
    }
  }

  /** The guest has closed the form: they are not signed in, however far that has come. */
  leaveLogIn() {
    if (this.authStore.dropSignIn()) this.clearUserData()
  }

  onPressLogOut = () => {
    const { profile, email } = this.profileStores.profileStore
    areYouSureAlert({
      message: profile
        ? t('Profile - Log out - Confirmation details', 'You are currently logged in as {{email}}', { email })
        : undefined,
      okLabel: t('Profile - Log out', 'Log out'),
      okIsDestructive: true,
      onConfirm: () => this.logOut().catch(logError),
    })
  }

  private get reasonOfSignOut() {
    const { profileStore, privacyPolicyStore } = this.profileStores
    const { email, mayBeDeleted } = profileStore
    return mayBeDeleted || privacyPolicyStore.deleting || privacyPolicyStore.rejecting
      ? t(
          'Profile - Forced log out message - After a deletion',
          'You have been logged out, as happens when an account is deleted.\n\nIf you can still log in with {{email}}, please delete it again.',
          { email },
        )
      : t(
          'Profile - Forced log out message (email)',
          'Sorry, your session expired.\n\nPlease log in again with {{email}}',
          { email },
        )
  }

  /** The profile goes last, so that its screen can show what is happening. */
  logOut = async (forced = false, isAccountDeleted?: boolean) => {
    if (this.isLoggingOut) return
    this.isLoggingOut = true
    const { profileStore } = this.profileStores
    try {
      runInAction(() => {
        if (forced) {
          showToastLongCenter(this.reasonOfSignOut)
          this.isSessionOver = true
        }
        profileStore.unidentify()
        this.clear(isAccountDeleted)
      })
      await delay(SIGN_OUT_TIME)
      runInAction(() => {
        this.clearProfile()
        this.isLoggingOut = false
        popToTop()
        userLogged({ logged: false })
      })
    } finally {
      this.isLoggingOut = false
      this.isSessionOver = false
    }
  }

  /** True when the backend's profile says so afterwards. */
  async acceptPrivacyPolicy() {
    const { profileStore, privacyPolicyStore } = this.profileStores
    privacyPolicyStore.accepting = true
    try {
      await privacyPolicyStore.savePrivacyPolicyAccepted()
      await profileStore.loadProfile()
      if (privacyPolicyStore.hasConsented) {
        // Only now does the guest count as signed in, and what the screens show is that of nobody.
        userLogged({ logged: true })
        return true
      }
    } catch (error) {
      logError(error)
      await this.logOut()
    } finally {
      privacyPolicyStore.accepting = false
    }
    showToastLongCenter(
      t(
        'Profile - Privacy policy - Accept policy error',
        'Sorry, something went wrong saving your preferences. Please try logging in again later.',
      ),
    )
    return false
  }

  /** The backend deletes the account of whoever refuses. */
  async rejectPrivacyPolicy() {
    const { privacyPolicyStore } = this.profileStores
    const hadConsented = privacyPolicyStore.hasConsented
    privacyPolicyStore.rejecting = true
    try {
      const { isDeleted, isSignedIn } = await this.hearOfDeletion(
        privacyPolicyStore.savePrivacyPolicyRejected(),
      )
      // Without a consent there is no way on but out, whether the backend has heard of it or not.
      if (isSignedIn && (isDeleted || !hadConsented)) await this.logOut()
      if (isDeleted || !isSignedIn) return
    } catch (error) {
      logError(error)
      await this.logOut()
    } finally {
      privacyPolicyStore.rejecting = false
    }
    showToastLongCenter(
      t(
        'Profile - Privacy policy - Reject policy error',
        'Sorry, something went wrong saving your preferences. Your account may not have been deleted — please try again later.',
      ),
    )
  }

  forgetAccount = async () => {
    const { privacyPolicyStore } = this.profileStores
    privacyPolicyStore.deleting = true
    try {
      const { isDeleted, isSignedIn } = await this.hearOfDeletion(privacyPolicyStore.forgetAccount())
      if (isDeleted) {
        if (isSignedIn) await this.logOut(false, true)
        showToastLongCenter(
          t(
            'User - forget account - success message',
            'Too bad to see you go, successfully deleted your account!',
          ),
        )
      }
      if (isDeleted || !isSignedIn) return
    } catch (error) {
      logError(error)
      await this.logOut(false, true)
    } finally {
      privacyPolicyStore.deleting = false
    }
    showToastLongCenter(
      t(
        'Profile - Privacy policy - Forget account error',
        'Sorry, something went wrong saving your preferences. Your account may not have been deleted — please try again later.',
      ),
    )
  }

  /** Whether the account is deleted, and whether its guest is still signed in: somebody else may be by then. */
  private async hearOfDeletion(answer: Promise<boolean>) {
    const { profileStore, feedbackStore } = this.profileStores
    const isSameGuest = this.sessions.watch()
    const isDeleted = await answer
    if (isDeleted) feedbackStore.forgetAuthor()
    else if (isSameGuest()) {
      // The answer may have got lost. The backend ends the session of an account that is gone.
      profileStore.mayBeDeleted = true
      await profileStore.loadProfile()
    }
    // It may have done so before it answered. That is told first.
    await when(() => !this.isLoggingOut)
    return { isDeleted, isSignedIn: isSameGuest() }
  }

  addClearUserDataStore(store: ClearableStore) {
    this.clearUserDataStores.push(store)
  }

  setIsLoginModalVisible(isVisible: boolean) {
    this.isLoginModalVisible = isVisible
  }

  clearUserData() {
    runInAction(() => {
      this.clear()
      this.clearProfile()
    })
  }

  private clear(isAccountDeleted?: boolean) {
    this.sessions.drop()
    neverFailing(() => this.authStore.clearUserData(isAccountDeleted))()
    this.clearRegisteredStores()
  }

  private clearRegisteredStores() {
    this.clearUserDataStores.forEach(forgetGuest)
  }

  private clearProfile() {
    identifyUserLogs()
    Object.values(this.profileStores).forEach(forgetGuest)
  }
}
