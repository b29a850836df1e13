/*
 * Draws a pill-shaped button of fixed height with a one-line label, in colors and a radius taken
 * from the theme. It keeps no state: onPress and disabled go straight on to the touchable.
 */
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'

interface ActionButtonProps {
  label: string
  onPress: () => void
  disabled?: boolean
  backgroundColor?: ThemeColor
  textColor?: ThemeColor
  borderRadius?: ThemeRadius
}

const Pill = styled(Touchable)<{ backgroundColor: ThemeColor; borderRadius: ThemeRadius }>(
  { flexShrink: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  applyTheme({ paddingHorizontal: 'small' }),
  ({ backgroundColor, borderRadius }) => applyTheme({ backgroundColor, borderRadius }),
)

/**
 * The default of textColor reads backgroundColor, so it must stand after it. With no colors given
 * the label is white on accentColorDark; with 'gray1' alone it turns black.
 */
export function ActionButton({
  label,
  backgroundColor = 'accentColorDark',
  textColor = backgroundColor === 'accentColorDark' ? 'white' : 'black',
  borderRadius = 'xLrg',
  ...press
}: ActionButtonProps) {
  return (
    <Pill backgroundColor={backgroundColor} borderRadius={borderRadius} {...press}>
      <Body.std color={textColor} numberOfLines={1} maxFontSizeMultiplier={1.15}>
        {label}
      </Body.std>
    </Pill>
  )
}
