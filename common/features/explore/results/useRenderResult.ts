/*
 * Builds the function that turns a result into a card, by handing the item and the current state
 * of the stores to the renderer in exploreConfig. The store values are read while the hook runs,
 * so an observer that calls it tracks them and renders again when one is replaced. The dependency
 * list must name whatever the callback uses, or cards would be drawn from old values.
 */
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { useCallback } from 'react'
import { useToggleFavorite } from '../favorites/useToggleFavorite'
import { type ExploreContentItem, isExploreContentTour } from '../records/ExploreContent'

/**
 * Draws a result as the edition wants it, with what holds for it right now. Another function comes back only when some
 * of that has changed. For observers.
 */
export function useRenderResult(openResult: (item: ExploreContentItem) => void, renderForCarousel = false) {
  const { contentStore, tableBookingStore, favoritesStore, filterStore } = useExploreContext().exploreStore
  const { exploreConfig, timeStore } = useGlobalContext()
  const toggleFavorite = useToggleFavorite()
  // The functions isOver and tourStatus are called below without the store in front of them, so
  // they must work without their this.
  const { contentStatus, contentDistance, isOver, tourStatus } = contentStore
  const { favoritesMap } = favoritesStore
  const { bookings } = tableBookingStore
  const { filterOnlyOrderNow } = filterStore
  const { referenceDateTime, dateToday } = timeStore

  // Dependencies are compared by identity. An openResult written inline by the caller is new on
  // each render and makes this callback new as well.
  return useCallback(
    (item: ExploreContentItem) =>
      exploreConfig.renderExploreSearchListItem({
        item,
        now: referenceDateTime,
        today: dateToday,
        status: contentStatus.get(item.id),
        distance: contentDistance?.get(item.id),
        isOver: isOver(item),
        tourStatus: isExploreContentTour(item) ? tourStatus(item) : undefined,
        tableBookings: bookings[item.id],
        filterOnlyOrderNow,
        favorite: item.id in favoritesMap,
        renderForCarousel,
        onPress: () => openResult(item),
        onFavorite: () => toggleFavorite(item.id),
      }),
    [
      exploreConfig,
      referenceDateTime,
      dateToday,
      contentStatus,
      contentDistance,
      isOver,
      tourStatus,
      bookings,
      filterOnlyOrderNow,
      favoritesMap,
      renderForCarousel,
      openResult,
      toggleFavorite,
    ],
  )
}
