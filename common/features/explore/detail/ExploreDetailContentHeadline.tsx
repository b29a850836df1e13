/*
 * Draws the headline of a section as a small title that screen readers announce as a heading, with
 * a gap below that callers can set.
 */
import { Block } from 'common/components/layout'
import type { ThemeSpace } from 'common/theme/Theme'
import { Title } from 'common/theme/typography'

interface ExploreDetailContentHeadlineProps {
  headline: string
  marginBottom?: ThemeSpace
}

export const ExploreDetailContentHeadline = ({
  headline,
  marginBottom = 'xSmall',
}: ExploreDetailContentHeadlineProps) => (
  <Block marginBottom={marginBottom}>
    <Title.small role="heading">{headline}</Title.small>
  </Block>
)
