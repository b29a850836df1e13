// What the content store will bring, with nothing in it.
import type { POIStatusDetails } from 'common/core/openingHours/openingHours'
import type { ExploreContentInfoPage, ExploreContentItem } from '../ExploreContent'
import type { ExploreSearchTermFeatureStore } from './ExploreSearchTermFeatureStore'
import type { SearchTermMapEntry } from './SearchTermMapStore'

export class ContentStore {
  content: ReadonlyMap<string, ExploreContentItem> = new Map()
  infoContent: ReadonlyMap<string, ExploreContentInfoPage> = new Map()
  /**
   * Answers undefined for any id, so a reader has to cope with an entry that has no status.
   */
  contentStatus = { get: (_id: string): POIStatusDetails | undefined => undefined }
  /**
   * Null means that there are no distances at all, while undefined from `get` means none for that
   * id.
   */
  contentDistance: { get(id: string): number | undefined } | null = null
  loading = false
  termsAndConditionsUrl = ''
  /**
   * `public` turns the parameter into a field of the same name.
   */
  constructor(public searchTermFeatureStore: ExploreSearchTermFeatureStore) {}
  initContent() {}
  async syncContent() {}
  async setTermsAndConditionsUrl(_language: string) {}
  /**
   * Resolves to a new empty array on each call, so a caller may change its result without
   * affecting another. The signal is not read: an aborted call resolves as well.
   */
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
