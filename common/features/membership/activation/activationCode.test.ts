/*
 * Checks how the outcomes of earlier tries decide whether a code still lacks an answer. An
 * undefined outcome stands for a lost answer, and an activation settles the code.
 */
import { lacksAnswer, noteTry } from './activationCode'

// The module calls addClearUserDataStore while it is being imported, so the mock has to offer it
// or the import would throw.
jest.mock('common/features/login/loginStores', () => ({ userStore: { addClearUserDataStore: jest.fn() } }))

const CLAIMED = { __typename: 'MembershipCodeAlreadyClaimedError' }
const ACTIVATED = { __typename: 'MembershipUserMembership' }

// Only with a try that lacks its answer does "claimed already" speak for the guest's own card.
test.each([
  ['claimed by somebody else', [CLAIMED], false],
  ['claimed after a lost answer', [undefined, CLAIMED], true],
  ['claimed after a lost answer, and asked once more', [undefined, CLAIMED, CLAIMED], true],
  ['brought by the next guest after it was activated', [undefined, ACTIVATED, CLAIMED], false],
])('a code that is %s', (code, outcomes, expected) => {
  for (const outcome of outcomes) noteTry(code)(outcome)
  expect(lacksAnswer(` ${code.toUpperCase()} `)).toBe(expected)
})

test('a code that is tried again before the first answer has come', () => {
  // This try stays open until noteFirst is called with its outcome below.
  const noteFirst = noteTry('TLV-1')
  noteTry('tlv-1 ')(CLAIMED)
  expect(lacksAnswer('TLV-1')).toBe(true)
  noteFirst(ACTIVATED)
  expect(lacksAnswer('TLV-1')).toBe(false)
})
