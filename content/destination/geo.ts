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
