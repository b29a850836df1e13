import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { computed, observable, observableRef } from 'mobx'

/** The records that the signed-in guest has marked. */
export class FavoritesStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'FavoritesStore'
  entrySamples = { favorites: '' }
  @observable accessor rehydrated = false
  /** Ids, in the backend's order. */
  @observableRef accessor favorites: string[] = []
  @observable accessor loading = false
  /** The backend was asked for them in vain, so an empty list says nothing. */
  @observable accessor loadFailed = false

  /** Says for an id whether it is a favourite. */
  @computed get favoritesMap(): Record<string, string> {
    return Object.fromEntries(this.favorites.map(id => [id, id]))
  }

  async loadFavorites() {}
  async addFavorite(_id: string) {}
  async removeFavorite(_id: string) {}

  clearUserData() {
    this.favorites = []
    this.loadFailed = false
  }

  getPersistedValues() {
    return { favorites: this.favorites }
  }
}
