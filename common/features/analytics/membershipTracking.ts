/*
 * Reports the membership screens, the admin screens among them, and the submitted application.
 * Page views go through AvoKavu, mostly by functions that pageView prepares, whereas the
 * application goes through the separate plan AvoLorvent. Importing this module loads, and thereby
 * starts, both plans.
 */
import { AvoKavu } from './AvoKavu'
import { AvoLorvent } from './AvoLorvent'
import { pageView } from './pageView'
import { PageCategory, PageId } from './planValues'

const { MEMBERSHIP, PROFILE } = PageCategory

/**
 * Counts under PROFILE, so it does not use the helper below, which fixes the category to
 * MEMBERSHIP.
 */
export const trackGuestCardFeedScreenView = pageView(PageId.MEMBERSHIP_OFFERS, PROFILE)

/**
 * Returns a function and reports nothing yet; the event is sent when a screen calls the resulting
 * constant.
 */
const membershipPageView = (pageId: PageId) => pageView(pageId, MEMBERSHIP)

export const trackMembershipLanding = membershipPageView(PageId.MEMBERSHIP_LANDING)
export const trackMyMembershipsScreenView = membershipPageView(PageId.MY_MEMBERSHIPS)
export const trackMembershipApplicationFormScreenView = membershipPageView(PageId.MEMBERSHIP_APPLICATION_FORM)
export const trackMembershipMyApplicationScreenView = membershipPageView(PageId.MEMBERSHIP_MY_APPLICATIONS)
export const trackMembershipCodeActivationScreenView = membershipPageView(PageId.MEMBERSHIP_CODE_ACTIVATION)
export const trackAdminAreaScreenViewed = membershipPageView(PageId.ADMIN_AREA)
export const trackAdminMembershipActivationScreenViewed = membershipPageView(
  PageId.ADMIN_MEMBERSHIP_ACTIVATION,
)
export const trackAdminMembershipQrScannerScreenViewed = membershipPageView(PageId.ADMIN_MEMBERSHIP_QRSCANNER)
export const trackAdminOffersRedeemedListScreenViewed = membershipPageView(PageId.ADMIN_OFFERS_REDEEMED_LIST)
export const trackAdminOfferPermissionsScreenViewed = membershipPageView(PageId.ADMIN_OFFER_PERMISSIONS)
export const trackAdminOfferQrScannerScreenViewed = membershipPageView(PageId.ADMIN_OFFER_QRSCANNER)
export const trackAdminOfferRedemptionScreenViewed = membershipPageView(PageId.ADMIN_OFFER_REDEMPTION)

/**
 * May be called before there is an offer: null or undefined reports nothing, so the caller has to
 * call again once the offer is there.
 */
export function trackMembershipOfferDetailScreenView(offer: { id: string } | null | undefined) {
  if (!offer) return
  AvoKavu.pageViewed({
    pageId: PageId.MEMBERSHIP_OFFER_DETAIL,
    pageCategory: MEMBERSHIP,
    cmsId: offer.id,
  })
}

export const trackMembershipApplicationSubmitted = (membershipId: string, membershipType: string) =>
  AvoLorvent.userMembershipApplicationSubmitted({ membershipId, membershipType })
