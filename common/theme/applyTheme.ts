/*
 * Turns descriptions such as `{ marginTop: 'std' }` into platform styles. `applyTheme` returns a
 * function that looks for the finished style in the map of the given theme and lets `createStyle`
 * build it on the first miss. `ApplyThemeMap` names the section of the theme for each property,
 * for the compiler as well as at run time. Finished styles are shared between callers, and a theme
 * that is changed in place after its first use keeps its old styles.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { Theme } from './Theme'

export const spaceKey = 'space'
export const radiusKey = 'radii'
export const colorKey = 'colors'
export const borderWidthKey = 'borderWidths'
export const shadowKey = 'rnShadows'
export const textShadowKey = 'textShadows'
export const textStyleKey = 'textStyles'
export const iconSizeKey = 'iconSizes'
export const fontWeightKey = 'fontWeights'
export const opacitiesKey = 'opacities'
export const touchableSizeKey = 'touchableSizes'

/**
 * A property that is not listed here cannot be themed: the type refuses it, and `createStyle`
 * passes over it.
 */
export const ApplyThemeMap = {
  shadow: shadowKey,
  textStyle: textStyleKey,
  textShadow: textShadowKey,
  margin: spaceKey,
  marginBottom: spaceKey,
  marginTop: spaceKey,
  marginLeft: spaceKey,
  marginRight: spaceKey,
  marginHorizontal: spaceKey,
  marginVertical: spaceKey,
  padding: spaceKey,
  paddingBottom: spaceKey,
  paddingTop: spaceKey,
  paddingLeft: spaceKey,
  paddingRight: spaceKey,
  paddingHorizontal: spaceKey,
  paddingVertical: spaceKey,
  left: spaceKey,
  right: spaceKey,
  bottom: spaceKey,
  top: spaceKey,
  color: colorKey,
  backgroundColor: colorKey,
  borderColor: colorKey,
  borderBottomColor: colorKey,
  borderTopColor: colorKey,
  borderLeftColor: colorKey,
  borderRightColor: colorKey,
  textDecorationColor: colorKey,
  borderRadius: radiusKey,
  borderBottomEndRadius: radiusKey,
  borderBottomLeftRadius: radiusKey,
  borderBottomRightRadius: radiusKey,
  borderBottomStartRadius: radiusKey,
  borderTopEndRadius: radiusKey,
  borderTopLeftRadius: radiusKey,
  borderTopRightRadius: radiusKey,
  borderTopStartRadius: radiusKey,
  borderWidth: borderWidthKey,
  borderTopWidth: borderWidthKey,
  borderBottomWidth: borderWidthKey,
  borderLeftWidth: borderWidthKey,
  borderRightWidth: borderWidthKey,
  iconSize: iconSizeKey,
  fontWeight: fontWeightKey,
  opacity: opacitiesKey,
} as const

/**
 * For properties whose style field has another name: `iconSize: 'small'` comes out as `fontSize:
 * 22`.
 */
export const PropThemeMap: Record<string, string> = { iconSize: 'fontSize' }

export type Style = ViewStyle & TextStyle
export type StyleFunction = (props: { theme: Theme }) => Style

type ThemedProperty = keyof typeof ApplyThemeMap

/** Style properties by the names of their tokens. */
export type ThemedStyle = {
  /**
   * `marginTop`, for example, leads to `space`, so it takes the keys of `Theme['space']`.
   */
  [Property in ThemedProperty]?: keyof Theme[(typeof ApplyThemeMap)[Property]]
}

/**
 * Turns token names into a style. What is no token of the property's group sets nothing, so that an earlier
 * style part stays in force; later properties win over earlier ones.
 */
export function applyTheme(description: ThemedStyle): StyleFunction {
  // The text keeps the order of the properties, so the same pair written the other way round gets
  // its own entry. It must, because the later property wins.
  const key = JSON.stringify(description)
  return ({ theme }) => {
    const styles = stylesOf(theme)
    let style = styles.get(key)
    if (!style) {
      style = StyleSheet.create({ style: createStyle(description, theme) }).style
      styles.set(key, style)
    }
    return style
  }
}

// Few descriptions make up the whole app: each is looked up once, and the platform knows its style again.
const knownStyles = new WeakMap<Theme, Map<string, Style>>()

/**
 * The map hangs on the theme object itself: an equal theme that is built anew starts empty, and
 * the styles of one no longer in use can be freed with it.
 */
function stylesOf(theme: Theme) {
  const known = knownStyles.get(theme)
  if (known) return known
  const styles = new Map<string, Style>()
  knownStyles.set(theme, styles)
  return styles
}

function createStyle(description: ThemedStyle, theme: Theme): Style {
  const style: Record<string, unknown> = {}
  // Entries come in the order in which they were written, which is what lets later properties win.
  for (const [property, step] of Object.entries(description)) {
    const section = ApplyThemeMap[property as ThemedProperty]
    const group = section && (theme[section] as Record<string, unknown> | undefined)
    const value = step && group?.[step]
    // A zero counts as nothing too: `margin: 'none'` finds 0 and so does not reset a margin from
    // an earlier style part.
    if (!value) continue
    // A token that is an object sets several fields at once: `textStyle: 'titleStd'` also replaces
    // a `fontWeight` written before it.
    if (typeof value === 'object') Object.assign(style, value)
    else style[PropThemeMap[property] ?? property] = value
  }
  return style
}
