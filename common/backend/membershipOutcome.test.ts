import { membershipOutcome } from './membershipOutcome'
import type { MembershipClaimCodeMutation } from './operations.generated'

type Outcome = MembershipClaimCodeMutation['membershipClaimCode']

const errorTexts = {
  MembershipCodeNotFoundError: ({ message }: { message: string }) => `Not found: ${message}`,
}
const outcomeOf = (typename: string) =>
  membershipOutcome({ __typename: typename, message: 'no such code' } as Outcome, errorTexts, 'Try again')

test('an error has its own text, or the general one when nobody wrote any', () => {
  expect(outcomeOf('MembershipCodeNotFoundError').failure).toBe('Not found: no such code')
  expect(outcomeOf('MembershipCodeInvalidDateError').failure).toBe('Try again')
  expect(outcomeOf('MembershipWeatherTooFineError').failure).toBe('Try again')
})

test('no outcome is no success', () => {
  expect(membershipOutcome(null as Outcome, errorTexts, 'Try again')).toEqual({ failure: 'Try again' })
})

test('everything else is a success', () => {
  expect(outcomeOf('MembershipUserMembership')).toEqual({
    success: { __typename: 'MembershipUserMembership', message: 'no such code' },
  })
})
