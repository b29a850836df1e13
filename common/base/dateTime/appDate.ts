import { t } from 'i18next'
import type { MomentInput } from 'moment-timezone'
import { APP_DATE_FORMAT, CALENDAR_DATE_FORMAT } from './dateFormats'
import { convertTimeToCustomFormat } from './dateLabels'
import { momentTz, parseMomentTz } from './momentTz'

/** The day in the destination as guests read it; the empty text for what is no date. */
export const formatDateWithTimezone = (date?: string | null) =>
  convertTimeToCustomFormat(date, APP_DATE_FORMAT)

/** The start of the day; nothing unless the text is complete and names a day of the calendar. */
export function parseAppDate(text: string) {
  const day = parseMomentTz(text, APP_DATE_FORMAT)
  return day.isValid() && day.format(APP_DATE_FORMAT) === text ? day : undefined
}

/** A guest who types "9.3.1977" means "09.03.1977". */
export const padDayAndMonth = (typed: string) => typed.replace(/\b([1-9])(?=\D)/g, '0$1')

/** The calendar day in the destination, however the date is written. */
export const dayOf = (date: string) =>
  date.length === CALENDAR_DATE_FORMAT.length ? date : momentTz(date).format(CALENDAR_DATE_FORMAT)

/** How the backend wants a chosen day: its start, with the offset. */
export const startOfDayText = (day: string) => momentTz(day).startOf('day').format()

export const formatMonthTitle = (day: MomentInput) =>
  momentTz(day).format(t('Shop calendar - Month title - date format', 'MMMM, YYYY'))
