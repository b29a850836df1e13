/*
 * Lays a card with a spinner, and a message if there is one, over the container it stands in.
 * Overlay is mounted when `isVisible` is first true and stays from then on, so that the card can
 * fade out as well as in. The ground and the blocking of touches switch at once, while the card
 * follows the shared value `shown` for 150 milliseconds.
 */
import { Spinner } from 'common/components/blocks/Spinner'
import { CenteredCoverContainer } from 'common/components/layout'
import { useHasBeenTrue } from 'common/core/hooks/state'
import { applyTheme } from 'common/theme/applyTheme'
import { hexToRgba } from 'common/theme/hexToRgba'
import { screenWidth } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import type { ThemeRadius } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { useThemeColors, useThemeComponents } from 'common/theme/useTheme'
import { useEffect } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

interface FullScreenLoadingOverlayProps {
  isVisible?: boolean
  message?: string
}

/**
 * The width goes from 175 points to three quarters of the screen, 292.5 on one that is 390 wide;
 * longer messages wrap.
 */
const Card = styled(View)<{ borderRadius: ThemeRadius }>(
  { minWidth: 175, maxWidth: screenWidth * 0.75, minHeight: 100, justifyContent: 'center' },
  applyTheme({ backgroundColor: 'white', shadow: 'std', padding: 'std' }),
  ({ borderRadius }) => applyTheme({ borderRadius }),
)

const Message = styled(Body.semi)(applyTheme({ marginTop: 'small' }))

/** Covers what it lies over while an action runs that nothing may disturb. */
export function FullScreenLoadingOverlay({ isVisible = true, message }: FullScreenLoadingOverlayProps) {
  return useHasBeenTrue(isVisible) ? <Overlay isVisible={isVisible} message={message} /> : null
}

function Overlay({ isVisible, message }: FullScreenLoadingOverlayProps) {
  const { white } = useThemeColors()
  const { borderRadius } = useThemeComponents().FullScreenLoadingOverlay

  // Begins at 0 even if the overlay is visible from its first render, so the card fades in then
  // too.
  const shown = useSharedValue(0)
  useEffect(() => {
    shown.value = withTiming(isVisible ? 1 : 0, { duration: 150 })
  }, [isVisible, shown])
  // At 0.5 the card is half clear and 5 points below its place; when hiding, it sinks back by 10.
  const cardStyle = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: 10 * (1 - shown.value) }],
  }))

  // Since it stays mounted while hidden, it must then let touches through and keep out of the way
  // of screen readers.
  return (
    <CenteredCoverContainer
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={isVisible && { backgroundColor: hexToRgba(white, 0.7) }}
    >
      <Animated.View style={cardStyle}>
        <Card borderRadius={borderRadius}>
          <Spinner />
          {!!message && (
            <Message textAlign="center" color="gray6">
              {message}
            </Message>
          )}
        </Card>
      </Animated.View>
    </CenteredCoverContainer>
  )
}
