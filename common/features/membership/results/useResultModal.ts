import { showToastLongCenter } from 'common/core/feedback/toasts'
import { useCleanupEffect } from 'common/core/hooks/effects'
import { onLinkFollowed } from 'common/core/navigation/uncoverScreens'
import { LateAnswers } from 'common/core/stores/LateAnswers'
import { userStore } from 'common/features/login/loginStores'
import { useCallback, useEffect, useRef, useState } from 'react'

// Whoever signs in next reads nothing of what the last one has left behind.
const outcomes = new LateAnswers()
userStore.addClearUserDataStore({ clearUserData: () => outcomes.drop() })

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
  const closeModal = useCallback(() => setOpenModal(undefined), [])

  useEffect(() => (openModal ? onLinkFollowed(closeModal) : undefined), [openModal, closeModal])

  /**
   * The operation gives the text of its success, and fails with the text to show. Whoever serves the next guest by
   * then reads before it what it is about.
   */
  const run = async (subject: string, operation: () => Promise<string>) => {
    const isOfThisGuest = outcomes.watch()
    const tellWhoHasLeft = (text: string) => isOfThisGuest() && showToastLongCenter(text)
    try {
      const successText = await operation()
      if (hasLeft.current) tellWhoHasLeft(successText)
      else setOpenModal('success')
    } catch (error) {
      const { message } = error as Error
      if (hasLeft.current) tellWhoHasLeft(`${subject}: ${message}`)
      else showFailure(message)
    }
  }

  return { openModal, failureText, run, showFailure, closeModal }
}
