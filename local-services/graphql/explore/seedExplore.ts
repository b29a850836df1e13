import { destinationRecords } from '../../destinationRecords'
import { localNow } from '../../localTime'
import { newEvents, repeatedEvents, withoutDaysInWords, withPicturesOfItsSeason } from './events'
import { newPlaces } from './places'
import { reopenedPlaces, restingRestaurants } from './seasons'

/** What the editors have changed since the app's own content was taken, all of it last midnight. */
export function seedExplore() {
  const now = localNow()
  const records = destinationRecords()
  const events = records.filter(record => record.__typename === 'ExploreContentEvent')
  // One without an English title would be a blank card in the day's programme.
  const translated = events.filter(({ title }) => title.en)
  return {
    // The app asks also for the half hour before its last question, and would get it all again.
    changedAt: now.clone().startOf('day'),
    changed: [
      ...[...repeatedEvents(translated, now).map(withoutDaysInWords), ...newEvents(now)].map(
        withPicturesOfItsSeason,
      ),
      ...newPlaces(now),
      ...reopenedPlaces(
        records.filter(record => 'openTimes' in record),
        now,
      ),
      ...restingRestaurants(
        records.filter(record => record.__typename === 'ExploreContentRestaurant'),
        now,
      ),
    ] as { id: string }[],
    deleted: [] as string[],
  }
}
