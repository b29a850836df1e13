/*
 * Derives the names of the tokens from the scales, so that a key added there is accepted in styles
 * at once. Colours are listed by hand instead, because the palettes come from the editions.
 * `applyTheme` checks style descriptions against the sections of `Theme`. Everything here is a
 * type, so importing it loads no scale at run time.
 */
import type * as scales from './scales'
import type { ThemeComponents } from './themeComponents'

export type ThemeSpace = keyof typeof scales.defaultSpace
export type ThemeRadius = keyof typeof scales.defaultRadii
export type ThemeBorderWidth = keyof typeof scales.defaultBorderWidths
export type ThemeIconSize = keyof typeof scales.defaultIconSizes
export type ThemeTextStyle = keyof typeof scales.defaultTextStyles
export type ThemeShadow = keyof typeof scales.defaultShadowSizes
export type ThemeFontWeight = keyof typeof scales.defaultFontWeights
export type ThemeTouchableSize = keyof typeof scales.defaultTouchableSizes
export type ThemeSize = ThemeSpace

/**
 * The templates spell out whole ranges: `gray0` to `gray6` are valid, while `yellow2` is not,
 * since yellow has just 1 and 3.
 */
export type ThemeColor =
  | 'white'
  | 'black'
  | 'transparent'
  | 'primary'
  | 'secondary'
  | 'accentColorDark'
  | 'accentColorLight'
  | `gray${0 | 1 | 2 | 3 | 4 | 5 | 6}`
  | `red${1 | 2 | 3}`
  | `green${1 | 2 | 3}`
  | `yellow${1 | 3}`
  | `orange${1 | 2 | 3}`
  | 'actionTextColor'
  | 'appBackgroundColor'
  | 'borderColor'
  | 'titleTextColor'
  | 'bodyTextColor'
  | 'placeholderTextColor'
  | 'snowColor'
  | 'weatherColor'
  | 'tabBarTextColor'
  | 'tabBarSelectedTextColor'
  | 'tabBarIconColor'
  | 'tabBarSelectedIconColor'
  | 'tourVeryEasy'
  | 'tourEasy'
  | 'tourIntermediate'
  | 'tourDifficult'
  | 'tourAccessTrail'

/**
 * `ApplyThemeMap` refers to these sections by name; renaming one means changing its key constant
 * in `applyTheme.ts` too.
 */
export interface Theme {
  space: typeof scales.defaultSpace
  radii: typeof scales.defaultRadii
  borderWidths: typeof scales.defaultBorderWidths
  /**
   * Typed by the phone's scale; the tablet's has the same keys and therefore fits as well.
   */
  iconSizes: typeof scales.defaultIconSizes
  textStyles: typeof scales.defaultTextStyles
  rnShadows: typeof scales.defaultShadowSizes
  fontWeights: typeof scales.defaultFontWeights
  textShadows: typeof scales.defaultTextShadows
  opacities: typeof scales.defaultOpacities
  touchableSizes: typeof scales.defaultTouchableSizes
  components: ThemeComponents
  /** Fixed for a build; components draw their dark variant by it. */
  darkTheme: boolean
  /**
   * A palette has to bring each colour, or it does not compile without a cast.
   */
  colors: Record<ThemeColor, string>
}
