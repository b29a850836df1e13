/*
 * Draws the hourly graph of the station card and of the station screen as a single SVG. Later
 * elements cover earlier ones, so the order is grid, children, precipitation bars and, on top, the
 * temperature line. Bars and line are both placed by an hour's index, never by its time, and take
 * their vertical measures from graphScales.
 */
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Text } from 'common/theme/Text'
import type { ThemeColor, ThemeFontWeight } from 'common/theme/Theme'
import { useTheme, useThemeColors } from 'common/theme/useTheme'
import { memo, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import Svg, { Line, Path, Rect } from 'react-native-svg'
import type { HourSlot, Precipitation } from './forecast'
import { precipitationSegments, temperatureLine } from './graphScales'

interface Size {
  width: number
  height: number
}

/** A box in the measures of a graph, which are none of the theme's. */
export const WeatherBlock = ({ children, ...style }: ViewStyle & { children?: ReactNode }) => (
  <View style={style}>{children}</View>
)

export const WeatherLegendText = styled(Text)<{
  top?: number
  color: ThemeColor
  fontWeight?: ThemeFontWeight
}>(
  { fontSize: 10, lineHeight: 12 },
  ({ top }) => ({ top }),
  ({ color, fontWeight }) => applyTheme({ color, fontWeight }),
)

interface WeatherGraphProps extends Size {
  hours: HourSlot[]
  /**
   * The total width is not derived from it, so callers choose both to match: 144 hours of 2.5 fill
   * a width of 360.
   */
  hourWidth: number
  /**
   * Leaves out the grid lines at a quarter and three quarters of the height.
   */
  reduced?: boolean
  /** Lies between the grid and the bars. */
  children?: ReactNode
}

/** Precipitation and temperature of every hour, as one drawing: a view for each bar would make hundreds. */
export function WeatherGraph({ hours, hourWidth, width, height, reduced, children }: WeatherGraphProps) {
  const { orange2 } = useThemeColors()
  const line = temperatureLine(hours, hourWidth, height)
  return (
    <Svg width={width} height={height}>
      <WeatherGraphGrid width={width} height={height} reduced={reduced} />
      {children}
      {hours.map((hour, index) => (
        <WeatherPrecipGraphBar
          // biome-ignore lint/suspicious/noArrayIndexKey: an hour is known by its place
          key={index}
          forecast={hour}
          x={index * hourWidth}
          width={hourWidth}
          height={height}
        />
      ))}
      {!!line && <Path d={line} fill="none" stroke={orange2} strokeWidth={2.5} strokeOpacity={0.8} />}
    </Svg>
  )
}

function WeatherGraphGrid({ width, height, reduced }: Size & { reduced?: boolean }) {
  const { colors, borderWidths } = useTheme()
  const hairline = borderWidths.std
  // Lines are moved in by half their stroke, or the outer ones would be cut in half at the edge.
  // With a height of 120 and a stroke of 1 they lie at 0.5, 60 and 119.5.
  const across = (share: number) => {
    const y = hairline / 2 + share * (height - hairline)
    return { x1: 0, x2: width, y1: y, y2: y, strokeWidth: hairline }
  }
  // The dashed line marks 0 °C, whose share of the height in temperatureLine is 0.5 whatever the
  // range.
  return (
    <>
      {(reduced ? [0, 1] : [0, 0.25, 0.75, 1]).map(share => (
        <Line key={share} {...across(share)} stroke={colors.gray2} />
      ))}
      <Line {...across(0.5)} stroke={colors.snowColor} strokeDasharray={[2, 1]} />
    </>
  )
}

const BAR_GAP = 0.5

export const WeatherPrecipGraphBar = memo(function WeatherPrecipGraphBar({
  forecast,
  x,
  width,
  height,
}: Size & { forecast: Precipitation; x: number }) {
  const { snowColor, weatherColor } = useThemeColors()
  // Snow decides the colour as soon as there is some, just as precipitationSegments then measures
  // the snow and not the rain.
  const fill = forecast.snowFallInCm > 0 ? snowColor : weatherColor
  // At a height of 120, 3 mm give three pieces of 24 each, starting at 96, 72 and 48 from the top.
  // A dry hour gives an empty list. The opacity can serve as key because each step has its own.
  return precipitationSegments(forecast, height).map(segment => (
    <Rect key={segment.opacity} {...segment} x={x} width={width - BAR_GAP} fill={fill} />
  ))
})
