import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { TabPathConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { ExploreInfoScreen } from 'common/features/explore/detail/ExploreInfoScreen'
import { membershipAdminScreens, membershipScreens } from 'common/features/membership/membershipNavigation'
import { ProfileLanding } from './landing/ProfileLanding'

const LANDING = 'ProfileLanding'

export const profileScreens: RouteTable = {
  ProfileInfo: { screen: ExploreInfoScreen, path: 'info/:id' },
}

/** All that the tab has while nobody is signed in. */
export const profileAuthProtectedScreens: RouteTable = { [LANDING]: { screen: ProfileLanding, path: '' } }

/** An edition's extra screens replace those of the same name. */
const kavuProfileScreens = (extraScreens: RouteTable, initialRoute: string): RouteTable => ({
  [LANDING]: { screen: ProfileLanding, path: initialRoute === LANDING ? '' : 'landing' },
  ...profileScreens,
  ...membershipScreens,
  ...membershipAdminScreens,
  ...extraScreens,
})

export const kavuProfileStackNavigator = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
  authProtectedScreens = profileAuthProtectedScreens,
) =>
  createKavuStackNavigator({
    commonScreens: kavuProfileScreens(extraScreens, initialRoute),
    authProtectedScreens,
    initialRoute,
  })

export const extendedProfilePathConfigMap = (
  extraScreens: RouteTable = {},
  initialRoute = LANDING,
): { Profile: TabPathConfig } => ({
  Profile: {
    path: 'profile',
    initialRouteName: initialRoute,
    screens: kavuProfileScreens(extraScreens, initialRoute),
  },
})
