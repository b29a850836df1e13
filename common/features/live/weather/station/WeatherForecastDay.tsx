/*
 * Draws one row of the weekly list: weekday and date with an icon, the range of temperatures, and
 * the precipitation with its picture and unit. Which weather, kind of precipitation and rounding a
 * day gets is decided by the helpers in forecast, so the row and the station card show the same
 * icon and temperatures for a day.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { Block, BorderBottomContainer, Row } from 'common/components/layout'
import { WeatherIcon, WeatherImage } from 'common/components/Weather/WeatherIcon'
import { PRECIPITATION_PICTURE, SNOWFALL_PICTURE } from 'common/components/Weather/weatherPictures'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { memo } from 'react'
import { View } from 'react-native'
import {
  dailyPrecipitation,
  type ForecastDay,
  getBestWeatherIconCodeFromDay,
  RANGE_SIGN,
  wholeDegrees,
} from '../forecast'

interface WeatherForecastDayProps {
  weather: ForecastDay
  /**
   * Matters on dry days only: 'snow' shows 0 cm with the snow picture, any other value 0 mm with
   * the rain picture.
   */
  defaultPrecipType: string
}

/**
 * The list renders again once its height has been measured. The day objects are still the same
 * then, so memo spares the rows.
 */
export const WeatherForecastDay = memo(function WeatherForecastDay({
  weather,
  defaultPrecipType,
}: WeatherForecastDayProps) {
  const date = momentTz(weather.date)
  // Snow of 0.4 cm along with 3 mm reads 0.4 cm. Amounts below 10 keep one decimal, larger ones
  // are cut: 12.7 mm reads 12.
  const { isSnow, amount, unit } = dailyPrecipitation(weather, defaultPrecipType)
  // The set widths of the temperatures and the divider keep the figures of all rows under each
  // other.
  return (
    <BorderBottomContainer style={{ paddingVertical: 8 }}>
      <Row flex={1} alignItems="center" marginLeft="micro">
        <Block flex={1} marginLeft="micro">
          <Body.small fontWeight="lrg">{date.format('dddd')}</Body.small>
          <Body.small>{date.format('DD. MMM')}</Body.small>
        </Block>
        <WeatherIcon code={getBestWeatherIconCodeFromDay(weather)} width={32} height={32} />
      </Row>
      <Row>
        <Body.std maxFontSizeMultiplier={1.2} fontWeight="lrg" textAlign="right" style={{ minWidth: 36 }}>
          {wholeDegrees(weather.minTemp)}
        </Body.std>
        <Body.std maxFontSizeMultiplier={1.2} color="gray2" textAlign="center" style={{ width: 12 }}>
          {RANGE_SIGN}
        </Body.std>
        <Body.std maxFontSizeMultiplier={1.2} fontWeight="lrg" style={{ minWidth: 36 }}>
          {wholeDegrees(weather.maxTemp)}
        </Body.std>
      </Row>
      <Row flex={0.6} alignItems="center" marginLeft="xSmall">
        <View
          accessible
          role="img"
          aria-label={
            isSnow ? t('Weather graph - Snow legend', 'SNOW') : t('Weather graph - Rain legend', 'RAIN')
          }
        >
          <WeatherImage picture={isSnow ? SNOWFALL_PICTURE : PRECIPITATION_PICTURE} width={24} height={24} />
        </View>
        <Body.std maxFontSizeMultiplier={1.2} fontWeight="lrg" textAlign="right" style={{ flexGrow: 1 }}>
          {amount}
        </Body.std>
        <Body.tiny style={{ top: 1, marginLeft: 3 }}>{unit}</Body.tiny>
      </Row>
    </BorderBottomContainer>
  )
})
