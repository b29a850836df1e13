import { logError } from 'common/base/logger'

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
