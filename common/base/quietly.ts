let isQuiet = false

/**
 * Starts what the guest has not asked for, such as a refresh at a return: when it fails, what is shown stays, and no
 * toast tells of it. Whoever might show one looks at `isStartedQuietly` before waiting for anything.
 */
export function quietly<Result>(start: () => Result) {
  isQuiet = true
  try {
    return start()
  } finally {
    isQuiet = false
  }
}

export const isStartedQuietly = () => isQuiet
