import type { ExploreContentEvent } from './ExploreContent'
import {
  expandedEventsForDateRange,
  occurrenceToString,
  timeFromEventOccurrence,
  validEventOccurrences,
} from './eventOccurrences'

const occurrence = (start: string, endTime = '') => {
  const [startDate = '', startTime = ''] = start.split(' ')
  return { startDate, startTime, endDate: startDate, endTime, allDay: false }
}
const event = (id: string, ...starts: string[]) =>
  ({ id, occurrences: starts.map(start => occurrence(start)) }) as ExploreContentEvent

const events = [
  event('concert', '2026-07-14 09:00', '2026-07-13 18:00', '2026-07-14 20:00', '2026-08-01 18:00'),
  event('market', '2026-07-14 08:00'),
  event('exhibition', '2026-07-14'),
  event('cancelled'),
  {} as ExploreContentEvent,
]

test.each([
  ['2026-07-13', '2026-07-14', ['concert 13 18:00', 'exhibition 14 ', 'market 14 08:00', 'concert 14 09:00']],
  ['2026-07-13', '2026-07-13', ['concert 13 18:00']],
  ['2026-07-14', '2026-07-13', []],
  ['', '2026-07-14', []],
  ['2026-07-13', 'Invalid date', []],
])('from %s to %s the events are %j', (startDay, endDay, rows) => {
  const found = expandedEventsForDateRange(events, startDay, endDay).map(
    ({ id, occurrence: { startDate, startTime } }) => `${id} ${startDate?.slice(-2)} ${startTime}`,
  )
  expect(found).toEqual(rows)
})

test('what begins today lies ahead until the day ends where the event is', () => {
  jest.useFakeTimers({ now: new Date('2026-07-14T21:59:00Z') })
  const days = ['2026-07-13', '2026-07-14 08:00', '2026-07-15', ''].map(start => occurrence(start))
  expect(validEventOccurrences(days)).toEqual(days.slice(1, 3))
  jest.useRealTimers()
})

test.each([
  [occurrence('2026-07-14 10:00:00', '12:30:00'), '10:00 - 12:30'],
  [occurrence('2026-07-14 10:00'), '10:00'],
  [occurrence('2026-07-14', '12:30'), ' - 12:30'],
  [undefined, ''],
])('the time of an occurrence is written from start to end', (time, text) => {
  expect(timeFromEventOccurrence(time)).toBe(text)
})

test.each([
  ['2027-08-02', '18:00:00', '20:00:00', 'Mon, 02. Aug 18:00 - 20:00'],
  ['2027-08-02', '18:00', null, 'Mon, 02. Aug 18:00  '],
  ['2027-08-02', null, null, 'Mon, 02. Aug   '],
  [null, '18:00', null, '-'],
])('an occurrence on %s from %s to %s', (startDate, startTime, endTime, expected) => {
  expect(occurrenceToString({ startDate, startTime, endTime, endDate: null, allDay: null })).toBe(expected)
})
