// Whoever covers the screens would also cover the one that a link opens.
const closers = new Set<() => unknown>()

/** Called before a link opens its screen, which waits for what is returned. Returns what ends that. */
export function onLinkFollowed(close: () => unknown) {
  closers.add(close)
  return () => {
    closers.delete(close)
  }
}

export const uncoverScreens = () => Promise.all([...closers].map(close => close()))
