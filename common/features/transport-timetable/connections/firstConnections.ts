import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportConnection } from '../service/publicTransport'

/** In minutes. */
const LONGEST_DELAY = 120
/** Enough for a bus every five minutes. */
const MOST_PAGES = 4

/** The page that follows the known connections or, without any, begins at `start`. */
type AskForPage = (known: PublicTransportConnection[], start: string) => Promise<PublicTransportConnection[]>

/** Whoever leaves now also sees what should have left and has yet to come. */
export async function getFirstConnections(askForPage: AskForPage, start: string) {
  const isNow = momentTz(start).isSame(getNowMoment(), 'minute')
  const [late, page] = await Promise.all([
    isNow ? getLateConnections(askForPage, start) : [],
    askForPage([], start),
  ])
  return [...late, ...page]
}

/** The timetable lists a late one by the time at which it should have left. */
async function getLateConnections(askForPage: AskForPage, start: string) {
  const earliest = momentTz(start).subtract(LONGEST_DELAY, 'minutes').format()
  const earlier: PublicTransportConnection[] = []
  for (let pages = 0; pages < MOST_PAGES; pages++) {
    const page = await askForPage(earlier, earliest)
    earlier.push(...page)
    const last = page.at(-1)
    if (!last || !hasPassed(last.departure.time, start)) break
  }
  return earlier.filter(
    ({ departure }) => hasPassed(departure.time, start) && !hasPassed(expectedTime(departure), start),
  )
}
