import NetInfo from '@react-native-community/netinfo'
import { settings } from 'common/base/settings/settings'

export interface Reachability {
  /** Tells the present state and every change, until the returned function is called. Null is "not known". */
  subscribe(listener: (state: { isInternetReachable: boolean | null }) => void): () => void
}

// An iPhone only knows that there is a network. Whether it leads anywhere, the package would ask a stranger.
NetInfo.configure({
  reachabilityUrl: settings.api.url,
  // Any answer shows that the backend can be reached.
  reachabilityTest: async () => true,
})

export const reachability: Reachability = { subscribe: listener => NetInfo.addEventListener(listener) }
