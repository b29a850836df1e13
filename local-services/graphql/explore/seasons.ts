import { daysBetween } from 'content/records/occurrences'
import { type ExploreContentOpenTimes, openTimesRecord } from 'content/records/openTimes'
import type { Moment } from 'moment-timezone'
import { seasonAt } from '../live/statuses'

/** Elsewhere the dates that came with the app say nothing about the rest of the year. */
const CLOSES_AFTER_SEASON = /^imported-content-pool-sport-/
const LONGEST_SEASON = 200
const { main: closed } = openTimesRecord({ main: '1-7 closed' })

/** The seasons that came with the app are over; rinks, courts and schools open again at the same time of the year. */
export const reopenedPlaces = <Place extends { id: string; openTimes: ExploreContentOpenTimes | null }>(
  places: Place[],
  today: Moment,
) =>
  places.flatMap(place => {
    const [season] = (CLOSES_AFTER_SEASON.test(place.id) && place.openTimes?.ranges) || []
    const { startDate, endDate } = season ?? {}
    if (!startDate || !endDate || daysBetween(startDate, endDate) > LONGEST_SEASON) return []
    const years = today.year() - Number(endDate.slice(0, 4))
    const isOver = later(endDate, years) < today.format('YYYY-MM-DD')
    const [start, end] = [startDate, endDate].map(day => later(day, years + Number(isOver)))
    const ranges = [{ ...season, startDate: start, endDate: end }]
    return [{ ...place, openTimes: { ...place.openTimes, main: closed, ranges } }]
  })

/** No lift runs up there between the seasons. */
const MOUNTAINS_AT_REST = ['Corn Furà', 'Plaun Furà', 'Plaun Curtins']

/** Restaurants high up close as long as nobody gets there. */
export const restingRestaurants = <
  Restaurant extends { address: { street: string | null } | null; openTimes: ExploreContentOpenTimes | null },
>(
  restaurants: Restaurant[],
  today: Moment,
) => {
  const { ranges } = openTimesRecord({
    ranges: Array.from({ length: 12 }, (_, ahead) => today.clone().startOf('month').add(ahead, 'months'))
      .filter(month => seasonAt(month) === 'between')
      .map(month => ({
        from: month.format('YYYY-MM-DD'),
        to: month.clone().endOf('month').format('YYYY-MM-DD'),
        days: '1-7 closed',
      })),
  })
  return restaurants
    .filter(({ address, openTimes }) => openTimes?.main && MOUNTAINS_AT_REST.includes(`${address?.street}`))
    .map(restaurant => ({ ...restaurant, openTimes: { ...restaurant.openTimes, ranges } }))
}

const later = (day: string, years: number) => `${Number(day.slice(0, 4)) + years}${day.slice(4)}`
