/*
 * Works out from a connection and its sections what the screens show about them: whether it is
 * walked or free, its icon, its distance and the day it belongs to. The functions keep no state
 * and leave their input unchanged.
 */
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

/**
 * An empty list of sections also passes, so such a connection counts as walked and therefore not
 * as free.
 */
export const isWalkingConnection = ({ sections }: PublicTransportConnection) =>
  sections.every(section => section.walking)

/** It rides free shuttles and nothing else; a mere walk is not advertised as free. */
export const isFreeConnection = (connection: PublicTransportConnection) =>
  !isWalkingConnection(connection) &&
  connection.sections.every(({ walking, journey }) => walking || journey?.free)

export const getIconFromTransportSection = (section?: PublicTransportSection) =>
  section?.journey ? PublicTransportTypeIconMap[section.journey.type] : undefined

/** Kilometres, in a straight line; undefined while the timetable does not say where both are. */
export function getDistanceBetweenStations(from: PublicTransportStation, to: PublicTransportStation) {
  // Turf takes the longitude first. The comparison is with undefined, since 0 is a valid
  // coordinate.
  const [start, end] = [from, to].map(({ longitude, latitude }) =>
    longitude === undefined || latitude === undefined ? undefined : [longitude, latitude],
  )
  return start && end && distance(start, end)
}

/**
 * A section of unknown length adds 0, so the sum can fall short of the real way and 0 may also
 * mean unknown.
 */
export const getTotalConnectionDistance = ({ sections }: PublicTransportConnection) =>
  sections.reduce(
    (sum, { departure, arrival }) =>
      sum + (getDistanceBetweenStations(departure.station, arrival.station) ?? 0),
    0,
  )

/** By the day of arrival. */
export function publicTransportConnectionsToSections(connections: PublicTransportConnection[]) {
  // A Map keeps the order of insertion: days stand in the order in which they first occur, and
  // connections keep theirs within a day.
  const days = new Map<string, PublicTransportConnection[]>()
  for (const connection of connections) {
    const day = momentTz(connection.arrival.time).format(CALENDAR_DATE_FORMAT)
    days.set(day, [...(days.get(day) ?? []), connection])
  }
  return [...days].map(([key, data]) => ({ key, data }))
}
