/*
 * Draws the search card of a webcam, using its url as the card's one picture and listing its
 * elevation and activities as tags.
 */
import { formatNumber } from 'common/base/numberFormat'
import { BaseSearchResult, type SearchResultProps } from './BaseSearchResult'
import { StatTags, type Tag } from './tags'

interface WebcamResultProps extends Omit<SearchResultProps, 'images' | 'category'> {
  url: string
  /** Metres. */
  elevation?: number
  activities?: Tag[]
}

export function WebcamResult({ url, elevation, activities = [], ...card }: WebcamResultProps) {
  // An elevation of 0 gives no tag, just like a missing one. The height comes first, and StatTags
  // shows two by default, so beside a height only the first activity appears.
  const height: Tag[] = elevation ? [{ text: `${formatNumber(elevation)}m`, icon: 'mountains' }] : []
  return (
    // The same word in all of the app's languages.
    <BaseSearchResult {...card} images={[{ url }]} category="Webcam">
      <StatTags tags={[...height, ...activities]} />
    </BaseSearchResult>
  )
}
