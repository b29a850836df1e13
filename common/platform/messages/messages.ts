import { observable } from 'mobx'

export interface AlertButton {
  text?: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

export interface AlertDialog {
  title: string
  message?: string
  buttons?: AlertButton[]
  /** Closes by a tap outside. */
  cancelable?: boolean
}

export interface Toast {
  text: string
  duration: 'short' | 'long'
}

/** What the app draws itself where the platform has no dialogs or toasts of its own. */
export const messages = observable<{ dialogs: AlertDialog[]; toast: Toast | undefined }>(
  { dialogs: [], toast: undefined },
  {},
  { deep: false },
)
