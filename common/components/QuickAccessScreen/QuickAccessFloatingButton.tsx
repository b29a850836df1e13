/*
 * Draws a button of fixed height whose face lies as a separate layer behind its content. The face
 * is either a themed view or, on Android in the light theme, a flat view over three shadow
 * pictures. The content on top comes from the caller and gives way to a spinner while loading, and
 * a count of notifications can sit over both.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { Block, NotificationCircle, type SpacingProps } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { isAndroid } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { useIsDarkTheme, useThemeComponents } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import { Image, View } from 'react-native'
import { QUICK_ACCESS_FLOATING_BUTTON_HEIGHT, QUICK_ACCESS_FLOATING_BUTTON_WIDTH } from './quickAccessSizes'

/**
 * The spacing props go to the outer block; width and height are set after them and cannot be
 * changed that way.
 */
interface QuickAccessFloatingButtonProps extends SpacingProps {
  onPress: () => void
  /**
   * Called as a plain function and skipped while loading, so it must not use hooks itself; it may
   * return a component that does.
   */
  buttonComponent: () => ReactNode
  width?: number
  loading?: boolean
  disabled?: boolean
  /**
   * Nothing is shown for 0 or when unset.
   */
  numberOfNotifications?: number
  backgroundColor?: ThemeColor
  'aria-label'?: string
}

export function QuickAccessFloatingButton({
  onPress,
  buttonComponent,
  width = QUICK_ACCESS_FLOATING_BUTTON_WIDTH,
  loading = false,
  disabled = false,
  numberOfNotifications,
  backgroundColor,
  'aria-label': label,
  ...margins
}: QuickAccessFloatingButtonProps) {
  // The picture stands in for the shadow only in the light theme, and only if the theme's shadow
  // is not 'none'; an unset shadow still gets the picture.
  const isDarkTheme = useIsDarkTheme()
  const look = useThemeComponents().quickAccessHeaderFloatingButton
  const faceColor = backgroundColor ?? look.backgroundColor
  const hasPictureShadow = isAndroid && !isDarkTheme && look.shadow !== 'none'

  // The face comes first and is positioned absolutely, so the content is drawn over it and
  // centered as if it were not there. The double negation turns a count of 0 into false; a bare 0
  // would be rendered as text outside a Text, which React Native does not allow.
  return (
    <Block {...margins} width={width} height={QUICK_ACCESS_FLOATING_BUTTON_HEIGHT}>
      <ButtonArea
        accessibilityRole="button"
        aria-label={label}
        onPress={onPress}
        disabled={loading || disabled}
      >
        {hasPictureShadow ? (
          <AndroidButtonShadowContainer width={width} backgroundColor={faceColor} />
        ) : (
          <Face look={{ ...look, backgroundColor: faceColor }} />
        )}
        {loading ? <Spinner /> : buttonComponent()}
        {!!numberOfNotifications && <NotificationCircle numberOfNotifications={numberOfNotifications} />}
      </ButtonArea>
    </Block>
  )
}

/**
 * Fills the block, so the whole face can be pressed.
 */
const ButtonArea = styled(Touchable)({ flex: 1, alignItems: 'center', justifyContent: 'center' })

const Face = styled(View)<{ look: Parameters<typeof applyTheme>[0] }>(
  { position: 'absolute', inset: 0 },
  ({ look }) => applyTheme(look),
)

/**
 * How far the pictures reach beyond the button at the top and left.
 */
const SHADOW = 7
/**
 * The part of the width left to the two end pictures: a button 120 wide stretches the middle one
 * to 100. A width must be above 20 for the middle to show.
 */
const CAP_OVERLAP = 20

/** Android's own shadows are too hard for small buttons over a picture, so they are drawn. */
export function AndroidButtonShadowContainer({
  width,
  backgroundColor,
}: {
  width: number
  backgroundColor: ThemeColor
}) {
  // Only the middle picture is stretched, so the rounded ends keep their shape at any width. The
  // face comes last, to lie over the pictures.
  return (
    <ShadowRow>
      <Image source={require('./assets/android-quick-access-floating-button-shadow-left.png')} />
      <Image
        source={require('./assets/android-quick-access-floating-button-shadow-middle.png')}
        resizeMode="stretch"
        style={{ width: width - CAP_OVERLAP }}
      />
      <Image source={require('./assets/android-quick-access-floating-button-shadow-right.png')} />
      <ShadowedFace backgroundColor={backgroundColor} style={{ width }} />
    </ShadowRow>
  )
}

/**
 * Moved up and left by the shadow's 7 points, outside the button's box, so the shadow takes no
 * room in the layout.
 */
const ShadowRow = styled(View)({
  position: 'absolute',
  top: -SHADOW,
  left: -SHADOW,
  height: QUICK_ACCESS_FLOATING_BUTTON_HEIGHT,
  flexDirection: 'row',
  alignItems: 'flex-start',
})

/**
 * Moves back by the same 7 points, which puts it exactly on the button's box. It uses a fixed
 * radius and only the color of the theme's look.
 */
const ShadowedFace = styled(View)<{ backgroundColor: ThemeColor }>(
  { position: 'absolute', top: SHADOW, left: SHADOW, height: QUICK_ACCESS_FLOATING_BUTTON_HEIGHT },
  ({ backgroundColor }) => applyTheme({ backgroundColor, borderRadius: 'semi' }),
)
