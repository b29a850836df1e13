import { showToastShortCenter } from 'common/core/feedback/toasts'
import {
  checkCameraPermission,
  requestCameraPermission,
  showOpenAppSystemSettingsAlertPrompt,
} from 'common/core/global/permissionFunctions'
import { t } from 'i18next'

/** Asks where the guest has not been asked yet, and says why when there is no camera to be had. */
export async function mayUseCamera() {
  const status = await checkCameraPermission()
  if (status === 'denied') return (await requestCameraPermission()) === 'granted'
  if (status === 'blocked') {
    showOpenAppSystemSettingsAlertPrompt(
      t('Keycard QR Code Scanner - open camera settings title', 'Enable camera access'),
      t(
        'Keycard QR Code Scanner - open camera settings description',
        "In order to scan the QR code, you'll need to enable camera access.",
      ),
    )
  }
  if (status === 'unavailable') {
    showToastShortCenter(
      t(
        'Profile - Edit Keycard - Camera unavailable',
        'An error occured while trying to access the camera on your phone.',
      ),
    )
  }
  return status === 'granted'
}
