/** What the shop's stores need of the user store. */
export interface ShopUserStore {
  readonly isLoggedIn: boolean
  readonly isLoggingOut: boolean
  readonly userId: string | null
  addClearUserDataStore(store: { clearUserData(): void }): void
}
