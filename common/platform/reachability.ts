import NetInfo from '@react-native-community/netinfo'

export interface Reachability {
  /** Tells the present state and every change, until the returned function is called. Null is "not known". */
  subscribe(listener: (state: { isInternetReachable: boolean | null }) => void): () => void
}

export const reachability: Reachability = { subscribe: listener => NetInfo.addEventListener(listener) }
