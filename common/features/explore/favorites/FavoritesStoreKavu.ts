/*
 * Keeps a guest's favourites in step with the backend. Loads and changes share one queue, and the
 * answer to a change carries the whole list, which replaces the known one through `question`
 * instead of being patched in. Each call is tied to the abort signal of the session in which it
 * was asked for, so once the user data is cleared a late answer to a change neither touches the
 * list nor shows a toast.
 */
import { kavuMutate } from 'common/backend/kavuMutate'
import { kavuQuery } from 'common/backend/kavuQuery'
import {
  FavoriteAddFavoriteDocument,
  FavoriteGetFavoritesDocument,
  FavoriteRemoveFavoriteDocument,
} from 'common/backend/operations.generated'
import { logError } from 'common/base/logger'
import { isStartedQuietly } from 'common/base/quietly'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { trackFavoriteAdded, trackFavoriteRemoved } from 'common/features/analytics/exploreTracking'
import { t } from 'i18next'
import { FavoritesStoreBase } from './FavoritesStoreBase'

interface Answer {
  favorites: { itemId: string }[] | null
}

// The backend keeps all kinds of records under this one.
const contentType = 'POI'

/**
 * Null favourites give undefined, which `change` treats as a failure; an empty list is a valid
 * answer and passes, as `[]` is truthy.
 */
const idsIn = ({ favorites }: Answer) => favorites?.map(({ itemId }) => itemId)

export class FavoritesStoreKavu extends FavoritesStoreBase {
  private lastCall: Promise<unknown> = Promise.resolve()
  /** Aborted when the guest leaves. */
  private session = new AbortController()

  override async loadFavorites() {
    await this.inTurn(() => this.question.ask())
  }

  override async addFavorite(itemId: string) {
    const variables = { itemId, contentType } as const
    const isAdded = await this.change(
      () => kavuMutate({ mutation: FavoriteAddFavoriteDocument, variables }),
      () => t('Favorite - Add favorite error', 'An error occurred adding your favorite'),
    )
    if (isAdded) trackFavoriteAdded(itemId, [...this.favorites])
  }

  override async removeFavorite(itemId: string) {
    const variables = { itemId, contentType } as const
    const isRemoved = await this.change(
      () => kavuMutate({ mutation: FavoriteRemoveFavoriteDocument, variables }),
      () => t('Favorite - Remove favorite error', 'An error occurred removing your favorite'),
    )
    if (isRemoved) trackFavoriteRemoved(itemId, [...this.favorites])
  }

  override clearUserData() {
    super.clearUserData()
    this.session.abort()
    this.session = new AbortController()
    this.lastCall = Promise.resolve()
    // A change cut off by the abort leaves the flag alone in its `finally`, so it has to be reset
    // here.
    this.saving = false
  }

  protected override async fetchFavorites() {
    return idsIn(await kavuQuery({ query: FavoriteGetFavoritesDocument, variables: { contentType } }))
  }

  private async change(ask: () => Promise<Answer>, failureText: () => string) {
    // Signal and quietness are read at the call itself: when the turn comes, a new session may
    // have begun.
    const { signal } = this.session
    const isQuiet = isStartedQuietly()
    this.saving = true
    return this.inTurn(async () => {
      // The change before it has just ended.
      this.saving = true
      try {
        const ids = idsIn(await ask())
        if (signal.aborted) return false
        if (!ids) throw new Error('No favourites came back')
        this.question.receive(ids)
        return true
      } catch (error) {
        // Caught and turned into false, so the next call in the queue still gets its turn.
        logError(error)
        if (signal.aborted) return false
        if (!isQuiet) showToastShortCenter(failureText())
        return false
      } finally {
        if (!signal.aborted) this.saving = false
      }
    })
  }

  /** One after the other: every answer brings the whole list, and the last one must be the newest. */
  private inTurn<Result>(call: () => Promise<Result>) {
    const { signal } = this.session
    // A call whose session ended while it waited is not sent; its undefined counts as not done, so
    // nothing is tracked.
    const turn = this.lastCall.then(() => (signal.aborted ? undefined : call()))
    this.lastCall = turn
    return turn
  }
}
