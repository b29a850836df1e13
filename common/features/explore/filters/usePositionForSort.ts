import { useIsFocused } from '@react-navigation/native'
import { logError } from 'common/base/logger'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LONGEST_SEARCH } from 'common/core/global/LocationStore'
import { t } from 'i18next'
import { useEffect } from 'react'

/** A sort by distance asks for the guest's position, and does not stand without it. For observers. */
export function usePositionForSort() {
  const { filterStore } = useExploreContext().exploreStore
  const { locationStore, settingsStore } = useGlobalContext()
  const isSortedByDistance = () => filterStore.filterSelectedSort === 'distance'
  // The list lies under the map, and both have the filters.
  const lacksPosition = useIsFocused() && isSortedByDistance() && !locationStore.location

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each choice
  useEffect(() => {
    async function findPosition() {
      if (!settingsStore.hasLocationPermission) await settingsStore.requestLocationPermission()
      const mayLocate = settingsStore.hasLocationPermission
      const position = mayLocate && (await locationStore.getLastLocation(LONGEST_SEARCH))
      if (position || !isSortedByDistance()) return
      filterStore.setSearchSort(filterStore.defaultSortOption)
      if (mayLocate) {
        showToastLongCenter(
          t('Explore - Sort by distance - no position', 'Your position could not be found.'),
        )
      }
    }
    if (lacksPosition) findPosition().catch(logError)
  }, [lacksPosition])
}
