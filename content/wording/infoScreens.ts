/*
 * Words the entry for an information screen in English and German. The spot supplies the place,
 * the village and the position, and the caller supplies the function that picks among the
 * descriptions. Passing the same one for all screens lets it take earlier picks into account.
 */
import type { Spot } from '../destination/spots'
import type { ChooseText } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

/**
 * English comes first, then German. Placeholders must be among the words that infoScreenWording
 * hands to fill: where, village and at.
 */
const descriptions: Texts[] = [
  [
    'The screen {where} shows open lifts, the next departures and what is on in {village}.',
    'Der Screen {where} zeigt offene Anlagen, die nächsten Abfahrten und was in {village} läuft.',
  ],
  [
    'Weather, avalanche bulletin and cross-country tracks at a glance. The screen is {where}.',
    'Wetter, Lawinenbulletin und Loipen auf einen Blick. Der Screen steht {where}.',
  ],
  [
    'See which hotels still have a room for tonight, with their telephone numbers. The screen is {where}.',
    'Hier siehst du, welche Hotels für heute Nacht noch ein Zimmer haben, mit Telefonnummer. Der Screen steht {where}.',
  ],
  [
    'For questions when the tourist office is closed: the screen {where} is on until midnight.',
    'Für Fragen, wenn die Tourist-Info geschlossen ist: Der Screen {where} läuft bis Mitternacht.',
  ],
]

/**
 * Has no placeholders, so the same pair is returned unfilled for every screen.
 */
const summary: Texts = ['Lifts, departures and events', 'Anlagen, Abfahrten und Anlässe']

export function infoScreenWording({ at, village, where }: Spot, choose: ChooseText) {
  const words = { where, village: village.name, at }
  return {
    title: fill(['Info screen {at}, {village}', 'Infoscreen {at}, {village}'], words),
    summary,
    description: fill(choose(descriptions, village.name), words),
  }
}
