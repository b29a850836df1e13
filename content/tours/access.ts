/*
 * Puts together the practical texts of a tour from its style and its way: how to get there, where
 * to park, the route, the tip and the public transport. The node at the start decides on the
 * access, and one with an entry in rides is reached by that ride instead of by way of the village.
 * The exit decides on the tip and the journey back, while the destination is the end of the way
 * itself.
 */
import { carParksOf } from '../destination/parking'
import { centres } from '../destination/spots'
import type { TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import type { PracticalText } from '../records/tour'
import { inPairs, table } from '../table'
import { fill } from '../wording/sentences'
import type { TourStyle } from './styles'
import { tipFor } from './tips'
import type { Way } from './ways'

/** How to reach the places above the villages that have a lift or a train, and what takes one down again. */
export const rides: Record<string, { up: Texts; vehicle: Texts }> = Object.fromEntries(
  table(`
corn-fura | the cable car | die Seilbahn | By cable car from Crestavel to the top; change at Plaun Furà. | Mit der Seilbahn ab Crestavel bis zur Bergstation; am Plaun Furà umsteigen.
plaun-fura | the cable car | die Seilbahn | By cable car from Crestavel to the middle station. | Mit der Seilbahn ab Crestavel bis zur Mittelstation.
plaun-alba | the funicular | die Standseilbahn | By funicular from Talvero. | Mit der Standseilbahn ab Talvero.
muot-sarnura | the funicular | die Standseilbahn | By funicular from Punt Marola. | Mit der Standseilbahn ab Punt Marola.
plaun-curtins | the chairlift | der Sessellift | By chairlift from Fuornera. | Mit dem Sessellift ab Fuornera.
alp-tamberla | the train | der Zug | By train from Selvarun to the request stop Val Tamberla. | Mit dem Zug ab Selvarun bis zum Bedarfshalt Val Tamberla.
ospizi-lischna | the train | der Zug | By train from Selvarun up to the pass, half an hour. | Mit dem Zug ab Selvarun auf den Pass, eine halbe Stunde.
`).map(([id = '', ...cells]) => {
    // After the id each row has four cells, which make two pairs: the vehicle first, then the
    // sentence on the way up. A row with fewer cells would slip through the cast.
    const [vehicle, up] = inPairs(cells) as [Texts, Texts]
    return [id, { up, vehicle }]
  }),
)

const byTrain: Texts = [
  'By train to {village}. The first signpost is {where}.',
  'Mit dem Zug bis {village}. Der erste Wegweiser steht {where}.',
]
const byBus: Texts = [
  'By bus from Talvero to {village}. The first signpost is {where}.',
  'Mit dem Bus ab Talvero bis {village}. Der erste Wegweiser steht {where}.',
]
const parking: Texts = [
  'Car park in {village}, {where}; five francs a day.',
  'Parkplatz in {village}, {where}; fünf Franken pro Tag.',
]
const oneStop: Texts = [
  'The nearest stop is {start}, for the way there and back.',
  'Die nächste Haltestelle ist {start}, für die Hin- und die Rückfahrt.',
]
const twoStops: Texts = [
  'Get off at {start} and travel back from {end}.',
  'Steig in {start} aus und fahr ab {end} zurück.',
]
/**
 * Empty in both languages, for a village without a centre in the list and for a start without
 * parking.
 */
const nothing: Texts = ['', '']

/** How to get to the start, and what to know on the way. At the exit one is back on a road or a railway. */
export function practical(
  style: TourStyle,
  { nodes, start, end }: Way,
  exit = end,
): Record<PracticalText, Texts> {
  // Gives for example "A (1800 m) – B (2100 m)". Names and heights need no translation, so both
  // languages share the text.
  const route = nodes.map(({ name, altitude }) => `${name} (${altitude} m)`).join(' – ')
  const office = 'Tourist Information Talvero, www.talvero.example'
  // When start and exit belong to the same village, one stop serves both journeys, even if the way
  // ends at another node than it began. Otherwise the text names both villages. An exit differs
  // from the end when the way finishes off the road or railway and the caller passes where one
  // comes back to it.
  return {
    ...accessTo(start),
    directions: [route, route],
    safetyGuidelines: style.safety,
    equipment: style.equipment,
    tip: tipFor(exit.village),
    additionalInformation: [office, office],
    destination: [end.name, end.name],
    publicTransit: fill(start.village === exit.village ? oneStop : twoStops, {
      start: start.village.name,
      end: exit.village.name,
    }),
  }
}

function accessTo({ id, name, village }: TrailNode) {
  // Villages are compared by identity, so nodes and centres must refer to the same objects.
  const where = centres.find(centre => centre.village === village)?.where ?? nothing
  // Undefined for a node without a ride; the texts below then fall back to the village and its bus
  // or train.
  const ride = rides[id]?.up
  return {
    startDescription: ride
      ? ([name, name] as const)
      : fill(['{village}, {where}', '{village}, {where}'], { village: village.name, where }),
    gettingThere: ride ?? fill(village.byBus ? byBus : byTrain, { village: village.name, where }),
    // No road leads to the alp.
    parking:
      id === 'alp-tamberla'
        ? nothing
        : fill(parking, { village: village.name, where: carParksOf(village).long.where }),
  }
}
