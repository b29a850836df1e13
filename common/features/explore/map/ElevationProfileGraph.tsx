/*
 * Draws altitude over distance as a chart, with all geometry taken from elevationProfile. The grid
 * lines stand in one Svg from the start, while the ground and outline lie in a second Svg of the
 * same size that one shared value uncovers from left to right. The labels are Text views placed
 * over both from the same ticks, so lines and labels agree as long as both Svgs keep the same
 * origin and scale.
 */
import { useEffectOnce } from 'common/core/hooks/effects'
import { Text } from 'common/theme/Text'
import { useThemeColors, useThemeMaxContentWidth } from 'common/theme/useTheme'
import { t } from 'i18next'
import { useMemo } from 'react'
import { View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import Svg, { Line, Path } from 'react-native-svg'
import { ExploreDetailContentHeadline } from '../detail/ExploreDetailContentHeadline'
import { elevationProfile } from './elevationProfile'

/**
 * Milliseconds for uncovering the whole line.
 */
const DRAWING = 3000
/**
 * The width is also the least distance between two distance labels, and the height is the strip
 * kept for them under the chart.
 */
const LABEL = { width: 48, height: 14 }

interface ElevationProfileGraphProps {
  /** Longitude, latitude and altitude. */
  data: number[][]
  /**
   * Of the chart alone: the view adds 3 + 14 points for the distance labels, so 100 takes up 117.
   */
  height?: number
  showHeadline?: boolean
}

export function ElevationProfileGraph({
  data,
  height = 180,
  showHeadline = true,
}: ElevationProfileGraphProps) {
  const width = useThemeMaxContentWidth()
  const { accentColorDark, gray2, black } = useThemeColors()
  // The data is compared by identity, so a caller that builds a new array for each render has the
  // profile worked out each time.
  const { outline, ground, altitudeTicks, distanceTicks } = useMemo(
    () => elevationProfile(data, width, height),
    [data, width, height],
  )

  // A window slides open while the chart in it slides back, so that nothing is laid out anew.
  const hidden = useSharedValue(width)
  // The two shifts cancel out, so the line itself stands still. With a width of 358 and 100 still
  // hidden, the window ends at 258 and the chart in it is pushed back by 100, which shows its
  // first 258 points.
  useEffectOnce(() => {
    hidden.value = withTiming(0, { duration: DRAWING, easing: Easing.out(Easing.exp) })
  })
  const windowStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -hidden.value }] }))
  const chartStyle = useAnimatedStyle(() => ({ transform: [{ translateX: hidden.value }] }))

  const headline = t('Elevation profile graph - Headline', 'Elevation profile')
  // An altitude label has its middle 8 points above its line: for a line at 62 it reaches from 47
  // to 61.
  const label = { position: 'absolute', fontSize: 11, lineHeight: LABEL.height, color: black } as const
  return (
    <View>
      {showHeadline && <ExploreDetailContentHeadline headline={headline} marginBottom="small" />}
      <View accessible role="img" aria-label={headline} style={{ width, height: height + 3 + LABEL.height }}>
        <Svg width={width} height={height}>
          {altitudeTicks.map(({ at, label }) => (
            <Line key={label} x1={0} x2={width} y1={at} y2={at} stroke={gray2} />
          ))}
          {distanceTicks.map(({ at }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two ticks can fall on one place
            <Line key={index} x1={at} x2={at} y1={0} y2={height} stroke={gray2} />
          ))}
        </Svg>
        <Animated.View style={[{ position: 'absolute', overflow: 'hidden' }, windowStyle]}>
          <Animated.View style={chartStyle}>
            <Svg width={width} height={height}>
              <Path d={ground} fill={accentColorDark} fillOpacity={0.25} />
              <Path
                d={outline}
                fill="none"
                stroke={accentColorDark}
                strokeWidth={2.5}
                strokeLinejoin="round"
              />
            </Svg>
          </Animated.View>
        </Animated.View>
        {altitudeTicks.map(tick => (
          <Text key={tick.label} style={[label, { left: 0, top: tick.at - 8 - LABEL.height / 2 }]}>
            {tick.label}
          </Text>
        ))}
        {withRoomForLabels(distanceTicks).map(tick => (
          <Text
            key={tick.at}
            style={[
              label,
              { bottom: 0, width: LABEL.width, textAlign: 'center' },
              { left: Math.min(tick.at - LABEL.width / 2, width - 0.8 * LABEL.width) },
            ]}
          >
            {tick.label}
          </Text>
        ))}
      </View>
    </View>
  )
}

/** Ticks crowd where a route has many points; a label that would run into the one before it is left out. */
function withRoomForLabels<Tick extends { at: number }>(ticks: Tick[]) {
  // Ticks come from left to right, and the first one always fits. With ticks at 14, 54 and 104,
  // the first reserves up to 62, so 54 is dropped and 104 stays. Those kept differ in place, which
  // lets the labels use it as their key.
  let free = Number.NEGATIVE_INFINITY
  return ticks.filter(({ at }) => {
    if (at < free) return false
    free = at + LABEL.width
    return true
  })
}
