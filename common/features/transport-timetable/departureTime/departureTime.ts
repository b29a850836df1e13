import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment, getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { roundDateToInterval } from 'common/base/dateTime/pickerItems'
import { t } from 'i18next'
import moment, { type Moment, type MomentInput } from 'moment'
import type { PublicTransportConnection, PublicTransportStop } from '../service/publicTransport'

const nearDays: Record<number, () => string> = {
  [-1]: () => t('Date picker - Yesterday', 'Yesterday'),
  0: () => t('Date picker - Today', 'Today'),
  1: () => t('Date picker - Tomorrow', 'Tomorrow'),
}

/** Who has not chosen a time leaves now. */
function readDepartureTime(datetime: string) {
  return moment(datetime, moment.ISO_8601).isValid() ? momentTz(datetime) : getNowMoment()
}

/** What leaves in this very minute is not gone yet. */
export const hasPassed = (time: MomentInput, now: MomentInput = getNowMoment()) =>
  momentTz(time).isBefore(now, 'minute')

/** When a late one really leaves. */
export const expectedTime = ({ time, delay }: Pick<PublicTransportStop, 'time' | 'delay'>) =>
  momentTz(time).add(delay, 'minutes')

const dateAndTime = (at: Moment) => ({ date: at.format(CALENDAR_DATE_FORMAT), time: at.format('HH:mm') })

const daysFromToday = (at: Moment) => Math.floor(at.diff(momentTz(getTodaysDate()), 'days', true))

/** With the date where the name alone would mean a day of this week. */
export function getWeekday(at: Moment) {
  const days = daysFromToday(at)
  return at.format(days > 0 && days < 7 ? 'dddd' : 'dddd D. MMM')
}

export function transportGetDateTimeString(datetime: string) {
  const departure = readDepartureTime(datetime)
  const day = nearDays[daysFromToday(departure)]?.() ?? getWeekday(departure)
  return `${day} ${departure.format('HH:mm')}`
}

/** Where the next page begins: just after the last departure that is known. */
export function publicTransportNextDateTimeQuery(connections: PublicTransportConnection[], datetime: string) {
  const next = connections.slice(-1).map(({ departure }) => momentTz(departure.time).add(2, 'minutes'))
  // A late one that stands alone should have left before the search began.
  const start = moment.max(readDepartureTime(datetime), ...next)
  const { date, time } = dateAndTime(start)
  // In autumn an hour comes twice, and its times alone mean the first one.
  const isSecond = momentTz(`${date}T${time}`).isBefore(start, 'minute')
  return { date, time: isSecond ? start.format('HH:mmZ') : time }
}

export const wheelPositionsFor = (datetime: string) =>
  dateAndTime(roundDateToInterval(readDepartureTime(datetime), 15, 'floor'))
