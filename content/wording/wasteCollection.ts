/*
 * Writes the title and description of a recycling point in English and German. The description has
 * two parts chosen separately, an introductory sentence and the goods taken there, set below it as
 * a Markdown list item. A caller that already knows the goods can pass them in; otherwise they are
 * picked under the village name like the opening.
 */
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
  ['Garden waste without soil, and glass', 'Glas und Grüngut ohne Erde'],
]

/**
 * Each opening ends in a colon in both languages because the goods follow directly after it.
 */
const openings: Texts[] = [
  ['The containers are {where}. They are for:', 'Die Container stehen {where}. Sie sind für:'],
  [
    'The collection point is {where}. On weekdays from 7 am to 8 pm you can bring:',
    'Die Sammelstelle liegt {where}. Werktags von 7 bis 20 Uhr kannst du bringen:',
  ],
  [
    'This collection point of {village} is {where}. It accepts:',
    'Diese Sammelstelle von {village} liegt {where}. Angenommen wird:',
  ],
  [
    'Guests in holiday flats may also use the containers {where}. They are for:',
    'Auch Gäste in Ferienwohnungen dürfen die Container {where} benutzen. Sie sind für:',
  ],
]

/**
 * The default for goods is evaluated before the body, so choose is called for the goods first and
 * the opening second. When goods are passed, that first call doesn't happen.
 */
export function wasteCollectionWording(
  { at, village, where }: Spot,
  choose: ChooseText,
  goods = choose(accepted, village.name),
) {
  const words = { where, village: village.name, at }
  const opening = fill(choose(openings, village.name), words)
  // Only the opening has been filled; goods go in as they are and should contain no braces. The
  // blank line sets the list apart from the opening, as in "They are for:", an empty line, then "-
  // Glass, sorted by colour, and tins". The const assertion keeps the result a pair instead of a
  // string array.
  return {
    title: fill(['Recycling point {at}, {village}', 'Sammelstelle {at}, {village}'], words),
    description: [`${opening[0]}\n\n- ${goods[0]}`, `${opening[1]}\n\n- ${goods[1]}`] as const,
  }
}
