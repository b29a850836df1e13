import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'

/** Called at mount and whenever the screen gains or loses the focus. */
export function useOnFocusOnce(operation: (isFocused: boolean) => void) {
  const isFocused = useIsFocused()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new closure alone is no change of focus
  useEffect(() => {
    operation(isFocused)
  }, [isFocused])
}

/** Called at every visit of the screen, also when the guest comes back to it. */
export function useOnFocusTrueOnce(operation: () => void) {
  useOnFocusOnce(isFocused => {
    if (isFocused) operation()
  })
}
