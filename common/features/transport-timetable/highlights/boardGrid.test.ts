/*
 * Sends pairs of points through determineBlock and getRouteParams, on a board built by the same
 * functions as the real one, and compares the ids of the trip.
 */
import { determineBlock, getRouteParams } from './boardGrid'
import { publicTransportStationsToHighlightStations, stationsToAnimatedBlocks } from './highlightBlocks'

// First row: A over B, "My location" (which is A), C alone. Second row: the other location.
const blocks = stationsToAnimatedBlocks([
  ...publicTransportStationsToHighlightStations(['A', 'B', 'C'].map(id => ({ id, name: id }))),
  { type: 'CUSTOM_LOCATION', size: 'FULL', contentType: 'public-transport' },
])
const tileAt = ([x = 0, y = 0]: number[]) =>
  determineBlock({ blocks, blockWidth: 100, blockHeight: 200 }, { x, y })

// Cells are 100 by 200, so y 99 is still A and y 100 is B; x 299 falls in column 2, x 300 in a
// column 3 that does not exist. An undefined inside the pair is the other location, which has no
// id; a bare undefined means no trip.
test.each([
  ['between the halves of a pair', [50, 99], [50, 100], ['A', 'B']],
  ['from the guest to a half', [100, 199], [299, 0], ['A', 'C']],
  ['to the other location', [50, 50], [50, 200], ['A', undefined]],
  ['to another tile of the same station', [50, 50], [150, 50], undefined],
  ['to a missing lower half', [50, 50], [250, 150], undefined],
  ['from an empty cell', [150, 250], [50, 50], undefined],
  ['beyond the right edge', [50, 50], [300, 50], undefined],
  ['beyond the left edge', [50, 50], [-1, 250], undefined],
])('a drag %s', (_, start, end, ids) => {
  const trip = getRouteParams(tileAt(start), tileAt(end))
  expect(trip && [trip.departureId, trip.arrivalId]).toEqual(ids)
})
