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

/** Whether the guest has followed the link that started the app. */
let isFollowed = hasRestartedItself

/** Who leaves Android's app by Back closes its window alone. Another link may open the next one. */
export const awaitNextLaunch = () => {
  isFollowed = async () => false
}

export const links: Links = {
  open: async url => {
    if (ownLinks.includes(url)) ownLinks.deliver(url)
    else await Linking.openURL(url)
  },
  canOpen: url => Linking.canOpenURL(url),
  takeLaunchUrl: async () => {
    const wasFollowed = isFollowed()
    isFollowed = async () => true
    return (await wasFollowed) ? null : await Linking.getInitialURL()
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
