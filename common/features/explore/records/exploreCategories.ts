/*
 * Holds two lookup tables that say how explore content is drawn: one by category id, the other by
 * tour icon joined with difficulty. Tour categories in the first table borrow the plain location
 * marker and differ in their icon alone, while the second combines a pair of pictures per icon
 * with a colour per grade. Both are built once, when the module loads, so the constants they read
 * must stand above them.
 */
import type { MapCategory, MapTourCategory } from 'common/components/MapboxMap/mapImages'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { lorventTheme } from 'common/theme/lorventTheme'
import type { ImageRequireSource } from 'react-native'
import type { TourDifficulty } from './ExploreContent'
import { markerColors } from './markerColors'

/**
 * Pictures alone; the colour comes in later, from the category or the grade.
 */
type MapMarker = Omit<MapCategory, 'color'>

export interface ExploreCategoryConfig extends MapCategory {
  /** Stands beside search suggestions. */
  icon: IconGlyphName
}

export interface ExploreTourCategoryConfig extends MapTourCategory {
  /**
   * Repeats the second half of the entry's key, so an entry taken by Object.values still tells its
   * grade.
   */
  difficulty: TourDifficulty
}

const location: MapMarker = {
  mapImage: require('./assets/marker-location.png'),
  selectedMapImage: require('./assets/marker-location-selected.png'),
}

/**
 * tourType spreads this entry, so a new colour or picture here also changes the tour categories of
 * the table below.
 */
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
/**
 * These keys end up in the keys of the tour table and as the `difficulty` of its entries, so they
 * must be spelled exactly as mapped tours spell their difficulty.
 */
const gradeColors = {
  'very-easy': tourVeryEasy,
  easy: tourEasy,
  intermediate: tourIntermediate,
  difficult: tourDifficult,
}
/** Sledge runs have no grade. */
const UNGRADED = '#7A4E9E'
/**
 * One arrow for the whole tour table, whatever the icon or colour of an entry.
 */
const arrowImage: ImageRequireSource = require('./assets/tour-arrow.png')

/** By the icon that tours carry. */
const tourMarkers = {
  hiking: {
    mapImage: require('./assets/marker-hiking.png'),
    selectedMapImage: require('./assets/marker-hiking-selected.png'),
  },
  biking: {
    mapImage: require('./assets/marker-biking.png'),
    selectedMapImage: require('./assets/marker-biking-selected.png'),
  },
  walking: {
    mapImage: require('./assets/marker-walking.png'),
    selectedMapImage: require('./assets/marker-walking-selected.png'),
  },
  'x-country-skiing-filled': {
    mapImage: require('./assets/marker-x-country-skiing-filled.png'),
    selectedMapImage: require('./assets/marker-x-country-skiing-filled-selected.png'),
  },
  'skiing-filled': {
    mapImage: require('./assets/marker-skiing-filled.png'),
    selectedMapImage: require('./assets/marker-skiing-filled-selected.png'),
  },
  'snowshoeing-filled': {
    mapImage: require('./assets/marker-snowshoeing-filled.png'),
    selectedMapImage: require('./assets/marker-snowshoeing-filled-selected.png'),
  },
  'sledding-filled': {
    mapImage: require('./assets/marker-sledding-filled.png'),
    selectedMapImage: require('./assets/marker-sledding-filled-selected.png'),
  },
} satisfies Record<string, MapMarker>

/**
 * Makes key and value pairs for Object.fromEntries: 'hiking' with gradeColors gives four, from
 * "hiking-very-easy" to "hiking-difficult". Object.entries widens the keys to string, hence the
 * cast back to TourDifficulty.
 */
const tours = (icon: keyof typeof tourMarkers, colors: Partial<Record<TourDifficulty, string>>) =>
  Object.entries(colors).map(([difficulty, color]): [string, ExploreTourCategoryConfig] => [
    `${icon}-${difficulty}`,
    { ...tourMarkers[icon], icon, difficulty: difficulty as TourDifficulty, color, arrowImage },
  ])

/**
 * Six icons with four grades make 24 entries; "biking-access-trail" and "sledding-filled-unknown"
 * bring them to 26. A lookup with another pair of icon and difficulty finds undefined, so a new
 * grade or icon needs its line here.
 */
export const BaseExploreTourCategoryConfig = Object.fromEntries([
  ...tours('hiking', gradeColors),
  ...tours('biking', { ...gradeColors, 'access-trail': tourAccessTrail }),
  ...tours('walking', gradeColors),
  ...tours('x-country-skiing-filled', gradeColors),
  ...tours('skiing-filled', gradeColors),
  ...tours('snowshoeing-filled', gradeColors),
  ...tours('sledding-filled', { unknown: UNGRADED }),
])
