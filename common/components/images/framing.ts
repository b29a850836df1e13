import { screenHeight, screenWidth } from 'common/theme/screenMetrics'
import { clamp } from 'react-native-reanimated'

/** How large something is that fills the screen, and how far from the middle. */
export type Framing = { zoom: number; x: number; y: number }

export const WHOLE: Framing = { zoom: 1, x: 0, y: 0 }
const MAX_ZOOM = 4

// Before the one that calls it: what runs on the UI thread cannot be used ahead of its place.
export function keepOnScreen({ zoom, x, y }: Framing): Framing {
  'worklet'
  const [maxX, maxY] = [((zoom - 1) * screenWidth) / 2, ((zoom - 1) * screenHeight) / 2]
  return { zoom, x: clamp(x, -maxX, maxX), y: clamp(y, -maxY, maxY) }
}

/** Keeps the point under the fingers where it is. */
export function zoomAround(from: Framing, wantedZoom: number, focalX: number, focalY: number) {
  'worklet'
  const zoom = clamp(wantedZoom, 1, MAX_ZOOM)
  const growth = zoom / from.zoom
  const [x, y] = [focalX - screenWidth / 2, focalY - screenHeight / 2]
  return keepOnScreen({ zoom, x: x - growth * (x - from.x), y: y - growth * (y - from.y) })
}
