/*
 * A switch on the map that shows or hides the guest's own position. Its state lives in the explore
 * store, and the settings store decides whether it may be turned on. Turning on goes through the
 * permission request first and ends either in the new state or in an alert that leads to the
 * system settings.
 */
import { logError } from 'common/base/logger'
import { useExploreContext, useGlobalContext } from 'common/core/contexts/featureContexts'
import { showOpenAppSystemSettingsAlertPrompt } from 'common/core/global/permissionFunctions'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { FloatingTogglableMapButton, type MapButtonPlace } from './MapButton'

/** The choice holds for all maps of places and tours. */
export const ExploreShowLocationToggle = observer(function ExploreShowLocationToggle(place: MapButtonPlace) {
  const { exploreStore } = useExploreContext()
  const { settingsStore } = useGlobalContext()

  async function toggle() {
    // Turning off needs no permission, so it is done before any check.
    if (exploreStore.showUserLocationOnMap) return exploreStore.setShowUserLocationOnMap(false)
    // For a blocked permission the store would show a prompt of its own, beside ours.
    if (!settingsStore.hasLocationPermission && settingsStore.locationPermission !== 'blocked') {
      // The answer is not taken from the call but read from the store afterwards.
      await settingsStore.requestLocationPermission()
    }
    // True for an earlier permission as well as for one just given, so a single press is enough in
    // both cases.
    if (settingsStore.hasLocationPermission) {
      exploreStore.setShowUserLocationOnMap(true)
      return
    }
    // Reached with a blocked permission, or when the request just made was refused; the switch
    // stays off.
    showOpenAppSystemSettingsAlertPrompt(
      t('Map Location Button - Location required alert - title text', 'Location permission required'),
      t(
        'Map Location Button - Location required alert - message text',
        'We need access to your location to show you on the map. You can enable location in the App settings.',
      ),
    )
  }

  // The switch shows the store's value, not the press, so it does not flicker on while the request
  // is open.
  return (
    <FloatingTogglableMapButton
      {...place}
      label={t('Map Location Button - label', 'Show my location')}
      icon="near-me"
      selectedIcon="near-me-solid"
      selectedColor="actionTextColor"
      selected={exploreStore.showUserLocationOnMap}
      onPress={() => toggle().catch(logError)}
    />
  )
})
