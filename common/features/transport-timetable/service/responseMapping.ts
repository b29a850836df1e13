/*
 * Turns the timetable's JSON into the app's types. Stations, connections and board rows all pass
 * through readEach, which reads them one by one and drops those that throw, while a missing list
 * fails the whole answer. Most missing texts become empty strings, but a stop without its time
 * cannot be read. Whether a journey is free, and which colours a board row has, comes from the
 * lines in the settings.
 */
import { momentTz } from 'common/base/dateTime/momentTz'
import { settings } from 'common/base/settings/settings'
import { getFristNonWalkingSection } from '../connections/connectionFacts'
import type {
  PublicTransportConnection,
  PublicTransportJourney,
  PublicTransportSection,
  PublicTransportStation,
  PublicTransportStationBoardItem,
  PublicTransportStop,
  PublicTransportType,
} from './publicTransport'

interface AnsweredStation {
  id?: string | null
  name?: string | null
  /** `x` is the latitude. */
  coordinate?: { x?: number | null; y?: number | null } | null
}

/**
 * One shape serves both ends of a ride. toStop reads the time of the end it is asked for, so the
 * other one may be null.
 */
interface AnsweredStop {
  station: AnsweredStation
  departure?: string | null
  arrival?: string | null
  platform?: string | null
  delay?: number | null
}

interface AnsweredJourney {
  category?: string | null
  number?: string | null
  operator?: string | null
  to?: string | null
  /** The stops that are still to come. */
  passList?: AnsweredStop[] | null
}

interface AnsweredSection {
  journey?: AnsweredJourney | null
  departure: AnsweredStop
  arrival: AnsweredStop
}

interface AnsweredConnection {
  from: AnsweredStop
  to: AnsweredStop
  sections?: AnsweredSection[]
}

/** An answer holds the one list that was asked for; that of a failure holds none. */
export interface TimetableAnswer {
  stations?: AnsweredStation[]
  connections?: AnsweredConnection[]
  stationboard?: (AnsweredJourney & { stop: AnsweredStop })[]
}

/**
 * The names must stand in capitals, because toJourney compares them with the category in upper
 * case. A category found in no row becomes 'unknown'.
 */
const categoriesByType: [PublicTransportType, string[]][] = [
  ['bus', ['B', 'BN', 'BUS', 'EV', 'EXB', 'NFB']],
  ['tram', ['M', 'NFT', 'T', 'TRAM']],
  ['train', ['ARZ', 'EC', 'EXT', 'IC', 'ICE', 'IR', 'PE', 'R', 'RE', 'RJ', 'RJX', 'S', 'SN', 'TGV']],
]

export function mapStationBoardResponseToItems(answer: TimetableAnswer): PublicTransportStationBoardItem[] {
  return readEach(answer.stationboard, service => {
    const { station, time, delay } = toStop(service.stop, 'departure')
    const { type, number, to, free } = toJourney(service)
    // The row leads to the last stop still to come; without a passList, both the id and the name
    // of the arrival are empty.
    const lastStop = service.passList?.at(-1)?.station
    const line = knownLine(service)
    return {
      departure: time,
      delay,
      transportType: type,
      routeNumber: number,
      direction: to,
      free,
      routeColor: line?.color ?? '',
      routeTextColor: line?.textColor ?? '',
      departureId: station.id ?? '',
      departureName: station.name,
      arrivalId: lastStop?.id ?? '',
      arrivalName: lastStop?.name ?? '',
    }
  })
}

export const mapOpenTransportStationsToPublicTransportStations = (stations?: AnsweredStation[]) =>
  readEach(stations, toStation)

export function mapOpenTransportConnectionsToPublicTransportConnections(
  connections?: AnsweredConnection[],
): PublicTransportConnection[] {
  return readEach(connections, connection => {
    // One unreadable section throws and so drops its whole connection, which would otherwise be
    // shown with a gap.
    const sections = listOf(connection.sections).map(toSection)
    const departure = toStop(connection.from, 'departure')
    // toStop gives 0 where no delay is known, so it takes || and not ?? to move on to the first
    // ridden section. With 5 minutes there, a start at 14:10 keeps its time and gets a delay of 5.
    return {
      id: sections.map(sectionId).join('|'),
      // Who walks to a late train may leave as much later.
      departure: {
        ...departure,
        delay: departure.delay || getFristNonWalkingSection(sections)?.departure.delay,
      },
      arrival: toStop(connection.to, 'arrival'),
      sections,
    }
  })
}

/** The service reports a failure in a body without the list, which must not pass for "nothing found". */
function listOf<Entry>(list?: Entry[]) {
  // An empty list passes, as the honest answer that nothing was found.
  if (!Array.isArray(list)) throw new Error('The answer of the timetable lacks its list')
  return list
}

/** An entry that cannot be read costs itself alone; where none can, nothing was found out. */
function readEach<Answered, Entry>(list: Answered[] | undefined, read: (answered: Answered) => Entry) {
  const entries: Entry[] = []
  let failure: unknown
  // listOf runs outside the try, so a missing list goes straight to the caller and is not taken
  // for one bad entry.
  for (const answered of listOf(list)) {
    try {
      entries.push(read(answered))
    } catch (error) {
      failure = error
    }
  }
  // Two bad entries and a good one give one entry; a single bad one throws its error; an empty
  // list has no failure and gives an empty result.
  if (failure && entries.length === 0) throw failure
  return entries
}

const toStation = ({ id, name, coordinate }: AnsweredStation): PublicTransportStation => ({
  id: id ?? '',
  name: name ?? '',
  latitude: coordinate?.x ?? undefined,
  longitude: coordinate?.y ?? undefined,
})

function toStop(stop: AnsweredStop, end: 'departure' | 'arrival'): PublicTransportStop {
  // Moment takes undefined for the present time but null for an invalid date. Without the null, a
  // missing time would pass the check below as now.
  const time = momentTz(stop[end] ?? null)
  if (!time.isValid()) throw new Error(`A stop of the timetable lacks its ${end}`)
  return {
    station: toStation(stop.station),
    time: time.format(),
    platform: stop.platform ?? '',
    delay: stop.delay ?? 0,
  }
}

const toSection = ({ journey, departure, arrival }: AnsweredSection): PublicTransportSection => ({
  walking: !journey,
  journey: journey ? toJourney(journey) : null,
  departure: toStop(departure, 'departure'),
  arrival: toStop(arrival, 'arrival'),
})

/**
 * Looks like "2024-03-05T14:10:00+01:00 1 B9" for a ride and ends in "walk" otherwise. Joined over
 * all sections, it tells apart connections that begin alike.
 */
const sectionId = ({ departure, journey }: PublicTransportSection) =>
  [departure.time, departure.station.id, journey ? journey.category + journey.number : 'walk'].join(' ')

function toJourney(journey: AnsweredJourney): PublicTransportJourney {
  const category = journey.category ?? ''
  return {
    category,
    number: journey.number ?? '',
    to: journey.to ?? '',
    type: categoriesByType.find(([, names]) => names.includes(category.toUpperCase()))?.[0] ?? 'unknown',
    free: knownLine(journey)?.free ?? false,
  }
}

/**
 * Operator and number must both match, since two operators may use the same number. Without a
 * match, or without a timetable in the settings, the result is undefined and the callers fall back
 * to not free and no colours.
 */
const knownLine = ({ operator, number }: AnsweredJourney) =>
  settings.features.timetable?.lines.find(line => line.operator === operator && line.number === number)
