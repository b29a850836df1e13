/*
 * Checks the stations straight from highlightStations, before they become records, against the
 * fixed places of both boards.
 */
import { highlightStations } from './highlightStations'

test('the summer board has eleven cells, two of them shared, and every station stands twice', () => {
  const stations = highlightStations()
  const summer = stations.filter(({ winter }) => !winter)
  expect(summer.map(({ priority }) => priority).sort((a, b) => a - b)).toEqual([
    1, 2, 3, 3, 4, 4, 5, 7, 8, 9, 10, 11, 12,
  ])
  // Not sorted, so the full cells must also come in this order.
  expect(summer.filter(({ fullSize }) => fullSize).map(({ priority }) => priority)).toEqual([5, 11])

  const winter = stations.filter(station => station.winter)
  expect(winter.map(({ priority }) => priority).sort((a, b) => a - b)).toEqual([
    1, 1, 2, 3, 4, 5, 6, 6, 6, 7, 9, 9, 10, 13, 14,
  ])
  for (const { stationId } of stations) {
    // Both may be on the winter board, as for Val Tamberla with "6 6".
    expect(stations.filter(station => station.stationId === stationId)).toHaveLength(2)
  }
})
