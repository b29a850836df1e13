/*
 * Checks the default meal time, the reading of request parameters and the choice of a suggested
 * booking. The first two depend on the current moment, so their tests first freeze the clock with
 * setTime, which takes the destination's local time.
 */
import {
  getDefaultTableBookingTime,
  getSuggestedBookingForRestaurant,
  getValidTableBookingConfigFromParams,
} from './tableBooking'

// The destination is two hours ahead.
const setTime = (time: string) => jest.useFakeTimers({ now: new Date(`2026-07-14T${time}:00+02:00`) })
afterAll(() => jest.useRealTimers())

// The rows sit on both sides of each switch: at 12:00 sharp lunch is already over and 19:00 is
// next, and at 19:00 sharp it is noon of the following day.
test.each([
  ['00:10', '2026-07-14', '12:00'],
  ['11:59', '2026-07-14', '12:00'],
  ['12:00', '2026-07-14', '19:00'],
  ['18:59', '2026-07-14', '19:00'],
  ['19:00', '2026-07-15', '12:00'],
])('at %s a table is looked for on %s at %s', (now, date, time) => {
  setTime(now)
  expect(getDefaultTableBookingTime()).toEqual({ date, time })
})

// Where the second column is undefined, the parameters are rejected and the default is expected.
// At 15:00 a request for 15:00 is too late, while 15:01 still counts.
test.each([
  [
    { numGuests: 3, date: 'tomorrow', time: '09:30' },
    { numGuests: 3, date: '2026-07-15', time: '09:30' },
  ],
  [
    { numGuests: 3, date: '2026-07-14', time: '15:01' },
    { numGuests: 3, date: '2026-07-14', time: '15:01' },
  ],
  [{ numGuests: 3, date: '2026-07-14', time: '15:00' }, undefined],
  [{ numGuests: 3, date: '2026-07-13', time: '20:00' }, undefined],
  [{ numGuests: 0, date: '2026-07-15', time: '20:00' }, undefined],
  [{ numGuests: 3, date: '2026-07-15' }, undefined],
  [
    { numGuests: '4', date: '2026-07-15', time: '20:00' },
    { numGuests: 4, date: '2026-07-15', time: '20:00' },
  ],
  [{ numGuests: '2.5', date: '2026-07-15', time: '20:00' }, undefined],
  [{ numGuests: 'Infinity', date: '2026-07-15', time: '20:00' }, undefined],
  [{ numGuests: 3, date: '2026-07-15', time: '24:30' }, undefined],
  [{ numGuests: 3, date: '2026-07-15', time: 'soon' }, undefined],
])('at 15:00 the parameters %j ask for %j, or for two guests at the next meal', (params, config) => {
  setTime('15:00')
  expect(getValidTableBookingConfigFromParams(params)).toEqual(
    config ?? { numGuests: 2, date: '2026-07-14', time: '19:00' },
  )
})

test('the first of two equally near bookings is suggested', () => {
  // 19:30 and 19:00 both lie 15 minutes from 19:15, so their order in the list decides; 17:00
  // stands first to show that position alone is not enough.
  const bookings = ['17:00', '19:30', '19:00'].map(time => ({
    restaurantId: 'hut',
    selectedDate: `2026-07-14T${time}:00+02:00`,
  }))
  const request = { numGuests: 2, date: '2026-07-14', time: '19:15' }
  expect(getSuggestedBookingForRestaurant(request, bookings)).toBe(bookings[1])
  expect(getSuggestedBookingForRestaurant(request, [])).toBeUndefined()
})
