import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import {
  useExploreContext,
  useGlobalContext,
  useLoginContext,
  useProfileContext,
} from 'common/core/contexts/featureContexts'
import { when } from 'mobx'
import { useRef } from 'react'

const FIRST_PAUSE = 5000
const LONGEST_PAUSE = 30_000

/** Starts everything that refreshes the app's data. No step waits for another, and none stops another. */
export function useSync() {
  const {
    settingsStore,
    appUpdateStore,
    locationStore,
    quickAccessHeaderStore,
    staticContentStore,
    timeStore,
  } = useGlobalContext()
  const { exploreStore, searchTermFeatureStore } = useExploreContext()
  const { languageStore, interestsStore } = useProfileContext()
  const { userStore } = useLoginContext()

  const { contentStore, searchTermMapStore } = exploreStore
  const latestSync = useRef(0)

  async function refreshResults(hasNews: boolean) {
    if (!hasNews) return
    await when(() => !exploreStore.submitSearchPending)
    await exploreStore.refreshResults()
  }

  async function syncRecords() {
    await refreshResults(await contentStore.syncContent())
    return contentStore.syncState === 'done'
  }

  async function loadTerms() {
    await refreshResults(await searchTermMapStore.loadSearchTermMap())
    // Those of an earlier load do.
    return !searchTermMapStore.loadFailed || searchTermMapStore.map.length > 0
  }

  /** Until it has worked: the guest may be looking at a search that finds nothing without it. */
  async function tryAgain(step: () => Promise<boolean>, pause = FIRST_PAUSE, sync = latestSync.current) {
    await delay(pause)
    // The next sync tries for itself.
    if (sync !== latestSync.current || (await step())) return
    await tryAgain(step, Math.min(2 * pause, LONGEST_PAUSE), sync)
  }

  async function syncTerms() {
    if (!(await loadTerms())) await tryAgain(loadTerms)
  }

  async function syncContent() {
    if (!(await syncRecords())) tryAgain(syncRecords).catch(logError)
    const { language } = languageStore
    await staticContentStore.loadFAQUrl(language)
    await contentStore.setTermsAndConditionsUrl(language)
    await searchTermFeatureStore.loadFeatures(language)
  }

  return () => {
    const { language } = languageStore
    // After a return the clock moves only in half a second, and a quick answer would draw the old time.
    timeStore.setCurrentDateTime(new Date().toISOString())
    settingsStore.incrementSessionCount()
    // What a failed save has left behind.
    interestsStore.triggerSave()
    latestSync.current += 1
    const steps = [
      settingsStore.checkPermissions(),
      appUpdateStore.checkVersion(),
      locationStore.updateLocationSilently(),
      syncContent(),
      syncTerms(),
      exploreStore.notificationsStore.loadNotifications(),
      quickAccessHeaderStore.loadHeaders(language),
    ]
    if (userStore.isLoggedIn) steps.push(exploreStore.favoritesStore.loadFavorites())
    for (const step of steps) step.catch(logError)
  }
}
