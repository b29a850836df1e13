/*
 * Provides the buttons that lead to the guest's home resort: a floating one over the landing and
 * an icon for the header. On iOS the floating one is a pill that starts with text and shrinks to
 * its icon; elsewhere it is a static button. The caller owns the collapse state and passes it in,
 * and `useCollapsingWidth` turns it into an animated width. The pill must first be laid out at its
 * natural width, as the animation starts from that measurement.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { IconButton } from 'common/components/buttons/IconButton'
import { Block, Row, type SpacingProps } from 'common/components/layout'
import { QuickAccessFloatingButton } from 'common/components/QuickAccessScreen/QuickAccessFloatingButton'
import {
  QUICK_ACCESS_FLOATING_BUTTON_HEIGHT,
  QUICK_ACCESS_HOME_BUTTON_HEIGHT,
} from 'common/components/QuickAccessScreen/quickAccessSizes'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme, type ThemedStyle } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isIOS } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeRadius, ThemeShadow } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useIsDarkTheme, useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated } from 'react-native'

interface HomeButtonProps extends SpacingProps {
  onPress: () => void
}

/**
 * Collapsed without `triggerAnimation` means that the pill is small from the start; with it, the
 * pill shrinks before the guest's eyes.
 */
interface Collapse {
  isCollapsed: boolean
  triggerAnimation: boolean
}

/**
 * A function, so that the text is looked up at rendering and not when the module loads, when
 * translations may not be ready.
 */
const homeText = () => t('Live Landing - home resort button text', 'Your home resort')
const homeIcon = () => <KavuIcon name="home-favorite" />

/** Over the landing's title, in the form that suits the platform. */
export function FloatingHomeButton({ onPress, ...collapse }: Collapse & { onPress: () => void }) {
  const { backgroundColor, shadow, borderRadius } = useThemeComponents().quickAccessSearchButton
  // Comes after the theme hook, as hooks must run in the same order on each render. The collapse
  // state has no effect on this form.
  if (!isIOS) return <QuickAccessHomeButtonStatic onPress={onPress} marginRight="small" />
  return (
    <QuickAccessHomeButtonAnimated
      {...collapse}
      onPress={onPress}
      text={homeText()}
      buttonComponent={homeIcon}
      backgroundColor={backgroundColor}
      shadowSize={shadow}
      borderRadius={borderRadius}
    />
  )
}

const QuickAccessHomeButtonStatic = (props: HomeButtonProps) => (
  <QuickAccessFloatingButton {...props} aria-label={homeText()} buttonComponent={homeIcon} />
)

export const QuickAccessHomeButtonStaticHeader = ({ onPress }: { onPress: () => void }) => (
  <IconButton inDrawer icon="home-favorite" label={homeText()} onPress={onPress} />
)

interface AnimatedHomeButtonProps extends HomeButtonProps, Collapse {
  buttonComponent: () => ReactNode
  text?: string
  loading?: boolean
  backgroundColor?: ThemeColor
  shadowSize?: ThemeShadow
  borderRadius?: ThemeRadius
}

function QuickAccessHomeButtonAnimated({
  onPress,
  buttonComponent,
  text,
  loading,
  backgroundColor = 'white',
  shadowSize = 'small',
  borderRadius = 'semi',
  isCollapsed,
  triggerAnimation,
  ...margins
}: AnimatedHomeButtonProps) {
  const isDarkTheme = useIsDarkTheme()
  const { width, measure } = useCollapsingWidth({ isCollapsed, triggerAnimation })
  // A dark theme gets a border in place of the shadow. The padding shrinks along with the text's
  // disappearance.
  const look: ThemedStyle = {
    backgroundColor,
    borderRadius,
    paddingHorizontal: isCollapsed ? 'xSmall' : 'small',
    ...(isDarkTheme
      ? { borderWidth: 'semi', borderColor: 'black' }
      : { shadow: isIOS ? shadowSize : 'none' }),
  }

  // The width is undefined on the first layout, so the pill takes the size of its content and
  // `onLayout` reports it. The text leaves the pill as soon as it is collapsed, while the width is
  // still on its way.
  return (
    <Row {...margins} height={QUICK_ACCESS_FLOATING_BUTTON_HEIGHT} alignItems="center">
      <TouchableRow aria-label={text} marginRight="small" disabled={loading} onPress={onPress}>
        <Pill
          look={look}
          style={{ width, margin: shadowSize === 'none' ? 0 : 3 } as object}
          onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
        >
          {!!text && !isCollapsed && (
            <Block marginRight="small">
              <Body.std
                color="black"
                numberOfLines={1}
                style={{ maxHeight: QUICK_ACCESS_HOME_BUTTON_HEIGHT / 2 }}
              >
                {text}
              </Body.std>
            </Block>
          )}
          {loading ? <Spinner /> : buttonComponent()}
        </Pill>
      </TouchableRow>
    </Row>
  )
}

const Pill = styled(Animated.View)<{ look: ThemedStyle }>(
  {
    height: QUICK_ACCESS_HOME_BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  ({ look }) => applyTheme(look),
)

const COLLAPSED_WIDTH = 48
/**
 * Progress beyond 1 makes the pill a little narrower than its final width before it settles. From
 * a natural width of 200, 1.04 gives 200 - 1.04 × 152, about 42, and the return to 1 gives 48.
 */
const OVERSHOOT = 1.04

/** No width until the pill has been measured with its text. */
function useCollapsingWidth({ isCollapsed, triggerAnimation }: Collapse) {
  // Progress 0 stands for the natural width and 1 for the collapsed one. The initializer function
  // creates the value once, so it survives later renders.
  const [progress] = useState(() => new Animated.Value(isCollapsed ? 1 : 0))
  const [width, setWidth] = useState<Animated.AnimatedInterpolation<number>>()

  useEffect(() => {
    // The native driver cannot animate layout properties such as width, so this runs in
    // JavaScript.
    const to = (toValue: number, duration: number) =>
      Animated.timing(progress, { toValue, duration, useNativeDriver: false })
    // Before the measurement there is no width to animate. A pill that began collapsed already has
    // progress 1 and needs no motion.
    if (!width || (isCollapsed && !triggerAnimation)) return
    // Collapsing takes 400 ms to overshoot and 100 ms to settle; opening takes 250 ms.
    const animation = isCollapsed ? Animated.sequence([to(OVERSHOOT, 400), to(1, 100)]) : to(0, 250)
    animation.start()
    // The cleanup stops a running animation before the next one starts on the same value, and on
    // unmounting.
    return () => animation.stop()
  }, [progress, width, isCollapsed, triggerAnimation])

  const measure = (natural: number) => {
    // A screen that lies under another one is measured as nothing in a browser.
    if (width || natural === 0) return
    // Only the first real measurement counts. The layouts that the animation itself causes are
    // ignored by the check above; otherwise the shrinking width would become the new starting
    // point. Rounding up keeps a fraction of a pixel from cutting the text.
    setWidth(progress.interpolate({ inputRange: [0, 1], outputRange: [Math.ceil(natural), COLLAPSED_WIDTH] }))
  }
  return { width, measure }
}
