/*
 * Starts the app the way a phone does when its window metrics are not known yet.
 * `registerComponent` is replaced, so nothing reaches the platform: each test takes the component
 * that was registered last and renders it as a window. That lets the tests decide when insets
 * arrive and when a window closes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { links } from 'common/platform/links/links'
import { type ComponentType, createElement } from 'react'
import { AppRegistry, Linking, View } from 'react-native'
import { registerApp, startMeasured } from './registerApp'

// As Android's are until the window is laid out.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: null,
}))

const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('')
const openWindow = () => render(createElement(register.mock.lastCall?.[1]() as ComponentType))

test('the app is loaded only once its window has been measured', () => {
  startMeasured('kavu', () => {
    // Required in here because the module works out its sizes as it loads; an import at the top
    // would do so before the insets are known.
    const { statusBarHeight, footerHeight } = require('common/theme/screenMetrics')
    registerApp('kavu', () => <View testID={`${statusBarHeight} ${footerHeight}`} />)
  })
  expect(register).toHaveBeenCalledTimes(1)
  openWindow()

  const insets = { top: 31, bottom: 24, left: 0, right: 0 }
  // Until this event `SafeAreaProvider` has no insets and draws no children, so `start` has not
  // run yet.
  fireEvent(screen.root, 'insetsChange', { nativeEvent: { insets, frame: {} } })

  expect(screen.getByTestId('31 80')).toBeTruthy()
})

test('each window follows the link that has opened it, once', async () => {
  registerApp('kavu', () => <View />)
  for (const link of ['talverobeta://live', 'talverobeta://shop']) {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link)
    const { unmount } = openWindow()
    expect(await links.takeLaunchUrl()).toBe(link)
    expect(await links.takeLaunchUrl()).toBeNull()
    // Unmounting runs `awaitNextLaunch`, the clean-up of the window's effect, before the next
    // window asks for its link.
    unmount()
  }
})
