import { isAndroid } from 'common/theme/screenMetrics'
import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardMetrics } from 'react-native'

// Android tells of its keyboard only when it has come or gone.
const [shows, hides] = isAndroid
  ? (['keyboardDidShow', 'keyboardDidHide'] as const)
  : (['keyboardWillShow', 'keyboardWillHide'] as const)

/** Without a height, it floats, or is one of keys that the guest has plugged in. Android then takes the bars off. */
const takesRoom = (keyboard?: KeyboardMetrics) => !!keyboard && keyboard.height > 0

export function useKeyboardVisibility() {
  const [isVisible, setVisible] = useState(() => Keyboard.isVisible() && takesRoom(Keyboard.metrics()))
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(shows, ({ endCoordinates }) => setVisible(takesRoom(endCoordinates))),
      Keyboard.addListener(hides, () => setVisible(false)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return isVisible
}
