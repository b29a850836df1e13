/*
 * Draws one departure of a station board, with the line, direction and time on the left and a
 * countdown on the right. The minutes left, the fading of a past departure and the weekday are all
 * worked out against nowTimestamp, so the caller moves the row on by passing a new one. The
 * countdown includes the delay, whereas the printed time stays the scheduled one, with the delay
 * beside it.
 */
import { dayOf } from 'common/base/dateTime/appDate'
import { getTimeStringFromDate } from 'common/base/dateTime/dateLabels'
import { momentTz } from 'common/base/dateTime/momentTz'
import {
  Block,
  BorderBottomContainer,
  CenteredContainer,
  CoverContainer,
  Row,
} from 'common/components/layout'
import { TouchableRow } from 'common/components/touchables'
import { applyTheme } from 'common/theme/applyTheme'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body, Title } from 'common/theme/typography'
import { useThemeColors } from 'common/theme/useTheme'
import { t } from 'i18next'
import { delayText } from '../connections/connectionParts'
import { expectedTime, getWeekday } from '../departureTime/departureTime'
import { type PublicTransportStationBoardItem, PublicTransportTypeIconMap } from '../service/publicTransport'

/**
 * In minutes. At exactly 60 the row still counts down; from 61 on it shows the clock time.
 */
const LONGEST_COUNTDOWN = 60

const Badge = styled(CenteredContainer)(
  { minHeight: 20, minWidth: 26 },
  applyTheme({ borderRadius: 'std', paddingHorizontal: 'micro', marginHorizontal: 'tiny' }),
)
/**
 * Lies over the whole of a past row, and without pointer events it lets presses through to the row
 * beneath.
 */
const Veil = styled(CoverContainer)(
  { height: '100%', opacity: 0.1, pointerEvents: 'none' },
  applyTheme({ backgroundColor: 'gray4' }),
)

export function PublicTransportStationBoardRow({
  nowTimestamp,
  onPress,
  ...item
}: PublicTransportStationBoardItem & { nowTimestamp: string; onPress?: () => void }) {
  // These stand in for the colours of a line that has none. Such a line carries empty strings,
  // which is why || is used below and not ??.
  const { gray2, primary } = useThemeColors()
  // Moment's diff cuts towards zero. A departure at 14:00:30 that is 10 minutes late gives 8 when
  // it is 14:02. Less than a minute either side gives 0, so a row counts as past only after a full
  // minute.
  const minutes = expectedTime({ time: item.departure, delay: item.delay }).diff(nowTimestamp, 'minutes')
  const departureTime = getTimeStringFromDate(item.departure)
  const isPast = minutes < 0
  // Decided by the scheduled day, without the delay. On another day the weekday is added, as a
  // bare 14:00 would be read as today's.
  const isToday = dayOf(item.departure) === dayOf(nowTimestamp)

  return (
    <BorderBottomContainer>
      <TouchableRow flex={1} onPress={onPress}>
        <Row
          flex={1}
          alignItems="center"
          paddingHorizontal="small"
          paddingVertical="xSmall"
          style={{ opacity: isPast ? 0.4 : 1 }}
        >
          <Block flex={1}>
            <Row alignItems="center" marginBottom="tiny">
              <KavuIcon name={PublicTransportTypeIconMap[item.transportType]} iconSize="xSmall" />
              <Badge style={{ backgroundColor: item.routeColor || gray2 }}>
                <Body.small fontWeight="semi" style={{ color: item.routeTextColor || primary }}>
                  {item.routeNumber}
                </Body.small>
              </Badge>
              <Body.std color="titleTextColor" numberOfLines={1} style={{ flex: 1 }}>
                {item.direction}
              </Body.std>
            </Row>
            <Body.small color="gray4">
              {isToday
                ? t('Public transport - departure time for a service', 'Departs at {{departureTime}}', {
                    departureTime,
                  })
                : t('Public transport - departure on another day', 'Departs {{day}} at {{departureTime}}', {
                    day: getWeekday(momentTz(item.departure)),
                    departureTime,
                  })}
              <Body.small color="red2">{delayText(item.delay).trimEnd()}</Body.small>
              {item.free && ' · '}
              {item.free && (
                <Body.small color="green1">{t('Public transport - Free shuttle', 'Free shuttle')}</Body.small>
              )}
            </Body.small>
          </Block>
          <CenteredContainer style={{ minWidth: 56 }}>
            <Countdown minutes={minutes} departureTime={departureTime} />
          </CenteredContainer>
        </Row>
      </TouchableRow>
      {isPast && <Veil />}
    </BorderBottomContainer>
  )
}

function Countdown({ minutes, departureTime }: { minutes: number; departureTime: string }) {
  if (minutes === 0) return <Title.small>{t('Public transport - Shuttle arriving now', 'Now')}</Title.small>
  // This is the scheduled time, so a late departure shows its delay only in the line on the left.
  if (minutes > LONGEST_COUNTDOWN) return <Title.small>{departureTime}</Title.small>
  // What is left is 1 to 60 minutes ahead, or any number of minutes past: -90 reads as 90 min ago.
  return (
    <>
      <Title.std>{Math.abs(minutes)}</Title.std>
      <Body.small color="gray4">
        {minutes < 0
          ? t('Abbreviation for the phrase minutes ago', 'min ago')
          : t('Abbreviation for the word minutes', 'min')}
      </Body.small>
    </>
  )
}
