/*
 * Checks which texts the entry count widget shows for different charts, and what a lock leaves of
 * them.
 */
import { screen } from '@testing-library/react-native'
import type { ContentLiveEntryCountFragment } from 'common/backend/operations.generated'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { LiveEntryCountWidget } from './LiveEntryCountWidget'

/**
 * The order of the counts is the order of the chart entries.
 */
function show(
  chartCalculation: string,
  total: number | null,
  counts: Record<string, number>,
  locked = false,
) {
  const chartEntries = Object.entries(counts).map(([label, value]) => ({
    label,
    color: 'green2',
    entryCount: { value, _updatedAt: '2026-07-01T07:05:00Z' },
  }))
  const chartConfig = { chartCalculation, chartCalculationTotalValue: total, chartEntries }
  const config = { id: 'bath', title: 'Bath', chartConfig } as ContentLiveEntryCountFragment
  renderWithTheme(<LiveEntryCountWidget configs={[config]} locked={locked} />)
}

// The same day as the update, so the label needs no more than the time.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-01T12:00:00Z') }))
afterEach(() => jest.useRealTimers())

/**
 * Looks for a letter, digit or underscore, so empty texts are left out of the comparison.
 */
const texts = () => screen.queryAllByText(/\w/).map(text => text.props.children)
/**
 * 07:05 UTC is shown as 09:05, two hours ahead in summer.
 */
const top = ['Bath', 'Last updated 09:05']

// 120 guests for 100 places read as 100 of 100. A capacity of 0 leads to the legend chart. In the
// nameless case 1 + 2 + 4 gives 7: the second count is added without a line of its own, and the
// fourth is left out.
test.each([
  ['more guests than places', 'PERCENTAGE', 100, { Pool: 120 }, [...top, '100', 'of 100']],
  ['free places', 'SUBTRACT', 1234, { Pool: 0 }, [...top, '0', 'of 1234']],
  ['a capacity of nothing', 'PERCENTAGE', 0, { Pool: 7 }, [...top, '7', 'Guests', 'Pool', '7']],
  [
    'a nameless and a fourth count',
    'SUM',
    50,
    { A: 1, '': 2, C: 4, D: 8 },
    [...top, '7', 'Guests', 'A', '1', 'C', '4'],
  ],
  ['no count', 'SUM', null, {}, []],
])('a chart with %s', (_, calculation, total, counts, expected) => {
  show(calculation, total, counts)
  expect(texts()).toEqual(expected)
})

test('a lock hides every figure, also from screen readers, and leaves the labels', () => {
  show('SUM', null, { A: 1, B: 2 }, true)
  expect(texts()).toEqual([...top, 'Guests', 'A', 'B'])
})
