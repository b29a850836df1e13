/*
 * Holds the timetable's data: the stations, taken from the destination's content plus a few more,
 * and the lines that run between them. Each call of `line` turns one list of stops into two lines,
 * one per direction, and finds its stations by name, so `stations` has to be filled before `lines`
 * is built. An unknown name throws while the module loads, not at the first request. The lines
 * hold the very objects of `stations`, which lets the service compare stations by identity.
 */
import { stations as mainStations } from 'content/destination/stations'

export interface Station {
  id: string
  name: string
  latitude: number
  longitude: number
}

export interface Line {
  category: 'R' | 'B'
  number: string
  operator: string
  /** In travel order, with the minutes since the start. */
  stops: { station: Station; minutes: number }[]
  /** Starts from the first stop, in minutes of the day. */
  first: number
  last: number
  /**
   * Minutes between two starts. In the timings below, the span from `first` to `last` is a
   * multiple of it.
   */
  every: number
}

/**
 * Positions come with the longitude first: [9.818, 46.4702] gives latitude 46.4702.
 */
const stop = (id: string, name: string, [longitude, latitude]: readonly [number, number]): Station => ({
  id,
  name,
  latitude,
  longitude,
})

export const stations = [
  ...mainStations.map(({ stationId, name, position }) => stop(stationId, name, position)),
  stop('8599121', 'Crestavel, Furà Talstation', [9.818, 46.4702]),
  stop('8599122', 'Talvero, Lej', [9.8431, 46.4938]),
  stop('8599123', 'Talvero, Spital', [9.8469, 46.5019]),
  stop('8599124', 'Selvarun, Talstation', [9.9041, 46.4917]),
  stop('8599125', 'Giavrina, Pass', [9.7391, 46.4107]),
  // No line stops here, and it is too far to walk.
  stop('8599126', 'Alp Nova', [9.7702, 46.5481]),
]

type Timing = Pick<Line, 'first' | 'last' | 'every'>
/**
 * 5 * 60 + 32 is minute 332 of the day, 05:32.
 */
const halfHourly: Timing = { first: 5 * 60 + 32, last: 23 * 60 + 32, every: 30 }
const hourly: Timing = { first: 6 * 60 + 5, last: 22 * 60 + 5, every: 60 }
const quarterHourly: Timing = { first: 7 * 60 + 40, last: 17 * 60 + 40, every: 15 }

type Look = Pick<Line, 'category' | 'number' | 'operator'>
const train = (number: string): Look => ({ category: 'R', number, operator: 'Valley Railway' })
const bus = (number: string): Look => ({ category: 'B', number, operator: 'Talvero Bus' })

/** Runs in both directions at the same times. */
function line(look: Look, timing: Timing, stops: [name: string, minutes: number][]): Line[] {
  const there = stops.map(([name, minutes]) => ({ station: stationNamed(name), minutes }))
  // The last stop's minutes are the whole ride, so the stops must be listed in travel order.
  const duration = there.at(-1)?.minutes ?? 0
  // Mirrors the minutes: bus 2 takes 36, so Talvero, 23 minutes from Giavrina, is 13 from Selvarun
  // on the way back. `map` has made a new array, so `reverse` leaves `there` as it is.
  const back = there.map(({ station, minutes }) => ({ station, minutes: duration - minutes })).reverse()
  return [there, back].map(stops => ({ ...look, ...timing, stops }))
}

function stationNamed(name: string) {
  // The first match wins, so two stations must not share a name.
  const found = stations.find(station => station.name === name)
  if (!found) throw new Error(`No station is named ${name}`)
  return found
}

export const lines: Line[] = [
  ...line(train('1'), halfHourly, [
    ['Talvero', 0],
    ['Mundasch', 5],
    ['Punt Marola', 9],
    ['Vezzalia', 13],
    ['Ardüna', 19],
    ['Tschanova', 23],
    ['Fuornera', 27],
    ['Plan Sulèr', 32],
  ]),
  ...line(train('4'), hourly, [
    ['Punt Marola', 0],
    ['Selvarun', 8],
    ['Val Tamberla', 15],
    ['Ospizi Lischna', 31],
  ]),
  ...line(bus('2'), halfHourly, [
    ['Giavrina', 0],
    ['Arvetta', 8],
    ['Crestavel', 13],
    ['Talvero, Lej', 20],
    ['Talvero', 23],
    ['Talvero, Spital', 26],
    ['Selvarun', 36],
  ]),
  ...line(bus('6'), hourly, [
    ['Giavrina', 0],
    ['Giavrina, Pass', 14],
  ]),
  ...line(bus('9'), quarterHourly, [
    ['Crestavel, Furà Talstation', 0],
    ['Crestavel', 3],
    ['Talvero', 12],
    ['Selvarun, Talstation', 24],
  ]),
]
