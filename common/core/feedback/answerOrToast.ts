import { logError } from 'common/base/logger'
import { showToastLongCenter } from './toasts'

/** The answer, or nothing and a toast that says so. Whoever no longer waits for it gets neither. */
export async function answerOrToast<Answer>(
  request: Promise<Answer | null | undefined>,
  isWanted: () => boolean,
  failureText: string | ((failure: unknown) => string),
): Promise<Answer | undefined> {
  let failure: unknown
  const answer = await request.catch(error => {
    logError(error)
    failure = error
  })
  if (!isWanted()) return undefined
  if (answer !== undefined && answer !== null) return answer
  showToastLongCenter(typeof failureText === 'string' ? failureText : failureText(failure))
  return undefined
}
