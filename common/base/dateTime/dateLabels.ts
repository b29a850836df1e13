import { twoDigits } from 'common/base/texts'
import type { MomentInput } from 'moment'
import { CALENDAR_DATE_FORMAT } from './dateFormats'
import { getTodaysDate, momentTz } from './momentTz'

export function convertTimeToCustomFormat(time: MomentInput, pattern: string) {
  const moment = momentTz(time ?? null)
  return moment.isValid() ? moment.format(pattern) : ''
}

export const getTimeStringFromDate = (time: MomentInput) => convertTimeToCustomFormat(time, 'HH:mm')

export function getFormattedDurationString(start: string, end: string) {
  const minutes = momentTz(end).diff(momentTz(start), 'minutes')
  if (!(minutes >= 0)) return ''
  const hours = Math.floor(minutes / 60)
  return hours ? `${hours} h ${twoDigits(minutes % 60)} min` : `${minutes} min`
}

export const dayAndMonth = () => (momentTz().locale() === 'de' ? 'D. MMM' : 'D MMM')

/** Observers that read it are drawn anew when the next day has begun. */
export const isToday = (time: MomentInput) =>
  convertTimeToCustomFormat(time, CALENDAR_DATE_FORMAT) === getTodaysDate()

/** A time of another day names that day. */
export const getTimeWithDay = (time: MomentInput) =>
  convertTimeToCustomFormat(time, isToday(time) ? 'HH:mm' : `${dayAndMonth()}, HH:mm`)

export const getDateLabelForPicker = (day: string, pattern = `ddd, ${dayAndMonth()}`) =>
  convertTimeToCustomFormat(day, pattern)

export function getEventsFilterBarLabel(startDay: string, endDay: string) {
  const days = [startDay, endDay || startDay].map(day => getDateLabelForPicker(day, dayAndMonth()))
  return [...new Set(days)].join(' – ')
}
