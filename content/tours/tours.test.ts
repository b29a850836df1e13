/*
 * Checks the finished tour records against each other and against their own lines. The records are
 * built once and shared by both tests, which only read them.
 */
import { tourRecords } from '../records/tour'
import { tours } from './tours'

const records = [...tourRecords(tours(), '')]

test('every tour has a title of its own and texts that are told apart from its neighbours', () => {
  // In tours.ts the picture amounts, 14 + 203 + 161 + 105, and the status amounts, 299 + 184, also
  // add up to 483.
  expect(new Set(records.map(({ title }) => title.de)).size).toBe(483)
  // A few descriptions may coincide; titles may not.
  expect(new Set(records.map(({ description }) => description.en)).size).toBeGreaterThan(470)
})

test('figures, corners and ends follow from the line', () => {
  // Collecting the faulty records lets a failure list their ids together instead of stopping at
  // the first.
  const faults = records.filter(({ feature, location, ...tour }) => {
    const line: number[][] = JSON.parse(feature.line)
    // Turns the points into one list per axis; a missing altitude counts as 0.
    const [longitudes, latitudes, altitudes] = [0, 1, 2].map(axis => line.map(point => point[axis] ?? 0)) as [
      number[],
      number[],
      number[],
    ]
    const [east, north] = JSON.parse(feature.northEast)
    const [west, south] = JSON.parse(feature.southWest)
    const [longitude, latitude] = JSON.parse(feature.center)
    const simplified: number[][] = JSON.parse(feature.simplifiedLine)
    return !(
      feature.start === JSON.stringify(line[0]) &&
      feature.end === JSON.stringify(line.at(-1)) &&
      tour.loop === (String(line[0]) === String(line.at(-1))) &&
      location?.lon === line[0]?.[0] &&
      east === Math.max(...longitudes) &&
      south === Math.min(...latitudes) &&
      longitude > west &&
      longitude < east &&
      latitude > south &&
      latitude < north &&
      tour.maxAltitude === Math.max(...altitudes) &&
      tour.ascent - tour.descent === (altitudes.at(-1) ?? 0) - (altitudes[0] ?? 0) &&
      tour.distance > 1000 &&
      simplified.length <= line.length &&
      String(simplified.at(-1)) === String(line.at(-1)?.slice(0, 2))
    )
  })
  expect(faults.map(({ id }) => id)).toEqual([])
})
