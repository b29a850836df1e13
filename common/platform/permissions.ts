import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import * as Notifications from 'expo-notifications'
import * as Tracking from 'expo-tracking-transparency'
import { AppStateService } from './AppStateService'

export type PermissionName = 'location' | 'camera' | 'photos' | 'notifications' | 'appTracking'

/** "denied" can be asked for again; "blocked" only changes in the system's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export interface Permissions {
  check(permission: PermissionName): Promise<PermissionStatus>
  /** Asks the guest, unless the system has its answer already. */
  request(permission: PermissionName): Promise<PermissionStatus>
}

interface Answer {
  granted: boolean
  canAskAgain: boolean
}
const yes = async (): Promise<Answer> => ({ granted: true, canAskAgain: true })

const sources: Record<PermissionName, { check: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  camera: {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
  // The system shows its own picker, and hands over only what the guest has chosen there.
  photos: { check: yes, request: yes },
  notifications: {
    check: Notifications.getPermissionsAsync,
    request: () =>
      Notifications.requestPermissionsAsync({
        ios: { allowAlert: true, allowSound: true, allowBadge: false },
      }),
  },
  appTracking: {
    check: Tracking.getTrackingPermissionsAsync,
    request: Tracking.requestTrackingPermissionsAsync,
  },
}

function toStatus({ granted, canAskAgain }: Answer): PermissionStatus {
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

export const permissions: Permissions = {
  check: async permission => toStatus(await sources[permission].check()),
  request: async permission => toStatus(await AppStateService.whileAsking(sources[permission].request)),
}
