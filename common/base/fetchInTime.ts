export const REQUEST_TIME_LIMIT = 20_000
export const UPLOAD_TIME_LIMIT = 120_000
/** Characters; only a request with a picture in it is longer. */
const UPLOAD_LENGTH = 50_000

// In the background an app's timers stand still, and go off late on its return, together with the answers that came
// meanwhile. These still have to be read.
const LATE = 1000
const TIME_TO_READ = 5000

/**
 * The platform's fetch, for texts. A request whose whole answer is not there in time fails like one without a
 * network: the platform itself would wait for ever, and so would everything that queues behind it.
 */
export const fetchInTime: typeof fetch = async (address, options = {}) => {
  const isUpload = typeof options.body === 'string' && options.body.length > UPLOAD_LENGTH
  const request = new AbortController()
  const abort = () => request.abort()
  if (options.signal?.aborted) abort()
  options.signal?.addEventListener('abort', abort)
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeIsUp = new Promise<never>((_, reject) => {
    const startTimer = (time: number) => {
      const end = Date.now() + time
      timer = setTimeout(() => {
        if (Date.now() - end > LATE) return startTimer(TIME_TO_READ)
        // First, and whatever becomes of the rest: not every platform stops reading when it is told to.
        reject(new Error('The service did not answer in time'))
        abort()
      }, time)
    }
    startTimer(isUpload ? UPLOAD_TIME_LIMIT : REQUEST_TIME_LIMIT)
  })
  try {
    return await Promise.race([timeIsUp, fetchText(address, { ...options, signal: request.signal })])
  } finally {
    clearTimeout(timer)
    options.signal?.removeEventListener('abort', abort)
  }
}

const fetchText: typeof fetch = async (address, options) => {
  const response = await fetch(address, options)
  const { status, statusText, headers } = response
  return new Response((await response.text()) || null, { status, statusText, headers })
}
