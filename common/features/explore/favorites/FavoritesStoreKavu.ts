import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  FavoriteAddFavoriteDocument,
  FavoriteGetFavoritesDocument,
  FavoriteRemoveFavoriteDocument,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { trackFavoriteAdded, trackFavoriteRemoved } from 'common/features/analytics/exploreTracking'
import { t } from 'i18next'
import { runInAction } from 'mobx'
import { FavoritesStoreBase } from './FavoritesStoreBase'

interface Answer {
  favorites: { itemId: string }[] | null
}

// The backend keeps all kinds of records under this one.
const contentType = 'POI'

export class FavoritesStoreKavu extends FavoritesStoreBase {
  private lastCall = Promise.resolve(false)
  /** Aborted when the guest leaves. */
  private session = new AbortController()

  override async loadFavorites() {
    await this.call(() => kavuQuery({ query: FavoriteGetFavoritesDocument, variables: { contentType } }))
  }

  override async addFavorite(itemId: string) {
    const variables = { itemId, contentType } as const
    const isAdded = await this.call(
      () => kavuMutate({ mutation: FavoriteAddFavoriteDocument, variables }),
      () => t('Favorite - Add favorite error', 'An error occurred adding your favorite'),
    )
    if (isAdded) trackFavoriteAdded(itemId, [...this.favorites])
  }

  override async removeFavorite(itemId: string) {
    const variables = { itemId, contentType } as const
    const isRemoved = await this.call(
      () => kavuMutate({ mutation: FavoriteRemoveFavoriteDocument, variables }),
      () => t('Favorite - Remove favorite error', 'An error occurred removing your favorite'),
    )
    if (isRemoved) trackFavoriteRemoved(itemId, [...this.favorites])
  }

  override clearUserData() {
    super.clearUserData()
    this.session.abort()
    this.session = new AbortController()
    this.lastCall = Promise.resolve(false)
    this.loading = false
  }

  /** One after the other: every answer brings the whole list, and the last one must be the newest. */
  private call(ask: () => Promise<Answer>, failureText?: () => string) {
    const { signal } = this.session
    this.lastCall = this.lastCall.then(async () => {
      if (signal.aborted) return false
      this.loading = true
      try {
        const { favorites } = await ask()
        if (signal.aborted) return false
        if (!favorites) throw new Error('No favourites came back')
        runInAction(() => {
          this.favorites = favorites.map(({ itemId }) => itemId)
          this.loadFailed = false
        })
        return true
      } catch (error) {
        logError(error)
        if (signal.aborted) return false
        if (failureText) showToastShortCenter(failureText())
        else this.loadFailed = true
        return false
      } finally {
        if (!signal.aborted) this.loading = false
      }
    })
    return this.lastCall
  }
}
