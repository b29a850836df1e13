import { carParksOf } from '../destination/parking'
import { centres } from '../destination/spots'
import type { TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import type { PracticalText } from '../records/tour'
import { fill } from '../wording/sentences'
import type { TourStyle } from './styles'
import { tipFor } from './tips'
import type { Way } from './ways'

/** How to reach the starts that lie above the villages. */
const rides: Record<string, Texts> = {
  'corn-fura': [
    'By cable car from Crestavel to the top; change at Plaun Furà.',
    'Mit der Seilbahn ab Crestavel bis zur Bergstation; am Plaun Furà umsteigen.',
  ],
  'plaun-fura': [
    'By cable car from Crestavel to the middle station.',
    'Mit der Seilbahn ab Crestavel bis zur Mittelstation.',
  ],
  'plaun-alba': ['By funicular from Talvero.', 'Mit der Standseilbahn ab Talvero.'],
  'muot-sarnura': ['By funicular from Punt Marola.', 'Mit der Standseilbahn ab Punt Marola.'],
  'plaun-curtins': ['By chairlift from Fuornera.', 'Mit dem Sessellift ab Fuornera.'],
  'alp-tamberla': [
    'By train from Selvarun to the request stop Val Tamberla.',
    'Mit dem Zug ab Selvarun bis zum Bedarfshalt Val Tamberla.',
  ],
  'ospizi-lischna': [
    'By train from Selvarun up to the pass, half an hour.',
    'Mit dem Zug ab Selvarun auf den Pass, eine halbe Stunde.',
  ],
}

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
const nothing: Texts = ['', '']

/** How to get to the start, and what to know on the way. */
export function practical(style: TourStyle, { nodes, start, end }: Way): Record<PracticalText, Texts> {
  const route = nodes.map(({ name, altitude }) => `${name} (${altitude} m)`).join(' – ')
  const office = 'Tourist Information Talvero, www.talvero.example'
  return {
    ...accessTo(start),
    directions: [route, route],
    safetyGuidelines: style.safety,
    equipment: style.equipment,
    tip: tipFor(end.village),
    additionalInformation: [office, office],
    destination: [end.name, end.name],
    publicTransit: fill(start.village === end.village ? oneStop : twoStops, {
      start: start.village.name,
      end: end.village.name,
    }),
  }
}

function accessTo({ id, name, village }: TrailNode) {
  const where = centres.find(centre => centre.village === village)?.where ?? nothing
  const ride = rides[id]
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
