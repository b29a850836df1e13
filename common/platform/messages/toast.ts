/*
 * Puts the toast into the shared `messages`, in place of the one before.
 */
import { messages, type Toast } from './messages'

export const showToast = (toast: Toast) => {
  messages.toast = toast
}
