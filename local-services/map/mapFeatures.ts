/*
 * Turns the valley's content and the railway lines of the timetable into GeoJSON features for the
 * maps. mapFeatures is computed once, as the module loads, so the constants it uses must stand
 * above it. Positions are [longitude, latitude], while shifts and sizes are in metres, which moved
 * and metresBetween convert. Lines are rounded by smooth, and lakes and villages get their outline
 * from shore. drawHouses works anew on each call and needs the finished lakes.
 */
import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon'
import { metresApart, metresBetween, moved, type Position } from 'content/destination/geo'
import { lakes } from 'content/destination/lakes'
import { landmarks } from 'content/destination/landmarks'
import { spots } from 'content/destination/spots'
import { type VillageId, village, villageIds } from 'content/destination/villages'
import { randomFor } from '../images/randomFor'
import { lines } from '../timetable/network'

type Properties = Record<string, string | number>

const feature = (geometry: object, properties: Properties = {}) => ({ type: 'Feature', geometry, properties })
const point = (position: Position, properties: Properties) =>
  feature({ type: 'Point', coordinates: position }, properties)
const line = (positions: Position[]) => feature({ type: 'LineString', coordinates: smooth(positions) })
/**
 * A single ring, which has to end where it began: shore goes a full turn, and drawHouses repeats
 * its first corner.
 */
const area = (positions: Position[]) => feature({ type: 'Polygon', coordinates: [positions] })

function landmark(id: string) {
  const found = landmarks.get(id)
  // mapFeatures asks while the module loads, so an unknown id stops the start instead of leaving a
  // gap in a line.
  if (!found) throw new Error(`The valley has no landmark ${id}`)
  return found.position
}

const positionOf = (id: VillageId) => village(id).position

// Road, railway and river lie beside each other on the floor of the valley.
const shifted = (east: number, north: number) => (position: Position) => moved(position, [east, north])

const west: Position = [9.7, 46.392]
const east: Position = [10.1, 46.664]
const south: Position = [10.06, 46.36]

// Those on the valley floor come first.
const longLakes = [...lakes.values()].slice(0, 4)

/**
 * In the order of longLakes: the index of a village here is also the index that northShore gets
 * for its lake.
 */
const lakeVillages = (['giavrina', 'arvetta', 'crestavel'] as const).map(positionOf)
const lowerVillages = (
  ['mundasch', 'punt-marola', 'vezzalia', 'arduena', 'tschanova', 'fuornera', 'plan-suler'] as const
).map(positionOf)

/** Where the road passes the lake above a village. */
function northShore(lake: number) {
  const { ends, halfWidth } = longLakes[lake] as (typeof longLakes)[number]
  // Moves the middle of the lake to the north-west. If the lake runs from south-west to
  // north-east, that is 1.27 half widths from its axis, beyond the 1.14 that the widest bay can
  // reach.
  return shifted(halfWidth * -0.9, halfWidth * 0.9)(middle(...ends))
}

// Each line is in the timetable once for either direction.
const trains = new Map(lines.filter(({ category }) => category === 'R').map(line => [line.number, line]))

// Spots further out stand alone, on the mountain.
const streets = spots.filter(({ position, village }) => metresApart(position, village.position) < 900)

/**
 * Road, railway and river share the positions of villages and stations: the road keeps to them,
 * the railway is moved 150 metres east and south, and the river 360.
 */
export const mapFeatures = {
  lakes: [...lakes.values()].map(({ ends, halfWidth }) => area(shore(...ends, halfWidth))),
  rivers: [
    line([west, ...longLakes.flatMap(({ ends }) => ends), ...lowerVillages.map(shifted(360, -360)), east]),
    line([
      ...['ospizi-lischna', 'alp-tamberla', 'cascada-nera'].map(landmark),
      shifted(-350, -250)(positionOf('selvarun')),
      shifted(360, -360)(positionOf('punt-marola')),
    ]),
  ],
  roads: [
    line([
      west,
      ...lakeVillages.flatMap((position, index) => [northShore(index), position]),
      positionOf('talvero'),
      ...lowerVillages,
      east,
    ]),
    line([
      positionOf('punt-marola'),
      positionOf('selvarun'),
      ...['alp-tamberla', 'ospizi-lischna'].map(landmark).map(shifted(300, 250)),
      south,
    ]),
  ],
  railways: [...trains.values()].map(({ stops }) =>
    line(stops.map(({ station }) => shifted(150, -150)([station.longitude, station.latitude]))),
  ),
  villages: villageIds.map(id => {
    // About 720 by 480 metres before the bays, lengthwise from south-west to north-east.
    const { position } = village(id)
    return area(shore(moved(position, [-300, -200]), moved(position, [300, 200]), 240))
  }),
  lanes: streets.map(({ position, village }) =>
    line([village.position, shifted(25, -20)(middle(village.position, position)), position]),
  ),
  streetNames: streets.map(({ position, street }) => point(position, { name: street })),
  villageNames: villageIds.map(id => point(village(id).position, { name: village(id).name })),
  places: [...landmarks].map(([id, { name, position, altitude }]) =>
    point(position, {
      name,
      altitude,
      kind: /^(piz|corn)-/.test(id) ? 'peak' : id.startsWith('lej-') ? 'lake' : 'place',
    }),
  ),
}

/** Scattered around the streets, and none in a lake. */
export const drawHouses = () =>
  streets.flatMap(({ position }) => {
    // Seeded by the position, so a street has the same houses on every call. One more draw from
    // random in the steps below would change the houses that follow.
    const random = randomFor(String(position))
    const plots = [-3, -2, -1, 0, 1, 2, 3].flatMap((east, _, steps) =>
      steps.map(north => [east, north] as const),
    )
    // Houses thin out from the middle: the chance is 0.85 there, about 0.57 one step east and
    // north, and almost 0 in the corners of the grid.
    return plots
      .filter(([east, north]) => random.chance(0.85 - 0.2 * Math.hypot(east, north)))
      .map(([east, north]) =>
        moved(position, [east * 42 + random.between(-9, 9), north * 42 + random.between(-9, 9)]),
      )
      .filter(
        plot =>
          !mapFeatures.lakes.some(lake => booleanPointInPolygon([...plot], lake.geometry as GeoJSON.Polygon)),
      )
      .map(plot => {
        const [turn, size] = [random.between(0.3, 0.9), random.between(8, 13)]
        // Two pairs of opposite points on a circle make a rectangle, with size as half its
        // diagonal.
        const corners = [0, 1.2, Math.PI, Math.PI + 1.2, 0].map(angle => angle + turn)
        return area(corners.map(angle => moved(plot, [size * Math.cos(angle), size * Math.sin(angle)])))
      })
  })

/** Through all positions without corners. */
function smooth(positions: Position[]) {
  // A Catmull-Rom spline: each stretch runs from b to c, and the neighbours a and d set its
  // direction. Its end is left to the next stretch, or to the last position, so no point comes
  // twice; three positions give 25 points.
  return positions.flatMap((from, index) => {
    const to = positions[index + 1]
    if (!to) return [from]
    // At either end there is no neighbour, so the end point itself takes its place.
    const [before, after] = [positions[index - 1] ?? from, positions[index + 2] ?? to]
    return Array.from({ length: 12 }, (_, step): Position => {
      const t = step / 12
      const [longitude, latitude] = ([0, 1] as const).map(axis => {
        const [a, b, c, d] = [before[axis], from[axis], to[axis], after[axis]]
        return b + (t / 2) * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)))
      }) as [number, number]
      return [longitude, latitude]
    })
  })
}

/** A long round shape with small bays. */
function shore(start: Position, end: Position, halfWidth: number) {
  const centre = middle(start, end)
  // Half the long axis, in metres. start and end must differ, since its length is a divisor below.
  const [east, north] = metresBetween(centre, end)
  const length = Math.hypot(east, north)
  return Array.from({ length: 49 }, (_, step): Position => {
    const angle = (step / 48) * 2 * Math.PI
    // Whole multiples of the angle make the outline meet itself after a full turn. Adding the
    // length gives lakes of different lengths different bays.
    const bay = 1 + 0.09 * Math.sin(3 * angle + length) + 0.05 * Math.sin(5 * angle)
    // Dividing by length makes up for the axis, turned by a quarter below, being that long itself.
    const [along, aside] = [Math.cos(angle) * bay, (Math.sin(angle) * bay * halfWidth) / length]
    return moved(centre, [east * along - north * aside, north * along + east * aside])
  })
}

function middle(start: Position, end: Position): Position {
  return [(start[0] + end[0]) / 2, (start[1] + end[1]) / 2]
}
