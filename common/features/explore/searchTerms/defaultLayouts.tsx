/*
 * Default components for the kinds of search-term layout. Each turns its layout into card data
 * with the helpers from `layoutCards` and hands the result to the shared feed cards. Apart from
 * the near-me carousel, which works on the search results, they look up the layout's entries in
 * the content store. They are observers, so they redraw when the records they read change.
 */
import { CategoryButton } from 'common/components/carousels/CategoryButton'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ContentContainer } from 'common/components/layout'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { CarouselCard } from '../feed/cards/CarouselCard'
import { CarouselSection } from '../feed/cards/CarouselSection'
import { FullWidthCard } from '../feed/cards/FullWidthCard'
import { TwoByTwoGrid } from '../feed/cards/TwoByTwoCard'
import { fullWidthCard, layoutCards, layoutPlaces, nearMeCards } from './layoutCards'
import type { SearchTermFeatureLayout } from './searchTermFeatures'

interface LayoutProps {
  layout: SearchTermFeatureLayout
}

const useRecords = () => useExploreContext().exploreContentStore.content

/**
 * Tests the first place because `fullWidthCard` takes picture and target from the first entry. The
 * drawing itself is the same as for a deep link.
 */
export const ExploreSearchResultsFeatureFullWidthCard = observer(({ layout }: LayoutProps) => {
  const records = useRecords()
  return (
    layoutPlaces(layout, records)[0] && <ExploreSearchResultsFeatureFullWidthCardDeepLink layout={layout} />
  )
})

export const ExploreSearchResultsFeatureFullWidthCardDeepLink = observer(({ layout }: LayoutProps) => {
  // `useRecords` is a hook and therefore runs before the early return. The card is undefined for a
  // layout that has neither a deep link nor an entry.
  const card = fullWidthCard(layout, useRecords())
  if (!card) return null
  return (
    <ContentContainer>
      <FullWidthCard {...card} headline={layout.title ?? ''} text={layout.description ?? ''} />
    </ContentContainer>
  )
})

export const ExploreSearchResultsFeatureLargeCarousel = observer(({ layout }: LayoutProps) => (
  <LargeCarousel layout={layout} cards={layoutCards(layout, useRecords())} />
))

export const ExploreSearchResultsFeatureLargeCarouselNearMe = observer(({ layout }: LayoutProps) => {
  // The cards come from the search results and their distances, not from `layout.content`; the
  // layout is passed on as the section.
  const { searchResults, contentStore } = useExploreContext().exploreStore
  return <LargeCarousel layout={layout} cards={nearMeCards(searchResults, contentStore.contentDistance)} />
})

/**
 * Gets finished cards, so the observable reads stay in the observers that call it.
 */
function LargeCarousel({ layout, cards }: LayoutProps & { cards: ReturnType<typeof layoutCards> }) {
  const isDarkTheme = useIsDarkTheme()
  return (
    <CarouselSection
      section={layout}
      cards={cards}
      renderCard={card => <CarouselCard {...card} showBackground={isDarkTheme} />}
    />
  )
}

/**
 * Of the card data, only headline, picture and action are used here; category and description are
 * dropped.
 */
export const ExploreSearchResultsFeatureSmallCarousel = observer(({ layout }: LayoutProps) => (
  <CarouselSection
    section={layout}
    cards={layoutCards(layout, useRecords())}
    renderCard={({ headline, image, onPress }) => (
      <CategoryButton text={headline} image={image} showBackground onPress={onPress} />
    )}
  />
))

/**
 * Uses `layoutPlaces`, which keeps gaps: entries c, x, d with x missing reach the grid as c,
 * undefined, d, so d stays in the third place.
 */
export const ExploreSearchResultsFeatureTwoByTwo = observer(({ layout }: LayoutProps) => (
  <ContentContainer>
    <SectionHeadline headline={layout.title ?? ''} subHeadline={layout.description ?? ''} />
    <TwoByTwoGrid cards={layoutPlaces(layout, useRecords())} />
  </ContentContainer>
))
