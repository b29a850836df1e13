import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { Question } from 'common/core/stores/Question'
import { computed, observable, observableRef } from 'mobx'

/** The records that the signed-in guest has marked. */
export class FavoritesStoreBase implements PersistableStore {
  enabled = true
  persistenceKey = 'FavoritesStore'
  entrySamples = { favorites: '' }
  @observable accessor rehydrated = false
  /** Ids, in the backend's order. */
  @observableRef accessor favorites: string[] = []
  /** The guest adds or removes some. */
  @observable accessor saving = false
  /** An empty list says nothing before its answer. */
  readonly question = new Question(
    () => this.fetchFavorites(),
    ids => {
      this.favorites = ids
    },
  )

  /** Says for an id whether it is a favourite. */
  @computed get favoritesMap(): Record<string, string> {
    return Object.fromEntries(this.favorites.map(id => [id, id]))
  }

  async loadFavorites() {}
  async addFavorite(_id: string) {}
  async removeFavorite(_id: string) {}

  clearUserData() {
    this.favorites = []
    this.question.drop()
  }

  getPersistedValues() {
    return { favorites: this.favorites }
  }

  protected async fetchFavorites(): Promise<string[] | undefined> {
    return undefined
  }
}
