/*
 * Holds the defaults that a group of places shares: who carries the contacts, bilingual closing
 * sentences and opening hours. The sentence lists and two of the hour lists are built first, when
 * the module loads, and the table at the end refers to them by name. Several entries therefore
 * point at the same array, and changing one in place would change every entry that uses it. The
 * kinds in services.ts name an entry of that table in their second field, as in "doctor |
 * practice".
 */
import type { Week } from '../../records/openTimes'
import type { Texts } from '../../records/texts'
import { textRows } from '../../table'

/** What many kinds of place have in common in the way they meet their guests. */
export interface Manner {
  /** Whose contacts the place carries. */
  runBy: 'itself' | 'municipality' | 'destination'
  /** One of them ends the description. */
  closings: Texts[]
  /** The hours of a place that is given none of its own. */
  weeks: Week[]
}

// Each names the place, so that no two places end with the same sentence.
const shopClosings = textRows(`
The shop is {where}, without steps at the door. | Der Laden liegt {where} und ist ohne Stufen zugänglich.
You will find us in {village}, {where}. | Du findest uns in {village}, {where}.
We are in {village}, {where}; you can pay by card. | Wir sind in {village}, {where}; du kannst mit Karte zahlen.
In {village} the shop is {where}. | In {village} liegt der Laden {where}.
`)
/**
 * Shared by practice and salon, so a sentence here has to suit a doctor as well as a hairdresser.
 * Both halves of a row carry the same placeholders; one added to the English half belongs in the
 * German half too.
 */
const appointmentClosings = textRows(`
It is best to call first; you will find us {where}. | Am besten rufst du vorher an; du findest uns {where}.
In {village} we are {where}; we speak German, Italian and English. | In {village} sind wir {where}; wir sprechen Deutsch, Italienisch und Englisch.
Appointments are made by telephone; we are in {village}, {where}. | Termine vereinbarst du am Telefon; wir sind in {village}, {where}.
We are in {village}, {where}. | Wir sind in {village}, {where}.
`)
/**
 * The order matters. Guests, lift, venue and culture, like library, take slice(1), which drops the
 * first row because it calls the place an office, and keeps the other three. A new sentence with
 * the word office would have to go first too, and the slices would then have to start at 2. Office
 * and counter use all four rows.
 */
const officeClosings = textRows(`
The office is {where}. | Das Büro liegt {where}.
You will find us in {village}, {where}. | Du findest uns in {village}, {where}.
We are in {village}, {where}. | Wir sind in {village}, {where}.
We are {where}. | Wir sind {where}.
`)
/**
 * Worded without "we" or "us", unlike the office rows, because a sight has nobody who could speak
 * for it.
 */
const siteClosings = textRows(`
You will find it {where}. | Zu finden {where}.
The spot is {where}. | Der Ort liegt {where}.
Location: {where}. | Standort: {where}.
You will find it in {village}, {where}. | Zu finden in {village}, {where}.
`)

/**
 * Each string covers days 1 to 7 once, in order: semicolons part the groups of days, and a space
 * parts two spans within a day. The second one gives four days of 3 + 3 hours and a fifth with the
 * morning alone, 27 hours in all. The array is inferred as string[], so the compiler does not
 * notice a malformed entry.
 */
const officeWeeks = [
  '1-5 08:00-12:00 13:30-17:30; 6-7 closed',
  '1-4 08:30-11:30 14:00-17:00; 5 08:30-11:30; 6-7 closed',
  '1-5 09:00-12:00 14:00-17:00; 6-7 closed',
]
/** Dates of the first year; the backend goes on to send those of the next. */
export const seasons: Record<string, string> = {
  summer: '2024-05-18 to 2024-10-20',
  bathing: '2024-06-01 to 2024-09-30',
  winter: '2024-12-07 to 2025-03-30',
}

/**
 * For places open all week, so none of these has a closed day; the third merely shortens day 7 and
 * gives it a midday break.
 */
const dailyWeeks = [
  '1-7 08:00-18:00',
  '1-7 08:30-12:30 14:00-18:30',
  '1-6 08:00-18:30; 7 08:00-12:00 15:00-18:00',
]

/**
 * Any string passes as a key for the compiler, so a misspelt or renamed one shows up only at run
 * time, as undefined. Empty lists are valid: nature, facility and plain have no closings, and
 * these three, lift and sight have no hours, so code that picks from a list must allow for nothing
 * to pick. Toilets and waste, both of the facility manner, put {where} in their own sentences
 * instead. The driver closings need {phone} as well. No span runs past midnight; 00:01-23:59
 * stands for nearly the whole day.
 */
export const manners: Record<string, Manner> = {
  shop: {
    runBy: 'itself',
    closings: shopClosings,
    weeks: [
      '1-5 09:00-12:00 14:00-18:30; 6 09:00-17:00; 7 closed',
      '1 closed; 2-5 09:30-12:00 14:00-18:00; 6 09:30-16:00; 7 closed',
      '1-6 10:00-18:30; 7 14:00-18:00',
      '1-2 09:00-12:00 14:30-18:30; 3 closed; 4-6 09:00-12:00 14:30-18:30; 7 closed',
    ],
  },
  food: {
    runBy: 'itself',
    closings: shopClosings,
    weeks: [
      '1-6 07:00-12:15 14:00-18:30; 7 07:30-12:00',
      '1-5 08:00-12:00 14:00-18:30; 6 08:00-17:00; 7 closed',
      '1-6 07:30-19:00; 7 08:00-18:00',
    ],
  },
  rental: { runBy: 'itself', closings: shopClosings, weeks: dailyWeeks },
  practice: {
    runBy: 'itself',
    closings: appointmentClosings,
    weeks: [
      '1-3 08:00-12:00 14:00-18:00; 4 08:00-12:00; 5 08:00-12:00 14:00-18:00; 6 09:00-12:00; 7 closed',
      '1-5 08:00-12:00 13:30-19:00; 6-7 closed',
    ],
  },
  salon: {
    runBy: 'itself',
    closings: appointmentClosings,
    weeks: ['1 closed; 2-5 08:30-12:00 13:30-18:30; 6 08:00-15:00; 7 closed', '1-6 09:00-19:00; 7 closed'],
  },
  office: { runBy: 'itself', closings: officeClosings, weeks: officeWeeks },
  counter: { runBy: 'municipality', closings: officeClosings, weeks: officeWeeks },
  guests: { runBy: 'destination', closings: officeClosings.slice(1), weeks: ['1-7 08:30-17:00'] },
  /** Whether it runs, and until when, changes by the day and is told live. */
  lift: { runBy: 'destination', closings: officeClosings.slice(1), weeks: [] },
  trade: {
    runBy: 'itself',
    closings: textRows(`
      From {village} we work throughout the valley; the firm is {where}. | Von {village} aus arbeiten wir im ganzen Tal; der Betrieb liegt {where}.
      A family business in {village}, {where}. | Ein Familienbetrieb in {village}, {where}.
      Estimates are free; you will find us {where}. | Offerten sind gratis; du findest uns {where}.
    `),
    weeks: [
      '1-5 07:00-12:00 13:00-17:30; 6-7 closed',
      '1-5 07:30-12:00 13:30-18:00; 6 08:00-12:00; 7 closed',
    ],
  },
  school: {
    runBy: 'itself',
    closings: textRows(`
      We meet in {village}, {where}. | Treffpunkt ist in {village}, {where}.
      Please book by the evening before; you will find us {where}. | Bitte bis am Vorabend anmelden; du findest uns {where}.
      Our office is in {village}, {where}; we also speak English and Italian. | Unser Büro liegt in {village}, {where}; wir sprechen auch Englisch und Italienisch.
    `),
    weeks: ['1-7 08:30-12:00 15:00-18:00', '1-6 08:00-12:00 14:00-17:30; 7 closed', '1-7 09:00-17:00'],
  },
  driver: {
    runBy: 'itself',
    closings: textRows(`
      The stand is {where}.¶Telephone: {phone} | Der Standplatz ist {where}.¶Telefon: {phone}
      Based in {village}.¶Call {phone} | Standort ist {village}.¶Ruf an: {phone}
    `),
    weeks: ['1-7 00:01-23:59', '1-7 06:00-23:30', '1-4 06:00-22:00; 5-6 00:01-23:59; 7 07:00-22:00'],
  },
  venue: {
    runBy: 'itself',
    closings: officeClosings.slice(1),
    weeks: ['1-7 10:00-21:00', '1 closed; 2-7 10:00-22:00', '1-5 13:00-21:30; 6-7 10:00-21:30'],
  },
  culture: {
    runBy: 'itself',
    closings: officeClosings.slice(1),
    weeks: [
      '1 closed; 2-7 10:00-12:00 14:00-18:00',
      '1-2 closed; 3-7 14:00-18:00',
      '1 closed; 2-3 10:00-17:00; 4 10:00-20:00; 5-7 10:00-17:00',
      '1-3 closed; 4-6 11:00-13:00 15:00-19:00; 7 closed',
    ],
  },
  library: {
    runBy: 'municipality',
    closings: officeClosings.slice(1),
    weeks: [
      '1 15:00-18:00; 2 closed; 3 09:00-11:00 15:00-18:00; 4 closed; 5 15:00-19:00; 6 09:00-12:00; 7 closed',
    ],
  },
  sight: { runBy: 'municipality', closings: siteClosings, weeks: [] },
  nature: { runBy: 'destination', closings: [], weeks: [] },
  facility: { runBy: 'municipality', closings: [], weeks: [] },
  plain: { runBy: 'itself', closings: [], weeks: [] },
}
