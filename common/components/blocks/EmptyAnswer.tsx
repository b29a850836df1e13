import type { Question } from 'common/core/stores/Question'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef } from 'react'
import { FullScreenLoadingIndicator } from './FullScreenLoadingIndicator'
import { RetryNotice } from './RetryNotice'

interface Props {
  question: Pick<Question<unknown>, 'isAsking' | 'isAnswered' | 'hasFailed'>
  failureText: string
  onRetry: () => unknown
  /** Says that there is nothing. */
  children: ReactNode
}

/** Stands where there is nothing to list, and says why. A question that nobody has asked, or that was dropped, it asks. */
export const EmptyAnswer = observer(function EmptyAnswer({
  question,
  failureText,
  onRetry,
  children,
}: Props) {
  const isUnasked = () => !question.isAsking && !question.isAnswered && !question.hasFailed
  const ask = useRef(onRetry)
  ask.current = onRetry
  const isSilent = isUnasked()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each silence
  useEffect(() => {
    if (!isSilent) return
    // The screen around it may ask as it opens.
    const timer = setTimeout(() => isUnasked() && ask.current())
    return () => clearTimeout(timer)
  }, [isSilent])

  if (question.isAnswered) return children
  if (question.hasFailed && !question.isAsking) return <RetryNotice text={failureText} onRetry={onRetry} />
  return <FullScreenLoadingIndicator />
})
