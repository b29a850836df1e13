/*
 * Draws grey shapes in the layout of a feed and lets a band of light run across them. Two fixed
 * layouts, a pair of small cards and one wide card, describe their shapes as plain rectangles, and
 * `Skeleton` draws and animates them. A single shared offset per skeleton moves a copy of the band
 * in each shape, so the copies look like one light.
 */
import { Block, ContentContainer, ContentDivider } from 'common/components/layout'
import { useEffectOnce } from 'common/core/hooks/effects'
import { hexToRgba } from 'common/theme/hexToRgba'
import { carouselCardHeight, contentWidth } from 'common/theme/screenMetrics'
import { useTheme } from 'common/theme/useTheme'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

/** The outline of a feed that has not come yet. */
export const NFCComponentListPlaceholder = () => (
  <View testID="feed-placeholder">
    <ContentContainer>
      <SmallCarouselPlaceHolder width={contentWidth} />
    </ContentContainer>
    <ContentDivider />
    <ContentContainer>
      <FullWidthCarouselPlaceHolder width={contentWidth} />
    </ContentContainer>
  </View>
)

const LINE = 10
const CARD = 140

/**
 * Two cards of 49% leave a gap of 2%: at a width of 300 they are 147 wide, the second starts at
 * 153, and 6 stay free between them.
 */
const SmallCarouselPlaceHolder = ({ width }: { width: number }) => (
  <Skeleton
    width={width}
    height={30 + carouselCardHeight}
    shapes={[
      { left: 0, top: 0, width: width / 2, height: LINE },
      { left: 0, top: 16, width: width / 2, height: LINE },
      { left: 0, top: 42, width: width * 0.49, height: CARD },
      { left: width * 0.51, top: 42, width: width * 0.49, height: CARD },
    ]}
  />
)

const FullWidthCarouselPlaceHolder = ({ width }: { width: number }) => (
  <Skeleton
    width={width}
    height={15 + carouselCardHeight}
    shapes={[
      { left: 0, top: 0, width: width / 2, height: LINE },
      { left: 0, top: 25, width, height: CARD },
    ]}
  />
)

/**
 * Shapes are placed relative to the skeleton's top left corner. Left and top together make the
 * React key, so no two shapes of a skeleton may share both.
 */
interface SkeletonProps {
  width: number
  height: number
  shapes: Record<'left' | 'top' | 'width' | 'height', number>[]
}

const SWEEP_TIME = 2000

/** One light sweeps over all shapes. */
function Skeleton({ width, height, shapes }: SkeletonProps) {
  const { colors, darkTheme } = useTheme()
  // The gradient fades out to this same colour at zero opacity on both ends, so the band has no
  // hard edges.
  const light = colors[darkTheme ? 'gray4' : 'gray0']
  // Starts a full width to the left, out of sight, and ends a full width to the right, so the jump
  // back to the start is not seen.
  const offset = useSharedValue(-width)
  useEffectOnce(() => {
    // The -1 repeats without end, which is why the cleanup has to cancel the animation.
    offset.value = withRepeat(withTiming(width, { duration: SWEEP_TIME, easing: Easing.linear }), -1)
    return () => cancelAnimation(offset)
  })
  // Each band is as wide as the skeleton and is shifted back by its shape's left. In a shape at
  // 153 it starts at -153, so the same offset puts the light at the same place in all shapes.
  const sweep = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }))

  return (
    <Block width={width} height={height}>
      {shapes.map(shape => (
        <View
          key={`${shape.left}-${shape.top}`}
          style={[styles.shape, shape, { backgroundColor: colors.gray1 }]}
        >
          <Animated.View style={[{ left: -shape.left, width, height: shape.height }, sweep]}>
            <LinearGradient
              colors={[hexToRgba(light, 0), light, hexToRgba(light, 0)]}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        </View>
      ))}
    </Block>
  )
}

/**
 * Without the clipping the band would also light up the gaps between the shapes.
 */
const styles = StyleSheet.create({ shape: { position: 'absolute', borderRadius: 2, overflow: 'hidden' } })
