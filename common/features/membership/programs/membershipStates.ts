/*
 * Works out what a membership card shows and where a press on it leads, from three lists: the
 * definitions, the user's memberships and the user's applications. For each definition one
 * membership and the latest application are picked, and from these two follow the state, the sort
 * value, the overlay and the link target. A membership outranks an application for the state,
 * while cards of type APPLICATION take their overlay from the application. The functions take
 * statuses as given; only statusToday and heldToday correct them by the clock.
 */
import type {
  MembershipApplicationFragment,
  MembershipApplicationStatus,
  MembershipDefinitionFragment,
  MembershipStatus,
  MembershipUserMembershipFragment,
} from 'common/backend/operations.generated'
import { dayOf } from 'common/base/dateTime/appDate'
import { commonDateFormat } from 'common/base/dateTime/dateFormats'
import { getNowMoment, getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { settings } from 'common/base/settings/settings'
import type { ScreenName } from 'common/core/navigation/RouteTable'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import type { ThemeColor } from 'common/theme/Theme'
import { t } from 'i18next'

type Definition = Pick<MembershipDefinitionFragment, 'id' | 'submissionType'>
interface OfDefinition {
  membershipDefinition: { id: string }
}
type Stay = Pick<MembershipUserMembershipFragment, 'status' | 'startDate' | 'endDate'>
type Membership = OfDefinition & Stay
type Application = OfDefinition & Pick<MembershipApplicationFragment, 'status'>
/**
 * Null stands for a card with neither a membership nor an application.
 */
type State = MembershipStatus | MembershipApplicationStatus | null

export interface MembershipStateOverlay {
  text: string | null
  color: ThemeColor | null
}
/** The empty text and nothing at all both lead nowhere. */
export type MembershipDeeplinkTarget = { routeName: ScreenName; params: object } | string | undefined
export type MembershipImageType = 'ACTIVE' | 'DISABLED'

/**
 * What is derived for a card. The state may come from a membership or an application, and
 * stateValue is its rank for sorting, from -1 to 2.
 */
interface CardState {
  state: State
  stateValue: number
  stateOverlay: MembershipStateOverlay
  deeplinkUrl: MembershipDeeplinkTarget
}
export type MembershipDefinitionWithState = MembershipDefinitionFragment & CardState
export type MembershipWithState = MembershipUserMembershipFragment & Pick<CardState, 'state' | 'stateOverlay'>
export type MembershipApplicationWithState = MembershipApplicationFragment & Pick<CardState, 'stateOverlay'>

/** That of the guest cards, for what leads to them from elsewhere. */
export const mainProgramId = () =>
  settings.app.projectId === 'talvero' ? 'memberships' : 'membership-general'

/**
 * One shared object is handed out for every card without an overlay, so it must not be changed in
 * place.
 */
export const EMPTY_STATE_OVERLAY: MembershipStateOverlay = { text: null, color: null }

const isHeld = (state?: State) => state === 'ACTIVE' || state === 'UPCOMING'
/**
 * No application at all counts as not open.
 */
const isOpen = (application: Application | null) =>
  application?.status === 'SUBMITTED' || application?.status === 'UNDER_REVIEW'
const belongsTo = (definition: Pick<Definition, 'id'>) => (record: OfDefinition) =>
  record.membershipDefinition.id === definition.id

/** Without a network, the last answer may be from before a card has begun, or before its last day has ended. */
export function statusToday({ status, startDate, endDate }: Stay): MembershipStatus {
  // Whole days are compared, so a card holds through its last day: with an end on 1 July it
  // becomes ENDED on 2 July. The end is checked before the start, so a card whose whole stay has
  // passed does not turn ACTIVE. The start is compared by the exact moment.
  const today = getTodaysDate()
  if (endDate && dayOf(endDate) < today) return 'ENDED'
  return status === 'UPCOMING' && getNowMoment().isSameOrAfter(startDate) ? 'ACTIVE' : status
}

/**
 * The status is brought up to date before the filter runs, otherwise a card that ended since the
 * last answer would stay in the list. The memberships passed in are copied, not changed.
 */
export const heldToday = <M extends Stay>(memberships: M[]) =>
  memberships
    .map(membership => ({ ...membership, status: statusToday(membership) }))
    .filter(({ status }) => status !== 'ENDED')

/** A card may have been activated for several stays: the one that counts now, and for longest, comes first. */
const getMembershipByDefinition = <M extends Membership>(
  definition: Definition,
  memberships: M[],
): M | undefined =>
  memberships
    .filter(belongsTo(definition))
    .sort(
      (a, b) =>
        getStateValueForStateType(b.status) - getStateValueForStateType(a.status) ||
        (a.status === 'ACTIVE' ? endOf(b) - endOf(a) : 0),
    )[0]

/**
 * Only compared between two active stays. One without an end date ranks as the longest, and two of
 * them subtract to 0, where Infinity would give NaN and upset the sort.
 */
const endOf = ({ endDate }: Membership) => (endDate ? Date.parse(endDate) : Number.MAX_VALUE)

/** The backend lists them from old to new. */
export const getLatestApplicationByMembershipId = <A extends Application>(
  definition: Definition,
  applications: A[],
) => applications.filter(belongsTo(definition)).pop() ?? null

/**
 * The position in the list is the rank: ENDED 0, UPCOMING 1, ACTIVE 2. Null and the statuses of
 * applications are not found and give -1, so such cards sort behind ended ones.
 */
export const getStateValueForStateType = (state?: State) =>
  ['ENDED', 'UPCOMING', 'ACTIVE'].indexOf(state ?? '')

export const getImageTypeForStateType = (state: State): MembershipImageType =>
  state === 'ACTIVE' ? 'ACTIVE' : 'DISABLED'

/**
 * The date is put into the text as it comes, so the caller has to format it first.
 */
export function getStateTextOverlayForMembershipState(
  status: MembershipStatus | null,
  startDate: string,
): MembershipStateOverlay {
  if (status !== 'UPCOMING') return EMPTY_STATE_OVERLAY
  return {
    text: t(
      'Membership program - status overlay text - membership upcoming text',
      'Active from: {{startDate}}',
      { startDate },
    ),
    color: 'gray5',
  }
}

export function getStateTextOverlayForApplicationStateType(
  application: Application | null,
): MembershipStateOverlay {
  // Past this line the status is SUBMITTED or UNDER_REVIEW, which is why two texts are enough
  // below.
  if (!isOpen(application)) return EMPTY_STATE_OVERLAY
  const text =
    application?.status === 'SUBMITTED'
      ? t('Membership program - status overlay text - application submitted', 'Application submitted')
      : t('Membership program - status overlay text - application under review', 'Application under review')
  return { text, color: 'orange2' }
}

/**
 * A card of type APPLICATION follows its application even when it is held: an upcoming one whose
 * application is approved shows no text, and an active one with a new submission shows
 * 'Application submitted'. For the other types the membership decides, if there is one.
 */
const overlayOf = (
  definition: Definition,
  membership: Membership | undefined,
  application: Application | null,
) =>
  membership && definition.submissionType !== 'APPLICATION'
    ? getStateTextOverlayForMembershipState(
        membership.status,
        momentTz(membership.startDate).format(commonDateFormat),
      )
    : getStateTextOverlayForApplicationStateType(application)

const toDetail = ({ id }: Definition): MembershipDeeplinkTarget => ({
  routeName: 'MembershipDetail',
  params: { id },
})
const toActivation = ({ id }: Definition, membershipProgramId: string): MembershipDeeplinkTarget => ({
  routeName: 'MembershipActivate',
  params: { id, membershipProgramId },
})

export function getCodeActivationMembershipDeeplinkUrlState(
  programId: string,
  definition: Definition,
  status: MembershipStatus | null,
): MembershipDeeplinkTarget {
  if (isHeld(status)) return toDetail(definition)
  // Without a membership, or after it has ended, the code can be entered again. A status that is
  // neither held nor ended gives undefined and leads nowhere.
  return !status || status === 'ENDED' ? toActivation(definition, programId) : undefined
}

export function getApplicationMembershipDeeplinkUrlState(
  programId: string,
  application: Application | null,
  definition: Definition,
  status: MembershipStatus | null,
): MembershipDeeplinkTarget {
  // An open application leads to the detail screen, so that a second one is not started meanwhile.
  // A rejected one, or none, leads to the activation unless the card is held.
  return isHeld(status) || isOpen(application) ? toDetail(definition) : toActivation(definition, programId)
}

/**
 * Here status is that of the membership alone. The state of the card would not do, since it may
 * come from an application.
 */
export function getDeeplinkUrlForMembershipState(
  programId: string,
  application: Application | null,
  definition: Definition,
  status: MembershipStatus | null,
): MembershipDeeplinkTarget {
  switch (definition.submissionType) {
    case 'EVENT_BASED':
      return toDetail(definition)
    case 'CODE':
      return getCodeActivationMembershipDeeplinkUrlState(programId, definition, status)
    case 'APPLICATION':
      return getApplicationMembershipDeeplinkUrlState(programId, application, definition, status)
    default:
      // A submission type not handled above leads nowhere.
      return ''
  }
}

export function getStateArrayForMembershipDefinitions<D extends Definition>(
  programId: string,
  definitions: D[],
  memberships: Membership[],
  applications: Application[],
): (D & CardState)[] {
  return definitions.map(definition => {
    const membership = getMembershipByDefinition(definition, memberships)
    const application = getLatestApplicationByMembershipId(definition, applications)
    // Even an ended membership goes before an application. A card that ended and was applied for
    // again therefore has the state ENDED, while its overlay and link can still follow the open
    // application.
    const state = membership?.status ?? application?.status ?? null
    return {
      ...definition,
      state,
      stateValue: getStateValueForStateType(state),
      stateOverlay: overlayOf(definition, membership, application),
      deeplinkUrl: getDeeplinkUrlForMembershipState(
        programId,
        application,
        definition,
        membership?.status ?? null,
      ),
    }
  })
}

/** Active cards first, then upcoming and ended ones; equals keep the order of the programme. */
export const getSortedMembershipsByActiveState = <D extends Definition>(
  programId: string,
  definitions: D[],
  memberships: Membership[],
  applications: Application[],
) =>
  getStateArrayForMembershipDefinitions(programId, definitions, memberships, applications).sort(
    (a, b) => b.stateValue - a.stateValue,
  )

/**
 * With null for the first argument, several memberships count as not allowed.
 */
export function getMoreMembershipsCanBeActivated(
  multipleActiveMembershipsAllowed: boolean | null,
  applications: Application[],
  cards: { id: string; state: State }[],
) {
  // The state of a card reflects at most its latest application, so all applications are searched:
  // with SUBMITTED followed by REJECTED the state is REJECTED, yet the card is taken. Applications
  // for definitions outside the given cards do not count.
  const isTaken = cards.some(card => isHeld(card.state) || applications.filter(belongsTo(card)).some(isOpen))
  return !isTaken || !!multipleActiveMembershipsAllowed
}

/** Where the code of a printed card is entered; nothing when every such card is held already. */
export const getCodeFormTarget = (cards: MembershipDefinitionWithState[]) =>
  cards.find(({ submissionType, state }) => submissionType === 'CODE' && !isHeld(state))?.deeplinkUrl

export const showCantActivateMoreMembershipsAlert = () =>
  showAlertDialog({
    title: t(
      'Membership - cant activate more memberships - modal alert title',
      'Only one membership possible',
    ),
    message: t(
      'Membership - cant activate modal alert message',
      'Either an active, upcoming or submitted membership already exists.',
    ),
    buttons: [
      { text: t('Membership - cant activate modal alert - got it button text', 'Got it'), style: 'cancel' },
    ],
  })

/**
 * Gives null when there is no membership, even if an application exists;
 * getMembershipApplicationState covers that case.
 */
export function getMembershipDefinitionDetailsByActiveState(
  definition: Definition,
  memberships: MembershipUserMembershipFragment[],
  applications: Application[],
): MembershipWithState | null {
  const membership = getMembershipByDefinition(definition, memberships)
  if (!membership) return null
  const application = getLatestApplicationByMembershipId(definition, applications)
  return {
    ...membership,
    state: membership.status,
    stateOverlay: overlayOf(definition, membership, application),
  }
}

/**
 * Ignores memberships and the submission type, so the overlay speaks of the latest application
 * alone.
 */
export function getMembershipApplicationState(
  definition: Definition,
  applications: MembershipApplicationFragment[],
): MembershipApplicationWithState | null {
  const application = getLatestApplicationByMembershipId(definition, applications)
  return (
    application && { ...application, stateOverlay: getStateTextOverlayForApplicationStateType(application) }
  )
}
