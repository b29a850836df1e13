/*
 * Checks the status of a place and its next opening against fixed moments on one Monday, so the
 * device's clock plays no part. The helpers build weeks from slots such as "08:00-12:00", and
 * statusAt passes them on with a time of that day. The tests go from the slots of a day to nights,
 * seasons and comments, then to the words for the next opening.
 */
import { initMomentLocalization, momentTz } from 'common/base/dateTime/momentTz'
import i18next from 'i18next'
import type { OpenTimeDay, OpenTimes } from './OpenTimes'
import { getPOIStatusDetailsFromOpenTimes, hideOpenStatusTextForDefaultAllDayTime } from './openingHours'

// Without translations t returns the default text it is given, so the expected words are those in
// the code. Jest waits for the returned promise; before init there would be no text.
beforeAll(() => {
  initMomentLocalization('en')
  return i18next.init()
})

// The second of August 2027 is a Monday.
const monday = (time: string) => momentTz(`2027-08-02T${time}`)

/**
 * Without slots the day is closed and its times are null.
 */
const day = (ISOWeekday: number, ...slots: string[]): OpenTimeDay => ({
  ISOWeekday,
  closed: slots.length === 0,
  times: slots.length ? slots.map(slot => ({ from: slot.split('-')[0], to: slot.split('-')[1] })) : null,
})
/**
 * The order of the days has no effect, since hoursOn looks for the ISOWeekday.
 */
const daily = (...slots: string[]) => [7, 1, 2, 3, 4, 5, 6].map(weekday => day(weekday, ...slots))

/**
 * Makes a new moment for each call. The remembered dates hold for one moment object only, so no
 * case gets those of another.
 */
const statusAt = (time: string, openTimes: OpenTimes) =>
  getPOIStatusDetailsFromOpenTimes(openTimes, monday(time))

// The start belongs to a slot, the end does not: at 12:00 the place waits for 14:00. Closing
// begins with 30 minutes left, so 11:30 counts and 11:25 does not. Past midnight a day is added:
// from 23:50 to 00:15 is 15 - 1430 + 1440 = 25 minutes. Equal times mean a full day, and the slot
// 00:01-23:59 is open even at 00:00 and never about to close.
test.each([
  ['07:55', ['08:00-12:00', '14:00-18:00'], 'opening 08:00'],
  ['08:00', ['08:00-12:00', '14:00-18:00'], 'open 12:00'],
  ['11:25', ['08:00-12:00', '14:00-18:00'], 'open 12:00'],
  ['11:30', ['08:00-12:00', '14:00-18:00'], 'closing 12:00'],
  ['12:00', ['08:00-12:00', '14:00-18:00'], 'opening 14:00'],
  ['18:00', ['08:00-12:00', '14:00-18:00'], 'closed'],
  ['07:00', ['14:00-18:00', '08:00-12:00'], 'opening 08:00'],
  ['23:50', ['20:00-02:00'], 'open 02:00'],
  ['23:50', ['20:00-00:15'], 'closing 00:15'],
  ['23:30', ['20:00-00:00'], 'closing 00:00'],
  ['01:00', ['20:00-02:00'], 'open 02:00'],
  ['01:30', ['20:00-02:00'], 'closing 02:00'],
  ['02:00', ['20:00-02:00'], 'opening 20:00'],
  ['08:00', ['08:00-08:00'], 'open 08:00'],
  ['00:00', ['00:01-23:59'], 'open 23:59'],
  ['23:55', ['00:01-23:59'], 'open 23:59'],
  ['10:00', [], 'closed'],
])('at %s a place open %j is %s', (time, slots, expected) => {
  const { status, opensAt, closesAt } = statusAt(time, { main: daily(...slots) })
  // At most one of the two times is set; a closed place has neither, and trim removes the gap.
  expect([status, opensAt ?? closesAt].join(' ').trim()).toBe(expected)
})

test('a night counts to the day on which it began', () => {
  const sundayNight = day(7, '20:00-02:00')
  const season = { startDate: '2027-07-01', endDate: '2027-08-01', days: [sundayNight] }
  const closed = { startDate: '2027-08-02', endDate: '2027-08-31', closed: true, days: daily('08:00-18:00') }

  expect(statusAt('01:00', { main: [sundayNight, day(1)] }).status).toBe('open')
  // Monday's night has yet to begin at 01:00, and Sunday has no hours, so the place opens at
  // 20:00.
  expect(statusAt('01:00', { main: [day(1, '20:00-02:00')] }).status).toBe('opening')
  // Sunday is looked up in the season that ended with it, so the closed season from Monday does
  // not cut its night short.
  expect(statusAt('01:00', { ranges: [season, closed] }).status).toBe('open')
})

test('without hours that hold today the status is unknown', () => {
  const pastSeason = { startDate: '2027-07-01', endDate: '2027-08-01', days: daily('08:00-18:00') }
  // A missing end date becomes an empty text, which sorts before every date, so this season holds
  // no day.
  const openEnded = { startDate: '2027-07-01', endDate: null, days: daily('08:00-18:00') }

  for (const openTimes of [null, {}, { main: [], ranges: null }, { ranges: [pastSeason, openEnded] }]) {
    expect(getPOIStatusDetailsFromOpenTimes(openTimes, monday('10:00'))).toEqual({
      status: 'unknown',
      color: 'primary',
    })
  }
})

// Both bounds count, so a season may last a single day. The order in the list decides between two
// that hold today.
test('the first season that holds today decides, before the standard week', () => {
  const season = { startDate: '2027-08-02', endDate: '2027-08-02', days: daily('09:00-17:00') }
  const main = daily('00:01-23:59')

  expect(statusAt('08:00', { main, ranges: [season, { ...season, closed: true }] }).status).toBe('opening')
  expect(statusAt('10:00', { main, ranges: [{ ...season, closed: true }, season] }).status).toBe('closed')
  // The season has no entry for Monday: that means closed, and the standard week does not step in.
  expect(statusAt('10:00', { main, ranges: [{ ...season, days: [day(2, '09:00-17:00')] }] }).status).toBe(
    'closed',
  )
})

test('the comment is that of the day, else that of the season', () => {
  const season = { startDate: '2027-08-01', endDate: '2027-08-31', comment: 'Weather permitting' }
  const today = day(1, '09:00-17:00')

  expect(statusAt('10:00', { ranges: [{ ...season, days: [today] }] }).comment).toBe('Weather permitting')
  expect(
    statusAt('10:00', { ranges: [{ ...season, days: [{ ...today, comment: 'Ring the bell' }] }] }).comment,
  ).toBe('Ring the bell')
})

// Asked on Monday at 19:00, the search runs seven days from Tuesday. It therefore reaches the next
// Monday, which is a full week away and gets a date, "9.8", instead of a weekday. Slots are sorted
// first, so 08:00 wins over 10:00, and the all-day slot leaves its hour out.
test.each<[string, OpenTimes, string]>([
  ['tomorrow', { main: daily('10:00-12:00', '08:00-09:00') }, 'Opens tomorrow 08:00'],
  ['a weekday', { main: [day(2), day(7, '08:00-18:00')] }, 'Opens Sun 08:00'],
  ['in a week', { main: [day(1, '08:00-18:00')] }, 'Opens 9.8 08:00'],
  ['at no set hour', { main: daily('00:01-23:59') }, 'Opens tomorrow '],
  ['never', { main: daily() }, ''],
  [
    'with the next season',
    {
      ranges: [
        { startDate: '2027-07-01', endDate: '2027-08-02', days: daily('08:00-18:00') },
        { startDate: '2027-08-05', endDate: '2027-09-30', days: daily('09:00-17:00') },
      ],
    },
    'Opens Thu 09:00',
  ],
  [
    'not after the season',
    { ranges: [{ startDate: '2027-07-01', endDate: '2027-08-03', days: [day(1, '08:00-18:00')] }] },
    '',
  ],
  [
    'not in a season that is closed',
    {
      main: daily('08:00-18:00'),
      ranges: [{ startDate: '2027-08-03', endDate: '2027-08-04', closed: true }],
    },
    'Opens Thu 08:00',
  ],
])('the next opening: %s', (_, openTimes, expected) => {
  // The clock of the device has no say in it.
  expect(statusAt('19:00', openTimes).next).toBe(expected)
})

// One time is enough if it matches its end of the slot; nextOpeningText passes the start alone.
test('only the times of the all-day slot are hidden', () => {
  const hidden = [
    ['00:01', '23:59'],
    ['00:01', undefined],
    [undefined, '23:59'],
  ]
  // No times at all do not count as the all-day slot, and one that differs is enough to show both.
  const shown = [[], ['00:01', '12:00'], ['10:00', '23:59'], ['08:00'], [undefined, '18:00']]

  expect(hidden.map(times => hideOpenStatusTextForDefaultAllDayTime(...times))).toEqual([true, true, true])
  expect(shown.some(times => hideOpenStatusTextForDefaultAllDayTime(...times))).toBe(false)
})
