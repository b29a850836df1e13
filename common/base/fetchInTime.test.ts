import { fetchInTime, REQUEST_TIME_LIMIT, UPLOAD_TIME_LIMIT } from './fetchInTime'

const untilAborted = (options?: RequestInit) =>
  new Promise<never>((_, reject) =>
    options?.signal?.addEventListener('abort', () => reject(new Error('aborted'))),
  )

const neverAnswers: typeof fetch = (_, options) => untilAborted(options)
const stopsHalfway: typeof fetch = async (_, options) => ({ text: () => untilAborted(options) }) as never
const neverEnds: typeof fetch = async () => ({ text: () => new Promise(() => {}) }) as never

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['never answers', neverAnswers, '{}', REQUEST_TIME_LIMIT],
  ['stops in the middle of its answer', stopsHalfway, '{}', REQUEST_TIME_LIMIT],
  ['never ends its answer, not even when the app gives it up', neverEnds, '{}', REQUEST_TIME_LIMIT],
  ['takes a picture slowly', neverAnswers, 'x'.repeat(100_000), UPLOAD_TIME_LIMIT],
])('a request to a service that %s fails at its time limit', async (_, service, body, limit) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(service)
  const failed = jest.fn()
  fetchInTime('https://talvero.example', { method: 'POST', body }).catch(failed)

  await jest.advanceTimersByTimeAsync(limit - 1)
  expect(failed).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(failed).toHaveBeenCalledWith(new Error('The service did not answer in time'))
})

test('an answer that came while the guest was in another app still counts', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // Read on the return, when the time limit is long over.
    const text = () => new Promise(resolve => setTimeout(() => resolve('paid'), REQUEST_TIME_LIMIT + 100))
    return { text, status: 200 } as never
  })
  const answer = fetchInTime('https://talvero.example')
  jest.setSystemTime(Date.now() + 60_000)
  await jest.advanceTimersByTimeAsync(REQUEST_TIME_LIMIT + 100)
  expect(await (await answer).text()).toBe('paid')
})
