import type { Spot } from '../destination/spots'
import type { ChooseText } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

const descriptions: Texts[] = [
  [
    'Maps, tickets and advice for tours, {where}. [Opening hours]({page})',
    'Karten, Billette und Tipps für Touren, {where}. [Öffnungszeiten]({page})',
  ],
  [
    'Here you learn which paths are already free of snow. [Opening hours of {village}]({page})',
    'Hier erfährt man, welche Wege schon schneefrei sind. [Öffnungszeiten von {village}]({page})',
  ],
  [
    'Guest cards, bus timetables and lockers, {where}. The hours change with the season: [all times]({page})',
    'Gästekarten, Busfahrpläne und Schliessfächer, {where}. Die Zeiten wechseln mit der Saison: [alle Zeiten]({page})',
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
    'Tickets for concerts and trains, brochures and a free phone for taxis, {where}. [Hours and contact]({page})',
    'Billette für Konzerte und Bahn, Prospekte und ein Gratistelefon für Taxis, {where}. [Zeiten und Kontakt]({page})',
  ],
  [
    'We lend baby carriers and binoculars against a deposit. [Opening hours of {village}]({page})',
    'Wir leihen Kindertragen und Feldstecher gegen Depot aus. [Öffnungszeiten von {village}]({page})',
  ],
  [
    'Information on {village} and the whole valley, {where}. Open all year, [in winter with longer hours]({page}).',
    'Auskunft zu {village} und dem ganzen Tal, {where}. Das ganze Jahr offen, [im Winter länger]({page}).',
  ],
]

export function touristOfficeWording({ village, where }: Spot, page: string, choose: ChooseText) {
  const name = `Tourist Information ${village.name}`
  return {
    title: [name, name] as Texts,
    description: fill(choose(descriptions, village.name), { where, village: village.name, page }),
  }
}
