import { Block } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'

interface SampleProps {
  caption: string
  children: ReactNode
  /** For what spans the screen. */
  wide?: boolean
}

/** A component in one of its states, with a caption. */
export function Sample({ caption, children, wide }: SampleProps) {
  return (
    <Block marginBottom="std">
      <Block marginHorizontal="small" marginBottom="tiny">
        <Body.small color="gray4">{caption}</Body.small>
      </Block>
      <Block marginHorizontal={wide ? 'none' : 'small'}>{children}</Block>
    </Block>
  )
}
