/*
 * Draws an icon as one character of the icon font: `glyphMap` gives the code point for a name, and
 * `Glyph` is a text whose size and colour tokens go through `applyTheme`.
 */
import type { ComponentProps } from 'react'
import { applyTheme } from './applyTheme'
import { glyphMap, type IconGlyphName } from './icons/glyphMap.generated'
import { styled } from './styled'
import { Text } from './Text'
import type { ThemeColor, ThemeIconSize } from './Theme'

/**
 * Has to equal the name under which the font is loaded; in browsers `loadIconFont` registers it as
 * `icons`.
 */
export const iconFontFamily = 'icons'
export const iconFontFile = 'icons.ttf'

const Glyph = styled(Text)<{ iconSize: ThemeIconSize; color: ThemeColor }>(
  { fontFamily: iconFontFamily },
  ({ iconSize, color }) => applyTheme({ iconSize, color }),
)

interface KavuIconProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  name: IconGlyphName
  iconSize?: ThemeIconSize
  color?: ThemeColor
}

/**
 * The remaining props are spread last, so a caller can override `aria-hidden` and give the icon a
 * label.
 */
export function KavuIcon({ name, iconSize = 'std', color = 'black', ...props }: KavuIconProps) {
  // Names also arrive in data; one that the font does not have draws nothing.
  const codePoint: unknown = glyphMap[name]
  return (
    <Glyph aria-hidden iconSize={iconSize} color={color} {...props}>
      {typeof codePoint === 'number' ? String.fromCodePoint(codePoint) : ''}
    </Glyph>
  )
}
