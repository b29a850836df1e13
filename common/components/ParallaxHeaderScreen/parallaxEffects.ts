import type { ScrollEffect } from 'common/components/scrollEffects'
import { screenHeight, statusBarHeight } from 'common/theme/screenMetrics'

export interface ParallaxSizes {
  /** Height of the foreground; -1 for a screen that has none. */
  topHeight: number
  headerHeight: number
  noHeaderOffset?: boolean
  titleOpacityOffset?: number
}

const always = (value: number): ScrollEffect => ({ offsets: [0, 1], values: [value, value] })

/** Pulled down by a whole screen, the background is four times as large. */
export const backgroundZoom: ScrollEffect = { offsets: [-screenHeight, 0], values: [4, 1] }

export function parallaxEffects({
  topHeight,
  headerHeight,
  noHeaderOffset,
  titleOpacityOffset,
}: ParallaxSizes) {
  if (topHeight === -1) {
    return {
      foregroundFade: always(1),
      foregroundShift: always(0),
      titleFade: always(0),
      headerFade: always(0),
      discFade: always(0),
    }
  }
  const headerBottom = headerHeight + (noHeaderOffset ? statusBarHeight : 0)
  const titleAt = topHeight - (titleOpacityOffset || headerBottom)
  const underHeader = [topHeight - headerBottom - headerHeight, topHeight - headerBottom]
  return {
    foregroundFade: { offsets: [0, topHeight], values: [1, 0] },
    // Rises at half the speed of the body, and stays in its place while the body is pulled down.
    foregroundShift: {
      offsets: [-screenHeight, 0, topHeight],
      values: [-screenHeight, 0, topHeight / 2],
    },
    titleFade: { offsets: [titleAt, titleAt + 1], values: [0, 1] },
    headerFade: { offsets: underHeader, values: [0, 1] },
    discFade: { offsets: underHeader, values: [1, 0] },
  }
}
