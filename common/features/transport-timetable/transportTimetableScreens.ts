import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'

/** Part of the explore and of the live tab, so that the timetable opens where the guest is. */
export const transportTimetableScreens = {
  TransportTimetable: {
    screen: () => require('./highlights/TransportTimetable').TransportTimetable,
    path: 'transport-timetable',
    // A drag across the board must not be taken for the swipe back.
    options: { gestureEnabled: false, gestureResponseDistance: -1 },
  },
  TransportTimetableConnections: {
    screen: () => require('./connections/TransportTimetableConnections').TransportTimetableConnections,
    path: 'transport-timetable/connections',
  },
  TransportTimetableConnectionDetail: {
    screen: () =>
      require('./connections/TransportTimetableConnectionDetail').TransportTimetableConnectionDetail,
    path: 'transport-timetable/connections/detail',
  },
} satisfies RouteTable

declare global {
  namespace ReactNavigation {
    interface ExploreTab extends ScreensOf<typeof transportTimetableScreens> {}
    interface LiveTab extends ScreensOf<typeof transportTimetableScreens> {}
  }
}
