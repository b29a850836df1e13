/*
 * Builds the app's text components from the text styles of the theme. `title` and `body` each turn
 * the name of a text style into a component, and `emphasized` wraps a body text to fix its weight.
 * What differs between them is the order of the style parts, because later parts win in `styled`.
 * The factories are called while the module loads; the theme is read only when a component
 * renders, so a ThemeProvider has to be above it.
 */
import type { TextStyle } from 'react-native'
import { applyTheme } from './applyTheme'
import { textGrowth } from './scales'
import { styled } from './styled'
import { Text } from './Text'
import type { Theme, ThemeColor, ThemeFontWeight, ThemeTextStyle } from './Theme'

interface TextProps {
  color?: ThemeColor
  fontWeight?: ThemeFontWeight
  textAlign?: TextStyle['textAlign']
  /** For words in a box that can't grow: how far they follow the device's font scale. */
  maxFontSizeMultiplier?: number | null
}

/**
 * Without a value it gives an empty style, so this part sets no alignment.
 */
const alignment = ({ textAlign }: TextProps) => (textAlign ? { textAlign } : {})

/**
 * Has to stand after the part that applies `textStyle`, since it replaces that part's font size
 * and line height.
 */
const limitedGrowth =
  (textStyle: ThemeTextStyle) =>
  ({ theme, maxFontSizeMultiplier: most }: TextProps & { theme: Theme }) => {
    // Undefined, null and 0 all mean no limit. A limit that the device's growth doesn't reach
    // changes nothing either.
    if (!most || textGrowth <= most) return {}
    const { fontSize, lineHeight } = theme.textStyles[textStyle]
    // The theme's sizes are treated as already grown by `textGrowth`, so that is divided out and
    // the limit put in its place. With a size of 30, a growth of 1.5 and a limit of 1.2, the text
    // gets 30 * 1.2 / 1.5 = 24. The line height shrinks by the same factor, so the proportions
    // stay.
    return { fontSize: (fontSize * most) / textGrowth, lineHeight: (lineHeight * most) / textGrowth }
  }

/**
 * Weight and colour come last, so a `fontWeight` or `color` given by the caller wins over what the
 * text style sets.
 */
const title = (textStyle: ThemeTextStyle) =>
  styled(Text)<TextProps>(
    applyTheme({ textStyle }),
    limitedGrowth(textStyle),
    alignment,
    ({ fontWeight, color = 'titleTextColor' }: TextProps) => applyTheme({ fontWeight, color }),
  )

/**
 * Here the text style comes after weight and colour, so whatever it sets itself wins over the
 * caller's values. Moving the parts into the order of `title` could change the look of existing
 * texts.
 */
const body = (textStyle: ThemeTextStyle) =>
  styled(Text)<TextProps>(
    alignment,
    ({ fontWeight, color = 'bodyTextColor' }: TextProps) => applyTheme({ fontWeight, color }),
    applyTheme({ textStyle }),
    limitedGrowth(textStyle),
  )

/**
 * The outer component hands its weight to the inner one as `style`, which comes after all the
 * inner parts. So the weight holds even where the text style sets one.
 */
const emphasized = (textStyle: ThemeTextStyle, fontWeight: ThemeFontWeight) =>
  styled(body(textStyle))(applyTheme({ fontWeight }))

export const Title = {
  small: title('titleSmall'),
  std: title('titleStd'),
  semi: title('titleSemi'),
  lrg: title('titleLrg'),
  xLrg: title('titleXLrg'),
}

export const Body = {
  tiny: body('tiny'),
  small: body('small'),
  std: body('std'),
  semi: body('semi'),
  lrg: body('lrg'),
}

export const Stats = { std: emphasized('lrg', 'lrg'), lrg: emphasized('xLrg', 'lrg') }

/**
 * Three layers: the tiny body text, its weight, and the capitals on the outside. A `style` at the
 * place of use still comes last.
 */
export const CategoryCaption = styled(emphasized('tiny', 'semi'))({ textTransform: 'uppercase' })

// For words inside another text, whose size and colour they keep.
export const StrongText = styled(Text)(applyTheme({ fontWeight: 'lrg' }))
/**
 * The same component under a second name, so a change to `StrongText` changes both.
 */
export const BoldTextWeight = StrongText
export const LightTextWeight = styled(Text)(applyTheme({ fontWeight: 'small' }))
export const SemiboldTextWeight = styled(Text)(applyTheme({ fontWeight: 'semi' }))
