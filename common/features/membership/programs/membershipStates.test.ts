import type {
  MembershipApplicationStatus,
  MembershipStatus,
  MembershipSubmissionType,
} from 'common/backend/operations.generated'
import {
  getMoreMembershipsCanBeActivated,
  getSortedMembershipsByActiveState,
  getStateArrayForMembershipDefinitions,
  withoutEnded,
} from './membershipStates'

const card = (id: string, submissionType: MembershipSubmissionType = 'CODE') => ({ id, submissionType })
const held = (id: string, status: MembershipStatus) => ({
  membershipDefinition: { id },
  status,
  startDate: '2025-06-30T22:00:00Z',
})
const applied = (id: string, status: MembershipApplicationStatus) => ({
  membershipDefinition: { id },
  status,
})

test('an old answer loses a card when its last day in the destination has ended', () => {
  const cards = [{ endDate: '2025-07-01T23:59:59+02:00' }, { endDate: null }]
  const leftAt = (time: string) => {
    jest.useFakeTimers({ now: new Date(time) })
    return withoutEnded(cards).length
  }
  expect([leftAt('2025-07-01T21:59:00Z'), leftAt('2025-07-01T22:00:00Z')]).toEqual([2, 1])
  jest.useRealTimers()
})

test('cards are sorted by the state of their membership, and otherwise keep their order', () => {
  const cards = getSortedMembershipsByActiveState(
    'programme',
    ['untouched', 'applied', 'ended', 'upcoming', 'active'].map(id => card(id)),
    [held('ended', 'ENDED'), held('upcoming', 'UPCOMING'), held('active', 'ACTIVE')],
    [applied('applied', 'SUBMITTED')],
  )

  expect(cards.map(({ id }) => id)).toEqual(['active', 'upcoming', 'ended', 'untouched', 'applied'])
})

test.each([
  [['ENDED', 'UPCOMING', 'ACTIVE'], 'ACTIVE'],
  [['ENDED', 'UPCOMING'], 'UPCOMING'],
] as const)('a card that was activated more than once and is %j counts as %s', (statuses, state) => {
  const memberships = statuses.map(status => held('a', status))
  expect(getStateArrayForMembershipDefinitions('programme', [card('a')], memberships, [])).toMatchObject([
    { state },
  ])
})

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
  expect(getMoreMembershipsCanBeActivated(allowsSeveral, [...applications], [{ id: 'a', state }])).toBe(
    isPossible,
  )
})
