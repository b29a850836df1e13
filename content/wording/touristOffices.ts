/*
 * Produces the title and description of a village's tourist office in English and German. The
 * title is one name used for both languages, while the description is a template picked by the
 * caller's choosing function and then filled with the place, the village and the page address.
 */
import type { Spot } from '../destination/spots'
import type { ChooseText } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

/**
 * Every entry carries a Markdown link whose target is {page}. Filling replaces only the braces, so
 * the brackets and parentheses survive: with the page "/info", "[Opening hours]({page})" becomes
 * "[Opening hours](/info)". A new entry without {page} would leave readers no way to the hours.
 */
const descriptions: Texts[] = [
  [
    'Maps, tickets and advice for tours. We are {where}. [Opening hours]({page})',
    'Karten, Billette und Tipps für Touren. Wir sind {where}. [Öffnungszeiten]({page})',
  ],
  [
    'Ask us which paths are already free of snow. [Opening hours]({page})',
    'Hier erfährst du, welche Wege schon schneefrei sind. [Öffnungszeiten]({page})',
  ],
  [
    'Guest cards, bus timetables and lockers. We are {where}. The hours change with the season: [all times]({page})',
    'Gästekarten, Busfahrpläne und Schliessfächer. Wir sind {where}. Die Zeiten wechseln mit der Saison: [alle Zeiten]({page})',
  ],
  [
    'The team in {village} books mountain guides, tables and rooms. [When we are open]({page})',
    'Das Team in {village} bucht Bergführer, Tische und Zimmer. [Wann wir offen haben]({page})',
  ],
  [
    'Our office is {where}. [See today’s hours]({page})',
    'Unser Büro ist {where}. [Heutige Öffnungszeiten ansehen]({page})',
  ],
  [
    'Tickets for concerts and trains, brochures and a free phone for taxis. We are {where}. [Hours and contact]({page})',
    'Billette für Konzerte und Bahn, Prospekte und ein Gratistelefon für Taxis. Wir sind {where}. [Zeiten und Kontakt]({page})',
  ],
  [
    'We lend baby carriers and binoculars against a deposit. [Opening hours]({page})',
    'Wir leihen Kindertragen und Feldstecher gegen Depot aus. [Öffnungszeiten]({page})',
  ],
  [
    'Information on {village} and the whole valley. We are {where}. Open all year, [in winter with longer hours]({page}).',
    'Auskunft zu {village} und dem ganzen Tal. Wir sind {where}. Das ganze Jahr offen, [im Winter länger]({page}).',
  ],
]

export function touristOfficeWording({ village, where }: Spot, page: string, choose: ChooseText) {
  const name = `Tourist Information ${village.name}`
  // The cast is needed because the literal would otherwise be inferred as an array of strings
  // rather than a pair. As page is a plain string, both languages link to the same address.
  return {
    title: [name, name] as Texts,
    description: fill(choose(descriptions, village.name), { where, village: village.name, page }),
  }
}
