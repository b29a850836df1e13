import { daysBetween, getDateRange } from 'common/base/dateTime/calendarDays'
import { isNonNullable } from 'common/base/guards'
import type { MarkedDates } from './markedDates'

type Day = string | null | undefined

/** Empty, a lone start, or a range that may be one day long. */
export interface DateSelection {
  startDate?: Day
  endDate?: Day
}

const exceeds = (first: string, last: string, maxDays?: number | null) =>
  isNonNullable(maxDays) && daysBetween(first, last) + 1 > maxDays

/** Whoever picks single days moves the day with each press and needs no explanation. */
export const hasConsecutiveDaysAlert = (start: Day, pressed: string, maxConsecutiveDays?: number | null) =>
  !!start && maxConsecutiveDays !== 1 && exceeds(start, pressed, maxConsecutiveDays)

export function getSelectionFromAvailableDatesOnPress(
  pressed: string,
  start: Day,
  end: Day,
  availableDates: readonly string[],
  maxConsecutiveDays?: number | null,
  upsellDates?: readonly string[],
  selectedMarks?: MarkedDates,
): DateSelection {
  const available = new Set(availableDates)
  if (!available.has(pressed)) return { startDate: start, endDate: end }

  const loneStart = { startDate: pressed }
  if (!start || (!end && pressed === start)) return loneStart

  const [startDate, endDate] = pressed < start ? [pressed, end || start] : [start, pressed]
  // The offer vouches for the days that it proposes, however far they are.
  if (upsellDates?.includes(pressed) && !selectedMarks?.[pressed]) return { startDate, endDate }
  if (end && end !== start) return loneStart

  const fits =
    !exceeds(startDate, endDate, maxConsecutiveDays) &&
    getDateRange(startDate, endDate).every(day => available.has(day))
  return fits ? { startDate, endDate } : loneStart
}
