/*
 * The head of the weather widget shows a place with its altitude on the left and a button for more
 * on the right.
 */
import { formatAltitude } from 'common/base/numberFormat'
import { CTAButton } from 'common/components/buttons/CTAButton'
import { Block, Row } from 'common/components/layout'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'

interface TalveroWeatherWidgetHeaderProps {
  title: string
  /**
   * Null leaves the line out, whereas 0 is shown as an altitude.
   */
  elevation: number | null
  onPress: () => void
}

export function TalveroWeatherWidgetHeader({ title, elevation, onPress }: TalveroWeatherWidgetHeaderProps) {
  // The visible text is short, so the spoken label adds the title to tell which place is meant.
  const more = t('Talvero - Weather Widget Header - More button', 'MORE')
  return (
    <Row alignItems="center" marginBottom="small" marginHorizontal="tiny">
      <Block flex={1}>
        <Title.small>{title}</Title.small>
        {elevation !== null && <Body.tiny color="gray4">{formatAltitude(elevation)}</Body.tiny>}
      </Block>
      <Block>
        <CTAButton text={more} aria-label={`${more}: ${title}`} height={32} flexWrap onPress={onPress} />
      </Block>
    </Row>
  )
}
