/*
 * Puts together the app's common dialogs: a question to confirm, a plain notice and the choice
 * between camera and photo library. Each function returns as soon as the dialog is asked for; what
 * the guest decides comes back through the callbacks given.
 */
import { showAlertDialog } from 'common/platform/messages/alertDialog'
import { type PickedPhoto, pickPhoto } from 'common/platform/pictures/photoPicker'
import { t } from 'i18next'

interface AreYouSure {
  onConfirm?: () => void
  onCancel?: () => void
  cancelable?: boolean
  title?: string
  message?: string
  okLabel?: string
  okIsDestructive?: boolean
  cancelLabel?: string
}

/**
 * A function, so that the text is looked up at each call, in the language of that moment.
 */
const cancelText = () => t('Alerts - Are you sure - cancel button text', 'Cancel')

export function areYouSureAlert({
  onConfirm,
  onCancel,
  cancelable,
  title = t('Alerts - Are you sure - title', 'Are you sure?'),
  message = '',
  okLabel = t('Alerts - Are you sure - ok button text', 'OK'),
  okIsDestructive,
  cancelLabel = cancelText(),
}: AreYouSure = {}) {
  showAlertDialog({
    title,
    message,
    cancelable,
    buttons: [
      { text: cancelLabel, style: 'cancel', onPress: onCancel },
      { text: okLabel, style: okIsDestructive ? 'destructive' : 'default', onPress: onConfirm },
    ],
  })
}

export const infoAlert = ({ title, message }: { title: string; message?: string }) =>
  showAlertDialog({ title, message })

interface ImagePickerAlert {
  alertTitle: string
  alertMessage?: string
  firstButtonText: string
  secondButtonText: string
  cancelable?: boolean
  onCameraRefused: () => void
  /** Gets the failure, or null and the photo as base64 text with its type. */
  saveCallback: (error: unknown, base64?: string, mimeType?: string) => void
}

export function showImagePickerAlert({
  alertTitle,
  alertMessage = '',
  firstButtonText,
  secondButtonText,
  cancelable,
  onCameraRefused,
  saveCallback,
}: ImagePickerAlert) {
  // Makes the handler for a button; nothing is picked before it is pressed.
  const pickFrom = (source: 'camera' | 'library') => async () => {
    let photo: PickedPhoto | 'refused' | undefined
    // Only the picking is inside the `try`: an error thrown by `saveCallback` for a good photo
    // must not reach it again as a failed pick.
    try {
      photo = await pickPhoto(source)
    } catch (error) {
      saveCallback(error)
      return
    }
    // With neither a refusal nor a photo, no callback runs, so callers must not wait for one.
    if (photo === 'refused') onCameraRefused()
    else if (photo) saveCallback(null, photo.base64, photo.mimeType)
  }
  showAlertDialog({
    title: alertTitle,
    message: alertMessage,
    cancelable,
    buttons: [
      { text: firstButtonText, onPress: pickFrom('camera') },
      { text: secondButtonText, onPress: pickFrom('library') },
      { text: cancelText(), style: 'destructive' },
    ],
  })
}
