import { Platform, type ViewProps } from 'react-native'

/** Properties for a view that answers a screen reader's press and leaves every touch to the gestures around it. */
export const screenReaderPress = (onPress: () => void): ViewProps =>
  Platform.OS === 'ios'
    ? { onAccessibilityTap: onPress }
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: onPress }
