/*
 * Runs a table of presses on calendar days against the range they should leave. Seven days apart
 * is refused in either direction, also from the 23rd to the 30th, where the clock change leaves
 * fewer than 7 × 24 hours.
 */
import { showToastLongCenter } from 'common/core/feedback/toasts'
import { getValidDateRangeForEventSelection } from './getValidDateRangeForEventSelection'

jest.mock('common/core/feedback/toasts')
beforeEach(jest.clearAllMocks)

/**
 * Takes two-digit days only, as it does not pad. No day gives the empty string.
 */
const day = (date?: number) => (date ? `2027-03-${date}` : '')

// The clocks go forward on the 28th.
test.each([
  { marked: [], pressed: 10, result: [10] },
  { marked: [10], pressed: 10, result: [] },
  { marked: [10], pressed: 16, result: [10, 16] },
  { marked: [16], pressed: 10, result: [10, 16] },
  { marked: [10, 12], pressed: 30, result: [30] },
  { marked: [10], pressed: 17, result: [], isRefused: true },
  { marked: [23], pressed: 30, result: [], isRefused: true },
  { marked: [30], pressed: 23, result: [], isRefused: true },
])('with $marked marked, a press on $pressed marks $result', ({ marked, pressed, result, isRefused }) => {
  expect(getValidDateRangeForEventSelection(day(pressed), day(marked[0]), day(marked[1]))).toEqual({
    start: day(result[0]),
    end: day(result[1]),
  })
  // Only a refusal may show a message.
  expect(showToastLongCenter).toHaveBeenCalledTimes(isRefused ? 1 : 0)
})
