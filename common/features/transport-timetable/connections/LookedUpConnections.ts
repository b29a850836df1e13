import { dayOf } from 'common/base/dateTime/appDate'
import { momentTz } from 'common/base/dateTime/momentTz'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportConnection } from '../service/publicTransport'

interface ConnectionList {
  connections: PublicTransportConnection[]
  searchedDatetime: string
  pageNumber: number
}

export const isWithin = ({ searchedDatetime, connections }: ConnectionList, datetime: string) =>
  !hasPassed(datetime, searchedDatetime) && !hasPassed(connections.at(-1)?.departure.time, datetime)

/** In minutes. One that should have left just now may be late. */
const MARGIN = 30

/** For when no answer comes: the last list of each trip and day that a guest has looked up. */
export class LookedUpConnections {
  private lists = new Map<string, Map<string, ConnectionList>>()

  keep(trip: string, list: ConnectionList) {
    const days = this.lists.get(trip) ?? new Map<string, ConnectionList>()
    this.lists.set(trip, days.set(dayOf(list.searchedDatetime), list))
  }

  /** The one that begins nearest to the time, best of all one that reaches over it, without what has long left. */
  find(trip: string, datetime: string) {
    const distance = (list: ConnectionList) => Math.abs(momentTz(list.searchedDatetime).diff(datetime))
    const nearest = [...(this.lists.get(trip)?.values() ?? [])].sort((a, b) => distance(a) - distance(b))
    const list = nearest.find(list => isWithin(list, datetime))
    const earliest = momentTz(datetime).subtract(MARGIN, 'minutes').format()
    const connections = list?.connections.filter(
      ({ departure }) => !hasPassed(expectedTime(departure), earliest),
    )
    return list && connections ? { ...list, connections } : nearest[0]
  }
}
