/*
 * Checks what a board row says at the borders between clock time, countdown, "Now" and past, and
 * on another day.
 */
import { screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { PublicTransportStationBoardItem } from '../service/publicTransport'
import { PublicTransportStationBoardRow } from './PublicTransportStationBoardRow'

/**
 * In UTC this is 13:00:30. The odd half minute shows the rounding: at 12:59 there is 1 minute
 * left, at 13:00 none.
 */
const item = { departure: '2024-03-05T14:00:30+01:00', free: true } as PublicTransportStationBoardItem

// The system clock stands two days before the departure, so a row that read it in place of
// nowTimestamp would be noticed.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-03T12:00:00Z') }))
afterEach(() => jest.useRealTimers())

test.each([
  ['05T11:59', 0, 'at 14:00 · Free shuttle14:00'],
  ['05T12:00', 0, 'at 14:00 · Free shuttle60min'],
  ['05T12:59', 0, 'at 14:00 · Free shuttle1min'],
  ['05T13:00', 0, 'at 14:00 · Free shuttleNow'],
  ['05T14:31', 0, 'at 14:00 · Free shuttle90min ago'],
  ['05T13:02', 10, 'at 14:00 + 10 · Free shuttle8min'],
  ['05T13:12', 10, 'at 14:00 + 10 · Free shuttle1min ago'],
  ['03T13:00', 0, 'Tuesday at 14:00 · Free shuttle14:00'],
])('on March %s UTC a departure that is %s minutes late reads "%s"', (now, delay, text) => {
  const nowTimestamp = `2024-03-${now}:00.000Z`
  renderWithTheme(<PublicTransportStationBoardRow {...item} delay={delay} nowTimestamp={nowTimestamp} />)
  expect(screen.getByRole('button')).toHaveTextContent(`Departs ${text}`)
})
