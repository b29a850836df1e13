import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { useToggleFavorite } from '../favorites/useToggleFavorite'
import type { ExploreContentItem } from '../records/ExploreContent'

/** Draws a result as the edition wants it, with what holds for it when it is drawn. For observers. */
export function useRenderResult(openResult: (item: ExploreContentItem) => void, renderForCarousel = false) {
  const { contentStore, tableBookingStore, favoritesStore, filterStore } = useExploreContext().exploreStore
  const { exploreConfig, timeStore } = useGlobalContext()
  const toggleFavorite = useToggleFavorite()
  // Read here, and not for each card, they are worked out once for all.
  const { contentStatus, contentDistance } = contentStore
  const { favoritesMap } = favoritesStore

  return (item: ExploreContentItem) =>
    exploreConfig.renderExploreSearchListItem({
      item,
      now: timeStore.referenceDateTime,
      today: timeStore.dateToday,
      status: contentStatus.get(item.id),
      distance: contentDistance?.get(item.id),
      tableBookings: tableBookingStore.bookings[item.id],
      filterOnlyOrderNow: filterStore.filterOnlyOrderNow,
      favorite: item.id in favoritesMap,
      renderForCarousel,
      onPress: () => openResult(item),
      onFavorite: () => toggleFavorite(item.id),
    })
}
