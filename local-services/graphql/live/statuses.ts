/*
 * Decides whether lifts and trails are in service, from the calendar, the time of day, the wind at
 * the area's station and a daily draw by id. Lifts come first in the chain: slopes and sledding
 * trails ask liftStatus for the lifts of their area and close when none is open. As nothing is
 * stored, the same id at the same minute gives the same answer in every query. The season helpers
 * also serve other code, such as the choice of the slope map's picture.
 */
import { hash } from 'content/records/hash'
import type { Moment } from 'moment-timezone'
import { type Localized, text } from '../Localized'
import type { Area, Lift, Season, Trail } from './areas'
import { weatherAt } from './weather'

interface Status {
  /** None in the seasons without service. */
  status: 'OPEN' | 'PENDING' | 'CLOSED' | null
  /**
   * Null when there is no reason to give, for instance while open or when a trail is shut only for
   * want of a lift.
   */
  message: Localized | null
}

/**
 * In the km/h of weatherAt. At exactly 36 lifts still run.
 */
const STORM = 36
const MINUTES_TO_PREPARE = 45
const SLOPE_HOURS: Lift['hours'] = ['08:30', '16:45']
const NEEDS_LIFT = ['SLOPE', 'SLEDDING_TRAIL']

const messages = {
  resting: { en: 'Not in service at this time of the year', de: 'In dieser Jahreszeit nicht in Betrieb' },
  storm: { en: 'Closed because of strong wind', de: 'Geschlossen wegen starken Winds' },
  check: {
    en: 'Being checked, opens in the course of the day',
    de: 'Wird geprüft, öffnet im Lauf des Tages',
  },
  repair: { en: 'Closed today for repairs', de: 'Heute geschlossen, wird repariert' },
  littleSnow: { en: 'Closed, there is too little snow', de: 'Geschlossen, es hat zu wenig Schnee' },
  works: { en: 'Closed for works on the path', de: 'Geschlossen wegen Arbeiten am Weg' },
}

/**
 * May and November are between the seasons, June to October is summer, and December to April is
 * winter.
 */
export function seasonAt(now: Moment): Season {
  const month = now.month() + 1
  if (month === 5 || month === 11) return 'between'
  return month >= 6 && month <= 10 ? 'summer' : 'winter'
}

/** For what has only these two forms. */
export const winterOrSummer = (now: Moment) => (seasonAt(now) === 'winter' ? 'winter' : 'summer')

export function startOfSeason(now: Moment) {
  // Steps back a month at a time while the month before has the same form: January leads to 1
  // December, and July to 1 May, because May counts as summer here.
  const start = now.clone().startOf('month')
  while (winterOrSummer(start.clone().subtract(1, 'month')) === winterOrSummer(now))
    start.subtract(1, 'month')
  return start
}

export function liftStatus(lift: Lift, { station }: Area, now: Moment): Status {
  const { id, seasons, hours, type } = lift
  // The order of the checks settles which reason is shown: season, hours, wind, then the draw.
  // Outside the hours no storm or repair is mentioned.
  if (!seasons.includes(seasonAt(now))) return { status: null, message: messages.resting }
  const status = statusInDay(hours, now)
  if (status === 'CLOSED') return { status, message: nextOpening(lift, now) }
  // Tows and carpets stay on the ground, so wind does not stop them.
  const swings = type !== 'LIFT_TOW' && type !== 'LIFT_CARPET'
  const isStormy = weatherAt(station, now).windSpeed > STORM
  if (swings && isStormy) return { status: 'CLOSED', message: messages.storm }
  // The draw holds for the whole day. Below 0.06 the lift is under repair, from there to below
  // 0.18 it is being checked, so 0.1 gives PENDING even within its hours.
  const luck = luckOf(id, now)
  if (luck < 0.06) return { status: 'CLOSED', message: messages.repair }
  if (luck < 0.18) return { status: 'PENDING', message: messages.check }
  return { status, message: status === 'PENDING' ? nextOpening(lift, now) : null }
}

/** None after the last day of a season. */
function nextOpening({ seasons, hours: [first] }: Lift, now: Moment) {
  if (now.format('HH:mm') < first) return text(`Opens at ${first}`, `Öffnet um ${first}`)
  // On 31 October after the last ride, a lift that runs in summer only gets no message, as
  // tomorrow is between the seasons.
  const isOverTomorrow = !seasons.includes(seasonAt(now.clone().add(1, 'day')))
  return isOverTomorrow ? null : text(`Opens tomorrow at ${first}`, `Öffnet morgen um ${first}`)
}

export function trailStatus({ id, season, type }: Trail, area: Area, now: Moment): Status {
  if (season !== seasonAt(now)) return { status: null, message: messages.resting }
  const message = season === 'winter' ? messages.littleSnow : messages.works
  if (luckOf(id, now) < 0.15) return { status: 'CLOSED', message }
  // Only slopes keep hours of their own. A sledding trail is OPEN at this point even at night and
  // is then closed by the lack of an open lift.
  const status = type === 'SLOPE' ? statusInDay(SLOPE_HOURS, now) : 'OPEN'
  const isReachable =
    !NEEDS_LIFT.includes(type) || area.lifts.some(lift => liftStatus(lift, area, now).status === 'OPEN')
  // Only OPEN is turned into CLOSED; a slope that is PENDING stays so although no lift runs yet.
  return { status: status === 'OPEN' && !isReachable ? 'CLOSED' : status, message: null }
}

/** Between the first and the last ride, and shortly before. */
export function statusInDay([first, last]: Lift['hours'], now: Moment) {
  // Times are compared as text, which works only with two-digit hours and a last ride before
  // midnight.
  const time = now.format('HH:mm')
  if (time >= first && time <= last) return 'OPEN'
  const soon = now.clone().add(MINUTES_TO_PREPARE, 'minutes').format('HH:mm')
  // With a first ride at 08:30, 07:44 is CLOSED and 07:45 is PENDING. Without the first condition,
  // 17:00 would be PENDING too, since 17:45 is later than 08:30.
  return time < first && soon >= first ? 'PENDING' : 'CLOSED'
}

/** Between 0 and 1, another one each day. */
const luckOf = (id: string, now: Moment) => hash(id + now.format('YYYY-MM-DD')) / 2 ** 32
