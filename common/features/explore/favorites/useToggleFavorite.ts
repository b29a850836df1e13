import { useExploreContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { navigateToExploreScreen } from 'common/core/navigation/NavigationService'

/** Favourites belong to an account: a guest without one gets to the sign-in. */
export function useToggleFavorite() {
  const { exploreStore } = useExploreContext()
  const { userStore } = useLoginContext()
  return async (id: string) => {
    if (!userStore.isLoggedIn) return navigateToExploreScreen('ExploreLogin')
    const { favoritesStore } = exploreStore
    if (id in favoritesStore.favoritesMap) await favoritesStore.removeFavorite(id)
    else await favoritesStore.addFavorite(id)
    exploreStore.forceResultListUpdate()
  }
}
