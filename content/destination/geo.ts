export type Position = readonly [longitude: number, latitude: number]
type Metres = [east: number, north: number]

const METRES_PER_DEGREE = 111_320

/** Metres to the east and to the north; exact enough within one valley. */
export function metresBetween(
  [fromLongitude, fromLatitude]: Position,
  [longitude, latitude]: Position,
): Metres {
  return [
    (longitude - fromLongitude) * METRES_PER_DEGREE * shrink(fromLatitude),
    (latitude - fromLatitude) * METRES_PER_DEGREE,
  ]
}

export function metresApart(from: Position, to: Position) {
  return Math.hypot(...metresBetween(from, to))
}

/** The position some metres away, with the five decimals that make out a doorway. */
export function moved([longitude, latitude]: Position, [east, north]: Metres): Position {
  return [
    round(longitude + east / (METRES_PER_DEGREE * shrink(latitude))),
    round(latitude + north / METRES_PER_DEGREE),
  ]
}

/** Degrees of longitude are shorter than those of latitude, the more so the further north. */
function shrink(latitude: number) {
  return Math.cos((latitude * Math.PI) / 180)
}

function round(degrees: number) {
  return Math.round(degrees * 1e5) / 1e5
}

export type Point = readonly [longitude: number, latitude: number, altitude: number]

/** The line without the points that lie within so many metres of the straight way between those that stay. */
export function simplified(line: Point[], tolerance: number): Point[] {
  const [start, end] = [line[0], line.at(-1)]
  if (!start || !end || line.length < 3) return line
  const asides = line.map(point => metresAside(point, start, end))
  const furthest = Math.max(...asides)
  if (furthest <= tolerance) return [start, end]
  const turn = asides.indexOf(furthest)
  const upToTurn = simplified(line.slice(0, turn + 1), tolerance)
  return [...upToTurn.slice(0, -1), ...simplified(line.slice(turn), tolerance)]
}

function metresAside(point: Point, start: Point, end: Point) {
  const [toPoint, toEnd] = [point, end].map(([longitude, latitude, altitude]) => [
    ...metresBetween([start[0], start[1]], [longitude, latitude]),
    altitude - start[2],
  ]) as [number[], number[]]
  const product = (one: number[], other: number[]) =>
    one.reduce((sum, value, axis) => sum + value * (other[axis] ?? 0), 0)
  const part = Math.min(1, Math.max(0, product(toPoint, toEnd) / product(toEnd, toEnd)))
  return Math.hypot(...toPoint.map((value, axis) => value - part * (toEnd[axis] ?? 0)))
}
