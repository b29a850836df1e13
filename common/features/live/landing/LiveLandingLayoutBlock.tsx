import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block, ContentDivider, ContentDividerWithoutMargin } from 'common/components/layout'
import { compareStructural } from 'mobx'
import { memo } from 'react'
import { type LandingBlock, type LandingOptions, type LandingWidget, landingWidgets } from './landingWidgets'

interface LiveLandingLayoutBlockProps extends LandingOptions {
  landing: { data: LandingBlock[] }
}

/** The blocks of a landing, in the order that the editors gave them. */
export function LiveLandingLayoutBlock({ landing, ...options }: LiveLandingLayoutBlockProps) {
  const blocks = landing.data.filter(block => landingWidgets[block.__typename])
  return (
    <DelayedRenderWrapper>
      {blocks.map((block, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no id
        <Block key={position} marginTop={position === 0 ? 'small' : 'none'}>
          <Widget block={block} {...options} />
          <Gap after={block} before={blocks[position + 1]} />
        </Block>
      ))}
    </DelayedRenderWrapper>
  )
}

// A poll brings every block as a new object; only those with other figures are drawn anew.
const Widget = memo(function Widget({ block, ...options }: LandingOptions & { block: LandingBlock }) {
  return (landingWidgets[block.__typename] as LandingWidget)(block, options)
}, compareStructural)

const isSlopeMap = (block?: LandingBlock) => block?.__typename === 'ContentLiveLandingLayoutSlopeMapId'

function Gap({ after, before }: { after: LandingBlock; before?: LandingBlock }) {
  // A slope map reaches up to the dividers around it.
  if (isSlopeMap(after) || isSlopeMap(before)) {
    return (
      <ContentDividerWithoutMargin
        marginTop={isSlopeMap(before) ? 'std' : 'none'}
        marginBottom={isSlopeMap(after) ? 'std' : 'none'}
      />
    )
  }
  return before ? <ContentDivider /> : <Block marginBottom="std" />
}
