/*
 * Holds the hand-typed exceptions that are laid over the generated facts of single houses, and two
 * smaller lists that change how a listed house is put together. An entry replaces whole fields: a
 * typed description takes the place of both languages at once, and fields it does not mention keep
 * their generated value. Odd spacing, HTML entities, mixed phone formats and repeated hours are
 * deliberate content here, so tidying them changes the data. The keys must equal the first cell of
 * a house's row, or the entry has no effect.
 */
import { ALL_DAY, type OpenTimesFacts } from '../records/openTimes'
import type { RestaurantFacts } from '../records/restaurant'
import type { Texts } from '../records/texts'

/**
 * The one listed house whose id is kept as a string; the other house numbers are turned into
 * numbers when their row is read. The same constant serves as key here and as a named house in the
 * forms, so the row has to carry exactly this value.
 */
export const CMS_RESTAURANT = '4a2c2bfb-1a7b-472b-a7cf-59fd6936254f'

/**
 * Weekly hours go under main and seasonal ones under ranges. The tests tell 'weekly' from 'season'
 * by which of the two is there.
 */
const week = (main: string) => ({ openTimes: { main } })
/**
 * Makes a single date range with its own weekly hours. A null for the end leaves the range open,
 * as for 196222, which is closed from 2021-10-31 on. The comment is a pair of English and German,
 * where either may be null.
 */
const season = (from: string, to: string | null, days: string, comment?: Texts) => ({
  openTimes: { ranges: [{ from, to, days, comment }] } satisfies OpenTimesFacts,
})
/**
 * Covers all seven days, with 1 to 7 as weekdays, for houses whose season alone says when they are
 * open.
 */
const always = `1-7 ${ALL_DAY}`
/**
 * Closed on all seven days, yet still written as hours, so that a range can state that a house is
 * shut between two dates.
 */
const never = '1-7 closed'

/** What single houses have typed into the content pool, by their number. It stands as they typed it. */
export const oddities: Record<string, Partial<RestaurantFacts>> = {
  [CMS_RESTAURANT]: { phone1: '+41 570 26 26' },
  100528: week('7 18:30-22:00; 1-6 18:30-22:00'),
  101554: week('7 11:30-22:30; 6 11:30-22:30; 1-5 11:30-14:00 18:00-22:30'),
  101904: week('7 17:00-22:00; 3-6 17:00-22:00; 1-2 closed'),
  10397: week('7 11:00-23:00; 1-6 11:00-23:00'),
  104474: week('7 09:00-00:00; 1-6 09:00-00:00'),
  113565: week('7 00:00-05:00; 1-6 00:00-05:00'),
  11824: week('2-6 09:00-18:00; 1 closed; 7 closed'),
  143760: week('7 16:00-00:00; 1-6 16:00-00:00'),
  147359: { phone1: '+41 00 570 44 00', email: 'info@bellavista.example' },
  117823: season('2024-01-01', '2024-12-31', always),
  201221: season('2023-12-11', '2024-03-31', `1-5 ${ALL_DAY}; 6-7 closed`, [
    null,
    'Frühstück 7 bis 10 Uhr  \nMittagessen 11.30 bis 13.30 Uhr',
  ]),
  196222: {
    ...season('2021-10-31', null, never, ['Closed until further notice', 'Bis auf Weiteres geschlossen']),
    description: ['**Closed until further notice**', '**Bis auf Weiteres geschlossen**'],
  },
  104960: { website: 'www.land-und-see.example' },
  120197: { email: ' info@cafe-chaplutta.example', phone1: '000 571 22 10' },
  132001: {
    description: [
      'Sushi &amp; sashimi at a counter for twelve.\n\n#### Omakase\n\nLeave the choice to the cook. Please book at <info@sushi-nami.example>.\n\nTranslated by machine.',
      'Sushi &amp; Sashimi an einer Theke für zwölf.\n\n#### Omakase\n\nÜberlass die Wahl dem Koch. Bitte reserviere unter <info@sushi-nami.example>.',
    ],
  },

  211559: {
    summary: ['The large menu of Selvarun. ', 'Die grosse Karte von Selvarun.\nFür  jeden Hunger. '],
    description: [
      'Three parlours under one roof, and a kitchen that masters fondue as well as game.\n\n### Short Facts\n\n- 90 seats inside, 40 outside \n- Game from our own hunt\n- Groups welcome\u2003',
      'Drei Stuben unter einem Dach und eine Küche, die Fondue so gut kann wie Wild.\n\n### Short Facts\n\n- 90 Plätze innen, 40 draussen \n- Wild aus eigener Jagd\n- Gruppen willkommen',
    ],
  },
  219948: {
    description: [
      '### Short Facts\n\n- Next to the top station of the funicular\n- Terrace with 200 seats\n- Playground in sight',
      '### Short Facts\n\n- Neben der Bergstation der Standseilbahn\n- Terrasse mit 200 Plätzen\n- Spielplatz in Sichtweite',
    ],
  },
  55328: {
    description: [
      '**Cheese by the river.**  \n  \nAt Fondue &amp; Raclette Punt you sit right next to the covered bridge, in the former toll cafe\u0301.\n\nHere is the [menu](<https://www.punt.example/files/Karte Winter 2024.pdf>).',
      '  \n  \n**Käse am Fluss.**  \n  \nIm Fondue &amp; Raclette Punt sitzt du gleich neben der gedeckten Brücke, im früheren Zollcafé.\n\n**Küche:**   \n18 bis 22 Uhr\n\nHier ist die [Karte](<https://www.punt.example/files/Karte Winter 2024.pdf>).',
    ],
  },
  7873: {
    title: ['Gin & Tonic ', 'Gin & Tonic '],
    description: [
      'Sixty gins, twelve tonics and a bartender who knows which go together.',
      'Sixty gins, twelve tonics: just ask the bartender.',
    ],
  },
  221140: { phone1: '+41 00 570 31 31', email: 'info@miralago.example', street: ' Hotel Miralago' },
  7605: { phone1: '+0041 00 570 18 18', website: 'http://www.spaghetteria-scoula.example' },
  7604: { phone1: '000 573 14 14', website: 'https://social.example/pizzeria-maruna' },
  7625: { phone1: '0005731515', email: 'INFO@chavals.example' },
  7634: week('7 14:00-20:00; 1-6 14:00-20:00'),
  7768: week('7 07:00-00:00; 1-6 07:00-00:00'),
  7853: week('7 15:00-01:00; 1-5 17:00-01:00; 6 14:00-01:00'),
  7871: week('7 16:00-00:00; 3 16:00-00:00; 1 18:00-00:00; 4-6 18:00-00:00; 2 closed'),
  7826: week('7 22:00-04:00; 2-6 22:00-04:00; 1 closed'),
  7635: season('2024-04-23', '2024-12-01', never),
  7755: season('2024-04-08', '2024-12-16', never),
  7874: season('2024-04-08', '2024-12-16', never),
  7857: season('2023-12-22', '2024-04-03', always, ['From 9 pm, open end', 'Ab 21 Uhr, Ende offen']),
  62986: season('2024-06-14', '2025-06-13', always, [
    null,
    'Täglich 7 bis 23 Uhr  \nFrühstück 7 bis 10.30 Uhr   \nBar ab 17 Uhr',
  ]),
  7737: season('2023-12-20', '2024-03-17', always),
}

/** Two outlets of one house: the first has the telephone, mail address, address and position of the second. */
export const outlets: Record<string, number> = { 143760: 147359, 221141: 221140 }

/**
 * These are strings because they are compared with the house numbers as the rows spell them; a
 * plain 7566 would not match. Each house named here also needs a picture form of at least two,
 * since its second picture is overwritten with the first: six of them have the form 2, and 7710
 * has 4.
 */
export const withFirstPictureTwice = ['101974', '104960', '142743', '7566', '7702', '7849', '7710']
