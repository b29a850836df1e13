import { daysBetween } from 'common/base/dateTime/calendarDays'
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'

/** Days as "YYYY-MM-DD", empty while none is chosen. */
export interface DayRange {
  start: string
  end: string
}

const MOST_DAYS = 7

/** What is marked after the guest has pressed a day. */
export function getValidDateRangeForEventSelection(day: string, start: string, end: string): DayRange {
  if (!start || end) return { start: day, end: '' }
  if (day === start) return { start: '', end: '' }
  if (Math.abs(daysBetween(start, day)) >= MOST_DAYS) {
    showToastLongCenter(
      t(
        'Event calendar modal - max consecutive days reached message',
        'Please select a maximum date range of 7 days in a row',
      ),
    )
    return { start: '', end: '' }
  }
  return day < start ? { start: day, end: start } : { start, end: day }
}
