import { point } from '@turf/helpers'
import {
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentTour,
} from '../records/ExploreContent'

/** What the layers of every map draw a feature by. */
export interface MapboxMapFeatureProperties {
  id: string
  category?: string
  tour?: boolean
  difficulty?: string
  center?: boolean
  start?: boolean
  end?: boolean
  /** Icon and difficulty, as in "hiking-easy". */
  tourType?: string
  /** The map shows nothing but tours. */
  onlyToursVisible?: boolean
}

export const featureTourTypeForExploreContentTour = (tour: { icon?: string | null; difficulty: string }) =>
  `${tour.icon}-${tour.difficulty}`

/** The lines of all tours, then the points at their middles, starts and ends. */
export function tourFeaturesFromResultSet(
  items: ExploreContentItem[],
): GeoJSON.Feature<GeoJSON.LineString | GeoJSON.Point, MapboxMapFeatureProperties>[] {
  const tours = items.filter(isExploreContentTour)
  const onlyToursVisible = tours.length === items.length
  const pointsAt = (
    place: 'center' | 'start' | 'end',
    more?: (tour: ExploreContentTour) => Partial<MapboxMapFeatureProperties>,
  ) =>
    tours
      .filter(({ feature }) => feature[place].length > 0)
      .map(tour => {
        const { id, difficulty, feature } = tour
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
