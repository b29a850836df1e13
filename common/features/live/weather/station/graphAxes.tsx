import { WeatherImage } from 'common/components/Weather/WeatherIcon'
import { FREEZING_LEVEL_PICTURE } from 'common/components/Weather/weatherPictures'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import type { ThemeColor } from 'common/theme/Theme'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { memo } from 'react'
import { View } from 'react-native'
import Svg from 'react-native-svg'
import { WeatherBlock, WeatherLegendText, WeatherPrecipGraphBar } from '../graphParts'
import { PRECIPITATION_SCALE } from '../graphScales'
import { WIND_UNIT } from '../wind'

export const TIME_LABEL_HEIGHT = 13
/** From the lower edge of the strip up to where the axes begin, a little under the graph's lowest line. */
const AXIS_BOTTOM = 18

interface AxisProps {
  width: number
  /** Of the graph; the axis also covers what stands above and below it. */
  height: number
}

export function WeatherGraphLeftYAxis({
  width,
  height,
  minTemp,
  maxTemp,
}: AxisProps & { minTemp: number; maxTemp: number }) {
  return (
    // It ends above the times, of which the first reaches out under it.
    <Axis
      style={{ left: 0, width, bottom: TIME_LABEL_HEIGHT, paddingBottom: AXIS_BOTTOM - TIME_LABEL_HEIGHT }}
    >
      <WeatherBlock position="absolute" top={6} right={6} alignItems="center" gap={4}>
        <KavuIcon name="wind" iconSize="xSmall" color="gray6" />
        <WeatherLegendText color="gray6">{WIND_UNIT}</WeatherLegendText>
      </WeatherBlock>
      {[4, 3, 2, 1, 0].map(quarter => {
        const temperature = minTemp + (quarter * (maxTemp - minTemp)) / 4
        const label = `${Math.floor(temperature)}°C`
        return (
          <WeatherBlock
            key={quarter}
            height={height / 4}
            paddingRight={2}
            alignItems="flex-end"
            justifyContent="flex-end"
          >
            {temperature === 0 ? (
              <WeatherImage picture={FREEZING_LEVEL_PICTURE} width={22} height={22} top={10} />
            ) : (
              <Body.tiny maxFontSizeMultiplier={1} color="gray6" style={{ top: 3 }}>
                {label}
              </Body.tiny>
            )}
          </WeatherBlock>
        )
      })}
    </Axis>
  )
}

const SCALE_BAR = 8
const fullSnow = { snowFallInCm: PRECIPITATION_SCALE, precipInMm: 0 }
const fullRain = { snowFallInCm: 0, precipInMm: PRECIPITATION_SCALE }

export const WeatherGraphRightYAxis = memo(function WeatherGraphRightYAxis({ width, height }: AxisProps) {
  return (
    <Axis style={{ right: 0, width, bottom: 0, paddingBottom: AXIS_BOTTOM + 3 }}>
      <WeatherBlock marginBottom={4}>
        <Legend name={t('Weather graph - Snow legend', 'SNOW')} unit="cm/h" color="snowColor" />
      </WeatherBlock>
      <WeatherBlock flexDirection="row">
        <Svg width={2 * SCALE_BAR} height={height}>
          <WeatherPrecipGraphBar forecast={fullSnow} x={0} width={SCALE_BAR} height={height} />
          <WeatherPrecipGraphBar forecast={fullRain} x={SCALE_BAR} width={SCALE_BAR} height={height} />
        </Svg>
        <WeatherBlock marginLeft={3} top={-4.5}>
          {['5', '4', '3', '2', '1'].map(amount => (
            <WeatherBlock key={amount} height={height / PRECIPITATION_SCALE}>
              <Body.tiny maxFontSizeMultiplier={1} color="gray6">
                {amount}
              </Body.tiny>
            </WeatherBlock>
          ))}
        </WeatherBlock>
      </WeatherBlock>
      <WeatherBlock position="absolute" left={0} bottom={-5}>
        <Legend name={t('Weather graph - Rain legend', 'RAIN')} unit="mm/h" color="weatherColor" />
      </WeatherBlock>
    </Axis>
  )
})

const Legend = ({ name, unit, color }: { name: string; unit: string; color: ThemeColor }) => (
  <WeatherBlock marginLeft={3}>
    <WeatherLegendText color={color} fontWeight="lrg">
      {name}
    </WeatherLegendText>
    <WeatherLegendText color={color} top={-2}>
      {unit}
    </WeatherLegendText>
  </WeatherBlock>
)

const Axis = styled(View)(
  { position: 'absolute', top: 0, justifyContent: 'flex-end', pointerEvents: 'none' },
  applyTheme({ backgroundColor: 'white' }),
)
