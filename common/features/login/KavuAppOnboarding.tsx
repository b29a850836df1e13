import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { RouteTable, ScreensOf } from 'common/core/navigation/RouteTable'

// The whole stack stands in a route named "Onboarding"; none of its own may have that name too.
const kavuAppOnboardingScreens = {
  AppOnboardingLogin: {
    screen: () => require('./entry/LoginScreen').LoginScreen,
    path: 'login/:redirectAfterLogin',
  },
  AppOnboardingValueSlides: {
    screen: () => require('./onboarding/AppOnboardingValueSlides').AppOnboardingValueSlides,
    path: 'value-slides',
  },
  AppOnboardingInterests: {
    screen: () => require('./onboarding/AppOnboardingInterestsScreen').AppOnboardingInterestsScreen,
    path: 'interests',
  },
  AppOnboardingLanding: {
    screen: () => require('./onboarding/AppOnboardingLanding').AppOnboardingLanding,
    path: 'onboarding',
  },
  AppOnboardingHighlights: {
    screen: () => require('./onboarding/AppOnboardingHighlightsScreen').AppOnboardingHighlightsScreen,
    path: 'highlight',
  },
} satisfies RouteTable

/** Welcomes a guest who opens the app for the first time. */
export const KavuAppOnboarding = () =>
  createKavuStackNavigator({ commonScreens: kavuAppOnboardingScreens, initialRoute: 'AppOnboardingLanding' })

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ScreensOf<typeof kavuAppOnboardingScreens> {}
  }
}
