import { fetchInTime } from 'common/base/fetchInTime'
import { logInfo } from 'common/base/logger'

/**
 * Behaves as `fetchInTime`. The log tells which operation ran, how it ended and how long it took; headers,
 * variables and answers stay out of it, since they carry passwords, tokens and personal data.
 */
export const fetchWithLogging: typeof fetch = async (address, options) => {
  const operation = operationNameOf(options?.body)
  const start = Date.now()
  try {
    const response = await fetchInTime(address, options)
    logInfo(`${operation}: ${response.status} after ${Date.now() - start} ms`)
    return response
  } catch (error) {
    logInfo(`${operation}: no answer after ${Date.now() - start} ms`)
    throw error
  }
}

/** The client writes the name first, so that a body of megabytes need not be parsed for it. */
const operationNameOf = (body: unknown) =>
  (typeof body === 'string' && /^{"operationName":"(\w+)"/.exec(body)?.[1]) || 'request'
