/*
 * Checks the switch at three quarters of an interval, 212.25 of 283, and both ends.
 */
import { selectedPosition } from './selectedPosition'

test.each([
  [0, 0],
  [212, 0],
  [213, 1],
  [495, 1],
  [495.25, 2],
  [5000, 4],
  [-150, 0],
])('scrolled by %s, the card at %s of five is selected', (scrollX, position) => {
  expect(selectedPosition(scrollX, 271 + 12, 4)).toBe(position)
})
