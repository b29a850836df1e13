import type { ViewStyle } from 'react-native'

/** For the content of a list whose rows stand one under the other. */
export const stackedRows: ViewStyle = {}
