import { initialWindowMetrics } from 'react-native-safe-area-context'

/** What the status bar and the system's buttons take away. A browser has none. */
export const windowInsets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 }
