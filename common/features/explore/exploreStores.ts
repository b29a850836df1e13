import { createExploreProvider } from 'common/core/contexts/featureContexts'
import { ExploreStore } from './stores/ExploreStore'

export const exploreStore = new ExploreStore()

const { searchTermFeatureStore, favoritesStore, searchTermMapStore, notificationsStore } = exploreStore

const exploreStores = {
  exploreStore,
  searchTermFeatureStore,
  favoritesStore,
  searchTermMapStore,
  notificationsStore,
}

type ExploreStoreMap = typeof exploreStores

declare module 'common/core/contexts/featureContexts' {
  interface ExploreStores extends ExploreStoreMap {}
}

export const ExploreProvider = createExploreProvider(exploreStores)
