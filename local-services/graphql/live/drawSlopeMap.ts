/*
 * Draws a mountain as SVG text: landscape behind, then massif, shadows, winter runs, forest,
 * houses and water, each covering what came before. Ridge, lifts and slopes come from areas in
 * drawing units, and a scale brings them to the view's height of 100. Random parts are seeded by
 * area and not by season, so both seasons ask for the same forest and houses.
 */
import { drawLandscape } from '../../images/drawLandscape'
import { type Light, lightOf } from '../../images/light'
import { mixColors } from '../../images/mixColors'
import { path } from '../../images/path'
import { type Random, randomFor } from '../../images/randomFor'
import { type Area, areas, drawing, type Point } from './areas'

const { width, height } = drawing
const TREE_LINE = 335

/**
 * A mountain as it is seen across the valley, in a view 100 high. Its forest leaves room for slopes and lifts.
 * The picture is named after the area and the season, as in "corn-fura-winter".
 */
export function drawSlopeMap(name: string) {
  // Any other ending counts as summer here, but the full name must still match: "corn-fura-autumn"
  // finds no area and gives an empty string.
  const season = name.endsWith('-winter') ? 'winter' : 'summer'
  const area = areas.find(({ id }) => name === `${id}-${season}`)
  if (!area) return ''
  const light = lightOf(season, 'day')
  const aisles = [...area.lifts, ...area.trails.filter(({ type }) => type === 'SLOPE')].map(
    ({ line }) => line,
  )
  const village = area.lifts[0]?.line[0] ?? [0, 0]
  // The ridge runs from the left edge to the right, so closing it along the bottom fills the whole
  // width.
  const massif = `${smooth(area.ridge)}V${height}H0z`
  const slopes = season === 'winter' ? mixColors(light.snow, light.hill, 0.55) : light.rock
  const ground = season === 'winter' ? slopes : light.ground
  return `${drawLandscape(randomFor(area.id), light, 'meadow', (100 * width) / height)}
<g transform="scale(${100 / height})">
<defs>
<linearGradient id="massif" x2="0" y2="1"><stop stop-color="${light.snow}"/><stop offset=".35" stop-color="${slopes}"/><stop offset=".7" stop-color="${ground}"/></linearGradient>
<clipPath id="outline"><path d="${massif}"/></clipPath>
</defs>
<path fill="url(#massif)" d="${massif}"/>
<path clip-path="url(#outline)" fill="${light.rock}" opacity=".4" d="${shades(area.ridge)}"/>
${season === 'winter' ? drawRuns(area) : ''}
<path fill="${light.forest}" d="${trees([...aisles, [village]], randomFor(`${area.id} forest`))}"/>
${drawHouses(village, light, randomFor(`${area.id} village`))}
<path fill="${light.water}" d="M0 ${height - 22}Q${width / 2} ${height - 40} ${width} ${height - 18}V${height}H0z"/>
</g>`
}

const runColors: Record<string, string> = { EASY: '#2F7FC1', MEDIUM: '#C62828', DIFFICULT: '#101A20' }

/** The groomed runs, each with a breath of the colour of its difficulty. */
function drawRuns({ trails }: Area) {
  // Slopes without a colour, such as the VARIANTE and the parks, are dropped here but still keep
  // the forest away.
  const runs = trails.flatMap(({ type, difficulty, line }) => {
    const color = type === 'SLOPE' && runColors[difficulty ?? '']
    return color ? { color, curve: smooth(line) } : []
  })
  // All white goes down before any colour, or a crossing run would cover its neighbour's tint.
  return `<g fill="none" stroke-linecap="round" clip-path="url(#outline)">
<path stroke="#fff" stroke-width="17" d="${runs.map(({ curve }) => curve).join('')}"/>
${runs.map(({ color, curve }) => `<path stroke="${color}" stroke-width="5" opacity=".2" d="${curve}"/>`).join('')}
</g>`
}

/** The right sides of the summits. */
function shades(ridge: Point[]) {
  return ridge
    .map(([x, y], index) => {
      // The last point stands in for its own neighbour, so it counts as level and gets no shade.
      const [nextX, nextY] = ridge[index + 1] ?? [x, y]
      if (nextY <= y) return ''
      const depth = 150 + (nextY - y) * 1.2
      return path`M${x} ${y - 9}L${nextX} ${y - 9}V${nextY}Q${x + 70} ${y + depth * 0.6} ${x + 96} ${y + depth}Q${x + 10} ${y + depth * 0.5} ${x} ${y}z`
    })
    .join('')
}

function trees(aisles: Point[][], random: Random) {
  let drawn = ''
  for (let row = TREE_LINE; row < height - 30; row += 7) {
    // Grows from 0.15 at the tree line to above 1 from row 391 on.
    const density = 0.15 + (row - TREE_LINE) / 60
    for (let x = random.between(0, 12); x < width; x += random.between(7, 14)) {
      const y = row + random.between(-4, 4)
      const free = aisles.every(line => distance([x, y], line) > (line.length === 1 ? 45 : 15))
      if (free && random.chance(density)) drawn += path`M${x} ${y - 9}l3.5 12h-7z`
    }
  }
  return drawn
}

function distance([x, y]: Point, line: Point[]) {
  return Math.min(
    ...line.map(([startX, startY], index) => {
      const [endX, endY] = line[index + 1] ?? [startX, startY]
      const [right, down] = [endX - startX, endY - startY]
      // For a single point, or the last of a line, both differences are 0; the 1 avoids 0 / 0 and
      // leaves the plain distance to the point.
      const along = ((x - startX) * right + (y - startY) * down) / (right ** 2 + down ** 2 || 1)
      // Keeps to the segment itself: for 0,0 to 10,0 and the point 15,0, along is 1.5, part 1 and
      // the distance 5.
      const part = Math.min(1, Math.max(0, along))
      return Math.hypot(x - startX - part * right, y - startY - part * down)
    }),
  )
}

function drawHouses([x, y]: Point, light: Light, random: Random) {
  // The gap from -2 to 10 leaves room for the lift's valley station.
  const houses = [-42, -28, -14, 10, 24, 38].map(
    away => path`M${x + away} ${y + random.between(6, 14)}v-7l6 -5 6 5v7z`,
  )
  return `<path fill="${light.lit('#EBDCC6')}" stroke="${light.lit('#7A5A4C')}" d="${houses.join('')}"/>`
}

/** A curve through all points. */
export function smooth(points: Point[]) {
  return points
    .map(([x, y], index) => {
      const previous = points[index - 1]
      if (!previous) return path`M${x} ${y}`
      const [startX, startY] = previous
      // Each end repeats itself as the missing neighbour. From 0,262 via 90,215 to 190,232 the
      // first curve gets the control points 15,254.2 and 58.3,220.
      const [beforeX, beforeY] = points[index - 2] ?? previous
      const [afterX, afterY] = points[index + 1] ?? [x, y]
      return path`C${startX + (x - beforeX) / 6} ${startY + (y - beforeY) / 6} ${x - (afterX - startX) / 6} ${y - (afterY - startY) / 6} ${x} ${y}`
    })
    .join('')
}
