import { withTimeout } from 'common/base/delay'
import * as Location from 'expo-location'

export interface Position {
  coords: {
    latitude: number
    longitude: number
    altitude: number | null
    accuracy: number | null
  }
  timestamp: number
}

export interface PositionOptions {
  timeout: number
  maximumAge: number
  enableHighAccuracy: boolean
}

export interface Geolocation {
  /** Rejects when no position is found in time. */
  getCurrentPosition(options: PositionOptions): Promise<Position>
}

export const geolocation: Geolocation = {
  async getCurrentPosition({ timeout, maximumAge, enableHighAccuracy }) {
    const known = await Location.getLastKnownPositionAsync({ maxAge: maximumAge })
    if (known) return known
    const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced
    // Declining the system's dialog resumes the app, which would ask for its position again, for ever.
    const position = Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
    return await withTimeout(position, timeout)
  },
}
