import { logError } from 'common/base/logger'
import { showToastLongCenter } from './toasts'

/** The answer, or nothing and the text as a toast. Whoever no longer waits for it gets neither. */
export async function answerOrToast<Answer>(
  request: Promise<Answer | null | undefined>,
  isWanted: () => boolean,
  failureText: string,
): Promise<Answer | undefined> {
  const answer = (await request.catch(logError)) ?? undefined
  if (!isWanted()) return undefined
  if (answer === undefined) showToastLongCenter(failureText)
  return answer
}
