/*
 * Appends the dialog to the shared `messages` instead of showing it.
 */
import { type AlertDialog, messages } from './messages'

export const showAlertDialog = (dialog: AlertDialog) => {
  // A new array, because `messages` is observed shallowly and a push would go unnoticed.
  messages.dialogs = [...messages.dialogs, dialog]
}
