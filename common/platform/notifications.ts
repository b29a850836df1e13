import { logError } from 'common/base/logger'
import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { deviceStorage } from './storage/deviceStorage'

export interface NotificationEvent {
  /** As the engagement service sent it. */
  payload: Record<string, unknown>
  /** The guest tapped the message; otherwise it has just arrived. */
  isTap: boolean
}

interface LocalNotification {
  title: string
  message: string
  channelId: string
  vibration: number
  payload: Record<string, unknown>
}

export interface NotificationCenter {
  /** Messages that come while the app runs, and taps on messages. Never asks for the permission. */
  subscribe(onEvent: (event: NotificationEvent) => void): void
  show(notification: LocalNotification): void
  hasChannel(id: string): Promise<boolean>
  createChannel(id: string, name: string): void
  getDeliveredCount(): Promise<number>
  clearBadge(): void
}

const pushTriggerOf = ({ trigger }: Notifications.NotificationRequest) =>
  trigger && 'type' in trigger && trigger.type === 'push'
    ? (trigger as Notifications.PushNotificationTrigger)
    : undefined

const payloadOf = (request: Notifications.NotificationRequest) => {
  const trigger = pushTriggerOf(request)
  return { ...trigger?.payload, ...trigger?.remoteMessage?.data, ...request.content.data }
}

const LAST_OPENED = 'LastOpenedNotification'

export const notificationCenter: NotificationCenter = {
  subscribe: onEvent => {
    Notifications.setNotificationHandler({
      handleNotification: async ({ request }) => {
        // On Android the app shows a notification of its own for what the service sends.
        const isShownByApp = Platform.OS === 'android' && !!pushTriggerOf(request)
        return {
          shouldShowBanner: !isShownByApp,
          shouldShowList: !isShownByApp,
          shouldPlaySound: false,
          shouldSetBadge: false,
        }
      },
    })
    Notifications.addNotificationReceivedListener(({ request }) => {
      if (pushTriggerOf(request)) onEvent({ payload: payloadOf(request), isTap: false })
    })
    let openedId = ''
    const open = async ({ notification: { request } }: Notifications.NotificationResponse) => {
      const { identifier } = request
      if (identifier === openedId) return
      openedId = identifier
      // The phone tells of the last tap again when the app starts anew, also days later.
      const lastOpenedId = await deviceStorage.getItem(LAST_OPENED).catch(logError)
      if (identifier === lastOpenedId) return
      deviceStorage.setItem(LAST_OPENED, identifier).catch(logError)
      onEvent({ payload: payloadOf(request), isTap: true })
    }
    Notifications.addNotificationResponseReceivedListener(open)
    // The tap that started the app may have come before anybody could listen.
    const startedBy = Notifications.getLastNotificationResponse()
    if (startedBy) open(startedBy).catch(logError)
  },
  show: ({ title, message, channelId, vibration, payload }) => {
    Notifications.scheduleNotificationAsync({
      content: { title, body: message, data: payload, vibrate: [0, vibration] },
      trigger: { channelId },
    })
  },
  hasChannel: async id => (await Notifications.getNotificationChannelAsync(id)) !== null,
  createChannel: (id, name) => {
    Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
    })
  },
  getDeliveredCount: async () => (await Notifications.getPresentedNotificationsAsync()).length,
  clearBadge: () => {
    if (Platform.OS === 'ios') Notifications.setBadgeCountAsync(0)
  },
}
