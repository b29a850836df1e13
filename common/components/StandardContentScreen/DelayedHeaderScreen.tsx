/*
 * Joins a header and a scroller through one shared value. The scroll handler feeds scrollY, and
 * two animated styles read it: one for the header's title, one for the opacity of the shadow
 * layer. These styles update outside React's rendering, so scrolling does not render the children
 * again.
 */
import { Header, type HeaderProps } from 'common/components/header/Header'
import { BackgroundContainer } from 'common/components/layout'
import {
  fadeStyle,
  type ScrollEffect,
  useScrollOffsetHandler,
  valueAt,
} from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { headerHeight, statusBarHeight } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ReactNode } from 'react'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { HeaderWrapper, Scroller } from './headerParts'

/**
 * Both end at offset 25, but the title appears within the last point, from 24 on, while the shadow
 * starts with the first. At offset 10 the title is still at 0.
 */
export const delayedHeaderEffects = {
  titleFade: { offsets: [24, 25], values: [0, 1] },
  shadowFade: { offsets: [0, 25], values: [0, 1] },
} satisfies Record<string, ScrollEffect>

interface DelayedHeaderScreenProps
  extends Pick<HeaderProps, 'title' | 'rightButton' | 'noBackButton' | 'onBackPress'> {
  /** For the header, where it differs from the title of the content. */
  headerTitle?: string
  children?: ReactNode
}

/** A scrolling screen whose header shows only its back button until the content moves. */
export function DelayedHeaderScreen({ title, headerTitle, children, ...header }: DelayedHeaderScreenProps) {
  const scrollY = useSharedValue(0)
  const onScroll = useScrollOffsetHandler(scrollY)
  const titleStyle = useAnimatedStyle(() => fadeStyle(scrollY.value, delayedHeaderEffects.titleFade))
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: valueAt(scrollY.value, delayedHeaderEffects.shadowFade),
  }))

  // ShadowLayer comes before the scroller, so it needs its zIndex to lie above the content. An
  // empty headerTitle falls back to title, just like a missing one.
  return (
    <BackgroundContainer>
      <ShadowLayer style={shadowStyle} />
      <HeaderWrapper>
        <Header
          {...header}
          title={headerTitle || title}
          delayed
          opacity={titleStyle}
          backgroundColor="appBackgroundColor"
        />
      </HeaderWrapper>
      <Scroller
        onScroll={onScroll}
        scrollEventThrottle={1}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
      >
        {children}
      </Scroller>
    </BackgroundContainer>
  )
}

// Covered by the header: only its shadow shows.
const ShadowLayer = styled(Animated.View)(
  { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight + statusBarHeight, zIndex: 1 },
  applyTheme({ backgroundColor: 'white', shadow: 'small' }),
)
