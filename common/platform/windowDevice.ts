type Play = (...args: never[]) => unknown

/**
 * What only a phone can bring (a link from outside, a push message, a position) is played from the console of
 * the page: `window.device.openLink('talverobeta://live')`. Exists in browsers only.
 */
export function playableByConsole(plays: Record<string, Play>) {
  const page = window as unknown as { device?: Record<string, Play> }
  page.device = { ...page.device, ...plays }
}
