import { logError } from 'common/core/logger'

/** What the app reports must never get in the way of what the guest does. */
export const neverFailing =
  <Args extends unknown[]>(report: (...args: Args) => void) =>
  (...args: Args) => {
    try {
      report(...args)
    } catch (error) {
      logError(error)
    }
  }
