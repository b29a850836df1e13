/*
 * Four kinds of feed items get their Talvero look here: carousels of small and of large cards, a
 * coloured band with a call to action, and a picture of full width. The components hold no state.
 * They fill in texts that the item lacks, take their measures from the caller, and leave the
 * opening of links to the shared helpers, which get the feed's id along with the item.
 */
import { CTAButton } from 'common/components/buttons/CTAButton'
import { ShadowCarouselCard } from 'common/components/carousels/ShadowCarouselCard'
import { Block, ContentContainer, Row } from 'common/components/layout'
import { CarouselSection } from 'common/features/explore/feed/cards/CarouselSection'
import type { FeedItemProps } from 'common/features/explore/feed/FeedItem'
import { openFeedLink, openFullWidthLink } from 'common/features/explore/feed/feedLinks'
import { Body, Title } from 'common/theme/typography'
import type { TalveroCardSize } from '../TalveroCardSize'
import { TalveroFullWidthCardImage } from '../TalveroFullWidthCardImage'
import { DriverBackground } from './DriverBackground'

/**
 * The rest of the props is the card size, which goes to each card unchanged. A missing title or
 * picture becomes an empty string.
 */
export const TalveroFeedSmallCarouselComponent = ({
  item,
  feedId,
  ...size
}: FeedItemProps<'SmallCarousel'> & TalveroCardSize) => (
  <CarouselSection
    section={item}
    gap="small"
    cards={item.cards}
    renderCard={card => (
      <ShadowCarouselCard
        {...size}
        title={card.title ?? ''}
        image={card.image ?? ''}
        flexSubtitle
        onPress={() => openFeedLink(feedId, item.id, card)}
      />
    )}
  />
)

/**
 * Unlike the small cards, these also show the description, as a subtitle.
 */
export const TalveroFeedLargeCarouselComponent = ({
  item,
  feedId,
  ...size
}: FeedItemProps<'LargeCarousel'> & TalveroCardSize) => (
  <CarouselSection
    section={item}
    cards={item.cards}
    renderCard={card => (
      <ShadowCarouselCard
        {...size}
        title={card.title ?? ''}
        subtitle={card.description ?? ''}
        image={card.image ?? ''}
        bottomTitleMargin="tiny"
        onPress={() => openFeedLink(feedId, item.id, card)}
      />
    )}
  />
)

const quoted = (text: string) => `"${text}"`

/**
 * The title and the button are optional, and the button needs both an address and a text. The
 * double negation turns an empty string into false, because React Native does not take a bare
 * string inside a View. The item has no cards here, so it is itself what the link is opened from.
 */
export const TalveroFeedDividerCTAComponent = ({ item, feedId }: FeedItemProps<'DividerCta'>) => (
  <DriverBackground driver={item.theme}>
    <Block padding="semi">
      {!!item.title && (
        <Block marginBottom="std">
          <Title.lrg color="white" textAlign="center">
            {quoted(item.title)}
          </Title.lrg>
        </Block>
      )}
      <Body.semi color="white" textAlign="center">
        {item.description}
      </Body.semi>
      {!!item.url && !!item.buttonText && (
        <Row justifyContent="center" marginTop="std">
          <CTAButton
            flexWrap
            text={item.buttonText}
            backgroundColor="white"
            textColor="black"
            onPress={() => openFeedLink(feedId, item.id, item)}
          />
        </Row>
      )}
    </Block>
  </DriverBackground>
)

/**
 * The height is taken out first, so that openFullWidthLink gets just the props of the feed item.
 */
export function TalveroFeedFullWidthCTAComponent({
  height,
  ...props
}: FeedItemProps<'FullWidthCta'> & { height: number }) {
  const { title, description, image } = props.item
  return (
    <ContentContainer>
      <TalveroFullWidthCardImage
        title={title ?? ''}
        image={image ?? ''}
        height={height}
        onPress={() => openFullWidthLink(props)}
      />
      <Block marginVertical="small">
        <Body.std numberOfLines={3}>{description}</Body.std>
      </Block>
    </ContentContainer>
  )
}
