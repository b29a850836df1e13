import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack'
import { useLoginContext } from 'common/core/contexts/featureContexts'
import { useThemeColors } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { useReducedMotion } from 'react-native-reanimated'
import { FailureBoundary } from './FailureBoundary'
import type { RouteTable } from './RouteTable'

const Stack = createStackNavigator()

interface KavuStack {
  commonScreens: RouteTable
  /** In their place while nobody is signed in. */
  authProtectedScreens?: RouteTable
  initialRoute: string
  /** Ready-made screens that replace the tables. */
  children?: ReactNode
}

export const createKavuStackNavigator = (stack: KavuStack) => <KavuStackNavigator {...stack} />

const KavuStackNavigator = observer(function KavuStackNavigator({
  commonScreens,
  authProtectedScreens = commonScreens,
  initialRoute,
  children,
}: KavuStack) {
  const { userStore } = useLoginContext()
  const screens = userStore.isLoggedIn ? commonScreens : authProtectedScreens
  // Named, since browsers would otherwise not animate at all.
  const animation = useReducedMotion() ? 'none' : 'slide_from_right'
  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenLayout={guarded}
      screenOptions={({ route }) => ({ ...cardOptions(route.params), animation })}
    >
      {children ??
        Object.entries(screens).map(([name, { screen, options }]) => (
          <Stack.Screen key={name} name={name} getComponent={screen} getId={getId} options={options} />
        ))}
    </Stack.Navigator>
  )
})

/** From one record to another the same screen opens anew, so that the way back leads over both. */
const getId = ({ params }: { params?: { id?: string; productId?: string } }) =>
  params?.id ?? params?.productId

const guarded = ({ children }: { children: ReactNode }) => <FailureBoundary>{children}</FailureBoundary>

const cardOptions = (params?: { modal?: unknown }): StackNavigationOptions => ({
  headerShown: false,
  // In a browser, a card that fills the window would grow with its content and push its footer out.
  cardStyle: { flex: 1 },
  ...(params?.modal ? TransitionPresets.ModalSlideFromBottomIOS : TransitionPresets.SlideFromRightIOS),
})

/** Stands in place of the tabs until the guest has been welcomed. */
export function KavuAppOnboardingNav({ children }: { children: ReactNode }) {
  const { appBackgroundColor } = useThemeColors()
  return (
    <Stack.Navigator
      initialRouteName="Onboarding"
      screenOptions={{ headerShown: false, cardStyle: { flex: 1, backgroundColor: appBackgroundColor } }}
    >
      {children}
    </Stack.Navigator>
  )
}
