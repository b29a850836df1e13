/*
 * Lays the drawn slope map into a scrolling panorama that opens at its lifts, and floats the
 * controls above it. The caller hands in the content and the onboarding flag; a drag reports back
 * through `setSlopeMapOnboarded` until that flag is set, which swaps the swipe hint for the
 * full-screen button. The toggle bar does not talk to the graphic directly: both go by
 * `slopeMapId` to the same stored state.
 */
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { Block } from 'common/components/layout'
import { PanoramaScroller } from 'common/components/panorama/PanoramaScroller'
import { ZoomablePanorama } from 'common/components/panorama/ZoomablePanorama'
import { useBoolean } from 'common/core/hooks/state'
import { iPhoneXBottomOffset, screenWidth, statusBarHeight } from 'common/theme/screenMetrics'
import { StyleSheet, View } from 'react-native'
import {
  MAP_FULLSCREEN_DEFAULT_BUTTON_SIZE,
  SlopeMapFloatingErrorComponent,
  SlopeMapFullScreenButton,
  SlopeMapOnboardingOverlay,
} from './controls/floatingControls'
import { SlopeMapToggleBarWrapper } from './controls/SlopeMapToggleBarWrapper'
import { SlopeMapGraphic } from './layers/SlopeMapGraphic'
import type { SlopeMapContent } from './useSlopeMap'

interface SlopeMapComponentProps extends SlopeMapContent {
  height: number
  fullScreen?: boolean
  /**
   * Without it there is no full-screen button; while `loading`, the button is drawn but gets no
   * press handler.
   */
  onOpenInFullScreen?: () => void
  /** A button of the toggle bar leads to another screen. */
  onFollowLink?: () => void
  /** The live states are on their way. */
  loading?: boolean
  /**
   * The swipe hint needs this to be false and the full-screen button needs it to be true, so the
   * two never show together.
   */
  slopeMapOnboarded: boolean
  setSlopeMapOnboarded?: () => void
}

/** The map in its scroller, with the controls over it. */
export function SlopeMapComponent({
  height,
  fullScreen,
  onOpenInFullScreen,
  onFollowLink,
  loading,
  slopeMapOnboarded,
  setSlopeMapOnboarded,
  ...content
}: SlopeMapComponentProps) {
  const [isImageLoaded, setImageLoaded] = useBoolean(false)
  // A static state decides by itself which layers are visible, so buttons that change the stored
  // state would have no effect on the map.
  const buttons = content.staticState ? [] : content.config.toggleBarButtons
  const top = fullScreen ? statusBarHeight : 0
  // The warning sits at the same edge, above the bar. With a status bar of 47 in full screen, the
  // bar may then reach up to 47 + 44 = 91.
  const barTop = content.isOutdated ? top + WARNING_HEIGHT : 0
  const Panorama = fullScreen ? ZoomablePanorama : PanoramaScroller

  return (
    <Block height={height}>
      <Panorama
        testID="slope-map"
        initialOffset={offsetOfLifts(content, height)}
        onDragStart={slopeMapOnboarded ? undefined : setSlopeMapOnboarded}
      >
        <SlopeMapGraphic
          {...content}
          height={height}
          fullscreen={fullScreen}
          onImageLoadEnd={setImageLoaded}
        />
      </Panorama>
      {!content.isOutdated && !fullScreen && !slopeMapOnboarded && isImageLoaded && (
        <SlopeMapOnboardingOverlay height={height} />
      )}
      {!fullScreen && onOpenInFullScreen && slopeMapOnboarded && (
        <SlopeMapFullScreenButton
          {...(buttons.length > 0 ? inTheSky : bottomRight(height))}
          onPress={loading ? undefined : onOpenInFullScreen}
        />
      )}
      {buttons.length > 0 && (
        <View style={[styles.controls, { top: barTop }, fullScreen && styles.aboveSystemBar]}>
          <DelayedRenderWrapper hideLoader noAnimation dontFlex>
            <SlopeMapToggleBarWrapper
              buttons={buttons}
              slopeMapId={content.slopeMapId}
              room={height - barTop}
              onFollowLink={onFollowLink}
            />
          </DelayedRenderWrapper>
        </View>
      )}
      <SlopeMapFloatingErrorComponent isVisible={content.isOutdated} top={top} />
    </Block>
  )
}

const WARNING_HEIGHT = 44

const bottomRight = (height: number) => ({
  top: height - MAP_FULLSCREEN_DEFAULT_BUTTON_SIZE - 10,
  left: screenWidth - MAP_FULLSCREEN_DEFAULT_BUTTON_SIZE - 25,
})

/** For a map with a toggle bar, which takes the bottom right; the villages lie along the bottom edge. */
const inTheSky = { top: 12, left: 0 }

/** A map opens amid its lifts: at its left edge there is often nothing but forest. */
function offsetOfLifts({ config, lifts }: SlopeMapContent, height: number) {
  const scale = height / config.imageHeight
  // Without lifts, `Math.min()` and `Math.max()` would give Infinity and -Infinity, and their
  // middle NaN.
  if (lifts.length === 0) return 0
  const places = lifts.map(({ iconX }) => iconX - config.svgLeftOffset)
  const middle = ((Math.min(...places) + Math.max(...places)) / 2) * scale
  // Icons at 1000 and 2000 with a scale of 0.25 have their middle at 375; on a screen 400 wide the
  // offset is 375 - 200 = 175. The inner limit stops at the right end of the panorama. It is
  // negative for a panorama narrower than the screen, so `Math.max` has to come last.
  return Math.max(0, Math.min(middle - screenWidth / 2, config.imageWidth * scale - screenWidth))
}

/**
 * `box-none` lets touches beside the buttons through to the panorama, and `flex-end` keeps a short
 * bar at the bottom.
 */
const styles = StyleSheet.create({
  controls: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  aboveSystemBar: { bottom: iPhoneXBottomOffset },
})
