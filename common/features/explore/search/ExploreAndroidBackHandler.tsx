import { useFocusEffect } from '@react-navigation/native'
import { useExploreContext } from 'common/core/contexts/featureContexts'
import { useCallback } from 'react'
import { BackHandler } from 'react-native'

/** The back button first undoes what the guest has searched for, then leaves the landing. */
export function ExploreAndroidBackHandler() {
  const { exploreStore, exploreSearchStore } = useExploreContext()
  useFocusEffect(
    useCallback(() => {
      const undo = () => {
        if (!exploreSearchStore.searchText) return false
        exploreStore.clearSearchResults()
        return true
      }
      const subscription = BackHandler.addEventListener('hardwareBackPress', undo)
      return () => subscription.remove()
    }, [exploreStore, exploreSearchStore]),
  )
  return null
}
