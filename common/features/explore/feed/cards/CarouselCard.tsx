/*
 * Draws one card of a large carousel: a picture with category, headline and text below, all in one
 * touchable. `showBackground` decides whether the texts stand free or on a panel, and picture and
 * texts must follow it together.
 */
import { CardImage } from 'common/components/images/CardImage'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, CategoryCaption, Title } from 'common/theme/typography'
import { View } from 'react-native'

/** The gutters, and a glimpse of the next card. */
export const LARGE_CAROUSEL_CARD_WIDTH = screenWidth - 32 - 40

interface CarouselCardProps {
  image: string
  headline: string
  text: string
  category: string
  onPress: () => void
  /** Sets the texts on a panel that joins the picture. */
  showBackground?: boolean
}

export function CarouselCard({
  image,
  headline,
  text,
  category,
  onPress,
  showBackground,
}: CarouselCardProps) {
  // With a panel the picture drops its bottom spacing, so that the two touch; without one a plain
  // view holds the texts and the spacing keeps them apart.
  const Texts = showBackground ? Panel : View
  return (
    <Card inDrawer onPress={onPress}>
      <CardImage
        image={image}
        width={LARGE_CAROUSEL_CARD_WIDTH}
        height={LARGE_CAROUSEL_CARD_WIDTH * 0.6}
        hasBackground={showBackground}
        bottomSpacing={!showBackground}
      />
      <Texts>
        <CategoryCaption numberOfLines={1}>{category}</CategoryCaption>
        <Title.small numberOfLines={1}>{headline}</Title.small>
        <Body.std numberOfLines={2}>{text}</Body.std>
      </Texts>
    </Card>
  )
}

/**
 * On a screen 390 wide the card is 318 wide and its picture 190.8 high.
 */
const Card = styled(Touchable)({ width: LARGE_CAROUSEL_CARD_WIDTH }, applyTheme({ marginRight: 'small' }))

/**
 * Only the lower corners are rounded, since the upper edge meets the picture.
 */
const Panel = styled(View)(
  { flexGrow: 1 },
  applyTheme({
    backgroundColor: 'gray1',
    padding: 'xSmall',
    borderBottomLeftRadius: 'semi',
    borderBottomRightRadius: 'semi',
  }),
)
