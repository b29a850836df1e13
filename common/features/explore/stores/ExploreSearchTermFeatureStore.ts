/*
 * Holds the observable state of the search-term features and names the part to persist.
 * `loadFeatures` and `setCurrentFeatureForSearchTerms` do nothing, so both leave the fields at
 * their present values.
 */
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef } from 'mobx'
import type { SearchTermFeature } from '../searchTermFeatures'

export class ExploreSearchTermFeatureStore implements PersistableStore {
  persistenceKey = 'ExploreSearchTermFeatureStore'
  @observable accessor rehydrated = false
  /** Of the features. */
  @observable accessor language: string | null = null
  @observable accessor lastSync: string | null = null
  @observableRef accessor features: SearchTermFeature[] = []
  /** Of the search that is shown. */
  @observableRef accessor currentFeature: SearchTermFeature | null = null

  async loadFeatures(_language: string) {}

  setCurrentFeatureForSearchTerms(_terms: string[]) {}

  clearCurrentFeature() {
    this.currentFeature = null
  }

  getPersistedValues() {
    // `currentFeature` is left out, as it belongs to the search on screen and not to the loaded
    // data.
    return { features: this.features, lastSync: this.lastSync, language: this.language }
  }
}
