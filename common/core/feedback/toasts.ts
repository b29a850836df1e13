import { UserProvider } from 'common/backend/UserProvider'
import type { Toast } from 'common/platform/messages/messages'
import { showToast } from 'common/platform/messages/toast'

type Message = string | { message?: unknown }

/** Whoever reads that their session is over need not read what has failed because of it. */
const show = (toast: Toast) => {
  if (!UserProvider.isSessionOver) showToast(toast)
}

export const showToastShortCenter = (message: Message, error?: unknown) =>
  show({ text: toastText(message, error), duration: 'short' })

export const showToastLongCenter = (message: Message, error?: unknown) =>
  show({ text: toastText(message, error), duration: 'long' })

/** An error that says something wins over the text for all cases. */
function toastText(message: Message, error: unknown) {
  const reason = (error as { message?: unknown } | undefined)?.message
  if (typeof reason === 'string' && reason) return reason
  return typeof message === 'string' ? message : String(message.message ?? '')
}
