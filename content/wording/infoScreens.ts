import { pick } from '../deal'
import type { Spot } from '../destination/spots'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

const descriptions: Texts[] = [
  [
    'The screen {where} shows open lifts, the next trains and what is on tonight in {village}. Touch the map to see how far it is on foot.',
    'Der Screen {where} zeigt offene Anlagen, die nächsten Züge und was heute Abend in {village} läuft. Ein Druck auf die Karte sagt, wie weit es zu Fuss ist.',
  ],
  [
    'Weather, avalanche bulletin and cross-country tracks at a glance, {where}. Updated every ten minutes.',
    'Wetter, Lawinenbulletin und Loipen auf einen Blick, {where}. Alle zehn Minuten neu.',
  ],
  [
    'Missed the tourist office? The screen {where} answers until midnight, in five languages.',
    'Tourist-Info verpasst? Der Screen {where} antwortet bis Mitternacht, in fünf Sprachen.',
  ],
  [
    'Free rooms for tonight, with a telephone beside the screen {where}: calls to the houses cost nothing.',
    'Freie Zimmer für heute Nacht, mit einem Telefon neben dem Screen {where}: Anrufe in die Häuser kosten nichts.',
  ],
]

export function infoScreenWording(id: string, { name, village, where }: Spot) {
  const words = { where, village: village.name, name }
  return {
    title: fill(['{name} info screen, {village}', 'Infoscreen {name}, {village}'], words),
    summary: ['Lifts, trains and events, live', 'Anlagen, Züge und Anlässe, live'] as Texts,
    description: fill(pick(id, descriptions), words),
  }
}
