import { delay } from 'common/base/delay'
import { logError } from 'common/base/logger'
import {
  useExploreContext,
  useGlobalContext,
  useLoginContext,
  useProfileContext,
} from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { when } from 'mobx'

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

  async function refreshResults(hasNews: boolean) {
    if (!hasNews) return
    await when(() => !exploreStore.submitSearchPending)
    await exploreStore.refreshResults()
  }

  const syncRecords = async () => refreshResults(await contentStore.syncContent())
  const loadTerms = async () => refreshResults(await searchTermMapStore.loadSearchTermMap())
  const loadHeaders = () => quickAccessHeaderStore.loadHeaders(languageStore.language)

  // The guest may be looking at a screen that is empty without them.
  useEffectOnce(() => {
    askAgainWhile(() => contentStore.needsSync, syncRecords)
    // Those of an earlier load do.
    askAgainWhile(() => searchTermMapStore.loadFailed && searchTermMapStore.map.length === 0, loadTerms)
    askAgainWhile(() => quickAccessHeaderStore.loadFailed, loadHeaders)
  })

  async function syncContent() {
    await syncRecords()
    const { language } = languageStore
    await staticContentStore.loadFAQUrl(language)
    await contentStore.setTermsAndConditionsUrl(language)
    await searchTermFeatureStore.loadFeatures(language)
  }

  return () => {
    // After a return the clock moves only in half a second, and a quick answer would draw the old time.
    timeStore.setCurrentDateTime(new Date().toISOString())
    settingsStore.incrementSessionCount()
    // What a failed save has left behind.
    interestsStore.triggerSave()
    const steps = [
      settingsStore.checkPermissions(),
      appUpdateStore.checkVersion(),
      locationStore.updateLocationSilently(),
      syncContent(),
      loadTerms(),
      exploreStore.notificationsStore.loadNotifications(),
      loadHeaders(),
    ]
    if (userStore.isLoggedIn) steps.push(exploreStore.loadFavorites())
    for (const step of steps) step.catch(logError)
  }
}

/** For as long as the app runs; it does not matter who has asked in vain. */
async function askAgainWhile(isNeeded: () => boolean, ask: () => Promise<unknown>) {
  let pause = FIRST_PAUSE
  while (true) {
    await when(isNeeded)
    await delay(pause)
    if (isNeeded()) await ask().catch(logError)
    pause = isNeeded() ? Math.min(2 * pause, LONGEST_PAUSE) : FIRST_PAUSE
  }
}
