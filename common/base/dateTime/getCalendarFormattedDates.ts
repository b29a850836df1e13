import { addDays } from './calendarDays'

interface RangeDayMarking {
  startingDay?: boolean
  endingDay?: boolean
  selected?: boolean
  color: string
  textColor: string
}

/** Marks the days from start to end; a missing end marks the start alone. */
export function getCalendarFormattedDates(
  [startDay, endDay]: [startDay: string, endDay: string],
  color: string,
  textColor: string,
) {
  const markedDates: Record<string, RangeDayMarking> = {}
  const lastDay = endDay || startDay
  for (let day = startDay; day && day <= lastDay; day = addDays(day, 1)) {
    const marking: RangeDayMarking = { color, textColor }
    if (day === startDay) marking.startingDay = true
    if (day === lastDay) marking.endingDay = true
    if (day !== startDay && day !== lastDay) marking.selected = true
    markedDates[day] = marking
  }
  return { markedDates }
}
