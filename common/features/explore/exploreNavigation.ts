/*
 * Defines the screens of the Explore tab and the paths that lead to them. One table feeds both the
 * stack navigator and the path configuration, so a route and its path cannot drift apart. Shared
 * transport and membership screens are merged in, and callers may add more.
 */
import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'
import { membershipOfferScreens } from 'common/features/membership/membershipNavigation'
import { transportTimetableScreens } from 'common/features/transport-timetable/transportTimetableScreens'

const LANDING = 'ExploreLanding'

/**
 * Each screen is required inside a function, so its module is loaded only when that function is
 * called. Names after a colon in a path become route params: detail/lake gives the id lake. The
 * satisfies check keeps the exact keys, which the type at the end of the file needs.
 */
export const exploreScreens = {
  [LANDING]: { screen: () => require('./feed/ExploreLanding').ExploreLanding, path: '' },
  ExplorePOIOpeningHours: {
    screen: () => require('./openingHours/ExplorePOIOpeningHours').ExplorePOIOpeningHours,
    path: 'detail/:id/opening-hours',
  },
  ExploreTableBooking: {
    screen: () => require('./booking/ExploreTableBooking').ExploreTableBooking,
    path: 'detail/:id/book-a-table',
  },
  ExploreTourMap: {
    screen: () => require('./map/ExploreTourMapScreen').ExploreTourMapScreen,
    path: 'detail/:id/tour-map',
  },
  ExplorePOIDetail: {
    screen: () => require('./detail/ExplorePOIDetailScreen').ExplorePOIDetailScreen,
    path: 'detail/:id',
  },
  ExploreInfo: { screen: () => require('./detail/ExploreInfoScreen').ExploreInfoScreen, path: 'info/:id' },
  ExploreSearchResultsMap: {
    screen: () => require('./map/ExploreSearchResultsMap').ExploreSearchResultsMap,
    path: 'results-map',
  },
  ExploreSearchResultsList: {
    screen: () => require('./results/ExploreSearchResults').ExploreSearchResults,
    path: 'results',
  },
  ExploreSearchScreen: {
    screen: () => require('./search/ExploreSearchScreen').ExploreSearchScreen,
    path: 'user-search',
  },
  ExploreLogin: {
    screen: () => require('common/features/login/entry/LoginScreen').LoginScreen,
    path: 'login/:redirectAfterLogin',
  },
} satisfies RouteTable

export const kavuExploreScreens: RouteTable = {
  ...exploreScreens,
  ...transportTimetableScreens,
  ...membershipOfferScreens,
}

/**
 * Extras are spread last, so an extra screen with an existing name replaces the common one.
 */
const withExtras = (extraScreens: RouteTable): RouteTable => ({ ...kavuExploreScreens, ...extraScreens })

/**
 * Pass the same extra screens here and to kavuExplorePathConfig; otherwise a path could name a
 * screen that the navigator does not have.
 */
export const exploreStackNavigator = (extraScreens: RouteTable = {}) =>
  createKavuStackNavigator({
    commonScreens: withExtras(extraScreens),
    initialRoute: LANDING,
  })

/**
 * Screen paths are relative to explore, and the landing screen's empty path makes explore itself
 * lead there. The initial route name puts the landing screen beneath a screen opened by a link, so
 * going back has a target.
 */
export const kavuExplorePathConfig = (extraScreens: RouteTable = {}): { Explore: TabPathConfig } => ({
  Explore: {
    path: 'explore',
    initialRouteName: LANDING,
    screens: withExtras(extraScreens),
  },
})

declare global {
  namespace ReactNavigation {
    // Covers only the table above, not the merged transport and membership screens or the extras.
    interface ExploreTab extends ScreensOf<typeof exploreScreens> {}
  }
}
