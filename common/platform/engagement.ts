import Braze from '@braze/react-native-sdk'

/** The service that sends the guest messages. */
export interface Engagement {
  /** Without a value when the service knows none. */
  getDeviceId(): Promise<string | undefined>
  /** The language of the messages. */
  setLanguage(language: string): void
}

export const engagement: Engagement = {
  getDeviceId: () =>
    new Promise((resolve, reject) => {
      Braze.getDeviceId((error, deviceId) => (error ? reject(error) : resolve(deviceId)))
    }),
  setLanguage: language => Braze.setLanguage(language),
}
