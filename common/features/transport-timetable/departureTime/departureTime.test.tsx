/*
 * Checks how departure times are worded, how they become a timetable query and what the picker
 * saves. All of it depends on the current time, so the clock is set to Tuesday, 5 March 2024,
 * 14:07 in Swiss winter time.
 */
import 'react-native-gesture-handler/jestSetup'
import { fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { PublicTransportConnection } from '../service/publicTransport'
import { DateTimerPickerModal } from './DateTimerPickerModal'
import { publicTransportNextDateTimeQuery, transportGetDateTimeString } from './departureTime'

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T14:07:00+01:00') }))
// Gives back the real timers, so that the fixed clock does not leak out of a test.
afterEach(() => jest.useRealTimers())

// 23:00 UTC on 4 March is midnight of the 5th here, hence "Today". Thursday is near enough for its
// bare name, while the 12th, again a Tuesday, needs its date. An empty or unreadable time reads as
// now.
test.each([
  ['2024-03-03T23:59:00+01:00', 'Sunday 3. Mar 23:59'],
  ['2024-03-04T23:59:00+01:00', 'Yesterday 23:59'],
  ['2024-03-04T23:00:00Z', 'Today 00:00'],
  ['2024-03-06T09:30:00+01:00', 'Tomorrow 09:30'],
  ['2024-03-07T00:00:00+01:00', 'Thursday 00:00'],
  ['2024-03-12T00:00:00+01:00', 'Tuesday 12. Mar 00:00'],
  ['', 'Today 14:07'],
  ['soon', 'Today 14:07'],
])('the departure time "%s" reads "%s"', (datetime, text) => {
  expect(transportGetDateTimeString(datetime)).toBe(text)
})

// When the clocks go back, 02:30 comes twice. The first, at +02:00, is asked for plainly; the
// second needs its offset to be told apart, and 03:00 is unique again.
test.each([
  ['02:30:00+02:00', '02:30'],
  ['02:30:00+01:00', '02:30+01:00'],
  ['03:00:00+01:00', '03:00'],
])('in the night with an hour more, %s is asked for as %s', (datetime, time) => {
  const query = publicTransportNextDateTimeQuery([], `2024-10-27T${datetime}`)
  expect(query).toEqual({ date: '2024-10-27', time })
})

test('the page after a late one that stands alone begins with the search', () => {
  // Due at 13:50, it lies before the search at 14:07. Continuing from its listed time would go
  // back to before the start.
  const late = { departure: { time: '2024-03-05T13:50:00+01:00', delay: 20 } } as PublicTransportConnection
  const query = publicTransportNextDateTimeQuery([late], '2024-03-05T14:07:00+01:00')
  expect(query).toEqual({ date: '2024-03-05', time: '14:07' })
})

// The wheels round down to the quarter: 09:29 gives 09:15 and 14:07 gives 14:00. In the last case
// the day has passed and moves to today, but the time keeps its 23:45.
test.each([
  ['2024-03-08T09:29:00+01:00', '2024-03-08', '09:15'],
  ['', '2024-03-05', '14:00'],
  ['2024-03-04T23:50:00+01:00', '2024-03-05', '23:45'],
])('for "%s" the untouched wheels save %s %s', (datetime, date, time) => {
  const onSave = jest.fn()
  renderWithTheme(
    <DateTimerPickerModal isVisible datetime={datetime} headline="" onClose={() => {}} onSave={onSave} />,
  )
  fireEvent.press(screen.getByText(/^save$/i))
  expect(onSave).toHaveBeenCalledWith(date, time)
})
