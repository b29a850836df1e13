/*
 * Holds the built style against MapLibre's own specification, expecting no errors.
 */
import { validateStyleMin } from '@maplibre/maplibre-gl-style-spec'
import { mapStyle } from './mapStyle'

test('the map accepts the style', () => {
  expect(validateStyleMin(mapStyle('http://localhost'))).toEqual([])
})
