import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentType, createElement } from 'react'
import { AppRegistry, View } from 'react-native'
import { registerApp, startMeasured } from './registerApp'

// As Android's are until the window is laid out.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: null,
}))

test('the app is loaded only once its window has been measured', () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('')
  startMeasured('kavu', () => {
    const { statusBarHeight, footerHeight } = require('common/theme/screenMetrics')
    registerApp('kavu', () => <View testID={`${statusBarHeight} ${footerHeight}`} />)
  })
  expect(register).toHaveBeenCalledTimes(1)
  render(createElement(register.mock.lastCall?.[1]() as ComponentType))

  const insets = { top: 31, bottom: 24, left: 0, right: 0 }
  fireEvent(screen.root, 'insetsChange', { nativeEvent: { insets, frame: {} } })

  expect(screen.getByTestId('31 80')).toBeTruthy()
})
