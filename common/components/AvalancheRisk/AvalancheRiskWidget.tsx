import { dayAndMonth } from 'common/base/dateTime/dateLabels'
import { momentTz } from 'common/base/dateTime/momentTz'
import { settings } from 'common/base/settings/settings'
import { Block, ContentContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { useGlobalContext } from 'common/core/contexts/featureContexts'
import { openWebsite } from 'common/core/navigation/outsideLinks'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { observer } from 'mobx-react-lite'
import { AvalancheIcon } from './AvalancheIcon'
import { AvalancheLevelTag } from './AvalancheLevelTag'
import { avalancheLevelToDescription, avalancheLevelToText } from './avalancheLevels'

// A long level moves under the headline rather than break its word.
const wrapping = { flexWrap: 'wrap', gap: 4 } as const

interface Props {
  level: number
  lastUpdated: string
}

export const AvalancheRiskWidget = observer(function AvalancheRiskWidget({ level, lastUpdated }: Props) {
  const { referenceDateTime } = useGlobalContext().timeStore
  const isOld = momentTz(referenceDateTime).diff(lastUpdated, 'days') > 0
  const label = avalancheLevelToText(level)
  const description = avalancheLevelToDescription(level)
  if (!label || !description) return null
  return (
    <ContentContainer>
      <Row alignItems="center" justifyContent="space-between" marginBottom="small" style={wrapping}>
        <Title.std>{t('Live - Avalanche risk - Headline text', 'Avalanche Risk')}</Title.std>
        <Row alignItems="center">
          <AvalancheLevelTag level={level} marginRight="xSmall">
            <Body.std color="black">{label}</Body.std>
          </AvalancheLevelTag>
          <AvalancheIcon level={level} size={30} />
        </Row>
      </Row>
      <Body.std>
        {isOld &&
          `${t(
            'Live - Avalanche risk - Old level',
            'This was the level on {{date}}. It may have changed since.',
            { date: momentTz(lastUpdated).format(dayAndMonth()) },
          )} `}
        {description}
      </Body.std>
      <Block marginTop="micro">
        <Body.std color="gray5">
          {t('Live - Avalanche risk - Last updated date', 'Last updated {{date}}', {
            date: momentTz(lastUpdated).format('DD.MM'),
          })}
        </Body.std>
      </Block>
      <BulletinLink />
    </ContentContainer>
  )
})

function BulletinLink() {
  const url = t('Live - Avalanche risk - Website URL', '{{pages}}/en/avalanche-bulletin', {
    pages: settings.addresses.pages,
  })
  const lead = `${t('Live - Avalanche risk - More information label', 'For more information')}: `
  return (
    <Block marginTop="tiny">
      <Touchable accessibilityRole="link" hitSlop={12} onPress={() => openWebsite(url)}>
        <Body.std color="gray5">
          {lead}
          <Body.std color="actionTextColor" style={{ textDecorationLine: 'underline' }}>
            {t('Live - Avalanche risk - Avalanche bulletin link', 'Avalanche bulletin')}
          </Body.std>
        </Body.std>
      </Touchable>
    </Block>
  )
}
