import { logInfo } from 'common/base/logger'
import { engagement } from 'common/platform/services/engagement'

/** Every request names the device by the id that the engagement service gave it. */
export class DeviceIdProvider {
  private static _deviceId = ''

  /** Empty until the service has answered. */
  static get deviceId() {
    return DeviceIdProvider._deviceId
  }

  static async loadDeviceId() {
    try {
      const deviceId = await engagement.getDeviceId()
      if (deviceId) DeviceIdProvider._deviceId = deviceId
      else logInfo('Braze.getDeviceId returned undefined')
    } catch (error) {
      logInfo(`${error}`)
    }
  }
}

DeviceIdProvider.loadDeviceId()
