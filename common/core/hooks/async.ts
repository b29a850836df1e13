import { useCallback, useEffect, useRef, useState } from 'react'
import { useEffectOnce } from './effects'

type FailureHandler = (error: unknown) => void
const ignore = () => {}

/** Starts the operation at mount and at every change of a key; its outcome is ignored. */
export function useAsyncEffect(
  operation: () => Promise<unknown>,
  changeKeys: readonly unknown[],
  cleanup?: () => void,
) {
  useEffect(() => {
    operation().catch(ignore)
    return cleanup
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what starts it again
  }, changeKeys)
}

export function useAsyncEffectOnce(operation: () => Promise<unknown>, onFailure: FailureHandler = ignore) {
  useEffectOnce(() => {
    operation().catch(onFailure)
  })
}

/** A busy flag and the operation that drives it; a failure goes to the handler and gives no result. */
export function useSetter<Arguments extends unknown[], Result>(
  setter: (...args: Arguments) => Promise<Result>,
  onFailure: FailureHandler = ignore,
) {
  const [isBusy, setBusy] = useState(false)
  const latest = useRef({ setter, onFailure })
  latest.current = { setter, onFailure }
  const run = useCallback(async (...args: Arguments): Promise<Result | undefined> => {
    setBusy(true)
    try {
      return await latest.current.setter(...args)
    } catch (error) {
      latest.current.onFailure(error)
      return undefined
    } finally {
      setBusy(false)
    }
  }, [])
  return [isBusy, run] as const
}

/** As `useSetter`, started once at mount. */
export function useGetter<Result>(getter: () => Promise<Result>) {
  const [isLoading, run] = useSetter(getter)
  useEffectOnce(() => {
    run()
  })
  return [isLoading, run] as const
}

export function useLoader(loader: () => Promise<unknown>) {
  const [state, setState] = useState({ loaded: false, loading: true })
  useAsyncEffectOnce(
    async () => {
      await loader()
      setState({ loaded: true, loading: false })
    },
    () => setState({ loaded: false, loading: false }),
  )
  return state
}
