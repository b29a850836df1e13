import { type ComponentProps, useLayoutEffect, useState } from 'react'
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'

export interface PanoramaScrollerProps extends ComponentProps<typeof Animated.ScrollView> {
  /** Where the view begins, within the range that can be scrolled; a later value moves nothing. */
  initialOffset?: number
  /** For whoever moves it from outside. */
  scroller?: AnimatedRef<Animated.ScrollView>
  /** Follows the pan frame by frame. */
  offset?: SharedValue<number>
  /** May be called more than once; leave it out when it has served. */
  onDragStart?: () => void
}

const LEAST_DRAG = 4

/** Pans a picture that is wider than the screen, without drawing anything anew. */
export function PanoramaScroller({
  initialOffset = 0,
  scroller: givenScroller,
  offset,
  onDragStart,
  ...props
}: PanoramaScrollerProps) {
  const ownScroller = useAnimatedRef<Animated.ScrollView>()
  const scroller = givenScroller ?? ownScroller
  const [start] = useState({ x: initialOffset, y: 0 })

  // A browser takes no offset to begin with, and tells of a drag only by having moved.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ ...start, animated: false })
  }, [start, scroller])
  const onScroll = useAnimatedScrollHandler(
    {
      onBeginDrag() {
        if (onDragStart) scheduleOnRN(onDragStart)
      },
      onScroll({ contentOffset: { x } }) {
        if (offset) offset.value = x
        if (onDragStart && Math.abs(x - start.x) > LEAST_DRAG) scheduleOnRN(onDragStart)
      },
    },
    [offset, onDragStart, start],
  )

  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      scrollEventThrottle={1}
      onScroll={onScroll}
      {...props}
    />
  )
}
