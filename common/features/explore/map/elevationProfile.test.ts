/*
 * Checks the chart geometry with routes built from kilometres and altitudes, first a full route
 * with exact labels and coordinates, then sparse ones that must not yield NaN.
 */
import { elevationProfile } from './elevationProfile'

/**
 * Along a meridian, on a sphere with the earth's mean radius.
 */
const KILOMETRES_PER_DEGREE = 111.195
/**
 * The longitude stays at 9, so the distance depends on the latitude alone.
 */
const route = (...stops: [kilometres: number, altitude: number][]) =>
  stops.map(([kilometres, altitude]) => [9, 46 + kilometres / KILOMETRES_PER_DEGREE, altitude])
const labels = (ticks: { label: string }[]) => ticks.map(({ label }) => label)

test('distances add up along the route, and altitudes are round', () => {
  // The width leaves 181 points for 1.81 km, so 0.4 km lies at 14 + 40 = 54.
  const profile = elevationProfile(route([0, 580], [0.4, 700], [0.9, 910], [1.3, 800], [1.81, 640]), 195, 100)
  expect(labels(profile.distanceTicks)).toEqual(['0km', '0.4km', '0.9km', '1.3km', '1.8km'])
  expect(labels(profile.altitudeTicks)).toEqual(['600m', '700m', '800m', '900m'])
  expect(profile.outline).toMatch(/^M14.0,95.0L54.0,62.3L104.0,5.0L/)
})

test.each([
  ['no point', [], []],
  ['one point', route([0, 800]), ['0km']],
  ['two points on the flat', route([0, 800], [2, 800]), ['0km', '2.0km']],
  [
    'no altitudes',
    [
      [9, 46],
      [9, 47],
    ],
    [],
  ],
])('a route of %s is drawn without a fault', (_, positions, distances) => {
  const profile = elevationProfile(positions, 358, 100)
  expect(labels(profile.distanceTicks)).toEqual(distances)
  expect(profile.outline + profile.ground).not.toContain('NaN')
})
