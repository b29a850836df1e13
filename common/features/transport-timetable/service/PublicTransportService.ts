/*
 * Asks the timetable's web service and returns the answers in the app's own types. A method names
 * a path and its parameters, performFetch sends the request and parses the JSON, and the functions
 * of responseMapping turn the list into entries. Those functions throw when the list is missing,
 * so callers get a rejected promise and not an empty result.
 */
import { fetchInTime } from 'common/base/fetchInTime'
import { settings } from 'common/base/settings/settings'
import {
  mapOpenTransportConnectionsToPublicTransportConnections,
  mapOpenTransportStationsToPublicTransportStations,
  mapStationBoardResponseToItems,
  type TimetableAnswer,
} from './responseMapping'

type Query = Record<string, string | number | string[] | undefined>

const transportations = [
  'bus',
  'ice_tgv_rj',
  'ec_ic',
  'ir',
  're_d',
  's_sn_r',
  'arz_ext',
  'tramway_underground',
]

/** The public timetable. It keeps nothing, and a failure is the caller's to handle. */
export class PublicTransportService {
  async getStationBoardById(id: string, limit = 10, datetime?: string) {
    return mapStationBoardResponseToItems(
      await performFetch('stationboard', { id, transportations, limit, datetime }),
    )
  }

  async getStationBoardByName(station: string, limit = 10, datetime?: string) {
    return mapStationBoardResponseToItems(
      await performFetch('stationboard', { station, transportations, limit, datetime }),
    )
  }

  async getStationsByName(query: string) {
    const { stations } = await performFetch('locations', { query, type: 'station' })
    return mapOpenTransportStationsToPublicTransportStations(stations)
  }

  /** The nearest first. The service takes the latitude as `x`. */
  async getStationsByGeo(x: number, y: number, maxCount?: number) {
    const { stations } = await performFetch('locations', { x, y, transportations })
    // Without a count, or with 0, the whole list is returned: slice(0, 0) would leave nothing,
    // while slice(0, undefined) keeps everything.
    return mapOpenTransportStationsToPublicTransportStations(stations).slice(0, maxCount || undefined)
  }

  async getConnections(from: string, to: string, date: string, time: string, page: number, limit = 6) {
    const { connections } = await performFetch('connections', { from, to, date, time, page, limit })
    return mapOpenTransportConnectionsToPublicTransportConnections(connections)
  }
}

async function performFetch(path: string, query: Query): Promise<TimetableAnswer> {
  const response = await fetchInTime(`${settings.addresses.timetable}/v1/${path}?${queryText(query)}`, {
    method: 'GET',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
  })
  // The status is not looked at here. A body that is not JSON rejects at this point, and JSON
  // without the expected list fails in the mapping.
  return response.json()
}

function queryText(query: Query) {
  return Object.entries(query)
    .flatMap(([name, value]) => {
      // The list ['bus', 'ir'] becomes two pairs, transportations[0]=bus and
      // transportations[1]=ir, with the square brackets percent-encoded by pair.
      if (Array.isArray(value)) return value.map((entry, index) => pair(`${name}[${index}]`, entry))
      // Only undefined leaves a parameter out; page 0 is still sent as page=0.
      return value === undefined ? [] : [pair(name, String(value))]
    })
    .join('&')
}

const pair = (name: string, value: string) => `${encode(name)}=${encode(value)}`

/** The language's own function leaves five reserved characters as they are. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
