import { Alert, AppState } from 'react-native'
import type { AlertButton, AlertDialog } from './messages'

// The system shows one dialog at a time: another one takes the place of a question that waits for its answer, and one
// that comes while the app is in the background gets lost.
const waiting: AlertDialog[] = []
let isOpen = false

export function showAlertDialog(dialog: AlertDialog) {
  waiting.push(dialog)
  showNext()
}

function showNext() {
  if (isOpen || AppState.currentState === 'background') return
  const dialog = waiting.shift()
  if (!dialog) return
  isOpen = true
  const { title, message, buttons = [{}], cancelable = true } = dialog
  const close = (button?: AlertButton) => {
    isOpen = false
    button?.onPress?.()
    showNext()
  }
  Alert.alert(
    title,
    message,
    buttons.map(button => ({ ...button, onPress: () => close(button) })),
    { cancelable, onDismiss: () => close() },
  )
}

AppState.addEventListener('change', showNext)
