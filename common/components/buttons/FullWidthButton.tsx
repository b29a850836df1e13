/*
 * Draws a filled button that is as tall as its label needs, but never below a least height. A text
 * child is set in the theme's body type, while any other child is drawn as it comes. The caller's
 * props are spread first and the press state after them, so the press state decides whether a
 * press gets through. While loading, the spinner is added after the label instead of replacing it.
 */
import { applyFlex, applySpacing, type BoxProps } from 'common/components/layout'
import { Touchable, type TouchableProps } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { buttonHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeComponents } from 'common/theme/useTheme'
import { EdgeSpinner } from './EdgeSpinner'

/**
 * `borderColor` is not taken apart in the component; it reaches `Box` with the rest of the props.
 */
interface Look {
  backgroundColor?: ThemeColor
  borderColor?: ThemeColor
  borderRadius?: ThemeRadius
}

interface FullWidthButtonProps extends Omit<TouchableProps, keyof BoxProps>, Omit<BoxProps, 'height'>, Look {
  /** Of the label, when it is a text. */
  color?: ThemeColor
  bold?: boolean
  maxFontSizeMultiplier?: number
  /**
   * The least height, set as `minHeight`: a label of several lines makes the button taller.
   */
  height?: number
  loading?: boolean
  /** Looks the same when it takes no presses. */
  fullOpacity?: boolean
}

/**
 * A border gets its width only together with a colour: without `borderColor` the width is
 * undefined too.
 */
const Box = styled(Touchable)<BoxProps & Look>(
  { justifyContent: 'center' },
  applyTheme({ paddingHorizontal: 'tiny', paddingVertical: 'micro' }),
  ({ backgroundColor, borderColor, borderRadius }) =>
    applyTheme({ backgroundColor, borderRadius, borderColor, borderWidth: borderColor && 'semi' }),
  applySpacing,
  applyFlex,
)

export function FullWidthButton({
  children,
  color = 'white',
  bold = true,
  maxFontSizeMultiplier,
  height = buttonHeight,
  alignItems = 'center',
  backgroundColor = 'accentColorDark',
  borderRadius,
  loading,
  fullOpacity,
  disabled,
  onPress,
  style,
  ...props
}: FullWidthButtonProps) {
  // The theme's radius applies only when the caller names none.
  const { blockButton } = useThemeComponents()
  const isIdle = !disabled && !loading
  // Idle passes the handler on. Busy or disabled with `fullOpacity` leaves the handler out and
  // keeps a touch from dimming the button. Otherwise the touchable is disabled. `onPress` and
  // `disabled` are taken out of `props` above, so neither slips in through the spread.
  const press = isIdle ? { onPress } : fullOpacity ? { activeOpacity: 1 } : { disabled: true }
  return (
    <Box
      accessibilityRole="button"
      {...props}
      {...press}
      alignItems={alignItems}
      backgroundColor={backgroundColor}
      borderRadius={borderRadius ?? blockButton.borderRadius}
      style={[{ minHeight: height }, style]}
    >
      {typeof children === 'string' ? (
        <Body.semi
          color={color}
          fontWeight={bold ? 'semi' : undefined}
          textAlign="center"
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {children}
        </Body.semi>
      ) : (
        children
      )}
      {loading && <EdgeSpinner color={color} />}
    </Box>
  )
}
