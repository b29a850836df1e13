/*
 * Builds marks for days in March 2025 from a selection, an offer and the available days, then
 * checks the cell shapes that come out, alone and merged. Dates are plain text and nothing is
 * rendered. The last table checks how the size of an amount decides the way its price is written.
 */
import {
  getDisabledMarkedDates,
  getSelectedMarkedDates,
  getUpsellMarkedDates,
  type MarkedDates,
  mergeMarkedDates,
} from './markedDates'
import { formatPriceByNumberOfDigits } from './priceQuotaDayLook'

/**
 * A day without a containerStyle stays in the result as undefined, which toEqual overlooks. The
 * disabled 14th therefore has no line in the expected shapes.
 */
const shapes = (marks: MarkedDates) =>
  Object.fromEntries(Object.entries(marks).map(([day, mark]) => [Number(day.slice(8)), mark.containerStyle]))

/**
 * Unsorted, so the outer corners at 8 and 15 depend on the function's own sort. The 11th lies
 * inside the range and gets a price but no new shape.
 */
const proposed = [15, 8, 11, 9, 13].map(day => ({
  date: `2025-03-${String(day).padStart(2, '0')}`,
  dayPrice: day,
}))

test('a range of one day is marked like a lone start', () => {
  const loneStart = getSelectedMarkedDates('2025-03-10', null, 'band', 'text')

  expect(loneStart).toMatchObject({
    '2025-03-10': { startingDay: true, endingDay: true, containerStyle: 'ROUND' },
  })
  expect(getSelectedMarkedDates('2025-03-10', '2025-03-10', 'band', 'text')).toEqual(loneStart)
})

test('proposed days continue the band of a range, and merged marks keep the fields of each', () => {
  const marks = mergeMarkedDates(
    getDisabledMarkedDates('2025-03-14', '2025-03-15', ['2025-03-15']),
    getSelectedMarkedDates('2025-03-10', '2025-03-12', 'band', 'text'),
    getUpsellMarkedDates('2025-03-10', '2025-03-12', proposed),
  )

  expect(shapes(marks)).toEqual({
    8: 'LEFT-CORNERED',
    9: 'SQUARE',
    10: 'LEFT-CORNERED',
    11: 'SQUARE',
    12: 'RIGHT-CORNERED',
    13: 'SQUARE',
    15: 'RIGHT-CORNERED',
  })
  expect(marks['2025-03-11']).toMatchObject({ selected: true, color: 'band', dayPrice: 11 })
  expect(marks['2025-03-14']).toEqual({ disabled: true })
})

test('nothing is proposed without a start or by a stale offer', () => {
  expect(getUpsellMarkedDates(null, null, proposed)).toEqual({})
  expect(getUpsellMarkedDates('2025-03-10', null, proposed, true)).toEqual({})
})

// Amounts are in minor units. 999999 reads "9999.-", so the last two digits are dropped, not
// rounded up.
test.each([
  [null, ' '],
  [0, '0.00'],
  [9999, '99.99'],
  [10000, '100.-'],
  [99950, '999.5'],
  [999999, '9999.-'],
  [1000000, '10000.00'],
])('a day that costs %s reads "%s"', (amount, text) => {
  expect(formatPriceByNumberOfDigits(amount)).toBe(text)
})
