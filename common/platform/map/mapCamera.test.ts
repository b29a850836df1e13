/*
 * Checks that the camera hands opposite corners on as north-east and south-west, and drops places
 * off the globe.
 */
import { createMapCamera } from './mapCamera'

const moves = { move: jest.fn(), frame: jest.fn() }
const camera = createMapCamera(moves)
// The mocks are shared, and the last test expects no calls at all.
beforeEach(() => jest.clearAllMocks())

test.each([
  [
    [10, 47],
    [9, 46],
  ],
  [
    [9, 46, 1800],
    [10, 47, 2400],
  ],
  [
    [9, 47],
    [10, 46],
  ],
])('the corners %j and %j frame the same box', (corner, oppositeCorner) => {
  camera.fitBounds(corner, oppositeCorner, [150, 60], 700)
  expect(moves.frame).toHaveBeenCalledWith([10, 47], [9, 46], [150, 60], 700)
})

test('the camera stays for a place that does not exist', () => {
  // Latitude ends at 90 and longitude at 180.
  camera.flyTo([9, 91])
  camera.fitBounds([], [])
  camera.fitBounds([181, 46], [9, 47])
  expect([...moves.move.mock.calls, ...moves.frame.mock.calls]).toEqual([])
})
