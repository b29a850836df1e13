import { FilledContainer, Row } from 'common/components/layout'
import { Touchable } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { PublicTransportConnection } from '../service/publicTransport'
import {
  getFristNonWalkingSection,
  getIconFromTransportSection,
  getTotalConnectionDistance,
  isFreeConnection,
  isWalkingConnection,
} from './connectionFacts'
import {
  ConnectionTimes,
  Glyph,
  lineName,
  platformText,
  TransfersAndDuration,
  walkText,
} from './connectionParts'

interface RowProps {
  connection: PublicTransportConnection
  onPress: () => void
}

const GAP = '\u00A0\u00A0'

const Lines = styled(Touchable)(
  { minHeight: 100, justifyContent: 'space-between' },
  applyTheme({ paddingHorizontal: 'small', paddingVertical: 'xSmall' }),
)
const Ride = styled(Body.std)(applyTheme({ fontWeight: 'lrg', color: 'primary' }))

export function TransportConnectionRow({ connection, onPress }: RowProps) {
  return (
    <Lines onPress={onPress}>
      <Row alignItems="center">
        <FirstRide connection={connection} />
      </Row>
      <ConnectionTimes connection={connection} />
      <Row alignItems="flex-end">
        <FilledContainer>
          {isFreeConnection(connection) ? (
            <Body.std color="green1" fontWeight="semi">
              {t('Connection row - Shuttle price - free', 'Free')}
            </Body.std>
          ) : (
            <Body.std color="gray4">{platformText(connection.departure.platform)}</Body.std>
          )}
        </FilledContainer>
        <TransfersAndDuration connection={connection} />
      </Row>
    </Lines>
  )
}

function FirstRide({ connection }: Pick<RowProps, 'connection'>) {
  if (isWalkingConnection(connection)) {
    return (
      <>
        <Glyph name="hiking" />
        <Ride>{walkText(getTotalConnectionDistance(connection))}</Ride>
      </>
    )
  }
  const section = getFristNonWalkingSection(connection.sections)
  if (!section?.journey) return null
  return (
    <>
      {connection.sections[0]?.walking && <Glyph name="hiking" />}
      <Glyph name={getIconFromTransportSection(section)} />
      <Body.std numberOfLines={1} style={{ flex: 1 }}>
        <Ride>{lineName(section.journey) + GAP}</Ride>
        {t('Connection row - Transport direction', 'Direction {{transportDirection}}', {
          transportDirection: section.journey.to,
        })}
      </Body.std>
    </>
  )
}
