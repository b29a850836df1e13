/*
 * Hands the dialog straight to the system's alert, cancelable unless the caller says otherwise.
 */
import { Alert } from 'react-native'
import type { AlertDialog } from './messages'

export const showAlertDialog = ({ title, message, buttons, cancelable = true }: AlertDialog) =>
  Alert.alert(title, message, buttons, { cancelable })
