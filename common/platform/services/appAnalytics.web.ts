/*
 * Queues each call as a plain object for the local services; a screen view travels as an ordinary
 * event named screen_view.
 */
import type { AppAnalytics } from './appAnalytics'
import { createEventQueue } from './localEvents'

const queue = createEventQueue('app-analytics')

export const appAnalytics: AppAnalytics = {
  logEvent: (event, parameters) => queue.add({ event, parameters }),
  logScreenView: (name, screenClass) =>
    queue.add({ event: 'screen_view', parameters: { screen_name: name, screen_class: screenClass } }),
  setUserProperty: (userProperty, value) => queue.add({ userProperty, value }),
}
