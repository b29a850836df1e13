/*
 * Checks the order and the properties of the features built from a mixed list, from tours alone
 * and from a tour with an unknown point. The fixtures hold just the fields that the builder reads,
 * hence the casts.
 */
import type { ExploreContentItem } from '../records/ExploreContent'
import { tourFeaturesFromResultSet } from './tourFeatures'

/**
 * An empty center stands for a middle that is not known; start and end are always filled.
 */
const tour = (id: string, center = [9.9, 46.5]) =>
  ({
    id,
    contentType: 'tour',
    icon: 'hiking',
    difficulty: 'easy',
    feature: {
      line: { type: 'Feature', id, properties: { id } },
      center,
      start: [9.8, 46.5],
      end: [10, 46.5],
    },
  }) as unknown as ExploreContentItem
const place = { id: 'place', contentType: 'poi' } as ExploreContentItem

test('lines come first, then middles, starts and ends', () => {
  const features = tourFeaturesFromResultSet([tour('a'), place, tour('b')])

  // Two tours give eight features in four pairs, so index 2 is the middle of a and index 7 the end
  // of b. The place adds none, but makes onlyToursVisible false.
  expect(features.map(({ id }) => id)).toEqual(['a', 'b', 'a', 'b', 'a', 'b', 'a', 'b'])
  expect(features[2]?.properties).toEqual({
    id: 'a',
    tour: true,
    difficulty: 'easy',
    center: true,
    onlyToursVisible: false,
    tourType: 'hiking-easy',
  })
  expect(features[7]?.properties).toEqual({ id: 'b', tour: true, difficulty: 'easy', end: true })
})

test('among nothing but tours the middles say so; a point that is not known is not drawn', () => {
  const features = tourFeaturesFromResultSet([tour('a'), tour('b', [])])

  // Two lines come first, then the one known middle. The spread array stands for two starts and
  // two ends, which lack the property.
  expect(features.map(({ properties }) => properties.onlyToursVisible)).toEqual([
    undefined,
    undefined,
    true,
    ...Array(4),
  ])
})
