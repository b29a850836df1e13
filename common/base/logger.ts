let userId: string | undefined

/** Never fails into its caller, whatever it is given. */
export function logError(error: unknown) {
  write('error', error)
}

export function logInfo(line: string) {
  write('info', line)
}

/** Later records carry this user's id, or none when the user has left. */
export async function identifyUserLogs(id?: string) {
  userId = id
}

function write(level: 'error' | 'info', entry: unknown) {
  try {
    console[level](...(userId ? [`[${userId}]`, entry] : [entry]))
  } catch {
    // Nothing can be done about a log that does not take records.
  }
}
