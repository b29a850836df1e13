import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { LoginScreen } from 'common/features/login/screens/LoginScreen'
import { ExploreLanding } from './screens/ExploreLanding'

const LANDING = 'ExploreLanding'

const exploreScreens: RouteTable = {
  [LANDING]: { screen: ExploreLanding, path: '' },
  ExploreLogin: { screen: LoginScreen, path: 'login/:redirectAfterLogin' },
}

const withExtras = (extraScreens: RouteTable): RouteTable => ({ ...exploreScreens, ...extraScreens })

export const exploreStackNavigator = (extraScreens: RouteTable = {}) =>
  createKavuStackNavigator({ commonScreens: withExtras(extraScreens), initialRoute: LANDING })

export const kavuExplorePathConfig = (extraScreens: RouteTable = {}): { Explore: TabPathConfig } => ({
  Explore: { path: 'explore', initialRouteName: LANDING, screens: withExtras(extraScreens) },
})
