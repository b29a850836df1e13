/*
 * Builds the map features of the tours in a result list. Lines are taken over as they are stored;
 * the points are made by one shared helper that runs once for each kind of point, which gives the
 * grouped order of the result.
 */
import { point } from '@turf/helpers'
import {
  featureTourTypeForExploreContentTour,
  type MapboxMapFeatureProperties,
} from 'common/components/MapboxMap/mapShapes'
import {
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentTour,
} from '../records/ExploreContent'

/** The lines of all tours, then the points at their middles, starts and ends. */
export function tourFeaturesFromResultSet(
  items: ExploreContentItem[],
): GeoJSON.Feature<GeoJSON.LineString | GeoJSON.Point, MapboxMapFeatureProperties>[] {
  const tours = items.filter(isExploreContentTour)
  // Compared with the unfiltered list: two tours among three results give false, two among two
  // give true.
  const onlyToursVisible = tours.length === items.length
  // Skips tours whose coordinates for this place are empty, so a tour may have a line and an end
  // but no middle.
  const pointsAt = (
    place: 'center' | 'start' | 'end',
    more?: (tour: ExploreContentTour) => Partial<MapboxMapFeatureProperties>,
  ) =>
    tours
      .filter(({ feature }) => feature[place].length > 0)
      .map(tour => {
        const { id, difficulty, feature } = tour
        // The computed key marks the kind of point, such as start: true. The extra properties are
        // spread last and would win over equal names.
        return point(feature[place], { id, tour: true, difficulty, [place]: true, ...more?.(tour) }, { id })
      })
  return [
    ...tours.map(({ feature }) => feature.line),
    ...pointsAt('center', tour => ({
      onlyToursVisible,
      tourType: featureTourTypeForExploreContentTour(tour),
    })),
    ...pointsAt('start'),
    ...pointsAt('end'),
  ]
}
