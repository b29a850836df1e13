import { AppStateService } from 'common/platform/AppStateService'
import { hideSplashScreen } from 'common/platform/start/splashScreen'
import { type EffectCallback, startTransition, useEffect, useRef, useState } from 'react'

/** Runs at mount; what it returns runs at unmount. */
export function useEffectOnce(effect: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once is the point
  useEffect(effect, [])
}

export function useCleanupEffect(cleanup: () => void) {
  useEffectOnce(() => cleanup)
}

/** Runs once, the delay after mount. */
export function useTimeout(operation: () => void, delay: number) {
  useEffectOnce(() => {
    const timer = setTimeout(operation, delay)
    return () => clearTimeout(timer)
  })
}

/** Lets a heavy screen draw its placeholder first. */
export function useIsContentReady() {
  const [isReady, setReady] = useState(false)
  useTimeout(() => startTransition(() => setReady(true)), 100)
  return isReady
}

/** Calls the latest operation given; no interval stops it. */
export function useInterval(operation: () => void, interval?: number | null) {
  const latest = useRef(operation)
  latest.current = operation
  useEffect(() => {
    if (interval === undefined || interval === null) return
    const timer = setInterval(() => latest.current(), interval)
    return () => clearInterval(timer)
  }, [interval])
}

/** Calls the latest listener given at every return to the foreground. */
export function useOnResumeListenerEffect(listener: () => void, runAtMount = false) {
  const latest = useRef(listener)
  latest.current = listener
  useEffectOnce(() => {
    const callLatest = () => latest.current()
    if (runAtMount) callLatest()
    AppStateService.addOnResumeListener(callLatest)
    return () => AppStateService.removeOnResumeListener(callLatest)
  })
}

export function useHideSplashScreen() {
  useEffectOnce(() => {
    hideSplashScreen()
  })
}
