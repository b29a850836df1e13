import { AuthProvider } from './AuthProvider'

interface UserStore {
  isLoggedIn: boolean
  /** The backend has ended the session, and the guest has been told. */
  isSessionOver?: boolean
  onLogIn(): Promise<void>
  /** Does nothing while a sign-out is running. */
  logOut(forced?: boolean): Promise<void>
}

/** Lets requests and services reach the user store, which itself sends requests. */
export class UserProvider {
  private static store: UserStore | undefined = undefined

  static setStore(store: UserStore) {
    UserProvider.store = store
  }

  static get isLoggedIn() {
    return UserProvider.store?.isLoggedIn ?? false
  }

  static get isSessionOver() {
    return UserProvider.store?.isSessionOver ?? false
  }

  static async onLogIn() {
    await UserProvider.store?.onLogIn()
  }

  /** A guest who never finished signing in may still hold a token; it goes without a message. */
  static async logOut(forced: boolean) {
    if (UserProvider.isLoggedIn) await UserProvider.store?.logOut(forced)
    else if (await AuthProvider.getAccessToken()) await UserProvider.store?.logOut()
  }
}
