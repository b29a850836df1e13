import { pick } from '../deal'
import type { Spot } from '../destination/spots'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

const municipalOffice: Texts[] = [
  [
    'Fishing permits, parking cards and the key to the barbecue hut: the counter of {village} is {where}. Ring the bell if nobody is in sight.',
    'Fischereipatente, Parkkarten und der Schlüssel zur Grillhütte: Der Schalter von {village} liegt {where}. Ist niemand zu sehen, bitte klingeln.',
  ],
  [
    'For residents and guests, {where}. Dog registration takes five minutes, a firewood order rather longer.',
    'Für Einheimische und Gäste, {where}. Die Anmeldung eines Hundes dauert fünf Minuten, eine Bestellung Brennholz etwas länger.',
  ],
  [
    'Building plans hang in the corridor, footpath closures on the door. You find the office {where}.',
    'Baupläne hängen im Gang, gesperrte Wege an der Tür. Sie finden die Verwaltung {where}.',
  ],
  [
    'The office {where} stamps, copies and explains. Reserve the village hall of {village} here, too.',
    'Die Verwaltung {where} stempelt, kopiert und erklärt. Auch die Mehrzweckhalle von {village} wird hier reserviert.',
  ],
]

const lostProperty: Texts[] = [
  [
    'Single gloves, whole rucksacks, a violin once: whatever is found in {village} waits here for three months, {where}.',
    'Einzelne Handschuhe, ganze Rucksäcke, einmal eine Geige: Was in {village} gefunden wird, wartet hier drei Monate, {where}.',
  ],
  [
    'Lost on the bus, the slope or the lake path? Call first with a description; the shelves {where} are full in February.',
    'Verloren im Bus, auf der Piste, am Seeweg? Rufen Sie zuerst an und beschreiben Sie es; die Regale {where} sind im Februar voll.',
  ],
  [
    'Keys hang on the board, telephones lie in the safe. Bring something that proves the thing is yours. The counter is {where}.',
    'Schlüssel hängen am Brett, Telefone liegen im Tresor. Bringen Sie etwas mit, das zeigt, dass es Ihnen gehört. Der Schalter liegt {where}.',
  ],
]

export function municipalOfficeWording(id: string, { village, where }: Spot) {
  const words = { where, village: village.name }
  return {
    title: fill(['Municipality of {village}', 'Gemeindeverwaltung {village}'], words),
    description: fill(pick(id, municipalOffice), words),
  }
}

export function lostPropertyWording(id: string, { village, where }: Spot) {
  const words = { where, village: village.name }
  return {
    title: fill(['Lost property office, {village}', 'Fundbüro {village}'], words),
    description: fill(pick(id, lostProperty), words),
  }
}
