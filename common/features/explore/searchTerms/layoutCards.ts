import { readableTitle } from 'common/base/texts'
import { sanityImageUrlForWidth } from 'common/components/images/sanityImages'
import { formatDistance } from 'common/components/Search/formatDistance'
import { navigateToExploreScreen, navigateToUrl } from 'common/core/navigation/NavigationService'
import { contentWidth } from 'common/theme/screenMetrics'
import type { ExploreContentItem, ExploreImage } from '../records/ExploreContent'
import { categoryName } from '../records/placeTexts'
import {
  handleSearchTermFeatureDeeplink,
  isSearchTermFeatureWithLayoutDeeplink,
  type SearchTermFeatureLayout,
} from './searchTermFeatures'

type Records = { get(id: string): ExploreContentItem | undefined }

const NEAR_ME_CARDS = 6

function cardOf(record: ExploreContentItem, size: keyof ExploreImage, onPress: () => void) {
  return {
    image: record.images?.[0]?.[size] ?? '',
    headline: readableTitle(record.title),
    category: categoryName(record),
    text: record.description ?? '',
    onPress,
  }
}

/** A card for each entry of the layout; the place of an entry whose record is missing stays empty. */
export const layoutPlaces = ({ content }: SearchTermFeatureLayout, records: Records) =>
  (content ?? []).map(({ id, type }) => {
    const record = records.get(id)
    return record && cardOf(record, 'thumbnail', () => handleSearchTermFeatureDeeplink(type, id))
  })

export const layoutCards = (layout: SearchTermFeatureLayout, records: Records) =>
  layoutPlaces(layout, records).filter(card => card !== undefined)

/** The picture of a full-width layout and where it leads: to its link, or else to its first entry. */
export function fullWidthCard(layout: SearchTermFeatureLayout, records: Records) {
  if (isSearchTermFeatureWithLayoutDeeplink(layout)) {
    const { image, deepLinkUrl } = layout
    return {
      image: sanityImageUrlForWidth(image, contentWidth),
      onPress: () => deepLinkUrl && navigateToUrl(deepLinkUrl),
    }
  }
  const [entry] = layout.content ?? []
  if (!entry) return undefined
  return {
    image: records.get(entry.id)?.images?.[0]?.medium ?? '',
    onPress: () => handleSearchTermFeatureDeeplink(entry.type, entry.id),
  }
}

/** The results that lie nearest to the guest; those without a distance are near to nobody. */
export function nearMeCards(
  results: ExploreContentItem[] | null,
  distances: { get(id: string): number | undefined } | null,
) {
  return (results ?? [])
    .flatMap(record => {
      const distance = distances?.get(record.id)
      return distance === undefined ? [] : [{ record, distance }]
    })
    .sort((a, b) => a.distance - b.distance)
    .slice(0, NEAR_ME_CARDS)
    .map(({ record, distance }) => {
      const card = cardOf(record, 'image', () =>
        navigateToExploreScreen('ExplorePOIDetail', { id: record.id }),
      )
      return { ...card, category: `${card.category} · ${formatDistance(distance)}` }
    })
}
