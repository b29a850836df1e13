/*
 * Joins the day of an event and its known times into one line.
 */
import { momentTz } from 'common/core/dateTime/momentTz'
import type { EventOccurrence } from './ExploreContent'

/** When an event takes place: "Mon, 02. Aug 18:00 - 20:00". */
export function occurrenceToString({ startDate, startTime, endTime }: EventOccurrence) {
  // Without a date the times are not shown either.
  if (!startDate) return '-'
  const day = momentTz(startDate).format('ddd, DD. MMM')
  // The dash needs both times; a start alone stands without it.
  return [day, startTime ?? '', startTime && endTime ? '-' : '', endTime ?? ''].join(' ')
}
