/*
 * Walks one search bar through its modes by rendering it again with other props: text alone, an
 * input holding the text, and an empty input with the placeholder.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { defaultTheme } from 'common/theme/defaultTheme'
import type { Theme } from 'common/theme/Theme'
import { ThemeProvider } from 'common/theme/useTheme'
import type { ComponentProps } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import { SearchBar } from './SearchBar'

jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))

const theme: Theme = { ...defaultTheme, colors: {} as Theme['colors'] }
const actions = {
  onPress: jest.fn(),
  onBack: jest.fn(),
  onClear: jest.fn(),
  onSearchTextChange: jest.fn(),
  setInputRef: jest.fn(),
}
beforeEach(() => jest.clearAllMocks())

/**
 * The given props come last and override the defaults, so a test names just what matters to it.
 */
const bar = (props: Partial<ComponentProps<typeof SearchBar>>) => (
  <ThemeProvider theme={theme}>
    <SearchBar searchText="" shadowOpacity={{ value: 1 } as SharedValue<number>} {...actions} {...props} />
  </ThemeProvider>
)

test('the text gives way to an input that takes the focus', () => {
  render(bar({ searchText: 'Lake' }))
  expect(screen.getByText('Lake')).toBeTruthy()
  // Without focus there is no input yet, so there is nothing to hand over.
  expect(actions.setInputRef).not.toHaveBeenCalled()

  screen.rerender(bar({ searchText: 'Lake', focused: true }))
  expect(screen.queryByText('Lake')).toBeNull()
  fireEvent.changeText(screen.getByDisplayValue('Lake'), 'Lakes')
  expect(actions.onSearchTextChange).toHaveBeenCalledWith('Lakes')
  // The change of focused hands the input over once; typing does not repeat it.
  expect(actions.setInputRef).toHaveBeenCalledTimes(1)

  // With no text the placeholder shows although the bar is focused.
  screen.rerender(bar({ focused: true }))
  expect(screen.getByText('Search...')).toBeTruthy()
})
