/*
 * Tracks the device permissions, which of them have been asked for, and a few values about the
 * guest's use of the app. Requests for location, camera, photos and push run through one private
 * method, which either shows a way to the system's settings or asks the system and stores the
 * outcome. The app's own push question is separate: a delayed modal that only sets flags here.
 * Statuses count as unavailable until they are read, requested or restored.
 */
import type { PersistableStore } from 'common/core/stores/PersistableStore'
import type { PermissionStatus } from 'common/platform/permissions'
import { t } from 'i18next'
import { observable, runInAction } from 'mobx'
import * as permissionFunctions from './permissionFunctions'

const SOFT_PROMPT_DELAY = 250

interface PermissionRequest {
  askSystem: () => Promise<PermissionStatus>
  /** Without them the system is asked in any case. */
  blockedTexts?: () => [title: string, message: string]
}

/**
 * The keys build field names in request: 'push' reads and writes pushPermission and sets
 * pushPermissionRequested. A new key needs both fields in the store.
 */
const requests: Record<'location' | 'camera' | 'photoLibrary' | 'push', PermissionRequest> = {
  location: {
    askSystem: permissionFunctions.requestLocationPermission,
    // A function, so that the texts are translated when the alert is due and not when the module
    // loads.
    blockedTexts: () => [
      t('Permissions - Location - Blocked', 'Location is needed'),
      t('Permissions - Location - Enable from settings', 'Please enable location permissions from settings.'),
    ],
  },
  camera: {
    askSystem: permissionFunctions.requestCameraPermission,
    blockedTexts: () => [
      t('Permissions - Camera - Blocked', 'Camera is needed'),
      t('Permissions - Camera - Enable from settings', 'Please enable camera permissions from settings.'),
    ],
  },
  photoLibrary: { askSystem: permissionFunctions.requestPhotoPermission },
  push: {
    askSystem: permissionFunctions.requestPushPermission,
    blockedTexts: () => [
      t('Permissions - Push - Blocked', 'Notifications are blocked'),
      t('Permissions - Push - Enable from settings', 'Please enable them from settings.'),
    ],
  },
}

/** What the guest allows the app to do on the device. */
export class SettingsStore implements PersistableStore {
  @observable accessor pushPermissionRequested = false
  @observable accessor locationPermissionRequested = false
  @observable accessor cameraPermissionRequested = false
  @observable accessor photoLibraryPermissionRequested = false
  @observable accessor pushPermission: PermissionStatus = 'unavailable'
  @observable accessor locationPermission: PermissionStatus = 'unavailable'
  @observable accessor cameraPermission: PermissionStatus = 'unavailable'
  @observable accessor photoLibraryPermission: PermissionStatus = 'unavailable'
  @observable accessor appTrackingTransparencyPermission: PermissionStatus = 'unavailable'
  /** Starts, returns to the app and changes of the signed-in state. */
  @observable accessor sessionCount = 0
  @observable accessor ratingRequested = false
  @observable accessor pushPermissionModalVisible = false
  @observable accessor softPushPermissionRequested = false
  @observable accessor theme = 'default'
  @observable accessor rehydrated = false
  enabled = true
  persistenceKey = 'SettingsStore'
  persistenceVersion = 2

  get hasLocationPermission() {
    return this.locationPermission === 'granted'
  }

  get hasPushPermission() {
    return this.pushPermission === 'granted'
  }

  get hasCameraPermission() {
    return this.cameraPermission === 'granted'
  }

  /**
   * Access to a selection of photos, 'limited', counts as permission too.
   */
  get hasPhotoLibraryPermission() {
    return this.photoLibraryPermission === 'granted' || this.photoLibraryPermission === 'limited'
  }

  /**
   * One after the other: if a check rejects, the later fields keep their values. Tracking comes
   * last and is requested, not merely checked, so waiting for that answer does not hold up the
   * others.
   */
  async checkPermissions() {
    this.locationPermission = await permissionFunctions.checkLocationPermission()
    this.pushPermission = await permissionFunctions.checkPushPermission()
    this.cameraPermission = await permissionFunctions.checkCameraPermission()
    this.photoLibraryPermission = await permissionFunctions.checkPhotosPermission()
    this.appTrackingTransparencyPermission =
      await permissionFunctions.requestAppTrackingTransparencyPermission()
  }

  requestLocationPermission = () => this.request('location')
  requestPushPermission = () => this.request('push')

  /**
   * Gives the caller the outcome as a boolean. For a blocked permission that is false as soon as
   * the alert has been put up, without waiting for the guest.
   */
  requestCameraPermission = async () => {
    await this.request('camera')
    return this.hasCameraPermission
  }

  requestPhotoLibraryPermission = async () => {
    await this.request('photoLibrary')
    return this.hasPhotoLibraryPermission
  }

  /** What the guest has refused for good only changes in the system's settings. */
  private async request(permission: keyof typeof requests) {
    const { askSystem, blockedTexts } = requests[permission]
    // Goes by the stored status, not a fresh check. Photos have no texts, so they go on to the
    // system even when blocked.
    if (blockedTexts && this[`${permission}Permission`] === 'blocked') {
      permissionFunctions.showOpenAppSystemSettingsAlertPrompt(...blockedTexts())
      return
    }
    const status = await askSystem()
    // Status and flag change in one action, so no observer sees the first without the second. If
    // the system call rejects, neither changes and the caller gets the rejection.
    runInAction(() => {
      this[`${permission}Permission`] = status
      this[`${permission}PermissionRequested`] = true
    })
  }

  /** The app's own question comes once a run, and never after the system has asked. */
  showPushPermissionModalAfterDelay = () => {
    if (this.pushPermissionRequested || this.hasPushPermission || this.softPushPermissionRequested) return
    setTimeout(() => {
      this.pushPermissionModalVisible = true
      // Set when the modal appears, so hiding it does not bring the question back in this run.
      this.softPushPermissionRequested = true
    }, SOFT_PROMPT_DELAY)
  }

  hidePushPermissionModal = () => {
    this.pushPermissionModalVisible = false
  }

  incrementSessionCount() {
    this.sessionCount += 1
  }

  resetSessionCount() {
    this.sessionCount = 0
    this.ratingRequested = false
  }

  setTheme(theme: string) {
    this.theme = theme
  }

  /**
   * The flag of the soft question is left out, which lets it come again in a new run. Camera and
   * photo statuses are left out too and wait for checkPermissions or a request.
   */
  getPersistedValues() {
    return {
      pushPermissionRequested: this.pushPermissionRequested,
      locationPermissionRequested: this.locationPermissionRequested,
      cameraPermissionRequested: this.cameraPermissionRequested,
      photoLibraryPermissionRequested: this.photoLibraryPermissionRequested,
      pushPermission: this.pushPermission,
      locationPermission: this.locationPermission,
      sessionCount: this.sessionCount,
      ratingRequested: this.ratingRequested,
      theme: this.theme,
    }
  }
}

export const settingsStore = new SettingsStore()
