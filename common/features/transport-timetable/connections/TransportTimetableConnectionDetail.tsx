import { convertTimeToCustomFormat, getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { BasicScrollViewScreen } from 'common/components/basicScreens/BasicScrollViewScreen'
import { Block, BorderBottomContainer, Row } from 'common/components/layout'
import { formatDistance } from 'common/components/Search/formatDistance'
import { applyTheme } from 'common/theme/applyTheme'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import type { PublicTransportConnection, PublicTransportSection } from '../service/publicTransport'
import { getDistanceBetweenStations, getIconFromTransportSection } from './connectionFacts'
import {
  ConnectionTimes,
  delayText,
  Glyph,
  lineName,
  platformText,
  Track,
  TransfersAndDuration,
  walkText,
} from './connectionParts'

export function TransportTimetableConnectionDetail({
  route,
}: {
  route: { params?: { connection?: PublicTransportConnection | string } }
}) {
  // A link can only bring a text.
  const given = route.params?.connection
  const connection = typeof given === 'object' && Array.isArray(given?.sections) ? given : undefined
  return (
    <BasicScrollViewScreen
      title={t('Transport Timetable - Connection detail headline', 'Connection')}
      renderBottom={() => connection && <TransportConnectionHeader connection={connection} />}
    >
      {connection?.sections.map((section, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the sections of a connection never change
        <TransportConnectionDetailRow key={index} section={section} />
      ))}
    </BasicScrollViewScreen>
  )
}

const Spread = styled(Block)({ justifyContent: 'space-between' })
const Strong = styled(Body.std)(applyTheme({ fontWeight: 'semi', color: 'titleTextColor' }))
const half = { flex: 1 }

function TransportConnectionHeader({ connection }: { connection: PublicTransportConnection }) {
  const { departure, arrival, sections } = connection
  return (
    <Spread padding="small" style={{ minHeight: 120 }}>
      <Row>
        <Strong style={half}>{departure.station.name}</Strong>
        <Body.std color="titleTextColor" textAlign="right" style={half}>
          {arrival.station.name}
        </Body.std>
      </Row>
      <ConnectionTimes connection={connection} />
      <Row alignItems="center">
        <Body.std color="gray4" maxFontSizeMultiplier={1.2} style={{ flex: 1 }}>
          {convertTimeToCustomFormat(departure.time, 'dd, DD.MM.YYYY')}
        </Body.std>
        <Glyph name={getIconFromTransportSection(sections[0])} />
        <TransfersAndDuration connection={connection} />
      </Row>
    </Spread>
  )
}

function TransportConnectionDetailRow({ section }: { section: PublicTransportSection }) {
  const { walking, journey, departure, arrival } = section
  const distance = getDistanceBetweenStations(departure.station, arrival.station)
  const isOnTheSpot =
    distance === undefined ? departure.station.id === arrival.station.id : formatDistance(distance) === '0m'
  // From one platform of a station to another.
  if (walking && isOnTheSpot) return null

  return (
    <BorderBottomContainer>
      <Row flex={1} paddingHorizontal="small" paddingVertical="std" style={{ minHeight: 154 }}>
        <Spread style={{ minWidth: 50 }}>
          <Block>
            <Strong>{getTimeStringFromDate(departure.time)}</Strong>
            <Body.std color="red2">{delayText(departure.delay).trim()}</Body.std>
          </Block>
          <Strong>{getTimeStringFromDate(arrival.time)}</Strong>
        </Spread>
        <Block width={30} paddingVertical="micro" paddingRight="tiny">
          <Track vertical />
        </Block>
        <Spread flex={1}>
          <Strong>{departure.station.name}</Strong>
          <Row alignItems="center">
            <Glyph name={walking ? 'hiking' : getIconFromTransportSection(section)} />
            <Body.std>{walking ? walkText(distance) : journey && lineName(journey)}</Body.std>
          </Row>
          <Strong>{arrival.station.name}</Strong>
        </Spread>
        <Spread alignItems="flex-end" marginLeft="tiny">
          <Body.std color="gray4">{platformText(departure.platform)}</Body.std>
          <Body.std color="gray4">{platformText(arrival.platform)}</Body.std>
        </Spread>
      </Row>
    </BorderBottomContainer>
  )
}
