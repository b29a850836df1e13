import { metresBetween } from 'content/destination/geo'
import { landmarks } from 'content/destination/landmarks'
import { hash } from 'content/records/hash'
import { encodePng } from '../images/encodePng'
import { mixColors } from '../images/mixColors'

// Called millions of times, and the sandbox that tests run in is slow to find a global.
const { abs, exp, floor, max, min, round } = Math

type Ground = [longitude: number, latitude: number, altitude: number]

export const reliefBounds = { west: 9.6, south: 46.3, east: 10.2, north: 46.75 }

// The floors of the valleys, downwards.
const valleys: Ground[][] = [
  [
    [9.64, 46.33, 1100],
    [9.7, 46.392, 1790],
    [9.742, 46.419, 1790],
    [9.78, 46.4478, 1790],
    [9.848, 46.4935, 1768],
    [9.8574, 46.5122, 1738],
    [9.8731, 46.5341, 1709],
    [9.8902, 46.5512, 1702],
    [9.9384, 46.5897, 1680],
    [9.9882, 46.6131, 1650],
    [10.08, 46.655, 1560],
    [10.22, 46.72, 1380],
  ],
  [
    [10.06, 46.36, 1400],
    [9.9851, 46.4252, 2300],
    [9.9246, 46.4704, 2060],
    [9.9003, 46.4941, 1800],
    [9.8731, 46.5341, 1709],
  ],
]

/** From the south-western corner. */
function toKilometres(longitude: number, latitude: number) {
  const [east, north] = metresBetween([reliefBounds.west, reliefBounds.south], [longitude, latitude])
  return [east / 1000, north / 1000] as const
}

const reaches = valleys.flatMap(valley =>
  valley.slice(1).map((end, index) => {
    const start = valley[index] as Ground
    const [x, y] = toKilometres(start[0], start[1])
    const [endX, endY] = toKilometres(end[0], end[1])
    return { x, y, east: endX - x, north: endY - y, altitude: start[2], rise: end[2] - start[2] }
  }),
)

/** Mountains that grow with the distance from the valleys. */
function rawAltitude(x: number, y: number) {
  let nearest = Number.POSITIVE_INFINITY
  let floors = 0
  let weights = 0
  reaches.forEach(reach => {
    const along =
      ((x - reach.x) * reach.east + (y - reach.y) * reach.north) / (reach.east ** 2 + reach.north ** 2)
    const part = min(1, max(0, along))
    const away = (x - reach.x - part * reach.east) ** 2 + (y - reach.y - part * reach.north) ** 2
    const weight = 1 / (away + 0.1) ** 2
    nearest = min(nearest, away)
    floors += weight * (reach.altitude + part * reach.rise)
    weights += weight
  })
  const slope = 1 - exp(-nearest / 5)
  return floors / weights + slope * (400 + 1050 * ridges(x, y))
}

function ridges(x: number, y: number) {
  let height = 0
  let share = 0.62
  for (let size = 5.5; size > 0.8; size /= 2.1) {
    height += share * (1 - min(1, 2.2 * abs(noise(x / size, y / size))))
    share *= 0.42
    // Turned, so that the grids of the layers do not show.
    const turned = 0.8 * x - 0.6 * y + 7
    y = 0.6 * x + 0.8 * y
    x = turned
  }
  return height
}

/** Between -1 and 1, without steps. */
function noise(x: number, y: number) {
  const column = floor(x)
  const row = floor(y)
  const east = x - column
  const north = y - row
  const low = between(pull(column, row, east, north), pull(column + 1, row, east - 1, north), east)
  const high = between(
    pull(column, row + 1, east, north - 1),
    pull(column + 1, row + 1, east - 1, north - 1),
    east,
  )
  return 1.4 * between(low, high, north)
}

function between(start: number, end: number, part: number) {
  return start + (end - start) * part ** 3 * (part * (part * 6 - 15) + 10)
}

/** Each corner of the grid pulls up on one side and down on the other. */
function pull(column: number, row: number, east: number, north: number) {
  const direction = (column * 57 + row * 131) & 1023
  return (eastward[direction] as number) * east + (northward[direction] as number) * north
}

const directions = Float64Array.from(
  { length: 1024 },
  (_, index) => (hash(`${index}`) / 2 ** 32) * 2 * Math.PI,
)
const eastward = directions.map(Math.cos)
const northward = directions.map(Math.sin)

const corrections = [...landmarks.values()].map(({ position, altitude }) => {
  const [x, y] = toKilometres(position[0], position[1])
  return { x, y, missing: altitude - rawAltitude(x, y) }
})

/** Metres above the sea, such that every known place has its altitude. */
function altitudeAt(x: number, y: number) {
  let missing = 0
  let weights = 0
  corrections.forEach(correction => {
    const distance = (x - correction.x) ** 2 + (y - correction.y) ** 2
    if (distance > 6) return
    const weight = exp(-distance)
    missing += weight * correction.missing
    weights += weight
  })
  return rawAltitude(x, y) + missing / max(1, weights)
}

// From the altitude on: meadows, forest, alps, rock and snow.
const covers = [
  [0, '#DDE9D3'],
  [1840, '#C3DBC3'],
  [2150, '#DCE6CD'],
  [2500, '#E5E7DF'],
  [2800, '#EEF2F3'],
  [3000, '#FBFDFE'],
] as const
const SHADES = 42
const SHADOW = '#5C7C8A'

const palette = covers.flatMap(([, color]) =>
  Array.from({ length: SHADES }, (_, shade) => mixColors(color, SHADOW, (0.75 * shade) / SHADES)),
)

/** The ground seen from above, with the light from the north-west. */
export function drawRelief(width: number) {
  const [east, north] = toKilometres(reliefBounds.east, reliefBounds.north)
  const step = east / width
  const height = round(north / step)
  const altitudes = survey(width, height, (column, row) => altitudeAt(column * step, north - row * step))
  return paint(altitudes, width, height, step)
}

const TILE = 512
/** The ground is smooth, so it is enough to work it out for every so many pixels. */
const COARSE = 4

/** A square of the usual grid of web maps, with contour lines where it is near enough. */
export function drawReliefTile(zoom: number, tileX: number, tileY: number) {
  const placeOf = (column: number, row: number) => {
    const [across, down] = [(tileX + column / TILE) / 2 ** zoom, (tileY + row / TILE) / 2 ** zoom]
    return toKilometres(across * 360 - 180, (Math.atan(Math.sinh(Math.PI * (1 - 2 * down))) * 180) / Math.PI)
  }
  const cells = TILE / COARSE + 1
  const coarse = survey(cells, cells, (column, row) => altitudeAt(...placeOf(column * COARSE, row * COARSE)))
  const altitudes = survey(TILE, TILE, (column, row) => {
    const above = floor(row / COARSE) * (cells + 1) + floor(column / COARSE)
    const below = above + cells + 1
    const part = (column % COARSE) / COARSE
    return blend(blendNext(coarse, above, part), blendNext(coarse, below, part), (row % COARSE) / COARSE)
  })
  const step = placeOf(1, 0)[0] - placeOf(0, 0)[0]
  return paint(altitudes, TILE, TILE, step, zoom >= 14 ? 20 : zoom >= 12 ? 100 : undefined)
}

const blend = (start: number, end: number, part: number) => start + (end - start) * part
const blendNext = (altitudes: Float32Array, index: number, part: number) =>
  blend(altitudes[index] as number, altitudes[index + 1] as number, part)

/** Row by row, with one more column and row for the slopes at the edges. */
function survey(width: number, height: number, altitudeOf: (column: number, row: number) => number) {
  const altitudes = new Float32Array((width + 1) * (height + 1))
  for (let row = 0; row <= height; row++) {
    for (let column = 0; column <= width; column++)
      altitudes[row * (width + 1) + column] = altitudeOf(column, row)
  }
  return altitudes
}

/** A pixel is `step` kilometres wide; contour lines lie `contours` metres apart. */
function paint(altitudes: Float32Array, width: number, height: number, step: number, contours = 0) {
  const pixels = new Uint8Array(width * height)
  for (let row = 0; row < height; row++) {
    for (let column = 0; column < width; column++) {
      const index = row * (width + 1) + column
      const here = altitudes[index] as number
      const toEast = (altitudes[index + 1] as number) - here
      const toSouth = (altitudes[index + width + 1] as number) - here
      let shade = SHADES * (0.2 - (0.00036 * (toEast + toSouth)) / step)
      if (contours) {
        const pixelsAway = abs(here - round(here / contours) * contours) / (abs(toEast) + abs(toSouth))
        if (pixelsAway < 1) shade = max(0, shade) + SHADES * 0.3 * (1 - pixelsAway)
      }
      const cover = max(
        0,
        covers.findLastIndex(cover => here >= cover[0]),
      )
      pixels[row * width + column] = cover * SHADES + min(SHADES - 1, max(0, round(shade)))
    }
  }
  return encodePng(width, pixels, palette)
}
