import { useIsFocused } from '@react-navigation/native'
import { logError } from 'common/base/logger'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { LONGEST_SEARCH } from 'common/core/global/LocationStore'
import { t } from 'i18next'
import { useEffect, useRef } from 'react'

/** A sort by distance asks for the guest's position, and does not stand without it. For observers. */
export function usePositionForSort() {
  const { filterStore } = useExploreContext().exploreStore
  const { locationStore, settingsStore } = useGlobalContext()
  const isSortedByDistance = () => filterStore.filterSelectedSort === 'distance'
  const isByDistance = isSortedByDistance()
  const hasPosition = !!locationStore.location
  const isInFront = useIsFocused()
  const hadPosition = useRef(false)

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
    if (!isByDistance || hasPosition) hadPosition.current = isByDistance
    // The list lies under the map, and both have the filters.
    else if (!isInFront) return
    // Who has switched location off need not be asked for it.
    else if (hadPosition.current) filterStore.setSearchSort(filterStore.defaultSortOption)
    else findPosition().catch(logError)
  }, [isByDistance, hasPosition, isInFront])
}
