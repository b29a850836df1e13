/*
 * Works out whether a card is active and when an offer can next be redeemed with it. The last
 * claim and the claim frequency give the earliest day, and from there a search of at most 366
 * further days looks for one in season on an allowed weekday. The card's own start and end then
 * limit the result.
 */
import moment, { type Moment } from 'moment-timezone'
import { localNow, localTime } from '../../localTime'
import type { Context } from '../Context'
import type { ClaimFrequency, Offer } from './offers'
import type { Membership } from './seedMemberships'

export function statusOf({ startDate, endDate }: Pick<Membership, 'startDate' | 'endDate'>, at = localNow()) {
  // Both ends belong to the active time, and a card without an end date stays active.
  if (at.isBefore(startDate)) return 'UPCOMING'
  return endDate && at.isAfter(endDate) ? 'ENDED' : 'ACTIVE'
}

export const isGrantedBy = (offer: Offer, { definitionId }: Membership) =>
  offer.grantedBy.includes(definitionId)

/**
 * Taking the last match as the latest relies on claims being appended in the order they happen.
 */
export const lastClaim = (membership: Membership, offer: Offer, { data }: Context) =>
  data.memberships.claims.findLast(
    ({ membershipId, offerId }) => membershipId === membership.id && offerId === offer.id,
  )

const daysBetween: Record<Exclude<ClaimFrequency, 'ONE_TIME'>, number> = { UNLIMITED: 0, DAILY: 1, WEEKLY: 7 }

/** The given moment when the offer can be redeemed then, else the day on which it next can, if there is one. */
export function nextRedemption(
  offer: Pick<Offer, 'availability' | 'availabilityWeekDays' | 'claimFrequency'>,
  lastClaimed: string | undefined,
  now: Moment,
) {
  let earliest = now
  if (lastClaimed) {
    if (offer.claimFrequency === 'ONE_TIME') return undefined
    const pause = daysBetween[offer.claimFrequency]
    // A WEEKLY offer claimed on a Monday at 15:00 is free again the next Monday at 00:00, not at
    // 15:00. UNLIMITED adds nothing, so now wins.
    earliest = moment.max(now, localTime(lastClaimed).startOf('day').add(pause, 'days'))
  }
  for (let days = 0; days <= 366; days++) {
    // Only the first day keeps its time; later ones start at midnight. The clone matters because
    // moment changes its objects in place.
    const day = days === 0 ? earliest : earliest.clone().startOf('day').add(days, 'days')
    const inSeason = offer.availability.some(period =>
      day.isBetween(period.dateFrom, period.dateTo, null, '[]'),
    )
    if (inSeason && offer.availabilityWeekDays.includes(day.isoWeekday())) return day
  }
  return undefined
}

/** The same for one card, which may begin later or end before. */
export function nextRedemptionWith(membership: Membership, offer: Offer, context: Context) {
  // For a card that begins later, the search starts on its first day.
  const from = moment.max(localNow(), localTime(membership.startDate))
  const next = nextRedemption(offer, lastClaim(membership, offer, context)?.createdAt, from)
  return next && statusOf(membership, next) === 'ACTIVE' ? next : undefined
}
