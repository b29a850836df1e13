/*
 * Holds its children back until `init` has resolved. If it rejects, `setReady` is not reached and
 * nothing is drawn.
 */
import { logError } from 'common/base/logger'
import { useAsyncEffectOnce } from 'common/core/hooks/async'
import { useBoolean } from 'common/core/hooks/state'
import type { ReactNode } from 'react'

/** Draws nothing until the texts are there. */
export function I18nProvider({ init, children }: { init: () => Promise<void>; children: ReactNode }) {
  const [isReady, setReady] = useBoolean(false)
  useAsyncEffectOnce(async () => {
    await init()
    setReady()
  }, logError)
  return isReady ? children : null
}
