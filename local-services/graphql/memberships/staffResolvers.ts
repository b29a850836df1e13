/*
 * Lets staff look up the card behind a scanned code and redeem an offer with it. The preview turns
 * a printed activation code or a guest's on-screen code into memberships, picks an active one and
 * lists what it grants. The claim then checks the chosen card and offer again, records the claim
 * and settles the guest's pending redemptions, which is how the guest's screen learns the result.
 * Rights come from the signed-in account, and failures are mostly returned as typed problems
 * instead of being thrown.
 */
import { randomUUID } from 'node:crypto'
import { localNow } from '../../localTime'
import { signedInAccount } from '../accounts/accountResolvers'
import type { Context, Resolvers } from '../Context'
import { byId } from '../records'
import { type ClaimCodeInput, claimCode, printedCode } from './claimCode'
import type { Offer } from './offers'
import { problem } from './problem'
import { isGrantedBy, lastClaim, nextRedemptionWith, statusOf } from './redemptionRules'
import type { Claim, Membership, Redemption } from './seedMemberships'

interface PreviewInput {
  offlineInput?: { activationCode: string } | null
  onlineInput?: Partial<Pick<Redemption, 'userId' | 'offerId' | 'signature'>> | null
}
interface ClaimOfferInput {
  offerId: string
  eligibleMembershipId: string
}

/** What staff do with the guests' cards. */
export const staffResolvers: Resolvers = {
  Query: {
    adminMembershipClaimOfferPreview: (_source, { input }: { input: PreviewInput }, context) => {
      if (!isAllowed('redeem', context)) return problem('MembershipUnauthorizedOfferRedemptionError')
      const memberships = scannedMemberships(input, context)
      // A string is the name of the problem, and an array holds the cards, possibly none.
      if (typeof memberships === 'string') return problem(memberships)
      const active = memberships.filter(membership => statusOf(membership) === 'ACTIVE')
      const scannedOffer = byId(context.data.memberships.offers, input.onlineInput?.offerId ?? '')
      // After an extension, the first card may have been used for the offer already.
      const membership =
        active.find(card => scannedOffer && canRedeem(card, scannedOffer, context)) ?? active[0]
      if (!membership) return problem('MembershipInactiveError')
      // These are all offers of the card, including ones that cannot be redeemed today. That is
      // checked only when one is claimed.
      const offers = context.data.memberships.offers.filter(offer => isGrantedBy(offer, membership))
      // The app proposes the first provider, which should be that of the scanned offer.
      const scanned = offers.filter(offer => offer === scannedOffer)
      // Duplicate providers are dropped at their later position, so the scanned offer's provider
      // moves to the front: with providers A, B, C and an offer of C scanned, the order is C, A,
      // B. If the card does not grant the scanned offer, the order stays as it is.
      return {
        __typename: 'MembershipClaimOfferPreview',
        eligibleMembershipId: membership.id,
        providersWithOffers: providersOf([...scanned, ...offers]).map(provider => ({
          provider,
          offers: offers.filter(offer => offer.provider === provider),
        })),
      }
    },
    adminMembershipOfferProviders: (_source, _args, context) =>
      isAllowed('redeem', context) ? providersOf(context.data.memberships.offers) : [],
    membershipPermissionRequestAddress: () => 'guestcards@talvero.example',
  },
  Mutation: {
    // A card activated this way belongs to no user, hence the null.
    adminMembershipClaimCodeOffline: (_source, { input }: { input: ClaimCodeInput }, context) =>
      isAllowed('activateOffline', context)
        ? claimCode(input, { userId: null, source: 'OFFLINE' }, context)
        : problem('MembershipCodeOfflineForbiddenError'),
    adminMembershipClaimOffer: (_source, { input }: { input: ClaimOfferInput }, context) => {
      if (!isAllowed('redeem', context)) return problem('MembershipOfferUnavailableError')
      // The claim has to come first, because its outcome decides the status written to the
      // redemptions below.
      const outcome = claimOffer(input, context)
      const membership = byId(context.data.memberships.memberships, input.eligibleMembershipId)
      // The guest's screen, which still shows the code, asks what came of it.
      for (const redemption of context.data.memberships.redemptions) {
        const { status, offerId, userId } = redemption
        // Every pending redemption of this guest for this offer gets the outcome, and settled ones
        // keep theirs. With an unknown card or one without a user nothing matches, since a
        // redemption names a user.
        if (status !== 'PENDING' || offerId !== input.offerId || userId !== membership?.userId) continue
        redemption.status = outcome.__typename === 'MembershipClaimedOfferExtended' ? 'SUCCESSFUL' : 'ERROR'
        redemption.createdAt = localNow().format()
        redemption.inputData = membership?.inputData ?? null
      }
      return outcome
    },
  },
}

/**
 * A Set keeps the order of first appearance, which the preview relies on.
 */
const providersOf = (offers: Offer[]) => [...new Set(offers.map(offer => offer.provider))]

function isAllowed(action: 'redeem' | 'activateOffline', context: Context) {
  const rights = signedInAccount(context).aclRights.find(({ moduleName }) => moduleName === 'memberships')
  // An account without rights for this module is refused, and ALL covers both actions.
  return rights?.actions.some(granted => granted === 'ALL' || granted === action) ?? false
}

/** The memberships that a scanned code stands for, or what is wrong with the code. */
function scannedMemberships({ offlineInput, onlineInput }: PreviewInput, { data }: Context) {
  const { memberships, redemptions } = data.memberships
  // The printed code takes precedence when both inputs are sent. A code that printedCode turns
  // down is reported as not found, while one that no card carries yet is reported as not
  // activated.
  if (offlineInput) {
    const code = printedCode(offlineInput.activationCode)
    if (!code) return 'MembershipCodeNotFoundError'
    const activated = memberships.filter(({ activationCode }) => activationCode === code)
    return activated.length > 0 ? activated : 'MembershipNotActivatedError'
  }
  // User, offer and signature must all belong to the same stored redemption. A signature from
  // another offer's code does not match.
  const shown = redemptions.find(
    ({ userId, offerId, signature }) =>
      userId === onlineInput?.userId &&
      offerId === onlineInput.offerId &&
      signature === onlineInput.signature,
  )
  if (!shown) return 'MembershipInvalidQrPayloadError'
  // The result is all of the guest's cards, whatever their status; the preview sorts out the
  // inactive ones.
  return memberships.filter(({ userId }) => userId === shown.userId)
}

function canRedeem(membership: Membership, offer: Offer, context: Context) {
  const next = isGrantedBy(offer, membership) && nextRedemptionWith(membership, offer, context)
  // If the offer is free now, next is the time read a moment earlier, so it is not later than this
  // second reading. Equality has to count, as both may fall in the same millisecond. A later day
  // starts at a midnight still to come and fails.
  return next && next <= localNow()
}

function claimOffer({ offerId, eligibleMembershipId }: ClaimOfferInput, context: Context) {
  const { offers, memberships, claims } = context.data.memberships
  const offer = byId(offers, offerId)
  const membership = byId(memberships, eligibleMembershipId)
  if (!offer) return problem('MembershipOfferUnavailableError')
  // Time passes between preview and claim, and the ids come from the client, so status and grant
  // are checked here again.
  if (!membership || statusOf(membership) !== 'ACTIVE' || !isGrantedBy(offer, membership)) {
    return problem('MembershipInactiveError')
  }

  if (!canRedeem(membership, offer, context)) {
    const lastClaimed = lastClaim(membership, offer, context)?.createdAt
    // The card is active and grants the offer at this point, so without an earlier claim it is the
    // season or the weekday that rules it out.
    if (!lastClaimed) return problem('MembershipOfferUnavailableError')
    const details = { offerId, lastClaimed, frequency: offer.claimFrequency }
    return { ...problem('MembershipOfferAlreadyClaimedError'), ...details }
  }

  const claim: Claim = {
    id: randomUUID(),
    offerId,
    membershipId: membership.id,
    userId: membership.userId,
    createdAt: localNow().format(),
  }
  // Appending keeps the claims in order of time, as lastClaim expects.
  claims.push(claim)
  return {
    __typename: 'MembershipClaimedOfferExtended' as const,
    ...claim,
    offer,
    inputData: membership.inputData,
    activationCode: membership.activationCode,
    userEmail: membership.userId && byId(context.data.accounts.accounts, membership.userId)?.email,
  }
}
