/*
 * Lets fingers and arrow keys turn, zoom and drag a row of pictures. The gestures write two shared
 * values on the UI thread: `position`, the place in the row, and `view`, the framing of the page
 * in the middle. Each Page derives its transform from both, so movement needs no React render.
 * Pinch and pan first store where they began in `start` and compute each update from there; the
 * index goes to the parent once a turn is decided.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { CenteredCoverContainer } from 'common/components/layout'
import { onArrowKeys } from 'common/platform/arrowKeys'
import { CachedImage } from 'common/platform/pictures/CachedImage'
import { screenHeight, screenWidth } from 'common/theme/screenMetrics'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { type Framing, keepOnScreen, WHOLE, zoomAround } from './framing'

interface ZoomableImagesProps {
  urls: string[]
  /** The index of the picture that is shown. Only fingers and keys turn to another one. */
  current: number
  onIndexChange: (index: number) => void
  onSwipeDown: () => void
}

const DOUBLE_TAP_ZOOM = 2.5
const CLOSING_DISTANCE = 100
/** A swipe counts as far as it would go in this many seconds. */
const SWIPE_AHEAD = 0.15

/** Pictures side by side, each as large as the screen allows; fingers zoom, move and swipe them. */
export function ZoomableImages({ urls, current, onIndexChange, onSwipeDown }: ZoomableImagesProps) {
  // In pages; between two numbers while a swipe is on its way.
  const position = useSharedValue(current)
  const view = useSharedValue(WHOLE)
  const start = useSharedValue({ position: current, view: WHOLE })
  // Chosen once for each pan and kept until the next one begins, so a swipe cannot change from
  // turning to closing halfway.
  const movement = useSharedValue<'move' | 'turn' | 'close' | undefined>(undefined)

  // Without a dependency list the effect runs again after each render, so the handler sees the
  // present `current` and `urls`.
  useEffect(() =>
    onArrowKeys(step => {
      const next = clamp(current + step, 0, urls.length - 1)
      if (next === current) return
      view.value = WHOLE
      position.value = withTiming(next)
      onIndexChange(next)
    }),
  )

  // Rounding settles a turn that a new finger interrupts: caught at 1.4, it starts from page 1.
  const rememberStart = () => {
    'worklet'
    start.value = { position: Math.round(position.value), view: view.value }
  }

  const pinch = Gesture.Pinch()
    .onStart(rememberStart)
    .onUpdate(({ scale, focalX, focalY }) => {
      // `scale` counts from the beginning of the pinch, so it multiplies the stored zoom; with the
      // present one it would pile up at each update.
      view.value = zoomAround(start.value.view, start.value.view.zoom * scale, focalX, focalY)
    })

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      const isZoomed = view.value.zoom > 1
      view.value = withTiming(isZoomed ? WHOLE : zoomAround(view.value, DOUBLE_TAP_ZOOM, x, y))
    })

  const pan = Gesture.Pan()
    .maxPointers(1)
    .onStart(() => {
      rememberStart()
      movement.value = undefined
    })
    .onUpdate(({ translationX, translationY }) => {
      const { zoom, x, y } = start.value.view
      // The first call may come before there is a direction.
      const direction = translationY > Math.abs(translationX) ? 'close' : translationX ? 'turn' : undefined
      // A zoomed picture is dragged. A whole one closes if the finger goes further down than
      // sideways, and turns otherwise: 30 down and 10 across is 'close', 10 down and 30 across is
      // 'turn'. While there is no direction, `??=` tries again at the next call.
      movement.value ??= zoom > 1 ? 'move' : direction
      if (movement.value === 'move') {
        view.value = keepOnScreen({ zoom, x: x + translationX, y: y + translationY })
      } else if (movement.value === 'close') {
        view.value = { ...WHOLE, y: Math.max(0, translationY) }
      } else if (movement.value === 'turn') {
        // A finger going left has a negative translation, which raises the position: half a screen
        // from page 1 gives 1.5.
        position.value = clamp(start.value.position - translationX / screenWidth, 0, urls.length - 1)
      }
    })
    .onEnd(({ velocityX, velocityY }) => {
      if (movement.value === 'close') {
        // After 40 points at 600 points a second, 40 + 90 = 130 is beyond 100 and closes. The
        // callback runs on the UI thread, so the React one has to be asked to call `onSwipeDown`.
        if (view.value.y + velocityY * SWIPE_AHEAD > CLOSING_DISTANCE) scheduleOnRN(onSwipeDown)
        else view.value = withTiming(WHOLE)
      } else if (movement.value === 'turn') {
        // On a screen 390 wide, position 1.2 with a velocity of -1300 gives 1.2 + 0.5 = 1.7, which
        // rounds to 2.
        const target = Math.round(position.value - (velocityX * SWIPE_AHEAD) / screenWidth)
        const { position: page } = start.value
        // The inner clamp allows one page for each swipe, however fast; the outer one keeps the
        // index within the row.
        const index = clamp(clamp(target, page - 1, page + 1), 0, urls.length - 1)
        position.value = withTiming(index)
        // Also called when the swipe falls back to the same page.
        scheduleOnRN(onIndexChange, index)
      }
    })

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan, doubleTap)}>
      <View style={styles.viewer}>
        {urls.map((url, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a gallery may show one picture twice
          <Page key={index} url={url} index={index} position={position} view={view} />
        ))}
      </View>
    </GestureDetector>
  )
}

interface PageProps {
  url: string
  index: number
  position: SharedValue<number>
  view: SharedValue<Framing>
}

function Page({ url, index, position, view }: PageProps) {
  const [isLoading, setLoading] = useState(true)
  const style = useAnimatedStyle(() => {
    // Only the page nearest to `position` takes the shared framing; the others stay whole.
    const { zoom, x, y } = Math.round(position.value) === index ? view.value : WHOLE
    const pageX = (index - position.value) * screenWidth
    return { transform: [{ translateX: pageX + x }, { translateY: y }, { scale: zoom }] }
  })
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <CachedImage
        uri={url}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <CenteredCoverContainer>
          <Spinner color="white" />
        </CenteredCoverContainer>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  viewer: { width: screenWidth, height: screenHeight, overflow: 'hidden' },
})
