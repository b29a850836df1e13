import { destinationRecords } from '../../destinationRecords'
import { localNow } from '../../localTime'
import { newEvents, repeatedEvents } from './events'
import { newPlaces } from './places'

/** What the editors have changed since the app's own content was taken, all of it just now. */
export function seedExplore() {
  const now = localNow()
  const events = destinationRecords().filter(record => record.__typename === 'ExploreContentEvent')
  return {
    // The app tells the time of its last question without milliseconds.
    changedAt: now.clone().startOf('second'),
    changed: [...repeatedEvents(events, now), ...newEvents(now), ...newPlaces(now)] as object[],
    deleted: [] as string[],
  }
}
