/*
 * Draws a button with a border and, unless told otherwise, no fill: an optional icon, then the
 * text, then a spinner at the edge while loading. Border radius and font weight come from the
 * theme's block button, the rest from props. The caller's props are spread before the disabled
 * state, so a loading button stays disabled whatever they hold. The icon remains while loading.
 */
import { EdgeSpinner } from 'common/components/buttons/EdgeSpinner'
import type { BoxProps } from 'common/components/layout'
import { type TouchableProps, TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { buttonHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import type { ReactNode } from 'react'

interface StandardButtonProps extends Omit<TouchableProps, 'children'>, Omit<BoxProps, 'height'> {
  text: string
  textColor?: ThemeColor
  icon?: IconGlyphName
  /** Wins over `icon`. */
  CustomIcon?: ReactNode
  /** A colour of the palette or any other. */
  backgroundColor?: ThemeColor | (string & {})
  borderColor?: ThemeColor
  /**
   * The least height; a text that wraps makes the button taller.
   */
  height?: number
  loading?: boolean
  /**
   * Independent of `textColor`, so a coloured text does not colour the spinner by itself.
   */
  loadingColor?: ThemeColor
}

/**
 * The radius is read from the theme when styling, so callers choose the border's colour but not
 * its radius by a prop of its own.
 */
const Outline = styled(TouchableRow)<{ borderColor: ThemeColor }>(
  { alignItems: 'center', justifyContent: 'center' },
  applyTheme({
    borderWidth: 'semi',
    paddingHorizontal: 'tiny',
    paddingVertical: 'micro',
  }),
  ({ borderColor, theme }) =>
    applyTheme({ borderColor, borderRadius: theme.components.blockButton.borderRadius }),
)

const Glyph = styled(KavuIcon)(applyTheme({ marginRight: 'tiny' }))
/**
 * May shrink below the width of its text, so that a long one wraps beside the icon.
 */
const Label = styled(Body.semi)({ flexShrink: 1, minWidth: 0 })

export function StandardButton({
  text,
  textColor,
  icon,
  CustomIcon,
  backgroundColor = 'transparent',
  borderColor = 'primary',
  height = buttonHeight,
  loading,
  loadingColor,
  disabled,
  style,
  ...props
}: StandardButtonProps) {
  // A name found in the palette becomes its colour and any other string goes into the style as it
  // is: `primary` is looked up, while `#123456` has no entry and is used directly. The caller's
  // `style` comes last and wins over both the fill and the least height.
  const colors = useThemeColors()
  const { outlinedFontWeight } = useThemeComponents().blockButton
  return (
    <Outline
      {...props}
      borderColor={borderColor}
      disabled={disabled || loading}
      style={[
        { minHeight: height, backgroundColor: colors[backgroundColor as ThemeColor] ?? backgroundColor },
        style,
      ]}
    >
      {CustomIcon ?? (icon && <Glyph name={icon} color={textColor} />)}
      <Label color={textColor} fontWeight={outlinedFontWeight} textAlign="center">
        {text}
      </Label>
      {loading && <EdgeSpinner color={loadingColor} />}
    </Outline>
  )
}
