// What other parts of the feature will bring, with nothing in it.
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import type { ExploreContentInfoPage, ExploreContentItem, ExploreContentTour } from '../ExploreContent'
import type { FilterOptionWithCount } from '../exploreFilters'
import type { ExploreSearchTermFeatureStore } from './ExploreSearchTermFeatureStore'
import type { SearchTermMapEntry } from './SearchTermMapStore'

export class ContentStore {
  content: Record<string, ExploreContentItem> = {}
  infoContent: Record<string, ExploreContentInfoPage> = {}
  contentStatus: Record<string, POIStatusDetails> = {}
  contentDistance: Record<string, number> | null = null
  loading = false
  termsAndConditionsUrl = ''
  constructor(public searchTermFeatureStore: ExploreSearchTermFeatureStore) {}
  initContent() {}
  async syncContent() {}
  async setTermsAndConditionsUrl(_language: string) {}
  async getResultsForSearchTerm(
    _term: string,
    _limit?: number,
    _signal?: AbortSignal,
  ): Promise<ExploreContentItem[]> {
    return []
  }
  async getContentForSearchTermProps(
    _props: SearchTermMapEntry,
    _text: string,
    _signal?: AbortSignal,
  ): Promise<ExploreContentItem[]> {
    return []
  }
  filterContentByIds(_ids: string[]): ExploreContentItem[] {
    return []
  }
  getDistanceForEntry(_id: string): number | undefined {
    return undefined
  }
}

export const notificationsStore = {
  async loadNotifications() {},
  clearUserData() {},
}

const none = (_records: ExploreContentItem[]) => false
export const allowOpenHoursForPOIs = none
export const allowBookATableForPOIs = none
export const allowOnlineGastroOrdersForPOIs = none
export const allowTourFiltersForPOIs = none
export const getCategoriesWithCountsFromPOIs = (_records: ExploreContentItem[]): FilterOptionWithCount[] => []
export const getTagsWithCountsFromPOIs = getCategoriesWithCountsFromPOIs
export const getReservationIdsMappedToRestaurantId = (
  _records: ExploreContentItem[],
): Record<string, string> => ({})

type Option = { id: string; text: string }
export const getExploreTourDifficultyOptionsWithCounts = (_tours: ExploreContentTour[]): Option[] => []
export const getExploreTourOpenStatusOptionsWithCounts = (_tours: ExploreContentTour[]): Option[] => []
export const getExploreTourCommunesOptionsWithCounts = (
  _tours: ExploreContentTour[],
): FilterOptionWithCount[] => []
export const tourFeaturesFromResultSet = (_records: ExploreContentItem[]): GeoJSON.Feature[] => []
export const getCommaSeparatedStringFromDifficulties = (_difficulties: string[]) => ''
export const getStatusTextForTourStatus = (_status: string) => ''

export const trackEventsForSearchProps = (_props: SearchTermMapEntry | null, _term: string) => {}
export const trackEventsForExploreDetailView = (_record: ExploreContentItem) => {}
export const trackFavoritesPageView = () => {}
export const trackFavoriteAdded = (_id: string, _favorites: string[]) => {}
export const trackFavoriteRemoved = trackFavoriteAdded
