/*
 * Shows one underlined text that takes presses, with the remaining props handed to the touchable,
 * where they can replace the role and the hit area.
 */
import { Touchable, type TouchableProps } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'

interface LinkButtonProps extends Omit<TouchableProps, 'children'> {
  text: string
  /** The theme's colour for links wins. */
  color?: ThemeColor
}

/**
 * The line under the text is given the same colour name as the text.
 */
const Underlined = styled(Body.std)<{ color: ThemeColor }>({ textDecorationLine: 'underline' }, ({ color }) =>
  applyTheme({ textDecorationColor: color }),
)

export function LinkButton({ text, color = 'black', ...props }: LinkButtonProps) {
  // `black` is left only when neither the theme nor the caller names a colour.
  const { linkButton } = useThemeComponents()
  return (
    <Touchable accessibilityRole="button" hitSlop={12} {...props}>
      <Underlined color={linkButton.color ?? color}>{text}</Underlined>
    </Touchable>
  )
}
