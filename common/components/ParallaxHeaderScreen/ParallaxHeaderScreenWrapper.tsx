/*
 * Stacks a zooming background, a header and the screen's children. The shared scrollY drives
 * everything that moves: the background's scale here, and the title, ground and button discs in
 * FadingHeader, through curves from parallaxEffects. A custom header replaces FadingHeader
 * entirely and gets scrollY to animate itself. Otherwise the header's ground is a separate layer
 * behind a transparent header, so that ground and title can fade in at different offsets.
 */
import { Header, type HeaderProps } from 'common/components/header/Header'
import { BackgroundContainer } from 'common/components/layout'
import { HeaderWrapper } from 'common/components/StandardContentScreen/headerParts'
import { fadeStyle, valueAt } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { headerHeight as defaultHeaderHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { BorderButtonHeader } from './BorderButtonHeader'
import { backgroundZoom, type ParallaxSizes, parallaxEffects } from './parallaxEffects'
import { SearchBarHeaderWrapper } from './SearchBarHeaderWrapper'

/**
 * Leaves out the header props that FadingHeader sets itself, so a caller cannot override the
 * fades.
 */
export interface ParallaxHeaderScreenWrapperProps
  extends Omit<HeaderProps, 'opacity' | 'backgroundColor' | 'delayed' | 'noShadow'>,
    Omit<ParallaxSizes, 'headerHeight'> {
  headerHeight?: number
  /** Made by the caller, so that a loading screen and the loaded one can share it. */
  scrollY: SharedValue<number>
  /** Drawn behind everything; grows while the content is pulled down. */
  renderBackground?: () => ReactNode
  /**
   * Takes precedence over both flags below, which then have no effect.
   */
  renderCustomHeader?: (scrollY: SharedValue<number>) => ReactNode
  /**
   * Wins over showSearchBarHeader if both are set; with neither, the standard Header is shown.
   */
  showBorderButtonHeader?: boolean
  showSearchBarHeader?: boolean
  children?: ReactNode
}

/** The background and the header of a parallax screen. */
export function ParallaxHeaderScreenWrapper({
  renderBackground,
  renderCustomHeader,
  children,
  ...props
}: ParallaxHeaderScreenWrapperProps) {
  const { scrollY } = props
  // Grows only at negative offsets: on a screen 800 high, pulling down by 400 gives a scale of
  // 2.5. From 0 upward the scale stays 1.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ scale: valueAt(scrollY.value, backgroundZoom) }],
  }))

  // A topHeight of -1 means there is no picture, so the background is left out even if a renderer
  // is given.
  return (
    <BackgroundContainer>
      {renderBackground && props.topHeight !== -1 && (
        <Background style={zoomStyle}>{renderBackground()}</Background>
      )}
      {renderCustomHeader ? renderCustomHeader(scrollY) : <FadingHeader {...props} />}
      {children}
    </BackgroundContainer>
  )
}

/**
 * Sets no height, so the rendered content decides it. Being first in the tree, it lies beneath the
 * header and the children.
 */
const Background = styled(Animated.View)({ position: 'absolute', top: 0, left: 0, right: 0 })

/**
 * Calls the animation hooks for all three fades whichever header is shown, which keeps the hook
 * order fixed when a flag changes.
 */
function FadingHeader({
  scrollY,
  headerHeight = defaultHeaderHeight,
  showBorderButtonHeader,
  showSearchBarHeader,
  ...props
}: Omit<ParallaxHeaderScreenWrapperProps, 'children'>) {
  // headerHeight was taken out of props to apply its default, so it has to be put back for the
  // calculation.
  const { titleFade, headerFade, discFade } = parallaxEffects({ ...props, headerHeight })
  const titleStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, titleFade))
  const groundStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, headerFade))
  // Runs opposite to the ground: halfway through, both are at 0.5, and once the ground is solid
  // the discs are gone.
  const discStyle = useAnimatedStyle(() => ({ opacity: valueAt(scrollY.value, discFade) }))

  return (
    // Until its ground shows, the picture under the header can be swiped and scrolled.
    <HeaderLayer pointerEvents="box-none">
      <Ground style={groundStyle} />
      <HeaderWrapper pointerEvents="box-none">
        {showBorderButtonHeader ? (
          <BorderButtonHeader
            {...props}
            opacity={titleStyle}
            shadowOpacity={discStyle}
            backgroundColor="transparent"
          />
        ) : showSearchBarHeader ? (
          <SearchBarHeaderWrapper backgroundColor="transparent" />
        ) : (
          <Header {...props} noShadow delayed opacity={titleStyle} backgroundColor="transparent" />
        )}
      </HeaderWrapper>
    </HeaderLayer>
  )
}

/**
 * The children come later in the tree and would cover the header without this zIndex.
 */
const HeaderLayer = styled(View)({ position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 })

// The shadow comes with the ground: a header that lets the picture through would cast none.
const Ground = styled(Animated.View)(
  { position: 'absolute', inset: 0 },
  applyTheme({ backgroundColor: 'white', shadow: 'tiny' }),
)
