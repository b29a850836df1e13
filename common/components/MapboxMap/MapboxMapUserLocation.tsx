import type { Position } from 'common/platform/geolocation'
import type { MapCamera } from 'common/platform/map/mapCamera'
import { UserLocation } from 'common/platform/map/UserLocation'
import { type RefObject, useRef } from 'react'
import { CAMERA_MOVE } from './MapBoxProps'

interface Props {
  showUserLocation?: boolean
  onLocationUpdate?: (fix: Position) => void
  /** Flies to the first fix, each time the position comes into view. */
  cameraRef?: RefObject<MapCamera | null>
}

/** The device is not asked for its position while that is hidden: the guest may not have allowed it. */
export const MapboxMapUserLocation = ({ showUserLocation, ...props }: Props) =>
  showUserLocation ? <ShownLocation {...props} /> : null

function ShownLocation({ onLocationUpdate, cameraRef }: Props) {
  const flyPending = useRef(true)
  const onUpdate = (fix: Position) => {
    if (flyPending.current)
      cameraRef?.current?.flyTo([fix.coords.longitude, fix.coords.latitude], CAMERA_MOVE)
    flyPending.current = false
    onLocationUpdate?.(fix)
  }
  return <UserLocation onUpdate={onUpdate} />
}
