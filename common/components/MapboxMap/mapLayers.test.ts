/*
 * Checks the generated layers against the style specification itself, without a map. The layers
 * are built once with 'chosen' as the selected id; the table then runs their filters on sample
 * features and compares the ids of the layers that accept them. The last test validates the whole
 * set, with the polygon layers added, as a map style.
 */
import { featureFilter, type StyleSpecification, validateStyleMin } from '@maplibre/maplibre-gl-style-spec'
import { toStyleLayer } from 'common/platform/map/toStyleLayer'
import * as build from './mapLayers'
import { EMPTY_FEATURE_COLLECTION } from './mapShapes'

const colors = { black: '#000000', actionTextColor: '#0B6E87' }
const look = { color: '#112233', mapImage: 1, selectedMapImage: 2 }
const categories = { restaurant: look }
const tours = { hike: { ...look, icon: 'hiking', difficulty: 'easy', arrowImage: 3 } }
const sizes = { iconOpacity: 1, circleRadius: 8 }
const selection = { selectedFeature: 'chosen', selectedCircleRadius: 20, selectedCircleColor: 'white' }
/**
 * Built in the order in which MapboxMapMarkers draws them; the expected ids in the table follow
 * it.
 */
const layers = [
  ...build.generateTourLineMarkers(tours, 'chosen'),
  ...build.generatePointMarkers(look, categories, sizes, selection),
  ...build.generateTourPointMarkers(tours, sizes, selection),
  ...build.generateSelectedPointMarkers(categories, selection, colors),
  ...build.generateTourSelectedPointMarkers(tours, selection, colors),
]

/**
 * tourType joins the icon and the difficulty of the configured tour, so 'biking-easy' finds no
 * layer here.
 */
const center = { tour: true, center: true, difficulty: 'easy', tourType: 'hiking-easy' }

test.each([
  ['Point', { id: 'other', category: 'restaurant' }, 'point-restaurant icons-restaurant'],
  ['Point', { id: 'other', category: 'place' }, 'default-point default-icon'],
  ['Point', { id: 'chosen', category: 'restaurant' }, 'selected-point selected-icon-restaurant'],
  ['Point', { id: 'chosen', category: 'place' }, 'selected-point default-selected-icon'],
  ['LineString', { id: 'other', difficulty: 'easy' }, 'tour-line-hike'],
  [
    'LineString',
    { id: 'chosen', difficulty: 'easy' },
    'selected-underline selected-tour-line-hike tour-line-arrows-hike',
  ],
  ['Point', { id: 'other', ...center }, 'tour-point-hike tour-icons-hike'],
  ['Point', { id: 'other', ...center, onlyToursVisible: true }, ''],
  ['Point', { id: 'other', ...center, tourType: 'biking-easy' }, ''],
  [
    'Point',
    { id: 'chosen', ...center, onlyToursVisible: true },
    'tour-selected-point tour-selected-icon-hike',
  ],
  ['Point', { id: 'other', tour: true, start: true }, ''],
  ['Point', { id: 'chosen', tour: true, start: true }, 'tour-selected-start'],
  ['Point', { id: 'chosen', tour: true, end: true }, 'tour-selected-finish'],
] as const)('a %s with %j is drawn by "%s"', (type, properties, ids) => {
  // A filter is evaluated for a zoom and a geometry type as well as the properties. 'place' is no
  // configured category, so it falls through to the default layers.
  const drawing = layers.filter(({ filter }) =>
    featureFilter(filter as never).filter({ zoom: 12 }, { type, properties }),
  )
  expect(drawing.map(({ id }) => id).join(' ')).toBe(ids)
})

test('activities of one grade share their lines', () => {
  // ride differs from hike in key and icon but not in difficulty, and must add no line layers.
  const ids = build
    .generateTourLineMarkers({ ...tours, ride: { ...tours.hike, icon: 'biking' } }, '')
    .map(({ id }) => id)
  expect(ids).toEqual(build.generateTourLineMarkers(tours, '').map(({ id }) => id))
})

test('every layer is one that a map style may hold', () => {
  const style = {
    version: 8,
    sources: { shape: { type: 'geojson', data: EMPTY_FEATURE_COLLECTION } },
    layers: [...layers, ...build.generatePolygonArea('area', colors)].map(layer =>
      toStyleLayer(layer, 'shape'),
    ),
  }
  // The validator returns a list of errors, so an empty list means that the style is valid.
  expect(validateStyleMin(style as StyleSpecification)).toEqual([])
})
