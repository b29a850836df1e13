import { showToastLongCenter } from 'common/core/feedback/toasts'
import { t } from 'i18next'

/** Days as "YYYY-MM-DD", empty while none is chosen. */
export interface DayRange {
  start: string
  end: string
}

const MOST_DAYS = 7
const DAY = 24 * 60 * 60 * 1000

/** What is marked after the guest has pressed a day. */
export function getValidDateRangeForEventSelection(day: string, start: string, end: string): DayRange {
  if (!start || end) return { start: day, end: '' }
  if (day === start) return { start: '', end: '' }
  // Read like this, days begin at midnight UTC, and no change of the clocks makes one shorter.
  if (Math.abs(Date.parse(day) - Date.parse(start)) >= MOST_DAYS * DAY) {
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
