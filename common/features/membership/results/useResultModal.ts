import { showToastLongCenter } from 'common/core/feedback/toasts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { useCallback, useRef, useState } from 'react'

/** Tells how an operation ended: in a modal, or in a toast to whoever has left the screen by then. */
export function useResultModal() {
  const [openModal, setOpenModal] = useState<'success' | 'failure'>()
  // Stays while its modal slides out.
  const [failureText, setFailureText] = useState<string>()
  const hasLeft = useRef(false)
  useCleanupEffect(() => {
    hasLeft.current = true
  })

  const showFailure = useCallback((text: string) => {
    setFailureText(text)
    setOpenModal('failure')
  }, [])

  /**
   * The operation gives the text of its success, and fails with the text to show. Whoever serves the next guest by
   * then reads before it what it is about.
   */
  const run = async (subject: string, operation: () => Promise<string>) => {
    try {
      const successText = await operation()
      if (hasLeft.current) showToastLongCenter(successText)
      else setOpenModal('success')
    } catch (error) {
      const { message } = error as Error
      if (hasLeft.current) showToastLongCenter(`${subject}: ${message}`)
      else showFailure(message)
    }
  }

  return { openModal, failureText, run, showFailure, closeModal: () => setOpenModal(undefined) }
}
