import { useTimeout } from 'common/core/hooks/effects'
import { keyboardDelay } from 'common/platform/keyboardDelay'
import type { TextInputHandle } from 'common/theme/Text'
import { useRef } from 'react'

const FOCUS_DELAY = keyboardDelay(750)

/** Gives a form's first field the focus, unless the guest was quicker and has chosen one. */
export function useFirstField() {
  const ref = useRef<TextInputHandle>(null)
  const hasStarted = useRef(false)
  useTimeout(() => {
    if (!hasStarted.current) ref.current?.focus()
  }, FOCUS_DELAY)
  const onOtherFieldFocus = () => {
    hasStarted.current = true
  }
  return { ref, onOtherFieldFocus }
}
