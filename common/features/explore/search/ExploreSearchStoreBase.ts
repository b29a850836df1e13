/*
 * Keeps the state of the search field and finds suggestions for it in the background. Each change
 * of text aborts the suggestions under way; a text that is long enough then starts
 * suggestAfterPause, which waits, searches and writes its findings only if its signal is still
 * live. Submitting sets the text and the submitted search together and adds to the recent
 * searches, the one part that is persisted.
 */
import { delay } from 'common/base/delay'
import { nextTurn } from 'common/base/nextTurn'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import { observable, observableRef, runInAction } from 'mobx'
import type { ExploreContentItem } from '../records/ExploreContent'
import type { ExploreContentStoreBase } from '../records/ExploreContentStoreBase'
import type { SearchTermMapStore } from './SearchTermMapStore'

const RECENT_SEARCHES = 8
const SUGGESTIONS = 8
const SUGGESTIONS_FROM_LENGTH = 3
const PAUSE_IN_TYPING = 150

interface SearchInput {
  blur(): void
}

/** What stands in the search field, what the app suggests for it and what was searched before. */
export class ExploreSearchStoreBase implements PersistableStore {
  persistenceKey = 'ExploreSearchStore'
  entrySamples = { recentSearches: '' }
  @observable accessor rehydrated = false
  @observable accessor searchText = ''
  @observable accessor searchFocused = false
  @observable accessor searchLoading = false
  @observable accessor submittedSearch = ''
  /** Newest first. */
  @observableRef accessor recentSearches: string[] = []
  @observableRef accessor searchSuggestions: ExploreContentItem[] = []
  @observableRef accessor searchTermSuggestions: string[] = []
  textInputRef: SearchInput | null = null
  /** Aborted as soon as its text is no longer the one to suggest for. */
  private suggesting = new AbortController()

  get hasSubmittedSearch() {
    return this.submittedSearch !== ''
  }

  setSearchText(
    text: string,
    withSuggestions = true,
    searchTermMapStore?: SearchTermMapStore,
    contentStore?: ExploreContentStoreBase,
  ) {
    // Stands before the early return, so a text set without suggestions also stops those still
    // being looked up. The lists already shown are left alone in that case.
    this.suggesting.abort()
    this.searchText = text
    if (!withSuggestions) return
    // Counts the text as typed, blanks included: "la" clears the lists, "lak" starts a search.
    // Until that one ends, the former suggestions stay.
    if (text.length < SUGGESTIONS_FROM_LENGTH) this.clearSuggestions()
    else this.suggestAfterPause(text, searchTermMapStore, contentStore)
  }

  /**
   * An arrow function, so that it can be passed on as a handler without losing its this, as
   * ExploreSearchBar does.
   */
  clearSearchText = () => {
    this.suggesting.abort()
    this.searchText = ''
    this.clearSuggestions()
  }

  addRecentSearch(text: string) {
    const searches = [text, ...this.recentSearches].map(search => search.trim()).filter(Boolean)
    // A Set keeps the first of equal entries, so a repeated search moves to the front. With eight
    // stored, a new one drops the oldest.
    this.recentSearches = [...new Set(searches)].slice(0, RECENT_SEARCHES)
  }

  setSearchLoading(isLoading: boolean) {
    this.searchLoading = isLoading
  }

  submitSearch(text: string) {
    this.showSubmittedSearch(text)
    this.addRecentSearch(text)
  }

  /** For results that no typed text leads to. */
  showSubmittedSearch(title: string) {
    this.suggesting.abort()
    // One action, so that observers never see the new text beside the old submitted search.
    runInAction(() => {
      this.searchText = title
      this.submittedSearch = title
      this.setSearchFocused(false)
    })
  }

  setSearchFocused = (isFocused: boolean) => {
    this.searchFocused = isFocused
  }

  clearSubmittedSearch() {
    this.submittedSearch = ''
  }

  setTextInputRef = (input: SearchInput | null) => {
    this.textInputRef = input
  }

  getPersistedValues() {
    return { recentSearches: this.recentSearches }
  }

  private async suggestAfterPause(
    text: string,
    searchTermMapStore?: SearchTermMapStore,
    contentStore?: ExploreContentStoreBase,
  ) {
    // The signal is kept in a local variable because the next text replaces this.suggesting;
    // reading the field after a wait would ask about the wrong search.
    this.suggesting = new AbortController()
    const { signal } = this.suggesting
    await delay(PAUSE_IN_TYPING)
    await contentStore?.snapshotMapped
    // Spares the search for a text that changed during the pause or while the records were still
    // being awaited.
    if (signal.aborted) return
    const terms = searchTermMapStore?.findMatchingExploreTermsForSearchTerm(text) ?? []
    const records = (await contentStore?.getResultsForSearchTerm(text, SUGGESTIONS, signal)) ?? []
    // The end of the search and the drawing of its rows would together hold up the next key.
    await nextTurn()
    // Asked again, because the text may have changed during the search or the turn after it, and
    // late findings would overwrite newer ones.
    if (signal.aborted) return
    runInAction(() => {
      this.searchTermSuggestions = terms
      this.searchSuggestions = records
    })
  }

  private clearSuggestions() {
    // A new empty array counts as a change for a reference observable, so assigning one for each
    // short text would wake observers for nothing.
    if (this.searchTermSuggestions.length > 0) this.searchTermSuggestions = []
    if (this.searchSuggestions.length > 0) this.searchSuggestions = []
  }
}

/**
 * The instance that the app shares; tests create their own.
 */
export const exploreSearchStore = new ExploreSearchStoreBase()
