import { settings } from 'common/base/settings/settings'
import type { Links } from './links'
import { playableByConsole } from './windowDevice'

// A browser does not know the app's scheme: its links come back from here, as the phone's system would do it.

const listeners = new Set<(url: string) => void>()
const isOwnLink = (url: string) => url.startsWith(`${settings.app.urlScheme}://`)

const deliver = (url: string) =>
  setTimeout(() => {
    for (const listener of listeners) listener(url)
  })

playableByConsole({ openLink: deliver })

export const links: Links = {
  open: async url => {
    if (isOwnLink(url)) deliver(url)
    else window.open(url, /^https?:/i.test(url) ? '_blank' : '_self', 'noopener')
  },
  canOpen: async url => isOwnLink(url) || /^(https?|tel|mailto):/i.test(url),
  // The page's own address is no link of the app; `?link=` plays one that starts it.
  getLaunchUrl: async () => new URLSearchParams(window.location.search).get('link'),
  subscribe: listener => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
  openAppSettings: async () => {},
}
