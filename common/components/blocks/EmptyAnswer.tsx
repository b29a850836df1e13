import type { Question } from 'common/core/stores/Question'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { FullScreenLoadingIndicator } from './FullScreenLoadingIndicator'
import { RetryNotice } from './RetryNotice'

interface Props {
  question: Pick<Question<unknown>, 'isAsking' | 'isAnswered' | 'hasFailed'>
  failureText: string
  onRetry: () => unknown
  /** Says that there is nothing. */
  children: ReactNode
}

/** Stands where there is nothing to list, and says why. */
export const EmptyAnswer = observer(function EmptyAnswer({
  question,
  failureText,
  onRetry,
  children,
}: Props) {
  if (question.isAnswered) return children
  if (question.hasFailed && !question.isAsking) return <RetryNotice text={failureText} onRetry={onRetry} />
  return <FullScreenLoadingIndicator />
})
