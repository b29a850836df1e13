/*
 * Checks which source wins for a webcam's place: its own coordinates, a position for every map, or
 * one for the map asked about.
 */
import { getWebcamCoordinates } from './getWebcamCoordinates'

/**
 * y is one more than x, so swapped coordinates would show.
 */
const on = (slopeMapConfigId: string | null, at: number) => ({
  slopeMapConfigId,
  slopeMapX: at,
  slopeMapY: at + 1,
})

test.each([
  ['no list', null, { x: 7, y: 8 }],
  ['an empty list', [], { x: 7, y: 8 }],
  ['one position for every map', [on(null, 20)], { x: 20, y: 21 }],
  ['one position on another map', [on('north', 20)], { x: 0, y: 0 }],
  ['a position among others', [on(null, 20), on('south', 30)], { x: 30, y: 31 }],
  ['positions, but none on this map', [on(null, 20), on('north', 30)], { x: 0, y: 0 }],
])('a webcam with %s', (_, slopeMapPositions, coordinates) => {
  expect(getWebcamCoordinates({ slopeMapX: 7, slopeMapY: 8, slopeMapPositions }, 'south')).toEqual(
    coordinates,
  )
})
