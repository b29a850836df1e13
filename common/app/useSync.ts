import { logError } from 'common/base/logger'
import {
  useExploreContext,
  useGlobalContext,
  useLoginContext,
  useProfileContext,
} from 'common/core/contexts/featureContexts'
import { when } from 'mobx'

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

  async function syncContent() {
    const { contentStore, searchStore, filterStore } = exploreStore
    if (await contentStore.syncContent()) {
      await when(() => !exploreStore.submitSearchPending)
      if (searchStore.hasSubmittedSearch && !filterStore.filterOnlyFavorites) {
        await exploreStore.setSearchResultsForCurrentTerm()
      }
    }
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
    const steps = [
      settingsStore.checkPermissions(),
      appUpdateStore.checkVersion(),
      locationStore.updateLocationSilently(),
      syncContent(),
      exploreStore.searchTermMapStore.loadSearchTermMap(),
      exploreStore.notificationsStore.loadNotifications(),
      quickAccessHeaderStore.loadHeaders(language),
    ]
    if (userStore.isLoggedIn) steps.push(exploreStore.favoritesStore.loadFavorites())
    for (const step of steps) step.catch(logError)
  }
}
