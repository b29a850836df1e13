/*
 * Hands the theme down through a React context and gives components short ways to read parts of
 * it. The hooks all go through `useTheme`, so they follow the rules of hooks and need a
 * `ThemeProvider` above them. A component that uses one renders again when the provider gets
 * another theme object.
 */
import { createContext, type ReactNode, useContext } from 'react'
import { screenWidth } from './screenMetrics'
import type { Theme, ThemeSpace, ThemeTouchableSize } from './Theme'

/**
 * No default theme: undefined is how `useTheme` notices that the provider is missing.
 */
const ThemeContext = createContext<Theme | undefined>(undefined)

export function ThemeProvider({ theme, children }: { theme: Theme; children: ReactNode }) {
  return <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
}

export function useTheme() {
  const theme = useContext(ThemeContext)
  // Fails at once with a clear message, instead of later at some property of undefined.
  if (!theme) throw new Error('A themed component needs a ThemeProvider above it')
  return theme
}

export const useIsDarkTheme = () => useTheme().darkTheme
export const useThemeColors = () => useTheme().colors
export const useThemeComponents = () => useTheme().components
export const useThemeGutterSize = () => useThemeSpaceSize('small')
/**
 * `screenWidth` is fixed when the app starts, so only the gutter follows the theme. With a width
 * of 390 and a gutter of 16 it gives 358.
 */
export const useThemeMaxContentWidth = () => screenWidth - 2 * useThemeGutterSize()
/**
 * A step the theme doesn't define counts as 0, so the result can be used in sums.
 */
export const useThemeSpaceSize = (step: ThemeSpace) => useTheme().space[step] ?? 0
/**
 * Unlike a space, a missing size stays undefined and the caller has to deal with it.
 */
export const useThemeTouchableSize = (step: ThemeTouchableSize): number | undefined =>
  useTheme().touchableSizes[step]
