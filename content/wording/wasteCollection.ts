import { pick } from '../deal'
import type { Spot } from '../destination/spots'
import type { Texts } from '../records/texts'
import { fill } from './sentences'

/** What a point takes, after a colon and a blank line as the municipalities write it. */
const accepted: Texts[] = [
  ['Glass by colour, tins and aluminium', 'Glas nach Farben, Dosen und Aluminium'],
  ['PET bottles, batteries and glass', 'PET-Flaschen, Batterien und Glas'],
  ['Paper tied in bundles, cardboard folded flat', 'Papier gebündelt, Karton flach gefaltet'],
  ['Household rubbish in the bags of the valley', 'Haushaltkehricht in den Säcken des Tals'],
  ['Glass, textiles and shoes in pairs', 'Glas, Kleider und paarweise gebundene Schuhe'],
  ['Cooking oil in closed bottles, glass and tins', 'Speiseöl in geschlossenen Flaschen, Glas und Dosen'],
]

const openings: Texts[] = [
  ['The containers stand {where} and take:', 'Die Container stehen {where} und nehmen an:'],
  ['Leave here, {where}, on weekdays from 7 am to 8 pm:', 'Abgabe {where}, werktags von 7 bis 20 Uhr:'],
  ['{village} collects {where}:', '{village} sammelt {where}:'],
  [
    'Staying in a holiday flat? The containers {where} take:',
    'Sie wohnen in einer Ferienwohnung? Die Container {where} nehmen an:',
  ],
]

export function wasteCollectionWording(
  id: string,
  { name, village, where }: Spot,
  goods = pick(id, accepted),
) {
  const words = { where, village: village.name, name, goods }
  return {
    title: fill(['{name} waste collection point, {village}', 'Sammelstelle {name}, {village}'], words),
    description: fill(pick(`${id}/opening`, openings), words).map(
      (text, language) => `${text}\n\n- ${goods[language]}`,
    ) as [string, string],
  }
}
