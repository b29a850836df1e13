import { getDateRange } from 'common/base/dateTime/calendarDays'

/** Which sides of a day's cell have round corners. */
export type DayContainerStyle = 'ROUND' | 'LEFT-CORNERED' | 'SQUARE' | 'RIGHT-CORNERED'

/** What a calendar draws on a day. Prices are in minor units. */
export interface CalendarDayMarking {
  disabled?: boolean
  startingDay?: boolean
  endingDay?: boolean
  /** Between the first and the last day of a range. */
  selected?: boolean
  color?: string
  textColor?: string
  containerStyle?: DayContainerStyle
  /** The price is left blank. */
  loading?: boolean
  date?: string
  /** Makes it a day that the offer proposes to add. */
  dayPrice?: number
  price?: number | null
  /** The colour of the day's quota. */
  dotColor?: string
  marked?: boolean
  hasBirthday?: boolean
  /** Given where the phone's own day is not the destination's. */
  today?: boolean
}

export type MarkedDates = Record<string, CalendarDayMarking>

/** A day that an offer proposes to add to the selection. */
export interface UpsaleDate {
  date: string
  dayPrice: number
}

type Day = string | null | undefined

/** A later map wins, field by field. */
export function mergeMarkedDates(...maps: (MarkedDates | null | undefined)[]) {
  const merged: MarkedDates = {}
  for (const [day, marking] of maps.flatMap(map => Object.entries(map ?? {}))) {
    // A day with a single marking keeps its record, so that its cell is not drawn anew.
    merged[day] = merged[day] ? { ...merged[day], ...marking } : marking
  }
  return merged
}

/** Days beyond the two limits need no mark: the month list disables them itself. */
export function getDisabledMarkedDates(
  minDate: string,
  maxDate: string,
  availableDates: readonly string[],
): MarkedDates {
  const available = new Set(availableDates)
  const disabledDays = getDateRange(minDate, maxDate).filter(day => !available.has(day))
  return Object.fromEntries(disabledDays.map(day => [day, { disabled: true }]))
}

export function getSelectedMarkedDates(
  start: Day,
  end: Day,
  color: string,
  textColor: string,
  loading?: boolean,
): MarkedDates {
  if (!start) return {}
  const look = { color, textColor, loading }
  if (!end || end === start) {
    return { [start]: { ...look, startingDay: true, endingDay: true, containerStyle: 'ROUND' } }
  }
  const marks: MarkedDates = {}
  for (const day of getDateRange(start, end))
    marks[day] = { ...look, selected: true, containerStyle: 'SQUARE' }
  marks[start] = { ...look, startingDay: true, containerStyle: 'LEFT-CORNERED' }
  marks[end] = { ...look, endingDay: true, containerStyle: 'RIGHT-CORNERED' }
  return marks
}

/** The proposed days continue the band of the selection to both sides. */
export function getUpsellMarkedDates(
  start: Day,
  end: Day,
  upsaleDates?: readonly UpsaleDate[] | null,
  stale?: boolean,
): MarkedDates {
  if (!start || !upsaleDates || stale) return {}
  const inOrder = [...upsaleDates].sort((one, other) => one.date.localeCompare(other.date))
  const before = inOrder.filter(({ date }) => date < start)
  const after = inOrder.filter(({ date }) => date > (end || start)).reverse()
  const marks = [
    ...upsaleDates,
    ...before.map((day, index) => mapDayToCustomPeriodMarkingDay(day, index ? 'SQUARE' : 'LEFT-CORNERED')),
    ...after.map((day, index) => mapDayToCustomPeriodMarkingDay(day, index ? 'SQUARE' : 'RIGHT-CORNERED')),
  ]
  return Object.fromEntries(marks.map(mark => [mark.date, mark]))
}

const mapDayToCustomPeriodMarkingDay = (
  { date, dayPrice }: UpsaleDate,
  containerStyle: DayContainerStyle,
) => ({
  date,
  dayPrice,
  containerStyle,
})
