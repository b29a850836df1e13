/*
 * Draws all days in one horizontal scroll view: wind and sky for every three hours, the hourly
 * graph below them and the times at the bottom. The two axes are siblings of the scroll view, so
 * they stay in place while the content moves. Slots and hours come as two separate lists and are
 * aligned by index alone. The scroll offset goes out through a shared value that belongs to the
 * caller.
 */
import { twoDigits } from 'common/base/texts'
import { Block, Row } from 'common/components/layout'
import { WeatherIcon } from 'common/components/Weather/WeatherIcon'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { hexToRgba } from 'common/theme/hexToRgba'
import { KavuIcon } from 'common/theme/KavuIcon'
import { Body } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import Animated, { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated'
import { Rect } from 'react-native-svg'
import type { HourSlot, ThreeHourSlot } from '../forecast'
import { WeatherBlock, WeatherGraph } from '../graphParts'
import { elapsedWidth, getMinAndMaxTemp } from '../graphScales'
import { cardinalToIconName, degreeToCardinal } from '../wind'
import { TIME_LABEL_HEIGHT, WeatherGraphLeftYAxis, WeatherGraphRightYAxis } from './graphAxes'

const GRAPH_HEIGHT = 120
/**
 * The scrolled content is padded with the axis widths, so that the first column starts beside the
 * left axis and the last one can be scrolled clear of the right one.
 */
const LEFT_AXIS_WIDTH = 38
const RIGHT_AXIS_WIDTH = 40

interface WeatherForecastHourlyProps {
  forecasts: ThreeHourSlot[]
  /**
   * Has to start with the first slot and hold three entries for each: 8 slots of 36 and 24 hours
   * of 12 both make 288.
   */
  hourlyForecasts: HourSlot[]
  /** Gets the scroll offset, on the UI thread. */
  animatedValue: SharedValue<number>
  columnWidth: number
}

/** All days hour by hour, to be scrolled between two axes that stand still. */
export function WeatherForecastHourly({
  forecasts,
  hourlyForecasts,
  animatedValue,
  columnWidth,
}: WeatherForecastHourlyProps) {
  // The handler is a worklet and writes to a shared value, so scrolling causes no React render.
  const onScroll = useAnimatedScrollHandler(event => {
    animatedValue.value = event.contentOffset.x
  })
  // The graph works out its range from the same hours with the same function, so the axis labels
  // fit the line. Temperatures from -3 to 12 give -15 to 15.
  const { min, max } = getMinAndMaxTemp(hourlyForecasts)

  return (
    <Block marginTop="xSmall" marginBottom="small">
      <Animated.ScrollView
        testID="hourly-graph"
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={onScroll}
      >
        <WeatherBlock paddingLeft={LEFT_AXIS_WIDTH} paddingRight={LEFT_AXIS_WIDTH + RIGHT_AXIS_WIDTH}>
          <Row marginBottom="xSmall">
            {forecasts.map((forecast, index) => (
              <WeatherForecastHourlyColumn
                // biome-ignore lint/suspicious/noArrayIndexKey: a slot is known by its place
                key={index}
                forecast={forecast}
                index={index}
                width={columnWidth}
              />
            ))}
          </Row>
          <WeatherGraph
            hours={hourlyForecasts}
            hourWidth={columnWidth / 3}
            width={columnWidth * forecasts.length}
            height={GRAPH_HEIGHT}
          >
            <PastHours columnWidth={columnWidth} />
          </WeatherGraph>
          <Row>
            {forecasts.map(({ hourFrom }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a slot is known by its place
              <TimeMark key={index} hour={hourFrom} width={columnWidth} />
            ))}
          </Row>
        </WeatherBlock>
      </Animated.ScrollView>
      <WeatherGraphLeftYAxis width={LEFT_AXIS_WIDTH} height={GRAPH_HEIGHT} minTemp={min} maxTemp={max} />
      <WeatherGraphRightYAxis width={RIGHT_AXIS_WIDTH} height={GRAPH_HEIGHT} />
    </Block>
  )
}

/**
 * An observer of its own, so that a change of the time renders this shade again and not the whole
 * graph.
 */
const PastHours = observer(function PastHours({ columnWidth }: { columnWidth: number }) {
  const { gray4 } = useThemeColors()
  const now = useGlobalContext().timeStore.referenceDateTimeAsMoment
  // At 10:30 and with columns of 36 the shade is 126 wide. It starts at the graph's left edge, so
  // the first day has to be today.
  const width = elapsedWidth(now.hour(), now.minute(), columnWidth)
  return <Rect width={width} height={GRAPH_HEIGHT} fill={gray4} opacity={0.15} />
})

/**
 * Repeats every three columns by index, not by time of day. With eight slots a day, the first
 * midnight gets 0.2 and the second, at index 8, gets 0.1.
 */
const shades = [0.2, 0, 0.1]

interface ColumnProps {
  forecast: ThreeHourSlot
  index: number
  width: number
}

const WeatherForecastHourlyColumn = memo(function WeatherForecastHourlyColumn({
  forecast,
  index,
  width,
}: ColumnProps) {
  const { gray3 } = useThemeColors()
  // The direction goes from degrees to a cardinal point to an icon name. The speed is rounded
  // down, so 12.9 reads 12.
  return (
    <Block width={width} alignItems="center">
      <WeatherBlock
        width={width}
        alignItems="center"
        paddingTop={4}
        marginBottom={6}
        backgroundColor={hexToRgba(gray3, shades[index % shades.length] ?? 0)}
      >
        <KavuIcon
          name={cardinalToIconName(degreeToCardinal(forecast.windDirDegree))}
          iconSize="xSmall"
          color="gray6"
        />
        <Block marginVertical="micro">
          <Body.std color="gray6">{String(Math.floor(forecast.windSpeed))}</Body.std>
        </Block>
      </WeatherBlock>
      <WeatherIcon code={forecast.code} hour={forecast.hourFrom} width={24} height={24} />
    </Block>
  )
})

/** A tick at the left edge of its column, with the time centred under it. */
const TimeMark = memo(function TimeMark({ hour, width }: { hour: number; width: number }) {
  const { gray2 } = useThemeColors()
  const time = `${twoDigits(hour)}:00`
  // Moving the box left by half its width puts its centre on the column's left edge: 18 for a
  // column of 36. The tick therefore meets the start of the hour it names.
  return (
    <WeatherBlock width={width} left={-width / 2} alignItems="center">
      <WeatherBlock width={0.5} height={4} marginBottom={4} backgroundColor={gray2} />
      <Body.tiny color="gray6" style={{ fontSize: 11, lineHeight: TIME_LABEL_HEIGHT }}>
        {time}
      </Body.tiny>
    </WeatherBlock>
  )
})
