import type { Moment } from 'moment-timezone'
import { localTime } from '../../localTime'
import { place } from '../live/areas'

const MINUTES_BEFORE = [60, 30]
const DEGREE = Math.PI / 180
/** The sun is half out when its middle is still this far below the horizon. */
const HORIZON = -0.83

/** "HH:mm" of the rides up Corn Furà, which take a quarter of an hour. */
export function ridesBeforeSunrise(day: Moment) {
  const sunrise = sunriseOn(day)
  return MINUTES_BEFORE.map(minutes => {
    const ride = sunrise.clone().subtract(minutes, 'minutes')
    return ride.subtract(ride.minute() % 5, 'minutes').format('HH:mm')
  })
}

/** On the summit, to within a few minutes. */
export function sunriseOn(day: Moment) {
  const [longitude, latitude] = place('corn-fura').position
  const sinceSpring = ((day.dayOfYear() - 81) / 365) * 2 * Math.PI
  const sundialAhead =
    9.87 * Math.sin(2 * sinceSpring) - 7.53 * Math.cos(sinceSpring) - 1.5 * Math.sin(sinceSpring)
  const tilt = 23.45 * DEGREE * Math.sin(sinceSpring)
  const height = latitude * DEGREE
  const halfDay =
    Math.acos(
      (Math.sin(HORIZON * DEGREE) - Math.sin(height) * Math.sin(tilt)) / (Math.cos(height) * Math.cos(tilt)),
    ) / DEGREE
  // The sun goes on by a degree in four minutes.
  const minutes = 12 * 60 - sundialAhead - 4 * (longitude + halfDay)
  return localTime(`${day.format('YYYY-MM-DD')}T00:00Z`).add(minutes, 'minutes')
}
