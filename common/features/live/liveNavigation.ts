import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { ExploreInfoScreen } from 'common/features/explore/detail/ExploreInfoScreen'
import { transportTimetableScreens } from 'common/features/transport-timetable/transportTimetableScreens'
import { LiveLanding } from './landing/LiveLanding'
import { LiveLandingDetailScreen } from './resorts/LiveLandingDetailScreen'
import { SnowReportScreen } from './snow/SnowReportScreen'
import { LiveEntryCountScreen } from './visitors/LiveEntryCountScreen'
import { WeatherStationDetailScreen } from './weather/station/WeatherStationDetailScreen'
import {
  WeatherStationsOverviewScreen,
  WeatherStationsOverviewScreenAll,
} from './weather/weatherOverviewScreens'
import { LiveAllWebcamGroupsScreen, LiveWebcamsScreen } from './webcams/webcamScreens'

const LANDING = 'LiveLanding'

const liveScreens: RouteTable = {
  [LANDING]: { screen: LiveLanding, path: '' },
  WeatherDetailScreen: { screen: WeatherStationDetailScreen, path: 'weather/:id' },
  WeatherOverviewScreen: { screen: WeatherStationsOverviewScreen, path: 'weather-overview/:id' },
  WeatherOverviewScreenAll: { screen: WeatherStationsOverviewScreenAll, path: 'weather-overview-all' },
  Webcams: { screen: LiveWebcamsScreen, path: 'webcams/:id' },
  AllWebcams: { screen: LiveAllWebcamGroupsScreen, path: 'webcam-groups-all' },
  SnowReport: { screen: SnowReportScreen, path: 'snow-report/:id' },
  EntryCount: { screen: LiveEntryCountScreen, path: 'entry-count' },
  LiveLandingDetail: { screen: LiveLandingDetailScreen, path: 'detail/:id' },
  LiveInfo: { screen: ExploreInfoScreen, path: 'info/:id' },
}

const kavuLiveScreens: RouteTable = { ...liveScreens, ...transportTimetableScreens }

export const liveStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: kavuLiveScreens, initialRoute: LANDING })

export const kavuLivePathConfig: { Live: TabPathConfig } = {
  Live: { path: 'live', initialRouteName: LANDING, screens: kavuLiveScreens },
}
