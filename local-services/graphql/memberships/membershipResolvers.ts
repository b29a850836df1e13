import { randomUUID } from 'node:crypto'
import moment from 'moment-timezone'
import { signedInAccount } from '../accounts/accountResolvers'
import { type Context, type Localized, localized, type Resolvers, signedInUserId } from '../Context'
import { answersOfForm, type FormInput } from './answersOfForm'
import { nextRedemption } from './nextRedemption'
import type { Offer } from './offers'
import { type Application, type Claim, type Membership, type Redemption, TIME_ZONE } from './seedMemberships'

interface ById {
  id: string
}
interface ClaimCodeInput {
  membershipDefinitionId: string
  code: string
  dateRange: { startDate: string; endDate: string }
  inputData: FormInput
}
interface ApplicationInput {
  membershipDefinitionId: string
  applicationData: FormInput
}
interface PreviewInput {
  offlineInput?: { activationCode: string } | null
  onlineInput?: Partial<Pick<Redemption, 'userId' | 'offerId' | 'signature'>> | null
}

/** What a host may have printed on a registration slip. */
const ACTIVATION_CODE = /^TLV-\d{4}$/

export const membershipResolvers: Resolvers = {
  Query: {
    membershipPrograms: (_source, _args, { data }) => data.memberships.programs,
    membershipProgram: (_source, { id }: ById, { data }) => byId(data.memberships.programs, id),
    membershipDefinitions: (_source, _args, { data }) => data.memberships.definitions,
    membershipDefinition: (_source, { id }: ById, { data }) => byId(data.memberships.definitions, id),
    membershipActiveOrUpcomingMemberships: (_source, _args, context) =>
      ownMemberships(context).filter(membership => statusOf(membership) !== 'ENDED'),
    membershipUserMemberships: (_source, _args, context) => ownMemberships(context).reverse(),
    membershipApplications: (_source, _args, context) => own(context.data.memberships.applications, context),
    membershipApplication: (_source, { id }: ById, context) =>
      byId(own(context.data.memberships.applications, context), id),
    membershipClaimedOffersV2: (_source, _args, context) =>
      own(context.data.memberships.claims, context)
        .reverse()
        .map(claim => ({ ...claim, offerTitle: offerOf(claim, context)?.title, offerStatus: 'ACTIVE' })),
    offers: (_source, _args, { data }) => data.memberships.offers,
    offer: (_source, { id }: ById, { data }) => byId(data.memberships.offers, id),
    membershipOfferCategories: (_source, _args, { data }) => data.memberships.categories,
    availability: (_source, { offerId }: { offerId: string }, context) => {
      const offer = byId(context.data.memberships.offers, offerId)
      const membership = offer && context.userId ? membershipFor(offer, ownMemberships(context)) : undefined
      if (!offer || !membership) return { offerId, hasMembership: false, available: false }
      const next = nextRedemptionWith(membership, offer, context)
      const available = next !== undefined && next <= moment()
      return { offerId, hasMembership: true, available, nextAvailableDate: available ? null : next?.format() }
    },
    qrPayloadData: (_source, { input }: { input: { offerId: string; userId: string } }, context) => {
      if (!context.userId || input.userId !== context.userId) return null
      const redemption: Redemption = {
        ...input,
        id: randomUUID(),
        signature: randomUUID(),
        status: 'PENDING',
        createdAt: null,
      }
      context.data.memberships.redemptions.push(redemption)
      return { qrPayload: redemption, offerRedemptionId: redemption.id }
    },
    redemption: (_source, { offerRedemptionId }: { offerRedemptionId: string }, context) =>
      byId(own(context.data.memberships.redemptions, context), offerRedemptionId),
    adminMembershipClaimOfferPreview: (_source, { input }: { input: PreviewInput }, context) => {
      if (!mayAsStaff('redeem', context))
        return problem('MembershipUnauthorizedOfferRedemptionError', context)
      const memberships = scannedMemberships(input, context)
      if (typeof memberships === 'string') return problem(memberships, context)
      const membership = memberships.find(membership => statusOf(membership) === 'ACTIVE')
      if (!membership) return problem('MembershipInactiveError', context)
      const offers = context.data.memberships.offers.filter(offer => isGrantedBy(offer, membership))
      return {
        __typename: 'MembershipClaimOfferPreview',
        eligibleMembershipId: membership.id,
        providersWithOffers: providersOf(offers).map(provider => ({
          provider,
          offers: offers.filter(offer => offer.provider === provider),
        })),
      }
    },
    adminMembershipOfferProviders: (_source, _args, context) =>
      mayAsStaff('redeem', context) ? providersOf(context.data.memberships.offers) : [],
    membershipPermissionRequestAddress: () => 'guestcards@talvero.example',
  },

  Mutation: {
    membershipClaimCode: (_source, { input }: { input: ClaimCodeInput }, context) =>
      claimCode(input, { userId: signedInUserId(context), source: 'CODE' }, context),
    adminMembershipClaimCodeOffline: (_source, { input }: { input: ClaimCodeInput }, context) =>
      mayAsStaff('activateOffline', context)
        ? claimCode(input, { userId: null, source: 'OFFLINE' }, context)
        : problem('MembershipCodeOfflineForbiddenError', context),
    membershipSubmitApplication: (_source, { input }: { input: ApplicationInput }, context) => {
      const { definitions, applications } = context.data.memberships
      const definition = byId(definitions, input.membershipDefinitionId)
      if (!definition) return null
      const application: Application = {
        id: randomUUID(),
        userId: signedInUserId(context),
        definitionId: definition.id,
        status: 'SUBMITTED',
        applicationNumber: `${2042 + applications.length}`,
        createdAt: moment.tz(TIME_ZONE).format(),
        applicationData: answersOfForm(input.applicationData, definition),
        reviews: [],
      }
      applications.push(application)
      return application
    },
    adminMembershipClaimOffer: (
      _source,
      { input }: { input: { offerId: string; eligibleMembershipId: string } },
      context,
    ) => {
      const { offers, memberships, claims, redemptions } = context.data.memberships
      const offer = byId(offers, input.offerId)
      const membership = byId(memberships, input.eligibleMembershipId)
      const outcome = redeem()
      const succeeded = outcome.__typename === 'MembershipClaimedOfferExtended'
      for (const redemption of redemptions) {
        const shown = redemption.offerId === offer?.id && redemption.userId === membership?.userId
        if (!shown || redemption.status !== 'PENDING') continue
        redemption.status = succeeded ? 'SUCCESSFUL' : 'ERROR'
        redemption.createdAt = moment.tz(TIME_ZONE).format()
      }
      return outcome

      function redeem() {
        if (!offer || !mayAsStaff('redeem', context))
          return problem('MembershipOfferUnavailableError', context)
        if (!membership || statusOf(membership) !== 'ACTIVE' || !isGrantedBy(offer, membership)) {
          return problem('MembershipInactiveError', context)
        }
        const next = nextRedemptionWith(membership, offer, context)
        if (!next || next > moment()) {
          const lastClaimed = lastClaim(membership, offer, context)?.createdAt
          if (!lastClaimed) return problem('MembershipOfferUnavailableError', context)
          const details = { offerId: offer.id, lastClaimed, frequency: offer.claimFrequency }
          return { ...problem('MembershipOfferAlreadyClaimedError', context), ...details }
        }
        const claim: Claim = {
          id: randomUUID(),
          offerId: offer.id,
          membershipId: membership.id,
          userId: membership.userId,
          createdAt: moment.tz(TIME_ZONE).format(),
        }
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
    },
  },

  MembershipUserMembership: {
    status: statusOf as Resolvers[string][string],
    membershipDefinition: definitionOf,
  },
  MembershipApplication: {
    membershipDefinition: definitionOf,
    reviewReason: ({ reviews }: Application) => reviews.at(-1)?.reason,
  },
  MembershipOffer: {
    supportedMemberships: ({ grantedBy }: Offer, _args, { data }) =>
      data.memberships.definitions.filter(({ id }) => grantedBy.includes(id)),
  },
}

const byId = <Item extends ById>(items: Item[], id: string) => items.find(item => item.id === id)

function own<Item extends { userId: string | null }>(items: Item[], context: Context) {
  const userId = signedInUserId(context)
  return items.filter(item => item.userId === userId)
}

/** By their first day. */
const ownMemberships = (context: Context) =>
  own(context.data.memberships.memberships, context).sort((a, b) => a.startDate.localeCompare(b.startDate))

function definitionOf({ definitionId }: { definitionId: string }, _args: unknown, { data }: Context) {
  return byId(data.memberships.definitions, definitionId)
}

const offerOf = ({ offerId }: Claim, { data }: Context) => byId(data.memberships.offers, offerId)

const providersOf = (offers: Offer[]) => [...new Set(offers.map(offer => offer.provider))]

function statusOf({ startDate, endDate }: Membership) {
  if (moment().isBefore(startDate)) return 'UPCOMING'
  return endDate && moment().isAfter(endDate) ? 'ENDED' : 'ACTIVE'
}

const isGrantedBy = (offer: Offer, { definitionId }: Membership) => offer.grantedBy.includes(definitionId)

const membershipFor = (offer: Offer, memberships: Membership[]) =>
  memberships.find(membership => isGrantedBy(offer, membership) && statusOf(membership) === 'ACTIVE')

const lastClaim = (membership: Membership, offer: Offer, { data }: Context) =>
  data.memberships.claims.findLast(
    ({ membershipId, offerId }) => membershipId === membership.id && offerId === offer.id,
  )

const nextRedemptionWith = (membership: Membership, offer: Offer, context: Context) =>
  nextRedemption(offer, lastClaim(membership, offer, context)?.createdAt, moment.tz(TIME_ZONE))

function mayAsStaff(action: 'redeem' | 'activateOffline', context: Context) {
  const rights = signedInAccount(context).aclRights.find(({ moduleName }) => moduleName === 'memberships')
  return rights?.actions.some(granted => granted === 'ALL' || granted === action) ?? false
}

/** The memberships that a scanned code stands for, or what is wrong with the code. */
function scannedMemberships({ offlineInput, onlineInput }: PreviewInput, { data }: Context) {
  const { memberships, redemptions } = data.memberships
  if (offlineInput) {
    const { activationCode } = offlineInput
    if (!ACTIVATION_CODE.test(activationCode)) return 'MembershipCodeNotFoundError'
    const activated = memberships.filter(membership => membership.activationCode === activationCode)
    return activated.length > 0 ? activated : 'MembershipNotActivatedError'
  }
  const shown = redemptions.find(
    ({ userId, offerId, signature }) =>
      userId === onlineInput?.userId &&
      offerId === onlineInput.offerId &&
      signature === onlineInput.signature,
  )
  if (!shown) return 'MembershipInvalidQrPayloadError'
  return memberships.filter(({ userId }) => userId === shown.userId)
}

function claimCode(
  { membershipDefinitionId, code, dateRange, inputData }: ClaimCodeInput,
  holder: Pick<Membership, 'userId' | 'source'>,
  context: Context,
) {
  const { definitions, memberships } = context.data.memberships
  const definition = byId(definitions, membershipDefinitionId)
  if (!definition || !ACTIVATION_CODE.test(code)) return problem('MembershipCodeNotFoundError', context)
  if (memberships.some(({ activationCode }) => activationCode === code)) {
    return problem('MembershipCodeAlreadyClaimedError', context)
  }
  if (!dateRange.endDate) return problem('MembershipCodeEndDateMissingError', context)
  const [start, end] = [dateRange.startDate, dateRange.endDate].map(day => moment.tz(day, TIME_ZONE))
  if (!start?.isValid() || !end?.isValid() || end < start || end.isBefore(moment(), 'day')) {
    return problem('MembershipCodeInvalidDateError', context)
  }
  const longest = definition.dateRange?.maximumConsecutiveDays
  if (holder.source === 'OFFLINE' && longest && end.diff(start, 'days') > longest) {
    return problem('MembershipCodeDurationExceedsLimitError', context)
  }

  const membership: Membership = {
    ...holder,
    id: randomUUID(),
    membershipNumber: `${100_500 + memberships.length}`,
    definitionId: definition.id,
    activationCode: code,
    startDate: start.startOf('day').format(),
    endDate: end.endOf('day').format(),
    inputData: answersOfForm(inputData, definition),
  }
  memberships.push(membership)
  return { __typename: 'MembershipUserMembership' as const, ...membership }
}

const problems = {
  MembershipCodeAlreadyClaimedError: {
    en: 'This code has been used already',
    de: 'Dieser Code wurde schon benutzt',
  },
  MembershipCodeEndDateMissingError: { en: 'The last day is missing', de: 'Der letzte Tag fehlt' },
  MembershipCodeDurationExceedsLimitError: { en: 'The stay is too long', de: 'Der Aufenthalt ist zu lang' },
  MembershipCodeOfflineForbiddenError: {
    en: 'You may not activate cards for guests',
    de: 'Du darfst keine Karten für Gäste aktivieren',
  },
  MembershipCodeInvalidDateError: {
    en: 'The card can’t be activated for these days',
    de: 'Für diese Tage lässt sich die Karte nicht aktivieren',
  },
  MembershipCodeNotFoundError: { en: 'Nobody knows this code', de: 'Diesen Code kennt niemand' },
  MembershipInvalidQrPayloadError: { en: 'The code is not genuine', de: 'Der Code ist nicht echt' },
  MembershipUnauthorizedOfferRedemptionError: {
    en: 'You may not redeem offers',
    de: 'Du darfst keine Angebote einlösen',
  },
  MembershipNotActivatedError: {
    en: 'The card is not activated yet',
    de: 'Die Karte ist noch nicht aktiviert',
  },
  MembershipInactiveError: { en: 'The card is not active today', de: 'Die Karte ist heute nicht aktiv' },
  MembershipOfferUnavailableError: {
    en: 'The offer is not available today',
    de: 'Das Angebot gibt es heute nicht',
  },
  MembershipOfferAlreadyClaimedError: {
    en: 'The offer has been redeemed already',
    de: 'Das Angebot wurde schon eingelöst',
  },
} satisfies Record<string, Localized>

const problem = <Name extends keyof typeof problems>(name: Name, context: Context) => ({
  __typename: name,
  message: localized(problems[name], context),
})
