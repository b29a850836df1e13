/*
 * Lays out a text, with an optional small icon before it, as a row that takes presses. One colour
 * serves both icon and text. The caller's props come after the defaults, so they can replace the
 * role, the hit area and the alignment of the row.
 */
import type { BoxProps } from 'common/components/layout'
import { type TouchableProps, TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'
import type { ThemeColor, ThemeTextStyle } from 'common/theme/Theme'

interface TextButtonProps extends TouchableProps, BoxProps {
  icon?: IconGlyphName
  centerText?: boolean
  textSize?: ThemeTextStyle
  color?: ThemeColor
}

const Glyph = styled(KavuIcon)(applyTheme({ marginRight: 'micro' }))
/**
 * Shrinking with no least width lets a long text wrap within the row instead of running out of it
 * beside the icon.
 */
const Label = styled(Text)<{ textSize: ThemeTextStyle; color: ThemeColor }>(
  { flexShrink: 1, minWidth: 0 },
  ({ textSize, color }) => applyTheme({ textStyle: textSize, color }),
)

export function TextButton({
  children,
  icon,
  centerText,
  textSize = 'semi',
  color = 'actionTextColor',
  ...props
}: TextButtonProps) {
  // `centerText` works twice: the row centres icon and label as a group, and the label centres its
  // own lines once it wraps.
  return (
    <TouchableRow
      accessibilityRole="button"
      hitSlop={12}
      alignItems="center"
      justifyContent={centerText ? 'center' : undefined}
      {...props}
    >
      {icon && <Glyph name={icon} iconSize="tiny" color={color} />}
      <Label textSize={textSize} color={color} style={centerText && { textAlign: 'center' }}>
        {children}
      </Label>
    </TouchableRow>
  )
}
