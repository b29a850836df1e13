/*
 * Hosts a landing screen with shortcut buttons inside the context and the tab navigator it is
 * rendered under. Control runs from the context provider through the navigation container and its
 * one tab to the landing component. That component keeps three flags in local state, and buttons
 * in the page body flip them so that each state of the header can be seen on demand.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { StandardButton } from 'common/components/buttons/outlined/StandardButton'
import { Block, ContentContainer } from 'common/components/layout'
import { QuickAccessFloatingButton } from 'common/components/QuickAccessScreen/QuickAccessFloatingButton'
import { QuickAccessScrollViewScreen } from 'common/components/QuickAccessScreen/QuickAccessScrollViewScreen'
import { GlobalContext } from 'common/core/contexts/featureContexts'
import type { QuickAccessHeaderButton } from 'common/core/global/QuickAccessHeaderStore'
import { BaseExploreFeatureConfig } from 'common/features/explore/BaseExploreFeatureConfig'
import { KavuIcon } from 'common/theme/KavuIcon'
import i18next from 'i18next'
import { type ComponentProps, useState } from 'react'
import { Filler } from '../Filler'

export const title = 'Landing with shortcuts'
export const fillsScreen = true

/**
 * Created once at module level, because a navigator created during render would be a new component
 * type each time and would lose its navigation state.
 */
const Tabs = createBottomTabNavigator()

/**
 * The cast lets a value with exploreConfig alone stand for the whole context, so the compiler
 * won't point out a further field that a component below starts to read. Document titles are
 * switched off to keep the navigation container from renaming the browser page after the tab.
 */
export const Section = () => (
  <GlobalContext.Provider
    value={
      { exploreConfig: BaseExploreFeatureConfig } as ComponentProps<typeof GlobalContext.Provider>['value']
    }
  >
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Tabs.Navigator screenOptions={{ headerShown: false, tabBarIcon: () => null }}>
        <Tabs.Screen name="Landing" component={Landing} />
      </Tabs.Navigator>
    </NavigationContainer>
  </GlobalContext.Provider>
)

function Landing() {
  // When false, the screen gets an empty button list while the placeholder count stays at 6, one
  // more than the five real shortcuts.
  const [hasButtons, setButtons] = useState(true)
  const [canGoBack, setCanGoBack] = useState(false)
  const [loading, setLoading] = useState(false)
  const isGerman = i18next.language === 'de'
  // Built during render so that the texts follow the current language. The shortcuts differ in
  // text and icon but share one deep link.
  const buttons: QuickAccessHeaderButton[] = [
    { text: isGerman ? 'Wandern' : 'Hiking', icon: 'hiking', deeplinkUrl: 'explore' },
    { text: 'Events', icon: 'calendar', deeplinkUrl: 'explore' },
    {
      text: isGerman ? 'Essen und Trinken' : 'Food and drink',
      icon: 'table-reserve',
      deeplinkUrl: 'explore',
    },
    { text: isGerman ? 'Fahrplan' : 'Timetable', icon: 'train-solid', deeplinkUrl: 'explore' },
    { text: isGerman ? 'Gästekarte' : 'Guest card', icon: 'guest-card', deeplinkUrl: 'explore' },
  ]

  // The three toggles are independent, so combinations such as loading with a back button can be
  // set up too. The floating button and the left header slot are passed as render functions, not
  // as elements.
  return (
    <QuickAccessScrollViewScreen
      title={isGerman ? 'Für dich' : 'For you'}
      tabId="explore"
      isLoggedIn
      buttons={hasButtons ? buttons : []}
      numberOfPlaceholderButtons={6}
      canGoBack={canGoBack}
      loading={loading}
      onSearchPress={() => {}}
      floatingComponent={() => (
        <QuickAccessFloatingButton
          marginRight="small"
          numberOfNotifications={3}
          buttonComponent={() => <KavuIcon name="home-favorite" />}
          onPress={() => {}}
        />
      )}
      headerLeftComponent={() => <KavuIcon name="home-favorite" />}
    >
      <ContentContainer paddingVertical="std">
        <StandardButton text="Shortcuts loaded or not" onPress={() => setButtons(!hasButtons)} />
        <Block marginTop="tiny" />
        <StandardButton text="With a way back or without" onPress={() => setCanGoBack(!canGoBack)} />
        <Block marginTop="tiny" />
        <StandardButton text="Loading or not" onPress={() => setLoading(!loading)} />
      </ContentContainer>
      <Filler />
    </QuickAccessScrollViewScreen>
  )
}
