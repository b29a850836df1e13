/*
 * Features that the editors attach to search terms are drawn here as carousels or as one wide
 * picture. The layout of the feature is matched with the loaded explore content by the shared
 * helpers, which return cards ready to show. Both ways of drawing observe the content store, so
 * they follow when the content changes.
 */
import { ShadowCarouselCard } from 'common/components/carousels/ShadowCarouselCard'
import { Block, ContentContainer } from 'common/components/layout'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { CarouselSection } from 'common/features/explore/feed/cards/CarouselSection'
import { fullWidthCard, layoutCards } from 'common/features/explore/searchTerms/layoutCards'
import type { SearchTermFeatureLayout } from 'common/features/explore/searchTerms/searchTermFeatures'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { observer } from 'mobx-react-lite'
import type { TalveroCardSize } from './TalveroCardSize'
import { TalveroFullWidthCardImage } from './TalveroFullWidthCardImage'

interface CarouselProps extends TalveroCardSize {
  item: SearchTermFeatureLayout
}

export const TalveroExploreSearchFeatureSmallCarousel = (props: CarouselProps) => (
  <Carousel {...props} gap="small" flexSubtitle />
)

export const TalveroExploreSearchFeatureLargeCarouselCarousel = (props: CarouselProps) => (
  <Carousel {...props} bottomTitleMargin="tiny" />
)

interface CarouselLook {
  gap?: ThemeSpace
  flexSubtitle?: boolean
  bottomTitleMargin?: ThemeSpace
}

/**
 * What remains in look is the card size together with the settings of the two variants above, and
 * it goes to each card. The content has to be read in here, within the observer, for a change of
 * it to draw the cards again.
 */
const Carousel = observer(({ item, gap, ...look }: CarouselProps & CarouselLook) => (
  <CarouselSection
    section={item}
    gap={gap}
    cards={layoutCards(item, useExploreContext().exploreContentStore.content)}
    renderCard={({ headline, text, image, onPress }) => (
      <ShadowCarouselCard {...look} title={headline} subtitle={text} image={image} onPress={onPress} />
    )}
  />
))

export const TalveroExploreSearchFeatureFullWidthCTA = observer(
  ({ item, height }: Pick<CarouselProps, 'item' | 'height'>) => {
    // The hook runs before the early return, so each render calls the same hooks.
    const card = fullWidthCard(item, useExploreContext().exploreContentStore.content)
    if (!card) return null
    // The title stands after the spread and so wins over one that the card may bring.
    return (
      <ContentContainer>
        <TalveroFullWidthCardImage {...card} title={item.title ?? ''} height={height} />
        <Block marginVertical="small">
          <Body.std numberOfLines={4}>{item.description}</Body.std>
        </Block>
      </ContentContainer>
    )
  },
)
