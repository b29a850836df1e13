type Timer = (callback: () => void, time: number) => unknown

export const delay = (time: number, timer: Timer = setTimeout) =>
  new Promise<void>(resolve => {
    timer(resolve, time)
  })

/** Settles like the promise, but never earlier than the time; keeps spinners from flickering. */
export async function delayAtLeast<T>(promise: Promise<T>, time: number): Promise<T> {
  const [outcome] = await Promise.allSettled([promise, delay(time)])
  if (outcome.status === 'rejected') throw outcome.reason
  return outcome.value
}

/** Resolves without a value when the promise takes longer than the time. */
export const delayAtMost = <T>(promise: Promise<T>, time: number): Promise<T | undefined> =>
  Promise.race([promise, delay(time).then(() => undefined)])

/** Fails with the text "timeout" when the promise takes longer than the time. */
export const withTimeout = <T>(promise: Promise<T>, time: number): Promise<T> =>
  Promise.race([promise, rejectWithDelay('timeout', time)])

export const rejectWithDelay = (reason: unknown, time: number) =>
  delay(time).then<never>(() => Promise.reject(reason))

export const delayForAnimationFrame = () =>
  new Promise<void>(resolve => {
    requestAnimationFrame(() => resolve())
  })

export const mockDelay = () => delay(1500)
