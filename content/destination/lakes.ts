import { metresBetween, moved, type Position } from './geo'
import { landmarks } from './landmarks'

/** An oval between its two ends. */
export interface Lake {
  ends: readonly [Position, Position]
  /** Metres. */
  halfWidth: number
  /** Where paths come to the water, in degrees around the lake: 0 is its second end, 90 the north shore. */
  landing: number
}

/** By the landmark in their middle; the one between Arvetta and Crestavel has none. */
export const lakes = new Map<string, Lake>([
  ['lej-giavrina', lake([9.7345, 46.415], [9.754, 46.4252], 330, 90)],
  ['lej-arvetta', lake([9.763, 46.4325], [9.7915, 46.4572], 430, -80)],
  ['lej-crestavel', lake([9.7975, 46.4612], [9.815, 46.4702], 300, -90)],
  ['lej-talvero', lake([9.8395, 46.49], [9.8565, 46.497], 260, -145)],
  ['lej-tschiera', tarn('lej-tschiera', 90)],
  ['lej-sarun', tarn('lej-sarun', 90)],
  ['lej-blovet', tarn('lej-blovet', 90)],
  ['lej-rascha', tarn('lej-rascha', -90)],
  ['ospizi-lischna', tarn('ospizi-lischna', 90)],
])

function lake(start: Position, end: Position, halfWidth: number, landing: Lake['landing']): Lake {
  return { ends: [start, end], halfWidth, landing }
}

function tarn(id: string, landing: Lake['landing']) {
  const middle = landmarks.get(id)?.position
  if (!middle) throw new Error(`The valley has no ${id}`)
  return lake(moved(middle, [-220, -60]), moved(middle, [220, 60]), 150, landing)
}

/** Where paths to the landmark of a lake end: beside the water, not in it. */
export function landingAt(id: string) {
  const lake = lakes.get(id)
  return lake && shapeOf(lake).positionOf(rotated([SHORE, 0], (lake.landing * Math.PI) / 180))
}

export function isInLake(position: Position) {
  return [...lakes.values()].some(lake => Math.hypot(...shapeOf(lake).placeOf(position)) < SHORE - 0.1)
}

/** The same way, but along the shore where it would lead through water. */
export function aroundLakes(way: Position[]) {
  return [...lakes.values()].reduce(aroundLake, way)
}

function aroundLake(way: Position[], lake: Lake) {
  const { placeOf, positionOf } = shapeOf(lake)
  const places = way.map(placeOf)
  if (!places.some(([along, aside]) => Math.hypot(along, aside) < SHORE)) return way

  // Seen from the middle of the lake the way goes in one direction and passes on one side.
  const [first, last] = [places[0], places.at(-1)] as [Place, Place]
  const direction = Math.atan2(last[1] - first[1], last[0] - first[0])
  const turned = places.map(place => rotated(place, -direction))
  const side = Math.sign(turned.reduce((sum, [ahead, aside]) => sum + aside * shoreAt(ahead), 0))
  return turned.map(([ahead, aside], index) => {
    const isWet = Math.abs(ahead) < SHORE && side * aside < shoreAt(ahead)
    const isEnd = index === 0 || index === way.length - 1
    return isWet && !isEnd
      ? positionOf(rotated([ahead, side * shoreAt(ahead)], direction))
      : (way[index] as Position)
  })
}

/** On a lake whose water ends at a distance of 1 from the middle, if it had no bays. */
type Place = readonly [along: number, aside: number]

/** Dry in every bay. */
const SHORE = 1.2

function shoreAt(along: number) {
  return Math.sqrt(Math.max(0, SHORE ** 2 - along ** 2))
}

function rotated([along, aside]: Place, angle: number): Place {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  return [along * cos - aside * sin, along * sin + aside * cos]
}

function shapeOf({ ends: [start, end], halfWidth }: Lake) {
  const middle: Position = [(start[0] + end[0]) / 2, (start[1] + end[1]) / 2]
  const [east, north] = metresBetween(middle, end)
  const halfLength = Math.hypot(east, north)
  return {
    placeOf(position: Position): Place {
      const [x, y] = metresBetween(middle, position)
      return [(x * east + y * north) / halfLength ** 2, (y * east - x * north) / halfLength / halfWidth]
    },
    positionOf([along, aside]: Place): Position {
      const across = (aside * halfWidth) / halfLength
      return moved(middle, [along * east - across * north, along * north + across * east])
    },
  }
}
