/*
 * Reads the short notation for opening hours into the facts of a record. `readHours` splits the
 * text into dates, days and the name of a note, then returns a plain week, or a single range if
 * dates lead the text.
 */
import { ALL_DAY, type OpenTimesFacts } from '../records/openTimes'
import type { Texts } from '../records/texts'

/**
 * `commentsOpenDays` reaches the facts with a range only; a plain week takes just the comment.
 */
const notes: Record<string, { comment: Texts; commentsOpenDays?: boolean }> = {
  appointment: { comment: ['By appointment', 'Nach Vereinbarung'] },
  appointmentInGerman: { comment: [null, 'Nach Vereinbarung'] },
  appointmentAfterBreak: { comment: ['  \nBy appointment', '  \nNach Vereinbarung'] },
  telephoneInGerman: { comment: [null, '  \nNach telefonischer Vereinbarung'] },
  requestInEnglish: { comment: ['Open on request', null] },
  allDay: { comment: ['Open all day', 'Den ganzen Tag offen'] },
  daily: { comment: ['Daily from 9 am to 6 pm', 'Täglich von 9 bis 18 Uhr'] },
  mornings: { comment: ['8.30 to 11.30 am', '8.30 bis 11.30 Uhr'] },
  afternoons: {
    comment: [
      'Wednesday to Saturday from 3 to 6 pm, or by appointment',
      'Mittwoch bis Samstag von 15 bis 18 Uhr oder nach Vereinbarung',
    ],
  },
  hoursInEnglish: { comment: ['2 pm to 6 pm', null], commentsOpenDays: true },
  linesInEnglish: { comment: ['8 am to noon  \n2 pm to 6 pm', null], commentsOpenDays: true },
  hoursInGerman: { comment: [null, 'Montag bis Sonntag, 9 bis 18 Uhr'] },
  linesInGerman: {
    comment: [null, 'Montag bis Freitag 9 bis 18.30 Uhr  \nSamstag 9 bis 16 Uhr  \nSonntag geschlossen'],
    commentsOpenDays: true,
  },
  seasonInGerman: { comment: [null, '15. Dezember 2023 bis 7. April 2024'] },
}

/**
 * A week in which "open" stands for the whole day, as in "1-5 open; 6-7 closed". Dates before it make it a range
 * ("2024-01-01 to ?: …", where "?" is no date), and "# name" behind it adds one of the notes.
 */
export function readHours(text: string): OpenTimesFacts {
  // "2024-01-01 to ?: 1-5 open # daily" gives the dates "2024-01-01" and "?", the days "1-5 open"
  // and the note "daily".
  const [, from, to, days = '', noteName] = /^(?:(\S+) to (\S+):)? ?(.*?)(?: # (\w+))?$/.exec(text) ?? []
  const week = days.replaceAll('open', ALL_DAY)
  const note = noteName ? notes[noteName] : undefined
  // A misspelt note stops the run instead of leaving the record without its comment.
  if (noteName && !note) throw new Error(`There is no note "${noteName}"`)
  if (!from || !to) return { main: week, comment: note?.comment }
  const date = (day: string) => (day === '?' ? null : day)
  // Dates without days give null, where a plain week would keep the empty text.
  return { ranges: [{ from: date(from), to: date(to), days: week || null, ...note }] }
}
