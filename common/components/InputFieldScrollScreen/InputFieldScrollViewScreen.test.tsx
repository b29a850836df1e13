/*
 * Renders the form frame with a faked Keyboard module and checks that the Done button follows the
 * state of the keyboard. The fakes record the listeners that the frame registers, so the test can
 * send show and hide events itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { Keyboard, type KeyboardEvent, type KeyboardEventListener, type KeyboardMetrics } from 'react-native'
import { InputFieldScrollViewScreen } from './InputFieldScrollViewScreen'

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }

test('whatever opens or closes the keyboard, a button above it closes it', () => {
  const listeners: [string, KeyboardEventListener][] = []
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.push([name, listener])
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>
  })
  const event = { endCoordinates: { height: 300 } } as KeyboardEvent
  const tell = (name: string) =>
    act(() => {
      for (const [heard, listener] of listeners) if (heard === name) listener(event)
    })
  // The first render reads these two instead of an event, so the button is there before any
  // listener has been called; the height must be above 0 for that.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true)
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ height: 300 } as KeyboardMetrics)
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => {})

  render(
    <ThemeProvider theme={theme}>
      <InputFieldScrollViewScreen title="Profile" />
    </ThemeProvider>,
  )
  fireEvent.press(screen.getByText('Done'))
  expect(dismiss).toHaveBeenCalled()

  tell('keyboardWillHide')
  expect(screen.queryByText('Done')).toBeNull()
  tell('keyboardWillShow')
  expect(screen.getByText('Done')).toBeTruthy()
})
