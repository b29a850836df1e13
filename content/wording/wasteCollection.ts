import type { Spot } from '../destination/spots'
import type { ChooseText } from '../leastUsed'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

/** What a point takes, after a colon and a blank line as the municipalities write it. */
const accepted: Texts[] = [
  ['Glass, sorted by colour, and tins', 'Glas, nach Farben getrennt, und Dosen'],
  ['PET bottles, batteries and glass', 'PET-Flaschen, Batterien und Glas'],
  ['Bundled paper and flattened cardboard', 'Gebündeltes Papier und gefalteter Karton'],
  ['Household rubbish in fee-paid bags', 'Kehricht in Gebührensäcken'],
  ['Glass, clothes and pairs of shoes', 'Glas, Kleider und Schuhe, paarweise gebunden'],
  ['Cooking oil in closed bottles, glass and tins', 'Speiseöl in geschlossenen Flaschen, Glas und Dosen'],
  ['Glass, aluminium and coffee capsules', 'Glas, Aluminium und Kaffeekapseln'],
  ['Paper, glass and small electrical appliances', 'Papier, Glas und kleine Elektrogeräte'],
  ['Garden waste without soil, and glass', 'Grüngut ohne Erde und Glas'],
]

const openings: Texts[] = [
  ['The containers stand {where}. They take:', 'Die Container stehen {where}. Sie sind für:'],
  ['On weekdays from 7 am to 8 pm, {where}:', 'Werktags von 7 bis 20 Uhr, {where}:'],
  ['{village} collects {where}:', '{village} sammelt {where}:'],
  [
    'Guests in holiday flats may use it, too. {village} takes {where}:',
    'Auch für Gäste in Ferienwohnungen. {village} sammelt {where}:',
  ],
]

export function wasteCollectionWording(
  { name, village, where }: Spot,
  choose: ChooseText,
  goods = choose(accepted, village.name),
) {
  const words = { where, village: village.name, name }
  const opening = fill(choose(openings, village.name), words)
  return {
    title: fill(['Waste collection point {name}, {village}', 'Sammelstelle {name}, {village}'], words),
    description: [`${opening[0]}\n\n- ${goods[0]}`, `${opening[1]}\n\n- ${goods[1]}`] as const,
  }
}
