import { pick } from '../deal'
import { spots } from '../destination/spots'
import type { TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import { fill } from '../wording/sentences'

/** How to reach the starts that lie above the villages. */
const rides: Record<string, Texts> = {
  'corn-fura': [
    'By cable car from Crestavel to the top, changing at Plaun Furà.',
    'Mit der Seilbahn ab Crestavel bis zur Bergstation, umsteigen am Plaun Furà.',
  ],
  'plaun-fura': [
    'By cable car from Crestavel to the middle station.',
    'Mit der Seilbahn ab Crestavel bis zur Mittelstation.',
  ],
  'plaun-alba': [
    'By funicular from the upper town of Talvero.',
    'Mit der Standseilbahn ab Talvero Oberdorf.',
  ],
  'muot-sarnura': [
    'By funicular from Punt Marola, every half hour until sunset.',
    'Mit der Standseilbahn ab Punt Marola, halbstündlich bis Sonnenuntergang.',
  ],
  'plaun-curtins': ['By chairlift from Fuornera.', 'Mit dem Sessellift ab Fuornera.'],
  'alp-tamberla': [
    'By train from Selvarun to the request stop Val Tamberla.',
    'Mit dem Zug ab Selvarun bis zum Bedarfshalt Val Tamberla.',
  ],
  'ospizi-lischna': [
    'By train to the pass, the highest station of the line.',
    'Mit dem Zug auf den Pass, zur höchsten Station der Linie.',
  ],
}

const arrivals: Texts[] = [
  [
    'Train or valley bus to {village}. The signpost stands {where}.',
    'Mit Zug oder Talbus bis {village}. Der Wegweiser steht {where}.',
  ],
  [
    'From the stop in {village} it is five minutes on foot; the route starts {where}.',
    'Ab der Haltestelle {village} fünf Minuten zu Fuss; los geht es {where}.',
  ],
]

const parking: Texts[] = [
  [
    'A few spaces {where} in {village}, three francs for the day. Full by nine on fine Sundays.',
    'Einige Plätze {where} in {village}, drei Franken für den Tag. An schönen Sonntagen um neun besetzt.',
  ],
  [
    'Signposted car park at the edge of {village}; the streets are kept free for the bus.',
    'Ausgeschilderter Parkplatz am Rand von {village}; die Strassen bleiben frei für den Bus.',
  ],
  [
    'The car park of {village} is free with the guest card.',
    'Der Parkplatz von {village} ist mit der Gästekarte gratis.',
  ],
]

/** Where a tour begins and how to get there; the same for all tours with that start. */
export function accessTo({ id, name, village }: TrailNode) {
  const corners = spots.filter(spot => spot.village === village)
  const words = (purpose: string) => ({
    village: village.name,
    where: pick(`${id}/${purpose}`, corners).where,
  })
  const ride = rides[id]
  return {
    startDescription: ride
      ? ([name, name] as Texts)
      : fill(['{village}, {where}', '{village}, {where}'], words('arrival')),
    gettingThere: ride ?? fill(pick(`${id}/arrival`, arrivals), words('arrival')),
    // No road leads to the alp.
    parking:
      id === 'alp-tamberla'
        ? (['', ''] as Texts)
        : fill(pick(`${village.name}/parking`, parking), words('parking')),
  }
}
