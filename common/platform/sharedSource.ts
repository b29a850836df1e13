type Listener<Value> = (value?: Value) => void

/** Tells the listener the latest value at once, if there is one, until the returned function is called. */
export type Follow<Value> = (listener: Listener<Value>) => () => void

/** One watch serves all listeners: Android has a single compass to give, and several maps may be open. */
export function createSharedSource<Value>(watch: (tell: Listener<Value>) => () => void): Follow<Value> {
  const listeners = new Set<Listener<Value>>()
  let latest: Value | undefined
  let stop = () => {}

  function start() {
    let isOver = false
    const stopWatch = watch(value => {
      if (isOver) return
      latest = value
      for (const listener of listeners) listener(value)
    })
    stop = () => {
      isOver = true
      latest = undefined
      stopWatch()
    }
  }
  return listener => {
    listeners.add(listener)
    if (listeners.size === 1) start()
    else if (latest !== undefined) listener(latest)
    return () => {
      listeners.delete(listener)
      if (listeners.size === 0) stop()
    }
  }
}
