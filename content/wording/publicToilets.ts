import { pick } from '../deal'
import type { Spot } from '../destination/spots'
import type { Texts } from '../records/texts'
import { fill, joined, pickSome } from './sentences'

const openings: Texts[] = [
  ['You find these toilets {where}.', 'Diese Toiletten finden Sie {where}.'],
  ['Free toilets {where}.', 'Kostenlose Toiletten {where}.'],
  ['Two cabins and a washbasin, {where}.', 'Zwei Kabinen und ein Waschbecken, {where}.'],
  ['In {village} the nearest toilets are {where}.', 'Die nächsten Toiletten in {village} liegen {where}.'],
  [
    'A small stone building {where}, signposted from the street.',
    'Ein kleiner Steinbau {where}, ab der Strasse angeschrieben.',
  ],
]

const details: Texts[] = [
  [
    'The door on the left is wide enough for a wheelchair and has no step.',
    'Die linke Tür ist breit genug für einen Rollstuhl und hat keine Schwelle.',
  ],
  [
    'A changing table folds out beside the washbasin.',
    'Neben dem Waschbecken lässt sich ein Wickeltisch ausklappen.',
  ],
  [
    'Cleaned twice a day, three times in the high season.',
    'Sie werden zweimal am Tag gereinigt, in der Hochsaison dreimal.',
  ],
  [
    'Outside there is a tap with drinking water for bottles and dog bowls.',
    'Draussen hat es einen Hahn mit Trinkwasser für Flaschen und Hundenäpfe.',
  ],
  [
    'Heated in winter, so the water runs even at minus twenty degrees.',
    'Im Winter geheizt: Das Wasser läuft auch bei minus zwanzig Grad.',
  ],
  [
    'Ski boots are welcome; the floor is made for them.',
    'Skischuhe sind willkommen, der Boden ist dafür gemacht.',
  ],
  ['The light comes on by itself, also at night.', 'Das Licht geht von selbst an, auch in der Nacht.'],
  ['There is a hook for rucksacks in every cabin.', 'In jeder Kabine hat es einen Haken für den Rucksack.'],
  ['Next to the door stands a pump for bicycle tyres.', 'Neben der Tür steht eine Pumpe für Veloreifen.'],
  [
    'Something broken? The municipality of {village} takes your call.',
    'Etwas defekt? Die Gemeinde {village} nimmt Ihren Anruf entgegen.',
  ],
  [
    'The paper towels come from a roll, the soap from the valley.',
    'Das Papier kommt von der Rolle, die Seife aus dem Tal.',
  ],
  ['A bench in front makes waiting pleasant.', 'Eine Bank davor macht das Warten angenehm.'],
]

const summaries: Texts[] = [
  ['Free of charge, with a changing table', 'Kostenlos, mit Wickeltisch'],
  ['Step-free access', 'Stufenlos erreichbar'],
]

export function publicToiletWording(id: string, { name, village, where }: Spot) {
  const words = { where, village: village.name, name }
  return {
    title: fill(['{name} public toilets, {village}', 'Öffentliches WC {name}, {village}'], words),
    summary: pick(`${id}/summary`, summaries),
    description: fill(joined([pick(`${id}/opening`, openings), ...pickSome(id, 2, details)]), words),
  }
}
