/*
 * Renders the list of opening hours at a fixed time and compares the visible texts, read from top
 * to bottom, with one expected string. This covers the order of the cards, their titles and which
 * of them is unfolded at first. A second test presses the titles to see that cards fold
 * independently.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { momentTz } from 'common/base/dateTime/momentTz'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { ExploreOpenTimes } from '../records/ExploreContent'
import { OpenHoursSectionList } from './OpenHoursSectionList'

// A Tuesday.
beforeAll(() => jest.useFakeTimers({ now: new Date('2026-07-14T10:00:00+02:00') }))
afterAll(() => jest.useRealTimers())

/**
 * A slot such as '08:00-12:00' is cut by position into from '08:00' and to '12:00', so hours need
 * two digits.
 */
const day = (ISOWeekday: number, ...slots: string[]) => ({
  ISOWeekday,
  times: slots.map(slot => ({ from: slot.slice(0, 5), to: slot.slice(6) })),
  localizedComment: null,
})
/**
 * The Sunday slot spans the whole day and is expected to read as Open instead of its times.
 */
const week = [day(1), day(2, '08:00-12:00', '14:00-18:00'), day(7, '00:01-23:59')]
const season = (startDate: string, endDate: string) => ({
  startDate,
  endDate,
  days: [day(2, '09:00-17:00')],
  localizedComment: 'In dry weather',
})

const show = (openTimes: ExploreOpenTimes) =>
  renderWithTheme(<OpenHoursSectionList openTimes={openTimes} timestamp={momentTz()} />)
/**
 * The dot that marks today is hidden from screen readers, so hidden elements have to be included.
 * The pattern leaves out texts without a letter, digit or dot.
 */
const texts = () =>
  screen
    .getAllByText(/[\w●]/, { includeHiddenElements: true })
    .map(({ props }) => props.children)
    .join(' | ')

// A folded card contributes just its title, which is why the second card ends each of the first
// two strings. The season ending on 2026-07-14 still counts on that day and moves ahead of the
// standard week. In the last case no row has a dot, since the season has not begun.
test.each<[string, ExploreOpenTimes, string]>([
  [
    'a standard week before a later season',
    { main: week, ranges: [season('2026-08-01', '2026-09-30')] },
    'Standard opening times | Monday | Closed | Tuesday | ● | 08:00 – 12:00 | 14:00 – 18:00 | Sunday | Open | Aug 1, 2026 - Sep 30, 2026',
  ],
  [
    'a season that ends today',
    { main: week, ranges: [season('2026-06-01', '2026-07-14')] },
    'Current opening times | Tuesday | ● | 09:00 – 17:00 | Comment | In dry weather | Standard opening times',
  ],
  [
    'nothing but a season that begins next month',
    { ranges: [season('2026-08-01', '2026-09-30')] },
    'Reopens Aug 1, 2026 | Aug 1, 2026 - Sep 30, 2026 | Tuesday | 09:00 – 17:00 | Comment | In dry weather',
  ],
])('%s', (_, openTimes, expected) => {
  show(openTimes)
  expect(texts()).toBe(expected)
})

test('each card folds by itself', () => {
  show({ main: week, ranges: [season('2026-06-01', '2026-08-31')] })
  fireEvent.press(screen.getByText('Standard opening times'))
  // The press unfolded the second card, and now both show a Tuesday.
  expect(screen.getAllByText('Tuesday')).toHaveLength(2)

  fireEvent.press(screen.getByText('Current opening times'))
  // Folding the season removes its hours, while the Monday of the standard week proves that the
  // other card is still open.
  expect(screen.queryByText('09:00 – 17:00')).toBeNull()
  screen.getByText('Monday')
})
