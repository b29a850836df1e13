import type { RouteTable } from 'common/core/navigation/RouteTable'
import { TransportTimetableConnectionDetail } from './connections/TransportTimetableConnectionDetail'
import { TransportTimetableConnections } from './connections/TransportTimetableConnections'
import { TransportTimetable } from './highlights/TransportTimetable'

/** Part of the explore and of the live tab, so that the timetable opens where the guest is. */
export const transportTimetableScreens: RouteTable = {
  TransportTimetable: {
    screen: TransportTimetable,
    path: 'transport-timetable',
    // A drag across the board must not be taken for the swipe back.
    options: { gestureEnabled: false, gestureResponseDistance: -1 },
  },
  TransportTimetableConnections: {
    screen: TransportTimetableConnections,
    path: 'transport-timetable/connections',
  },
  TransportTimetableConnectionDetail: {
    screen: TransportTimetableConnectionDetail,
    path: 'transport-timetable/connections/detail',
  },
}
