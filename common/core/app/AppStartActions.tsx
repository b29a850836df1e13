/*
 * Draws nothing, but on mounting sets the language of dates and numbers from the profile's
 * language store, and a second later has the less urgent stores rehydrated.
 */
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { initMomentLocalization } from 'common/core/dateTime/momentTz'
import { useEffectOnce, useTimeout } from 'common/core/hooks/effects'
import { setNumberLocale } from 'common/core/numberFormat'
import { rehydrateNonPriorityStores } from 'common/core/stores/hydration'
import { memo } from 'react'

const OTHER_STORES_DELAY = 1000

/** Memoised, so that nothing draws it again: its actions belong to the start. */
export const AppStartActions = memo(function AppStartActions() {
  const { languageStore } = useProfileContext()
  // Runs once, so a language chosen later has to be set elsewhere.
  useEffectOnce(() => {
    initMomentLocalization(languageStore.language)
    setNumberLocale(languageStore.language)
  })
  useTimeout(rehydrateNonPriorityStores, OTHER_STORES_DELAY)
  return null
})
