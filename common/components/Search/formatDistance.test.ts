/*
 * Checks formatDistance around its limits, where the unit is chosen before rounding: 0.9996 reads
 * 1000m.
 */
import { formatDistance } from './formatDistance'

test.each([
  [0.25, '250m'],
  [0.9996, '1000m'],
  [1, '1.0km'],
  [1.45, '1.5km'],
  [3.14, '3.1km'],
  [9.96, '10.0km'],
  [12.4, '12km'],
])('%s kilometres read %s', (kilometres, text) => {
  expect(formatDistance(kilometres)).toBe(text)
})
