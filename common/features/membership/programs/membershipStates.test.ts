/*
 * Pins down how cards, memberships and applications combine into one state per card. The helpers
 * card, held and applied build the smallest records that the functions read, tied together by id.
 * Most tests are tables, where a row gives the input and the expected result.
 */
import type {
  MembershipApplicationStatus,
  MembershipStatus,
  MembershipSubmissionType,
} from 'common/backend/operations.generated'
import {
  getMembershipDefinitionDetailsByActiveState,
  getMoreMembershipsCanBeActivated,
  getSortedMembershipsByActiveState,
  getStateArrayForMembershipDefinitions,
  heldToday,
} from './membershipStates'

const card = (id: string, submissionType: MembershipSubmissionType = 'CODE') => ({ id, submissionType })
/**
 * The start is midnight of 1 July at +02:00, written in UTC, so a slip in the time zone would show
 * as 30 June.
 */
const held = (id: string, status: MembershipStatus, endDate: string | null = null) => ({
  membershipDefinition: { id },
  status,
  startDate: '2025-06-30T22:00:00Z',
  endDate,
})
const applied = (id: string, status: MembershipApplicationStatus) => ({
  membershipDefinition: { id },
  status,
})

// The first card ends at 21:59:59Z on 1 July. At 21:59:00Z both are still held; a minute later it
// is 2 July at +02:00, so that card drops out and the open one stays.
test.each([
  ['2025-06-30T21:59:00Z', ['UPCOMING', 'UPCOMING']],
  ['2025-06-30T22:00:00Z', ['ACTIVE', 'ACTIVE']],
  ['2025-07-01T21:59:00Z', ['ACTIVE', 'ACTIVE']],
  ['2025-07-01T22:00:00Z', ['ACTIVE']],
])('at %s, an old answer of cards that begin on 1 July says %j', (time, statuses) => {
  jest.useFakeTimers({ now: new Date(time) })
  const cards = [held('one day', 'UPCOMING', '2025-07-01T23:59:59+02:00'), held('open', 'UPCOMING')]
  expect(heldToday(cards).map(({ status }) => status)).toEqual(statuses)
  jest.useRealTimers()
})

// The cards go in almost reversed. 'untouched' and 'applied' both get the sort value -1, so they
// keep the order they came in.
test('cards are sorted by the state of their membership, and otherwise keep their order', () => {
  const cards = getSortedMembershipsByActiveState(
    'programme',
    ['untouched', 'applied', 'ended', 'upcoming', 'active'].map(id => card(id)),
    [held('ended', 'ENDED'), held('upcoming', 'UPCOMING'), held('active', 'ACTIVE')],
    [applied('applied', 'SUBMITTED')],
  )

  expect(cards.map(({ id }) => id)).toEqual(['active', 'upcoming', 'ended', 'untouched', 'applied'])
})

// The number is an index from zero into the stays. In the last row all three are active, and index
// 1 wins because it ends latest, on 9 July.
test.each([
  [[held('a', 'ENDED'), held('a', 'UPCOMING'), held('a', 'ACTIVE', '2025-07-03')], 2],
  [[held('a', 'ENDED'), held('a', 'UPCOMING')], 1],
  // On the day of the change, the extension counts.
  [
    [held('a', 'ACTIVE', '2025-07-03'), held('a', 'ACTIVE', '2025-07-09'), held('a', 'ACTIVE', '2025-07-01')],
    1,
  ],
])('of the stays %j with one card, number %s counts', (stays, counting) => {
  const { endDate, status } =
    getMembershipDefinitionDetailsByActiveState(card('a'), stays as never[], []) ?? {}
  expect({ endDate, status }).toMatchObject({
    endDate: stays[counting]?.endDate,
    status: stays[counting]?.status,
  })
})

// The applications run from old to new, so in the last row the rejection counts and the earlier
// submission no longer does.
test.each<
  [MembershipSubmissionType, MembershipStatus | null, MembershipApplicationStatus[], string, string | null]
>([
  ['CODE', null, [], 'MembershipActivate', null],
  ['CODE', 'ENDED', [], 'MembershipActivate', null],
  ['CODE', 'ACTIVE', [], 'MembershipDetail', null],
  ['CODE', 'UPCOMING', [], 'MembershipDetail', 'Active from: 01.07.2025'],
  ['EVENT_BASED', null, [], 'MembershipDetail', null],
  ['APPLICATION', 'UPCOMING', ['APPROVED'], 'MembershipDetail', null],
  ['APPLICATION', 'ACTIVE', ['SUBMITTED'], 'MembershipDetail', 'Application submitted'],
  ['APPLICATION', null, ['REJECTED', 'UNDER_REVIEW'], 'MembershipDetail', 'Application under review'],
  ['APPLICATION', null, ['SUBMITTED', 'REJECTED'], 'MembershipActivate', null],
])(
  'a %s card that is %s with applications %j leads to %s and says %s',
  (type, status, applications, routeName, text) => {
    const [state] = getStateArrayForMembershipDefinitions(
      'programme',
      [card('a', type)],
      status ? [held('a', status)] : [],
      applications.map(application => applied('a', application)),
    )

    expect(state).toMatchObject({ deeplinkUrl: { routeName, params: { id: 'a' } }, stateOverlay: { text } })
  },
)

test.each([
  ['an ended card', false, 'ENDED', [], true],
  ['an upcoming card', false, 'UPCOMING', [], false],
  ['an active card, where several are allowed', true, 'ACTIVE', [], true],
  [
    'an earlier application that is still open',
    false,
    'REJECTED',
    [applied('a', 'SUBMITTED'), applied('a', 'REJECTED')],
    false,
  ],
  ['an open application in another programme', false, null, [applied('other', 'SUBMITTED')], true],
] as const)('another card with %s', (_, allowsSeveral, state, applications, isPossible) => {
  // The rows are readonly because of the const assertion, so the applications are copied into a
  // mutable array.
  expect(getMoreMembershipsCanBeActivated(allowsSeveral, [...applications], [{ id: 'a', state }])).toBe(
    isPossible,
  )
})
