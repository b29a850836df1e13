/*
 * Chooses what the guest sees first: the placeholder while stores are being restored, then the
 * onboarding or the tabs. Both live in the same navigation container, so the end of the onboarding
 * swaps the screens without a new container. The container also hands its navigator to the
 * navigation service, which works outside of React's tree.
 */
import { NavigationContainer } from '@react-navigation/native'
import { logError } from 'common/base/logger'
import { BackgroundContainer } from 'common/components/layout'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { useEffectOnce } from 'common/core/hooks/effects'
import { KavuAppOnboardingNav } from 'common/core/navigation/createKavuStackNavigator'
import { reopenLaunchLink } from 'common/core/navigation/getLinkingConfig'
import {
  navigateBack,
  setNavigatorSettingsStoreRef,
  setTopLevelNavigator,
} from 'common/core/navigation/NavigationService'
import { hydrationStore } from 'common/core/stores/hydration'
import { onBrowserBack } from 'common/platform/browserBack'
import { hideSplashScreen } from 'common/platform/start/splashScreen'
import { observer } from 'mobx-react-lite'
import { AppLandingPlaceholder } from './AppLandingPlaceholder'
import type { KavuAppProps } from './KavuAppContainer'
import { KavuTabNavigator } from './KavuTabNavigator'

/** Holds the first screen back until the stores know who is there. */
export const KavuApp = observer(function KavuApp({
  TabNavigator,
  OnboardingScreen,
  linking,
  customTabMap = {},
}: KavuAppProps) {
  const { onboardingStore, settingsStore } = useGlobalContext()
  // Has to stay above the early return, since hooks must run in the same order at each render.
  useEffectOnce(() => onBrowserBack(navigateBack))
  if (!hydrationStore.priorityStoresHydrated || !hydrationStore.nonPriorityStoresHydrated) {
    return <AppLandingPlaceholder />
  }
  return (
    <BackgroundContainer>
      <NavigationContainer
        linking={linking}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
        onReady={() => {
          hideSplashScreen()
          // Waits for the container to be ready, since a link needs mounted screens to lead to. A
          // failure is logged and leaves the guest on the first screen.
          reopenLaunchLink().catch(logError)
        }}
        ref={navigator => {
          // This function is a new one at each render, so React calls the old one with null and
          // then this one with the navigator. Null must not replace the one that is registered.
          if (!navigator) return
          setTopLevelNavigator(navigator)
          setNavigatorSettingsStoreRef(settingsStore)
        }}
      >
        {onboardingStore.appOnboarded || !OnboardingScreen ? (
          <KavuTabNavigator customTabMap={customTabMap}>{TabNavigator}</KavuTabNavigator>
        ) : (
          <KavuAppOnboardingNav>{OnboardingScreen}</KavuAppOnboardingNav>
        )}
      </NavigationContainer>
    </BackgroundContainer>
  )
})
