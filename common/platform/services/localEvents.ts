import { fetchInTime } from 'common/base/fetchInTime'
import { servicesUrl } from './servicesUrl'

const BATCH_TIME = 300

/** Hands what an outside service would receive to the local services, everything of a moment in one request. */
export function createEventQueue(service: string) {
  let events: object[] = []

  /** Nothing is lost for the guest when the service cannot be reached. */
  async function flush() {
    if (events.length === 0) return
    const body = JSON.stringify(events)
    events = []
    await fetchInTime(`${servicesUrl}/events/${service}`, { method: 'POST', body, keepalive: true }).catch(
      () => {},
    )
  }

  window.addEventListener('pagehide', flush)

  return {
    add(event: object) {
      if (events.push(event) === 1) setTimeout(flush, BATCH_TIME)
    },
    flush,
  }
}
