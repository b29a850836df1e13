/*
 * Sets the language of dates and numbers once after mounting and restores the remaining stores a
 * second later.
 */
import { initMomentLocalization } from 'common/base/dateTime/momentTz'
import { setNumberLocale } from 'common/base/numberFormat'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce, useTimeout } from 'common/core/hooks/effects'
import { rehydrateNonPriorityStores } from 'common/core/stores/hydration'
import { memo } from 'react'

const OTHER_STORES_DELAY = 1000

/** Memoised, so that nothing draws it again: its actions belong to the start. */
export const AppStartActions = memo(function AppStartActions() {
  const { languageStore } = useProfileContext()
  useEffectOnce(() => {
    initMomentLocalization(languageStore.language)
    setNumberLocale(languageStore.language)
  })
  // KavuApp keeps its placeholder until the non-priority stores are hydrated too, so this delay
  // counts towards the wait for the first screen.
  useTimeout(rehydrateNonPriorityStores, OTHER_STORES_DELAY)
  return null
})
