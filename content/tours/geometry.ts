/*
 * Works out the figures of a tour from its line. One pass over the points gathers the running
 * lengths, the ascent and the descent; the lengths then serve to find the point halfway. The
 * duration is a separate step that takes those figures and the pace of a style.
 */
import { metresApart, type Point } from '../destination/geo'
import type { TourStyle } from './styles'

/** What follows from the line of a tour. */
export function measured(line: Point[]) {
  // One entry per point, with the distance covered so far, so an index means the same in both
  // lists.
  const lengths = [0]
  let ascent = 0
  let descent = 0
  for (const [index, point] of line.entries()) {
    const before = line[index - 1]
    if (!before) continue
    lengths.push((lengths[index - 1] ?? 0) + metresApart([before[0], before[1]], [point[0], point[1]]))
    // Heights 1800, 1900 and 1850 give an ascent of 100 and a descent of 50, both positive.
    const climb = point[2] - before[2]
    if (climb > 0) ascent += climb
    else descent -= climb
  }
  const distance = lengths.at(-1) ?? 0
  const longitudes = line.map(([longitude]) => longitude)
  const latitudes = line.map(([, latitude]) => latitude)
  const altitudes = line.map(([, , altitude]) => altitude)
  return {
    distance: Math.round(distance),
    ascent,
    descent,
    minAltitude: Math.min(...altitudes),
    maxAltitude: Math.max(...altitudes),
    center: halfway(line, lengths, distance / 2),
    northEast: [Math.max(...longitudes), Math.max(...latitudes)],
    southWest: [Math.min(...longitudes), Math.min(...latitudes)],
  }
}

export function minutesFor(
  { pace: [flat, up, down] }: TourStyle,
  { distance, ascent, descent }: Pick<ReturnType<typeof measured>, 'distance' | 'ascent' | 'descent'>,
) {
  // Hours on the flat, up and down are added and turned into minutes. With a pace of 4, 300 and
  // 600, a tour of 6000 metres with 300 up and 300 down takes 1.5 + 1 + 0.5 hours, or 180 minutes.
  return (distance / 1000 / flat + ascent / up + descent / down) * 60
}

function halfway(line: Point[], lengths: number[], half: number) {
  // The first length that reaches half lies beyond the one before it, so the division below is
  // never by zero. A line without any length stops at index 0 and throws.
  const index = lengths.findIndex(length => length >= half)
  const [from, to] = [line[index - 1], line[index]]
  if (!from || !to) throw new Error('A line needs two points that lie apart')
  const [before = 0, after = 0] = [lengths[index - 1], lengths[index]]
  // With lengths 0, 100 and 300, half is 150, which lies a quarter of the way from the second
  // point to the third.
  const part = (half - before) / (after - before)
  return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part]
}
