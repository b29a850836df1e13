/** A phone's timers wait for the next frame, and the thread would idle until then. */
export const nextTurn = () =>
  new Promise<void>(resolve => {
    const schedule = globalThis.requestIdleCallback ?? setTimeout
    schedule(() => resolve())
  })
