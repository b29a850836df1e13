/*
 * Creates the stores of the profile feature once, when the module is first imported, and hands
 * them to the profile context. Stores that depend on others get them through their constructors,
 * so the map and its members share the same instances of languageStore and profileStore.
 */
import { LanguageProvider } from 'common/backend/LanguageProvider'
import { createProfileProvider } from 'common/core/contexts/featureContexts'
import { LanguageStoreKavu } from 'common/core/translations/LanguageStoreKavu'
import { AttributeStoreMock } from './account/AttributeStoreMock'
import { profileStore } from './account/ProfileStore'
import { FeedbackStore } from './feedback/FeedbackStore'
import { DigitalIdentityStoreBase } from './identity/DigitalIdentityStoreBase'
import { InterestsStore } from './interests/InterestsStore'
import { PrimaryKeycardStoreMock } from './keycard/PrimaryKeycardStoreMock'
import { ProfileTransactionsStore } from './orders/ProfileTransactionsStore'
import { PartyMemberStoreMock } from './party/PartyMemberStoreMock'
import { PaymentStore } from './payment/PaymentStore'
import { PaymentStoreKavu } from './payment/PaymentStoreKavu'
import { PrivacyPolicyStore } from './privacy/PrivacyPolicyStore'
import { TokenStoreMock } from './tokens/TokenStoreMock'

/**
 * Has to come before the map, which passes this instance to two other stores while it is being
 * built.
 */
export const languageStore = new LanguageStoreKavu()
export const partyMemberStore = new PartyMemberStoreMock()
export const paymentStore = new PaymentStore('SWELL', {
  supportedCreditCardBrands: ['VISA', 'MASTERCARD', 'AMEX'],
  supportedPaymentTypes: ['CREDIT_CARD'],
})
export const tokenStore = new TokenStoreMock()

/** A sign-out empties them in this order. */
export const profileStores = {
  attributeStore: new AttributeStoreMock(),
  feedbackStore: new FeedbackStore(profileStore),
  interestsStore: new InterestsStore(),
  languageStore,
  partyMemberStore,
  paymentStore,
  primaryKeycardStore: new PrimaryKeycardStoreMock(),
  privacyPolicyStore: new PrivacyPolicyStore(profileStore, languageStore),
  profileStore,
  tokenStore,
  digitalIdentityStore: new DigitalIdentityStoreBase(languageStore, profileStore),
  transactionsStore: new ProfileTransactionsStore(),
  paymentStoreKavu: new PaymentStoreKavu(),
}

export type ProfileStoreMap = typeof profileStores

/**
 * Types the context's stores after the map itself, so a store added there is known to users of the
 * context without a second declaration.
 */
declare module 'common/core/contexts/featureContexts' {
  interface ProfileStores extends ProfileStoreMap {}
}

export const ProfileProvider = createProfileProvider(profileStores)
// Happens on import: backend code that asks LanguageProvider for the language depends on this
// module having been loaded.
LanguageProvider.setStore(languageStore)
