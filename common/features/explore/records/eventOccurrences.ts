import { addDays, getDateRange, laterDay } from 'common/base/dateTime/calendarDays'
import { getEventsFilterBarLabel } from 'common/base/dateTime/dateLabels'
import { getTodaysDate, isDay, momentTz } from 'common/base/dateTime/momentTz'
import { t } from 'i18next'
import {
  type EventOccurrence,
  type ExploreContentEvent,
  type ExploreContentItem,
  isExploreContentEvent,
} from './ExploreContent'

/** An event as it stands in a list for one of its days. */
type EventRow<Event> = Event & { day: string; occurrence: EventOccurrence }

export const isExploreContentEventSpecificOccurrence = (
  item: ExploreContentItem,
): item is EventRow<ExploreContentEvent> => isExploreContentEvent(item) && 'occurrence' in item

/** What ends in the small hours belongs to the evening before. */
function lastDayOf(occurrence: EventOccurrence) {
  const { startDate, endDate } = occurrence
  if (!startDate || !endDate) return startDate ?? ''
  // Editors make slips, above all in the year.
  if (endDate <= startDate || endDate >= addDays(startDate, 365)) return startDate
  return endsAtNight(occurrence) ? startDate : endDate
}

const endsAtNight = ({ startDate, startTime, endDate, endTime }: EventOccurrence) =>
  !!startDate && !!endTime && !!startTime && endTime < startTime && endDate === addDays(startDate, 1)

/**
 * One row for each day of the range on which an event begins, in the order of time. What began earlier and goes on
 * stands at the first day. What has ended by the given minute ("2026-07-14 18:30") is left out, and what last evening
 * began and still goes on is there.
 */
export function expandedEventsForDateRange<
  Event extends ExploreContentItem & { occurrences?: EventOccurrence[] },
>(events: Event[], startDay: string, endDay: string, now = ''): EventRow<Event>[] {
  if (!isDay(startDay) || !isDay(endDay)) return []
  return events
    .flatMap(event =>
      firstOfEachDay(
        (event.occurrences ?? [])
          .filter(one => one.startDate && one.startDate <= endDay && now < endOf(one))
          .filter(one => startDay <= now || startDay <= lastDayOf(one))
          .map(occurrence => ({ ...event, day: dayInRange(occurrence, startDay), occurrence })),
      ),
    )
    .sort((a, b) => compare(startOf(a), startOf(b)))
}

export const eventsForDate = (events: ExploreContentEvent[], day: string) =>
  expandedEventsForDateRange(events, day, day)

/** The next day on which the event can be visited, if one is left; last night's only where it was the last. */
export const nextDayOfEvent = (event: ExploreContentEvent, today: string) =>
  expandedEventsForDateRange([event], today, LAST_DAY)[0] ??
  expandedEventsForDateRange([event], today, LAST_DAY, `${today} 00:00`)[0]

const LAST_DAY = '9999-12-31'

function firstOfEachDay<Row extends { day: string }>(rows: Row[]) {
  const days = new Set<string>()
  return rows.filter(({ day }) => !days.has(day) && days.add(day))
}

function dayInRange(occurrence: EventOccurrence, startDay: string) {
  const { startDate } = occurrence
  return startDate && lastDayOf(occurrence) < startDay ? startDate : laterDay(startDate ?? '', startDay)
}

const startOf = ({ day, occurrence }: EventRow<object>) => `${day} ${occurrence.startTime ?? ''}`
const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b))

/** Those that go on after the minute or the beginning of the day, or end on that day. */
export const validEventOccurrences = (occurrences: EventOccurrence[], now = getTodaysDate()) =>
  occurrences.filter(one => now.slice(0, 10) <= lastDayOf(one) || now < endOf(one))

/** An event without any date may be still to come. */
export const isOver = (item: ExploreContentItem, now?: string) =>
  isExploreContentEvent(item) &&
  item.occurrences.some(({ startDate }) => startDate) &&
  validEventOccurrences(item.occurrences, now).length === 0

export const isEventOverText = () => t('Explore - Event is over', 'This event is over')

/** The days that are left of it. */
export const daysAhead = (occurrence: EventOccurrence) =>
  getDateRange(laterDay(occurrence.startDate ?? '', getTodaysDate()), lastDayOf(occurrence))

/** "9 Jan – 12 Jan"; empty for what takes a single day. */
export function datesOfSeveralDays(occurrence: EventOccurrence) {
  const { startDate } = occurrence
  const lastDay = lastDayOf(occurrence)
  return startDate && startDate < lastDay ? getEventsFilterBarLabel(startDate, lastDay) : ''
}

const timeOf = (text?: string | null) => text?.slice(0, 5) ?? ''

/** Empty for what ends the minute it begins: nobody has told the end. */
function endTimeOf(occurrence: EventOccurrence) {
  const end = timeOf(occurrence.endTime)
  const isMoment = end === timeOf(occurrence.startTime) && lastDayOf(occurrence) === occurrence.startDate
  return isMoment ? '' : end
}

/** "2026-07-14 18:30"; the last minute of its last day where nobody has told the end. */
function endOf(occurrence: EventOccurrence) {
  const end = endTimeOf(occurrence)
  if (endsAtNight(occurrence)) return `${occurrence.endDate} ${end}`
  return `${lastDayOf(occurrence)} ${end > timeOf(occurrence.startTime) ? end : '24:00'}`
}

/** "18:00 - 20:00" */
export function timeFromEventOccurrence(occurrence?: EventOccurrence | null) {
  if (!occurrence) return ''
  const start = timeOf(occurrence.startTime)
  const end = endTimeOf(occurrence)
  return end ? `${start} - ${end}` : start
}

const dayToString = (day: string) => momentTz(day).format('ddd, DD. MMM')

/** "Mon, 02. Aug 18:00 - 20:00", or "Mon, 02. Aug 18:00 - Wed, 04. Aug 20:00" */
export function occurrenceToString(occurrence: EventOccurrence) {
  const { startDate, startTime } = occurrence
  if (!startDate) return '-'
  const lastDay = lastDayOf(occurrence)
  const end = endTimeOf(occurrence)
  const start = [dayToString(startDate), timeOf(startTime)]
  if (lastDay > startDate) {
    return [...start, '-', dayToString(lastDay), end].filter(Boolean).join(' ')
  }
  return [...start, startTime && end ? '-' : '', end].join(' ')
}
