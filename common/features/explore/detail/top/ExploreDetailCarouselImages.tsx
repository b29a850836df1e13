/*
 * Feeds an item's pictures to the full-screen carousel, which gets an empty list as long as there
 * is no item.
 */
import { FullScreenImageCarouselWithGallery } from 'common/components/images/FullScreenImageCarouselWithGallery'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { type ExploreContentItem, isExploreContentTour } from '../../records/ExploreContent'
import { EXPLORE_POI_DETAIL_IMAGE_HEIGHT } from '../../records/exploreImageSizes'

/** The first picture of a tour shows its route, and leads to the map. */
export function ExploreDetailCarouselImages({ item }: { item?: ExploreContentItem }) {
  // Undefined for anything but a tour, so the first picture of other items gets no press from
  // here.
  const openTourMap =
    item && isExploreContentTour(item)
      ? () => navigateToExploreScreen('ExploreTourMap', { id: item.id })
      : undefined
  // A picture that lacks one of its sizes stays in the list with an empty string, so positions do
  // not shift.
  return (
    <FullScreenImageCarouselWithGallery
      imageHeight={EXPLORE_POI_DETAIL_IMAGE_HEIGHT}
      images={(item?.images ?? []).map(({ medium, image, title, author }, position) => ({
        medium: medium ?? '',
        image: image ?? '',
        title,
        author,
        onPress: position === 0 ? openTourMap : undefined,
      }))}
    />
  )
}
