import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef } from 'mobx'
import type { ExploreContentType } from '../ExploreContent'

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

export class SearchTermMapStore implements PersistableStore {
  enabled = true
  persistenceKey = 'SearchTermMapStore'
  @observable accessor rehydrated = false
  @observableRef accessor map: SearchTermMapEntry[] = []
  /** The map is loaded when it has changed since. */
  @observable accessor lastUpdated = ''
  @observable accessor loading = false

  async loadSearchTermMap() {}

  lookupPropsForSearchTerm(_text: string): SearchTermMapEntry | null {
    return null
  }

  /** Terms like the text, best first. */
  findMatchingExploreTermsForSearchTerm(_text: string): string[] {
    return []
  }

  getPersistedValues() {
    return { map: this.map, lastUpdated: this.lastUpdated }
  }
}
