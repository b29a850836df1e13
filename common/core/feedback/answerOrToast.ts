import { logError } from 'common/base/logger'
import { isStartedQuietly } from 'common/base/quietly'
import { showToastLongCenter } from './toasts'

/**
 * The answer, or nothing and a toast that says so, unless nobody has asked. Whoever no longer waits gets neither. Where a
 * toast is not enough, `tell` says it in another way.
 */
export async function answerOrToast<Answer>(
  request: Promise<Answer | null | undefined>,
  isWanted: () => boolean,
  failureText: string | ((failure: unknown) => string),
  tell: (text: string) => void = showToastLongCenter,
): Promise<Answer | undefined> {
  const isQuiet = isStartedQuietly()
  let failure: unknown
  const answer = await request.catch(error => {
    logError(error)
    failure = error
  })
  if (!isWanted()) return undefined
  if (answer !== undefined && answer !== null) return answer
  if (!isQuiet) tell(typeof failureText === 'string' ? failureText : failureText(failure))
  return undefined
}
