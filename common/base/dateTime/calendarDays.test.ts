import { dateExistsInArray, getDateRange, getFirstDate, getFutureScrollRange } from './calendarDays'

afterEach(() => jest.useRealTimers())

test.each([
  ['2025-03-29', '2025-04-01', ['2025-03-29', '2025-03-30', '2025-03-31', '2025-04-01']],
  ['2025-10-26', '2025-10-27', ['2025-10-26', '2025-10-27']],
  ['2025-03-10', '2025-03-10', ['2025-03-10']],
  ['2025-03-10', '2025-03-01', []],
])('each day from %s to %s is listed once', (start, end, days) => {
  expect(getDateRange(start, end)).toEqual(days)
})

test.each([
  ['2025-01-01', '2025-01-31', 0],
  ['2025-01-31', '2025-02-01', 1],
  ['2025-01-20', '2026-01-05', 12],
])('from %s to %s the list goes on for %i months', (first, last, months) => {
  expect(getFutureScrollRange(first, last)).toBe(months)
})

test('days are those of the destination', () => {
  jest.useFakeTimers({ now: new Date('2025-03-10T23:30:00Z') })
  const firstDay = (...dates: string[]) => getFirstDate(dates.map(date => ({ date }))).format('YYYY-MM-DD')

  expect([firstDay(), firstDay('2025-03-10'), firstDay('2025-04-02')]).toEqual([
    '2025-03-11',
    '2025-03-11',
    '2025-04-02',
  ])
  expect(dateExistsInArray('2025-03-11', ['2025-03-10T23:00:00Z'])).toBe(true)
})
