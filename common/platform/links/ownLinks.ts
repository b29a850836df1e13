import { settings } from 'common/base/settings/settings'

// A browser does not know the app's scheme, and Android counts a link that comes back through the system as a
// return to the foreground. So the app hands its own links to itself.

const listeners = new Set<(url: string) => void>()

export const ownLinks = {
  includes: (url: string) => url.startsWith(`${settings.app.urlScheme}://`),

  /** Later, as the system would. */
  deliver(url: string) {
    setTimeout(() => {
      for (const listener of listeners) listener(url)
    })
  },

  subscribe(listener: (url: string) => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
