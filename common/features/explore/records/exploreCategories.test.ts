/*
 * Checks the bundled content against the table of tour markers: each tour in the snapshot, once
 * mapped, must have a feature type that some entry of the table has too. One function makes the
 * type from a mapped tour and from a table entry, so the two sides compare directly.
 */
import { featureTourTypeForExploreContentTour } from 'common/components/MapboxMap/mapShapes'
import { ContentSnapshot } from 'content/contentSnapshot'
import { isExploreContentTour } from './ExploreContent'
import { BaseExploreTourCategoryConfig } from './exploreCategories'
import { localizeAndMapExploreContent } from './mapping/localizeAndMapExploreContent'

test('every tour of the destination has a marker on the maps', async () => {
  const records = [...new ContentSnapshot('https://images.example').records()]
  const tours = records.filter(({ __typename }) => __typename === 'ExploreContentTour')
  const { content } = await localizeAndMapExploreContent(tours, 'en')
  const drawn = Object.values(BaseExploreTourCategoryConfig).map(featureTourTypeForExploreContentTour)

  const wanted = [...content.values()].filter(isExploreContentTour).map(featureTourTypeForExploreContentTour)
  // Without tours, or with a single type, the next check would pass and prove little.
  expect(new Set(wanted).size).toBeGreaterThan(1)
  expect(wanted.filter(type => !drawn.includes(type))).toEqual([])
})
