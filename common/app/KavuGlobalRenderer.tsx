import { quietly } from 'common/base/quietly'
import { useExploreContext, useGlobalContext, useLoginContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce, useOnResumeListenerEffect } from 'common/core/hooks/effects'
import { onRehydratedHandler } from 'common/core/stores/hydration'
import { PaymentWatch } from 'common/features/shop/checkout/payment/PaymentWatch'
import { notificationCenter } from 'common/platform/notifications'
import { useIsDarkTheme } from 'common/theme/useTheme'
import { StatusBar } from 'expo-status-bar'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { GlobalPushNotificationRequestModal } from './GlobalPushNotificationRequestModal'
import { TimeKeeper } from './TimeKeeper'
import { useSync } from './useSync'

/** Keeps the app current in the background, from its start on. */
export const KavuGlobalRenderer = observer(function KavuGlobalRenderer() {
  const { timeStore, locationStore, onboardingStore } = useGlobalContext()
  const { exploreStore } = useExploreContext()
  const { favoritesStore } = exploreStore
  const { isLoggedIn } = useLoginContext().userStore
  const isDarkTheme = useIsDarkTheme()
  const sync = useSync()

  useEffectOnce(() => exploreStore.contentStore.initContent())

  // What came before the stores are back would be lost with them.
  useOnResumeListenerEffect(() => {
    onRehydratedHandler().then(sync)
    notificationCenter.clearBadge()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: who signs in or out gets fresh data
  useEffect(() => {
    // Somebody else was told that there are no messages.
    exploreStore.notificationsStore.question.drop()
    // The profile that the device kept comes back meanwhile, and is no sign-in.
    let isOutdated = false
    onRehydratedHandler().then(() => isOutdated || sync())
    return () => {
      isOutdated = true
    }
  }, [isLoggedIn])

  const isSavingPicks = useRef(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list shows that the backend can be reached again
  useEffect(() => {
    const picked = onboardingStore.selectedHighlights
    if (!isLoggedIn || picked.length === 0 || isSavingPicks.current) return
    isSavingPicks.current = true
    // One that the backend refuses is tried again at each return.
    const saved = quietly(() => picked.map(id => favoritesStore.addFavorite(id)))
    Promise.all(saved).finally(() => {
      isSavingPicks.current = false
      for (const id of picked) {
        if (favoritesStore.favoritesMap[id]) onboardingStore.toggleSelectedHighlightId(id)
      }
    })
  }, [isLoggedIn, favoritesStore.favorites])

  useEffect(() => {
    // What could not be saved until the sign-out is not for the next guest.
    if (isLoggedIn) return () => onboardingStore.clearSelectedHightLights()
  }, [isLoggedIn, onboardingStore])

  const { referenceDateTime } = timeStore
  // biome-ignore lint/correctness/useExhaustiveDependencies: the reference time is the beat of it
  useEffect(() => {
    locationStore.updateLocationSilently().catch(() => {})
  }, [referenceDateTime])

  return (
    <>
      <StatusBar style={isDarkTheme ? 'light' : 'dark'} />
      <GlobalPushNotificationRequestModal />
      <PaymentWatch />
      <TimeKeeper setDateTime={timeStore.setCurrentDateTime} />
    </>
  )
})
