import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { ProfileLanding } from './screens/ProfileLanding'

const LANDING = 'ProfileLanding'

/** All that the tab has while nobody is signed in. */
export const profileAuthProtectedScreens: RouteTable = { [LANDING]: { screen: ProfileLanding, path: '' } }

const withExtras = (extraScreens: RouteTable): RouteTable => ({
  ...profileAuthProtectedScreens,
  ...extraScreens,
})

export const kavuProfileStackNavigator = (extraScreens: RouteTable = {}) =>
  createKavuStackNavigator({
    commonScreens: withExtras(extraScreens),
    authProtectedScreens: profileAuthProtectedScreens,
    initialRoute: LANDING,
  })

export const extendedProfilePathConfigMap = (extraScreens: RouteTable = {}): { Profile: TabPathConfig } => ({
  Profile: { path: 'profile', initialRouteName: LANDING, screens: withExtras(extraScreens) },
})
