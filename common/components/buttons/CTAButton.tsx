/*
 * Draws a pill-shaped button with a label of at most two lines, an optional icon on either side
 * and a spinner at the right edge while loading. Size, colours and corners have defaults that the
 * caller can replace, and the remaining props go on to the touchable row.
 */
import type { SpacingProps } from 'common/components/layout'
import { type TouchableProps, TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { EdgeSpinner } from './EdgeSpinner'

interface CTAButtonProps extends Omit<TouchableProps, 'children'>, SpacingProps {
  text: string
  textColor?: ThemeColor
  textTransform?: TextStyle['textTransform']
  maxFontSizeMultiplier?: number
  width?: ViewStyle['width']
  /**
   * A minimum, not a fixed height: two lines or a large font size make the button taller.
   */
  height?: number
  /** As wide as its content. */
  flexWrap?: boolean
  /** A colour of the palette or any other. */
  backgroundColor?: ThemeColor | (string & {})
  borderRadius?: ThemeRadius
  shadow?: boolean
  /**
   * A finished element, not a component type. Its presence also aligns the label left instead of
   * centring it.
   */
  CustomIcon?: ReactNode
  iconOnRight?: boolean
  /**
   * Shows the spinner and blocks presses, whatever disabled says.
   */
  loading?: boolean
  loadingColor?: ThemeColor
}

const Pill = styled(TouchableRow)<{ borderRadius: ThemeRadius; shadow?: boolean }>(
  { alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 2 },
  ({ borderRadius, shadow }) => applyTheme({ borderRadius, shadow: shadow ? 'std' : undefined }),
)

/**
 * May shrink, so a long label wraps and leaves room for the icon.
 */
const Label = styled(Body.std)({ flexShrink: 1 })

export function CTAButton({
  text,
  textColor = 'white',
  textTransform,
  maxFontSizeMultiplier,
  width = screenWidth * 0.587,
  height = 40,
  flexWrap,
  backgroundColor = 'accentColorDark',
  borderRadius = 'xLrg',
  CustomIcon,
  iconOnRight,
  loading,
  loadingColor = 'black',
  disabled,
  style,
  ...props
}: CTAButtonProps) {
  // The ground is looked up here by name. 'gray6' finds its palette entry; a value that is no
  // palette key, such as '#336699', finds nothing and is used as it stands.
  const colors = useThemeColors()
  // With flexWrap the width is ignored and the button hugs its content. Otherwise the default is
  // 58.7% of the screen: 234.8 on a screen 400 wide.
  const size: ViewStyle = flexWrap ? { alignSelf: 'baseline' } : { width }
  // Order matters here. Role and padding precede the caller's props and can be overridden, while
  // disabled follows them so that loading still counts. The caller's style comes last in the list
  // and wins over size and ground.
  return (
    <Pill
      accessibilityRole="button"
      paddingHorizontal={flexWrap ? 'small' : 'tiny'}
      {...props}
      borderRadius={borderRadius}
      disabled={disabled || loading}
      style={[
        size,
        { minHeight: height, backgroundColor: colors[backgroundColor as ThemeColor] ?? backgroundColor },
        style,
      ]}
    >
      {!iconOnRight && CustomIcon}
      <Label
        color={textColor}
        fontWeight="semi"
        textAlign={CustomIcon ? 'left' : 'center'}
        numberOfLines={2}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={{ textTransform }}
      >
        {text}
      </Label>
      {iconOnRight && CustomIcon}
      {loading && <EdgeSpinner right="xSmall" color={loadingColor} />}
    </Pill>
  )
}
