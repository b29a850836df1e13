/*
 * Feeds presses on days of March 2025 to the date selection and compares the range that results.
 * The 20th is not available, so it blocks ranges that cross it, except when the pressed day is a
 * proposed one.
 */
import { getDateRange } from 'common/base/dateTime/calendarDays'
import { getSelectionFromAvailableDatesOnPress, hasConsecutiveDaysAlert } from './dateSelection'

const march = (day?: number) => (day ? `2025-03-${String(day).padStart(2, '0')}` : undefined)
const pressed = (day: number) => march(day) as string
const allButThe20th = getDateRange('2025-03-01', '2025-03-31').filter(day => day !== '2025-03-20')

type Held = [start?: number, end?: number]
const selection = ([start, end]: Held) => ({ startDate: march(start), endDate: march(end) })

// The maximum counts both ends: 10 to 12 is three days and fits 3, while 10 to 13 is four and
// starts anew at 13. Null and undefined set no limit.
test.each<[held: Held, press: number, maximum: number | null | undefined, result: Held]>([
  [[], 10, 7, [10]],
  [[10], 10, 7, [10]],
  [[10], 12, 3, [10, 12]],
  [[10], 13, 3, [13]],
  [[10], 5, 7, [5, 10]],
  [[10], 2, 7, [2]],
  [[10], 11, 1, [11]],
  [[10, 12], 11, 7, [11]],
  [[10, 10], 8, 5, [8, 10]],
  [[10, 10], 10, 5, [10, 10]],
  [[10, 12], 20, 7, [10, 12]],
  [[19], 21, 7, [21]],
  [[1], 19, null, [1, 19]],
  [[1], 19, undefined, [1, 19]],
])('holding %j, a press on day %i with a maximum of %s gives %j', (held, day, maximum, result) => {
  expect(
    getSelectionFromAvailableDatesOnPress(
      pressed(day),
      march(held[0]),
      march(held[1]),
      allButThe20th,
      maximum,
    ),
  ).toEqual(selection(result))
})

test.each<[held: Held, press: number, result: Held]>([
  [[17, 19], 22, [17, 22]],
  [[17, 19], 15, [15, 19]],
  [[17], 15, [15, 17]],
  [[17, 19], 18, [18]],
])('holding %j, a press on the proposed day %i gives %j, whatever lies between', (held, day, result) => {
  // The 18th is already selected, so its press follows the ordinary rule and starts anew, although
  // it is proposed.
  const marks = { '2025-03-18': { selected: true } }
  const [start, end] = held.map(march)
  expect(
    getSelectionFromAvailableDatesOnPress(pressed(day), start, end, allButThe20th, 2, [pressed(day)], marks),
  ).toEqual(selection(result))
})

// From 10 to 16 is seven days, to 17 eight. A press before the start counts negative and so does
// not exceed 7.
test.each([
  [10, 16, 7, false],
  [10, 17, 7, true],
  [10, 1, 7, false],
  [10, 20, 1, false],
  [10, 20, null, false],
  [undefined, 20, 7, false],
])('from day %s to day %i with a maximum of %s is too long: %s', (start, day, maximum, isTooLong) => {
  expect(hasConsecutiveDaysAlert(march(start), pressed(day), maximum)).toBe(isTooLong)
})
