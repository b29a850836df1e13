/*
 * Holds the small texts and drawings from which connections are put together on screen. Text
 * helpers turn missing values into an empty string or null, so that callers can place them without
 * checking first. The larger parts take a whole connection and read its departure, arrival and
 * sections.
 */
import { dayOf } from 'common/base/dateTime/appDate'
import {
  convertTimeToCustomFormat,
  getFormattedDurationString,
  getTimeStringFromDate,
} from 'common/base/dateTime/dateLabels'
import { Row } from 'common/components/layout'
import { formatDistance } from 'common/components/Search/formatDistance'
import { applyTheme } from 'common/theme/applyTheme'
import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'
import { KavuIcon } from 'common/theme/KavuIcon'
import { styled } from 'common/theme/styled'
import { Body } from 'common/theme/typography'
import { t } from 'i18next'
import { View } from 'react-native'
import type { PublicTransportConnection, PublicTransportJourney } from '../service/publicTransport'

export const lineName = ({ category, number }: PublicTransportJourney) => `${category} ${number}`

/** A walk of unknown length is still one. */
export const walkText = (kilometres?: number) =>
  t('Tranport Timetable - Walking distance in meters', 'Walk {{distanceInMeters}}', {
    distanceInMeters: kilometres ? formatDistance(kilometres) : '',
  }).trim()

/**
 * Null for a missing or empty platform, which React renders as nothing.
 */
export const platformText = (platformNumber?: string) =>
  platformNumber
    ? t('Transport Timetable - Platform number', 'Platform {{platformNumber}}', { platformNumber })
    : null

/** Nothing for what is on time. */
export const delayText = (minutes?: number) => (minutes ? ` + ${minutes} ` : '')

const SpacedIcon = styled(KavuIcon)(applyTheme({ marginRight: 'micro' }))

/**
 * Accepts a missing name, as a section without a journey has no icon.
 */
export const Glyph = ({ name }: { name?: IconGlyphName }) =>
  name ? <SpacedIcon name={name} iconSize="xSmall" /> : null

const Stroke = styled(View)(applyTheme({ backgroundColor: 'gray2' }))

/** The way from a dot to a bar, across or down the room that is left. */
export function Track({ vertical }: { vertical?: boolean }) {
  // The middle stroke takes the room that the 10 point dot and the 2 point bar leave over. The
  // parent must therefore give the track a size along its direction, or the line shrinks to
  // nothing.
  return (
    <View style={{ flex: 1, alignItems: 'center', flexDirection: vertical ? 'column' : 'row' }}>
      <Stroke style={{ width: 10, height: 10, borderRadius: 5 }} />
      <Stroke style={vertical ? { flex: 1, width: 2 } : { flex: 1, height: 2 }} />
      <Stroke style={vertical ? { width: 10, height: 2 } : { width: 2, height: 10 }} />
    </View>
  )
}

interface ConnectionProps {
  connection: PublicTransportConnection
}

/**
 * A minimum and not a fixed width: plain times line up from row to row, while "Tue 23:00" can
 * still grow.
 */
const Time = styled(Body.semi)({ minWidth: 54 }, applyTheme({ fontWeight: 'lrg', color: 'titleTextColor' }))

/**
 * A train from 22:00 to 23:05 UTC in winter runs from 23:00 to 00:05 in Swiss time. The two days
 * differ, so the departure reads "Tue 23:00", and a delay of 5 adds " + 5 " in red. The arrival
 * stays a bare time.
 */
export function ConnectionTimes({ connection: { departure, arrival } }: ConnectionProps) {
  // Lists go by the day of arrival, so a journey over midnight has to name the evening before.
  const departurePattern = dayOf(departure.time) === dayOf(arrival.time) ? 'HH:mm' : 'ddd HH:mm'
  return (
    <Row alignItems="center" style={{ gap: 4 }}>
      <Time>
        {convertTimeToCustomFormat(departure.time, departurePattern)}
        <Body.std color="red2">{delayText(departure.delay)}</Body.std>
      </Time>
      <Track />
      <Time textAlign="right">{getTimeStringFromDate(arrival.time)}</Time>
    </Row>
  )
}

const Duration = styled(Body.std)({ minWidth: 50, textAlign: 'right' }, applyTheme({ marginLeft: 'xSmall' }))

/**
 * Changes are counted as sections less one, and walks are sections too: a walk followed by a ride
 * makes 1 transfer, and a single walk reads "Direct". The duration comes from the listed times, so
 * 22:00 to 23:05 stays 1 h 05 min even when the departure is 5 minutes late.
 */
export function TransfersAndDuration({ connection: { sections, departure, arrival } }: ConnectionProps) {
  return (
    <>
      <Body.std color="gray4">
        {sections.length === 1
          ? t('Transport transfer direct', 'Direct')
          : t('Transport transfer count', {
              count: sections.length - 1,
              defaultValue_plural: '{{count}} transfers',
              defaultValue: '{{count}} transfer',
            })}
      </Body.std>
      <Duration>{getFormattedDurationString(departure.time, arrival.time)}</Duration>
    </>
  )
}
