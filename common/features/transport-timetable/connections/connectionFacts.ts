import { distance } from '@turf/distance'
import { CALENDAR_DATE_FORMAT } from 'common/base/dateTime/dateFormats'
import { momentTz } from 'common/base/dateTime/momentTz'
import {
  type PublicTransportConnection,
  type PublicTransportSection,
  type PublicTransportStation,
  PublicTransportTypeIconMap,
} from '../service/publicTransport'

export const getFristNonWalkingSection = (sections: PublicTransportSection[]) =>
  sections.find(section => !section.walking)

export const isWalkingConnection = ({ sections }: PublicTransportConnection) =>
  sections.every(section => section.walking)

/** It rides free shuttles and nothing else; a mere walk is not advertised as free. */
export const isFreeConnection = (connection: PublicTransportConnection) =>
  !isWalkingConnection(connection) &&
  connection.sections.every(({ walking, journey }) => walking || journey?.free)

export const getIconFromTransportSection = (section?: PublicTransportSection) =>
  section?.journey ? PublicTransportTypeIconMap[section.journey.type] : undefined

const pointOf = ({ longitude = 0, latitude = 0 }: PublicTransportStation) => [longitude, latitude]

/** Kilometres, in a straight line. */
export const getDistanceBetweenStations = (from: PublicTransportStation, to: PublicTransportStation) =>
  distance(pointOf(from), pointOf(to))

export const getTotalConnectionDistance = ({ sections }: PublicTransportConnection) =>
  sections.reduce(
    (sum, { departure, arrival }) => sum + getDistanceBetweenStations(departure.station, arrival.station),
    0,
  )

/** By the day of arrival. */
export function publicTransportConnectionsToSections(connections: PublicTransportConnection[]) {
  const days = new Map<string, PublicTransportConnection[]>()
  for (const connection of connections) {
    const day = momentTz(connection.arrival.time).format(CALENDAR_DATE_FORMAT)
    days.set(day, [...(days.get(day) ?? []), connection])
  }
  return [...days].map(([key, data]) => ({ key, data }))
}
