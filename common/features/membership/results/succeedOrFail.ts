import { logError } from 'common/base/logger'

/** Nothing when no answer came. The backend may have done what it was asked for all the same. */
export const outcomeOrNothing = <Data>(request: Promise<{ data?: Data | null }>) =>
  request.then(
    ({ data }) => data,
    error => void logError(error),
  )

export function succeedOrFail<Success>({ success, failure }: { success?: Success; failure?: string }) {
  if (failure !== undefined) throw new Error(failure)
  return success as Success
}
