/*
 * Shows a rating as a row of stars followed by the figures, such as "(3/5)".
 */
import { Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'

const Star = styled(KavuIcon)(applyTheme({ marginRight: 'micro' }))

export function RatingTag({ rating, maxRating }: { rating: number; maxRating: number }) {
  // Positions count from 0, so a rating of 3 out of 5 fills 0, 1 and 2. Half stars do not exist:
  // 3.5 fills four.
  const positions = Array.from({ length: maxRating }, (_, position) => position)
  const figures = `(${rating}/${maxRating})`
  return (
    <Row alignItems="center" marginRight="tiny">
      {positions.map(position => (
        <Star
          key={position}
          name={position < rating ? 'favorite-solid' : 'favorite'}
          iconSize="tiny"
          color="yellow1"
        />
      ))}
      <Body.std color="primary">{figures}</Body.std>
    </Row>
  )
}
