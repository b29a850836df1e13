/*
 * Reports the snow at a set of stations: depth, fresh snow, the last snowfall and an avalanche
 * level. Fresh snow and the last snowfall are read back hour by hour from weatherAt, so they agree
 * with the weather shown elsewhere, while the depth follows a curve over the date and altitude
 * alone.
 */
import type { Moment } from 'moment-timezone'
import { type Station, weatherAt } from './weather'

/**
 * Forty days. If no station had snow in that time, the last snowfall is null.
 */
const HOURS_TO_LOOK_BACK = 40 * 24

export function snowReport(stations: Station[], now: Moment) {
  const reports = stations.map(station => ({
    icon: `/images/${station.id}-snow?w=102&h=102`,
    baseDepth: baseDepth(station, now),
    newSnow: newSnow(station, now),
    location: { title: station.title },
  }))
  return {
    summary: {
      lastSnowFall: lastSnowFall(stations, now),
      avalancheRisk: avalancheRisk(reports),
      _updatedAt: now.clone().startOf('hour').format(),
    },
    reports,
  }
}

/** Centimetres of the last 24 hours. */
export function newSnow(station: Station, now: Moment) {
  // Rounded only after adding up: 24 hours of 0.3 make 7, whereas rounding each hour would give 0.
  return Math.round(hoursBack(now, 24).reduce((sum, hour) => sum + weatherAt(station, hour).snow, 0))
}

/** Grows from November to the middle of March and melts from the bottom up. */
export function baseDepth({ altitude }: Station, now: Moment) {
  // Ten months back puts November to October into one year: both November 2024 and October 2025
  // give 2024.
  const start = now.clone().subtract(10, 'months').year()
  const day = now.diff(`${start}-11-01`, 'days')
  // At 2200 m the peak is 110 cm on day 135. Melting 2.2 cm a day, it is gone 50 days later; at
  // 1800 m the 66 cm last 30 days.
  const grown = Math.min(1, day / 135) * (altitude - 1200) * 0.11
  const melted = Math.max(0, day - 135) * 2.2
  return Math.max(0, Math.round(grown - melted))
}

function avalancheRisk(reports: { baseDepth: number; newSnow: number }[]) {
  const deepest = Math.max(...reports.map(({ baseDepth }) => baseDepth))
  const newest = Math.max(...reports.map(({ newSnow }) => newSnow))
  if (deepest < 20) return 0
  // From 1 to 4: one more for each limit reached, so 15 cm of new snow gives 3. The deepest and
  // the newest snow may come from different stations.
  return 1 + [5, 15, 40].filter(limit => newest >= limit).length
}

function lastSnowFall(stations: Station[], now: Moment) {
  // The hours run from now backwards, so the first hit is the latest snowfall.
  const hour = hoursBack(now, HOURS_TO_LOOK_BACK).find(hour =>
    stations.some(station => weatherAt(station, hour).snow > 0),
  )
  return hour?.startOf('hour').format() ?? null
}

const hoursBack = (now: Moment, count: number) =>
  Array.from({ length: count }, (_, hours) => now.clone().subtract(hours, 'hours'))
