import { createExploreProvider } from 'common/core/contexts/featureContexts'
import { locationStore, timeStore } from 'common/core/global/globalStores'
import { notificationsStore } from 'common/features/analytics/notificationsStore'
import { timetableStore } from 'common/features/transport-timetable/timetableStore'
import { servicesUrl } from 'common/platform/servicesUrl'
import { ContentSnapshot } from 'content/contentSnapshot'
import { ExploreContentStoreKavu } from './stores/ExploreContentStoreKavu'
import { ExploreFilterStore } from './stores/ExploreFilterStore'
import { exploreSearchStore } from './stores/ExploreSearchStoreBase'
import { ExploreSearchTermFeatureStore } from './stores/ExploreSearchTermFeatureStore'
import { ExploreStoreBase } from './stores/ExploreStoreBase'
import { FavoritesStoreKavu } from './stores/FavoritesStoreKavu'
import { SearchTermMapStore } from './stores/SearchTermMapStore'
import { tableBookingStoreMock } from './stores/TableBookingStoreMock'

const filterStore = new ExploreFilterStore()
const searchTermMapStore = new SearchTermMapStore()
export const favoritesStore = new FavoritesStoreKavu()
const searchTermFeatureStore = new ExploreSearchTermFeatureStore()
export const exploreContentStore = new ExploreContentStoreKavu(
  new ContentSnapshot(servicesUrl),
  timeStore,
  locationStore,
  timetableStore,
  searchTermFeatureStore,
)

export const exploreStore = new ExploreStoreBase(
  tableBookingStoreMock,
  exploreContentStore,
  favoritesStore,
  searchTermMapStore,
  filterStore,
  locationStore,
)

const exploreStores = {
  exploreStore,
  searchTermFeatureStore,
  exploreContentStore,
  favoritesStore,
  searchTermMapStore,
  exploreSearchStore,
  notificationsStore,
}

type ExploreStoreMap = typeof exploreStores

declare module 'common/core/contexts/featureContexts' {
  interface ExploreStores extends ExploreStoreMap {}
}

export const ExploreProvider = createExploreProvider(exploreStores)
