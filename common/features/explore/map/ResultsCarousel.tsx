/*
 * Shows the results as a row of cards over the map and keeps the card in front in step with the
 * store's selected index. A swipe reports an index, which selects the result; a marker press comes
 * in through the handle and scrolls the list. When the results change under the guest, an effect
 * looks for the card that was in front and moves index and list to its new place. That works only
 * because the last card is remembered as a record and not as a position.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { SnappingCarousel } from 'common/components/carousels/SnappingCarousel'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeSpaceSize } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef } from 'react'
import { type FlatList, View } from 'react-native'
import { NoFavorites } from '../favorites/NoFavorites'
import type { ExploreContentItem } from '../records/ExploreContent'
import { isExploreContentEventSpecificOccurrence } from '../records/eventOccurrences'
import { AwaitedResults } from '../results/AwaitedResults'
import { SEARCH_RESULT_CAROUSEL_WIDTH } from '../results/cards/searchResultSizes'
import { noResultsText } from '../results/noResultsText'
import { openRecord } from '../results/openRecord'
import { isSameRow } from '../results/ResultList'
import { useRenderResult } from '../results/useRenderResult'
import { useCardSelection } from './useCardSelection'

/**
 * What the map may ask of the carousel: a marker press scrolls here, and the selection follows
 * from the card in front.
 */
export interface ResultsCarouselHandle {
  /** Does nothing for an id that is not among the results. */
  bringCard(id: string): void
}

export const ResultsCarousel = observer(function ResultsCarousel({
  ref,
}: {
  ref: Ref<ResultsCarouselHandle>
}) {
  const { exploreStore } = useExploreContext()
  const renderResult = useRenderResult(openRecord, true)
  const list = useRef<FlatList<ExploreContentItem>>(null)
  // Every report of a card in front passes through useCardSelection, which also has to hear of a
  // scroll started from code.
  const { headFor, onCardInFront } = useCardSelection(useCardInFront(list))

  // Built anew with each render, while results and list are read at the call, so a handle taken
  // earlier still searches the present results.
  useImperativeHandle(ref, () => ({
    bringCard(id) {
      // Cards for several days of one event share an id; the first of them is brought.
      const index = exploreStore.filteredSearchResults.findIndex(result => result.id === id)
      if (index < 0) return
      // Announced before the scroll starts, so that the goal is known when the first cards pass
      // by.
      headFor(index)
      list.current?.scrollToIndex({ index, animated: true })
    },
  }))

  return (
    <SnappingCarousel
      flatListRef={list}
      items={exploreStore.filteredSearchResults}
      renderItem={renderResult}
      itemWidth={SEARCH_RESULT_CAROUSEL_WIDTH}
      itemSpacing="xSmall"
      leftSpacing={1.5 * useThemeSpaceSize('xSmall')}
      hideSelectedIndicator
      onSelectedChanged={onCardInFront}
      ListEmptyComponent={<ExploreSearchResultsMapEmptyComponent />}
    />
  )
})

/** Records are read anew, and an event has a card for each of its days. */
const isSameCard = (old: ExploreContentItem, next?: ExploreContentItem) =>
  old.id === next?.id && (!isExploreContentEventSpecificOccurrence(old) || isSameRow(old, next))

/**
 * Gives what selects a card. The guest may look at one while events end, or while a new position changes the order: it
 * stays in front, and the map stays where the guest has moved it. For observers.
 */
function useCardInFront(list: RefObject<FlatList<ExploreContentItem> | null>) {
  const { exploreStore } = useExploreContext()
  const results = exploreStore.filteredSearchResults
  const inFront = useRef<ExploreContentItem>(undefined)

  // Runs when the results change. If a new order moves the card from index 4 to 2, the index
  // becomes 2 and the list jumps there without animation. If the card is gone, the one now at
  // index 4 is remembered, or with only four results left the last one, at 3.
  useEffect(() => {
    const index = exploreStore.selectedCarouselIdx
    const card = inFront.current
    // Nothing to do before a first card was in front, or while the card still has its place.
    if (!card || isSameCard(card, results[index])) return
    const newIndex = results.findIndex(result => isSameCard(card, result))
    if (newIndex >= 0) {
      // Set directly and not through setSelectedCarouselIdx: the card is the same, so the map is
      // to stay where it is.
      exploreStore.selectedCarouselIdx = newIndex
      list.current?.scrollToIndex({ index: newIndex, animated: false })
    } else {
      // It is gone, and the one in its place, or the last one, has come to the front.
      inFront.current = results[index] ?? results.at(-1)
    }
  }, [results, exploreStore, list])

  return (index: number) => {
    const result = exploreStore.filteredSearchResults[index]
    // After such a jump the list may report the same card at its new index. Only the number is
    // taken over then; another card takes the full way through the setter.
    if (inFront.current && isSameCard(inFront.current, result)) exploreStore.selectedCarouselIdx = index
    else exploreStore.setSelectedCarouselIdx(index)
    // Remembered last, as the comparison above needs the former card.
    inFront.current = result
  }
}

/**
 * The white box shared by the loading indicator and the empty message.
 */
const Card = styled(View)(
  { alignItems: 'center', justifyContent: 'center' },
  applyTheme({ backgroundColor: 'white', borderRadius: 'semi', shadow: 'xSmall', padding: 'small' }),
)

export const ExploreSearchMapResultsLoadingIndicator = () => (
  <Card style={{ alignSelf: 'center', marginTop: 12 }}>
    <Spinner color="black" />
  </Card>
)

const ExploreSearchResultsMapEmptyComponent = observer(function ExploreSearchResultsMapEmptyComponent() {
  // The cases are tried in order: missing favourites first, then results still awaited, and only
  // then the text for a search without results.
  const { exploreStore } = useExploreContext()
  return (
    <Card
      style={{ width: SEARCH_RESULT_CAROUSEL_WIDTH, minHeight: 108, marginHorizontal: 6, marginVertical: 12 }}
    >
      {exploreStore.hasNoFavorites ? (
        <NoFavorites />
      ) : exploreStore.awaitsResults ? (
        <AwaitedResults />
      ) : (
        <Body.std textAlign="center">{noResultsText(exploreStore.tableBookingStore)}</Body.std>
      )}
    </Card>
  )
})
