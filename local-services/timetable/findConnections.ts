import distance from '@turf/distance'
import { localTime } from '../localTime'
import { type Line, lines, type Station, stations } from './network'

const MINUTE = 60_000
/** In minutes. */
const DAY = 24 * 60
const METRES_PER_MINUTE = 70
const LONGEST_WALK = 1500
/** A walk can begin at any minute; the list offers it only now and then. */
const BETWEEN_WALKS = 20 * MINUTE

/** Times are in milliseconds. */
export interface Leg {
  from: Station
  to: Station
  departure: number
  arrival: number
  /** None for a walk. */
  line?: Line
}

export function metresToStation(from: Pick<Station, 'latitude' | 'longitude'>, to: Station) {
  const [start, end] = [from, to].map(({ longitude, latitude }) => [longitude, latitude]) as [
    number[],
    number[],
  ]
  return Math.round(distance(start, end, { units: 'meters' }))
}

/** When a line next leaves a stop that lies so many minutes after its start; trips of the day before may still be under way. */
export function nextDeparture({ first, last, every }: Line, minutes: number, after: number) {
  const now = localTime(after)
  // By the clock, since two days of the year are an hour shorter or longer.
  const minuteOfDay = (after / MINUTE + now.utcOffset()) % DAY
  for (const day of [-1, 0, 1]) {
    const earliestStart = minuteOfDay - day * DAY - minutes
    const start = first + Math.max(0, Math.ceil((earliestStart - first) / every)) * every
    const [hour, minute] = [Math.floor((start + minutes) / 60), (start + minutes) % 60]
    if (start <= last) return now.startOf('day').add(day, 'days').set({ hour, minute }).valueOf()
  }
  return Number.POSITIVE_INFINITY
}

/** Departure order; one that another leaves behind (later start, no later arrival) is not among them. */
export function findConnections(from: Station, to: Station, after: number, count: number) {
  const connections: Leg[][] = []
  let start = after
  while (connections.length <= count) {
    const legs = withLateWalk(earliestArrival(from, to, start))
    const first = legs?.[0]
    if (!legs || !first) break
    if (arrivalOf(connections.at(-1)) >= arrivalOf(legs)) connections.pop()
    connections.push(legs)
    start = first.departure + (legs.some(leg => leg.line) ? MINUTE : BETWEEN_WALKS)
  }
  return connections.slice(0, count)
}

/** Who walks to the first stop need not wait there. */
function withLateWalk(legs?: Leg[]) {
  const [walk, ride] = legs ?? []
  if (!legs || !walk || walk.line || !ride) return legs
  const late = ride.departure - walk.arrival
  return [{ ...walk, departure: walk.departure + late, arrival: ride.departure }, ...legs.slice(1)]
}

const arrivalOf = (legs?: Leg[]) => legs?.at(-1)?.arrival ?? 0

function earliestArrival(from: Station, to: Station, start: number) {
  const reached = new Map<Station, { at: number; by?: Leg }>([[from, { at: start }]])
  const open = new Set([from])
  while (open.size > 0) {
    const next = [...open].reduce((a, b) => (timeAt(b) < timeAt(a) ? b : a))
    if (next === to) return wayTo(to)
    open.delete(next)
    for (const leg of legsFrom(next, timeAt(next))) {
      if (leg.arrival >= timeAt(leg.to)) continue
      reached.set(leg.to, { at: leg.arrival, by: leg })
      open.add(leg.to)
    }
  }
  return undefined

  function timeAt(station: Station) {
    return reached.get(station)?.at ?? Number.POSITIVE_INFINITY
  }
  function wayTo(station: Station): Leg[] {
    const leg = reached.get(station)?.by
    return leg ? [...wayTo(leg.from), leg] : []
  }
}

function legsFrom(from: Station, at: number): Leg[] {
  const rides = lines.flatMap(line => {
    const index = line.stops.findIndex(({ station }) => station === from)
    const boarding = line.stops[index]
    if (!boarding) return []
    const departure = nextDeparture(line, boarding.minutes, at)
    return line.stops.slice(index + 1).map(({ station, minutes }) => ({
      from,
      to: station,
      departure,
      arrival: departure + (minutes - boarding.minutes) * MINUTE,
      line,
    }))
  })
  const walks = stations
    .filter(station => station !== from && metresToStation(from, station) <= LONGEST_WALK)
    .map(to => ({
      from,
      to,
      departure: at,
      arrival: at + Math.ceil(metresToStation(from, to) / METRES_PER_MINUTE) * MINUTE,
    }))
  return [...rides, ...walks]
}
