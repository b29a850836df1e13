/*
 * Checks on a fake clock that a press on retry spins the button for a fixed time and that a second
 * press meanwhile does nothing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ActivityIndicator } from 'react-native'
import { GenericErrorBlock } from './GenericErrorBlock'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('answers each retry with a short spinner, however long the retry takes', async () => {
  // Never settles, so the spinner can only stop because the time is up.
  const onRetryPress = jest.fn(() => new Promise(() => {}))
  renderWithTheme(<GenericErrorBlock title="" text="Offline" onRetryPress={onRetryPress} />)
  const isSpinning = () => screen.UNSAFE_queryByType(ActivityIndicator) !== null

  fireEvent.press(screen.getByText('Try again'))
  fireEvent.press(screen.getByText('Try again'))
  expect(isSpinning()).toBe(true)
  expect(onRetryPress).toHaveBeenCalledTimes(1)

  // 399 ms is one short of the block's 400. The async variant also lets promises run, which the
  // code after the awaited delay needs.
  await act(() => jest.advanceTimersByTimeAsync(399))
  expect(isSpinning()).toBe(true)
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(isSpinning()).toBe(false)
  fireEvent.press(screen.getByText('Try again'))
  expect(onRetryPress).toHaveBeenCalledTimes(2)
})
