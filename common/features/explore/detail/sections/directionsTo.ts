import { getValidatedExploreLocationObject } from 'common/base/guards'
import { openMapDirectionsLink } from 'common/core/navigation/outsideLinks'
import type { ExploreContentItem } from '../../records/ExploreContent'

/** The press of a row that names a place; none where nobody knows its position. */
export function directionsTo({ location }: ExploreContentItem) {
  const { lat, lon, isValidLocation } = getValidatedExploreLocationObject(location)
  return isValidLocation ? () => openMapDirectionsLink(lat, lon) : undefined
}
