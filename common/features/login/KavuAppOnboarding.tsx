import { createKavuStackNavigator } from 'common/core/navigation/createKavuStackNavigator'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { LoginScreen } from './entry/LoginScreen'
import { OnboardingScreen } from './screens/OnboardingScreen'

const onboardingScreens: RouteTable = {
  AppOnboardingLogin: { screen: LoginScreen, path: 'login/:redirectAfterLogin' },
  Onboarding: { screen: OnboardingScreen, path: 'onboarding' },
}

/** Welcomes a guest who opens the app for the first time. */
export const KavuAppOnboarding = () =>
  createKavuStackNavigator({ commonScreens: onboardingScreens, initialRoute: 'Onboarding' })
