import { sanityApiClient } from 'common/backend/sanityApiClient'
import { timeOfLoad } from 'common/backend/timeOfLoad'
import { logError } from 'common/base/logger'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import Fuse from 'fuse.js'
import { observable, observableRef, runInAction } from 'mobx'
import type { ExploreContentType } from '../records/ExploreContent'

/** What editors make of a search for one of the terms. */
export interface SearchTermMapEntry {
  /** In all languages. */
  terms: string[]
  /** Opens in place of a search. */
  deepLinkUrl?: string
  contentType?: ExploreContentType
  categories?: string[]
  tourType?: string
  tourDifficulties?: string[]
  /** Looks among the results for the typed text instead of all records. */
  searchWithinCategory?: boolean
}

const SEARCH_TERM_MAP = '*[_type == "settingsGlobal"][0].searchTermMap'
const CHANGED_SEARCH_TERM_MAP = '*[_type == "settingsGlobal" && _updatedAt > $since][0].searchTermMap'

/** The share of the typed letters that may be wrong. */
const THRESHOLD = 0.1
/** The library compares longer texts in pieces of this length. */
const LONGEST_PIECE = 32

export class SearchTermMapStore implements PersistableStore {
  enabled = true
  persistenceKey = 'SearchTermMapStore'
  entrySamples = { map: { terms: [''] } }
  @observable accessor rehydrated = false
  @observableRef accessor map: SearchTermMapEntry[] = []
  /** The map is loaded again when it has changed since. */
  @observable accessor lastUpdated = ''
  /** From the start on, until the first load has ended. */
  @observable accessor loading = true
  /** The terms were last asked for in vain. */
  @observable accessor loadFailed = false

  /** A search may mean something that nobody can tell yet. */
  get isAwaited() {
    return this.loading && this.map.length === 0
  }

  /** True when there are new terms. */
  async loadSearchTermMap() {
    const since = this.lastUpdated
    const lastUpdated = timeOfLoad()
    this.loading = true
    try {
      const text = since
        ? await sanityApiClient.fetch<string | null>(CHANGED_SEARCH_TERM_MAP, { since })
        : await sanityApiClient.fetch<string | null>(SEARCH_TERM_MAP)
      this.loadFailed = false
      if (!text) return false
      const map = parseSearchTermMap(text)
      runInAction(() => {
        this.map = map
        this.lastUpdated = lastUpdated
      })
      return true
    } catch (error) {
      logError(error)
      this.loadFailed = true
      return false
    } finally {
      this.loading = false
    }
  }

  lookupPropsForSearchTerm(text: string): SearchTermMapEntry | null {
    return this.search(text)[0]?.entry ?? null
  }

  /** Terms like the text, best first. */
  findMatchingExploreTermsForSearchTerm(text: string) {
    return this.search(text).map(({ term }) => term)
  }

  getPersistedValues() {
    return { map: this.map, lastUpdated: this.lastUpdated }
  }

  /** What was typed counts for itself, however short it is: the fuzzy search passes over "WC" and "SOS". */
  private search(text: string) {
    const typed = text.trim().toLowerCase()
    const same = this.map.flatMap(entry => {
      const term = entry.terms.find(other => other.toLowerCase() === typed)
      return term ? [{ entry, term }] : []
    })
    const similar = this.indexFor(text)
      .search(text)
      .flatMap(({ item: { entry }, matches }) => {
        const term = matches?.[0]?.value
        return term && same.every(other => other.entry !== entry) ? [{ entry, term }] : []
      })
    return [...same, ...similar]
  }

  /** Without the terms that are too short to match: with a long text, looking through them all would hold up the next key. */
  private indexFor(text: string) {
    const length = Math.min(text.length, LONGEST_PIECE) * (1 - THRESHOLD)
    const entries = this.map.map(entry => ({
      entry,
      terms: entry.terms.filter(term => term.length >= length),
    }))
    return new Fuse(entries, {
      keys: ['terms'],
      threshold: THRESHOLD,
      distance: 50,
      minMatchCharLength: 4,
      includeMatches: true,
    })
  }
}

/** Editors write it by hand. */
function parseSearchTermMap(text: string): SearchTermMapEntry[] {
  const map = JSON.parse(text)
  const isMap =
    Array.isArray(map) &&
    map.every(
      entry => Array.isArray(entry?.terms) && entry.terms.every((term: unknown) => typeof term === 'string'),
    )
  if (!isMap) throw new Error('The search-term map is no list of entries with terms')
  return map
}
