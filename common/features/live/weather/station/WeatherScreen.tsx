/*
 * Puts together the screen of one station: the present weather if there is any, the weekly list
 * and the hourly graph. The list and the graph are tied by one shared value created here. The
 * graph writes its scroll offset into it, and the list reads it to move a marker down its rows,
 * all without rendering. Both get the same days in the same order, which the marker relies on.
 */
import type { ContentLiveWeatherNowFragment } from 'common/backend/operations.generated'
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ContentContainer } from 'common/components/layout'
import { StandardContentScreen } from 'common/components/StandardContentScreen/StandardContentScreen'
import { type ScrollEffect, valueAt } from 'common/components/scrollEffects'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { t } from 'i18next'
import { useState } from 'react'
import { View } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import type { DaysByDate, ForecastDay } from '../forecast'
import { cardinalToIconName } from '../wind'
import { CurrentWeather } from './CurrentWeather'
import { WeatherForecastDay } from './WeatherForecastDay'
import { WeatherForecastHourly } from './WeatherForecastHourly'

/** Three hours in the hourly graph. */
const COLUMN_WIDTH = 36

interface WeatherScreenProps {
  stationName: string
  /**
   * Not used here: with the subcategory it reaches StandardContentScreen through the rest props.
   */
  category: string
  subcategory: string
  weather: DaysByDate
  /**
   * Without it the section on the present weather is left out, and the forecasts are shown alone.
   */
  liveWeather?: ContentLiveWeatherNowFragment['locations'][number] & { updatedAt: string }
  defaultPrecipType: string
}

export function WeatherScreen({
  stationName,
  weather,
  liveWeather,
  defaultPrecipType,
  ...frame
}: WeatherScreenProps) {
  const scrollX = useSharedValue(0)
  const days = Object.values(weather)
  // The order of the days carries over to the slots, and each slot takes one column: five days of
  // eight slots make a graph 1440 wide.
  const slots = days.flatMap(day => day.threeHourForecasts)
  return (
    <StandardContentScreen {...frame} title={stationName} noGutter noContentPadding delayRender>
      {liveWeather && (
        <CurrentWeather
          code={liveWeather.code}
          temp={liveWeather.tempCelsius}
          wind={Math.floor(liveWeather.windSpeedMax)}
          windDir={cardinalToIconName(liveWeather.windDirection)}
          updatedAt={liveWeather.updatedAt}
        />
      )}
      <WeeklyForecast
        days={days}
        defaultPrecipType={defaultPrecipType}
        scrollX={scrollX}
        graphWidth={COLUMN_WIDTH * slots.length}
      />
      <WeatherForecastHourly
        forecasts={slots}
        hourlyForecasts={days.flatMap(day => day.hourForecasts)}
        animatedValue={scrollX}
        columnWidth={COLUMN_WIDTH}
      />
    </StandardContentScreen>
  )
}

interface WeeklyForecastProps {
  days: ForecastDay[]
  defaultPrecipType: string
  scrollX: SharedValue<number>
  /**
   * Width of all columns without the padding beside them, thus the offset at which the last hour
   * has passed the left edge.
   */
  graphWidth: number
}

/** A marker stands beside the day whose hours are at the left edge of the graph. */
function WeeklyForecast({ days, defaultPrecipType, scrollX, graphWidth }: WeeklyForecastProps) {
  // The 308 only serves until the first layout. After that the measured height counts, also when
  // rows grow with the font size.
  const [weatherForecastHeight, setHeight] = useState(308)
  // Ties the graph's start to a shift of -6 and its end to the full height of the list, so the
  // marker travels down as the hours pass to the left.
  const shift: ScrollEffect = { offsets: [0, graphWidth], values: [-6, weatherForecastHeight] }
  const markerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: valueAt(scrollX.value, shift) }] }))
  return (
    <ContentContainer paddingTop="micro" paddingBottom="xSmall">
      <SectionHeadline headline={t('Weather screen - Weekly forecast headline', 'Weekly forecast')} />
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {days.map(day => (
          <WeatherForecastDay key={day.date} weather={day} defaultPrecipType={defaultPrecipType} />
        ))}
        <DayMarker testID="day-marker" style={markerStyle} />
      </View>
    </ContentContainer>
  )
}

/**
 * Being absolute, it adds nothing to the height that is measured around it. At the start, its top
 * of 9 and the shift of -6 put it 3 below the list's upper edge.
 */
const DayMarker = styled(Animated.View)(
  { position: 'absolute', top: 9, left: -2, width: 2, height: 44 },
  applyTheme({ backgroundColor: 'weatherColor' }),
)
