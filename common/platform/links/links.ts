import { hasRestartedItself } from 'common/platform/start/restartApp'
import { Linking } from 'react-native'
import { ownLinks } from './ownLinks'

type UrlListener = (url: string) => void

export interface Links {
  /** Opens the address outside, or brings it back to `subscribe` when it is one of the app's own. */
  open(url: string): Promise<void>
  canOpen(url: string): Promise<boolean>
  /** The link that started the app, once: the guest follows it only then. */
  takeLaunchUrl(): Promise<string | null>
  subscribe(listener: UrlListener): () => void
  /** Rejects where the guest has to open them. */
  openAppSettings(): Promise<void>
}

let isTaken = false

export const links: Links = {
  open: async url => {
    if (ownLinks.includes(url)) ownLinks.deliver(url)
    else await Linking.openURL(url)
  },
  canOpen: url => Linking.canOpenURL(url),
  takeLaunchUrl: async () => {
    if (isTaken) return null
    isTaken = true
    return (await hasRestartedItself()) ? null : await Linking.getInitialURL()
  },
  subscribe: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    const unsubscribe = ownLinks.subscribe(listener)
    return () => {
      subscription.remove()
      unsubscribe()
    }
  },
  openAppSettings: () => Linking.openSettings(),
}
