import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native'
import { logError } from 'common/base/logger'
import { useCallback, useEffect, useReducer, useRef } from 'react'
import { useOnResumeListenerEffect } from './effects'

/** Called at mount and whenever the screen gains or loses the focus. */
export function useOnFocusOnce(operation: (isFocused: boolean) => void) {
  const isFocused = useIsFocused()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new closure alone is no change of focus
  useEffect(() => {
    operation(isFocused)
  }, [isFocused])
}

/**
 * Called at every visit of the screen, also when the guest comes back to it. Only then is the screen drawn anew,
 * so that its buttons take a press at once; when it is left, the next screen needs the thread.
 */
export function useOnFocusTrueOnce(operation: () => void) {
  const latest = useRef(operation)
  latest.current = operation
  const wasLeft = useRef(false)
  const [, redraw] = useReducer(count => count + 1, 0)
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) redraw()
      latest.current()
      return () => {
        wasLeft.current = true
      }
    }, []),
  )
}

/**
 * Asks anew when the guest comes back to the screen, be it from another screen or from another app. Whether it worked
 * shows on the screen, so a rejection is only logged.
 */
export function useOnReturn(ask: () => unknown) {
  const navigation = useNavigation()
  const latest = useRef(ask)
  latest.current = ask
  const askAgain = useCallback(async () => latest.current(), [])

  useOnResumeListenerEffect(() => {
    if (navigation.isFocused()) askAgain().catch(logError)
  })
  // What was drawn behind another screen may be old by the first visit.
  const wasLeft = useRef(!navigation.isFocused())
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) askAgain().catch(logError)
      return () => {
        wasLeft.current = true
      }
    }, [askAgain]),
  )
}
