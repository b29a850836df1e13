import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

export function useKeyboardVisibility() {
  // A keyboard of no height is one of keys that the guest has plugged in.
  const [isVisible, setVisible] = useState(() => Keyboard.isVisible() && !!Keyboard.metrics()?.height)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setVisible(true)),
      Keyboard.addListener('keyboardWillHide', () => setVisible(false)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return isVisible
}
