/*
 * The Talvero app is put together here from the common features and its own theme, translations,
 * tabs and explore configuration. While the module loads, the content snapshot is handed to the
 * explore store, and the providers, the link configuration and the tabs are built once. App then
 * only passes these to the common container, so they stay the same objects from one render to the
 * next.
 */
import { KavuAppContainer } from 'common/app/KavuAppContainer'
import { Tab } from 'common/app/KavuTabNavigator'
import { settings } from 'common/base/settings/settings'
import { createGlobalProvider, type Provider } from 'common/core/contexts/featureContexts'
import { globalStores } from 'common/core/global/globalStores'
import { getLinkingConfig } from 'common/core/navigation/getLinkingConfig'
import type { RouteTable } from 'common/core/navigation/RouteTable'
import { I18nProvider } from 'common/core/translations/I18nProvider'
import { i18nInitKavu } from 'common/core/translations/i18nInitKavu'
import { exploreStackNavigator, kavuExplorePathConfig } from 'common/features/explore/exploreNavigation'
import { ExploreProvider, exploreContentStore } from 'common/features/explore/exploreStores'
import { kavuLivePathConfig, liveStackNavigator } from 'common/features/live/liveNavigation'
import { KavuAppOnboarding } from 'common/features/login/KavuAppOnboarding'
import { LoginProvider } from 'common/features/login/loginStores'
import { onboardingStore } from 'common/features/login/onboardingStore'
import {
  extendedProfilePathConfigMap,
  kavuProfileStackNavigator,
} from 'common/features/profile/profileNavigation'
import { languageStore, ProfileProvider } from 'common/features/profile/profileStores'
import { universalShopPathConfig, universalShopStackNavigator } from 'common/features/shop/shopNavigation'
import { UniversalShopProvider } from 'common/features/shop/shopStores'
import { ServiceProvider } from 'common/features/transport-timetable/serviceContext'
import { TransportProvider } from 'common/features/transport-timetable/transportTimetableContext'
import { isIOS, isTablet } from 'common/theme/screenMetrics'
import { ThemeProvider } from 'common/theme/useTheme'
import { ContentSnapshot } from 'content/contentSnapshot'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { ExploreFeatureConfig } from './features/global/ExploreFeatureConfig'
import { TalveroTabMap } from './tabMap'
import { talveroTheme } from './theme/talveroTheme'
import { talveroTranslations } from './translations/talveroTranslations'

// Set while the module loads, so the store has its snapshot before App renders for the first time.
exploreContentStore.snapshot = new ContentSnapshot(settings.addresses.pictures)

const i18nInit = () => i18nInitKavu(languageStore, talveroTranslations)

/**
 * Later entries win: an onboardingStore or exploreConfig in globalStores would give way to the
 * ones named here.
 */
const GlobalProvider = createGlobalProvider({
  ...globalStores,
  onboardingStore,
  exploreConfig: ExploreFeatureConfig,
})

/**
 * The order of nesting matters, because a provider can read only the contexts of those around it.
 * The theme and the translations lie outermost and so reach everything else, while the global
 * provider lies innermost.
 */
const Providers: Provider = ({ children }) => (
  <ThemeProvider theme={talveroTheme}>
    <I18nProvider init={i18nInit}>
      <LoginProvider>
        <ServiceProvider>
          <ProfileProvider>
            <TransportProvider>
              <UniversalShopProvider>
                <ExploreProvider>
                  <GlobalProvider>{children}</GlobalProvider>
                </ExploreProvider>
              </UniversalShopProvider>
            </TransportProvider>
          </ProfileProvider>
        </ServiceProvider>
      </LoginProvider>
    </I18nProvider>
  </ThemeProvider>
)

/**
 * Given both to the link configuration and to the profile navigator below. With only one of them,
 * the path would have no screen, or the screen no path.
 */
const extraProfileScreens: RouteTable = {
  ProfileInterests: {
    // The require runs when the screen is asked for, not when the app starts.
    screen: () => require('common/features/login/interests/KavuInterestScreen').KavuInterestScreen,
    path: 'interests',
  },
}

/**
 * The maps are merged into one object, so of two equal route names the later one would win.
 */
const linking = getLinkingConfig({
  screens: {
    ...kavuExplorePathConfig(),
    ...kavuLivePathConfig,
    ...universalShopPathConfig,
    ...extendedProfilePathConfigMap(extraProfileScreens),
  },
})

/**
 * Explore and Profile are wrapped in functions, so that the arguments of the tab navigator do not
 * reach them and the profile gets its extra screens. Live and Shop are passed as they are and do
 * receive those arguments.
 */
const tabs = (
  <>
    <Tab.Screen name="Explore">{() => exploreStackNavigator()}</Tab.Screen>
    <Tab.Screen name="Live">{liveStackNavigator}</Tab.Screen>
    <Tab.Screen name="Shop">{universalShopStackNavigator}</Tab.Screen>
    <Tab.Screen name="Profile">{() => kavuProfileStackNavigator(extraProfileScreens)}</Tab.Screen>
  </>
)

export function App() {
  return (
    <SafeAreaProvider
      initialMetrics={initialWindowMetrics}
      style={{ marginBottom: isIOS && isTablet ? 18 : 0 }}
    >
      <KavuAppContainer
        Providers={Providers}
        TabNavigator={tabs}
        OnboardingScreen={<Tab.Screen name="Onboarding" component={KavuAppOnboarding} />}
        linking={linking}
        customTabMap={TalveroTabMap}
      />
    </SafeAreaProvider>
  )
}
