/*
 * Declares the screens of the Live tab once, and derives from that table both the stack navigator
 * and the paths of its links. Each row joins a route name to a path and to a function that
 * requires the screen's module, so the module is asked for only when that function is called. The
 * timetable screens are merged in before either use, which keeps navigator and links in step.
 */
import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'
import { transportTimetableScreens } from 'common/features/transport-timetable/transportTimetableScreens'

/**
 * Key in the table and initial route of both the navigator and the path config, so all three must
 * agree.
 */
const LANDING = 'LiveLanding'

const liveScreens = {
  [LANDING]: { screen: () => require('./landing/LiveLanding').LiveLanding, path: '' },
  WeatherDetailScreen: {
    screen: () => require('./weather/station/WeatherStationDetailScreen').WeatherStationDetailScreen,
    path: 'weather/:id',
  },
  WeatherOverviewScreen: {
    screen: () => require('./weather/weatherOverviewScreens').WeatherStationsOverviewScreen,
    path: 'weather-overview/:id',
  },
  WeatherOverviewScreenAll: {
    screen: () => require('./weather/weatherOverviewScreens').WeatherStationsOverviewScreenAll,
    path: 'weather-overview-all',
  },
  Webcams: { screen: () => require('./webcams/webcamScreens').LiveWebcamsScreen, path: 'webcams/:id' },
  AllWebcams: {
    screen: () => require('./webcams/webcamScreens').LiveAllWebcamGroupsScreen,
    path: 'webcam-groups-all',
  },
  SnowReport: { screen: () => require('./snow/SnowReportScreen').SnowReportScreen, path: 'snow-report/:id' },
  EntryCount: {
    screen: () => require('./visitors/LiveEntryCountScreen').LiveEntryCountScreen,
    path: 'entry-count',
  },
  LiveLandingDetail: {
    screen: () => require('./resorts/LiveLandingDetailScreen').LiveLandingDetailScreen,
    path: 'detail/:id',
  },
  LiveInfo: {
    screen: () => require('common/features/explore/detail/ExploreInfoScreen').ExploreInfoScreen,
    path: 'info/:id',
  },
} satisfies RouteTable

/**
 * On an equal route name the timetable's row would win, as it is spread last.
 */
const kavuLiveScreens: RouteTable = { ...liveScreens, ...transportTimetableScreens }

export const liveStackNavigator = () =>
  createKavuStackNavigator({ commonScreens: kavuLiveScreens, initialRoute: LANDING })

export const kavuLivePathConfig: { Live: TabPathConfig } = {
  Live: { path: 'live', initialRouteName: LANDING, screens: kavuLiveScreens },
}

/**
 * Makes the route names of `liveScreens` known to the types of navigation. It reads the literal
 * keys that `satisfies` preserves; a `RouteTable` annotation there would lose them.
 */
declare global {
  namespace ReactNavigation {
    interface LiveTab extends ScreensOf<typeof liveScreens> {}
  }
}
