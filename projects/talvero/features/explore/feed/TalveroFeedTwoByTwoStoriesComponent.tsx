/*
 * A feed item of up to four stories is shown as a sideways carousel of two columns, on the
 * background that belongs to its theme. The main component picks a size for each story by its
 * place and by whether there is a fourth. Story then lays out one card within that height, and its
 * button opens the link of the card.
 */
import { CTAButton } from 'common/components/buttons/CTAButton'
import { ButtonCarousel } from 'common/components/carousels/ButtonCarousel'
import { Block, Column, ContentContainer } from 'common/components/layout'
import type { FeedItemOf, FeedItemProps } from 'common/features/explore/feed/FeedItem'
import { openFeedLink } from 'common/features/explore/feed/feedLinks'
import { applyTheme } from 'common/theme/applyTheme'
import { screenHeight, screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { View } from 'react-native'
import { DriverBackground } from './DriverBackground'

type StoryCard = FeedItemOf<'TwoByTwo'>['cards'][number]

interface StorySize {
  height: number
  titleLines?: number
  textLines: number
}

/** In less, the button of a story would cut through its last line. */
const LOWEST_COLUMN = 400
/**
 * A screen of 800 gives columns of 440. One of 600 would give 330 and gets 400 instead.
 */
const COLUMN_HEIGHT = Math.max(screenHeight * 0.55, LOWEST_COLUMN)
const HALF: StorySize = { height: COLUMN_HEIGHT / 2, titleLines: 2, textLines: 4 }
/**
 * Together with TALL this makes up the whole column, 0.35 and 0.65, so the second column ends
 * level with the first, which holds two halves.
 */
const SHORT: StorySize = { height: COLUMN_HEIGHT * 0.35, titleLines: 2, textLines: 1 }
/**
 * Without titleLines the title is not cut to a number of lines.
 */
const TALL: StorySize = { height: COLUMN_HEIGHT * 0.65, textLines: 8 }

/** Up to four stories, like notes on a board. */
export function TalveroFeedTwoByTwoStoriesComponent({ item, feedId }: FeedItemProps<'TwoByTwo'>) {
  // Places without a card are undefined and draw nothing, and cards after the fourth are left out.
  const [first, second, third, fourth] = item.cards
  const story = (card: StoryCard | undefined, size: StorySize) =>
    card && <Story {...card} {...size} onPress={() => openFeedLink(feedId, item.id, card)} />
  return (
    <DriverBackground driver={item.theme}>
      <ContentContainer marginTop="semi" marginBottom="tiny">
        <Title.semi color="white">{item.title}</Title.semi>
      </ContentContainer>
      <ButtonCarousel marginVertical="xSmall" rightSpacing="micro">
        <Column>
          {story(first, HALF)}
          {story(second, HALF)}
        </Column>
        <Column>
          {story(third, fourth ? SHORT : TALL)}
          {story(fourth, TALL)}
        </Column>
      </ButtonCarousel>
    </DriverBackground>
  )
}

/**
 * The height is fixed, so the parts share it: the title may shrink, the text takes what remains
 * and is clipped, and the button keeps its 32 at the bottom.
 */
function Story({
  title,
  category,
  height,
  titleLines,
  textLines,
  onPress,
}: StoryCard & StorySize & { onPress: () => void }) {
  // Also the start of the spoken label, where the title follows, since the buttons would otherwise
  // all sound alike.
  const read = t('Talvero - Content feed stories - Read article button', 'READ ARTICLE')
  return (
    <Note style={{ height }}>
      <Title.small maxFontSizeMultiplier={1.1} numberOfLines={titleLines} style={{ flexShrink: 1 }}>
        {title}
      </Title.small>
      <Block flex={1} marginTop="micro" style={{ overflow: 'hidden' }}>
        <Body.small color="gray4" maxFontSizeMultiplier={1.2} numberOfLines={textLines}>
          {category}
        </Body.small>
      </Block>
      <CTAButton flexWrap text={read} aria-label={`${read}: ${title}`} height={32} onPress={onPress} />
    </Note>
  )
}

/**
 * On a screen of 400 a note is 250 wide, so part of the second column shows and invites to scroll.
 */
const Note = styled(View)(
  { width: screenWidth / 1.6, borderStyle: 'dashed', overflow: 'hidden' },
  applyTheme({
    backgroundColor: 'white',
    borderRadius: 'lrg',
    borderWidth: 'lrg',
    borderColor: 'gray3',
    padding: 'small',
    marginRight: 'xSmall',
    marginBottom: 'xSmall',
  }),
)
