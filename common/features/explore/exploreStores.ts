/*
 * Creates the stores of the explore feature once, when the module loads, and wires them together.
 * Stores are passed through constructors, so each has to be created before those that take it. The
 * resulting map goes to the provider and also gives the context its type.
 */
import { EPOCH } from 'common/backend/timeOfLoad'
import { createExploreProvider } from 'common/core/contexts/featureContexts'
import { locationStore, timeStore } from 'common/core/global/globalStores'
import { notificationsStore } from 'common/features/analytics/notificationsStore'
import { timetableStore } from 'common/features/transport-timetable/timetableStore'
import { tableBookingStoreMock } from './booking/TableBookingStoreMock'
import { FavoritesStoreKavu } from './favorites/FavoritesStoreKavu'
import { ExploreFilterStore } from './filters/ExploreFilterStore'
import { ExploreContentStoreKavu } from './records/ExploreContentStoreKavu'
import { exploreSearchStore } from './search/ExploreSearchStoreBase'
import { ExploreStoreBase } from './search/ExploreStoreBase'
import { SearchTermMapStore } from './search/SearchTermMapStore'
import { ExploreSearchTermFeatureStore } from './searchTerms/ExploreSearchTermFeatureStore'

/**
 * Handed to exploreStore but not part of the map below, so components do not get it from the
 * provider directly.
 */
const filterStore = new ExploreFilterStore(timeStore)
const searchTermMapStore = new SearchTermMapStore()
export const favoritesStore = new FavoritesStoreKavu()
const searchTermFeatureStore = new ExploreSearchTermFeatureStore()
/**
 * Shares its search term store with the map below, so both work on the same instance. It starts
 * with no records.
 */
export const exploreContentStore = new ExploreContentStoreKavu(
  // Until the edition hands in its own.
  { records: () => [], syncTimestamp: EPOCH },
  timeStore,
  locationStore,
  timetableStore,
  searchTermFeatureStore,
)

/**
 * Comes last, as it takes the content, favourites, search term and filter stores created above.
 * The order of the arguments is the constructor's.
 */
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
  // Merges the map's type into the context's interface, so a store added to exploreStores is typed
  // there without a further step.
  interface ExploreStores extends ExploreStoreMap {}
}

export const ExploreProvider = createExploreProvider(exploreStores)
