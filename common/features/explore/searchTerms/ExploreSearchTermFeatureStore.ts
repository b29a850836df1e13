/*
 * Keeps the search-term features of one language and picks the one for the current search.
 * `loadFeatures` fetches what changed since `lastSync` and merges it into `features`.
 * `setCurrentFeatureForSearchTerms` then looks only at that stored list, so a search needs no
 * request. The features, their language and the sync time belong together and are persisted
 * together.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { EPOCH, timeOfLoad } from 'common/backend/timeOfLoad'
import { isNonNullable } from 'common/base/guards'
import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef, runInAction } from 'mobx'
import type { SearchTermFeature } from './searchTermFeatures'

/**
 * `ids` lists the features that still exist, because a query for changed documents cannot tell
 * which were deleted. Texts are reduced to `$language`, so a stored feature is of use in that
 * language alone.
 */
const CHANGED_FEATURES = `*[][0]{
  "features": *[_type == "exploreSearchTermFeature" && _updatedAt > $since]{
    "id": _id,
    searchTerms,
    useSearchTermLayoutsAsContent,
    "layouts": layouts[]{
      _type,
      "title": title[$language],
      "description": description[$language],
      "deepLinkUrl": select(_type == "exploreSearchTermFeatureFullWidthCardDeepLink" => deepLinkUrl),
      "image": select(_type == "exploreSearchTermFeatureFullWidthCardDeepLink" => image),
      "content": content[defined(@->_id)]->{
        "id": select(_type == "exploreContentInfoPage" => id.current, _id),
        "type": _type
      }
    }
  },
  "ids": *[_type == "exploreSearchTermFeature"]._id
}`

interface FeatureChanges {
  features: SearchTermFeature[]
  /** Of all features that there are. */
  ids: string[]
}

/** Editors can publish a layout before all that it shows. */
const withoutGaps = (feature: SearchTermFeature): SearchTermFeature => ({
  ...feature,
  layouts:
    feature.layouts?.map(layout => ({ ...layout, content: layout.content?.filter(isNonNullable) })) ?? null,
})

export class ExploreSearchTermFeatureStore implements PersistableStore {
  persistenceKey = 'ExploreSearchTermFeatureStore'
  entrySamples = { features: { id: '' } }
  @observable accessor rehydrated = false
  /** Of the features. */
  @observable accessor language: string | null = null
  @observable accessor lastSync: string | null = null
  /**
   * Observed by reference: a change is noticed when the array is replaced, not when an item in it
   * is altered.
   */
  @observableRef accessor features: SearchTermFeature[] = []
  /** Of the search that is shown. */
  @observableRef accessor currentFeature: SearchTermFeature | null = null

  /** Loads what has changed since the last time; everything in a new language. */
  async loadFeatures(language: string) {
    const since = (language === this.language && this.lastSync) || EPOCH
    // Taken before the request, so that an edit made while it runs falls into the next load.
    const lastSync = timeOfLoad()
    try {
      const { features, ids } = await sanityApiClient.fetch<FeatureChanges>(CHANGED_FEATURES, {
        since,
        language,
      })
      const changedIds = features.map(({ id }) => id)
      // With hiking, lakes and huts stored, a changed hiking and the ids hiking and lakes, this
      // keeps lakes: huts is gone and hiking comes from the answer. The result is lakes, hiking,
      // as changed features move to the end.
      const unchanged = this.features.filter(({ id }) => ids.includes(id) && !changedIds.includes(id))
      runInAction(() => {
        this.features = [...unchanged, ...features.map(withoutGaps)]
        this.lastSync = lastSync
        this.language = language
      })
    } catch (error) {
      // An answer of null also ends here, because destructuring it throws. Features, language and
      // `lastSync` stay as they were, so the next load covers the same span again.
      logError(error)
    }
  }

  getFeatureForSearchTerms(terms: string[]) {
    // Terms are compared exactly, including case. If several features share a term, the first in
    // the list wins, and null `searchTerms` match nothing.
    return this.features.find(({ searchTerms }) => searchTerms?.some(term => terms.includes(term))) ?? null
  }

  setCurrentFeatureForSearchTerms(terms: string[]) {
    const feature = this.getFeatureForSearchTerms(terms)
    for (const { content } of feature?.layouts ?? []) {
      // Reports an empty list, including one that `withoutGaps` emptied, but not a layout whose
      // content is null or undefined.
      if (content?.length === 0) {
        logError(new RangeError(`Search term feature ${feature?.id} - feature has content length 0`))
      }
    }
    this.currentFeature = feature
  }

  clearCurrentFeature() {
    this.currentFeature = null
  }

  getPersistedValues() {
    return { features: this.features, lastSync: this.lastSync, language: this.language }
  }
}
