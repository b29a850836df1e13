/**
 * Offers the members of the explore store with nothing behind them: the async methods resolve at
 * once to undefined, and the others return without changing state.
 */
const nothing = async () => {}

/**
 * The fields are plain, not MobX observables, so assigning to one does not make an observer
 * redraw.
 */
export class ExploreStore {
  contentStore = {
    initContent() {},
    syncContent: nothing,
    setTermsAndConditionsUrl: async (_language: string) => {},
  }
  searchStore = { searchText: '' }
  filterStore = {
    defaultSortOption: 'relevance',
    filterOnlyFavorites: false,
    setFilterOptions() {},
    setEventDateFilter() {},
  }
  searchTermFeatureStore = { loadFeatures: async (_language: string) => {} }
  searchTermMapStore = { loadSearchTermMap: nothing }
  favoritesStore = { loadFavorites: nothing, addFavorite: async (_id: string) => {} }
  notificationsStore = { loadNotifications: nothing }
  clearSearchResults() {}
  async openSearchResultsList() {}
  async openResultsDirectlyInMap() {}
  async setTableBookingFilter() {}
  async setSearchResultsAsFavorites() {}
  setSearchResultsForCurrentTerm() {}
  async handleSearchFiltersChanged() {}
  clearUserData() {}
}
