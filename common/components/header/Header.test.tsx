import { fireEvent, render, screen } from '@testing-library/react-native'
import { defaultTheme } from 'common/theme/defaultTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import { ActivityIndicator } from 'react-native'
import { Header, type HeaderProps } from './Header'

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }
const onPress = jest.fn()

function renderHeader(props: HeaderProps) {
  render(
    <ThemeProvider theme={theme}>
      <Header {...props} />
    </ThemeProvider>,
  )
}

test.each<[string, HeaderProps]>([
  ['Clear', { onClear: onPress, rightButton: { onPress, icon: 'info' } }],
  ['info', { rightButton: { onPress, icon: 'info', text: 'Details' } }],
  ['Save', { rightButton: { onPress, text: 'Apply' } }],
  ['spinner', { rightButton: { onPress, saving: true } }],
  ['', { rightButton: { onPress, text: '' } }],
  ['', { rightButton: { text: 'Apply' } }],
])('the right side shows "%s"', (expected, props) => {
  renderHeader({ ...props, noBackButton: true })

  const shown = [
    screen.queryByText('Clear') && 'Clear',
    screen.queryByText('Save') && 'Save',
    screen.UNSAFE_queryByType(KavuIcon)?.props.name,
    screen.UNSAFE_queryByType(ActivityIndicator) && 'spinner',
  ]
  expect(shown.filter(Boolean).join()).toBe(expected)
})

test('closes in words rather than with a cross', () => {
  renderHeader({ showTextCloseButton: true, showCloseButton: true, onBackPress: onPress })

  fireEvent.press(screen.getByText('Close'))

  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.UNSAFE_queryByType(KavuIcon)).toBeNull()
})
