import * as Notifications from 'expo-notifications'
import { Platform } from 'react-native'
import { onTapOfServiceMessage } from './services/engagement'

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
    onTapOfServiceMessage(uri => onEvent({ payload: { uri }, isTap: true }))
    let openedId = ''
    const open = ({ notification: { request } }: Notifications.NotificationResponse) => {
      if (request.identifier === openedId) return
      openedId = request.identifier
      onEvent({ payload: payloadOf(request), isTap: true })
    }
    Notifications.addNotificationResponseReceivedListener(open)
    // The tap that started the app may have come before anybody could listen.
    const startedBy = Notifications.getLastNotificationResponse()
    if (startedBy) open(startedBy)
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
