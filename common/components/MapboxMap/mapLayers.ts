/*
 * Builds the lists of Mapbox layer descriptions for points, tour lines, tour centers, selected
 * features and areas. Each generator takes the category or tour config, writes filters from the
 * small test helpers, and hands them to a builder that adds id, type and style. Plain and selected
 * layers split the features by id, so a feature leaves the one group as it enters the other when
 * the selection changes. Within a list, order matters: Mapbox draws later layers over earlier
 * ones. No state is kept, so new config, sizes or selection needs a new call.
 */
import type { MapFilter, MapLayer } from 'common/platform/map/mapTypes'
import { hexToRgba } from 'common/theme/hexToRgba'
import type { Theme } from 'common/theme/Theme'
import {
  arrowImageKeyForId,
  type CategoriesConfig,
  idForDefaultCategory,
  type MapCategory,
  type MapTourCategory,
  mapImageKeyForId,
  mapImageKeyForTourFinish,
  mapImageKeyForTourStart,
  selectedMapImageKeyForId,
  type ToursConfig,
} from './mapImages'
import { featureTourTypeForExploreContentTour, type MapboxMapFeatureProperties } from './mapShapes'

// Every look has a layer of its own, whose filter admits the features that take it.

/** Of the markers that are not selected. */
export interface MarkerSizes {
  /**
   * Applies to the icons only; the circle under an icon keeps the opacity of its own style.
   */
  iconOpacity: number
  circleRadius: number
}

/**
 * Decides which features the plain layers leave out and the selected layers let in; both sides
 * must be given the same selection, or a marker is drawn twice or not at all.
 */
export interface MarkerSelection {
  /** Empty for none. */
  selectedFeature: string
  selectedCircleRadius: number
  selectedCircleColor: string
}

type Colors = Pick<Theme['colors'], 'black' | 'actionTextColor'>

/**
 * Base styles that the builders spread first and then override, so the radius of 8 in singlePoint
 * and the white and 20 in selectedPoint give way to the sizes and selection passed in. The entries
 * that need theme colors are functions.
 */
const MapboxMapLayerStyles = {
  iconStyle: { iconAllowOverlap: true, iconSize: 0.45 },
  iconColorStyle: { iconAllowOverlap: true, iconSize: 0.65 },
  singlePoint: { circleOpacity: 1, circleStrokeWidth: 0.8, circleStrokeOpacity: 0.08, circleRadius: 8 },
  selectedPoint: ({ black }: Colors) =>
    ({
      circleColor: '#ffffff',
      circleOpacity: 1,
      circleStrokeWidth: 0.8,
      circleStrokeColor: black,
      circleStrokeOpacity: 0.04,
      circleRadius: 20,
      circlePitchAlignment: 'map',
    }) as const,
  // An area often fills the whole screen, so its tint is faint; an opacity would fade its border too.
  polygon: ({ actionTextColor }: Colors) => ({
    fillColor: hexToRgba(actionTextColor, 0.1),
    fillOutlineColor: actionTextColor,
  }),
}

/**
 * Geometry tests keep a layer to its own kind of shape, because points and lines of a tour can
 * carry the same id and difficulty.
 */
const PointFilter: MapFilter = ['==', ['geometry-type'], 'Point']
const LineFilter: MapFilter = ['==', ['geometry-type'], 'LineString']

type Property = keyof MapboxMapFeatureProperties
/**
 * Mapbox reads a missing property as null. So is('tour') fails for a feature without the flag,
 * while isNot('tour') passes, and features need to set a flag only when it is true.
 */
const is = (property: Property, value: string | true = true): MapFilter => ['==', ['get', property], value]
const isNot = (property: Property, value: string | true = true): MapFilter => ['!=', ['get', property], value]
const all = (...tests: MapFilter[]): MapFilter => ['all', ...tests]

/**
 * Gives one test per configured key, to be spread into all(). A feature passes when its category
 * is missing or matches no key; with an empty config there are no tests, and every category counts
 * as unconfigured.
 */
const isUnconfigured = (config: CategoriesConfig) => Object.keys(config).map(key => isNot('category', key))

/**
 * A tour's center must match both grade and activity: an entry with icon "hiking" and difficulty
 * "easy" admits centers whose tourType is "hiking-easy". The feature's tourType has to be built by
 * the same function, or no layer takes it.
 */
const isCenterOf = (entry: MapTourCategory) => [
  is('difficulty', entry.difficulty),
  is('center'),
  is('tourType', featureTourTypeForExploreContentTour(entry)),
]

/**
 * Keeps the order of Object.entries. The key ends up in layer ids, which have to be unique within
 * a map style.
 */
const perEntry = <Entry>(config: Record<string, Entry>, layer: (key: string, entry: Entry) => MapLayer) =>
  Object.entries(config).map(([key, entry]) => layer(key, entry))

const line = (
  id: string,
  filter: MapFilter,
  lineColor: string,
  lineWidth: number,
  lineOpacity = 1,
): MapLayer => ({
  id,
  type: 'line',
  filter,
  style: { lineWidth, lineOpacity, lineColor },
})

/**
 * Fill and stroke share the category's color; the stroke stays a faint rim through the opacity of
 * 0.08 in the base style. The radius must follow the spread to replace the default.
 */
const circle = (id: string, filter: MapFilter, { color }: MapCategory, sizes: MarkerSizes): MapLayer => ({
  id,
  type: 'circle',
  filter,
  style: {
    ...MapboxMapLayerStyles.singlePoint,
    circlePitchAlignment: 'map',
    circleColor: color,
    circleStrokeColor: color,
    circleRadius: sizes.circleRadius,
  },
})

const icon = (id: string, filter: MapFilter, key: string, { iconOpacity }: MarkerSizes): MapLayer => ({
  id,
  type: 'symbol',
  filter,
  style: { ...MapboxMapLayerStyles.iconStyle, iconOpacity, iconImage: mapImageKeyForId(key) },
})

/**
 * One circle look serves every category, since its color comes from the selection and not from the
 * config.
 */
const selectedCircle = (
  id: string,
  filter: MapFilter,
  selection: MarkerSelection,
  colors: Colors,
): MapLayer => ({
  id,
  type: 'circle',
  filter,
  style: {
    ...MapboxMapLayerStyles.selectedPoint(colors),
    circleRadius: selection.selectedCircleRadius,
    circleColor: selection.selectedCircleColor,
  },
})

/**
 * Uses the larger icon size, 0.65 against 0.45 for plain markers, and takes no opacity from
 * MarkerSizes.
 */
const selectedIcon = (id: string, filter: MapFilter, key: string): MapLayer => ({
  id,
  type: 'symbol',
  filter,
  style: { ...MapboxMapLayerStyles.iconColorStyle, iconImage: selectedMapImageKeyForId(key) },
})

/** Lines tell only the grade of a tour: drawn again for every activity, they would add up to full opacity. */
const oneForEachLineLook = (config: ToursConfig): ToursConfig =>
  Object.fromEntries(
    Object.entries(config).filter(
      ([, { difficulty, color }], index, entries) =>
        index === entries.findIndex(([, other]) => other.difficulty === difficulty && other.color === color),
    ),
  )

/**
 * Draws all tours as thin, half-opaque lines and the selected one at full opacity with arrows on
 * top. An empty selectedId puts every tour with a real id among the half-opaque ones.
 */
export function generateTourLineMarkers(config: ToursConfig, selectedId: string): MapLayer[] {
  // If "hiking-easy" and "biking-easy" share grade and color, only the first key stays. With both,
  // the same line would be drawn twice at 0.5, which adds up to 0.75. The arrow image is also
  // looked up by the key that stays.
  const toursConfig = oneForEachLineLook(config)
  const other = (difficulty: string) => all(LineFilter, isNot('id', selectedId), is('difficulty', difficulty))
  const selected = (difficulty: string) => all(LineFilter, is('id', selectedId), is('difficulty', difficulty))
  // The white underline comes first so that it lies below: 6 wide under a colored line of 2, it
  // leaves an edge of 2 on either side.
  return [
    line('selected-underline', all(LineFilter, is('id', selectedId)), '#ffffff', 6),
    ...perEntry(toursConfig, (key, { difficulty, color }) =>
      line(`tour-line-${key}`, other(difficulty), color, 2, 0.5),
    ),
    ...perEntry(toursConfig, (key, { difficulty, color }) =>
      line(`selected-tour-line-${key}`, selected(difficulty), color, 2),
    ),
    ...perEntry(toursConfig, (key, { difficulty }) => ({
      id: `tour-line-arrows-${key}`,
      type: 'symbol',
      filter: selected(difficulty),
      style: {
        iconSize: 0.8,
        iconOpacity: 1,
        iconImage: arrowImageKeyForId(key),
        symbolPlacement: 'line',
        symbolSpacing: 70,
      },
    })),
  ]
}

export function generatePointMarkers(
  defaultCategory: MapCategory,
  categoriesConfig: CategoriesConfig,
  sizes: MarkerSizes,
  { selectedFeature }: MarkerSelection,
): MapLayer[] {
  // Shared by all layers below: a point, not selected, not part of a tour. The category tests then
  // split these features, so each gets either the default look or that of its own category.
  const place = [PointFilter, isNot('id', selectedFeature), isNot('tour')]
  const unconfigured = all(...place, ...isUnconfigured(categoriesConfig))
  const ofCategory = (key: string) => all(...place, is('category', key))
  // Circles are listed before icons, so a neighbor's circle cannot cover an icon.
  return [
    circle('default-point', unconfigured, defaultCategory, sizes),
    icon('default-icon', unconfigured, idForDefaultCategory, sizes),
    ...perEntry(categoriesConfig, (key, entry) => circle(`point-${key}`, ofCategory(key), entry, sizes)),
    ...perEntry(categoriesConfig, key => icon(`icons-${key}`, ofCategory(key), key, sizes)),
  ]
}

export function generateTourPointMarkers(
  toursConfig: ToursConfig,
  sizes: MarkerSizes,
  { selectedFeature }: MarkerSelection,
): MapLayer[] {
  // Tours are marked by their center alone, and not at all where the features carry
  // onlyToursVisible.
  const center = (entry: MapTourCategory) =>
    all(
      PointFilter,
      isNot('id', selectedFeature),
      is('tour'),
      isNot('onlyToursVisible'),
      ...isCenterOf(entry),
    )
  return [
    ...perEntry(toursConfig, (key, entry) => circle(`tour-point-${key}`, center(entry), entry, sizes)),
    ...perEntry(toursConfig, (key, entry) => icon(`tour-icons-${key}`, center(entry), key, sizes)),
  ]
}

export function generateSelectedPointMarkers(
  categoriesConfig: CategoriesConfig,
  selection: MarkerSelection,
  colors: Colors,
): MapLayer[] {
  // The mirror of the plain point filter: the same tests with the id test turned round. An empty
  // selection matches no feature with a real id.
  const place = [PointFilter, is('id', selection.selectedFeature), isNot('tour')]
  return [
    selectedCircle('selected-point', all(...place), selection, colors),
    ...perEntry(categoriesConfig, key =>
      selectedIcon(`selected-icon-${key}`, all(...place, is('category', key)), key),
    ),
    selectedIcon(
      'default-selected-icon',
      all(...place, ...isUnconfigured(categoriesConfig)),
      idForDefaultCategory,
    ),
  ]
}

export function generateTourSelectedPointMarkers(
  toursConfig: ToursConfig,
  selection: MarkerSelection,
  colors: Colors,
): MapLayer[] {
  const tour = [PointFilter, is('id', selection.selectedFeature), is('tour')]
  // The circle asks for the center, because the start and finish points carry the tour's id too
  // and would otherwise get a circle of their own.
  return [
    selectedCircle('tour-selected-point', all(...tour, is('center')), selection, colors),
    ...perEntry(toursConfig, (key, entry) =>
      selectedIcon(`tour-selected-icon-${key}`, all(...tour, ...isCenterOf(entry)), key),
    ),
    ...generateTourEndMarkers(selection.selectedFeature),
  ]
}

export function generateTourEndMarkers(tourId: string): MapLayer[] {
  // A point flagged as both start and end passes both filters and gets both icons, the finish over
  // the start.
  const marker = (id: string, end: 'start' | 'end', iconImage: string): MapLayer => ({
    id,
    type: 'symbol',
    filter: all(PointFilter, is('id', tourId), is('tour'), is(end)),
    style: { iconAllowOverlap: true, iconSize: 0.8, iconImage },
  })
  return [
    marker('tour-selected-start', 'start', mapImageKeyForTourStart),
    marker('tour-selected-finish', 'end', mapImageKeyForTourFinish),
  ]
}

/**
 * Has no filter, so it fills every polygon of the source it is used with. The id includes
 * polygonId to let several areas share a map.
 */
export const generatePolygonArea = (polygonId: string, colors: Colors): MapLayer[] => [
  { id: `polygon-${polygonId}`, type: 'fill', style: MapboxMapLayerStyles.polygon(colors) },
]
