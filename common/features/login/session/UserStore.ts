import { delay } from 'common/base/delay'
import { identifyUserLogs } from 'common/base/logger'
import { areYouSureAlert } from 'common/core/feedback/alerts'
import { showToastLongCenter, showToastShortCenter } from 'common/core/feedback/toasts'
import { popToTop } from 'common/core/navigation/NavigationService'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { ProfileStoreMap } from 'common/features/profile/profileStores'
import { t } from 'i18next'
import { observable, runInAction } from 'mobx'
import type { AuthStore } from './AuthStore'

type ClearableStore = Required<Pick<PersistableStore, 'clearUserData'>>

/** Long enough to see what happens. */
const SIGN_OUT_TIME = 3000

/** Says whether somebody is signed in, and empties every store of a guest who leaves. */
export class UserStore {
  @observable accessor isLoggingOut = false

  constructor(
    private authStore: AuthStore,
    private profileStores: ProfileStoreMap,
    private clearUserDataStores: ClearableStore[],
  ) {}

  /** Whoever has not accepted the privacy policy does not count as signed in. */
  get isLoggedIn() {
    const { profileStore, privacyPolicyStore } = this.profileStores
    return profileStore.profile !== null && privacyPolicyStore.hasConsented
  }

  onLogIn = async () => {
    const { profileStore, primaryKeycardStore } = this.profileStores
    try {
      await Promise.all([profileStore.loadProfile(), primaryKeycardStore.loadKeycard()])
      profileStore.identify()
      if (profileStore.userId) await identifyUserLogs(profileStore.userId)
    } catch (error) {
      showToastShortCenter(
        t(
          'Profile - Login - Load profile error',
          'Sorry, something went wrong logging you in. Please try again later',
        ),
      )
      this.clearUserData()
      throw error
    }
  }

  onPressLogOut = () => {
    const { email } = this.profileStores.profileStore
    areYouSureAlert({
      message: t('Profile - Log out - Confirmation details', 'You are currently logged in as {{email}}', {
        email,
      }),
      okLabel: t('Profile - Log out', 'Log out'),
      okIsDestructive: true,
      onConfirm: () => this.logOut(),
    })
  }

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
        }
        profileStore.unidentify()
        this.clear(isAccountDeleted)
      })
      await delay(SIGN_OUT_TIME)
      runInAction(() => {
        this.clearProfile()
        popToTop()
      })
    } finally {
      this.isLoggingOut = false
    }
  }

  async acceptPrivacyPolicy() {
    const { profileStore, privacyPolicyStore } = this.profileStores
    privacyPolicyStore.accepting = true
    try {
      await privacyPolicyStore.savePrivacyPolicyAccepted()
      await profileStore.loadProfile()
    } finally {
      privacyPolicyStore.accepting = false
    }
  }

  addClearUserDataStore(store: ClearableStore) {
    this.clearUserDataStores.push(store)
  }

  clearUserData() {
    this.clear()
    this.clearProfile()
  }

  private clear(isAccountDeleted?: boolean) {
    this.authStore.clearUserData(isAccountDeleted)
    for (const store of this.clearUserDataStores) store.clearUserData()
  }

  private clearProfile() {
    for (const store of Object.values<PersistableStore>(this.profileStores)) store.clearUserData?.()
  }
}
