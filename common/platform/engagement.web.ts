import type { Engagement } from './engagement'
import { servicesUrl } from './servicesUrl'

const DEVICE_ID = 'engagement-device-id'

export const engagement: Engagement = {
  async getDeviceId() {
    const deviceId = localStorage.getItem(DEVICE_ID) ?? crypto.randomUUID()
    localStorage.setItem(DEVICE_ID, deviceId)
    return deviceId
  },
  setLanguage: language => send({ name: 'setLanguage', language }),
}

/** Nothing waits for the service, and nothing is lost for the guest when it cannot be reached. */
function send(event: object) {
  fetch(`${servicesUrl}/events/engagement`, { method: 'POST', body: JSON.stringify(event) }).catch(() => {})
}
