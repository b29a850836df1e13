/*
 * Lays a back button, the caller's own component and a search button over the top of a landing.
 * One shift moves the whole overlay up as scrollY grows, while the back button and the row fade
 * over offsets of their own, since the back button sits higher and reaches the status bar first.
 * The styles read the shared value in worklets, so scrolling moves the buttons without a React
 * render. The row also reports its layout, from which the screen learns how much room the title
 * must leave.
 */
import { LeaveButton } from 'common/components/buttons/IconButton'
import { fadeStyle, valueAt } from 'common/components/scrollEffects'
import { navigateBack } from 'common/core/navigation/NavigationService'
import { KavuIcon } from 'common/theme/KavuIcon'
import { statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import type { ReactNode } from 'react'
import type { ViewProps } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { QuickAccessFloatingButton } from './QuickAccessFloatingButton'
import { floatingBackFade, floatingRowFade, floatingRowShift } from './quickAccessEffects'
import {
  QUICK_ACCESS_FLOATING_BUTTON_HEIGHT,
  QUICK_ACCESS_GO_BACK_ICON_PADDING,
  QUICK_ACCESS_GO_BACK_ICON_SIZE,
  QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP,
} from './quickAccessSizes'

interface QuickAccessFloatingButtonWrapperProps {
  scrollY: SharedValue<number>
  onSearchPress?: () => void
  /** Stands left of the search button. */
  rightComponent?: () => ReactNode
  loading?: boolean
  canGoBack?: boolean
  onBackPress?: () => void
  onButtonsLayout?: ViewProps['onLayout']
}

/** The buttons over the top of a landing; they leave with its content. */
export function QuickAccessFloatingButtonWrapper({
  scrollY,
  onSearchPress,
  rightComponent,
  loading,
  canGoBack,
  onBackPress = navigateBack,
  onButtonsLayout,
}: QuickAccessFloatingButtonWrapperProps) {
  // Below an offset of 0, when the content is pulled down, the shift stays 0 and the buttons keep
  // their place.
  const shiftStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: valueAt(scrollY.value, floatingRowShift) }],
  }))
  const rowStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, floatingRowFade))
  const backStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, floatingBackFade))

  // With box-none, touches that hit no button fall through the overlay to the scroll view.
  return (
    <Overlay pointerEvents="box-none" style={shiftStyle}>
      {canGoBack && (
        <BackButtonPlace style={backStyle}>
          <LeaveButton onPress={onBackPress} />
        </BackButtonPlace>
      )}
      <ButtonRow style={rowStyle} onLayout={onButtonsLayout}>
        {rightComponent?.()}
        {onSearchPress && (
          <QuickAccessFloatingButton
            aria-label={t('Landing - Search button - label', 'Search')}
            onPress={onSearchPress}
            buttonComponent={() => <KavuIcon name="search" />}
            loading={loading}
            marginRight="small"
          />
        )}
      </ButtonRow>
    </Overlay>
  )
}

/**
 * The same sum as the top padding of the landing content, so the row starts level with the title
 * at rest. floatingRowShift travels this distance too.
 */
const buttonsTop = statusBarHeight + QUICK_ACCESS_LANDING_CONTENT_PADDING_TOP

const Overlay = styled(Animated.View)({
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  height: buttonsTop + QUICK_ACCESS_FLOATING_BUTTON_HEIGHT,
  paddingTop: buttonsTop,
})

/**
 * Starts 36 above the row. With a status bar of 47 the row starts at 97 and this at 61, 14 below
 * the status bar, and 14 is the offset where floatingBackFade begins.
 */
const BackButtonPlace = styled(Animated.View)({
  position: 'absolute',
  top: buttonsTop - QUICK_ACCESS_GO_BACK_ICON_PADDING - QUICK_ACCESS_GO_BACK_ICON_SIZE,
  left: 10,
  height: QUICK_ACCESS_GO_BACK_ICON_SIZE,
  justifyContent: 'center',
})

// Only as wide as its buttons, so that the title beside them can be touched.
const ButtonRow = styled(Animated.View)({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end' })
