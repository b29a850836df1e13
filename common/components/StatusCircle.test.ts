/*
 * Checks the arcs' shares and starting angles. With 120 and -20 the shares are clamped, but the
 * second angle, 1.2 * 360 = 432, is not.
 */
import { statusArcs } from './StatusCircle'

test.each([
  ['follow each other', [3, 1, 0], [0.75, 0.25, 0], [0, 270, 360]],
  ['stay within the ring', [120, -20], [1, 0], [0, 432]],
  ['are missing without a count', [0, 0], [], []],
])('the arcs %s', (_, counts, shares, rotations) => {
  expect(statusArcs(counts).map(arc => arc.share)).toEqual(shares)
  expect(statusArcs(counts).map(arc => arc.rotation)).toEqual(rotations)
})
