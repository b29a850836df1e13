import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
} from 'react-native-reanimated'
import { reachable, unreachable } from './unreachable'

/** Runs along the scroll offsets, from one value to the next; before and behind them it stands still. */
export interface ScrollEffect {
  offsets: number[]
  values: number[]
}

export function valueAt(scrollY: number, { offsets, values }: ScrollEffect) {
  'worklet'
  return interpolate(scrollY, offsets, values, Extrapolation.CLAMP)
}

/** What has faded out must not take the presses of what shows in its place. */
export function fadeStyle(scrollY: number, effect: ScrollEffect) {
  'worklet'
  const opacity = valueAt(scrollY, effect)
  return { opacity, ...(opacity > 0 ? reachable : unreachable) }
}

/** Follows a vertical scroll view frame by frame, without drawing anything anew. */
export function useScrollOffsetHandler(scrollY: SharedValue<number>) {
  return useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // A browser ends the scrolling of a screen that gets covered with an offset of 0, and keeps its place all the same.
    if (layoutMeasurement?.height !== 0) scrollY.value = contentOffset.y
  })
}
