/*
 * Shows a map with a pin fixed over its middle, so the guest chooses a place by moving the map and
 * not the pin. The chosen place is therefore simply the centre of the map, and it is read from the
 * map each time the parent asks through the ref. The same centre is tested against the area given
 * as shape, which is also drawn on the map if there is one.
 */
import { point } from '@turf/helpers'
import { CenteredCoverContainer, FilledContainer } from 'common/components/layout'
import { isInsideArea } from 'common/components/MapboxMap/areas'
import { BasicMapBoxMapMarkers } from 'common/components/MapboxMap/BasicMapBoxMapMarkers'
import { MapBoxProps } from 'common/components/MapboxMap/MapBoxProps'
import { MapboxMapUserLocation } from 'common/components/MapboxMap/MapboxMapUserLocation'
import { sayMapFailed } from 'common/components/MapboxMap/sayMapFailed'
import { MapView } from 'common/platform/map/MapView'
import type { MapViewHandle, MapViewProps } from 'common/platform/map/mapTypes'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react'
import type { Coordinates } from '../answers/formAnswers'

export interface ManualLocationPicker {
  /** Whether the pin is; null without an area, and while the map does not stand yet. */
  isUserInsideArea(): Promise<boolean | null>
  /**
   * The place under the tip of the pin, or null while the map gives no centre.
   */
  getSelectedCoordinates(): Promise<Coordinates | null>
}

/**
 * The user location's cameraRef is left out, so a cameraRef passed by a caller is the one of the
 * map view and goes there with the remaining view props.
 */
interface Props
  extends Partial<Omit<MapViewProps, 'ref' | 'children'>>,
    Omit<ComponentProps<typeof MapboxMapUserLocation>, 'cameraRef'> {
  ref?: Ref<ManualLocationPicker>
  shape?: GeoJSON.FeatureCollection | null
  polygonId: string
}

// Centred with its own height below it, the pin has its tip in the middle.
const Pin = styled(KavuIcon)(({ theme: { iconSizes } }) => ({
  lineHeight: iconSizes.lrg,
  marginBottom: iconSizes.lrg,
}))

/** A map that the guest moves under a fixed pin. */
export function ManualLocationPickerMapboxMap({
  ref,
  shape,
  polygonId,
  showUserLocation,
  onLocationUpdate,
  ...view
}: Props) {
  const map = useRef<MapViewHandle>(null)

  // Without a dependency list the handle is made anew on each render, so the area test uses the
  // current shape.
  useImperativeHandle(ref, () => ({
    async isUserInsideArea() {
      const center = await map.current?.getCenter()
      return center && shape ? isInsideArea(point(center), shape) : null
    },
    async getSelectedCoordinates() {
      const center = await map.current?.getCenter()
      // The centre is a pair with the longitude first: [8.5, 47.4] becomes longitude 8.5 and
      // latitude 47.4.
      return center ? { longitude: center[0], latitude: center[1] } : null
    },
  }))

  // The caller's view props come after the defaults and override them, while the ref and the
  // failure handler come last and cannot be replaced. The cover with the pin lies over the map and
  // takes no pointer events; otherwise it would catch the drags meant for the map.
  return (
    <FilledContainer>
      <MapView {...MapBoxProps.default} {...view} ref={map} onDidFailLoadingMap={sayMapFailed}>
        <MapboxMapUserLocation showUserLocation={showUserLocation} onLocationUpdate={onLocationUpdate} />
        {shape && <BasicMapBoxMapMarkers polygonId={polygonId} shape={shape} />}
      </MapView>
      <CenteredCoverContainer style={{ pointerEvents: 'none' }}>
        <Pin name="location-solid" iconSize="lrg" color="red1" />
      </CenteredCoverContainer>
    </FilledContainer>
  )
}
