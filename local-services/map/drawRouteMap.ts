/*
 * Draws a route on a map of the valley as one SVG text. projectionFor fits the picture to the
 * route, and the project function it returns also places the relief, the features and the names.
 * The order in the template is the order of painting, so the route lies above roads and railways
 * and the names lie on top.
 */
import { mapFeatures } from './mapFeatures'
import { drawRelief, reliefBounds } from './relief'

type Point = readonly number[]

interface RouteMap {
  /** [longitude, latitude] from start to finish. */
  route: Point[]
  color: string
  width: number
  height: number
}

/**
 * In degrees of longitude. It keeps a very short route from being enlarged without limit, and a
 * route of a single point from a division by zero.
 */
const SMALLEST_SPAN = 0.012
const ROOM_AROUND = 1.35

/**
 * Drawn for the first route and kept for later ones, as the picture of the relief does not depend
 * on the route.
 */
let relief: string | undefined

/** The part of the map that holds a route, with the route on it. */
export function drawRouteMap({ route, color, width, height }: RouteMap) {
  const { project, visibleWidth } = projectionFor(route, width, height)
  const path = (points: Point[]) => `M${points.map(point => project(point).join(' ')).join('L')}`
  const draw = (features: object[], attributes: string) =>
    (features as GeoJSON.Feature[])
      .map(({ geometry }) => {
        // Geometry other than polygons and lines is left out of the drawing.
        if (geometry.type === 'Polygon')
          return `<path d="${geometry.coordinates.map(path).join('')}Z" ${attributes}/>`
        if (geometry.type === 'LineString') return `<path d="${path(geometry.coordinates)}" ${attributes}/>`
        return ''
      })
      .join('')
  const stroke = (color: string, thickness: number) =>
    `fill="none" stroke="${color}" stroke-width="${thickness}" stroke-linejoin="round" stroke-linecap="round"`
  const { lakes, rivers, roads, railways, villages, villageNames } = mapFeatures

  relief ??= drawRelief(256).toString('base64')
  // These corners may lie far outside the picture. The image is stretched between them, so it
  // follows the same projection as the lines.
  const [left, top] = project([reliefBounds.west, reliefBounds.north])
  const [right, bottom] = project([reliefBounds.east, reliefBounds.south])
  const names = (villageNames as GeoJSON.Feature<GeoJSON.Point>[]).map(({ geometry, properties }) => {
    const [x, y] = project(geometry.coordinates)
    return `<text x="${x}" y="${y - 12}">${properties?.name}</text>`
  })
  // The start is white with a coloured rim, the finish the other way round.
  const ends = [route[0], route.at(-1)].map((point, index) => {
    const [x, y] = project(point ?? [])
    return `<circle cx="${x}" cy="${y}" r="6" fill="${['#FFFFFF', color][index]}" stroke="${[color, '#FFFFFF'][index]}" stroke-width="3"/>`
  })

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<path fill="#DCE5E3" d="M0 0h${width}v${height}H0z"/>
<image href="data:image/png;base64,${relief}" x="${left}" y="${top}" width="${right - left}" height="${bottom - top}" preserveAspectRatio="none"/>
${draw(villages, 'fill="#EFE4D4"')}
${draw(rivers, stroke('#7DB6CC', 2))}
${draw(lakes, 'fill="#8FC6DA"')}
${draw(roads, stroke('#B9AE9C', 4))}
${draw(roads, stroke('#FFFFFF', 2.5))}
${draw(railways, stroke('#51606A', 1.5))}
<path d="${path(route)}" ${stroke('#FFFFFF', 7)}/>
<path d="${path(route)}" ${stroke(color, 4)}/>
${ends.join('')}
<g fill="#101A20" stroke="#FFFFFF" stroke-width="3" paint-order="stroke" font-family="system-ui, sans-serif" font-weight="700" font-size="${visibleWidth > 0.2 ? 10 : 13}" text-anchor="middle">${names.join('')}</g>
</svg>`
}

/** Puts the route into the middle of the picture, with some room around it. */
function projectionFor(route: Point[], width: number, height: number) {
  const longitudes = route.map(([longitude = 0]) => longitude)
  const latitudes = route.map(([, latitude = 0]) => latitude)
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)]
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)]
  // A degree of longitude is shorter than one of latitude.
  const stretch = 1 / Math.cos((((south + north) / 2) * Math.PI) / 180)
  // The route's height is turned into the width it would need, and the largest demand wins: 0.01
  // degrees of latitude near 46.5, in a picture of 400 by 200, ask for about 0.029 degrees of
  // longitude.
  const spanWidth = Math.max(SMALLEST_SPAN, east - west, ((north - south) * stretch * width) / height)
  const visibleWidth = spanWidth * ROOM_AROUND
  const scale = width / visibleWidth
  // Latitude grows upwards but y downwards, hence the minus.
  const project = ([longitude = 0, latitude = 0]: Point): [x: number, y: number] => [
    round(width / 2 + (longitude - (west + east) / 2) * scale),
    round(height / 2 - (latitude - (south + north) / 2) * scale * stretch),
  ]
  return { project, visibleWidth }
}

const round = (value: number) => Math.round(value * 10) / 10
