/*
 * Turns explore results into the features that the map draws, and points the camera at a single
 * result. Tours and other places take separate paths: a place becomes a point here, while tours go
 * to tourFeaturesFromResultSet, which works from their stored geometry. Places pass the same
 * location check for drawing and for the camera, so one without a valid location is neither drawn
 * nor flown to.
 */
import { featureCollection, point } from '@turf/helpers'
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { CAMERA_MOVE, TOUR_PADDING } from 'common/components/MapboxMap/MapBoxProps'
import type { MapboxMapFeatureProperties } from 'common/components/MapboxMap/mapShapes'
import type { MapCamera } from 'common/platform/map/mapCamera'
import { isAndroid } from 'common/theme/screenMetrics'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'
import { tourFeaturesFromResultSet } from './tourFeatures'

export function getMapFeatures(results: ExploreContentItem[]) {
  // The filtered list serves the points alone. tourFeaturesFromResultSet below needs the whole
  // list, because it compares the number of tours with the number of results.
  const places = results.filter(item => !isExploreContentTour(item))
  return featureCollection<GeoJSON.Point | GeoJSON.LineString, MapboxMapFeatureProperties>([
    ...places.flatMap(toMapPoint),
    ...tourFeaturesFromResultSet(results),
  ])
}

/** None for a place that lies nowhere. */
function toMapPoint({ id, location, primaryCategory }: ExploreContentItem) {
  const { lon, lat, isValidLocation } = getValidatedExploreLocationObject(location)
  // The empty array vanishes in flatMap, so an invalid place leaves no gap. The id is set on the
  // feature itself as well as in its properties.
  return isValidLocation ? point([lon, lat], { id, category: primaryCategory?.id ?? 'place' }, { id }) : []
}

export function moveCameraTo(result: ExploreContentItem, camera: MapCamera) {
  if (isExploreContentTour(result)) {
    const { northEast, southWest } = result.feature
    // Without a corner there are no bounds to fit, and the camera stays where it is.
    if (northEast.length > 0) camera.fitBounds(northEast, southWest, TOUR_PADDING, CAMERA_MOVE)
    return
  }
  const { lon, lat, isValidLocation } = getValidatedExploreLocationObject(result.location)
  // On Android the target lies 0.001 degrees further south: latitude 46.5 becomes 46.499.
  if (isValidLocation) camera.flyTo([lon, isAndroid ? lat - 0.001 : lat], CAMERA_MOVE)
}
