/*
 * Sets a section's title, cut after two lines, above an optional line of text, and keeps a margin
 * below the pair.
 */
import { Block } from 'common/components/layout'
import type { ThemeSpace } from 'common/theme/Theme'
import { Body, Title } from 'common/theme/typography'

interface SectionHeadlineProps {
  headline: string
  subHeadline?: string
  marginBottom?: ThemeSpace
  /** Keeps to the side gutters, for places that have none of their own. */
  contentMargin?: boolean
}

export function SectionHeadline({
  headline,
  subHeadline,
  marginBottom = 'small',
  contentMargin,
}: SectionHeadlineProps) {
  // The small gap under the title exists only with a subheadline; otherwise `marginBottom` alone
  // separates the title from what follows.
  return (
    <Block marginBottom={marginBottom} marginHorizontal={contentMargin ? 'small' : undefined}>
      <Block marginBottom={subHeadline ? 'micro' : 'none'}>
        <Title.std numberOfLines={2}>{headline}</Title.std>
      </Block>
      {!!subHeadline && <Body.std>{subHeadline}</Body.std>}
    </Block>
  )
}
