/*
 * Runs typed texts through the masks, as pairs of what is typed and what is shown.
 */
import { clampDateOfBirth, maskText } from './maskText'

test.each([
  ['', ''],
  ['4', '04'],
  ['3.', '03'],
  ['9.3.1977', '09.03.1977'],
  ['39', '31'],
  ['14.', '14'],
  ['142', '14.02'],
  ['14.19', '14.12'],
  ['14.03.2', '14.03.2'],
  ['14.03.2031', '14.03.2026'],
  ['14.03.19885', '14.03.1988'],
  ['14/03/1988', '14.03.1988'],
])('a date of birth typed as "%s" reads "%s"', (typed, shown) => {
  // The year is passed in, so 2031 is cut to 2026 whenever the test runs.
  expect(maskText(clampDateOfBirth(typed, 2026), 'datetime', 'DD.MM.YYYY')).toBe(shown)
})

test.each([
  ['ab12cd34', 'custom', 'AA-99-SS', 'ab-12-cd'],
  ['+41 79 1', 'cel-phone', '+41 99 999', '+41 79 1'],
  ['7a5', 'only-numbers', '9', '75'],
] as const)('"%s" as %s fits into %s', (typed, type, format, shown) => {
  expect(maskText(typed, type, format)).toBe(shown)
})
