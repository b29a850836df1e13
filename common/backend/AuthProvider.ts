import { delay } from 'common/base/delay'

/** A link of the app, a route, a web page, or the empty text for nowhere. */
export type LoginRedirectTarget =
  string | { routeName: keyof ReactNavigation.RootParamList; params?: object } | { url: string }

interface AuthStore {
  /** Without a value while nobody is signed in. */
  getAccessToken(): Promise<string | null | undefined>
  setRedirectAfterLogin(target: LoginRedirectTarget): void
}

const WAITS_FOR_STORE = [1000, 2000, 6000]

/** Lets requests and services reach the auth store, which itself sends requests. */
export class AuthProvider {
  private static store: AuthStore | undefined = undefined

  static setStore(store: AuthStore) {
    AuthProvider.store = store
  }

  static setRedirectAfterLogin(target: LoginRedirectTarget) {
    AuthProvider.store?.setRedirectAfterLogin(target)
  }

  static async getAccessToken() {
    for (const time of WAITS_FOR_STORE) {
      if (AuthProvider.store) break
      await delay(time)
    }
    if (!AuthProvider.store) throw new Error('Not ready')
    return await AuthProvider.store.getAccessToken()
  }
}
