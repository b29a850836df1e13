import distance from '@turf/distance'
import { dataOrFailure } from 'common/backend/dataOrFailure'
import { kavuBackendApollo } from 'common/backend/kavuBackendApollo'
import { GetUpdatedExploreContentDocument } from 'common/backend/operations.generated'
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { momentTz } from 'common/base/dateTime/momentTz'
import { getValidatedExploreLocationObject } from 'common/base/guards'
import { logError } from 'common/base/logger'
import { remembered } from 'common/base/remembered'
import type { LocationStore } from 'common/core/global/LocationStore'
import type { TimeStore } from 'common/core/global/TimeStore'
import { getPOIStatusDetailsFromOpenTimes } from 'common/core/openingHours/openingHours'
import type { TransportHighlightStation } from 'common/features/transport-timetable/highlights/TransportHighlightStation'
import { computed, observable, observableRef } from 'mobx'
import { CONTENT_STORE_DEFAULT_FUSE_OPTIONS } from '../search/contentSearchOptions'
import { FuzzyIndex } from '../search/FuzzyIndex'
import type { SearchTermMapEntry } from '../search/SearchTermMapStore'
import type { ExploreSearchTermFeatureStore } from '../searchTerms/ExploreSearchTermFeatureStore'
import {
  type ExploreContentInfoPage,
  type ExploreContentItem,
  type ExploreContentTour,
  isExploreContentTour,
} from './ExploreContent'
import { isOver } from './eventOccurrences'
import { getTourStatus } from './tourLooks'

const MAX_RESULTS = 50
const TERMS_URL = '*[_type == "settingsGlobal"][0].termsAndConditionsUrl[$language]'

interface TimetableStore {
  setTransportHighlightStations(blocks: TransportHighlightStation[]): void
}

interface AttributeStore {
  /** Premium webcams are for some guests only. */
  hasPremium: boolean
}

/** All records that the app knows, and what it can say about them here and now. */
export class ExploreContentStoreBase {
  @observableRef accessor staticContent: ReadonlyMap<string, ExploreContentItem> = new Map()
  /** By the keys that links name the pages by. */
  @observableRef accessor infoContent: ReadonlyMap<string, ExploreContentInfoPage> = new Map()
  /** Records are on their way, from the snapshot or from the backend. */
  @observable accessor loadingContent = false
  /** The day on which the backend last told what has changed since the snapshot; empty before that. */
  @observable accessor syncedOn = ''
  /** It was last asked in vain. */
  @observable accessor syncFailed = false
  @observable accessor termsAndConditionsUrl = ''
  /** A guest may search before the records that came with the app are there. */
  snapshotMapped: Promise<unknown> = Promise.resolve()

  constructor(
    private timeStore: TimeStore,
    private locationStore: LocationStore,
    protected timetableStore: TimetableStore,
    readonly searchTermFeatureStore: ExploreSearchTermFeatureStore,
    private attributeStore: AttributeStore = { hasPremium: true },
  ) {}

  /** Holds a search up only until there is something to find: a refresh may take as long as the network does. */
  @computed get loading() {
    return this.loadingContent && this.content.size === 0
  }

  /** Until the last sync has worked nobody knows of new events, nor of new days of old ones. */
  get syncState() {
    if (this.syncFailed) return 'failed'
    return this.syncedOn ? 'done' : 'waiting'
  }

  /** The last sync has failed, or a new day has begun since. */
  get needsSync() {
    return this.syncFailed || (this.syncedOn !== '' && this.syncedOn !== this.today)
  }

  /** Kept alive, like the search index, for readers that no screen observes through. */
  @computed({ keepAlive: true }) get content(): ReadonlyMap<string, ExploreContentItem> {
    return new Map<string, ExploreContentItem>([...this.staticContent, ...this.infoContent])
  }

  @computed get contentList() {
    return [...this.content.values()]
  }

  /** Worked out for the records that are asked for: a screen shows a few of thousands. */
  @computed get contentStatus() {
    const { content } = this
    const now = momentTz(this.referenceDateTime)
    return {
      get: remembered(id => {
        const item = content.get(id)
        return item && getPOIStatusDetailsFromOpenTimes(item.openTimes, now)
      }),
    }
  }

  /** Kilometres from the guest; null while nobody knows where that is. */
  @computed get contentDistance() {
    const { content } = this
    const { location } = this.locationStore
    if (!location) return null
    const guest = [location.longitude, location.latitude]
    return {
      get: remembered(id => {
        const { lon, lat, isValidLocation } = getValidatedExploreLocationObject(content.get(id)?.location)
        return isValidLocation ? distance(guest, [lon, lat]) : undefined
      }),
    }
  }

  getDistanceForEntry(id: string) {
    return this.contentDistance?.get(id) || undefined
  }

  /** Tells an event whose days are all over, as far as the app knows by now. */
  @computed get isOver() {
    const { now } = this
    const isKnown = this.syncState === 'done'
    return (item: ExploreContentItem) => isKnown && isOver(item, now)
  }

  /** Tells the state of a tour today. One that was open on another day may have been closed since. */
  @computed get tourStatus() {
    const { today, syncedOn } = this
    return (tour: ExploreContentTour) => {
      const status = getTourStatus(tour, today)
      return status === 'OPEN' && syncedOn !== today ? 'UNKNOWN' : status
    }
  }

  filterContentByIds(ids: string[]) {
    return ids.flatMap(id => this.content.get(id) ?? [])
  }

  /** Best first. Stops with nothing when the signal says that the text has changed. */
  async getResultsForSearchTerm(term: string, limit = MAX_RESULTS, signal?: AbortSignal) {
    const results = await this.searchIndex.search(term, limit || MAX_RESULTS, signal)
    if (this.attributeStore.hasPremium) return results
    return results.filter(({ contentType, premium }) => !(contentType === 'webcam' && premium))
  }

  /** What editors make of a search, from all records or from the results for the text. */
  async getContentForSearchTermProps(
    { searchWithinCategory, contentType, tourDifficulties, tourType, categories }: SearchTermMapEntry,
    searchText: string,
    signal?: AbortSignal,
  ) {
    const items = searchWithinCategory
      ? await this.getResultsForSearchTerm(searchText, MAX_RESULTS, signal)
      : this.searchableContent
    return items.filter(item => {
      if (contentType && item.contentType !== contentType) return false
      if (contentType === 'tour' && isExploreContentTour(item)) {
        if (tourDifficulties && !tourDifficulties.includes(item.difficulty)) return false
        if (tourType && !tourType.includes(item.primaryCategory.id)) return false
      }
      return !categories || !!item.categories?.some(({ id }) => categories.includes(id))
    })
  }

  async setTermsAndConditionsUrl(language: string) {
    try {
      const url = await sanityApiClient.fetch<unknown>(TERMS_URL, { language })
      this.termsAndConditionsUrl = typeof url === 'string' ? url : ''
    } catch (error) {
      logError(error)
    }
  }

  /** What changed since the time, in all languages. Fails when a list got lost on the way. */
  protected async getUpdatedKavuExploreContent(lastSyncTimestamp: string) {
    const request = kavuBackendApollo.query({
      query: GetUpdatedExploreContentDocument,
      variables: { lastSyncTimestamp },
    })
    const { updatedExploreContent } = await dataOrFailure(request)
    const { items, deleted } = updatedExploreContent ?? {}
    const { errors } = await request
    // Where nothing has changed, a list may be missing without an error.
    if (errors?.length && !(items && deleted)) throw new Error('Not all changes of the records came')
    return { items: items ?? [], deleted: deleted ?? [] }
  }

  /** Moves on every five minutes, unlike the clock that it is read from. */
  @computed get referenceDateTime() {
    return this.timeStore.referenceDateTime
  }

  /** "YYYY-MM-DD HH:mm", of the same clock. */
  @computed get now() {
    return momentTz(this.referenceDateTime).format('YYYY-MM-DD HH:mm')
  }

  /** "YYYY-MM-DD" */
  get today() {
    return this.timeStore.dateToday
  }

  @computed private get searchableContent() {
    const { today } = this
    return this.contentList.filter(item => item.title && !item.hideFromSearch && !isOver(item, today))
  }

  @computed({ keepAlive: true }) private get searchIndex() {
    return new FuzzyIndex(this.searchableContent, CONTENT_STORE_DEFAULT_FUSE_OPTIONS)
  }
}
