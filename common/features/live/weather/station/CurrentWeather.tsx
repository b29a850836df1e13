/*
 * Shows the present weather of a station, with sky and temperature in the left half, wind in the
 * right half and the time of the update below. It only lays out what it is given: the caller has
 * already rounded the wind and turned its direction into an icon name.
 */
import { SectionHeadline } from 'common/components/carousels/SectionHeadline'
import { ContentContainer, Row } from 'common/components/layout'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { isSmallScreen } from 'common/theme/screenMetrics'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { LastUpdated } from '../../landing/LastUpdated'
import { CurrentWeatherIcon } from '../CurrentWeatherIcon'
import { degrees } from '../forecast'
import { WIND_UNIT } from '../wind'

interface CurrentWeatherProps {
  code: number
  /**
   * Tested for being a number and not for being truthy, so 0 is shown as 0° while null and
   * undefined leave the figure out. Decimals stay: 3.4 reads 3.4°.
   */
  temp?: number | null
  /** Whole kilometres an hour. */
  wind: number
  windDir: IconGlyphName
  updatedAt: string
}

export function CurrentWeather({ code, temp, wind, windDir, updatedAt }: CurrentWeatherProps) {
  return (
    <ContentContainer paddingTop="tiny" paddingBottom="semi">
      <SectionHeadline headline={t('Weather screen - Current weather headline', 'Current weather')} />
      <Row>
        <Row flex={1} alignItems="center">
          <CurrentWeatherIcon code={code} width={40} height={40} />
          {typeof temp === 'number' && <Figure maxFontSizeMultiplier={1}>{degrees(temp)}</Figure>}
        </Row>
        <Row flex={1} alignItems="center">
          <KavuIcon name={windDir} iconSize="lrg" color="primary" />
          <Row alignItems="baseline">
            <Figure maxFontSizeMultiplier={1}>{String(wind)}</Figure>
            <Body.std style={{ marginLeft: 4 }}>{WIND_UNIT}</Body.std>
          </Row>
        </Row>
      </Row>
      <LastUpdated at={updatedAt} />
    </ContentContainer>
  )
}

/**
 * The base is chosen once, when the module loads. Both uses cap the font multiplier at 1, so these
 * figures do not grow with the system's font size.
 */
const Figure = styled(isSmallScreen ? Title.semi : Title.xLrg)(
  applyTheme({ fontWeight: 'small', color: 'primary', marginLeft: 'tiny' }),
)
