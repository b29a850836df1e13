import { getNowMoment, momentTz } from 'common/base/dateTime/momentTz'
import { delayAtMost } from 'common/base/delay'
import { expectedTime, hasPassed } from '../departureTime/departureTime'
import type { PublicTransportConnection } from '../service/publicTransport'

/** In minutes. */
const LONGEST_DELAY = 120
/** Enough for a bus every five minutes. */
const MOST_PAGES = 4
/** How many milliseconds one answer waits for the other. */
const PATIENCE = 3000

/** The page that follows the known connections or, without any, begins at `start`. */
export type AskForPage = (
  known: PublicTransportConnection[],
  start: string,
) => Promise<PublicTransportConnection[]>

/**
 * Whoever leaves now also sees what should have left and has yet to come. One of the two answers is enough: that on
 * late ones goes on into the next hours.
 */
export async function getFirstConnections(askForPage: AskForPage, start: string) {
  const isNow = momentTz(start).isSame(getNowMoment(), 'minute')
  if (!isNow) return { connections: await askForPage([], start), areLateMissing: false }

  const awaitedAnswer = getAwaitedConnections(askForPage, start).catch(() => undefined)
  const pageAnswer = askForPage([], start).catch(() => undefined)
  const page = await Promise.race([
    pageAnswer,
    awaitedAnswer.then(known => (known?.length ? delayAtMost(pageAnswer, PATIENCE) : pageAnswer)),
  ])
  const awaited = await delayAtMost(awaitedAnswer, PATIENCE)
  if (page) {
    const late = awaited?.filter(({ departure }) => hasPassed(departure.time, start)) ?? []
    return { connections: [...late, ...page], areLateMissing: !awaited }
  }
  if (!awaited?.length) throw new Error('The timetable did not tell the next connections')
  return { connections: awaited, areLateMissing: false }
}

/** The timetable lists a late one by the time at which it should have left. */
async function getAwaitedConnections(askForPage: AskForPage, start: string) {
  const earliest = momentTz(start).subtract(LONGEST_DELAY, 'minutes').format()
  const earlier: PublicTransportConnection[] = []
  for (let pages = 0; pages < MOST_PAGES; pages++) {
    const page = await askForPage(earlier, earliest)
    earlier.push(...page)
    const last = page.at(-1)
    if (!last || !hasPassed(last.departure.time, start)) break
  }
  return earlier.filter(({ departure }) => !hasPassed(expectedTime(departure), start))
}
