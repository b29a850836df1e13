import { getTodaysDate, momentTz } from 'common/base/dateTime/momentTz'
import { twoDigits } from 'common/base/texts'
import type { MomentInput } from 'moment'

/** As "YYYY-MM"; January is month 0. */
const monthText = (month: number, year: number) => `${year}-${twoDigits(month + 1)}`

export const getDatesForCurrentYearAndMonth = (dates: string[], month: number, year: number) =>
  [...new Set(dates)].filter(date => date.startsWith(monthText(month, year)))

export const isCurrentMonthAndYear = (month: number, year: number) =>
  getTodaysDate().startsWith(monthText(month, year))

export const isToday = (date: MomentInput) => momentTz(date).isSame(momentTz(), 'day')

/** The days of a month in weeks from Monday to Sunday; cells before and after it hold null. */
export function weeksOfMonth(month: number, year: number) {
  const first = momentTz(`${monthText(month, year)}-01`)
  const leading = first.isoWeekday() - 1
  const length = first.daysInMonth()
  return Array.from({ length: Math.ceil((leading + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const number = 7 * week + weekday - leading + 1
      return number >= 1 && number <= length ? `${monthText(month, year)}-${twoDigits(number)}` : null
    }),
  )
}

/** By "YYYY" and "MM". Months between the earliest and the latest date are there even when they are empty. */
export function groupDatesByYearAndMonth(values: readonly { date: string }[]) {
  const dates = values.length > 0 ? values.map(({ date }) => date) : [momentTz().subtract(1, 'day').format()]
  const months = dates.map(date => momentTz(date).format('YYYY-MM'))
  const inOrder = [...months].sort()
  const groups: Record<string, Record<string, string[]>> = {}
  for (const month = momentTz(inOrder[0]); !month.isAfter(momentTz(inOrder.at(-1))); month.add(1, 'month')) {
    const year = month.format('YYYY')
    const ofMonth = dates.filter((_, index) => months[index] === month.format('YYYY-MM'))
    groups[year] = { ...groups[year], [month.format('MM')]: ofMonth }
  }
  return groups
}
