import { ToastAndroid } from 'react-native'
import type { Toast } from './messages'

export const showToast = ({ text, duration }: Toast) =>
  ToastAndroid.showWithGravity(
    text,
    duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT,
    ToastAndroid.CENTER,
  )
