import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import moment from 'moment'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportConnection } from '../service/publicTransport'

interface ConnectionList {
  connections: PublicTransportConnection[]
  searchedDatetime: string
  pageNumber: number
}

export const isWithin = ({ searchedDatetime, connections }: ConnectionList, datetime: string) =>
  !hasPassed(datetime, searchedDatetime) && !hasPassed(connections.at(-1)?.departure.time, datetime)

/** What is still to come of the other list is in this one, too. */
const holds = (list: ConnectionList, other: ConnectionList) =>
  !hasPassed(list.connections.at(-1)?.departure.time, other.connections.at(-1)?.departure.time) &&
  !hasPassed(moment.max(momentTz(other.searchedDatetime), getNowMoment()), list.searchedDatetime)

/** In minutes. One that should have left just now may be late. */
const MARGIN = 30

/** For when no answer comes: what a guest has looked up of each trip, such as the way home in the evening. */
export class LookedUpConnections {
  private lists = new Map<string, ConnectionList[]>()

  keep(trip: string, list: ConnectionList) {
    const others = (this.lists.get(trip) ?? []).filter(other => !holds(list, other))
    this.lists.set(trip, [list, ...others])
  }

  /**
   * From the time on, without what has long left: the latest answer that reaches over it, or else the list that begins
   * nearest. Nothing where nothing is left to come.
   */
  find(trip: string, datetime: string): ConnectionList | undefined {
    // One that has begun is as near as can be: its last connection may be late.
    const distance = (list: ConnectionList) => Math.max(0, momentTz(list.searchedDatetime).diff(datetime))
    const earliest = momentTz(datetime).subtract(MARGIN, 'minutes').format()
    const lists = (this.lists.get(trip) ?? [])
      .map(list => ({
        ...list,
        connections: list.connections.filter(
          ({ departure }) => !hasPassed(expectedTime(departure), earliest),
        ),
      }))
      .filter(({ connections }) =>
        connections.some(({ departure }) => !hasPassed(expectedTime(departure), datetime)),
      )
    const list =
      lists.find(list => isWithin(list, datetime)) ?? lists.sort((a, b) => distance(a) - distance(b))[0]
    return list && hasPassed(list.searchedDatetime, datetime) ? { ...list, searchedDatetime: datetime } : list
  }
}
