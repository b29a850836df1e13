/*
 * Answers two questions about positions: whether a point lies in a collection of polygons, and
 * whether a position is near enough to the configured centre.
 */
import { booleanPointInPolygon } from '@turf/boolean-point-in-polygon'
import { distance } from '@turf/distance'
import { settings } from 'common/base/settings/settings'

/** The area is a collection of polygons. */
export function isInsideArea(
  point?: GeoJSON.Feature<GeoJSON.Point> | null,
  area?: GeoJSON.FeatureCollection<GeoJSON.Geometry | null> | null,
) {
  // A missing point or area counts as outside.
  if (!point || !area) return false
  return area.features.some(
    ({ geometry }) =>
      (geometry?.type === 'Polygon' || geometry?.type === 'MultiPolygon') &&
      booleanPointInPolygon(point, geometry),
  )
}

export function userIsInRegion(longitude: number, latitude: number) {
  const { centerCoordinate, inRegionDistance } = settings.services.mapbox.defaultConfig
  // The limit is in kilometres, and a position exactly on it still counts as inside.
  return distance(centerCoordinate, [longitude, latitude], { units: 'kilometers' }) <= inRegionDistance
}
