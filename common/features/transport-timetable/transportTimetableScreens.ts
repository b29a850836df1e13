import type { RouteTable } from 'common/core/navigation/RouteTable'
import { TransportTimetable } from './highlights/TransportTimetable'

/** Part of the explore and of the live tab, so that the timetable opens where the guest is. */
export const transportTimetableScreens: RouteTable = {
  TransportTimetable: { screen: TransportTimetable, path: 'transport-timetable' },
}
