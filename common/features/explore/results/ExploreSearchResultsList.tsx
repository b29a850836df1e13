/*
 * Connects the stores with the memoized list of results. The list component itself reads the
 * filtered results and passes them on with a renderer, while header and empty state read the
 * stores on their own, so that a change there need not redraw the cards. A press on a card leads
 * either to table booking or to the record's details.
 */
import { ContentContainer } from 'common/components/layout'
import { TOTAL_FILTER_BAR_HEADER_HEIGHT } from 'common/components/StandardContentScreen/StandardContentScreenWithFilterBarWrapper'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { trackEventsForExploreDetailView } from 'common/features/analytics/exploreTracking'
import { contentWidth } from 'common/theme/screenMetrics'
import { Body } from 'common/theme/typography'
import { observer } from 'mobx-react-lite'
import { useCallback, useDeferredValue } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { NoFavorites } from '../favorites/NoFavorites'
import type { ExploreContentItem } from '../records/ExploreContent'
import { ExploreSearchResultsFeature } from '../searchTerms/ExploreSearchResultsFeature'
import { AwaitedResults } from './AwaitedResults'
import { FLOATING_MAP_BUTTON_HEIGHT } from './FloatingMapButton'
import { MemoizedResultFlatList } from './MemoizedResultFlatList'
import { noResultsText } from './noResultsText'
import { openRecord } from './openRecord'
import { useRenderResult } from './useRenderResult'

export const ExploreSearchResultsList = observer(function ExploreSearchResultsList({
  scrollY,
}: {
  /**
   * Owned by the screen around the list; it is only passed on here.
   */
  scrollY: SharedValue<number>
}) {
  const { exploreStore } = useExploreContext()
  const { tableBookingStore } = exploreStore

  /** A restaurant that has a free table leads to the table. */
  const openResult = useCallback(
    (item: ExploreContentItem) => {
      // Read at the time of the press and not during render. The callback therefore stays the same
      // when bookings arrive, yet sees the latest ones.
      const { bookings, config } = tableBookingStore
      // Bookings are looked up by the record's id, and the settings of the table search go along
      // to the booking screen. This way out skips the tracking of the detail view.
      if (bookings[item.id]) return navigateToExploreScreen('ExploreTableBooking', { id: item.id, ...config })
      openRecord(item)
      trackEventsForExploreDetailView(item)
    },
    [tableBookingStore],
  )

  // Dozens of cards may stand: they are drawn anew in slices, or not at all when the list goes first.
  const items = useDeferredValue(exploreStore.filteredSearchResults)
  // Deferred like the items, so that a new renderer does not force all cards to be drawn at once.
  // Header and empty state are passed as components from this module, which never change and so
  // leave the memoized list at rest.
  const renderItem = useDeferredValue(useRenderResult(openResult))
  return (
    <MemoizedResultFlatList
      items={items}
      renderItem={renderItem}
      scrollY={scrollY}
      topInset={TOTAL_FILTER_BAR_HEADER_HEIGHT}
      bottomInset={FLOATING_MAP_BUTTON_HEIGHT}
      Header={ExploreSearchResultsHeader}
      EmptyState={ExploreSearchResultsEmptyComponent}
    />
  )
})

/**
 * Stands above the cards, and above the empty state as well.
 */
const ExploreSearchResultsHeader = observer(function ExploreSearchResultsHeader() {
  const { awaitsResults, filteredSearchResults, filterStore } = useExploreContext().exploreStore
  // Tells that favourites are still on their way while some already show. With no results the
  // empty state says so instead; without the check of the length the spinner would appear twice.
  const lacksFavorites = filterStore.filterOnlyFavorites && awaitsResults && filteredSearchResults.length > 0
  return (
    <>
      <ExploreSearchResultsFeature />
      {lacksFavorites && (
        <ContentContainer marginBottom="std">
          <AwaitedResults />
        </ContentContainer>
      )}
    </>
  )
})

/**
 * The order of the checks matters: having no favourites comes first, then results that are still
 * awaited, and only then the message that nothing was found.
 */
const ExploreSearchResultsEmptyComponent = observer(function ExploreSearchResultsEmptyComponent() {
  const { exploreStore } = useExploreContext()
  if (exploreStore.hasNoFavorites) return <NoFavorites />
  if (exploreStore.awaitsResults) {
    return (
      <ContentContainer>
        <AwaitedResults />
      </ContentContainer>
    )
  }
  // The text depends on the table search, as it may be the reason why nothing is left.
  return (
    <Body.semi color="gray5" textAlign="center" style={{ width: contentWidth, alignSelf: 'center' }}>
      {noResultsText(exploreStore.tableBookingStore)}
    </Body.semi>
  )
})
