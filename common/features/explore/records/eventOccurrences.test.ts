/*
 * Pins which occurrences of an event are listed on a day, when an event is over and how its times
 * are written. Small builders make events from strings such as "2026-07-14 09:00", and results are
 * shortened to rows such as "concert 14 09:00" for comparing. Where a current time is passed in,
 * what has ended by then drops out of the list.
 */
import type { ExploreContentEvent } from './ExploreContent'
import {
  expandedEventsForDateRange,
  isOver,
  nextDayOfEvent,
  occurrenceToString,
  timeFromEventOccurrence,
  validEventOccurrences,
} from './eventOccurrences'

/**
 * Without an end time it ends on its start day at an unknown hour; without a start time it has
 * only a day.
 */
const occurrence = (start: string, endTime = '') => {
  const [startDate = '', startTime = ''] = start.split(' ')
  return { startDate, startTime, endDate: startDate, endTime, allDay: false }
}
const event = (id: string, ...starts: string[]) =>
  ({ id, occurrences: starts.map(start => occurrence(start)) }) as ExploreContentEvent
const lasting = (id: string, start: string, end: string) => {
  const [endDate = '', endTime = ''] = end.split(' ')
  return { id, occurrences: [{ ...occurrence(start, endTime), endDate }] } as ExploreContentEvent
}

/**
 * The odd ones matter: "night" ends in the small hours, "slip" ends before it starts, "another"
 * ends a year later, and the last two have no occurrences.
 */
const events = [
  event('concert', '2026-07-14 09:00', '2026-07-13 18:00', '2026-07-14 20:00', '2026-08-01 18:00'),
  event('market', '2026-07-14 08:00'),
  event('exhibition', '2026-07-14'),
  lasting('festival', '2026-07-12 10:00', '2026-07-13 18:00'),
  lasting('night', '2026-07-12 21:00', '2026-07-13 02:00'),
  lasting('slip', '2026-07-13 23:00', '2025-07-13 23:30'),
  lasting('another', '2026-07-12 23:10', '2027-07-12 23:30'),
  event('cancelled'),
  {} as ExploreContentEvent,
]

// Rows go by day, then by start time, with no time first. An event shows once a day, so the
// concert at 20:00 is left out. "night" is not listed on the 13th, "slip" counts for its start day
// and "another" does not fill the year.
test.each([
  [
    '2026-07-13',
    '2026-07-14',
    [
      'festival 13 10:00',
      'concert 13 18:00',
      'slip 13 23:00',
      'exhibition 14 ',
      'market 14 08:00',
      'concert 14 09:00',
    ],
  ],
  ['2026-07-14', '2026-07-14', ['exhibition 14 ', 'market 14 08:00', 'concert 14 09:00']],
  ['2026-07-14', '2026-07-13', []],
  ['', '2026-07-14', []],
  ['2026-07-13', 'Invalid date', []],
])('from %s to %s the events are %j', (startDay, endDay, rows) => {
  const found = expandedEventsForDateRange(events, startDay, endDay).map(
    ({ id, day, occurrence: { startTime } }) => `${id} ${day.slice(-2)} ${startTime}`,
  )
  expect(found).toEqual(rows)
})

/**
 * The end day is not padded with a zero, so the days must lie between 09 and 30.
 */
const partyOn = (...days: string[]) => {
  const occurrences = days.map(date => ({
    ...occurrence(`2026-07-${date} 22:00`, '03:00'),
    endDate: `2026-07-${Number(date) + 1}`,
  }))
  return { contentType: 'event', occurrences } as ExploreContentEvent
}

// After midnight the running party is listed for the 15th under its own day, the 14th. At three
// sharp it is over. Seen from the evening before, the 15th has only its own party.
test.each([
  ['2026-07-15 00:10', '2026-07-15', ['14 22:00', '15 22:00']],
  ['2026-07-15 03:00', '2026-07-15', ['15 22:00']],
  ['2026-07-14 23:00', '2026-07-15', ['15 22:00']],
])('at %s a party that goes on until three is listed for %s at %j', (now, day, rows) => {
  const found = expandedEventsForDateRange([partyOn('14', '15')], day, day, now)
  expect(found.map(({ day, occurrence: { startTime } }) => `${day.slice(-2)} ${startTime}`)).toEqual(rows)
  expect(isOver(partyOn('14'), now)).toBe(now === '2026-07-15 03:00')
})

test('the card of a party names the night to come, or the last one', () => {
  expect(nextDayOfEvent(partyOn('14', '15'), '2026-07-15')?.day).toBe('2026-07-15')
  expect(nextDayOfEvent(partyOn('14'), '2026-07-15')?.day).toBe('2026-07-14')
})

test.each([
  ['2026-07-14 12:29', ['walk 10:00', 'concert 11:00', 'film 12:00', 'party 12:00']],
  ['2026-07-14 12:30', ['film 12:00', 'party 12:00', 'concert 20:00']],
])('at %s one can still go to %j', (now, rows) => {
  // The walk's end has seconds and the current time has none; at 12:30 it must be gone all the
  // same.
  const today = [
    { id: 'walk', occurrences: [occurrence('2026-07-14 10:00:00', '12:30:00')] },
    {
      id: 'concert',
      occurrences: [occurrence('2026-07-14 11:00', '12:30'), occurrence('2026-07-14 20:00', '22:00')],
    },
    event('film', '2026-07-14 12:00'),
    lasting('party', '2026-07-14 12:00', '2026-07-15 03:00'),
  ] as ExploreContentEvent[]
  const found = expandedEventsForDateRange(today, '2026-07-14', '2026-07-14', now)
  expect(found.map(({ id, occurrence: { startTime } }) => `${id} ${startTime?.slice(0, 5)}`)).toEqual(rows)
})

test('what ends today lies ahead until the day ends where the event is', () => {
  // 23:59 in Swiss summer time, the last minute of the 14th.
  jest.useFakeTimers({ now: new Date('2026-07-14T21:59:00Z') })
  // Whole days count: 08:00 has long passed but stays. Yesterday and the empty date drop out.
  const days = ['2026-07-13', '2026-07-14 08:00', '2026-07-15', ''].map(start => occurrence(start))
  expect(validEventOccurrences(days)).toEqual(days.slice(1, 3))
  const running = { ...occurrence('2026-07-12'), endDate: '2026-07-14' }
  expect(validEventOccurrences([running])).toEqual([running])
  jest.useRealTimers()
})

test.each([
  [occurrence('2026-07-14 10:00:00', '12:30:00'), '10:00 - 12:30'],
  [occurrence('2026-07-14 10:00'), '10:00'],
  [occurrence('2026-07-14 10:00:00', '10:00'), '10:00'],
  [occurrence('2026-07-14', '12:30'), ' - 12:30'],
  [undefined, ''],
])('the time of an occurrence is written from start to end', (time, text) => {
  expect(timeFromEventOccurrence(time)).toBe(text)
})

// An end equal to the start is left out, but the same hour on another day is not. An end time
// without an end day belongs to the start day.
test.each([
  ['2027-08-02', '18:00:00', null, '20:00:00', 'Mon, 02. Aug 18:00 - 20:00'],
  ['2027-08-02', '18:00', null, null, 'Mon, 02. Aug 18:00  '],
  ['2027-08-02', '18:00', '2027-08-02', '18:00:00', 'Mon, 02. Aug 18:00  '],
  ['2027-08-02', '18:00', '2027-08-03', '18:00', 'Mon, 02. Aug 18:00 - Tue, 03. Aug 18:00'],
  ['2027-08-02', null, null, null, 'Mon, 02. Aug   '],
  ['2027-08-02', '18:00', '2027-08-04', '20:00', 'Mon, 02. Aug 18:00 - Wed, 04. Aug 20:00'],
  ['2027-08-02', null, '2027-08-04', null, 'Mon, 02. Aug - Wed, 04. Aug'],
  [null, '18:00', null, null, '-'],
])('an occurrence from %s %s to %s %s', (startDate, startTime, endDate, endTime, expected) => {
  expect(occurrenceToString({ startDate, startTime, endTime, endDate, allDay: null })).toBe(expected)
})
