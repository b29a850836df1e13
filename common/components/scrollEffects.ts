import { Extrapolation, interpolate } from 'react-native-reanimated'

/** Runs between two scroll offsets, from one value to the other; outside of them it stands still. */
export interface ScrollEffect {
  offsets: [number, number]
  values: [number, number]
}

export function valueAt(scrollY: number, { offsets, values }: ScrollEffect) {
  'worklet'
  return interpolate(scrollY, offsets, values, Extrapolation.CLAMP)
}

/** What has faded out must not take the presses of what shows in its place. */
export function fadeStyle(scrollY: number, effect: ScrollEffect) {
  'worklet'
  const opacity = valueAt(scrollY, effect)
  return { opacity, display: opacity > 0 ? 'flex' : 'none' } as const
}
