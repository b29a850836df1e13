/*
 * Picks the active alerts with a description that are global or name the landing, in their given
 * order. Copying the checked description narrows its type to a string.
 */
import type { LiveGetAlertMessageQuery } from 'common/backend/operations.generated'

export const alertsFor = (answer: LiveGetAlertMessageQuery | null | undefined, landingId = '') =>
  (answer?.message?.alertMessage ?? []).flatMap(message =>
    message?.active && message.description && (message.global || message.locations?.includes(landingId))
      ? [{ ...message, description: message.description }]
      : [],
  )
