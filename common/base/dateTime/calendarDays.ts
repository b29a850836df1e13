import { CALENDAR_DATE_FORMAT } from './dateFormats'
import { momentTz } from './momentTz'

// Days are counted in UTC, where all are equally long, and years of them take no time to list.
const DAY = 86_400_000

export const addDays = (day: string, count: number) =>
  new Date(Date.parse(day) + count * DAY).toISOString().slice(0, 10)

export const laterDay = (a: string, b: string) => (a > b ? a : b)

/** The nights between two days; negative when the end comes first. */
export const daysBetween = (start: string, end: string) => (Date.parse(end) - Date.parse(start)) / DAY

/** Both ends included; empty when the end comes first. */
export const getDateRange = (start: string, end: string) =>
  Array.from({ length: daysBetween(start, end) + 1 }, (_, index) => addDays(start, index))

/** How many months follow that of the first day. */
export const getFutureScrollRange = (minDate: string, maxDate: string) =>
  monthNumber(maxDate) - monthNumber(minDate)

const monthNumber = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7))

/** The date of the first value, but never one before today. */
export function getFirstDate(values: readonly { date: string }[]) {
  const today = momentTz().startOf('day')
  const first = values[0] && momentTz(values[0].date)
  return !first || first.isBefore(today) ? today : first
}

export const dateExistsInArray = (day: string, dates?: readonly string[] | null) =>
  !!dates?.some(date => momentTz(date).format(CALENDAR_DATE_FORMAT) === day)
