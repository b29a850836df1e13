/*
 * Mounts five screen scaffolds one by one, scrolls each down and back again, and compares its
 * animated styles with those at rest. The Profiler around the scaffold reports every commit, which
 * shows whether scrolling runs through shared values alone or makes React draw. The helpers read
 * the global screen, so they work only after a render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { GlobalContext, type GlobalStores } from 'common/core/contexts/featureContexts'
import { defaultTheme } from 'common/theme/defaultTheme'
import { Text } from 'common/theme/Text'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { type ComponentType, Profiler, type ReactNode } from 'react'
import Animated, { useSharedValue } from 'react-native-reanimated'
import { ParallaxHeaderScreen } from './ParallaxHeaderScreen/ParallaxHeaderScreen'
import { QuickAccessScrollViewScreen } from './QuickAccessScreen/QuickAccessScrollViewScreen'
import { DelayedHeaderScreen } from './StandardContentScreen/DelayedHeaderScreen'
import { StandardContentScreenHeavyTitle } from './StandardContentScreen/StandardContentScreenHeavyTitle'
import { StandardContentScreenWithFilterBarWrapper } from './StandardContentScreen/StandardContentScreenWithFilterBarWrapper'
import { useScrollOffsetHandler } from './scrollEffects'

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
// The real hook looks for a surrounding navigator, and the scaffolds are rendered here without
// one. The rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useScrollToTop: () => {},
}))
// scrollTo moves the clock by hand, which needs the fake timers.
jest.useFakeTimers()

type Scaffold = ComponentType<{ children: ReactNode }>

const Landing: Scaffold = ({ children }) => (
  <QuickAccessScrollViewScreen
    title="Talvero"
    tabId="explore"
    isLoggedIn
    buttons={[{ text: 'Hiking', icon: 'hiking', deeplinkUrl: 'explore' }]}
    onSearchPress={() => {}}
  >
    {children}
  </QuickAccessScrollViewScreen>
)

const Parallax: Scaffold = ({ children }) => (
  <ParallaxHeaderScreen title="Talvero" topHeight={254} scrollY={useSharedValue(0)} showBorderButtonHeader>
    {children}
  </ParallaxHeaderScreen>
)

/**
 * One shared value links the two halves: the scroll view's handler writes it, and the wrapper gets
 * the same one as a prop.
 */
const FilterBar: Scaffold = ({ children }) => {
  const scrollY = useSharedValue(0)
  return (
    <StandardContentScreenWithFilterBarWrapper title="Talvero" scrollY={scrollY}>
      <Animated.ScrollView onScroll={useScrollOffsetHandler(scrollY)}>{children}</Animated.ScrollView>
    </StandardContentScreenWithFilterBarWrapper>
  )
}

const Delayed: Scaffold = ({ children }) => (
  <DelayedHeaderScreen title="Talvero">{children}</DelayedHeaderScreen>
)

const HeavyTitle: Scaffold = ({ children }) => (
  <StandardContentScreenHeavyTitle title="Talvero">{children}</StandardContentScreenHeavyTitle>
)

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }
/**
 * Only this one store is filled; a scaffold that reads another one gets undefined, which the cast
 * hides from the type checker.
 */
const stores = { exploreConfig: { renderQuickAccessHeaderTitle: () => null } } as unknown as GlobalStores

/**
 * The event climbs from the text to the nearest ancestor that handles scrolling. It carries no
 * layoutMeasurement, so the handler's check for a height of 0 lets the offset through.
 */
function scrollTo(y: number) {
  fireEvent.scroll(screen.getByText('Content'), { nativeEvent: { contentOffset: { x: 0, y } } })
  act(() => jest.advanceTimersByTime(50))
}

/**
 * Takes host elements only, since the components around them can carry the same prop. The string
 * is a snapshot that later scrolling cannot change.
 */
const animatedStyles = () =>
  JSON.stringify(
    screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.jestAnimatedStyle).map(
      ({ props }) => props.jestAnimatedStyle.value,
    ),
  )

test.each(Object.entries({ Landing, Parallax, FilterBar, Delayed, HeavyTitle }))(
  '%s follows the scrolling and returns, and is never drawn anew',
  (_, Scaffold) => {
    const onRender = jest.fn()
    render(
      <ThemeProvider theme={theme}>
        <GlobalContext.Provider value={stores}>
          <Profiler id="scaffold" onRender={onRender}>
            <Scaffold>
              <Text>Content</Text>
            </Scaffold>
          </Profiler>
        </GlobalContext.Provider>
      </ThemeProvider>,
    )
    const atRest = animatedStyles()
    // Mounting has already called the Profiler, so those calls are dropped before the scrolling
    // starts.
    onRender.mockClear()

    // The steps run from a slight scroll of 20 to one of 2000, far beyond the parallax header's
    // 254.
    for (const y of [20, 60, 300, 2000]) scrollTo(y)
    expect(animatedStyles()).not.toBe(atRest)
    for (const y of [300, 60, 20, 0]) scrollTo(y)

    expect(animatedStyles()).toBe(atRest)
    expect(onRender).not.toHaveBeenCalled()
  },
)
