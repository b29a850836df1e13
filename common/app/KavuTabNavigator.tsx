/*
 * Builds the tab bar from a map of route names to icons and texts. The edition's map is laid over
 * the base map, and each route looks up its entry there for its options. Icons and labels can be
 * drawn by the entry itself or by the defaults here. The bar disappears while a full-screen route
 * has the focus within a tab.
 */
import {
  BottomTabBar,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs'
import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { useProfileContext } from 'common/core/contexts/featureContexts'
import { baseTabMap, type TabMap, type TabMapEntry } from 'common/core/navigation/tabMap'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { getSize } from 'common/theme/scales'
import { footerHeight, isAndroid, isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'
import type { ThemeColor } from 'common/theme/Theme'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'

export const Tab = createBottomTabNavigator()

interface KavuTabNavigatorProps {
  children: ReactNode
  customTabMap: TabMap
  initialRouteName?: string
}

export function KavuTabNavigator({
  children,
  customTabMap,
  initialRouteName = 'Explore',
}: KavuTabNavigatorProps) {
  const { appBackgroundColor, white } = useThemeColors()
  // An edition's entry replaces the base entry of the same name as a whole. Fields that it leaves
  // out are not filled in from the base.
  const tabMap: TabMap = { ...baseTabMap, ...customTabMap }
  return (
    <Tab.Navigator
      initialRouteName={initialRouteName}
      tabBar={props => <TabBarComponent backgroundColor="white" borderTopColor="gray5" {...props} />}
      screenOptions={({ route }) => ({
        ...tabOptions(tabMap[route.name]),
        lazy: true,
        tabBarHideOnKeyboard: isAndroid,
        headerShown: false,
        sceneStyle: { backgroundColor: appBackgroundColor },
        tabBarActiveBackgroundColor: white,
        tabBarInactiveBackgroundColor: white,
        tabBarStyle: {
          height: footerHeight,
          display: isFullScreen(getFocusedRouteNameFromRoute(route)) ? 'none' : 'flex',
        },
      })}
    >
      {children}
    </Tab.Navigator>
  )
}

/**
 * The name is undefined until the tab's nested navigator has a state, and for tabs without one.
 * The bar is shown then.
 */
const isFullScreen = (routeName?: string) => routeName === 'ExploreSearchResultsMap'

/**
 * A route without an entry still gets its tab, but with an empty label and no icon from here.
 */
function tabOptions(entry?: TabMapEntry): BottomTabNavigationOptions {
  if (!entry) return { tabBarLabel: () => null }
  const { icon, renderIcon, renderLabel } = entry
  return {
    // The entry's own drawing comes first. If it returns null or undefined the default icon is
    // drawn, so null does not hide the icon.
    tabBarIcon: ({ focused }) =>
      renderIcon?.(focused) ?? (
        <TabBarIcon name={icon} color={focused ? 'tabBarSelectedIconColor' : 'tabBarIconColor'} />
      ),
    tabBarLabel: ({ focused }) => renderLabel?.(focused) ?? <TabLabel entry={entry} isFocused={focused} />,
  }
}

/**
 * Reads the language in an observer of its own. The navigator around it does not observe the
 * store, so a new language reaches the labels through this component.
 */
const TabLabel = observer(function TabLabel({
  entry,
  isFocused,
}: {
  entry: TabMapEntry
  isFocused: boolean
}) {
  const { languageStore } = useProfileContext()
  return (
    <TabBarLabel color={isFocused ? 'tabBarSelectedTextColor' : 'tabBarTextColor'}>
      {entry.text[languageStore.language]}
    </TabBarLabel>
  )
})

export function TabBarIcon({ name, color }: { name: IconGlyphName; color: ThemeColor }) {
  return <KavuIcon name={name} color={color} iconSize="small" />
}

/** The bar does not grow with the device's font scale. */
const LARGEST_LABEL = 13

/**
 * On phones the size stops at 13: if the scale made 15 out of 11, the label would still be drawn
 * at 13. Tablets have no such limit, and their label is moved 20 points to the right.
 */
export const Label = styled(Text)<{ color: ThemeColor }>(
  isTablet
    ? { fontSize: getSize(18, 'text'), left: 20, textAlign: 'center' }
    : { fontSize: Math.min(getSize(11, 'caption'), LARGEST_LABEL), textAlign: 'center' },
  ({ color }) => applyTheme({ color }),
)

/**
 * The text keeps to one line and is cut off when the tab is too narrow for it. The theme decides
 * on capitals.
 */
export function TabBarLabel({ color, children }: { color: ThemeColor; children: ReactNode }) {
  const { textTransform } = useThemeComponents().tabBar
  return (
    <Label color={color} numberOfLines={1} style={{ textTransform }}>
      {children}
    </Label>
  )
}

interface TabBarColors {
  backgroundColor: ThemeColor
  borderTopColor: ThemeColor
}

/**
 * Turns the names of theme colours into their values for the current theme. The style stands after
 * the other props, so one that a caller passes is replaced and not merged.
 */
export function TabBarComponent({
  backgroundColor,
  borderTopColor,
  ...props
}: TabBarColors & BottomTabBarProps) {
  const colors = useThemeColors()
  return (
    <BottomTabBar
      {...props}
      style={{ backgroundColor: colors[backgroundColor], borderTopColor: colors[borderTopColor] }}
    />
  )
}
