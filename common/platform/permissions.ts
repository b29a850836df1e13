import { logError } from 'common/base/logger'
import * as ImagePicker from 'expo-image-picker'
import * as Location from 'expo-location'
import * as Notifications from 'expo-notifications'
import * as Tracking from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import { AppStateService } from './AppStateService'
import { deviceStorage } from './storage/deviceStorage'

export type PermissionName = 'location' | 'camera' | 'photos' | 'notifications' | 'appTracking'

/** "denied" can be asked for again; "blocked" only changes in the system's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export interface Permissions {
  check(permission: PermissionName): Promise<PermissionStatus>
  /** Asks the guest, unless the system has its answer already. */
  request(permission: PermissionName): Promise<PermissionStatus>
}

interface Answer {
  /** "undetermined" until the guest has been asked. */
  status?: string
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

/**
 * Android takes back by itself what the guest has allowed "only this time", and its package then says that they may not
 * be asked again. They may, unless the last question has ended so.
 */
const mayRunOut = (permission: PermissionName) =>
  Platform.OS === 'android' && (permission === 'location' || permission === 'camera')
const refusalKey = (permission: PermissionName) => `PermissionRefused-${permission}`
type Refusal = 'perhaps' | 'for good'

async function check(permission: PermissionName) {
  const status = toStatus(await sources[permission].check())
  if (!mayRunOut(permission)) return status
  // Allowed again in the settings, it may run out again.
  if (status === 'granted') deviceStorage.removeItem(refusalKey(permission)).catch(logError)
  if (status !== 'blocked') return status
  const refusal = await deviceStorage.getItem(refusalKey(permission)).catch(logError)
  return refusal === 'for good' ? 'blocked' : 'denied'
}

async function request(permission: PermissionName) {
  const source = sources[permission]
  const ask = async () => toStatus(await AppStateService.whileAsking(source.request))
  if (!mayRunOut(permission)) return ask()

  const key = refusalKey(permission)
  const before = await source.check()
  const status = await ask()
  if (status !== 'blocked') {
    await deviceStorage.removeItem(key).catch(logError)
    return status
  }
  // A tap beside the question puts it off, and the package tells the same. It is for good after a refusal that was not,
  // or when the next question ends so, too.
  const wasRefused = before.status === 'denied' && before.canAskAgain
  const isForGood = wasRefused || !!(await deviceStorage.getItem(key).catch(logError))
  const refusal: Refusal = isForGood ? 'for good' : 'perhaps'
  await deviceStorage.setItem(key, refusal).catch(logError)
  return isForGood ? 'blocked' : 'denied'
}

export const permissions: Permissions = { check, request }
