/*
 * Holds the values behind the theme's tokens; `defaultTheme` gathers them into sections, and
 * `Theme.ts` takes the token names from their keys. Platform, tablet and font scale are read once,
 * while this module loads. The settings therefore have to be in place before it is imported, and a
 * font scale that changes later does not reach the finished text styles. Tablets get icon sizes
 * and text styles of their own, chosen at the end.
 */
import { settings } from 'common/base/settings/settings'
import { PixelRatio } from 'react-native'
import { gutter, isAndroid, isTablet } from './screenMetrics'

export const defaultSpace = {
  none: 0,
  micro: 4,
  tiny: 8,
  xSmall: 12,
  small: gutter,
  std: 24,
  semi: 32,
  lrg: 48,
  xLrg: 64,
}

/**
 * 999 is more than half the side of usual elements, so their ends come out fully round.
 */
export const defaultRadii = {
  none: 0,
  small: isAndroid ? 2 : 3,
  std: 6,
  semi: isAndroid ? 9 : 10,
  lrg: isAndroid ? 16 : 15,
  xLrg: 999,
}

export const defaultBorderWidths = { none: 0, std: 0.5, semi: 1, lrg: 2, xLrg: 4 }

export const defaultIconSizes = { tiny: 14, xSmall: 18, small: 22, std: 24, semi: 30, lrg: 40, xLrg: 60 }
/**
 * Needs the same keys as the phone's sizes, since `iconSizes` stands in for either.
 */
export const defaultTabletIconSizes = {
  tiny: 18,
  xSmall: 22,
  small: 24,
  std: 30,
  semi: 40,
  lrg: 50,
  xLrg: 65,
}

const MIN_TEXT_SIZE = 11
const scaledKinds = ['text', 'title', 'caption']

/** The only way in which the device's font scale reaches the app's texts. */
export function getSize(size: number, kind: string) {
  // With scaling off, a size is returned untouched, even one below the minimum.
  if (!settings.features.accessibility.fontScaling) return size
  const factor = scaledKinds.includes(kind) ? PixelRatio.getFontScale() : 1
  // The minimum holds for kinds that do not scale as well, and for line heights: at scale 0.8 a
  // text of 13 would be 10.4 and becomes 11, while its line of 18 becomes 14.4.
  return Math.max(size * factor, MIN_TEXT_SIZE)
}

/** By how much the device's font scale has grown the text styles; those of tablets don't follow it. */
export const textGrowth = isTablet ? 1 : getSize(100, 'text') / 100

interface TextStyleToken {
  fontSize: number
  lineHeight: number
  fontFamily: string
  fontWeight?: '600' | '900' | 'bold'
}

const fontFamily = isAndroid ? 'Roboto' : 'System'

/**
 * Size and line height grow by the same factor, so lines don't collide: at scale 1.3 `std` goes
 * from 15 on 18 to 19.5 on 23.4.
 */
function phoneText(
  size: number,
  line: number,
  kind: 'text' | 'title',
  fontWeight?: TextStyleToken['fontWeight'],
): TextStyleToken {
  const style = { fontSize: getSize(size, kind), lineHeight: getSize(line, kind), fontFamily }
  // The weight is left out rather than set to undefined. `createStyle` copies all fields of a
  // token, and an undefined one would wipe out a `fontWeight` set before it.
  return fontWeight ? { ...style, fontWeight } : style
}

export const defaultTextStyles = {
  tiny: phoneText(11, 13, 'text'),
  small: phoneText(13, 18, 'text'),
  std: phoneText(15, 18, 'text'),
  semi: phoneText(17, 22, 'text'),
  lrg: phoneText(20, 25, 'text'),
  xLrg: phoneText(34, 41, 'text'),
  titleSmall: phoneText(17, 22, 'title', '600'),
  titleStd: phoneText(22, 28, 'title', 'bold'),
  titleSemi: phoneText(28, 34, 'title', 'bold'),
  titleLrg: phoneText(34, 41, 'title', 'bold'),
  titleXLrg: phoneText(40, 48, 'title'),
}

/**
 * These sizes are fixed and do not pass through `getSize`, so the device's font scale has no
 * effect on them. The type demands an entry for each of the phone's styles.
 */
export const defaultTabletTextStyles: Record<keyof typeof defaultTextStyles, TextStyleToken> = {
  tiny: { fontSize: 15, lineHeight: 18, fontFamily },
  small: { fontSize: 17, lineHeight: 22, fontFamily },
  std: { fontSize: 20, lineHeight: 25, fontFamily },
  semi: { fontSize: 24, lineHeight: 28, fontFamily },
  lrg: { fontSize: 28, lineHeight: 32, fontFamily },
  xLrg: { fontSize: 40, lineHeight: 48, fontFamily },
  titleSmall: { fontSize: 24, lineHeight: 28, fontFamily },
  titleStd: { fontSize: 28, lineHeight: 34, fontFamily },
  titleSemi: { fontSize: 34, lineHeight: 41, fontFamily },
  titleLrg: { fontSize: 40, lineHeight: 48, fontFamily, fontWeight: 'bold' },
  titleXLrg: { fontSize: 50, lineHeight: 58, fontFamily, fontWeight: '900' },
}

interface ShadowToken {
  shadowColor?: string
  shadowOpacity?: number
  shadowRadius?: number
  shadowOffset?: { width: number; height: number }
  elevation?: number
}

/**
 * Android gets its shadow from `elevation` alone, the others from the four shadow fields. Even
 * `none` gives an object with fields, so `shadow: 'none'` does remove an earlier shadow, unlike
 * the `none` of spaces and radii, which is a plain 0 and gets skipped.
 */
export function shadow(elevation: number, opacity: number, radius: number, offsetY: number): ShadowToken {
  if (isAndroid) return { elevation }
  return {
    shadowColor: opacity ? '#000000' : 'transparent',
    shadowOpacity: opacity,
    shadowRadius: radius,
    shadowOffset: { width: 0, height: offsetY },
  }
}

/**
 * `small`, for instance, is `elevation: 8` on Android and elsewhere a black shadow of opacity 0.15
 * and radius 2, moved down by 3.
 */
export const defaultShadowSizes = {
  none: shadow(0, 0, 0, 0),
  tiny: shadow(4, 0.1, 3, 0.5),
  xSmall: shadow(6, 0.15, 4, 1),
  small: shadow(8, 0.15, 2, 3),
  std: shadow(12, 0.3, 4, 3),
  semi: shadow(16, 0.4, 2, 3),
}

/**
 * `as const` keeps the literal values, which the platform's type for font weights asks for; plain
 * strings would not fit it.
 */
export const defaultFontWeights = {
  tiny: '100',
  small: '300',
  std: 'normal',
  med: '500',
  semi: '600',
  lrg: 'bold',
  xLrg: isAndroid ? 'bold' : '900',
} as const

const textShadow = (alpha: number) => ({
  textShadowColor: `rgba(0, 0, 0, ${alpha})`,
  textShadowRadius: 4,
  textShadowOffset: { width: 1, height: 2 },
})

export const defaultTextShadows = { tiny: textShadow(0.3), small: textShadow(0.5), std: textShadow(0.7) }

export const defaultOpacities = { micro: 0.05, tiny: 0.15, small: 0.3, std: 0.5, semi: 0.7, lrg: 0.9 }

/** Heights of what a finger has to hit. */
export const defaultTouchableSizes = { small: 38, std: 44, semi: 52, lrg: 66 }

/**
 * Decided once per run; the theme takes these two, not the phone's scales directly.
 */
export const iconSizes = isTablet ? defaultTabletIconSizes : defaultIconSizes
export const textStyles = isTablet ? defaultTabletTextStyles : defaultTextStyles
