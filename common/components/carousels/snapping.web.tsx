import { memo } from 'react'
import type { ViewStyle } from 'react-native'
import type { SnapPointsProps } from './snapping'

// Browsers know nothing of the list's interval, but have styles of their own for it.
export const snapStyle = (leftSpacing: number) =>
  ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: leftSpacing }) as ViewStyle

/** One for every card, drawn or not: a browser scrolls no further than to the last point that it knows. */
export const SnapPoints = memo(({ leftSpacing, interval, count }: SnapPointsProps) =>
  Array.from({ length: count }, (_, index) => leftSpacing + index * interval).map(left => (
    <div key={left} style={{ position: 'absolute', left, width: 1, height: 1, scrollSnapAlign: 'start' }} />
  )),
)
