import { PushNotifications } from './PushNotificationHandler'

/** The one handler of the run; it listens from the first moment on. */
export const pushNotifications = new PushNotifications()
