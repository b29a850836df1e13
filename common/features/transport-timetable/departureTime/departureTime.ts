import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { getNowMoment, getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { roundDateToInterval } from 'common/base/dateTime/pickerItems'
import { t } from 'i18next'
import moment, { type Moment } from 'moment'
import type { PublicTransportConnection } from '../service/publicTransport'

const nearDays: Record<number, () => string> = {
  [-1]: () => t('Date picker - Yesterday', 'Yesterday'),
  0: () => t('Date picker - Today', 'Today'),
  1: () => t('Date picker - Tomorrow', 'Tomorrow'),
}

/** Who has not chosen a time leaves now. */
function readDepartureTime(datetime: string) {
  return moment(datetime, moment.ISO_8601).isValid() ? momentTz(datetime) : getNowMoment()
}

const dateAndTime = (at: Moment) => ({ date: at.format(CALENDAR_DATE_FORMAT), time: at.format('HH:mm') })

export function transportGetDateTimeString(datetime: string) {
  const departure = readDepartureTime(datetime)
  const days = Math.floor(departure.diff(momentTz(getTodaysDate()), 'days', true))
  const nearDay = nearDays[days]
  if (nearDay) return `${nearDay()} ${departure.format('HH:mm')}`
  return departure.format(days > 0 && days < 7 ? 'dddd HH:mm' : 'dddd D. MMM HH:mm')
}

/** Where the next page begins: just after the last departure that is known. */
export function publicTransportNextDateTimeQuery(connections: PublicTransportConnection[], datetime: string) {
  const last = connections.at(-1)
  return dateAndTime(last ? momentTz(last.departure.time).add(2, 'minutes') : readDepartureTime(datetime))
}

export const wheelPositionsFor = (datetime: string) =>
  dateAndTime(roundDateToInterval(readDepartureTime(datetime), 15, 'floor'))
