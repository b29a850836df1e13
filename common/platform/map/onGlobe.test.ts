/*
 * Checks that `shapeOnGlobe` drops a point beyond the globe, cuts such positions out of a line,
 * and drops a line left with fewer than two. The limits themselves, -180 and 90, still count.
 */
import { featureCollection, lineString, point } from '@turf/helpers'
import { shapeOnGlobe } from './onGlobe'

test('points beyond the globe are left out, and lines that are none without them', () => {
  const [here, there, nowhere] = [
    [9, 46],
    [-180, 90],
    [2783000, 1152000],
  ]
  const shape = featureCollection<GeoJSON.Geometry>([
    point(here),
    point(nowhere),
    lineString([here, nowhere, there]),
    lineString([here, nowhere]),
  ])
  expect(shapeOnGlobe(shape).features).toEqual([point(here), lineString([here, there])])
})
