/*
 * Wraps the platform's permission calls in functions without parameters, which the settings store
 * uses to check and to ask. The rest leads the guest to the system's settings when asking no
 * longer helps.
 */
import { showToastShortCenter } from 'common/core/feedback/toasts'
import { links } from 'common/platform/links/links'
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import { type PermissionName, permissions } from 'common/platform/permissions'
import { t } from 'i18next'

const check = (permission: PermissionName) => () => permissions.check(permission)
/** The answer to the question is not all: the guest may have changed the settings meanwhile. */
const requestAndCheck = (permission: PermissionName) => async () => {
  // The answer is dropped, but a rejection still ends the function before the check.
  await permissions.request(permission)
  return permissions.check(permission)
}

export const checkLocationPermission = check('location')
export const checkCameraPermission = check('camera')
export const checkPhotosPermission = check('photos')
export const checkPushPermission = check('notifications')

export const requestLocationPermission = requestAndCheck('location')
export const requestCameraPermission = requestAndCheck('camera')
export const requestPhotoPermission = requestAndCheck('photos')
/**
 * Push and tracking take the answer to the request itself as the status, with no check afterwards.
 */
export const requestPushPermission = () => permissions.request('notifications')
export const requestAppTrackingTransparencyPermission = () => permissions.request('appTracking')

/**
 * Where the settings cannot be opened, the rejection becomes a toast, so the button that calls
 * this needs no handler for it.
 */
export const openAppSystemSettings = () =>
  links
    .openAppSettings()
    .catch(() =>
      showToastShortCenter(
        t(
          'App permissions - settings not opened',
          'Please allow it in the settings of your browser or phone.',
        ),
      ),
    )

/**
 * Cancel has no handler: only the second button leads on to the settings.
 */
export const showOpenAppSystemSettingsAlertPrompt = (title: string, message: string) =>
  showAlertDialog({
    title,
    message,
    buttons: [
      { text: t('App permissions - cancel button text', 'Cancel'), style: 'cancel' },
      {
        text: t('App permissions - open app settings button text', 'Open settings'),
        onPress: openAppSystemSettings,
      },
    ],
  })
