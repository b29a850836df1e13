/*
 * Answers three kinds of timetable requests from the data in network.ts: stations, the departures
 * at one station, and connections between two. The last part of the path picks a function from
 * `answers`, which reads the query and returns a plain object for the JSON. Times are handled as
 * milliseconds and become text and seconds in `stopAnswer`, which boards, connections and the
 * stops of a journey share. Delays are worked out from the departure and the clock and are not
 * stored. Stations are compared by identity, so they must be the objects of `stations`, not
 * copies.
 */
import { localNow, localTime } from '../localTime'
import type { Service } from '../Service'
import { findConnections, type Leg, metresToStation, nextDeparture } from './findConnections'
import { type Line, lines, type Station, stations } from './network'

/**
 * In milliseconds, the unit of the times in this module.
 */
const MINUTE = 60_000
/** In minutes. */
const LATE = 3

const answers: Record<string, (params: URLSearchParams) => object> = {
  locations: params => ({ stations: findStations(params).map(stationAnswer) }),
  stationboard: stationBoard,
  connections: params => {
    // An unknown station leaves its side undefined. The answer then has no connections but is
    // still a normal one, as it is when both ends are the same.
    const [from, to] = [stationFor(params.get('from')), stationFor(params.get('to'))]
    const limit = Number(params.get('limit') ?? 4)
    // Pages are cut from one longer search: page 1 with a limit of 2 finds the first 4 connections
    // and drops 2. Later pages thus repeat the work of the earlier ones.
    const skipped = Number(params.get('page') ?? 0) * limit
    // Without a date and time the trimmed text is empty, which `timeOf` treats as missing.
    const after = timeOf(`${params.get('date') ?? ''} ${params.get('time') ?? ''}`.trim())
    const connections = from && to && from !== to ? findConnections(from, to, after, skipped + limit) : []
    return { connections: connections.slice(skipped).map(connectionAnswer), from, to }
  },
}

/** The public timetable, over the destination's trains and buses. */
export const timetableService: Service = {
  async describe(request) {
    const { pathname, searchParams } = new URL(request.url)
    return {
      operation: pathname.split('/')[3] ?? 'timetable',
      variables: Object.fromEntries(searchParams),
    }
  },
  answer(request) {
    const { pathname, searchParams } = new URL(request.url)
    // /timetable/v1/locations splits into an empty piece, timetable, v1 and locations.
    const [, , version, operation] = pathname.split('/')
    // `hasOwn` keeps names that every object inherits, such as toString, from passing for an
    // operation.
    const answer = operation && Object.hasOwn(answers, operation) ? answers[operation] : undefined
    if (version !== 'v1' || !answer) return new Response('Not found', { status: 404 })
    return Response.json(answer(searchParams))
  },
}

function timeOf(text: string | null) {
  const time = localTime(text || undefined)
  // Text that is no valid time counts as now instead of failing the request.
  return (time.isValid() ? time : localNow()).valueOf()
}

const stationFor = (idOrName: string | null) =>
  stations.find(({ id, name }) => id === idOrName || name === idOrName)

/** By name or, with a position, the nearest first. */
function findStations(params: URLSearchParams) {
  const query = params.get('query')
  if (query) {
    // NFD splits ü into u and a combining mark, and the marks are then dropped, so that ardu finds
    // Ardüna.
    const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()
    return stations
      .filter(({ name }) => plain(name).includes(plain(query)))
      .sort((a, b) => plain(a.name).indexOf(plain(query)) - plain(b.name).indexOf(plain(query)))
  }
  const position = { latitude: Number(params.get('x')), longitude: Number(params.get('y')) }
  return stations
    .map(station => ({ ...station, distance: metresToStation(position, station) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, 10)
}

function stationBoard(params: URLSearchParams) {
  const station = stationFor(params.get('id')) ?? stationFor(params.get('station'))
  const after = timeOf(params.get('datetime'))
  const limit = Number(params.get('limit') ?? 10)
  const departures = lines.flatMap(line => {
    const stop = line.stops.find(stop => stop.station === station)
    // Nobody gets on at a line's last stop. The way back is a line of its own, so departures from
    // there still show up.
    if (!station || !stop || stop === line.stops.at(-1)) return []
    const times: number[] = []
    // A late one has yet to come.
    let time = nextDeparture(line, stop.minutes, after - LATE * MINUTE)
    // One line alone may fill the board, so each collects up to `limit` before all are merged and
    // cut. A limit that is not a number ends the loop at once and gives an empty board.
    while (times.length < limit) {
      // Asked at 12:03, a 12:01 that runs 3 minutes late is kept, as it leaves at 12:04.
      if (time + delayOf(time) * MINUTE >= after) times.push(time)
      // One millisecond on, so that the same departure is not found again.
      time = nextDeparture(line, stop.minutes, time + 1)
    }
    return times.map(departure => ({
      stop: stopAnswer(station, { departure, line }),
      ...journeyAnswer(line, station, departure),
    }))
  })
  return {
    station: station && stationAnswer(station),
    stationboard: departures
      .sort((a, b) => Number(a.stop.departureTimestamp) - Number(b.stop.departureTimestamp))
      .slice(0, limit),
  }
}

function connectionAnswer(legs: Leg[]) {
  // A leg without a line is a walk: it has a duration in seconds and no journey.
  const sections = legs.map(({ from, to, departure, arrival, line }) => ({
    journey: line ? journeyAnswer(line, from, departure) : null,
    walk: line ? null : { duration: (arrival - departure) / 1000 },
    departure: stopAnswer(from, { departure, line }),
    arrival: stopAnswer(to, { arrival, line }),
  }))
  return {
    from: sections[0]?.departure,
    to: sections.at(-1)?.arrival,
    transfers: legs.filter(leg => leg.line).length - 1,
    sections,
  }
}

/** With the stops that follow the one where the guest gets on. */
function journeyAnswer(line: Line, from: Station, departure: number) {
  const { category, number, operator, stops } = line
  // The boarding stop is split off because the minutes of the others are counted from it. `from`
  // has to be a stop of this line.
  const [boarding, ...following] = stops.slice(stops.findIndex(({ station }) => station === from))
  // Boarding bus 2 at Arvetta (minute 8) at 14:40 puts Selvarun (minute 36) 28 minutes later, at
  // 15:08.
  const passList = following.map(({ station, minutes }) =>
    stopAnswer(station, { arrival: departure + (minutes - (boarding?.minutes ?? 0)) * MINUTE, line }),
  )
  // `to` is where the line ends, which may lie beyond the stop where the guest gets off.
  return { category, number, operator, to: stops.at(-1)?.station.name, passList }
}

function stopAnswer(
  station: Station,
  { departure, arrival, line }: { departure?: number; arrival?: number; line?: Line },
) {
  // Whichever of the two times is not given becomes null. A delay of 0 means on time, while null
  // means that there is no departure or no line. Trains use platform 1 at their first stop and 2
  // elsewhere; buses and walks have none.
  return {
    station: stationAnswer(station),
    departure: departure ? isoTime(departure) : null,
    departureTimestamp: departure ? departure / 1000 : null,
    arrival: arrival ? isoTime(arrival) : null,
    arrivalTimestamp: arrival ? arrival / 1000 : null,
    delay: departure && line ? delayOf(departure) : null,
    platform: line?.category === 'R' ? (station === line.stops[0]?.station ? '1' : '2') : null,
  }
}

/**
 * ZZ writes the offset without a colon, as in +0100.
 */
const isoTime = (time: number) => localTime(time).format('YYYY-MM-DDTHH:mm:ssZZ')

/** Some services that leave soon run late, always the same ones, so that a refresh does not change them. */
function delayOf(departure: number) {
  // Negative once the planned time has passed, so a late service stays late and remains on the
  // board until it has left.
  const minutesAhead = (departure - localNow().valueOf()) / MINUTE
  const minute = localTime(departure).minute()
  // The minute of the hour decides: 13 leaves 1 when divided by 4 and is late, 40 leaves 0 and is
  // on time.
  return minutesAhead < 30 && minute % 4 === 1 ? LATE : 0
}

/**
 * `rest` holds the distance when the station comes from a search by position, and is empty
 * otherwise.
 */
function stationAnswer({ id, name, latitude, longitude, ...rest }: Station & { distance?: number }) {
  return { id, name, coordinate: { type: 'WGS84', x: latitude, y: longitude }, ...rest }
}
