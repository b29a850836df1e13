import { logError } from 'common/base/logger'

/** A request that failed has no outcome, and so the general text. */
export const outcomeOrNothing = <Data>(request: Promise<{ data?: Data | null }>) =>
  request.then(
    ({ data }) => data,
    error => void logError(error),
  )

export function succeedOrFail({ failure }: { failure?: string }) {
  if (failure !== undefined) throw new Error(failure)
}
