import { LanguageProvider } from 'common/backend/LanguageProvider'
import { createProfileProvider } from 'common/core/contexts/featureContexts'
import { LanguageStoreKavu } from 'common/core/translations/LanguageStoreKavu'
import { InterestsStore } from './stores/InterestsStore'
import { PrimaryKeycardStoreMock } from './stores/PrimaryKeycardStoreMock'
import { PrivacyPolicyStore } from './stores/PrivacyPolicyStore'
import { profileStore } from './stores/ProfileStore'

export const languageStore = new LanguageStoreKavu()

export const profileStores = {
  interestsStore: new InterestsStore(),
  languageStore,
  primaryKeycardStore: new PrimaryKeycardStoreMock(),
  privacyPolicyStore: new PrivacyPolicyStore(profileStore),
  profileStore,
}

export type ProfileStoreMap = typeof profileStores

declare module 'common/core/contexts/featureContexts' {
  interface ProfileStores extends ProfileStoreMap {}
}

export const ProfileProvider = createProfileProvider(profileStores)
LanguageProvider.setStore(languageStore)
