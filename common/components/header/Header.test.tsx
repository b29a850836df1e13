/*
 * Checks which single thing the right side of the header shows for each mix of props, and that a
 * close button in words takes precedence over the cross.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { KavuIcon } from 'common/theme/KavuIcon'
import { renderWithTheme } from 'common/theme/renderWithTheme'
import { ActivityIndicator } from 'react-native'
import { Header, type HeaderProps } from './Header'

/**
 * Shared by all tests. The single call expected at the end holds because the table only renders
 * and never presses.
 */
const onPress = jest.fn()

// Clear wins over an icon, an icon over a text, and "Apply" still reads "Save". The last two rows
// show nothing: one has an empty text, the other no handler.
test.each<[string, HeaderProps]>([
  ['Clear', { onClear: onPress, rightButton: { onPress, icon: 'info', label: 'Info' } }],
  ['info', { rightButton: { onPress, icon: 'info', label: 'Info', text: 'Details' } }],
  ['Save', { rightButton: { onPress, text: 'Apply' } }],
  ['spinner', { rightButton: { onPress, saving: true } }],
  ['', { rightButton: { onPress, text: '' } }],
  ['', { rightButton: { text: 'Apply' } }],
])('the right side shows "%s"', (expected, props) => {
  // Without this the left side could add an icon of its own to the search below.
  renderWithTheme(<Header {...props} noBackButton />)

  const shown = [
    screen.queryByText('Clear') && 'Clear',
    screen.queryByText('Save') && 'Save',
    screen.UNSAFE_queryByType(KavuIcon)?.props.name,
    screen.UNSAFE_queryByType(ActivityIndicator) && 'spinner',
  ]
  // Two things shown at once would be joined by a comma and fail the comparison.
  expect(shown.filter(Boolean).join()).toBe(expected)
})

test('closes in words rather than with a cross', () => {
  renderWithTheme(<Header showTextCloseButton showCloseButton onBackPress={onPress} />)

  fireEvent.press(screen.getByText('Close'))

  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.UNSAFE_queryByType(KavuIcon)).toBeNull()
})
