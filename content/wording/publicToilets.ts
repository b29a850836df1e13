/*
 * Assembles the title, summary and description of a public toilet in English and German. The
 * description is an opening sentence followed by details, all picked through the caller's choosing
 * function under the village name. The picked sentences are joined first and their braces filled
 * afterwards, in one pass over the whole text.
 */
import type { Spot } from '../destination/spots'
import { type ChooseText, oneEach } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill, joined } from './sentences'

const openings: Texts[] = [
  ['You will find these toilets {where}.', 'Die Toiletten befinden sich {where}.'],
  ['Free toilets {where}.', 'Kostenlose Toiletten {where}.'],
  ['Two cubicles and a washbasin, {where}.', 'Zwei Kabinen und ein Waschbecken, {where}.'],
  ['In {village} the toilets are {where}.', 'In {village} liegen die Toiletten {where}.'],
  [
    'A small building {where}, signposted from the street.',
    'Ein kleines Gebäude {where}, ab der Strasse angeschrieben.',
  ],
]

/**
 * Details follow one another in any combination after an opening, so each must be a complete
 * sentence that makes sense without the others.
 */
const details: Texts[] = [
  [
    'One cubicle is wide enough for a wheelchair and has no step.',
    'Eine Kabine ist rollstuhlgängig und hat keine Schwelle.',
  ],
  ['There is a changing table next to the washbasin.', 'Neben dem Waschbecken gibt es einen Wickeltisch.'],
  ['Cleaned twice a day.', 'Wird zweimal am Tag gereinigt.'],
  ['Outside there is a tap with drinking water.', 'Draussen hat es einen Hahn mit Trinkwasser.'],
  ['Heated in winter.', 'Im Winter geheizt.'],
  ['There are hooks for jackets and rucksacks.', 'Es hat Haken für Jacken und Rucksäcke.'],
  ['The light comes on by itself.', 'Das Licht geht von selbst an.'],
  [
    'If something is broken, please call the municipality of {village}.',
    'Ist etwas defekt, bitte die Gemeinde {village} anrufen.',
  ],
  ['There is a bench in front.', 'Davor steht eine Bank.'],
  ['The cubicles are unisex.', 'Die Kabinen sind unisex.'],
  ['Next to the door is a bin for nappies.', 'Neben der Tür steht ein Kübel für Windeln.'],
  ['Dogs can be tied up outside.', 'Hunde kannst du draussen anbinden.'],
]

/**
 * The summary is returned as chosen, without going through fill, so a brace placed in one of these
 * texts would reach the reader unfilled.
 */
const summaries: Texts[] = [
  ['Free of charge', 'Kostenlos'],
  ['With a wheelchair-accessible cubicle', 'Mit rollstuhlgängiger Kabine'],
  ['With a changing table', 'Mit Wickeltisch'],
  ['Signposted from the street', 'Ab der Strasse angeschrieben'],
]

export function publicToiletWording({ at, village, where }: Spot, choose: ChooseText) {
  const words = { where, village: village.name, at }
  // Binds the village name as the key, which gives the function the one-argument form that is
  // handed to oneEach below.
  const chooseHere = (texts: readonly Texts[]) => choose(texts, village.name)
  // Each detail is wrapped in a list of its own before oneEach gets it with the count 2. Joining
  // before filling lets openings and details share the same words: "Free toilets {where}." and
  // "Heated in winter." become "Free toilets {where}. Heated in winter.", and only then is {where}
  // replaced.
  return {
    title: fill(['Toilets {at}, {village}', 'WC {at}, {village}'], words),
    summary: chooseHere(summaries),
    description: fill(
      joined([
        chooseHere(openings),
        ...oneEach(
          details.map(detail => [detail]),
          2,
          chooseHere,
        ),
      ]),
      words,
    ),
  }
}
