import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import { delayAtMost } from 'common/base/delay'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportConnection } from '../service/publicTransport'

/** In minutes. */
const LONGEST_DELAY = 120
/** Enough for a bus every five minutes. */
const MOST_PAGES = 4
/** How many milliseconds the next connections wait for the late ones. */
const PATIENCE = 3000

/** The page that follows the known connections or, without any, begins at `start`. */
export type AskForPage = (
  known: PublicTransportConnection[],
  start: string,
) => Promise<PublicTransportConnection[]>

/** Whoever leaves now also sees what should have left and has yet to come, unless that cannot be found out. */
export async function getFirstConnections(askForPage: AskForPage, start: string) {
  const isNow = momentTz(start).isSame(getNowMoment(), 'minute')
  const lateAnswer = isNow && getLateConnections(askForPage, start).catch(() => undefined)
  const page = await askForPage([], start)
  const late = lateAnswer ? await delayAtMost(lateAnswer, PATIENCE) : []
  return { connections: [...(late ?? []), ...page], areLateMissing: !late }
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
