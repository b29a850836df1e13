import type { Service } from '../Service'
import { drawRouteMap } from './drawRouteMap'
import { mapStyle } from './mapStyle'
import { drawReliefTile } from './relief'

const LARGEST_SIDE = 1280

/**
 * The map's style, /map/styles/v1/<owner>/<style>, the tiles of its relief, and pictures of a route on it:
 * …/static/geojson(<features>),<markers>/auto/<width>x<height>@2x
 */
export const mapService: Service = {
  answer(request) {
    const { origin, pathname } = new URL(request.url)
    const [, zoom, x, y] = /^\/map\/relief\/(\d{1,2})\/(\d+)\/(\d+)\.png$/.exec(pathname) ?? []
    if (zoom) return picture('image/png', drawReliefTile(Number(zoom), Number(x), Number(y)))
    if (!pathname.startsWith('/map/styles/v1/')) return new Response('Not found', { status: 404 })
    if (!pathname.includes('/static/')) return Response.json(mapStyle(origin), { headers: lasting })

    const [, features, width, height] = /geojson\((.*?)\).*\/auto\/(\d+)x(\d+)/.exec(pathname) ?? []
    const [feature] = readFeatures(features)
    if (!feature) return new Response('A picture needs a route', { status: 400 })
    const routeMap = drawRouteMap({
      route: feature.geometry.coordinates,
      color: /^#[0-9a-f]{6}$/i.exec(feature.properties?.stroke)?.[0] ?? '#37474F',
      width: Math.min(LARGEST_SIDE, Number(width)),
      height: Math.min(LARGEST_SIDE, Number(height)),
    })
    return picture('image/svg+xml', routeMap)
  },
}

/** A map that has been open is there without a network, too: of what it needs, nothing is asked for again. */
const lasting = { 'cache-control': 'max-age=86400' }

const picture = (type: string, body: string | Buffer<ArrayBuffer>) =>
  new Response(body, { headers: { 'content-type': type, ...lasting } })

function readFeatures(text = ''): GeoJSON.Feature<GeoJSON.LineString>[] {
  try {
    return JSON.parse(decodeURIComponent(text)).features
  } catch {
    return []
  }
}
