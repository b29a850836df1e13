/*
 * Runs the failure view inside a real boundary: one child throws, its neighbour stays, and a retry
 * draws the child again.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { FailureBoundary, FailureViewContext } from 'common/core/navigation/FailureBoundary'
import { hideSplashScreen } from 'common/platform/start/splashScreen'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { Text } from 'common/theme/Text'
import { ScreenFailure } from './ScreenFailure'

/**
 * Lives outside the component, so that the test can mend the screen between the failure and the
 * retry.
 */
let isBroken = true
function Screen() {
  if (isBroken) throw new Error('no such record')
  return <Text>Lake</Text>
}

// Jest lifts this above the imports, so the view gets the mock as well.
jest.mock('common/platform/start/splashScreen', () => ({ hideSplashScreen: jest.fn() }))

test('a screen that throws says so, leaves its neighbours standing and can be tried again', () => {
  jest.useFakeTimers()
  // React logs errors from rendering, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  renderWithTheme(
    <FailureViewContext value={ScreenFailure}>
      <FailureBoundary>
        <Screen />
      </FailureBoundary>
      <Text>Tabs</Text>
    </FailureViewContext>,
  )
  expect(screen.getByText('Tabs')).toBeTruthy()
  // It may be the first one.
  expect(hideSplashScreen).toHaveBeenCalled()

  isBroken = false
  fireEvent.press(screen.getByText('Try again'))

  expect(screen.getByText('Lake')).toBeTruthy()
})
