/*
 * Opens links from a page: the app's own go through `ownLinks` to its subscribers, the others to
 * the browser.
 */
import { playableByConsole } from 'common/platform/windowDevice'
import type { Links } from './links'
import { ownLinks } from './ownLinks'

playableByConsole({ openLink: ownLinks.deliver })

export const links: Links = {
  open: async url => {
    if (ownLinks.includes(url)) ownLinks.deliver(url)
    else window.open(url, /^https?:/i.test(url) ? '_blank' : '_self', 'noopener')
  },
  canOpen: async url => ownLinks.includes(url) || /^(https?|tel|mailto):/i.test(url),
  // The page's own address is no link of the app; `?link=` plays one that starts it.
  takeLaunchUrl: async () => {
    const link = new URLSearchParams(window.location.search).get('link')
    // Taking the link out of the address makes a second call or a reload give null, so it is not
    // followed twice. The rest of the query goes with it.
    if (link) window.history.replaceState(window.history.state, '', window.location.pathname)
    return link
  },
  subscribe: ownLinks.subscribe,
  openAppSettings: () => Promise.reject(new Error('A page cannot open the settings of its browser')),
}
