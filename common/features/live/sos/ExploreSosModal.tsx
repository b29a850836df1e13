/*
 * Connects the SOS modal to the stores: it loads the SOS content early, hands settings down and
 * turns a confirmed call into an alert. The alert goes out with the position if the modal has one
 * and without it otherwise. As an observer it draws again when the permission or the rescue area
 * changes in the stores.
 */
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { onRehydratedHandler } from 'common/core/stores/hydration'
import { trackSOSCall } from 'common/features/analytics/exploreTracking'
import type { Position } from 'common/platform/geolocation'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { SosModal } from './SosModal'

interface ExploreSosModalProps {
  isVisible: boolean
  onClose: () => void
}

export const ExploreSosModal = observer(function ExploreSosModal(modal: ExploreSosModalProps) {
  const { sosSettingsStore, settingsStore } = useGlobalContext()

  // With the screen and not with the modal: whoever needs help may have no network by then.
  useEffect(() => {
    // Loading waits for rehydration, so that the stored state is in place before content is
    // fetched.
    if (sosSettingsStore.enabled) onRehydratedHandler().then(() => sosSettingsStore.loadContent())
  }, [sosSettingsStore])

  // Unknowns are settled here: a missing altitude is sent as 0, a missing accuracy stays null, and
  // an unknown isInside counts as outside.
  const call = (position: Position | undefined, isInside: boolean | null) => {
    if (position) {
      const { latitude, longitude, altitude, accuracy } = position.coords
      sosSettingsStore.submitLocationAlert(
        latitude,
        longitude,
        altitude ?? 0,
        accuracy ?? null,
        isInside ?? false,
      )
    } else {
      sosSettingsStore.submitAlert()
    }
    trackSOSCall()
  }

  // What was allowed only once has run out, and may be asked for again.
  const mayAsk = !settingsStore.locationPermissionRequested || settingsStore.locationPermission === 'denied'

  // Stands below the hooks, which must run in the same order on each render.
  if (!sosSettingsStore.enabled) return null
  return (
    <SosModal
      {...modal}
      rescueArea={sosSettingsStore.rescueArea}
      hasLocationPermission={settingsStore.hasLocationPermission}
      locationPermissionRequested={!mayAsk}
      requestLocationPermission={settingsStore.requestLocationPermission}
      onCall={call}
    />
  )
})
