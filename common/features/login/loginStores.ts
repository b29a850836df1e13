/*
 * Creates the auth and user stores, connects them to the backend providers, and exports the
 * context provider that hands them to components. Once the stored state is back, the user store
 * drops a profile that has no token. A reaction then moves the onboarding picks to the profile
 * when a guest is signed in.
 */
import { AuthProvider } from 'common/backend/AuthProvider'
import { UserProvider } from 'common/backend/UserProvider'
import { logError } from 'common/base/logger'
import { createLoginProvider } from 'common/core/contexts/featureContexts'
import { onRehydratedHandler } from 'common/core/stores/hydration'
import { exploreStore } from 'common/features/explore/exploreStores'
import { profileStores } from 'common/features/profile/profileStores'
import { reaction } from 'mobx'
import { type OnboardingStore, onboardingStore } from './onboardingStore'
import { AuthStore } from './session/AuthStore'
import { UserStore } from './session/UserStore'

export const authStore = new AuthStore(profileStores)
/**
 * Needs the finished authStore, so the order of these two lines matters.
 */
export const userStore = new UserStore(authStore, profileStores, [exploreStore])

AuthProvider.setStore(authStore)
UserProvider.setStore(userStore)
onRehydratedHandler()
  .then(() => userStore.forgetProfileWithoutToken())
  .catch(logError)
// What was picked on the way in belongs to the first account that signs in, also if it cannot be saved at once.
reaction(
  () =>
    profileStores.interestsStore.rehydrated && userStore.isLoggedIn && onboardingStore.selectedInterestIds,
  picked => {
    // Picked is false until the interests are rehydrated and the user is logged in. An empty list
    // has nothing to hand over.
    if (!picked || picked.length === 0) return
    // Emptied before the handover, so a later account does not receive the same picks.
    onboardingStore.clearSelectedInterests()
    profileStores.interestsStore.toggleInterestsFromOnboarding(picked)
  },
)

const loginStores = { authStore, userStore }

/**
 * Adds the store types to the shared context interfaces, so the context hooks return them typed.
 */
declare module 'common/core/contexts/featureContexts' {
  interface LoginStores {
    authStore: AuthStore
    userStore: UserStore
  }
  interface GlobalStores {
    onboardingStore: OnboardingStore
  }
}

export const LoginProvider = createLoginProvider(loginStores)
