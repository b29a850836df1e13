/*
 * Pans a panorama and lets a pinch enlarge it. The native scroller does the panning until
 * `isZoomed` is set; then it is switched off and the pan gesture moves the enlarged view. Zoom and
 * position live in shared values, so the frames of a gesture need no render.
 */
import { keepOnScreen, WHOLE, zoomAround } from 'common/components/images/framing'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { scrollTo, useAnimatedRef, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { PanoramaScroller, type PanoramaScrollerProps } from './PanoramaScroller'

/** Fills the screen. Two fingers enlarge the part in view; then one finger moves it in every direction. */
export function ZoomablePanorama(props: PanoramaScrollerProps) {
  const [isZoomed, setZoomed] = useState(false)
  const scroller = useAnimatedRef<Animated.ScrollView>()
  const offset = useSharedValue(props.initialOffset ?? 0)
  const view = useSharedValue(WHOLE)
  // The view as the pinch began. `scale` counts from that moment, so applying it to the latest
  // view would multiply the zoom anew with each update.
  const start = useSharedValue(WHOLE)

  const [scrolling] = useState(() => Gesture.Native())
  const pinch = Gesture.Pinch()
    .simultaneousWithExternalGesture(scrolling)
    .onStart(() => {
      start.value = view.value
      // From now on, so that the scroller keeps still under two fingers.
      scheduleOnRN(setZoomed, true)
    })
    .onUpdate(({ scale, focalX, focalY }) => {
      view.value = zoomAround(start.value, start.value.zoom * scale, focalX, focalY)
    })
    .onEnd(() => {
      // Back at zoom 1, one finger belongs to the scroller again.
      scheduleOnRN(setZoomed, view.value.zoom > 1)
    })
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .maxPointers(1)
    .onChange(({ changeX, changeY }) => {
      const { zoom, x, y } = view.value
      view.value = keepOnScreen({ zoom, x: x + changeX, y: y + changeY })
      // At the edge of the part in view, the panorama goes on.
      const rest = x + changeX - view.value.x
      // If `x` should become 30 but is held at 0, `rest` is 30; at zoom 2 the scroller goes back
      // by 15, as its own points are drawn twice as large.
      if (rest) scrollTo(scroller, offset.value - rest / zoom, 0, false)
    })

  const style = useAnimatedStyle(() => {
    const { zoom, x, y } = view.value
    // The scale comes last, so the zoom doesn't multiply the translation.
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] }
  })
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan)}>
      <View style={styles.window}>
        <Animated.View style={style}>
          <GestureDetector gesture={scrolling}>
            <PanoramaScroller {...props} scroller={scroller} offset={offset} scrollEnabled={!isZoomed} />
          </GestureDetector>
        </Animated.View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' } })
