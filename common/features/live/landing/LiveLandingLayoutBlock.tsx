import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block, ContentDivider, ContentDividerWithoutMargin } from 'common/components/layout'
import { compareStructural } from 'mobx'
import { Fragment, memo, startTransition, useEffect, useState } from 'react'
import { SlopeMapStatuses } from '../slopeMap/SlopeMapStatuses'
import { type LandingBlock, type LandingOptions, type LandingWidget, landingWidgets } from './landingWidgets'

interface LiveLandingLayoutBlockProps extends LandingOptions {
  landing: { data: LandingBlock[] }
}

/** The blocks of a landing, in the order that the editors gave them. */
export function LiveLandingLayoutBlock(props: LiveLandingLayoutBlockProps) {
  const hasMaps = props.landing.data.some(block => isSlopeMap(block) || isSlopeMapCarousel(block))
  const Statuses = hasMaps ? SlopeMapStatuses : Fragment
  return (
    <DelayedRenderWrapper>
      <Statuses>
        <Blocks {...props} />
      </Statuses>
    </DelayedRenderWrapper>
  )
}

/** They fill the screen; those below follow one by one, since all together are more than a thousand views. */
const FIRST_BLOCKS = 3

function Blocks({ landing, ...options }: LiveLandingLayoutBlockProps) {
  const blocks = landing.data.filter(block => landingWidgets[block.__typename])
  const [drawn, setDrawn] = useState(FIRST_BLOCKS)
  useEffect(() => {
    if (drawn < blocks.length) startTransition(() => setDrawn(drawn + 1))
  }, [drawn, blocks.length])

  return blocks.slice(0, drawn).map((block, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: blocks have no id
    <Block key={position} marginTop={position === 0 ? 'small' : 'none'}>
      <Widget block={block} {...options} />
      <Gap after={block} before={blocks[position + 1]} />
    </Block>
  ))
}

// A poll brings every block as a new object; only those with other figures are drawn anew.
const Widget = memo(function Widget({ block, ...options }: LandingOptions & { block: LandingBlock }) {
  return (landingWidgets[block.__typename] as LandingWidget)(block, options)
}, compareStructural)

const isSlopeMap = (block?: LandingBlock) => block?.__typename === 'ContentLiveLandingLayoutSlopeMapId'

const isSlopeMapCarousel = (block: LandingBlock) =>
  block.__typename === 'ContentLiveLandingLayoutSlopeMapCarousel'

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
