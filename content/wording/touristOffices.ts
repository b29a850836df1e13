import { pick } from '../deal'
import type { Spot } from '../destination/spots'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

const descriptions: Texts[] = [
  [
    'Maps, tickets and honest answers about the weather, {where}. The counter keeps village hours: [see today’s times]({page}).',
    'Karten, Billette und ehrliche Auskunft zum Wetter, {where}. Der Schalter hat Dorfzeiten: [Öffnungszeiten ansehen]({page}).',
  ],
  [
    'Ask here which path is already free of snow; somebody walked it this morning. [Opening hours of {village}]({page})',
    'Fragen Sie hier, welcher Weg schon schneefrei ist; jemand ist ihn heute früh gegangen. [Öffnungszeiten von {village}]({page})',
  ],
  [
    'Guest cards, bus timetables and the key for the lockers, {where}. The hours change with the season: [all times]({page}).',
    'Gästekarten, Busfahrpläne und der Schlüssel für die Schliessfächer, {where}. Die Zeiten wechseln mit der Saison: [alle Zeiten]({page}).',
  ],
  [
    'The team of {village} books guides, tables and the last free room. [When we are open]({page})',
    'Das Team in {village} bucht Bergführer, Tische und das letzte freie Zimmer. [Wann wir offen haben]({page})',
  ],
]

export function touristOfficeWording(id: string, { village, where }: Spot, page: string) {
  const name = `Tourist Information ${village.name}`
  return {
    title: [name, name] as Texts,
    description: fill(pick(id, descriptions), { where, village: village.name, page }),
  }
}
