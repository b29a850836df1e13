import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { LoginScreen } from 'common/features/login/entry/LoginScreen'
import { membershipOfferScreens } from 'common/features/membership/membershipNavigation'
import { transportTimetableScreens } from 'common/features/transport-timetable/transportTimetableScreens'
import { ExploreTableBooking } from './booking/ExploreTableBooking'
import { ExploreInfoScreen } from './detail/ExploreInfoScreen'
import { ExplorePOIDetailScreen } from './detail/ExplorePOIDetailScreen'
import { ExploreLanding } from './feed/ExploreLanding'
import { ExploreSearchResultsMap } from './map/ExploreSearchResultsMap'
import { ExploreTourMapScreen } from './map/ExploreTourMapScreen'
import { ExplorePOIOpeningHours } from './openingHours/ExplorePOIOpeningHours'
import { ExploreSearchResults } from './results/ExploreSearchResults'
import { ExploreSearchScreen } from './search/ExploreSearchScreen'

const LANDING = 'ExploreLanding'

export const exploreScreens: RouteTable = {
  [LANDING]: { screen: ExploreLanding, path: '' },
  ExplorePOIOpeningHours: { screen: ExplorePOIOpeningHours, path: 'detail/:id/opening-hours' },
  ExploreTableBooking: { screen: ExploreTableBooking, path: 'detail/:id/book-a-table' },
  ExploreTourMap: { screen: ExploreTourMapScreen, path: 'detail/:id/tour-map' },
  ExplorePOIDetail: { screen: ExplorePOIDetailScreen, path: 'detail/:id' },
  ExploreInfo: { screen: ExploreInfoScreen, path: 'info/:id' },
  ExploreSearchResultsMap: { screen: ExploreSearchResultsMap, path: 'results-map' },
  ExploreSearchResultsList: { screen: ExploreSearchResults, path: 'results' },
  ExploreSearchScreen: { screen: ExploreSearchScreen, path: 'user-search' },
  ExploreLogin: { screen: LoginScreen, path: 'login/:redirectAfterLogin' },
}

export const kavuExploreScreens: RouteTable = {
  ...exploreScreens,
  ...transportTimetableScreens,
  ...membershipOfferScreens,
}

const withExtras = (extraScreens: RouteTable): RouteTable => ({ ...kavuExploreScreens, ...extraScreens })

export const exploreStackNavigator = (extraScreens: RouteTable = {}) =>
  createKavuStackNavigator({
    commonScreens: withExtras(extraScreens),
    initialRoute: LANDING,
  })

export const kavuExplorePathConfig = (extraScreens: RouteTable = {}): { Explore: TabPathConfig } => ({
  Explore: {
    path: 'explore',
    initialRouteName: LANDING,
    screens: withExtras(extraScreens),
  },
})
