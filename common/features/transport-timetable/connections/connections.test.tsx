/*
 * Checks how a connection reads as a row and in the detail, and under which day it is listed. The
 * fixtures give times in UTC while the expected texts are one hour ahead, so the standard
 * connection leaves late on 5 March and arrives on 6 March. Each case varies that connection by
 * its sections or its arrival.
 */
import { screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import type { PublicTransportConnection, PublicTransportSection } from '../service/publicTransport'
import { publicTransportConnectionsToSections } from './connectionFacts'
import { TransportConnectionRow } from './TransportConnectionRow'
import { TransportTimetableConnectionDetail } from './TransportTimetableConnectionDetail'

/** Without a latitude, nobody knows where the station is. */
const stop = (name: string, time: string, latitude?: number) => ({
  station: { id: name, name, latitude, longitude: latitude && 9.8 },
  time: `2024-03-05T${time}:00Z`,
})
const departure = { ...stop('Village', '22:00', 46), platform: '2', delay: 5 }
const arrival = stop('Pass', '23:05')
/**
 * The ampersand has to come out as it is, so an escaped name would fail the row test.
 */
const journey = { category: 'R', number: '4', to: 'Top & Lake', type: 'train', free: false } as const
const ride = { walking: false, journey, departure, arrival }
/**
 * Starts at latitude 46 like the ride, on the same longitude. Each 0.001 degrees further north is
 * about 111 m; 46 itself gives a known distance of zero, and no latitude an unknown one.
 */
const walk = (latitude?: number) => ({
  walking: true,
  journey: null,
  departure,
  arrival: stop('Square', '22:05', latitude),
})
/**
 * Departure and arrival of the whole stay fixed whatever sections are passed, so a case that needs
 * another arrival has to spread over the result.
 */
const by = (...sections: PublicTransportSection[]): PublicTransportConnection => ({
  id: '1',
  departure,
  arrival,
  sections,
})

// The weekday shows in the first case because the arrival falls on the next day, and is gone in
// the last, which arrives at 23:59. In the third, the walks add up to 222 + 111 + 0 m, rounded to
// 334m. The last walk has no known length and so reads just "Walk".
test.each([
  [by(ride), /R 4\s+Direction Top & LakeTue 23:00 \+ 5 00:05Platform 2Direct1 h 05 min$/],
  [by(walk(46), { ...ride, journey: { ...journey, free: true } }), /R 4.*00:05Free1 transfer1 h/],
  [by(walk(46.002), walk(46.001), walk(46)), /Walk 334m.*2 transfers/],
  [{ ...by(walk()), arrival: stop('Pass', '22:59') }, /Walk23:00/],
])('a row sums its connection up (%#)', (connection, text) => {
  renderWithTheme(<TransportConnectionRow connection={connection} onPress={() => {}} />)
  expect(screen.getByRole('button')).toHaveTextContent(text)
})

test('a connection stands under the day on which it arrives at the destination', () => {
  // 22:59 UTC is 23:59 on 5 March, while the standard arrival at 23:05 UTC is already 00:05 on 6
  // March.
  const early = { ...by(ride), arrival: stop('Pass', '22:59') }
  const sections = publicTransportConnectionsToSections([early, early, by(ride)])
  expect(sections.map(({ key, data }) => [key, data.length])).toEqual([
    ['2024-03-05', 2],
    ['2024-03-06', 1],
  ])
})

test('the detail leaves out a walk on the spot, but nothing between stations without positions', () => {
  const changeOfPlatform = { ...walk(), arrival: departure }
  // The first two walks have a known length of zero and drop out. The fourth section covers 0.003
  // degrees, about 334 m, and the last one stays because its length is unknown, which must not be
  // taken for zero.
  const connection = by(walk(46), changeOfPlatform, ride, walk(46.003), walk())
  renderWithTheme(<TransportTimetableConnectionDetail route={{ params: { connection } }} />)
  expect(screen.getAllByText(/^Walk|^R 4/).map(text => text.props.children)).toEqual([
    'R 4',
    'Walk 334m',
    'Walk',
  ])
})

test('the detail tells how late a connection leaves', () => {
  renderWithTheme(<TransportTimetableConnectionDetail route={{ params: { connection: by(ride) } }} />)
  expect(screen.getAllByText(/^ ?\+ 5/)).toHaveLength(2)
})

test('a link that names no connection opens the detail empty', () => {
  // A param taken from a link can be a plain string where an object is expected; the detail has to
  // render its title all the same.
  renderWithTheme(<TransportTimetableConnectionDetail route={{ params: { connection: '17' } }} />)
  expect(screen.getByText('Connection')).toBeTruthy()
  expect(screen.queryByText(/Direct|transfer/)).toBeNull()
})
