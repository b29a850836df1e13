/*
 * Turns table rows into the facts of events. The venue named in a row supplies contacts, position,
 * address and meeting point, and its notes lengthen the row's own text into a description. The
 * marks come last, because they alter facts that must already be there.
 */
import { businessContacts } from '../destination/contacts'
import { addressOf } from '../destination/spots'
import { leastUsed } from '../leastUsed'
import type { EventFacts } from '../records/event'
import type { Texts } from '../records/texts'
import { words } from '../table'
import { fill, joined } from '../wording/sentences'
import { withMarks } from './marks'
import { type Venue, venueCalled } from './venues'

/** A row holds id, venue, themes, dates, prices, marks, title ("English / German" or one for both), English, German. */
export function eventsFrom(rows: string[][]): EventFacts[] {
  // One chooser serves the whole call. Created inside the map, it could not take earlier rows into
  // account.
  const choose = leastUsed()
  return rows.map(
    ([id = '', where = '', themes, dates = '', prices, marks, title = '', en = '', de = '']) => {
      const venue = venueCalled(where)
      const { phone1, email, website } = businessContacts(venue.organiser)
      const [english = '', german = english] = title.split(' / ')
      const inVillage = (texts: Texts) =>
        fill(texts, { village: venue.village.name, where: venue.where ?? '' })
      const summary = inVillage([en.replaceAll('\\n', '\n'), de.replaceAll('\\n', '\n')])
      const notes = notesFor(summary, venue, texts => choose(texts, `${summary[0]}`, ...words(themes)))
      const facts: EventFacts = {
        id,
        title: inVillage([english, german]),
        summary,
        description: joined([summary, inVillage(joined(notes))], '\n\n'),
        position: venue.position,
        pictures: [id],
        ...addressOf(venue),
        phone1,
        email,
        categories: themes ? words(themes).map(categoryOf) : undefined,
        dates,
        prices: prices || undefined,
        meetingPoint: venue.meetingPoint,
      }
      // The website is handed over separately and not set above, so an event has one only if a
      // mark gives it.
      return withMarks(facts, words(marks), website)
    },
  )
}

const ENOUGH_TO_READ = 120

/** As many as it takes to tell enough about the event. */
function notesFor(summary: Texts, { notes }: Venue, choose: (texts: Texts[]) => Texts) {
  const told: Texts[] = []
  const length = () => Math.min(...joined([summary, ...told]).map(text => `${text}`.length))
  // The shorter language decides. Even a summary of 200 characters gets one note, so a venue needs
  // at least one; after that, notes are added until 120 characters are reached or none is left.
  while (told.length === 0 || (length() < ENOUGH_TO_READ && told.length < notes.length)) {
    told.push(choose(notes.filter(note => !told.includes(note))))
  }
  // Filtering again restores the venue's own order, whatever order the notes were chosen in.
  return notes.filter(note => told.includes(note))
}

/** The vocabulary's ids by the short words that the tables use. */
const categoryIds: Record<string, string> = {
  music: '021bdb8bc8a5',
  family: '60041dfdeccd',
  sport: '80a12a8871a8',
  food: '9609211ac964',
  course: '91ce0b34262f',
  excursion: '0748f6b241a5',
  market: '69b79eb6c39a',
  exhibition: 'fc479f03dbcb',
  museum: 'b0f6e36cbe06',
  cinema: '4d047128e7fb',
  congress: 'ffbf5bf3e427',
  church: 'abce828857a5',
}

function categoryOf(theme: string) {
  const id = categoryIds[theme]
  if (!id) throw new Error(`No event is about "${theme}"`)
  return id
}
