/*
 * Draws a button whose colours, text style and measures all come from the theme. `type` and
 * `state` pick the colours and `size` picks the measures; both are handed to the styled parts as
 * whole objects. A new look is therefore a matter of the theme, not of this component.
 */
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'
import type { ThemeComponents } from 'common/theme/themeComponents'
import { useThemeComponents } from 'common/theme/useTheme'

/**
 * The types are read off the theme, so its keys are the allowed props. `primary`, `default` and
 * `small` serve as samples for the shape of their siblings.
 */
type Slot = ThemeComponents['standardButton']
type Colors = Slot['colors']['primary']['default']
type Size = Slot['sizes']['small']

interface StandardButtonProps {
  text: string
  type?: keyof Slot['colors']
  state?: keyof Slot['colors']['primary']
  size?: keyof Slot['sizes']
  disabled?: boolean
  onPress?: () => void
}

/**
 * `minHeight` is split off and set as a plain style, while the other measures go through
 * `applyTheme`.
 */
const Box = styled(Touchable)<{ look: Colors; size: Size }>(
  { alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  ({ look: { backgroundColor }, size: { minHeight, ...size } }) => applyTheme({ backgroundColor, ...size }),
  ({ size: { minHeight } }) => ({ minHeight }),
)

/**
 * `textTransform` likewise bypasses `applyTheme`.
 */
const Label = styled(Text)<{ look: Colors['text'] }>(
  { textAlign: 'center' },
  ({ look: { textStyle, textColor } }) => applyTheme({ textStyle, color: textColor }),
  ({ look: { textTransform } }) => ({ textTransform }),
)

/** The action of a card or block, as the theme draws it. */
export function StandardButton({
  text,
  type = 'primary',
  state = 'default',
  size = 'small',
  disabled = false,
  onPress,
}: StandardButtonProps) {
  const { colors, sizes } = useThemeComponents().standardButton
  // Disabled wins over `state`: a primary button that is disabled takes `colors.primary.disabled`,
  // whichever state was asked for.
  const look = colors[type][disabled ? 'disabled' : state]
  return (
    <Box look={look} size={sizes[size]} disabled={disabled} onPress={onPress} hitSlop={5}>
      <Label look={look.text} numberOfLines={1}>
        {text}
      </Label>
    </Box>
  )
}
