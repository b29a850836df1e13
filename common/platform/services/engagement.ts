import Braze from '@braze/react-native-sdk'
import { logError } from 'common/base/logger'
import { settings } from 'common/base/settings/settings'
import { getDevicePushTokenAsync } from 'expo-notifications'
import { Platform } from 'react-native'
import { hasServiceKey } from './hasServiceKey'

export type UserAttribute = string | number | boolean | Date | string[]

/** A message for the guest, as the service delivers it. */
export interface ContentCard {
  id: string
  /** Seconds since 1970. */
  created: number
  url?: string
  /** The label of the link. */
  domain?: string
  cardDescription?: string
  image?: string
  extras: Record<string, string>
}

/** The service that knows the guest, hears what the guest does and sends messages. */
export interface Engagement {
  /** Without a value when the service knows none. */
  getDeviceId(): Promise<string | undefined>
  /** Everything from now on belongs to this user. */
  changeUser(userId: string): void
  setEmail(email: string | null): void
  setFirstName(name: string): void
  setLastName(name: string): void
  setPhoneNumber(phoneNumber: string): void
  /** The language of the messages. */
  setLanguage(language: string): void
  setAttribute(name: string, value: UserAttribute): void
  logEvent(name: string, properties: Record<string, unknown>): void
  logFeedCardClick(cardId: string): void
  logFeedCardImpression(cardId: string): void
  /** Takes a moment, for which nobody can wait; until then the cards are those known before. */
  refreshContentCards(): void
  getContentCards(): Promise<ContentCard[]>
  logContentCardImpression(cardId: string): void
  logContentCardDismissal(cardId: string): void
}

const { iosKey, androidKey } = settings.services.braze
const key = Platform.OS === 'ios' ? iosKey : androidKey
const braze = hasServiceKey('The engagement service', key) ? Braze : undefined
// The native project has started it already, with the same key.
if (braze) {
  // The address to which the service sends its messages. The device gives it without asking the guest.
  getDevicePushTokenAsync().then(({ data }) => braze.registerPushToken(data), logError)
}

export const engagement: Engagement = {
  getDeviceId: () =>
    new Promise((resolve, reject) => {
      if (braze) braze.getDeviceId((error, deviceId) => (error ? reject(error) : resolve(deviceId)))
      else resolve(undefined)
    }),
  changeUser: userId => braze?.changeUser(userId),
  setEmail: email => braze?.setEmail(email),
  setFirstName: name => braze?.setFirstName(name),
  setLastName: name => braze?.setLastName(name),
  setPhoneNumber: phoneNumber => braze?.setPhoneNumber(phoneNumber),
  setLanguage: language => braze?.setLanguage(language),
  setAttribute: (name, value) => braze?.setCustomUserAttribute(name, value),
  logEvent: (name, properties) => braze?.logCustomEvent(name, properties),
  // To the service the cards of a feed are content cards like the messages.
  logFeedCardClick: cardId => braze?.logContentCardClicked(cardId),
  logFeedCardImpression: cardId => braze?.logContentCardImpression(cardId),
  refreshContentCards: () => braze?.requestContentCardsRefresh(),
  getContentCards: async () => (await braze?.getCachedContentCards()) ?? [],
  logContentCardImpression: cardId => braze?.logContentCardImpression(cardId),
  logContentCardDismissal: cardId => braze?.logContentCardDismissed(cardId),
}
