/*
 * Draws the card of a station: a header, a row of day columns and, right below, the reduced hourly
 * graph. All horizontal measures come from one column width, a sixth of the available width, so
 * that icon, temperatures, separators and hours of a day stay in line. The card and its default
 * header react to a press with the same callback.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { formatAltitude } from 'common/base/numberFormat'
import { SmallLinkHeadline } from 'common/components/carousels/LinkHeadline'
import { Block, ContentContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { WeatherIcon } from 'common/components/Weather/WeatherIcon'
import { applyTheme } from 'common/theme/applyTheme'
import { isSmallScreen, isTablet } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { useThemeComponents, useThemeMaxContentWidth, useThemeSpaceSize } from 'common/theme/useTheme'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import {
  type DaysByDate,
  type ForecastDay,
  getBestWeatherIconCodeFromDay,
  RANGE_SIGN,
  wholeDegrees,
} from './forecast'
import { WeatherGraph } from './graphParts'

/**
 * The separators are listed by hand as 1 to 5 and have to follow when this number changes.
 */
const DAYS = 6
const GRAPH_HEIGHT = 48
const ICON_SIZE = isTablet ? 40 : 24

interface WeatherWidgetProps {
  location: string
  elevation?: number | null
  weather: DaysByDate
  onLinkPress: () => void
  last?: boolean
  /**
   * A finished element, not a component to be called. Only null or undefined brings back the
   * default headline.
   */
  RenderCustomHeader?: ReactNode
}

/** Six days of one station, each above its own hours. */
export function WeatherWidget({
  location,
  elevation,
  weather,
  onLinkPress,
  last,
  RenderCustomHeader,
}: WeatherWidgetProps) {
  const { widthOffset = 'none' } = useThemeComponents().weatherWidget
  const width = useThemeMaxContentWidth() - useThemeSpaceSize(widthOffset)
  // A width of 360 gives columns of 60 and hours of 2.5, with separators at 60, 120, 180, 240 and
  // 300. The graph places hours by their index, so each day needs its 24 entries to stay under its
  // own column.
  const columnWidth = width / DAYS
  // Date strings as keys keep their order of insertion, so these are the first six days as the
  // forecast lists them. With fewer days the columns keep their width and the right side stays
  // empty.
  const days = Object.values(weather).slice(0, DAYS)

  return (
    <Frame last={last}>
      {/* No button itself, since its header holds one. */}
      <Touchable
        inDrawer
        accessibilityRole="none"
        accessible={false}
        activeOpacity={0.7}
        onPress={onLinkPress}
      >
        {RenderCustomHeader ?? (
          <Block marginBottom="small">
            <SmallLinkHeadline
              headline={location}
              subHeadline={elevation ? formatAltitude(elevation) : undefined}
              showCaret
              onPress={onLinkPress}
            />
          </Block>
        )}
        <Row>
          {days.map(day => (
            <Day key={day.date} day={day} width={columnWidth} />
          ))}
        </Row>
        <View>
          {[1, 2, 3, 4, 5].map(day => (
            <DaySeparator key={day} style={{ left: day * columnWidth }} />
          ))}
          <WeatherGraph
            hours={days.flatMap(day => day.hourForecasts)}
            hourWidth={columnWidth / 24}
            width={width}
            height={GRAPH_HEIGHT}
            reduced
          />
          <FreezingLabel color="primary">{wholeDegrees(0)}</FreezingLabel>
        </View>
      </Touchable>
    </Frame>
  )
}

/**
 * Both temperatures are rounded down, also below zero: 7.9 reads 7° and -10.2 reads -11°.
 */
function Day({ day, width }: { day: ForecastDay; width: number }) {
  const { tempText, dividerText } = useThemeComponents().weatherWidget
  // Two figures such as -20° and -11° must fit into a sixth of the width.
  const size = isTablet ? undefined : { fontSize: isSmallScreen ? 10 : tempText.fontSize }
  return (
    <Block width={width} alignItems="center" marginBottom="tiny">
      <Body.std color="gray4">{momentTz(day.date).format('dd')}</Body.std>
      <Block marginVertical="micro">
        <WeatherIcon code={getBestWeatherIconCodeFromDay(day)} width={ICON_SIZE} height={ICON_SIZE} />
      </Block>
      <Row>
        <Body.small color="gray4" style={size}>
          {wholeDegrees(day.minTemp)}
        </Body.small>
        <Body.tiny color="gray3" style={{ ...dividerText, lineHeight: 10, marginRight: 1 }}>
          {RANGE_SIGN}
        </Body.tiny>
        <Body.small fontWeight="semi" style={size}>
          {wholeDegrees(day.maxTemp)}
        </Body.small>
      </Row>
    </Block>
  )
}

const Frame = styled(ContentContainer)<{ last?: boolean }>(({ theme, last }) => {
  // The bottom margin is taken out of the theme's props, so that the last card can drop it while
  // the rest of the look passes through unchanged.
  const { marginBottom, ...look } = theme.components.weatherWidget.containerProps
  return applyTheme({ ...look, marginBottom: last ? 'none' : marginBottom })
})

/**
 * Stands on the bottom of the graph and is 14 taller than its 48, so the line reaches up into the
 * row of days.
 */
const DaySeparator = styled(View)(
  { position: 'absolute', bottom: 0, height: 62 },
  applyTheme({ borderLeftWidth: 'std', borderLeftColor: 'gray2' }),
)

/**
 * Its lower edge is at 24, half the graph's height, where the dashed zero line runs.
 */
const FreezingLabel = styled(Body.tiny)({ position: 'absolute', left: 2, bottom: GRAPH_HEIGHT / 2 })
