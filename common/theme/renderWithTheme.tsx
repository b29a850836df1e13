import { render } from '@testing-library/react-native'
import type { ReactElement, ReactNode } from 'react'
import { defaultTheme } from './defaultTheme'
import type { Theme } from './Theme'
import { ThemeProvider } from './useTheme'

// Editions bring the palette; these two are what tests look at.
const colors = { white: '#FFFFFF', gray1: '#E9EEF0' } as Theme['colors']
const theme: Theme = { ...defaultTheme, colors }

const Themed = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
)

/** For tests: what is drawn anew by `screen.rerender` has the theme as well. */
export const renderWithTheme = (element: ReactElement) => render(element, { wrapper: Themed })
