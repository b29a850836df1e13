import { Block, CenteredCoverContainer } from 'common/components/layout'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { ThemeColor } from 'common/theme/Theme'
import { useIsDarkTheme } from 'common/theme/useTheme'
import type { ReactNode } from 'react'

interface SwipeHintProps {
  /** How much it darkens what it covers, from 0 to 1. */
  dimming: number
  height: number
  renderText: (color: ThemeColor) => ReactNode
}

/** Lies over a panorama and lets every touch through to it. */
export function SwipeHint({ dimming, height, renderText }: SwipeHintProps) {
  const color = useIsDarkTheme() ? 'black' : 'white'
  return (
    <CenteredCoverContainer
      style={{ height, backgroundColor: `rgba(0, 0, 0, ${dimming})`, pointerEvents: 'none' }}
    >
      <KavuIcon name="swipe-right-left" iconSize="lrg" color={color} />
      <Block marginTop="small" paddingHorizontal="lrg">
        {renderText(color)}
      </Block>
    </CenteredCoverContainer>
  )
}
