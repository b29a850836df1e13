/*
 * Lets the guest choose a pickup place by moving a map under a pin. The modal holds a handle to
 * the map and asks it for the pin's place when the button is pressed, so no position is tracked in
 * between. A place inside the served area is saved and closes the modal; otherwise a toast
 * explains what to do and the modal stays open.
 */
import { settings } from 'common/base/settings/settings'
import { DelayedRenderWrapper } from 'common/components/basicScreens/DelayedRenderWrapper'
import { MapBoxProps } from 'common/components/MapboxMap/MapBoxProps'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { showToastShortCenter } from 'common/core/feedback/toasts'
import type { Coordinate } from 'common/platform/map/mapCamera'
import { t } from 'i18next'
import { type Ref, useRef } from 'react'
import type { Coordinates } from '../answers/formAnswers'
import { FieldModal, type ModalProps } from '../rows/FieldModal'
import { type ManualLocationPicker, ManualLocationPickerMapboxMap } from './ManualLocationPickerMapboxMap'

interface LocationInputModalProps extends ModalProps {
  initialPosition: Coordinates | null
  onSave: (position: Coordinates) => void
}

/** Takes only places that the shuttle serves. */
export function LocationInputModal({ initialPosition, onSave, ...modal }: LocationInputModalProps) {
  const picker = useRef<ManualLocationPicker>(null)

  // While the delayed map is not mounted, picker.current is null and the optional calls give
  // undefined, which ?? turns into the same null that the picker uses for "cannot tell".
  const setLocation = async () => {
    const isInside = (await picker.current?.isUserInsideArea()) ?? null
    const position = await picker.current?.getSelectedCoordinates()
    // Null has to be handled before the test for being inside. It is falsy too, and would
    // otherwise be reported as a place outside the region.
    if (isInside === null) {
      showToastShortCenter(
        t(
          'MapBoxMap - Set pickup location',
          'To set your location please drag the icon to the pickup position',
        ),
      )
    } else if (isInside && position) {
      onSave(position)
      modal.hideModal()
    } else {
      showToastShortCenter(t('MapBoxMap - User not in region short', 'You seem to be outside of the region'))
    }
  }

  return (
    <FieldModal
      {...modal}
      title={t('Shop Product Shuttle - Checkout - Select pickup location', 'Select pickup location')}
      buttonText={t('Forms - Input - Location - Set location button text', 'Set location')}
      onPress={setLocation}
    >
      <DelayedRenderWrapper>
        <ShuttleMap ref={picker} initialPosition={initialPosition} />
      </DelayedRenderWrapper>
    </FieldModal>
  )
}

interface ShuttleMapProps extends Pick<LocationInputModalProps, 'initialPosition'> {
  ref: Ref<ManualLocationPicker>
}

// No observer: a new position of the device must not move the map under the guest's finger.
function ShuttleMap({ ref, initialPosition }: ShuttleMapProps) {
  const { locationStore } = useGlobalContext()
  const { shuttle } = settings.features
  // The map starts at the first of these that exists: the saved answer, the position of the
  // device, the shuttle's default centre, the general default of the maps.
  const start = initialPosition ?? locationStore.location
  // The map takes a pair with the longitude first, unlike the named fields of the answer.
  const center: Coordinate | undefined = start ? [start.longitude, start.latitude] : shuttle?.defaultCenter
  return (
    <ManualLocationPickerMapboxMap
      ref={ref}
      centerCoordinate={center ?? MapBoxProps.default.centerCoordinate}
      zoomLevel={MapBoxProps.zoomLevel.building}
      shape={shuttle?.area}
      polygonId="ruvo-shuttle-polygon-marker"
      showUserLocation
      cameraRef={camera => {
        // A ref callback can also be called with null, when the camera goes away. That call is not
        // passed on to the store.
        if (camera) locationStore.setMapboxCameraRef(camera)
      }}
    />
  )
}
