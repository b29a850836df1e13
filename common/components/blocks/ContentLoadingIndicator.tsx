/*
 * Shows a spinner above a text and offers the two to screen readers as a single progress bar,
 * labelled with that text.
 */
import { Block, type BoxProps } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { loadingText, Spinner } from './Spinner'

const SpacedSpinner = styled(Spinner)(applyTheme({ marginBottom: 'tiny' }))

/**
 * The default is worked out on each render, so it follows the current translation.
 */
export function ContentLoadingIndicator({ text = loadingText(), ...props }: BoxProps & { text?: string }) {
  return (
    <Block accessible role="progressbar" aria-label={text} alignItems="center" {...props}>
      <SpacedSpinner />
      <Body.semi>{text}</Body.semi>
    </Block>
  )
}
