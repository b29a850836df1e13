import type { ViewStyle } from 'react-native'

export interface SnapStyles {
  list?: ViewStyle
  card?: ViewStyle
}

// Phones snap by the list's own interval.
export const snapStyles = (_leftSpacing: number): SnapStyles => ({})
