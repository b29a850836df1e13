/*
 * Draws small cards two by two. The grid sets the card's place, and the card derives its margins
 * from it.
 */
import { CardImage } from 'common/components/images/CardImage'
import { applySpacing, Row, type SpacingProps } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { styled } from 'common/theme/styled'
import { CategoryCaption, Title } from 'common/theme/typography'
import { useThemeGutterSize, useThemeMaxContentWidth } from 'common/theme/useTheme'

interface TwoByTwoCardProps {
  image: string
  headline: string
  category: string
  onPress: () => void
  /** Its place in the grid. */
  left?: boolean
  bottom?: boolean
}

export function TwoByTwoCard({ image, headline, category, onPress, left, bottom }: TwoByTwoCardProps) {
  // Half of what remains after the gutter: a content width of 343 and a gutter of 15 give 164 for
  // each card.
  const width = (useThemeMaxContentWidth() - useThemeGutterSize()) / 2
  return (
    <Card
      marginRight={left ? 'small' : 'none'}
      marginBottom={bottom ? 'none' : 'small'}
      style={{ width }}
      onPress={onPress}
    >
      <CardImage image={image} width={width} height={106} bottomSpacing={!!headline} />
      <CategoryCaption numberOfLines={1}>{category}</CategoryCaption>
      <Title.small numberOfLines={4}>{headline}</Title.small>
    </Card>
  )
}

const Card = styled(Touchable)<SpacingProps>(applySpacing)

/** The first four cards in two rows. */
export const TwoByTwoGrid = ({ cards }: { cards: (TwoByTwoCardProps | undefined)[] }) =>
  [0, 2].map(first => {
    // Starting at 0 and 2, each slice yields its first two cards, so a fifth is ignored. With
    // three cards the last place is undefined and stays empty; with two or fewer the second row
    // has no cards.
    const [left, right] = cards.slice(first)
    return (
      <Row key={first}>
        {left && <TwoByTwoCard {...left} left />}
        {right && <TwoByTwoCard {...right} />}
      </Row>
    )
  })
