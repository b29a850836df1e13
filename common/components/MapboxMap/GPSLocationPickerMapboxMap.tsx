/*
 * Keeps the guest's last fix beside a map and answers questions about it through a ref handle.
 * Fixes travel from MapboxMapUserLocation into a ref and then to the caller's callback; the handle
 * reads that ref when it is asked, and tests the point against the area.
 */
import { point } from '@turf/helpers'
import type { Position } from 'common/platform/geolocation'
import { MapView } from 'common/platform/map/MapView'
import type { Coordinate, MapCamera } from 'common/platform/map/mapCamera'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { isInsideArea } from './areas'
import { BasicMapBoxMapMarkers } from './BasicMapBoxMapMarkers'
import { MapBoxProps } from './MapBoxProps'
import { MapboxMapUserLocation } from './MapboxMapUserLocation'
import { sayMapFailed } from './sayMapFailed'

export interface GPSLocationPicker {
  /** Null without an area, and before the first fix. */
  isUserInsideArea(): boolean | null
  getSelectedCoordinates(): { longitude: number; latitude: number } | null
}

interface Props {
  ref?: Ref<GPSLocationPicker>
  shape?: GeoJSON.FeatureCollection | null
  polygonId: string
  showUserLocation: boolean
  onLocationUpdate?: (fix: Position) => void
  onDidFinishLoadingMap?: () => void
  centerCoordinate?: Coordinate
  zoomLevel?: number
  styleUrl?: string
}

/** Shows an area and the guest, and knows whether they are in it. */
export function GPSLocationPickerMapboxMap({
  ref,
  shape,
  polygonId,
  showUserLocation,
  onLocationUpdate,
  onDidFinishLoadingMap,
  centerCoordinate = MapBoxProps.default.centerCoordinate,
  zoomLevel = MapBoxProps.default.zoomLevel,
  styleUrl = MapBoxProps.default.styleUrl,
}: Props) {
  const camera = useRef<MapCamera>(null)
  // A ref rather than state, so storing a fix does not draw the map again. It is not cleared when
  // the location is hidden: the handle then goes on answering from the last fix.
  const userLocation = useRef<Position>(null)

  // Rebuilt when the area changes, since isUserInsideArea closes over shape; the fix needs no
  // dependency because it is read through its ref.
  useImperativeHandle(ref, () => {
    const getSelectedCoordinates = () => {
      const coords = userLocation.current?.coords
      return coords ? { longitude: coords.longitude, latitude: coords.latitude } : null
    }
    const isUserInsideArea = () => {
      const user = getSelectedCoordinates()
      // Longitude comes first, as in GeoJSON. Null means unknown, so callers must tell it apart
      // from false.
      return user && shape ? isInsideArea(point([user.longitude, user.latitude]), shape) : null
    }
    return { getSelectedCoordinates, isUserInsideArea }
  }, [shape])

  return (
    <MapView
      onDidFailLoadingMap={sayMapFailed}
      {...{ styleUrl, centerCoordinate, zoomLevel, onDidFinishLoadingMap }}
      cameraRef={camera}
    >
      {shape && <BasicMapBoxMapMarkers polygonId={polygonId} shape={shape} />}
      <MapboxMapUserLocation
        showUserLocation={showUserLocation}
        cameraRef={camera}
        onLocationUpdate={fix => {
          // Stored before the callback runs, so a callback that asks the handle already gets this
          // fix.
          userLocation.current = fix
          onLocationUpdate?.(fix)
        }}
      />
    </MapView>
  )
}
