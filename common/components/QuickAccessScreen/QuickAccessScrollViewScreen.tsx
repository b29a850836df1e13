/*
 * Puts a landing together: a scroll view with the title, the shortcuts and the tab's content, and
 * over it the compact header and the floating buttons. The screen owns scrollY; the scroll handler
 * writes it, and both overlays read it to fade and move in step. A second shared value carries the
 * width of the floating buttons back to the title.
 */
import { useScrollToTop } from '@react-navigation/native'
import { BackgroundContainer } from 'common/components/layout'
import { useScrollOffsetHandler } from 'common/components/scrollEffects'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import type { QuickAccessHeaderButton } from 'common/core/global/QuickAccessHeaderStore'
import { contentWidth } from 'common/theme/screenMetrics'
import { type ReactNode, useRef } from 'react'
import type { ScrollView } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { QuickAccessFloatingButtonWrapper } from './QuickAccessFloatingButtonWrapper'
import { QuickAccessFloatingHeader } from './QuickAccessFloatingHeader'
import { QuickAccessLandingContent } from './QuickAccessLandingContent'

interface QuickAccessScrollViewScreenProps {
  title: string
  buttons: QuickAccessHeaderButton[]
  tabId: string
  isLoggedIn: boolean
  numberOfPlaceholderButtons?: number
  onSearchPress?: () => void
  loading?: boolean
  headerLeftComponent?: () => ReactNode
  headerRightComponent?: () => ReactNode
  /**
   * Stands among the floating buttons at rest, whereas headerRightComponent appears in the compact
   * header after scrolling.
   */
  floatingComponent?: () => ReactNode
  canGoBack?: boolean
  onBackPress?: () => void
  /**
   * Stands below the landing content. It is kept out of the spread props, since
   * QuickAccessLandingContent would take it for its own children and draw it above the divider.
   */
  children?: ReactNode
}

/** A tab's landing: a large title over the shortcuts that the editors chose for it. */
export function QuickAccessScrollViewScreen({
  numberOfPlaceholderButtons,
  headerLeftComponent,
  headerRightComponent,
  floatingComponent,
  children,
  ...props
}: QuickAccessScrollViewScreenProps) {
  const { exploreConfig } = useGlobalContext()
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)
  const scrollView = useRef<ScrollView>(null)
  // Pressing the tab that is already open scrolls the landing back to its top.
  useScrollToTop(scrollView)

  // Stays 0 until the row has been laid out. With a contentWidth of 340, a row of 120 then gives
  // the title a padding of 120, and a row of 200 one of 170.
  const buttonsWidth = useSharedValue(0)
  // A long title leaves room for the floating buttons, but keeps half of the row.
  const titleStyle = useAnimatedStyle(() => ({
    paddingRight: Math.min(buttonsWidth.value, contentWidth / 2),
  }))

  return (
    <BackgroundContainer>
      <Animated.ScrollView ref={scrollView} onScroll={onScroll} scrollEventThrottle={1}>
        <QuickAccessLandingContent
          {...props}
          renderTitle={() => (
            <Animated.View style={titleStyle}>
              {exploreConfig.renderQuickAccessHeaderTitle(props.title)}
            </Animated.View>
          )}
          numberOfPlaceholderButtons={numberOfPlaceholderButtons}
        />
        {children}
      </Animated.ScrollView>
      <QuickAccessFloatingHeader
        {...props}
        scrollY={scrollY}
        leftComponent={headerLeftComponent}
        rightComponent={headerRightComponent}
      />
      <QuickAccessFloatingButtonWrapper
        {...props}
        scrollY={scrollY}
        rightComponent={floatingComponent}
        onButtonsLayout={({ nativeEvent }) => {
          // Writing a shared value updates the title's padding without rendering the screen again.
          buttonsWidth.value = nativeEvent.layout.width
        }}
      />
    </BackgroundContainer>
  )
}
