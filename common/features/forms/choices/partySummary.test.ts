/*
 * Checks the summary of an empty group, of a group with two types, and of one with more types than
 * the row names, where just the total is left.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { standardAdultType, standardPersonTypes } from 'common/features/profile/party/partyMemberTypes'
import { testParameter } from '../testParameter'
import { partySummary } from './partySummary'

test.each([
  [[], null],
  [[40, 8, null], '1 × Child, 2 × Adult'],
  [[40, 8, 15, 38], '4 guests'],
])('a group of the ages %j reads %j', (ages, summary) => {
  const parameter = testParameter('Party', {
    memberTypes: standardPersonTypes(),
    defaultMemberType: standardAdultType(),
  })
  // Birth dates are counted back from today, so the ages hold on whatever day the test runs. A
  // member without a date counts as the default type: 40 and null together give "2 × Adult".
  const members = ages.map(age => ({
    id: String(age),
    dateOfBirth: age === null ? null : momentTz().subtract(age, 'years').format('YYYY-MM-DD'),
  }))

  expect(partySummary(members, parameter)).toBe(summary)
})
