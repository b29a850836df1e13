import { Linking } from 'react-native'
import { ownLinks } from './ownLinks'

type UrlListener = (url: string) => void

export interface Links {
  /** Opens the address outside, or brings it back to `subscribe` when it is one of the app's own. */
  open(url: string): Promise<void>
  canOpen(url: string): Promise<boolean>
  getLaunchUrl(): Promise<string | null>
  subscribe(listener: UrlListener): () => void
  /** Rejects where the guest has to open them. */
  openAppSettings(): Promise<void>
}

export const links: Links = {
  open: async url => {
    if (ownLinks.includes(url)) ownLinks.deliver(url)
    else await Linking.openURL(url)
  },
  canOpen: url => Linking.canOpenURL(url),
  getLaunchUrl: () => Linking.getInitialURL(),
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
