// Whoever covers the screens would also cover the one that a link opens.
const closers = new Set<() => unknown>()

/** Called before a link opens its screen, which waits for what is returned. Returns what ends that. */
export function onLinkFollowed(close: () => unknown) {
  closers.add(close)
  return () => {
    closers.delete(close)
  }
}

/** From the top: an iPhone that takes away a modal below a page takes the page, and leaves the modal over the screens. */
export async function uncoverScreens() {
  for (const close of [...closers].reverse()) await close()
}
