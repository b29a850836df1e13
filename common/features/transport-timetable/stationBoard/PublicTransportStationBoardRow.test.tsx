import { screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { PublicTransportStationBoardItem } from '../service/publicTransport'
import { PublicTransportStationBoardRow } from './PublicTransportStationBoardRow'

const item = { departure: '2024-03-05T14:00:30+01:00', free: true } as PublicTransportStationBoardItem

test.each([
  ['11:59', '14:00'],
  ['12:00', '60min'],
  ['12:59', '1min'],
  ['13:00', 'Now'],
  ['14:31', '90min ago'],
])('at %s UTC a departure shows "%s"', (now, countdown) => {
  renderWithTheme(<PublicTransportStationBoardRow {...item} nowTimestamp={`2024-03-05T${now}:00.000Z`} />)
  expect(screen.getByRole('button')).toHaveTextContent(`Departs at 14:00 · Free shuttle${countdown}`)
})
