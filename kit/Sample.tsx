import { Block } from 'common/components/layout'
import { Body } from 'common/theme/typography'
import type { ReactNode } from 'react'

/** A component in one of its states, with a caption. */
export function Sample({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <Block marginHorizontal="small" marginBottom="std">
      <Block marginBottom="tiny">
        <Body.small color="gray3">{caption}</Body.small>
      </Block>
      {children}
    </Block>
  )
}
