import type { MapCategory, MapTourCategory } from 'common/components/MapboxMap/mapImages'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { lorventTheme } from 'common/theme/lorventTheme'
import type { ImageRequireSource } from 'react-native'
import type { TourDifficulty } from './ExploreContent'
import { markerColors } from './markerColors'

type MapMarker = Omit<MapCategory, 'color'>

export interface ExploreCategoryConfig extends MapCategory {
  /** Stands beside search suggestions. */
  icon: IconGlyphName
}

export interface ExploreTourCategoryConfig extends MapTourCategory {
  difficulty: TourDifficulty
}

const location: MapMarker = {
  mapImage: require('./assets/marker-location.png'),
  selectedMapImage: require('./assets/marker-location-selected.png'),
}

const hiking: MapMarker = {
  mapImage: require('./assets/marker-hiking.png'),
  selectedMapImage: require('./assets/marker-hiking-selected.png'),
}

const biking: MapMarker = {
  mapImage: require('./assets/marker-biking.png'),
  selectedMapImage: require('./assets/marker-biking-selected.png'),
}

export const BaseExploreDefaultCategoryConfig: ExploreCategoryConfig = {
  color: markerColors.location,
  icon: 'location',
  ...location,
}

/** Tours stand on maps by their own table; here they have their icon. */
const tourType = (icon: IconGlyphName): ExploreCategoryConfig => ({
  ...BaseExploreDefaultCategoryConfig,
  icon,
})

/** By the id of a record's primary category. */
export const BaseExploreCategoryConfig: Record<string, ExploreCategoryConfig> = {
  poi: {
    color: markerColors.viewpoint,
    icon: 'viewpoint',
    mapImage: require('./assets/marker-viewpoint.png'),
    selectedMapImage: require('./assets/marker-viewpoint-selected.png'),
  },
  restaurant: {
    color: markerColors.restaurant,
    icon: 'restaurant',
    mapImage: require('./assets/marker-restaurant.png'),
    selectedMapImage: require('./assets/marker-restaurant-selected.png'),
  },
  accommodation: {
    color: markerColors.accommodation,
    icon: 'accommodation',
    mapImage: require('./assets/marker-accommodation.png'),
    selectedMapImage: require('./assets/marker-accommodation-selected.png'),
  },
  event: {
    color: markerColors.calendar,
    icon: 'calendar',
    mapImage: require('./assets/marker-calendar.png'),
    selectedMapImage: require('./assets/marker-calendar-selected.png'),
  },
  'hike-trail': tourType('hiking'),
  'bike-tour': tourType('biking'),
  'winter-hiking-trail': tourType('walking'),
  'cross-country-skiing': tourType('x-country-skiing-filled'),
  'back-country-skiing': tourType('skiing-filled'),
  'freeride-skiing': tourType('skiing-filled'),
  'snowshoe-trail': tourType('snowshoeing-filled'),
}

const { tourVeryEasy, tourEasy, tourIntermediate, tourDifficult, tourAccessTrail } = lorventTheme.colors
const arrowImage: ImageRequireSource = require('./assets/tour-arrow.png')
const hike = { ...hiking, icon: 'hiking', arrowImage }
const bikeTour = { ...biking, icon: 'biking', arrowImage }

export const BaseExploreTourCategoryConfig: Record<string, ExploreTourCategoryConfig> = {
  'hike-very-easy': { ...hike, difficulty: 'very-easy', color: tourVeryEasy },
  'hike-easy': { ...hike, difficulty: 'easy', color: tourEasy },
  'hike-intermediate': { ...hike, difficulty: 'intermediate', color: tourIntermediate },
  'hike-difficult': { ...hike, difficulty: 'difficult', color: tourDifficult },
  'bike-very-easy': { ...bikeTour, difficulty: 'very-easy', color: tourVeryEasy },
  'bike-easy': { ...bikeTour, difficulty: 'easy', color: tourEasy },
  'bike-intermediate': { ...bikeTour, difficulty: 'intermediate', color: tourIntermediate },
  'bike-difficult': { ...bikeTour, difficulty: 'difficult', color: tourDifficult },
  'bike-access-trail': { ...bikeTour, difficulty: 'access-trail', color: tourAccessTrail },
}
