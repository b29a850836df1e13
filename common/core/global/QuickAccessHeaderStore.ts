/*
 * Keeps titles and shortcut buttons by header id, loaded from Sanity in one language at a time. A
 * load asks only for what has changed, sieves out unfinished entries and merges the rest into what
 * is there; stored headers pass the same sieve after rehydration. Readers get a usable header for
 * any id, if need be an empty one. The store also holds the home resort and an animation counter,
 * which loading does not touch.
 */
import { sanityApiClient } from 'common/backend/sanityApiClient'
import { EPOCH, timeOfLoad } from 'common/backend/timeOfLoad'
import { logError } from 'common/base/logger'
import { capitalizeFirstLetter } from 'common/base/texts'
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { observable, observableRef, runInAction } from 'mobx'

export interface QuickAccessHeaderButton {
  text: string
  icon: IconGlyphName
  deeplinkUrl: string
  analyticsId?: string | null
  requiresLogin?: boolean | null
}

interface QuickAccessHeader {
  id: string
  headerTitle: string
  buttons: QuickAccessHeaderButton[]
}

/**
 * `$since` and `$language` are filled in at each fetch. A title missing in that language comes as
 * null and is replaced later; missing buttons come as an empty list.
 */
const CHANGED_HEADERS = `*[_type == "settingsQuickAccessHeader" && _updatedAt > $since]{
  id,
  "headerTitle": headerTitle[$language],
  "buttons": coalesce(buttons[]{
    "text": buttonText[$language],
    icon,
    deeplinkUrl,
    "analyticsId": analyticsId.current,
    requiresLogin
  }, [])
}`

/** Title and shortcuts of the landings, as the editors want them. */
export class QuickAccessHeaderStore implements PersistableStore {
  @observableRef accessor headers: Record<string, QuickAccessHeader> = {}
  @observable accessor language: string | null = null
  @observable accessor lastSync: string | null = null
  @observable accessor livePageHomeResort: string | null = null
  @observable accessor livePageHomeAnimationCounter = 0
  @observable accessor rehydrated = false
  /** Those in the guest's language could not be loaded: there may be none, or only others. */
  @observable accessor loadFailed = false
  enabled = true
  isPriority = true
  persistenceKey = 'QuickAccessHeaderStore'

  /** Loads what has changed since the last time; everything in a new language. */
  async loadHeaders(language: string) {
    // The time of the last load counts only for the same language: going from "en" to "de" starts
    // from `EPOCH` again.
    const since = (language === this.language && this.lastSync) || EPOCH
    // Taken before the request, so that what is published while the answer is on its way falls
    // into the next load.
    const lastSync = timeOfLoad()
    try {
      const changed = await sanityApiClient.fetch<QuickAccessHeader[]>(CHANGED_HEADERS, { since, language })
      this.loadFailed = false
      // `lastSync` stays as it was, so the next load covers the same span and a little more.
      if (changed.length === 0) return
      // One action, so that observers never see new headers with the old language.
      runInAction(() => {
        this.headers = { ...this.headers, ...wellFormed(changed) }
        this.lastSync = lastSync
        this.language = language
      })
    } catch (error) {
      logError(error)
      // In the language already loaded the headers at hand still serve, so that is not counted as
      // a failure. After a start `language` is null, and a first load that fails does count.
      this.loadFailed = language !== this.language
    }
  }

  afterRehydrate() {
    this.headers = wellFormed(Object.values(this.headers))
  }

  getQuickAccessHeaderProps(id: string) {
    // An id without a header gets a title made from the id and no buttons, so callers need not
    // check.
    const { headerTitle, buttons } = this.headers[id] ?? emptyQuickAccessHeader(id)
    return { tabId: id, buttons, title: headerTitle }
  }

  setHomeResort(id: string | null) {
    this.livePageHomeResort = id
  }

  getHomeResort() {
    return this.livePageHomeResort
  }

  setHomeAnimationCounter(counter: number) {
    this.livePageHomeAnimationCounter = counter
  }

  getHomeAnimationCounter() {
    return this.livePageHomeAnimationCounter
  }

  /**
   * `lastSync` and `language` are not stored, so the first load after a start fetches everything.
   */
  getPersistedValues() {
    return {
      headers: this.headers,
      livePageHomeResort: this.livePageHomeResort,
      livePageHomeAnimationCounter: this.livePageHomeAnimationCounter,
    }
  }
}

const isText = (value: unknown) => typeof value === 'string' && value !== ''

/** Editors can publish what they have only begun. */
function wellFormed(headers: (QuickAccessHeader | null)[]) {
  // Keyed by id: of two headers with the same id the later one wins.
  const byId: Record<string, QuickAccessHeader> = {}
  for (const header of headers) {
    // Without an id there is nothing to file a header under, so it is dropped whole; a missing
    // title or a bad button costs only that part.
    if (!header || !isText(header.id)) continue
    const buttons = Array.isArray(header.buttons) ? header.buttons : []
    byId[header.id] = {
      id: header.id,
      headerTitle: isText(header.headerTitle)
        ? header.headerTitle
        : emptyQuickAccessHeader(header.id).headerTitle,
      buttons: buttons.filter(button => isText(button?.text) && isText(button.deeplinkUrl)),
    }
  }
  return byId
}

export const emptyQuickAccessHeader = (id: string): QuickAccessHeader => ({
  id,
  headerTitle: capitalizeFirstLetter(id),
  buttons: [],
})
