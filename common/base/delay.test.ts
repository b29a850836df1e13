import { delayAtLeast, delayAtMost, rejectWithDelay, withTimeout } from './delay'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const never = new Promise<string>(() => {})

test('a quick failure is held back for the minimum time', async () => {
  let failure: unknown
  delayAtLeast(rejectWithDelay('no network', 10), 500).catch(reason => {
    failure = reason
  })

  await jest.advanceTimersByTimeAsync(499)
  expect(failure).toBeUndefined()
  await jest.advanceTimersByTimeAsync(1)
  expect(failure).toBe('no network')
})

test('a promise that never settles ends without a value, or with a timeout', async () => {
  const ended = Promise.allSettled([delayAtMost(never, 100), withTimeout(never, 100)])
  await jest.advanceTimersByTimeAsync(100)

  expect(await ended).toEqual([
    { status: 'fulfilled', value: undefined },
    { status: 'rejected', reason: 'timeout' },
  ])
})
