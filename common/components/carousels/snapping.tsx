import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'

export interface SnapPointsProps {
  leftSpacing: number
  interval: number
  count: number
}

// Phones snap by the list's own interval.
export const snapStyle = (_leftSpacing: number): ViewStyle => ({})
export const SnapPoints = (_props: SnapPointsProps): ReactNode => null
