/*
 * Answers GraphQL queries and mutations about memberships, applications, offers and redemptions
 * from the lists under `data.memberships`. Personal records go through `own` before anything is
 * looked up in them, while programs, definitions and offers are read as they are. What depends on
 * the clock, such as a card's status or an offer's availability, is worked out on each request.
 * Showing an offer takes two calls: `qrPayloadData` stores a pending redemption, and `redemption`
 * then finds it by the id handed out.
 */
import { randomUUID } from 'node:crypto'
import { localNow } from '../../localTime'
import { type Context, type Resolvers, signedInUserId } from '../Context'
import { byId, own } from '../records'
import { answersOfForm, type FormInput } from './answersOfForm'
import { type ClaimCodeInput, claimCode } from './claimCode'
import type { Offer } from './offers'
import { isGrantedBy, nextRedemptionWith, statusOf } from './redemptionRules'
import type { Application, Membership, Redemption } from './seedMemberships'

interface ById {
  id: string
}
interface ApplicationInput {
  membershipDefinitionId: string
  applicationData: FormInput
}

export const membershipResolvers: Resolvers = {
  Query: {
    membershipPrograms: (_source, _args, { data }) => data.memberships.programs,
    membershipProgram: (_source, { id }: ById, { data }) => byId(data.memberships.programs, id),
    membershipDefinitions: (_source, _args, { data }) => data.memberships.definitions,
    membershipDefinition: (_source, { id }: ById, { data }) => byId(data.memberships.definitions, id),
    membershipActiveOrUpcomingMemberships: (_source, _args, context) =>
      ownMemberships(context).filter(membership => statusOf(membership) !== 'ENDED'),
    membershipUserMemberships: (_source, _args, context) => ownMemberships(context).reverse(),
    // The app takes the last one of a definition as its latest.
    membershipApplications: (_source, _args, context) => own(context.data.memberships.applications, context),
    // The id is looked up only among what `own` lets through, so knowing an id is not enough to
    // read an application.
    membershipApplication: (_source, { id }: ById, context) =>
      byId(own(context.data.memberships.applications, context), id),
    // Title and status are not part of the stored claim. The title is looked up at reading time
    // and is undefined once the offer is gone; the status is the same for every claim.
    membershipClaimedOffersV2: (_source, _args, context) =>
      own(context.data.memberships.claims, context)
        .reverse()
        .map(claim => ({
          ...claim,
          offerTitle: byId(context.data.memberships.offers, claim.offerId)?.title,
          offerStatus: 'ACTIVE',
        })),
    offers: (_source, _args, { data }) => data.memberships.offers,
    offer: (_source, { id }: ById, { data }) => byId(data.memberships.offers, id),
    membershipOfferCategories: (_source, _args, { data }) => data.memberships.categories,
    // Without a known offer or a signed-in user the answer is a plain no. Otherwise only cards
    // count that grant the offer and have not ended, so a card that starts tomorrow gives
    // `hasMembership: true`, `available: false` and its first day as the next date.
    availability: (_source, { offerId }: { offerId: string }, context) => {
      const offer = byId(context.data.memberships.offers, offerId)
      if (!offer || !context.userId) return { offerId, hasMembership: false, available: false }
      const cards = ownMemberships(context).filter(
        card => isGrantedBy(offer, card) && statusOf(card) !== 'ENDED',
      )
      // Cards without a further redemption drop out through the empty array. The earliest date of
      // the rest wins, and `next` is undefined if none is left.
      const [next] = cards
        .flatMap(card => nextRedemptionWith(card, offer, context) ?? [])
        .sort((a, b) => a.diff(b))
      const available = next !== undefined && next <= localNow()
      return {
        offerId,
        hasMembership: cards.length > 0,
        available,
        nextAvailableDate: available ? null : next?.format(),
      }
    },
    // Users can ask only for a code of their own; a differing `userId` gives null and stores
    // nothing. Each successful call adds another pending redemption with a fresh signature.
    qrPayloadData: (_source, { input }: { input: { offerId: string; userId: string } }, context) => {
      if (!context.userId || input.userId !== context.userId) return null
      const redemption: Redemption = {
        ...input,
        id: randomUUID(),
        signature: randomUUID(),
        status: 'PENDING',
        createdAt: null,
        inputData: null,
      }
      context.data.memberships.redemptions.push(redemption)
      return { qrPayload: redemption, offerRedemptionId: redemption.id }
    },
    redemption: (_source, { offerRedemptionId }: { offerRedemptionId: string }, context) =>
      byId(own(context.data.memberships.redemptions, context), offerRedemptionId),
  },

  Mutation: {
    membershipClaimCode: (_source, { input }: { input: ClaimCodeInput }, context) =>
      claimCode(input, { userId: signedInUserId(context), source: 'CODE' }, context),
    // An unknown definition gives null and stores nothing. The number counts the applications of
    // all users before the new one is added: with three stored, the next is 2044. It stays unique
    // as long as none is removed.
    membershipSubmitApplication: (_source, { input }: { input: ApplicationInput }, context) => {
      const { definitions, applications } = context.data.memberships
      const userId = signedInUserId(context)
      const definition = byId(definitions, input.membershipDefinitionId)
      if (!definition) return null
      const application: Application = {
        id: randomUUID(),
        userId,
        definitionId: definition.id,
        status: 'SUBMITTED',
        applicationNumber: `${2041 + applications.length}`,
        createdAt: localNow().format(),
        applicationData: answersOfForm(input.applicationData, definition),
        reviews: [],
      }
      // Appending keeps the newest application last, which the app relies on to find the latest.
      applications.push(application)
      return application
    },
  },

  MembershipUserMembership: {
    status: (membership: Membership) => statusOf(membership),
    membershipDefinition,
  },
  MembershipApplication: {
    membershipDefinition,
    // The latest review speaks for the application; a new one has no reviews and so no reason.
    reviewReason: ({ reviews }: Application) => reviews.at(-1)?.reason,
  },
  MembershipOffer: {
    supportedMemberships: ({ grantedBy }: Offer, _args, { data }) =>
      data.memberships.definitions.filter(({ id }) => grantedBy.includes(id)),
  },
}

/** By their first day. */
const ownMemberships = (context: Context) =>
  own(context.data.memberships.memberships, context).sort((a, b) => a.startDate.localeCompare(b.startDate))

/**
 * Serves both memberships and applications, as either carries a `definitionId`. Being a function
 * declaration, it is hoisted and can be put into the resolver map above.
 */
function membershipDefinition({ definitionId }: { definitionId: string }, _args: unknown, { data }: Context) {
  return byId(data.memberships.definitions, definitionId)
}
