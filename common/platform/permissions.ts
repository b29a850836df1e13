import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import * as MediaLibrary from 'expo-media-library'
import * as Notifications from 'expo-notifications'
import * as Tracking from 'expo-tracking-transparency'
import { Platform } from 'react-native'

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
  accessPrivileges?: 'all' | 'limited' | 'none'
}

const sources: Record<PermissionName, { check: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  camera: {
    check: ImagePicker.getCameraPermissionsAsync,
    request: ImagePicker.requestCameraPermissionsAsync,
  },
  photos: {
    check: () => MediaLibrary.getPermissionsAsync(false, ['photo']),
    request: () => MediaLibrary.requestPermissionsAsync(false, ['photo']),
  },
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

function toStatus({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

// Android has no tracking permission to ask for.
const isAlwaysGranted = (permission: PermissionName) =>
  permission === 'appTracking' && Platform.OS === 'android'

export const permissions: Permissions = {
  check: async permission =>
    isAlwaysGranted(permission) ? 'granted' : toStatus(await sources[permission].check()),
  request: async permission =>
    isAlwaysGranted(permission) ? 'granted' : toStatus(await sources[permission].request()),
}
