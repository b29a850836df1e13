import { membershipOutcome } from './membershipOutcome'
import type { MembershipClaimCodeMutation } from './operations.generated'

type Outcome = MembershipClaimCodeMutation['membershipClaimCode']

const errorTexts = {
  MembershipCodeNotFoundError: ({ message }: { message: string }) => `Not found: ${message}`,
}
const outcomeOf = (typename: string, message = 'no such code') =>
  membershipOutcome({ __typename: typename, message } as Outcome, errorTexts, 'Try again')

test('an error has its own text, or the words of the backend, or the general text', () => {
  expect(outcomeOf('MembershipCodeNotFoundError').failure).toBe('Not found: no such code')
  expect(outcomeOf('MembershipWeatherTooFineError', 'Too fine').failure).toBe('Too fine')
  expect(outcomeOf('MembershipWeatherTooFineError', '').failure).toBe('Try again')
})

test('no outcome is no success', () => {
  expect(membershipOutcome(null as Outcome, errorTexts, 'Try again')).toEqual({ failure: 'Try again' })
})

test('everything else is a success', () => {
  expect(outcomeOf('MembershipUserMembership')).toEqual({
    success: { __typename: 'MembershipUserMembership', message: 'no such code' },
  })
})
