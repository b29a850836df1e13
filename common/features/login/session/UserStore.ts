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
    const { profileStore, primaryKeycardStore } = this.profileStores
    const isCurrent = this.sessions.watchLatest()
    // An answer for the guest before may have come after their sign-out.
    forgetGuestAnswers()
    try {
      const [isLoaded] = await Promise.all([profileStore.loadProfile(), primaryKeycardStore.loadKeycard()])
      // The guest has tried again meanwhile, or has left.
      if (!isCurrent()) return
      if (!isLoaded) throw new Error('No profile came back')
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

  /** The profile goes last, so that its screen can show what is happening. */
  logOut = async (forced = false, isAccountDeleted?: boolean) => {
    if (this.isLoggingOut) return
    this.isLoggingOut = true
    const { profileStore } = this.profileStores
    try {
      runInAction(() => {
        if (forced) {
          showToastLongCenter(
            t(
              'Profile - Forced log out message (email)',
              'Sorry, your session expired.\n\nPlease log in again with {{email}}',
              { email: profileStore.email },
            ),
          )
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

  /** Signs out even when the backend did not hear of the refusal. */
  async rejectPrivacyPolicy() {
    const { privacyPolicyStore, feedbackStore } = this.profileStores
    const isSameGuest = this.sessions.watch()
    privacyPolicyStore.rejecting = true
    try {
      // The backend deletes the account of whoever refuses.
      await privacyPolicyStore.savePrivacyPolicyRejected()
      feedbackStore.forgetAuthor()
      if (isSameGuest()) await this.logOut()
    } catch (error) {
      logError(error)
      await this.logOut()
      showToastLongCenter(
        t(
          'Profile - Privacy policy - Reject policy error',
          'Sorry, something went wrong saving your preferences. Your account may not have been deleted — please try again later.',
        ),
      )
    } finally {
      privacyPolicyStore.rejecting = false
    }
  }

  forgetAccount = async () => {
    const { privacyPolicyStore, feedbackStore } = this.profileStores
    const isSameGuest = this.sessions.watch()
    privacyPolicyStore.deleting = true
    try {
      const isDeleted = await privacyPolicyStore.forgetAccount()
      // The backend may have ended the session before it answered. That is told first.
      await when(() => !this.isLoggingOut)
      if (isDeleted) {
        feedbackStore.forgetAuthor()
        // Somebody else may have signed in since.
        if (isSameGuest()) await this.logOut(false, true)
        showToastLongCenter(
          t(
            'User - forget account - success message',
            'Too bad to see you go, successfully deleted your account!',
          ),
        )
        return
      }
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
