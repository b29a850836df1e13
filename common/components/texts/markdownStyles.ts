/*
 * Builds the style tables by which markdown is drawn, keyed by the kind of node, from the values
 * of a theme. There is a full table for running text and a shorter one for headlines. Both spread
 * in the same list styles, to which each hands its own bullet size, top margin and line height.
 * Nothing is kept between calls, so another theme needs another call.
 */
import { applyTheme, type Style } from 'common/theme/applyTheme'
import { contentWidth } from 'common/theme/screenMetrics'
import type { Theme, ThemeTextStyle } from 'common/theme/Theme'

type MarkdownStyles = Record<string, Style>

// Texts take what their surroundings set, from the whole down to the single words.

/** Of running text. */
export function MarkdownTextStyles(theme: Theme): MarkdownStyles {
  const { space, fontWeights, colors, textStyles } = theme
  // Sets no colour, so a heading takes the one of `body`. The weight falls back to
  // `fontWeights.semi`; only `heading1` passes its own.
  const heading = (
    size: ThemeTextStyle,
    marginBottom: number,
    fontWeight: Style['fontWeight'] = fontWeights.semi,
  ) => {
    // Inside this helper `lineHeight` is that of the given text style, not the one worked out
    // below for `body`.
    const { fontSize, lineHeight } = textStyles[size]
    return { fontSize, lineHeight, fontWeight, marginBottom }
  }
  // Shared by `body`, the bullets and the numbers of lists, so that they line up: a font size of
  // 16 gives 20.8. In `body` it stands after the spread and so wins over a line height that comes
  // with the text style.
  const lineHeight = textStyles.semi.fontSize * 1.3
  return {
    body: {
      ...applyTheme({ textStyle: 'semi', fontWeight: 'small', color: 'primary' })({ theme }),
      lineHeight,
    },
    strong: { fontWeight: fontWeights.semi },
    em: { fontStyle: 'italic' },
    u: { textDecorationLine: 'underline', fontWeight: '500' },
    s: { textDecorationLine: 'line-through' },
    link: { textDecorationLine: 'underline', fontWeight: '400', color: colors.actionTextColor },
    heading1: heading('titleSemi', space.xSmall, '700'),
    heading2: heading('titleStd', space.xSmall),
    heading3: heading('lrg', space.tiny),
    heading4: heading('semi', space.micro),
    heading5: heading('std', space.micro),
    heading6: heading('small', space.micro),
    paragraph: { marginBottom: space.xSmall, flexDirection: 'row', flexWrap: 'wrap' },
    ...listStyles(theme, { size: 5, marginTop: space.tiny, lineHeight }),
    ordered_list_icon: {
      fontSize: textStyles.small.fontSize,
      lineHeight: lineHeight - space.micro,
      fontWeight: fontWeights.semi,
      marginRight: space.tiny,
      marginTop: space.micro,
    },
    blockquote: {
      borderLeftColor: colors.gray4,
      borderLeftWidth: space.xSmall,
      paddingLeft: space.xSmall,
      // As much as its last paragraph leaves below.
      paddingTop: space.xSmall,
      marginBottom: space.xSmall,
    },
    image: { width: contentWidth, height: contentWidth * 0.75 },
    hr: {
      backgroundColor: colors.gray4,
      height: theme.borderWidths.std,
      marginTop: space.tiny,
      marginBottom: space.std,
    },
  }
}

/**
 * Bullets are 6 wide here and go by the line height of `titleStd` as it is, without the factor of
 * 1.3.
 */
export function MarkdownHeadlineStyles(theme: Theme): MarkdownStyles {
  return {
    body: applyTheme({ textStyle: 'titleStd', fontWeight: 'std', color: 'primary' })({ theme }),
    strong: { fontWeight: 'bold' },
    paragraph: { marginBottom: theme.space.std, flexDirection: 'row', flexWrap: 'wrap' },
    ...listStyles(theme, {
      size: 6,
      marginTop: theme.space.xSmall,
      lineHeight: theme.textStyles.titleStd.lineHeight,
    }),
  }
}

/**
 * A bullet is a small filled box, not a letter, so its top margin has to centre it in the line.
 * With size 5 and line height 20.8, floor(15.8 / 2) gives 7, which beats a given margin of 4 but
 * not one of 8.
 */
function listStyles(
  { space, colors, radii }: Theme,
  bullet: { size: number; marginTop: number; lineHeight: number },
): MarkdownStyles {
  const list = { marginBottom: space.std }
  return {
    bullet_list: list,
    ordered_list: list,
    list_item: { flexDirection: 'row', alignItems: 'flex-start' },
    bullet_list_icon: {
      width: bullet.size,
      height: bullet.size,
      borderRadius: radii.xLrg,
      backgroundColor: colors.primary,
      marginRight: space.tiny,
      // The lines of a tablet are higher.
      marginTop: Math.max(bullet.marginTop, Math.floor((bullet.lineHeight - bullet.size) / 2)),
    },
    list_item_content: { flex: 1 },
  }
}
