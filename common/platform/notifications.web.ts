/*
 * Plays push messages in a browser: a payload passed in from the console goes to every subscribed
 * listener, marked as a tap or an arrival. The other methods do nothing or give a fixed answer.
 */
import type { NotificationCenter, NotificationEvent } from './notifications'
import { playableByConsole } from './windowDevice'

// `window.device.receivePush({ ab_uri: 'live' })` plays a message, `window.device.tapPush(…)` a tap on one.

const listeners = new Set<(event: NotificationEvent) => void>()
const play = (isTap: boolean) => (payload: NotificationEvent['payload']) => {
  for (const listener of listeners) listener({ payload, isTap })
}

playableByConsole({ receivePush: play(false), tapPush: play(true) })

export const notificationCenter: NotificationCenter = {
  subscribe: listener => {
    listeners.add(listener)
  },
  show: () => {},
  hasChannel: async () => true,
  createChannel: () => {},
  getDeliveredCount: async () => 0,
  clearBadge: () => {},
}
