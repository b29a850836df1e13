/*
 * Turns explore feed items into the cards and carousels shown for them, one component per kind of
 * item. Fields that editors left null become empty strings before they reach a card. Presses go
 * through openFeedLink or openFullWidthLink, which navigate and report the click, so no component
 * here does either on its own.
 */
import { CategoryButton } from 'common/components/carousels/CategoryButton'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ContentContainer } from 'common/components/layout'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { CarouselCard } from './cards/CarouselCard'
import { CarouselSection } from './cards/CarouselSection'
import { DividerCard } from './cards/DividerCard'
import { FullWidthCard } from './cards/FullWidthCard'
import { TwoByTwoGrid } from './cards/TwoByTwoCard'
import type { FeedItemProps } from './FeedItem'
import { openFeedLink, openFullWidthLink } from './feedLinks'

// How the items look in an edition that has no drawings of its own.

export function ContentFeedItemDividerCtaComponent({ item, feedId }: FeedItemProps<'DividerCta'>) {
  // A button without a link gets no handler at all, so nothing is tracked for it. The carousel and
  // grid cards below differ: their press counts even without a link.
  const opening = (url: string | null) => (url ? () => openFeedLink(feedId, item.id, { url }) : undefined)
  return <DividerCard {...item} onButtonPress={opening(item.url)} onButton2Press={opening(item.button2Url)} />
}

/**
 * Hands its whole props to openFullWidthLink, which also needs showWebsiteInModal and the feed id
 * to choose between the web page and navigation in the app.
 */
export function ContentFeedItemFullWidthCtaComponent(props: FeedItemProps<'FullWidthCta'>) {
  const { title, description, image } = props.item
  return (
    <ContentContainer>
      <FullWidthCard
        headline={title ?? ''}
        text={description ?? ''}
        image={image ?? ''}
        onPress={() => openFullWidthLink(props)}
      />
    </ContentContainer>
  )
}

export function ContentFeedItemLargeCarouselComponent({ item, feedId }: FeedItemProps<'LargeCarousel'>) {
  // Read here because a hook may not be called inside the renderCard callback.
  const isDarkTheme = useIsDarkTheme()
  // Empty parts are dropped before the join, so a card with a category but no subcategory shows no
  // stray separator, and one with neither gets an empty string.
  return (
    <CarouselSection
      section={item}
      cards={item.cards}
      renderCard={card => (
        <CarouselCard
          image={card.image ?? ''}
          headline={card.title ?? ''}
          text={card.description ?? ''}
          category={[card.category, card.subCategory].filter(Boolean).join(' · ')}
          showBackground={isDarkTheme}
          onPress={() => openFeedLink(feedId, item.id, card)}
        />
      )}
    />
  )
}

export const ContentFeedItemSmallCarouselComponent = ({ item, feedId }: FeedItemProps<'SmallCarousel'>) => (
  <CarouselSection
    section={item}
    cards={item.cards}
    renderCard={card => (
      <CategoryButton
        text={card.title ?? ''}
        image={card.image ?? ''}
        showBackground
        onPress={() => openFeedLink(feedId, item.id, card)}
      />
    )}
  />
)

export const ContentFeedItemTwoByTwoComponent = ({ item, feedId }: FeedItemProps<'TwoByTwo'>) => (
  <ContentContainer>
    <SectionHeadline headline={item.title ?? ''} subHeadline={item.description ?? ''} />
    <TwoByTwoGrid
      cards={item.cards.map(card => ({
        image: card.image ?? '',
        headline: card.title ?? '',
        category: card.category ?? '',
        // The click is reported under the id of the whole item; the card adds its own link and, if
        // it has one, its carouselCardId.
        onPress: () => openFeedLink(feedId, item.id, card),
      }))}
    />
  </ContentContainer>
)
