import { settings } from 'common/base/settings/settings'
import { PixelRatio, ToastAndroid } from 'react-native'
import { showAlertDialog } from './alertDialog'
import type { Toast } from './messages'

/** The system shows two lines of a toast and cuts the rest, which is often the advice. */
const fits = (text: string) => text.length * PixelRatio.getFontScale() <= 60 && !text.includes('\n')

export const showToast = ({ text, duration }: Toast) => {
  if (!fits(text)) return showAlertDialog({ title: settings.app.displayName, message: text })
  ToastAndroid.showWithGravity(
    text,
    duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT,
    ToastAndroid.CENTER,
  )
}
