import { isAndroid } from 'common/theme/screenMetrics'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

// Android tells of its keyboard only when it has come or gone.
const [shows, hides] = isAndroid
  ? (['keyboardDidShow', 'keyboardDidHide'] as const)
  : (['keyboardWillShow', 'keyboardWillHide'] as const)

export function useKeyboardVisibility() {
  // A keyboard of no height is one of keys that the guest has plugged in.
  const [isVisible, setVisible] = useState(() => Keyboard.isVisible() && !!Keyboard.metrics()?.height)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(shows, () => setVisible(true)),
      Keyboard.addListener(hides, () => setVisible(false)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return isVisible
}
