import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { LoginScreen } from './entry/LoginScreen'
import { AppOnboardingHighlightsScreen } from './onboarding/AppOnboardingHighlightsScreen'
import { AppOnboardingInterestsScreen } from './onboarding/AppOnboardingInterestsScreen'
import { AppOnboardingLanding } from './onboarding/AppOnboardingLanding'
import { AppOnboardingValueSlides } from './onboarding/AppOnboardingValueSlides'

// The whole stack stands in a route named "Onboarding"; none of its own may have that name too.
const kavuAppOnboardingScreens: RouteTable = {
  AppOnboardingLogin: { screen: LoginScreen, path: 'login/:redirectAfterLogin' },
  AppOnboardingValueSlides: { screen: AppOnboardingValueSlides, path: 'value-slides' },
  AppOnboardingInterests: { screen: AppOnboardingInterestsScreen, path: 'interests' },
  AppOnboardingLanding: { screen: AppOnboardingLanding, path: 'onboarding' },
  AppOnboardingHighlights: { screen: AppOnboardingHighlightsScreen, path: 'highlight' },
}

/** Welcomes a guest who opens the app for the first time. */
export const KavuAppOnboarding = () =>
  createKavuStackNavigator({ commonScreens: kavuAppOnboardingScreens, initialRoute: 'AppOnboardingLanding' })
