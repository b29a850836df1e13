/*
 * Gives a callback that adds a favourite or removes it again.
 */
import { useExploreContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'
import { useCallback } from 'react'

/** Favourites belong to an account: a guest without one gets to the sign-in. */
export function useToggleFavorite() {
  const { favoritesStore } = useExploreContext()
  const { userStore } = useLoginContext()
  return useCallback(
    async (id: string) => {
      if (!userStore.isLoggedIn) return navigateToExploreScreen('ExploreLogin')
      // Looked up at the moment of the press, not when the callback is made, so the callback can
      // stay the same while favourites change.
      if (id in favoritesStore.favoritesMap) await favoritesStore.removeFavorite(id)
      else await favoritesStore.addFavorite(id)
    },
    [favoritesStore, userStore],
  )
}
