import { animateLinear } from 'common/theme/animateLinear'
import { useCallback, useDeferredValue, useEffect, useState } from 'react'

export function useBoolean(initial: boolean) {
  const [flag, setFlag] = useState(initial)
  const setTrue = useCallback(() => setFlag(true), [])
  const setFalse = useCallback(() => setFlag(false), [])
  return [flag, setTrue, setFalse] as const
}

/** The layout change that the flag causes is animated. */
export function useAnimatedBoolean(initial: boolean, duration?: number) {
  const [flag, setTrue, setFalse] = useBoolean(initial)
  const animated = (set: () => void) => () => {
    animateLinear(duration)
    set()
  }
  return [flag, animated(setTrue), animated(setFalse)] as const
}

export function useNullableState<T>(initial?: T) {
  const [value, setValue] = useState(initial)
  const clear = useCallback(() => setValue(undefined), [])
  return [value, setValue, clear] as const
}

export function useToggleSet<T>(initial: Iterable<T> = []) {
  const [set, setSet] = useState<ReadonlySet<T>>(() => new Set(initial))
  const toggle = useCallback((value: T) => {
    setSet(current => {
      const next = new Set(current)
      if (!next.delete(value)) next.add(value)
      return next
    })
  }, [])
  return [set, toggle] as const
}

export function useModalProps() {
  const [isVisible, show, hideModal] = useBoolean(false)
  return [show, { isVisible, hideModal }] as const
}

/** False during the first render. */
export function useDidMount() {
  const [didMount, setMounted] = useBoolean(false)
  useEffect(setMounted, [setMounted])
  return didMount
}

/** True from the first time that the flag is. For what need not be drawn before it is first shown. */
export function useHasBeenTrue(flag: boolean) {
  const [hasBeen, setHasBeen] = useState(flag)
  if (flag && !hasBeen) setHasBeen(true)
  return hasBeen
}

/** Follows the flag, but keeps a spinner up while what replaces it is drawn in slices. */
export function useLingeringFlag(isLoading: boolean) {
  return useDeferredValue(isLoading) || isLoading
}
