import { logError } from './logger'

/** For what must never get in the way of the rest, such as the app's reports in that of what the guest does. */
export const neverFailing =
  <Args extends unknown[]>(act: (...args: Args) => void) =>
  (...args: Args) => {
    try {
      act(...args)
    } catch (error) {
      logError(error)
    }
  }
