import { AvalancheIcon } from 'common/components/AvalancheRisk/AvalancheIcon'
import { AvalancheLevelTag } from 'common/components/AvalancheRisk/AvalancheLevelTag'
import {
  avalancheLevels,
  avalancheLevelToDescription,
  avalancheLevelToText,
} from 'common/components/AvalancheRisk/avalancheLevels'
import { Block, ContentContainer, Row, SmallContentDivider } from 'common/components/layout'
import { Body, Title } from 'common/theme/typography'
import { t } from 'i18next'
import { Fragment } from 'react'

export function AvalancheRiskLevelExplanation() {
  return (
    <ContentContainer marginBottom="std">
      <Block marginBottom="semi">
        <Title.std>
          {t('Avalanche levels explained - title text', 'Avalanche danger levels explained')}
        </Title.std>
      </Block>
      {avalancheLevels.map(level => (
        <Fragment key={level}>
          {level > 0 && <SmallContentDivider />}
          <Row alignItems="center" marginBottom="tiny">
            <Block width={38} marginRight="std">
              <AvalancheIcon level={level} size={34} />
            </Block>
            <AvalancheLevelTag level={level}>
              <Title.small>{avalancheLevelToText(level)}</Title.small>
            </AvalancheLevelTag>
          </Row>
          <Body.std>{avalancheLevelToDescription(level)}</Body.std>
        </Fragment>
      ))}
    </ContentContainer>
  )
}
