import type { ViewStyle } from 'react-native'

// In a flex box a browser lays out all rows anew for each one that comes or goes.
export const stackedRows = { display: 'block' } as unknown as ViewStyle
