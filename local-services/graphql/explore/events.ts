import { eventsFrom } from 'content/events/eventsFrom'
import { type ExploreContentEvent, eventRecord } from 'content/records/event'
import { uuidOf } from 'content/records/hash'
import { daysBetween, daysLater } from 'content/records/occurrences'
import { table } from 'content/table'
import type { Moment } from 'moment-timezone'

/** The snapshot's events lie in the twelve months from this year's July. */
const SNAPSHOT_YEAR = 2024
/** What is held on one of these days keeps its date, whatever the weekday. */
const FEASTS = ['01-01', '03-01', '06-21', '08-01', '11-11', '12-06', '12-24', '12-26', '12-31']
/** As in ", 26 and 27 July" at the end of a title. */
const DAYS_IN_WORDS = /,? (?:On |Am )?\d+\.?(?: (?:and|und) \d+\.?)? (?:July|Juli|October|Oktober)\b\.?/g
const WEEKS_AHEAD = 8
/** The app fetches them again at every start. */
const MOST_REPEATED = 180

/** Events that the editors have added, from today on. */
export function newEvents(today: Moment) {
  const inDays = (days: number) => daysLater(day(today), days)
  const weekly = (weekday: number) => `${inDays((weekday - today.isoWeekday() + 7) % 7)}*${WEEKS_AHEAD}`
  const rows = table(`
square talvero | market | ${weekly(4)} 08:00-13:00 | free | | Thursday market / Donnerstagsmarkt | Cheese, bread and vegetables from the valley; come before ten for the best choice. | Käse, Brot und Gemüse aus dem Tal; vor zehn ist die Auswahl am grössten.
church mundasch | music | ${weekly(7)} 17:00 | | | Organ at five / Orgel um fünf | The organ dates from 1774, and a different organist plays it every Sunday. | Die Orgel ist von 1774, und jeden Sonntag spielt jemand anderes.
cinema | cinema | ${inDays(0)}+3 18:00 | 18 | +booking | Film: The porter's daughter / Film: Die Tochter des Portiers | She grows up in a grand hotel and knows all its secrets. | Sie wächst im Grandhotel auf und kennt alle seine Geheimnisse.
cinema | cinema | ${inDays(4)}+4 18:00 | 18 | +booking | Film: The second rope / Film: Das zweite Seil | Two old friends return to the climb that parted them. | Zwei alte Freunde kehren zur Route zurück, die sie entzweit hat.
cinema | cinema family | ${weekly(3)} 15:00 | 10 | | Children's cinema / Kinderkino | Short films for children from five, with the lights left on a little. | Kurzfilme für Kinder ab fünf, bei gedämpftem Licht.
museum | museum exhibition | ${inDays(5)} 18:00-23:00 | >10 | +booking | Night of the museums / Museumsnacht | One ticket for the museums and the bus in between. | Ein Ticket für die Museen und den Bus dazwischen.
`)
  return eventsFrom(rows.map(row => [uuidOf(`event ${row[5]}`), ...row])).map(facts => eventRecord(facts, ''))
}

/**
 * The events that came with the app are over. Those that suit the coming weeks take place again, at the same time of
 * the year and moved by whole weeks, so that a Thursday's market stays on Thursdays.
 */
export function repeatedEvents<Event extends Pick<ExploreContentEvent, 'id' | 'occurrences'>>(
  events: Event[],
  today: Moment,
) {
  const [first, last] = [day(today), daysLater(day(today), WEEKS_AHEAD * 7 - 1)]
  const repeated = events.flatMap(event => {
    const coming = [-1, 0, 1]
      .flatMap(more => yearsLater(event.occurrences, today.year() - SNAPSHOT_YEAR + more))
      .filter(({ startDate }) => first <= startDate && startDate <= last)
    // The end of one year's series can meet the beginning of the next.
    const byStart = new Map(coming.map(one => [`${one.startDate} ${one.startTime}`, one]))
    const occurrences = [...byStart].sort(([a], [b]) => (a < b ? -1 : 1)).map(([, one]) => one)
    return occurrences[0] ? [{ event: { ...event, occurrences }, begins: occurrences[0].startDate }] : []
  })
  // What comes soonest goes first; that includes the weekly events, which fill the later weeks.
  return repeated
    .sort((a, b) => a.begins.localeCompare(b.begins))
    .slice(0, MOST_REPEATED)
    .map(({ event }) => event)
}

function yearsLater(occurrences: ExploreContentEvent['occurrences'], years: number) {
  const [{ startDate = '' } = {}] = occurrences
  const days = daysBetween(startDate, `${Number(startDate.slice(0, 4)) + years}${startDate.slice(4)}`)
  const isFeast = occurrences.length === 1 && FEASTS.includes(startDate.slice(5))
  // Rounded down, so that nothing of Advent comes after Christmas.
  const shift = isFeast ? days : Math.floor(days / 7) * 7
  return occurrences.map(occurrence => ({
    ...occurrence,
    startDate: daysLater(occurrence.startDate, shift),
    endDate: daysLater(occurrence.endDate, shift),
  }))
}

/** The days that a text names would not move along with the event. */
export const withoutDaysInWords = <Event>(event: Event): Event =>
  JSON.parse(JSON.stringify(event).replace(DAYS_IN_WORDS, ''))

/** So that a day on skis does not come with green meadows. */
export function withPicturesOfItsSeason(event: ExploreContentEvent): ExploreContentEvent {
  const query = `&day=${event.occurrences[0]?.startDate}`
  const images = event.images?.map(picture => ({
    ...picture,
    thumbnail: picture.thumbnail + query,
    medium: picture.medium + query,
    image: picture.image + query,
  }))
  return { ...event, images: images ?? null }
}

const day = (date: Moment) => date.format('YYYY-MM-DD')
