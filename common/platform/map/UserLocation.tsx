import * as Mapbox from '@rnmapbox/maps'
import { Platform } from 'react-native'
import type { UserLocationProps } from './mapTypes'

/** The guest's position with the direction they face. */
export function UserLocation({ onUpdate }: UserLocationProps) {
  const { Native, Normal } = Mapbox.UserLocationRenderMode
  return (
    <Mapbox.UserLocation
      showsUserHeadingIndicator
      renderMode={Platform.OS === 'ios' ? Native : Normal}
      onUpdate={({ coords, timestamp = Date.now() }) =>
        onUpdate?.({ coords: { altitude: null, accuracy: null, ...coords }, timestamp })
      }
    />
  )
}
