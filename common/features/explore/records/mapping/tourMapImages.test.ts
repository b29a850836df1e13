/*
 * Checks the addresses that the map picture functions build, by taking the route, the markers and
 * the size back out of the finished text. No picture is fetched.
 */
import {
  exploreMapImageFromCoordinatesAndDifficulty,
  mapImageFromCoordinatesAndDifficulty,
} from './tourMapImages'

// Fractional widths show that sizes are rounded up to whole pixels.
jest.mock('common/theme/screenMetrics', () => ({ screenWidth: 393.3, contentWidth: 361.3 }))

const line = [
  [9.8, 46.5],
  [9.9, 46.4],
]
const sizeOf = (address?: string | null) => address?.match(/\/auto\/(.+)@2x\?/)?.[1]
/**
 * Commas inside the route are percent-encoded, so the first "),” ends the overlay.
 */
const routeOf = (address: string) =>
  JSON.parse(decodeURIComponent(address.match(/geojson\((.*?)\),/)?.[1] ?? ''))

test('the address carries the route in the colour of its difficulty, with its two ends marked', () => {
  const address = mapImageFromCoordinatesAndDifficulty(line, 'easy', 10.1, 20)

  expect(sizeOf(address)).toBe('11x20')
  expect(address).toMatch(/start-marker-2\.png\(9\.8,46\.5\),url-.*finish-marker-2\.png\(9\.9,46\.4\)\/auto/)
  expect(routeOf(address).features).toEqual([
    {
      type: 'Feature',
      geometry: { type: 'LineString', coordinates: line },
      id: '',
      properties: { difficulty: 'easy', stroke: expect.stringMatching(/^#/), 'stroke-width': 3 },
    },
  ])
  // This difficulty has no colour, and JSON drops a stroke that is undefined, so the key is
  // missing altogether.
  expect(routeOf(mapImageFromCoordinatesAndDifficulty(line, 'unknown', 1, 1)).features[0].properties).toEqual(
    {
      difficulty: 'unknown',
      'stroke-width': 3,
    },
  )
})

test('pictures are narrower where the tour has some of its own, and none is drawn without a route', () => {
  const sizes = (hasOwnImages: boolean) => {
    const images = exploreMapImageFromCoordinatesAndDifficulty(line, 'easy', hasOwnImages)
    return [images?.thumbnail, images?.medium, images?.image].map(sizeOf)
  }

  // 361.3 becomes 362, 393.3 becomes 394, and twice 393.3 is 786.6, hence 787.
  expect(sizes(false)).toEqual(['362x203', '394x254', '787x508'])
  // 361.3 - 24 = 337.3 becomes 338, and 0.75 * 393.3 = 294.975 becomes 295; the large picture
  // keeps its width.
  expect(sizes(true)).toEqual(['338x203', '295x254', '787x508'])
  expect(exploreMapImageFromCoordinatesAndDifficulty([], 'easy', false)).toBeUndefined()
})
