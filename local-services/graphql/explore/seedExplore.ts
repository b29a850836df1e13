import { destinationRecords } from '../../destinationRecords'
import { localNow } from '../../localTime'
import { newEvents, repeatedEvents, withPicturesOfItsSeason } from './events'
import { newPlaces } from './places'

/** What the editors have changed since the app's own content was taken, all of it just now. */
export function seedExplore() {
  const now = localNow()
  const events = destinationRecords().filter(record => record.__typename === 'ExploreContentEvent')
  // One without an English title would be a blank card in the day's programme.
  const translated = events.filter(({ title }) => title.en)
  return {
    // The app tells the time of its last question without milliseconds.
    changedAt: now.clone().startOf('second'),
    changed: [
      ...[...repeatedEvents(translated, now), ...newEvents(now)].map(withPicturesOfItsSeason),
      ...newPlaces(now),
    ] as { id: string }[],
    deleted: [] as string[],
  }
}
