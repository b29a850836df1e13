/*
 * Puts the foreground picture and the content into one scroll view inside the shared wrapper. The
 * scroll handler writes the offset to the caller's scrollY; from there the foreground style here
 * and the header and background in the wrapper all follow it without a React render.
 * parallaxEffects turns the sizes into the curves that both sides read.
 */
import { useScrollOffsetHandler, valueAt } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { headerHeight as defaultHeaderHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { type ReactNode, type Ref, useState } from 'react'
import { type ScrollView, type ScrollViewProps, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import {
  ParallaxHeaderScreenWrapper,
  type ParallaxHeaderScreenWrapperProps,
} from './ParallaxHeaderScreenWrapper'
import { parallaxEffects } from './parallaxEffects'

interface ParallaxHeaderScreenProps
  extends ParallaxHeaderScreenWrapperProps,
    Pick<ScrollViewProps, 'scrollEnabled' | 'keyboardShouldPersistTaps'> {
  renderForeground?: () => ReactNode
  /** Drawn behind the children; it is told how high the whole content is. */
  renderScrollViewBackground?: (contentHeight: number) => ReactNode
  /**
   * Placed after the scroll view, so it does not scroll with the content.
   */
  renderFooter?: () => ReactNode
  scrollViewRef?: Ref<ScrollView>
}

/** A screen that opens on a large picture, which rises more slowly than the content below it. */
export function ParallaxHeaderScreen({
  renderForeground,
  renderScrollViewBackground,
  renderFooter,
  scrollViewRef,
  scrollEnabled = true,
  keyboardShouldPersistTaps,
  children,
  ...props
}: ParallaxHeaderScreenProps) {
  // The default height is filled in here for this component's own sums; the wrapper gets the
  // untouched props and applies the same default itself.
  const { topHeight, headerHeight = defaultHeaderHeight, noHeaderOffset, scrollY } = props
  // Stays 0 until the first measurement, so renderScrollViewBackground must cope with a height of
  // 0. Without that prop no size handler is set, and content changes cause no extra render.
  const [contentHeight, setContentHeight] = useState(0)
  const onScroll = useScrollOffsetHandler(scrollY)
  // headerHeight must come after the spread, or an undefined value in props would replace the
  // default.
  const { foregroundFade, foregroundShift } = parallaxEffects({ ...props, headerHeight })
  // The shift works against the scrolling: at an offset of 100 the content has risen by 100 and
  // the foreground is pushed back by 50, so it rises by 50.
  const foregroundStyle = useAnimatedStyle(() => ({
    opacity: valueAt(scrollY.value, foregroundFade),
    transform: [{ translateY: valueAt(scrollY.value, foregroundShift) }],
  }))
  // Clears the header: a status bar of 47 and a header of 48 give 95. The same amount is added as
  // padding at the bottom.
  const contentTop = noHeaderOffset ? 0 : statusBarHeight + headerHeight

  return (
    <ParallaxHeaderScreenWrapper {...props}>
      <Animated.ScrollView
        ref={scrollViewRef}
        onScroll={onScroll}
        scrollEventThrottle={1}
        scrollEnabled={scrollEnabled}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        scrollIndicatorInsets={{ right: 1 }}
        contentContainerStyle={{ marginTop: contentTop, paddingBottom: contentTop }}
        onContentSizeChange={renderScrollViewBackground && ((_, height) => setContentHeight(height))}
      >
        <Animated.View style={[{ height: topHeight === -1 ? undefined : topHeight }, foregroundStyle]}>
          {renderForeground?.()}
        </Animated.View>
        <Body>
          {renderScrollViewBackground?.(contentHeight)}
          {children}
        </Body>
      </Animated.ScrollView>
      {renderFooter?.()}
    </ParallaxHeaderScreenWrapper>
  )
}

/**
 * Needs a ground of its own, because it slides over the foreground, which rises more slowly and
 * ends up partly beneath it.
 */
const Body = styled(View)(applyTheme({ backgroundColor: 'appBackgroundColor' }))
