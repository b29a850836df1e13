import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useOnReturn } from 'common/backend/useOnReturn'
import { useCallback, useEffect, useReducer, useRef } from 'react'
import { useAsyncEffectOnce } from './async'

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

/** Loads what a store holds for the screen: when it opens, and again whenever the guest comes back to it. */
export function useLoadOnVisit(load: () => Promise<unknown>) {
  useAsyncEffectOnce(load)
  useOnReturn({ ask: load })
}
