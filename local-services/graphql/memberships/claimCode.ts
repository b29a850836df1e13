/*
 * Turns an activation code from a registration slip into a membership for the given holder. The
 * request is checked step by step, the first failure is returned as a problem, and only a request
 * that passes all checks adds to the shared list in the context. Everything runs without waiting,
 * so no other request in the same process can claim the code between the check and the entry.
 */
import { randomUUID } from 'node:crypto'
import { localNow, localTime } from '../../localTime'
import type { Context } from '../Context'
import { byId } from '../records'
import { answersOfForm, type FormInput } from './answersOfForm'
import { problem } from './problem'
import type { Membership } from './seedMemberships'

export interface ClaimCodeInput {
  membershipDefinitionId: string
  code: string
  dateRange: { startDate: string; endDate: string }
  inputData: FormInput
}

/** The code as a host has printed it on a registration slip, if it can be one. Phones write small letters and blanks. */
export const printedCode = (entered: string) => /^TLV-\d{4}$/.exec(entered.trim().toUpperCase())?.[0]

export function claimCode(
  { membershipDefinitionId, code: entered, dateRange, inputData }: ClaimCodeInput,
  holder: Pick<Membership, 'userId' | 'source'>,
  context: Context,
) {
  const { definitions, memberships } = context.data.memberships
  const definition = byId(definitions, membershipDefinitionId)
  const code = printedCode(entered)
  // An unknown definition and a malformed code get the same answer.
  if (!definition || !code) return problem('MembershipCodeNotFoundError')
  // Looks through the memberships of all holders, as a code counts once overall.
  if (memberships.some(({ activationCode }) => activationCode === code)) {
    return problem('MembershipCodeAlreadyClaimedError')
  }
  if (!dateRange.endDate) return problem('MembershipCodeEndDateMissingError')
  const [start, end] = [dateRange.startDate, dateRange.endDate].map(localTime)
  // A stay may start and end on the same day, and one that ends today is still accepted.
  if (!start?.isValid() || !end?.isValid() || end < start || end.isBefore(localNow(), 'day')) {
    return problem('MembershipCodeInvalidDateError')
  }
  const longest = definition.dateRange?.maximumConsecutiveDays
  // Counts nights: with a limit of 28, a stay from the 1st to the 29th passes and one to the 30th
  // does not. Definitions without a date range have no limit.
  if (holder.source === 'OFFLINE' && longest && end.diff(start, 'days') > longest) {
    return problem('MembershipCodeDurationExceedsLimitError')
  }

  // The dates are widened to whole days only here, because startOf and endOf change start and end
  // themselves. The number follows from the length of the list, so it stays unique only while
  // entries are never removed.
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
