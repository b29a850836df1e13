import {
  getDateLabelForPicker,
  getEventsFilterBarLabel,
  getFormattedDurationString,
  getTimeStringFromDate,
  getTimeWithDay,
} from './dateLabels'
import { getCalendarFormattedDates } from './getCalendarFormattedDates'
import { getTodaysDate, initMomentLocalization, momentTz, parseMomentTz } from './momentTz'
import {
  getDatePickerItemsForNumDays,
  getTimePickerItemsWith15MinuteInterval,
  roundDateToInterval,
} from './pickerItems'

const setNow = (time: string) => jest.useFakeTimers({ now: new Date(time) })
afterEach(() => {
  jest.useRealTimers()
  initMomentLocalization('en')
})

test('days are those of the destination, not of the device', () => {
  setNow('2026-07-31T22:30:00Z')

  expect(getTodaysDate()).toBe('2026-08-01')
  expect(momentTz('2026-08-01').format('YYYY-MM-DD HH:mm Z')).toBe('2026-08-01 00:00 +02:00')
  expect(getTimeStringFromDate('2026-12-24T17:05:00Z')).toBe('18:05')
  expect(momentTz('1985-07-14T22:00:00Z').format('YYYY-MM-DD')).toBe('1985-07-15')
  expect(parseMomentTz('', 'YYYY-MM-DD').isValid()).toBe(false)
})

test('a time names its day, unless that is today in the destination', () => {
  setNow('2026-12-27T23:10:00Z')

  const labels = ['2026-12-27T23:05:00Z', '2026-12-27T22:55:00Z'].map(getTimeWithDay)
  expect(labels).toEqual(['00:05', '27 Dec, 23:55'])
})

test('the days of a picker go on over the change to winter time', () => {
  setNow('2026-10-24T21:59:00Z')

  const days = getDatePickerItemsForNumDays(100)
  expect(days).toHaveLength(100)
  expect(days.slice(0, 3).map(day => day.value)).toEqual(['2026-10-24', '2026-10-25', '2026-10-26'])
})

test('the current quarter of an hour is one of the times to pick', () => {
  const times = getTimePickerItemsWith15MinuteInterval().map(time => time.value)
  const rounded = roundDateToInterval(momentTz('2026-03-29T23:59:59'), 15, 'floor').format('HH:mm')

  expect(rounded).toBe('23:45')
  expect(times.at(-1)).toBe(rounded)
  expect(times).toHaveLength(96)
})

test('labels follow the language', () => {
  expect(getEventsFilterBarLabel('2026-05-01', '2026-05-03')).toBe('1 May – 3 May')
  initMomentLocalization('de')
  expect(getEventsFilterBarLabel('2026-05-01', '2026-05-01')).toBe('1. Mai')
  expect(getDateLabelForPicker('2026-05-01')).toBe('Fr., 1. Mai')
  expect(getFormattedDurationString('2026-05-01T08:55:00+02:00', '2026-05-01T10:00:00+02:00')).toBe(
    '1 h 05 min',
  )
})

test('a range of days is marked from its first to its last', () => {
  const { markedDates } = getCalendarFormattedDates(['2026-03-28', '2026-03-30'], 'blue', 'white')

  expect(Object.keys(markedDates)).toEqual(['2026-03-28', '2026-03-29', '2026-03-30'])
  expect(markedDates['2026-03-29']).toEqual({ selected: true, color: 'blue', textColor: 'white' })
  expect(getCalendarFormattedDates(['', ''], 'blue', 'white').markedDates).toEqual({})
})

test('the clocks change in the far future too', () => {
  expect(momentTz('2045-07-01T10:00:00Z').format('HH:mm')).toBe('12:00')
})
