/*
 * Renders the picker with a frozen clock and a mock as its parent, then checks the day it picks
 * unasked, the month it opens on and the days that answer a press. The last test calls the month
 * helpers directly.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { groupDatesByYearAndMonth, weeksOfMonth } from './monthDates'
import { StaticDatePicker } from './StaticDatePicker'

// Already the 15th where the tests run, and still the 14th in the destination.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-14T20:00:00Z') }))
afterEach(() => jest.useRealTimers())

/**
 * The mock never hands a selected day back, so the picker goes on as if nothing were selected. Its
 * own first pick is among the recorded calls.
 */
function show(...dates: string[]) {
  const onSelect = jest.fn()
  renderWithTheme(
    <StaticDatePicker attributeId="day" values={dates.map(date => ({ date }))} onSelect={onSelect} />,
  )
  return onSelect
}

// In the second row 23:00 UTC is already midnight of 3 January at +01:00. In the third nothing is
// left to pick, so the current month is shown.
test.each([
  [['2026-12-10', '2026-12-14', '2026-12-20'], [['day', '2026-12-14T00:00:00+01:00']], 'December, 2026'],
  [['2026-12-10', '2027-01-02T23:00:00Z'], [['day', '2027-01-03T00:00:00+01:00']], 'January, 2027'],
  [['2026-11-10'], [], 'December, 2026'],
])('of %j the first day that can be had is picked', (dates, picks, month) => {
  expect(show(...dates).mock.calls).toEqual(picks)
  expect(screen.getByText(month)).toBeTruthy()
})

// The 10th is offered but past, which leaves the 14th as the only label that ends in 2026.
test('only offered days from today on can be pressed', () => {
  const onSelect = show('2026-12-10', '2026-12-14', '2027-01-03')
  expect(screen.getAllByLabelText(/2026$/)).toHaveLength(1)
  expect(screen.getByLabelText('Previous month')).toBeDisabled()
  fireEvent.press(screen.getByLabelText('Next month'))
  fireEvent.press(screen.getByLabelText('03.01.2027'))
  expect(onSelect).toHaveBeenLastCalledWith('day', '2027-01-03T00:00:00+01:00')
})

// Months count from 0 here, so 10 is November, whose 1st is a Sunday in 2026: six empty cells
// precede it. February 2027 starts on a Monday and fills exactly four weeks.
test('weeks begin on Monday, and months without dates are grouped too', () => {
  expect(weeksOfMonth(10, 2026)[0]).toEqual([null, null, null, null, null, null, '2026-11-01'])
  expect(weeksOfMonth(1, 2027)).toHaveLength(4)
  expect(groupDatesByYearAndMonth([{ date: '2027-02-01' }, { date: '2026-12-31' }])).toEqual({
    2026: { 12: ['2026-12-31'] },
    2027: { '01': [], '02': ['2027-02-01'] },
  })
})
