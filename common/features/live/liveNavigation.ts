import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { transportTimetableScreens } from 'common/features/transport-timetable/transportTimetableScreens'
import { LiveLanding } from './screens/LiveLanding'

const LANDING = 'LiveLanding'

const liveScreens: RouteTable = {
  [LANDING]: { screen: LiveLanding, path: '' },
  ...transportTimetableScreens,
}

export const liveStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: liveScreens, initialRoute: LANDING })

export const kavuLivePathConfig: { Live: TabPathConfig } = {
  Live: { path: 'live', initialRouteName: LANDING, screens: liveScreens },
}
