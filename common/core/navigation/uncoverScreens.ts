// Whoever covers the screens would also cover the one that a link opens.
const closers = new Set<() => void>()

/** Called before a link opens its screen. Returns what ends that. */
export function onLinkFollowed(close: () => void) {
  closers.add(close)
  return () => {
    closers.delete(close)
  }
}

export function uncoverScreens() {
  for (const close of [...closers]) close()
}
