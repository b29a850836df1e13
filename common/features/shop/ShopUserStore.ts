/** What the shop's stores need of the user store. */
export interface ShopUserStore {
  readonly isLoggedIn: boolean
  addClearUserDataStore(store: { clearUserData(): void }): void
}
