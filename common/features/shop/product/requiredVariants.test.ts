/*
 * Tries conditions, single and nested, against one fixed set of choices.
 */
import { holds, type RequiredVariants } from './requiredVariants'

const equal = (attributeId?: string, value?: string) => ({
  __typename: 'ShopRequiredVariantEqualComparator',
  attributeId,
  value,
})
const atLeast = (attributeId: string, value: string) => ({
  __typename: 'ShopRequiredVariantGreaterOrEqualComparator',
  attributeId,
  value,
})
const anyOf = (...atLeastOneOf: RequiredVariants[]) => ({ __typename: 'Or', atLeastOneOf })
const allOf = (...parts: RequiredVariants[]) => ({ __typename: 'And', allOf: parts })

// `unknown` has no choice, which must not equal the text `undefined`. Days are compared as
// numbers: as text, `10` would come before `9`. An empty condition holds.
test.each([
  [null, true],
  [equal(), true],
  [equal('area', 'valley'), true],
  [equal('area', 'peak'), false],
  [equal('unknown', 'undefined'), false],
  [atLeast('days', '9'), true],
  [atLeast('days', '11'), false],
  [atLeast('adult', '2'), true],
  [atLeast('child', '1'), false],
  [atLeast('guests', '3'), true],
  [equal('guests', 'adult'), true],
  [equal('guests', 'child'), false],
  [anyOf(equal('area', 'peak'), allOf(equal('area', 'valley'), atLeast('adult', '1'))), true],
  [allOf(equal('area', 'valley'), anyOf(atLeast('child', '1'))), false],
])('%j holds: %s', (condition, expected) => {
  // The id `guests` stands for the sum, 2 + 1 + 0 = 3, and `adult` for its own 2. `child` is
  // listed but counted zero times, so it does not equal a choice.
  const choices = {
    values: { area: 'valley', days: 10 },
    quantities: { guests: { adult: 2, youth: 1, child: 0 } },
  }
  expect(holds(condition, choices)).toBe(expected)
})
