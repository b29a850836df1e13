/*
 * Turns a route's positions into SVG paths and labelled ticks for a chart of a given size.
 * Distances are summed over the route first, then points without an altitude are dropped, and two
 * scales map what is left to chart points. Paths and ticks share these scales, so they fit each
 * other.
 */
import { distance } from '@turf/distance'
import { formatNumber } from 'common/base/numberFormat'
import { isOnGlobe } from 'common/platform/map/onGlobe'

const INSET = { top: 5, bottom: 5, left: 14 }

/** A route's altitude over its length, in the points of a chart of this size. */
export function elevationProfile(route: number[][], width: number, height: number) {
  const positions = route.filter(isOnGlobe)
  let length = 0
  const samples = positions
    .map((position, index) => {
      // Summed before the filter below, so a point without an altitude still adds its way to the
      // length.
      length += distance(positions[index - 1] ?? position, position)
      return { kilometres: length, altitude: position[2] ?? Number.NaN }
    })
    .filter(({ altitude }) => Number.isFinite(altitude))
  const altitudes = samples.map(({ altitude }) => altitude)
  // Without samples these are Infinity and -Infinity, for which wholeTicks gives no ticks.
  const [lowest, highest] = [Math.min(...altitudes), Math.max(...altitudes)]

  const floor = height - INSET.bottom
  const x = (kilometres: number) => INSET.left + (width - INSET.left) * (length ? kilometres / length : 0)
  // SVG counts downwards, so the highest altitude gets the smallest value. A flat route runs
  // through the middle: at height 100 that is 95 - 90 * 0.5 = 50.
  const y = (altitude: number) =>
    floor - (floor - INSET.top) * (highest > lowest ? (altitude - lowest) / (highest - lowest) : 0.5)
  const points = samples.map(
    ({ kilometres, altitude }) => `${x(kilometres).toFixed(1)},${y(altitude).toFixed(1)}`,
  )
  const outline = points.length > 0 ? `M${points.join('L')}` : ''

  return {
    outline,
    ground: outline && `${outline}V${floor}H${INSET.left}Z`,
    altitudeTicks: wholeTicks(lowest, highest, 3).map(altitude => ({
      at: y(altitude),
      label: `${formatNumber(altitude)}m`,
    })),
    distanceTicks: wholeTicks(0, samples.length - 1, 4).map(index => {
      // These ticks are sample indices, not round distances, so each line stands at a real point
      // of the route.
      const kilometres = samples[index]?.kilometres ?? 0
      return { at: x(kilometres), label: index === 0 ? '0km' : `${formatNumber(kilometres, 1)}km` }
    }),
  }
}

/** About so many round numbers between the two, in steps of 1, 2 or 5 times a power of ten. */
function wholeTicks(from: number, to: number, count: number) {
  if (!(to >= from)) return []
  // At least 1, which keeps ticks whole and the logarithm away from zero.
  const rough = Math.max(1, (to - from) / count)
  const power = 10 ** Math.floor(Math.log10(rough))
  // From 600 to 1650 with count 3, rough is 350 and power 100; 3.5 passes the root of 10, so the
  // step is 500 and the ticks are 1000 and 1500. The search needs STEPS in falling order.
  const [, factor = 1] = STEPS.find(([threshold]) => rough / power >= threshold) ?? []
  const step = factor * power
  const first = Math.ceil(from / step)
  return Array.from({ length: Math.floor(to / step) - first + 1 }, (_, index) => (first + index) * step)
}

/** From which rough step on a round one is the nearest. */
const STEPS = [
  [Math.sqrt(50), 10],
  [Math.sqrt(10), 5],
  [Math.SQRT2, 2],
] as const
