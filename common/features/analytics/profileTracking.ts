/*
 * Reports what guests do around sign-in and their profile. The page views are prepared once, when
 * the module loads, all under the profile category, while the other events are sent through
 * `AvoKavu` when their function is called. Edited names and the avatar take a different path and
 * go straight to `Analytics` as attributes of the guest.
 */
import { Analytics, analyticsSetAttribute } from './Analytics'
import { AvoKavu } from './AvoKavu'
import { pageView } from './pageView'
import { KeycardType, PageCategory, PageId, PictureType } from './planValues'

const profilePageView = (pageId: PageId) => pageView(pageId, PageCategory.PROFILE)

export const trackLoginPageView = profilePageView(PageId.LOGIN_LANDING)
export const trackProfileLandingView = profilePageView(PageId.PROFILE_LANDING)
export const trackEditProfileView = profilePageView(PageId.EDIT_PROFILE)
export const trackFeedbackScreenView = profilePageView(PageId.FEEDBACK_LANDING)
/**
 * Reported as `edit_interests`; the name of the constant does not appear in the reports.
 */
export const trackSelfDeclarationScreenView = profilePageView(PageId.EDIT_INTERESTS)
export const trackPaymentMethodScreenView = profilePageView(PageId.PAYMENT_METHODS)
export const trackTransactionsScreenView = profilePageView(PageId.TRANSACTIONS_LANDING)
export const trackLanguageChangeLanding = profilePageView(PageId.CHANGE_LANGUAGE)
export const trackPolicyScreenView = profilePageView(PageId.DATA_POLICY)
export const trackDigitalIdentityScreenView = profilePageView(PageId.DIGITAL_ID)
export const trackTicketsTransactionsScreenView = profilePageView(PageId.TRANSACTIONS_TICKETS)
export const trackPrimaryKeycardScreenView = profilePageView(PageId.PRIMARY_KEYCARD)
export const trackVelundaYouLandingScreenView = profilePageView(PageId.YOU_LANDING)

/** The type is "password", "passcode" or the provider of a social sign-in. */
export const trackLoginStarted = (loginType: string) => AvoKavu.loginStarted({ loginType })
export const trackLoginCompleted = (loginType: string) => AvoKavu.loginCompleted({ loginType })
export const trackLoginFailed = (loginType: string) => AvoKavu.loginFailed({ loginType })

export const trackFeedbackSubmission = () => AvoKavu.feedbackSubmitted()
export const trackAvatarPhotoAdded = () => AvoKavu.pictureAdded({ pictureType: PictureType.PROFILE_PICTURE })

/**
 * Both variants of a provider end in one value: `AXESS` and `AXESS_DESTINATION` are each reported
 * as `'axess'`.
 */
const keycardTypes: Record<string, KeycardType> = {
  AXESS: 'axess',
  AXESS_DESTINATION: 'axess',
  SKIDATA: 'skidata',
  SKIDATA_DESTINATION: 'skidata',
  SWISS_PASS: 'swiss_pass',
}

/**
 * The lookup is exact and in upper case; a type that is not in the table is reported as
 * `'unknown'`.
 */
export const trackPrimaryKeycardConnected = (keycardType: string) =>
  AvoKavu.primaryKeycardConnected({ keycardType: keycardTypes[keycardType] ?? KeycardType.UNKNOWN })

type ProfileChanges = Partial<Record<'firstName' | 'lastName' | 'displayName', string | null>>

/** Messages to the guest carry the new names. */
export function trackProfileEdited(profile: { avatar: string | null }, changes: ProfileChanges) {
  // Missing, null and empty names are skipped below, so an edit can replace a name here but never
  // clear it.
  const { firstName, lastName, displayName } = changes
  if (firstName) Analytics.setFirstName(firstName)
  if (lastName) Analytics.setLastName(lastName)
  // Read from the profile and not from the changes, so an existing avatar is passed on with every
  // edit, even if only a name was changed.
  if (profile.avatar) Analytics.setAvatarImage(profile.avatar)
  if (displayName) analyticsSetAttribute('displayName', displayName)
}
