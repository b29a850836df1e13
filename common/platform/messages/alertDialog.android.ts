import { DOUBLE_TAP } from 'common/base/doubleTap'
import { Alert, AppState } from 'react-native'
import type { AlertButton, AlertDialog } from './messages'

// The system shows one dialog at a time: another one takes the place of a question that waits for its answer, and one
// that comes while the app is in the background gets lost.
const waiting: AlertDialog[] = []
let open: { dialog: AlertDialog; since: number } | undefined

export function showAlertDialog(dialog: AlertDialog) {
  waiting.push(dialog)
  showNext()
}

function showNext() {
  if (open || AppState.currentState === 'background') return
  const dialog = waiting.shift()
  if (!dialog) return
  const shown = { dialog, since: Date.now() }
  open = shown
  const { title, message, buttons = [{}], cancelable = true } = dialog
  const close = (button?: AlertButton) => {
    if (open !== shown) return
    open = undefined
    // The second tap of the one that asked: it came too soon for somebody who has read the question.
    if (Date.now() - shown.since < DOUBLE_TAP) waiting.unshift(dialog)
    else button?.onPress?.()
    showNext()
  }
  Alert.alert(
    title,
    message,
    buttons.map(button => ({ ...button, onPress: () => close(button) })),
    { cancelable, onDismiss: () => close() },
  )
}

AppState.addEventListener('change', state => {
  // The app hears late that it is in the background. A dialog from that moment may be lost, and would bar all others.
  if (state === 'background' && open && Date.now() - open.since < 1000) {
    waiting.unshift(open.dialog)
    open = undefined
  }
  showNext()
})
