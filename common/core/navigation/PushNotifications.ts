import { logError, logInfo } from 'common/base/logger'
import { platformName } from 'common/platform/device'
import {
  type NotificationCenter,
  type NotificationEvent,
  notificationCenter,
} from 'common/platform/notifications'
import { t } from 'i18next'
import { observable } from 'mobx'
import { navigateToUrlAfterRehydration } from './NavigationService'

const CHANNEL_ID = 'kavu-default-notifications'
const CHANNEL_DELAY = 5000
const VIBRATION = 300

const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/** Shows messages that come while the app runs, and opens their links. Never asks for the permission. */
export class PushNotifications {
  /** The link of the last message that had one. */
  @observable accessor notificationUri = ''

  constructor(
    private center: NotificationCenter = notificationCenter,
    private isAndroid = platformName === 'android',
  ) {
    this.configure()
  }

  configure() {
    this.clearNotifications()
    this.center.subscribe(event => this.onNotification(event))
    if (this.isAndroid) this.createMissingChannel().catch(logError)
  }

  onNotification(event: NotificationEvent) {
    logInfo('NOTIFICATION: A notification was pressed')
    if (this.isAndroid) this.handleAndroid(event)
    else this.handleIOS(event)
  }

  /** Each message keeps its own link, so that a tap opens what was tapped. */
  private handleAndroid({ payload, isTap }: NotificationEvent) {
    const link = textOf(payload.uri)
    if (isTap) {
      this.open(link)
      return
    }
    this.notificationUri = link
    this.center.show({
      title: textOf(payload.t),
      message: textOf(payload.a),
      vibration: VIBRATION,
      channelId: CHANNEL_ID,
      payload: { uri: link },
    })
  }

  /** A message that comes while the app is open leads on at once. */
  private handleIOS({ payload }: NotificationEvent) {
    this.clearNotifications()
    const link = textOf(payload.ab_uri)
    if (link) this.notificationUri = link
    this.open(link)
  }

  private open(link: string) {
    if (link) navigateToUrlAfterRehydration(link).catch(logError)
  }

  /** The badge goes when nothing is left to read. */
  async clearNotifications() {
    if (this.isAndroid) return
    const delivered = await this.center.getDeliveredCount().catch(logError)
    if (delivered === 0) this.center.clearBadge()
  }

  private async createMissingChannel() {
    if (await this.center.hasChannel(CHANNEL_ID)) return
    // By then the guest's language is known.
    setTimeout(() => {
      const name = t(
        'Permissions - Push - Notification Channel - kavu-default-notifications',
        'Notifications',
      )
      this.center.createChannel(CHANNEL_ID, name)
    }, CHANNEL_DELAY)
  }
}
