/*
 * Turns the statuses of applications, memberships and claimed offers into a translated text and a
 * theme color. Applications and memberships each have a table that keeps both looks side by side,
 * read by small getters, while claimed offers are settled by a single comparison. Texts are stored
 * as functions, so translation happens at each call and not when the module loads.
 */
import type {
  MembershipApplicationStatus,
  MembershipClaimedOfferStatus,
  MembershipStatus,
} from 'common/backend/operations.generated'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'

/**
 * Record demands a key for each status of the union, so a newly generated status does not compile
 * until it gets a look. The undefined in the value type makes the getters guard their lookup, for
 * a value that is outside the union at run time.
 */
type Looks<Status extends string> = Record<Status, { text: () => string; color: ThemeColor } | undefined>

/**
 * Shared by two statuses, which a guest therefore cannot tell apart. The const assertion keeps the
 * color a literal, as a plain string would not fit ThemeColor.
 */
const inReview = {
  text: () => t('Membership - Application - Status under review', 'In review'),
  color: 'orange2',
} as const

const applicationLooks: Looks<MembershipApplicationStatus> = {
  APPROVED: { text: () => t('Membership - Application - Status approved', 'Approved'), color: 'green2' },
  REJECTED: { text: () => t('Membership - Application - Status rejected', 'Rejected'), color: 'red2' },
  SUBMITTED: inReview,
  UNDER_REVIEW: inReview,
}

const membershipLooks: Looks<MembershipStatus> = {
  ACTIVE: { text: () => t('Membership - User membership - Status active', 'Active'), color: 'green2' },
  ENDED: { text: () => t('Membership - User membership - Status ended', 'Ended'), color: 'red2' },
  UPCOMING: { text: () => t('Membership - User membership - Status upcoming', 'Upcoming'), color: 'orange2' },
}

/**
 * Gives undefined for a status that is not in the table, so callers that need a string supply
 * their own fallback.
 */
export const membershipStatusTextFromApplicationReviewStatus = (status: MembershipApplicationStatus) =>
  applicationLooks[status]?.text()
export const membershipColorFromApplicationReviewStatus = (status: MembershipApplicationStatus) =>
  applicationLooks[status]?.color

export const membershipStatusTextFromMembershipStatus = (status: MembershipStatus) =>
  membershipLooks[status]?.text()
export const membershipStatusColorFromMembershipStatus = (status: MembershipStatus) =>
  membershipLooks[status]?.color

/**
 * Anything other than ACTIVE counts as expired, here and in the color below.
 */
export const getTextForStatus = (status: MembershipClaimedOfferStatus) =>
  status === 'ACTIVE'
    ? t('Membership Admin - Redeem Offer Modal - Redeemed', 'Redeemed')
    : t('Membership - Redeemed Offer Status - Expired', 'Abgelaufen')
export const getColorForStatus = (status: MembershipClaimedOfferStatus): ThemeColor =>
  status === 'ACTIVE' ? 'green1' : 'red1'
