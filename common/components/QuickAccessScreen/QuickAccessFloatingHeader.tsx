/*
 * Draws the compact header that fades in at the top once the landing's title has scrolled away,
 * and under it an optional bar with the shortcuts as small icons. Both follow the same scrollY:
 * the header by a fixed effect, the icons by one worked out from the number of buttons and the
 * theme's button height. The icon bar starts hidden behind the title bar and slides down from
 * there. Pressing an icon goes through openShortcut, just as the large buttons of the landing do.
 */
import { IconButton, LeaveButton } from 'common/components/buttons/IconButton'
import { HEADER_COLUMN_WIDTH } from 'common/components/header/Header'
import { HeaderTitleText } from 'common/components/header/HeaderTitleText'
import { fadeStyle, valueAt } from 'common/components/scrollEffects'
import type { QuickAccessHeaderButton } from 'common/core/global/QuickAccessHeaderStore'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { applyTheme } from 'common/theme/applyTheme'
import { gutter, isIOS, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeColor, ThemeShadow } from 'common/theme/Theme'
import { useIsDarkTheme, useThemeComponents } from 'common/theme/useTheme'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { compactHeaderFade, iconBarEffects } from './quickAccessEffects'
import { openShortcut, shortcutKey } from './quickAccessShortcuts'
import {
  QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT,
  QUICK_ACCESS_HEADER_COLLAPSED_HEADER_HEIGHT,
  quickAccessHeaderSizes,
} from './quickAccessSizes'

/**
 * Takes over the icon bar's props, which the component gathers with a rest parameter and hands on
 * untouched. A prop added to IconBarProps therefore reaches IconBar without further wiring.
 */
interface QuickAccessFloatingHeaderProps extends IconBarProps {
  title: string
  onSearchPress?: () => void
  /**
   * Called as a plain function and not mounted as a component, so a hook used inside would count
   * among this header's own hooks.
   */
  leftComponent?: () => ReactNode
  rightComponent?: () => ReactNode
  loading?: boolean
  canGoBack?: boolean
  onBackPress?: () => void
}

/** What stays of a landing's title and shortcuts once they have left with the content. */
export function QuickAccessFloatingHeader({
  title,
  onSearchPress,
  leftComponent,
  rightComponent,
  loading,
  canGoBack = false,
  onBackPress = navigateBack,
  ...iconBar
}: QuickAccessFloatingHeaderProps) {
  // The theme can switch the icons off, and without shortcuts there is no bar, so IconBar can
  // count on at least one button.
  const hasIconBar = useThemeComponents().quickAccessButton.enableFloatingHeader && iconBar.buttons.length > 0
  const { scrollY } = iconBar
  const fade = useAnimatedStyle(() => fadeStyle(scrollY.value, compactHeaderFade))

  // The icon bar comes before the title bar so that the latter is painted over it. With icons
  // below, the title bar drops its shadow, which would otherwise fall on them. The left margin of
  // 10 lines the back button up with the floating one, which also stands at 10.
  return (
    <Box style={fade}>
      {hasIconBar && <IconBar {...iconBar} />}
      <Bar style={fade} shadow={hasIconBar ? 'none' : 'small'}>
        <Side style={{ marginLeft: canGoBack ? 10 : 16 }}>
          {canGoBack && <LeaveButton inDrawer onPress={onBackPress} />}
          {leftComponent?.()}
        </Side>
        <HeaderTitleText title={title} />
        <Side style={{ justifyContent: 'flex-end', marginRight: 16 }}>
          {rightComponent?.()}
          {onSearchPress && (
            <IconButton
              inDrawer
              icon="search"
              label={t('Landing - Search button - label', 'Search')}
              loading={loading}
              onPress={onSearchPress}
            />
          )}
        </Side>
      </Bar>
    </Box>
  )
}

/**
 * Status bar plus 52. The icon bar lies outside this height once it has slid out.
 */
const height = quickAccessHeaderSizes().COLLAPSED.HEADER_SIZE

const Box = styled(Animated.View)(
  { position: 'absolute', top: 0, left: 0, right: 0, height },
  applyTheme({ backgroundColor: 'white' }),
)

const Bar = styled(Animated.View)<{ shadow: ThemeShadow }>(
  { height, paddingTop: statusBarHeight, flexDirection: 'row', alignItems: 'center' },
  ({ shadow }) => applyTheme({ backgroundColor: 'white', shadow }),
)

/**
 * Both sides grow by the same share, which keeps the title near the middle even when one side is
 * empty.
 */
const Side = styled(View)({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  // A long title leaves them their buttons.
  minWidth: HEADER_COLUMN_WIDTH - gutter,
})

interface IconBarProps {
  buttons: QuickAccessHeaderButton[]
  isLoggedIn: boolean
  tabId: string
  scrollY: SharedValue<number>
}

function IconBar({ buttons, isLoggedIn, tabId, scrollY }: IconBarProps) {
  const isDarkTheme = useIsDarkTheme()
  const look = useThemeComponents().quickAccessButton
  // Depends on the number of shortcuts, so the start moves when they arrive: with buttons 52 high,
  // one shortcut gives an offset of 120 and five give 240.
  const { fade, shift } = iconBarEffects(buttons.length, look.height)
  const style = useAnimatedStyle(() => ({
    ...fadeStyle(scrollY.value, fade),
    transform: [{ translateY: valueAt(scrollY.value, shift) }],
  }))

  return (
    <Icons
      style={style}
      backgroundColor={look.backgroundColor ?? (isDarkTheme ? 'gray1' : 'gray6')}
      shadow={isIOS && !isDarkTheme ? 'std' : 'none'}
    >
      {buttons.map((button, position) => (
        <IconButton
          key={shortcutKey(button, position)}
          inDrawer
          icon={button.icon}
          label={button.text}
          iconSize="small"
          color={isDarkTheme ? 'black' : 'white'}
          activeOpacity={0.4}
          onPress={() => openShortcut(button, tabId, isLoggedIn)}
        />
      ))}
    </Icons>
  )
}

/**
 * With a status bar of 47 its top is 47 + 52 - 42 = 57 and its bottom 99, flush with the header's.
 * The shift of 42 then brings its top to 99, right below the header.
 */
const Icons = styled(Animated.View)<{ backgroundColor: ThemeColor; shadow: ThemeShadow }>(
  {
    position: 'absolute',
    // At rest it lies behind the bar.
    top:
      statusBarHeight +
      QUICK_ACCESS_HEADER_COLLAPSED_HEADER_HEIGHT -
      QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT,
    left: 0,
    right: 0,
    height: QUICK_ACCESS_HEADER_COLLAPSED_BODY_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  ({ backgroundColor, shadow }) => applyTheme({ backgroundColor, shadow, paddingHorizontal: 'std' }),
)
