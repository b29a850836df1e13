import { getTodaysDate, isDay, momentTz } from 'common/base/dateTime/momentTz'
import {
  type EventOccurrence,
  type ExploreContentEvent,
  type ExploreContentItem,
  isExploreContentEvent,
} from './ExploreContent'

export const EMPTY_EVENT_OCCURRENCE: EventOccurrence = {
  startDate: '',
  endDate: '',
  startTime: '',
  endTime: '',
  allDay: null,
}

/** An event as it stands in a list for one of its days. */
type EventRow<Event> = Event & { occurrence: EventOccurrence }

export const isExploreContentEventSpecificOccurrence = (
  item: ExploreContentItem,
): item is EventRow<ExploreContentEvent> => isExploreContentEvent(item) && 'occurrence' in item

/** One row for each day of the range on which an event begins, in the order of time. */
export function expandedEventsForDateRange<
  Event extends ExploreContentItem & { occurrences?: EventOccurrence[] },
>(events: Event[], startDay: string, endDay: string): EventRow<Event>[] {
  if (!isDay(startDay) || !isDay(endDay)) return []
  return events
    .flatMap(event =>
      firstOfEachDay(event.occurrences ?? [])
        .filter(({ startDate }) => startDate && startDay <= startDate && startDate <= endDay)
        .map(occurrence => ({ ...event, occurrence })),
    )
    .sort((a, b) => compare(startOf(a.occurrence), startOf(b.occurrence)))
}

export const eventsForDate = (events: ExploreContentEvent[], day: string) =>
  expandedEventsForDateRange(events, day, day)

function firstOfEachDay(occurrences: EventOccurrence[]) {
  const days = new Set<unknown>()
  return occurrences.filter(({ startDate }) => !days.has(startDate) && days.add(startDate))
}

const startOf = ({ startDate, startTime }: EventOccurrence) => `${startDate} ${startTime ?? ''}`
const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b))

/** Those that begin today or later. */
export const validEventOccurrences = (occurrences: EventOccurrence[]) => {
  const today = getTodaysDate()
  return occurrences.filter(({ startDate }) => (startDate ?? '') >= today)
}

const timeOf = (text?: string | null) => text?.slice(0, 5) ?? ''

/** "18:00 - 20:00" */
export function timeFromEventOccurrence(occurrence?: EventOccurrence | null) {
  const start = timeOf(occurrence?.startTime)
  const end = timeOf(occurrence?.endTime)
  return end ? `${start} - ${end}` : start
}

/** "Mon, 02. Aug 18:00 - 20:00" */
export function occurrenceToString({ startDate, startTime, endTime }: EventOccurrence) {
  if (!startDate) return '-'
  const day = momentTz(startDate).format('ddd, DD. MMM')
  return [day, timeOf(startTime), startTime && endTime ? '-' : '', timeOf(endTime)].join(' ')
}
