import type { Texts } from '../records/texts'
import type { Position } from './geo'

export interface Village {
  name: string
  zip: string
  altitude: number
  byTheLake?: boolean
  position: Position
  /** The number of its station in the timetable. */
  stationId: string
  communeId: string
  /** The municipality's telephone number; its mail and web address follow from the name. */
  phone: string
  /** Whole sentences about the village, each able to stand alone; the first is true in any season. */
  about: Texts[]
}

/** From the head of the valley downwards. */
export const villages = {
  giavrina: {
    name: 'Giavrina',
    zip: '7571',
    altitude: 1809,
    byTheLake: true,
    position: [9.7562, 46.4263],
    stationId: '8599101',
    communeId: 'oda-commune-4101',
    phone: '+41 00 571 10 00',
    about: [
      [
        'Giavrina is the last village before the pass; after it come only alps and the road south.',
        'Giavrina ist das letzte Dorf vor dem Pass; danach kommen nur noch Alpen und die Strasse nach Süden.',
      ],
      [
        'Towards noon the lake wind rises in Giavrina, and the surfers carry their boards to the water.',
        'Gegen Mittag kommt in Giavrina der Seewind auf, und die Surfer tragen ihre Bretter ans Wasser.',
      ],
      [
        'Cars stay at the edge of Giavrina; in the lanes you hear fountains and hooves.',
        'Die Autos bleiben am Dorfrand von Giavrina; in den Gassen hört man Brunnen und Hufe.',
      ],
    ],
  },
  arvetta: {
    name: 'Arvetta',
    zip: '7572',
    altitude: 1802,
    byTheLake: true,
    position: [9.7941, 46.4592],
    stationId: '8599102',
    communeId: 'oda-commune-4102',
    phone: '+41 00 572 10 00',
    about: [
      [
        'Arvetta stands on the strip of land between two lakes, so every lane ends at a shore.',
        'Arvetta steht auf dem Landstreifen zwischen zwei Seen, und jede Gasse endet an einem Ufer.',
      ],
      [
        'In January the ice in front of Arvetta is cleared for skaters, seven kilometres of it.',
        'Im Januar wird vor Arvetta das Eis für die Schlittschuhläufer geräumt, sieben Kilometer weit.',
      ],
      [
        'The boatyard of Arvetta still builds flat larch boats as the fishermen used them.',
        'Die Werft von Arvetta baut noch flache Lärchenboote, wie sie die Fischer brauchten.',
      ],
    ],
  },
  crestavel: {
    name: 'Crestavel',
    zip: '7573',
    altitude: 1798,
    byTheLake: true,
    position: [9.8172, 46.4721],
    stationId: '8599103',
    communeId: 'oda-commune-4103',
    phone: '+41 00 573 10 00',
    about: [
      [
        'From Crestavel the cable car climbs to Corn Furà, from larch forest to glacier in a quarter of an hour.',
        'Von Crestavel fährt die Seilbahn auf den Corn Furà, vom Lärchenwald zum Gletscher in einer Viertelstunde.',
      ],
      [
        'Crestavel keeps more horses than cars on its south side; the riding school opens the day at seven.',
        'Auf der Südseite von Crestavel stehen mehr Pferde als Autos; die Reitschule beginnt um sieben.',
      ],
      [
        'The evening sun leaves Crestavel last of all the lake villages.',
        'Die Abendsonne bleibt von allen Seedörfern am längsten in Crestavel.',
      ],
    ],
  },
  talvero: {
    name: 'Talvero',
    zip: '7570',
    altitude: 1822,
    byTheLake: true,
    position: [9.8387, 46.4972],
    stationId: '8599104',
    communeId: 'oda-commune-4104',
    phone: '+41 00 570 10 00',
    about: [
      [
        'Talvero grew around a mineral spring; the water still runs free from the fountain at the baths.',
        'Talvero ist um eine Mineralquelle gewachsen; am Brunnen beim Bad fliesst das Wasser noch immer für alle.',
      ],
      [
        'Between the lake and the upper town of Talvero lie ninety metres of height, and an escalator.',
        'Zwischen See und Oberdorf liegen in Talvero neunzig Höhenmeter und eine Rolltreppe.',
      ],
      [
        'The clock tower of Talvero runs five minutes fast, so that nobody misses the train.',
        'Die Turmuhr von Talvero geht fünf Minuten vor, damit niemand den Zug verpasst.',
      ],
      [
        'On Thursdays the market in Talvero smells of alpine cheese, bread and cut larch.',
        'Am Donnerstag riecht es auf dem Markt in Talvero nach Alpkäse, Brot und frischem Lärchenholz.',
      ],
    ],
  },
  mundasch: {
    name: 'Mundasch',
    zip: '7574',
    altitude: 1738,
    position: [9.8574, 46.5122],
    stationId: '8599105',
    communeId: 'oda-commune-4105',
    phone: '+41 00 574 10 00',
    about: [
      [
        'Mundasch has the most hours of sunshine in the valley and the dairy with the longest queue.',
        'Mundasch hat die meisten Sonnenstunden im Tal und die Käserei mit der längsten Schlange.',
      ],
      [
        'A path through larch forest joins Mundasch to the lake of Talvero in forty minutes.',
        'Ein Weg durch den Lärchenwald verbindet Mundasch in vierzig Minuten mit dem See von Talvero.',
      ],
      [
        'On the natural ice rink of Mundasch the lamps stay on until the last curling stone rests.',
        'Auf dem Natureisfeld von Mundasch brennt das Licht, bis der letzte Curlingstein liegt.',
      ],
    ],
  },
  selvarun: {
    name: 'Selvarun',
    zip: '7575',
    altitude: 1805,
    position: [9.9003, 46.4941],
    stationId: '8599106',
    communeId: 'oda-commune-4106',
    phone: '+41 00 575 10 00',
    about: [
      [
        'Selvarun is the village of the mountain guides: ropes hang in more doorways than umbrellas.',
        'Selvarun ist das Dorf der Bergführer: In den Hauseingängen hängen mehr Seile als Schirme.',
      ],
      [
        'From the upper street of Selvarun you see the ice of Piz Tamberla turn pink at dusk.',
        'Von der oberen Strasse in Selvarun sieht man das Eis am Piz Tamberla abends rosa werden.',
      ],
      [
        'The gorge behind Selvarun roars until July and freezes into a climbing garden in December.',
        'Die Schlucht hinter Selvarun tost bis im Juli und gefriert im Dezember zum Klettergarten.',
      ],
    ],
  },
  'punt-marola': {
    name: 'Punt Marola',
    zip: '7576',
    altitude: 1709,
    position: [9.8731, 46.5341],
    stationId: '8599107',
    communeId: 'oda-commune-4107',
    phone: '+41 00 576 10 00',
    about: [
      [
        'In Punt Marola two railway lines meet, and both wait for each other.',
        'In Punt Marola treffen sich zwei Bahnlinien, und beide warten aufeinander.',
      ],
      [
        'The covered bridge of Punt Marola has carried carts, cows and cyclists for three hundred years.',
        'Die gedeckte Brücke von Punt Marola trägt seit dreihundert Jahren Wagen, Kühe und Velos.',
      ],
      [
        'Punt Marola is where the valley shops during the week: ironmonger, clinic, hay scales.',
        'In Punt Marola erledigt das Tal unter der Woche, was nötig ist: Eisenwaren, Klinik, Heuwaage.',
      ],
    ],
  },
  vezzalia: {
    name: 'Vezzalia',
    zip: '7577',
    altitude: 1702,
    position: [9.8902, 46.5512],
    stationId: '8599108',
    communeId: 'oda-commune-4108',
    phone: '+41 00 577 10 00',
    about: [
      [
        'Vezzalia smells of stone pine: three workshops plane, carve and saw behind open doors.',
        'Vezzalia riecht nach Arve: Drei Werkstätten hobeln, schnitzen und sägen bei offener Tür.',
      ],
      [
        'The stream through Vezzalia drove eleven mills; one of them still turns on Wednesdays.',
        'Der Bach durch Vezzalia trieb elf Mühlen an; eine davon dreht sich am Mittwoch noch.',
      ],
      [
        'Behind Vezzalia opens a quiet side valley without a road, much loved by marmots.',
        'Hinter Vezzalia öffnet sich ein stilles Seitental ohne Strasse, sehr beliebt bei Murmeltieren.',
      ],
    ],
  },
  arduena: {
    name: 'Ardüna',
    zip: '7578',
    altitude: 1689,
    position: [9.9213, 46.5781],
    stationId: '8599109',
    communeId: 'oda-commune-4109',
    phone: '+41 00 578 10 00',
    about: [
      [
        'The façades of Ardüna are scratched with fish, suns and sea monsters, far from any sea.',
        'An den Fassaden von Ardüna sind Fische, Sonnen und Seeungeheuer eingekratzt, fern von jedem Meer.',
      ],
      [
        'Two halves of Ardüna face each other across the river and meet at the Saturday bakery van.',
        'Die zwei Hälften von Ardüna liegen sich am Fluss gegenüber und treffen sich samstags beim Bäckerwagen.',
      ],
      [
        'Ardüna is a good base for families: flat meadows, shallow water, a train every half hour.',
        'Ardüna passt für Familien: flache Wiesen, seichtes Wasser, jede halbe Stunde ein Zug.',
      ],
    ],
  },
  tschanova: {
    name: 'Tschanova',
    zip: '7579',
    altitude: 1684,
    position: [9.9384, 46.5897],
    stationId: '8599110',
    communeId: 'oda-commune-4110',
    phone: '+41 00 579 10 00',
    about: [
      [
        'With three hundred inhabitants Tschanova has two choirs, and both are in tune.',
        'Tschanova hat dreihundert Einwohner und zwei Chöre, und beide treffen den Ton.',
      ],
      [
        'Tschanova mows its meadows late, which is why orchids grow right up to the garden fences.',
        'Tschanova mäht spät, darum blühen die Orchideen bis an die Gartenzäune.',
      ],
      [
        'The open-air pool of Tschanova is heated with wood from the village forest.',
        'Das Freibad von Tschanova wird mit Holz aus dem Dorfwald geheizt.',
      ],
    ],
  },
  fuornera: {
    name: 'Fuornera',
    zip: '7581',
    altitude: 1716,
    position: [9.9601, 46.6021],
    stationId: '8599111',
    communeId: 'oda-commune-4111',
    phone: '+41 00 581 10 00',
    about: [
      [
        'Fuornera has kept its communal bread ovens, and on the first Saturday of the month they are lit.',
        'Fuornera hat seine Gemeindebacköfen behalten, und am ersten Samstag im Monat wird eingeheizt.',
      ],
      [
        'The village square of Fuornera is older than the road that leads to it.',
        'Der Dorfplatz von Fuornera ist älter als die Strasse, die zu ihm führt.',
      ],
      [
        'From Fuornera a chairlift takes beginners to gentle slopes and cyclists to a long way down.',
        'Von Fuornera bringt ein Sessellift Anfänger auf sanfte Hänge und Velofahrer zu einer langen Abfahrt.',
      ],
    ],
  },
  'plan-suler': {
    name: 'Plan Sulèr',
    zip: '7582',
    altitude: 1662,
    position: [9.9882, 46.6131],
    stationId: '8599112',
    communeId: 'oda-commune-4112',
    phone: '+41 00 582 10 00',
    about: [
      [
        'In Plan Sulèr the street lamps go out at eleven; then the Milky Way takes over.',
        'In Plan Sulèr gehen um elf die Strassenlampen aus; dann übernimmt die Milchstrasse.',
      ],
      [
        'Behind Plan Sulèr begins the reserve, where the deer have right of way.',
        'Hinter Plan Sulèr beginnt das Schutzgebiet, und dort hat der Hirsch Vortritt.',
      ],
      [
        'Plan Sulèr has one shop, one inn and eight kilometres of floodlit cross-country track.',
        'Plan Sulèr hat einen Laden, ein Gasthaus und acht Kilometer beleuchtete Loipe.',
      ],
    ],
  },
} satisfies Record<string, Village>

export type VillageId = keyof typeof villages

export const villageIds = Object.keys(villages) as VillageId[]

export function village(id: VillageId): Village {
  return villages[id]
}
