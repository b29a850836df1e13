import type { TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import type { TourFacts } from '../records/tour'

/** What makes a way through the valley a tour of its type. */
export interface TourStyle {
  type: TourFacts['type']
  amount: number
  /** As the crow flies from place to place, in metres. */
  lengths: [shortest: number, longest: number]
  mayPass: (node: TrailNode) => boolean
  suits: (start: TrailNode, end: TrailNode) => boolean
  onlyDownhill?: boolean
  /** The sort of tour, by its highest point. */
  category: (highest: TrailNode) => TourFacts['category']
  /** How fast one is: kilometres an hour on the flat, metres of climb an hour. */
  pace: [flat: number, climb: number]
  /** Metres of climb from which a tour is easy, of medium difficulty, difficult. */
  grades: [easy: number, intermediate: number, difficult: number]
  /** From the gentlest on; a tour that has none here is not graded. */
  difficulties: TourFacts['figures']['difficulty'][]
  /** Months at their best below 1900 metres, below 2400 metres and above. */
  seasons: [low: number[], middle: number[], high: number[]]
  /** Put before the places in a title. */
  title: Texts
  /**
   * Words: start (villages only), end, via, km, ascent, and with their prepositions from (the start), over (the place
   * to tell of) and to (the end).
   */
  oneWay: Texts[]
  roundTrip: Texts[]
  advice: Texts[]
  equipment: Texts
  safety: Texts
}

const winter = [12, 1, 2, 3]
const mountainStations = ['corn-fura', 'plaun-fura', 'plaun-alba', 'muot-sarnura', 'plaun-curtins']
const winterPlaces = [...mountainStations.slice(1), 'motta-sulagl', 'fedra', 'alp-tamberla', 'ospizi-lischna']
const isValley = ({ altitude }: TrailNode) => altitude < 1860

const usualDifficulties: TourStyle['difficulties'] = ['VERYEASY', 'EASY', 'INTERMEDIATE', 'DIFFICULT']

export const tourStyles: TourStyle[] = [
  {
    type: 'hike-trail',
    amount: 206,
    lengths: [2500, 14_000],
    mayPass: ({ id }) => id !== 'piz-tamberla',
    suits: start => start.isVillage || mountainStations.includes(start.id) || start.id === 'ospizi-lischna',
    category: ({ altitude }) =>
      altitude > 2900
        ? 'tour-subcategory-14'
        : altitude > 2300
          ? 'tour-subcategory-13'
          : altitude > 1860
            ? 'tour-subcategory-12'
            : 'tour-subcategory-11',
    pace: [4.2, 400],
    grades: [120, 450, 950],
    difficulties: usualDifficulties,
    seasons: [
      [4, 5, 6, 7, 8, 9, 10, 11],
      [6, 7, 8, 9, 10],
      [7, 8, 9],
    ],
    title: ['', ''],
    oneWay: [
      [
        'Take somebody along who likes to talk: the path {from} {to} is wide enough for two.',
        'Nehmen Sie jemanden mit, der gern redet: Der Weg {from} {to} ist breit genug für zwei.',
      ],
      [
        'The signpost in {start} says more than it needs to. Trust it, and go {over} {to}.',
        'Der Wegweiser in {start} zeigt mehr an, als er müsste. Vertrauen Sie ihm und gehen Sie {over} {to}.',
      ],
      [
        'A walk for the second day, when the legs have got used to the height: {from} {to}.',
        'Eine Tour für den zweiten Tag, wenn sich die Beine an die Höhe gewöhnt haben: {from} {to}.',
      ],
      [
        'Whoever leaves {start} by this path comes back with stories, mostly about {via}.',
        'Wer {start} auf diesem Weg verlässt, bringt Geschichten zurück, meist über diesen Ort: {via}.',
      ],
      [
        'After the first hour you hear only your own steps, after the second the bells of the cattle. {km} kilometres {from} {to}.',
        'Nach der ersten Stunde hört man nur noch die eigenen Schritte, nach der zweiten die Kuhglocken. {km} Kilometer {from} {to}.',
      ],
      [
        'Halfway there is a place that is made for lunch: {via}. Then on {to}.',
        'Auf halbem Weg liegt ein Platz, der für das Mittagessen gemacht ist: {via}. Danach weiter {to}.',
      ],
      [
        'If you only walk once in these holidays, walk {from} {over} {to}.',
        'Wer in diesen Ferien nur einmal wandert, geht {from} {over} {to}.',
      ],
      [
        '{ascent} metres of climb keep the crowds away. The way {to} is never steep for long.',
        '{ascent} Höhenmeter halten den Andrang klein. Steil ist der Weg {to} nie für lange.',
      ],
      [
        'An old trade route: salt went {from} {to}, cheese the other way.',
        'Ein alter Handelsweg: Das Salz ging {from} {to}, der Käse in die andere Richtung.',
      ],
      [
        'Set off {from} without looking at the clock; the view {to} keeps its own time.',
        'Gehen Sie {from} los, ohne auf die Uhr zu schauen; die Aussicht {to} hat ihre eigene Zeit.',
      ],
      [
        '{km} kilometres {from} {to}, and the luggage is a sandwich.',
        '{km} Kilometer {from} {to}, und das Gepäck ist ein Sandwich.',
      ],
      [
        'The path sets off {from} as if it had all day, and arrives, {over}, where it wants to be: {end}.',
        'Der Weg geht {from} los, als hätte er den ganzen Tag Zeit, und erreicht {over} sein Ziel: {end}.',
      ],
      [
        'First the last gardens of {start}, then {via}, then {end}: this hike gets better with every hour.',
        'Zuerst die letzten Gärten von {start}, dann {via}, dann {end}: Diese Wanderung wird mit jeder Stunde besser.',
      ],
      [
        'You climb {ascent} metres {to} and forget them on the way.',
        'Es geht {ascent} Meter hinauf {to}, und unterwegs vergisst man sie.',
      ],
      [
        'Good for a day without a plan: {from} simply follow the signs {to}.',
        'Gut für einen Tag ohne Plan: {from} einfach den Wegweisern {to} folgen.',
      ],
      [
        'People from {start} walk this way when they have visitors to impress: {over} {to}.',
        'Wer in {start} Besuch beeindrucken will, geht diesen Weg: {over} {to}.',
      ],
    ],
    roundTrip: [
      [
        'Out on the sunny side, home through the shade: a loop {from} {over}.',
        'Auf der Sonnenseite hinaus, im Schatten heim: eine Runde {from} {over}.',
      ],
      [
        'Nobody likes to walk back the same way. Here you need not: {from} {over} the path closes to a ring.',
        'Niemand geht gern denselben Weg zurück. Hier muss man nicht: {from} {over} schliesst sich der Weg zum Ring.',
      ],
      [
        '{km} kilometres without a timetable, since start and finish are the same bench in {start}.',
        '{km} Kilometer ohne Fahrplan, denn Start und Ziel sind dieselbe Bank in {start}.',
      ],
      [
        'Do this round the other way and it is a different hike. Highlight both times: {via}.',
        'In umgekehrter Richtung ist diese Runde eine andere Wanderung. Höhepunkt beide Male: {via}.',
      ],
      [
        'Round trip {from} {over}; you never see the same stone twice.',
        'Rundweg {from} {over}; man sieht keinen Stein zweimal.',
      ],
      [
        '{km} kilometres, {ascent} metres up and as many down, and at the end you are back at the fountain of {start}.',
        '{km} Kilometer, {ascent} Meter hinauf und ebenso viele hinab, und am Ende steht man wieder am Brunnen von {start}.',
      ],
      [
        'Leave the car in {start}: this loop {over} brings you back to it.',
        'Lassen Sie das Auto in {start}: Die Runde {over} führt dorthin zurück.',
      ],
    ],
    advice: [
      [
        'The path is marked white, red and white; where the paint is missing, look for cairns.',
        'Der Weg ist weiss-rot-weiss markiert; wo die Farbe fehlt, helfen Steinmännchen.',
      ],
      [
        'Pack a pullover: at the top it is ten degrees colder than in the village.',
        'Packen Sie einen Pullover ein: Oben ist es zehn Grad kälter als im Dorf.',
      ],
      [
        'Children like this tour if you let them lead.',
        'Kinder mögen diese Tour, wenn man sie vorausgehen lässt.',
      ],
      ['Binoculars are worth their weight here.', 'Ein Feldstecher ist hier sein Gewicht wert.'],
      [
        'Tell somebody where you are going; not every corner has reception.',
        'Sagen Sie jemandem, wohin Sie gehen; nicht jede Ecke hat Empfang.',
      ],
      [
        'Start before nine in summer; the shade leaves early.',
        'Im Sommer vor neun Uhr starten; der Schatten geht früh.',
      ],
      ['There is water on the way, so one bottle will do.', 'Unterwegs hat es Wasser, eine Flasche genügt.'],
      [
        'After rain the roots are slippery, take your time.',
        'Nach Regen sind die Wurzeln rutschig, nehmen Sie sich Zeit.',
      ],
      [
        'In the afternoon clouds can build up quickly; look west now and then.',
        'Am Nachmittag türmen sich schnell Wolken; ab und zu nach Westen schauen.',
      ],
      ['Keep dogs on the lead where cattle graze.', 'Hunde gehören an die Leine, wo Vieh weidet.'],
    ],
    equipment: [
      'Hiking shoes with a good sole, sun cream, a warm layer and something against rain.',
      'Wanderschuhe mit guter Sohle, Sonnencreme, eine warme Schicht und etwas gegen Regen.',
    ],
    safety: [
      'Stay on the marked path, turn back when the weather does, and keep a wide berth from cows with calves.',
      'Auf dem markierten Weg bleiben, bei Wetterumschwung umkehren und um Kühe mit Kälbern einen grossen Bogen machen.',
    ],
  },
  {
    type: 'bike-tour',
    amount: 92,
    lengths: [8000, 21_000],
    mayPass: ({ altitude }) => altitude < 2560,
    suits: (start, end) => (start.isVillage || mountainStations.includes(start.id)) && end.isVillage,
    category: ({ altitude }) => (altitude < 1860 ? 'tour-subcategory-21' : 'tour-subcategory-22'),
    pace: [14, 550],
    grades: [150, 500, 900],
    difficulties: ['ACCESSTRAIL', 'EASY', 'INTERMEDIATE', 'DIFFICULT'],
    seasons: [
      [4, 5, 6, 7, 8, 9, 10, 11],
      [6, 7, 8, 9, 10],
      [7, 8, 9],
    ],
    title: ['Bike tour', 'Biketour'],
    oneWay: [
      [
        'Warm up on the valley road, cool down in the stream at the end: {from} {to}, {km} kilometres.',
        'Auf der Talstrasse warm fahren, am Schluss im Bach abkühlen: {from} {to}, {km} Kilometer.',
      ],
      [
        'Flow in the forest, a stony bit in the middle, coffee {to}. A tour {from} for people who ride often.',
        'Flow im Wald, in der Mitte ein steiniges Stück, Kaffee am Ziel. Eine Tour {from} {to} für Leute, die oft fahren.',
      ],
      [
        'The guides of the bike school ride this on their day off: {from} {over} {to}.',
        'Die Leute von der Bikeschule fahren das an ihrem freien Tag: {from} {over} {to}.',
      ],
      [
        'Gravel, roots and a long grin: {km} kilometres {from} {to}.',
        'Kies, Wurzeln und ein langes Grinsen: {km} Kilometer {from} {to}.',
      ],
      [
        '{via}: here the climb is over, and the bike does the talking {to}.',
        '{via}: Hier ist der Aufstieg vorbei, und das Velo übernimmt das Reden bis {end}.',
      ],
      [
        'An outing for legs with {ascent} metres of climb in them, {from} {over}.',
        'Ein Ausflug für Beine mit {ascent} Höhenmetern, {from} {over}.',
      ],
      [
        'Ride {from} {to} and take the train back; bicycles travel in the first carriage.',
        'Fahren Sie {from} {to} und mit dem Zug zurück; Velos reisen im ersten Wagen.',
      ],
    ],
    roundTrip: [
      [
        'A loop {from} that saves its best bend for {via}.',
        'Eine Runde {from}, die ihre schönste Kurve für {via} aufspart.',
      ],
      [
        '{km} kilometres around {via}, and the last one ends at the ice-cream counter in {start}.',
        '{km} Kilometer rund um {via}, und der letzte endet an der Glacetheke in {start}.',
      ],
      [
        'Half a day, one loop, three snack stops: {from} {over} and home again.',
        'Ein halber Tag, eine Runde, drei Pausen: {from} {over} und wieder heim.',
      ],
    ],
    advice: [
      [
        'Walkers have right of way; a bell and a greeting work wonders.',
        'Wandernde haben Vortritt; Klingel und Gruss wirken Wunder.',
      ],
      [
        'With an electric bike, charge fully: the last climb takes a third of the battery.',
        'Mit dem E-Bike voll geladen starten: Der letzte Anstieg braucht einen Drittel des Akkus.',
      ],
      [
        'Close the pasture gates behind you, even if they stood open.',
        'Weidegatter hinter sich schliessen, auch wenn sie offen standen.',
      ],
      [
        'In the morning the ground is firm and the trail is empty.',
        'Am Morgen ist der Boden fest und der Trail leer.',
      ],
    ],
    equipment: [
      'Helmet, gloves, a spare tube and lights for the galleries.',
      'Helm, Handschuhe, ein Ersatzschlauch und Licht für die Galerien.',
    ],
    safety: [
      'Ride so that you can stop within sight, and give way to walkers and animals.',
      'Auf Sicht fahren und Menschen zu Fuss und Tieren den Vortritt lassen.',
    ],
  },
  {
    type: 'winter-hiking-trail',
    amount: 48,
    lengths: [1800, 9000],
    mayPass: node => isValley(node) || winterPlaces.includes(node.id),
    suits: start => start.isVillage || mountainStations.includes(start.id),
    category: () => 'tour-subcategory-31',
    pace: [3.8, 350],
    grades: [100, 300, 700],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Winter walk', 'Winterwanderung'],
    oneWay: [
      [
        'Breath like a steam engine, cheeks like apples: a morning on foot {from} {to}.',
        'Atem wie eine Dampflok, Backen wie Äpfel: ein Morgen zu Fuss {from} {to}.',
      ],
      [
        'Between the skiers and the silence runs a path. It leads {from} {to}.',
        'Zwischen den Skifahrern und der Stille verläuft ein Weg. Er führt {from} {to}.',
      ],
      [
        'Crunching snow, blue shadows: a groomed path leads {from} {to}.',
        'Knirschender Schnee, blaue Schatten: Ein präparierter Weg führt {from} {to}.',
      ],
      [
        '{km} kilometres for warm boots and slow talk, {from} {to}.',
        '{km} Kilometer für warme Schuhe und langsame Gespräche, {from} {to}.',
      ],
      [
        'No skis, no hurry. You walk {from} {to} {over}, wrapped up well.',
        'Ohne Ski, ohne Eile. Man geht {from} {over} {to}, gut eingepackt.',
      ],
    ],
    roundTrip: [
      [
        'A winter round {from} that is over before your fingers get cold.',
        'Eine Winterrunde {from}, die vorbei ist, bevor die Finger kalt werden.',
      ],
      [
        'Out and back to {start} {over}: the sun moves with you if you set off at eleven.',
        'Hinaus und {over} zurück nach {start}: Wer um elf losgeht, hat die ganze Runde Sonne.',
      ],
    ],
    advice: [
      [
        'The path is rolled every morning; after fresh snow give it until ten.',
        'Der Weg wird jeden Morgen gewalzt; nach Neuschnee braucht er bis zehn Uhr.',
      ],
      [
        'A thermos of tea weighs little and saves the day.',
        'Eine Thermosflasche Tee wiegt wenig und rettet den Tag.',
      ],
      [
        'Prams with wide wheels manage, sledges do better.',
        'Kinderwagen mit breiten Rädern kommen durch, Schlitten besser.',
      ],
    ],
    equipment: [
      'Warm boots with a good sole, gloves, hat and sunglasses. Poles help on the slope.',
      'Warme Schuhe mit gutem Profil, Handschuhe, Mütze und Sonnenbrille. Stöcke helfen am Hang.',
    ],
    safety: [
      'Paths can be closed when there is a danger of avalanches; the signs at the start apply.',
      'Bei Lawinengefahr können Wege gesperrt sein; es gelten die Tafeln am Start.',
    ],
  },
  {
    type: 'cross-country-skiing',
    amount: 36,
    lengths: [3000, 19_000],
    mayPass: isValley,
    suits: start => start.isVillage,
    category: () => 'tour-subcategory-32',
    pace: [9, 500],
    grades: [60, 160, 320],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Track', 'Loipe'],
    oneWay: [
      [
        'Two grooves and a skating lane run {from} {to}, freshly cut by seven.',
        'Zwei Rillen und eine Skatingspur führen {from} {to}, ab sieben frisch gezogen.',
      ],
      [
        'Glide {km} kilometres {to}; the bus takes you back with your skis.',
        '{km} Kilometer gleiten {to}; der Bus bringt Sie samt Ski zurück.',
      ],
      [
        'Flat enough for a first day, long enough for a good one: {from} {to}.',
        'Flach genug für den ersten Tag, lang genug für einen guten: {from} {to}.',
      ],
    ],
    roundTrip: [
      [
        'A circuit {from} that you can double when the wax is right.',
        'Eine Runde {from}, die man zweimal läuft, wenn das Wachs stimmt.',
      ],
    ],
    advice: [
      [
        'The track pass is checked at the start and also pays for the hot tea.',
        'Der Loipenpass wird am Start kontrolliert und zahlt auch den heissen Tee.',
      ],
      [
        'Ski in the marked direction; on the lakes there is nothing to hold on to.',
        'In der markierten Richtung laufen; auf den Seen gibt es nichts zum Festhalten.',
      ],
      ['Coldest and fastest before nine.', 'Am kältesten und schnellsten vor neun Uhr.'],
    ],
    equipment: [
      'Classic or skating skis, thin gloves, and a dry shirt for the way home.',
      'Klassische oder Skating-Ski, dünne Handschuhe und ein trockenes Leibchen für den Heimweg.',
    ],
    safety: [
      'Leave the track to pause. Cross frozen lakes only on the marked line.',
      'Für Pausen die Spur freigeben. Gefrorene Seen nur auf der markierten Linie queren.',
    ],
  },
  {
    type: 'back-country-skiing',
    amount: 34,
    lengths: [3500, 11_000],
    mayPass: () => true,
    suits: (start, end) =>
      (start.isVillage || start.id === 'ospizi-lischna') &&
      end.altitude > 2450 &&
      !mountainStations.includes(end.id),
    category: () => 'tour-subcategory-33',
    pace: [5, 380],
    grades: [300, 700, 1150],
    difficulties: usualDifficulties,
    seasons: [
      [1, 2, 3],
      [1, 2, 3, 4],
      [2, 3, 4, 5],
    ],
    title: ['Ski tour', 'Skitour'],
    oneWay: [
      [
        '{ascent} metres on skins {to}, and then the reason for all the effort: the way down.',
        '{ascent} Meter mit Fellen {to}, und dann der Grund für die Mühe: die Abfahrt.',
      ],
      [
        'Head torch at the start, sunglasses at the top: {end}.',
        'Beim Start die Stirnlampe, am Ziel die Sonnenbrille: {end}.',
      ],
      ['A classic of the guides, {from} {over}.', 'Ein Klassiker der Bergführer, {from} {over}.'],
    ],
    roundTrip: [],
    advice: [
      [
        'Read the avalanche bulletin the evening before and once more at six.',
        'Das Lawinenbulletin am Vorabend lesen und um sechs nochmals.',
      ],
      [
        'Be back below the steep slopes by eleven in spring.',
        'Im Frühling bis elf Uhr unter den steilen Hängen zurück sein.',
      ],
      [
        'Not sure? The guides’ office in Selvarun leads groups of six.',
        'Unsicher? Das Bergführerbüro in Selvarun führt Gruppen von sechs Personen.',
      ],
    ],
    equipment: [
      'Touring skis with skins and crampons, transceiver, shovel and probe for each person.',
      'Tourenski mit Fellen und Harscheisen, für jede Person Suchgerät, Schaufel und Sonde.',
    ],
    safety: [
      'Only with avalanche training or a guide. Keep to the wildlife refuges’ borders.',
      'Nur mit Lawinenkenntnis oder Bergführer. Die Grenzen der Wildruhezonen einhalten.',
    ],
  },
  {
    type: 'freeride-skiing',
    amount: 14,
    lengths: [1500, 7000],
    mayPass: () => true,
    suits: (start, end) =>
      mountainStations.includes(start.id) && end.altitude < start.altitude - 300 && end.altitude < 2000,
    onlyDownhill: true,
    category: () => 'tour-subcategory-34',
    pace: [9, 400],
    grades: [0, 20, 60],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Freeride', 'Freeride'],
    oneWay: [
      [
        'The lift does the climbing, gravity the rest: unprepared snow {from} {to}.',
        'Den Aufstieg macht der Lift, den Rest die Schwerkraft: unpräparierter Schnee {from} {to}.',
      ],
      [
        'After a night of snowfall people queue for the first lift; the run {from} {to} is the reason.',
        'Nach einer Schneenacht steht man für die erste Bahn an; die Abfahrt {from} {to} ist der Grund.',
      ],
      [
        'Wide at the top, larches at the bottom, {end} at the end.',
        'Oben weit, unten Lärchen, am Schluss {end}.',
      ],
    ],
    roundTrip: [],
    advice: [
      [
        'Never alone, never before the patrol has opened the gate.',
        'Nie allein und nie, bevor die Patrouille das Tor geöffnet hat.',
      ],
      ['The flat stretch at the end likes fast skis.', 'Das flache Stück am Schluss mag schnelle Ski.'],
    ],
    equipment: [
      'Wide skis, helmet, transceiver, shovel, probe; an airbag is a good idea.',
      'Breite Ski, Helm, Suchgerät, Schaufel, Sonde; ein Airbag ist eine gute Idee.',
    ],
    safety: [
      'The slopes are neither groomed nor patrolled. Observe closures and the avalanche bulletin.',
      'Die Hänge sind weder präpariert noch kontrolliert. Sperrungen und Lawinenbulletin beachten.',
    ],
  },
  {
    type: 'snowshoe-trail',
    amount: 31,
    lengths: [2200, 9000],
    mayPass: ({ altitude }) => altitude < 2480,
    suits: (start, end) => start.isVillage && (start === end || !isValley(end)),
    category: () => 'tour-subcategory-35',
    pace: [3, 300],
    grades: [150, 400, 700],
    difficulties: usualDifficulties,
    seasons: [winter, winter, [1, 2, 3, 4]],
    title: ['Snowshoe tour', 'Schneeschuhtour'],
    oneWay: [
      [
        'Behind the last house of {start} the world goes quiet; pink poles show the way {to}.',
        'Hinter dem letzten Haus von {start} wird die Welt still; pinke Stangen zeigen den Weg {to}.',
      ],
      [
        'Big feet, small steps: {ascent} metres up through the snow {to}.',
        'Grosse Füsse, kleine Schritte: {ascent} Meter hinauf durch den Schnee {to}.',
      ],
      [
        'Where walkers queue for benches in summer, you are alone now. Best place for tea: {via}.',
        'Wo im Sommer um Bänke angestanden wird, ist man jetzt allein. Bester Platz für den Tee: {via}.',
      ],
    ],
    roundTrip: [
      [
        'A snowshoe loop {from} {over}. At half way there is soup, if the flag is out.',
        'Eine Schneeschuhrunde {from} {over}. In der Mitte gibt es Suppe, falls die Fahne hängt.',
      ],
    ],
    advice: [
      [
        'Snowshoes can be hired in every village for the price of a lunch.',
        'Schneeschuhe gibt es in jedem Dorf zu mieten, zum Preis eines Mittagessens.',
      ],
      [
        'Stay between the poles: outside them the animals rest.',
        'Bleiben Sie zwischen den Stangen: Ausserhalb ruhen die Tiere.',
      ],
      ['By full moon you need no torch.', 'Bei Vollmond braucht es keine Lampe.'],
    ],
    equipment: [
      'Snowshoes, poles with large baskets, gaiters and a dry pair of gloves.',
      'Schneeschuhe, Stöcke mit grossen Tellern, Gamaschen und ein trockenes Paar Handschuhe.',
    ],
    safety: [
      'Follow the marked trail and check the avalanche bulletin before you leave.',
      'Der markierten Spur folgen und vor dem Start das Lawinenbulletin lesen.',
    ],
  },
  {
    type: 'unknown',
    amount: 22,
    lengths: [1500, 8500],
    mayPass: ({ id }) => !id.startsWith('piz') && id !== 'corn-fura',
    suits: (start, end) =>
      !start.isVillage && end.isVillage && start.altitude > end.altitude + 130 && start.altitude < 2480,
    onlyDownhill: true,
    category: () => 'tour-subcategory-36',
    pace: [8, 400],
    grades: [0, 30, 90],
    difficulties: [],
    seasons: [winter, winter, winter],
    title: ['Toboggan run', 'Schlittelweg'],
    oneWay: [
      [
        'Sit down, lean back, shout: {km} kilometres on two runners {from} {to}.',
        'Aufsitzen, zurücklehnen, jauchzen: {km} Kilometer auf zwei Kufen {from} {to}.',
      ],
      [
        'The run {from} has bends with names, and every child in {end} knows them.',
        'Die Bahn {from} hat Kurven mit Namen, und jedes Kind in {end} kennt sie.',
      ],
      [
        'Brake with both heels at first, then let it run {to}.',
        'Zuerst mit beiden Fersen bremsen, dann laufen lassen {to}.',
      ],
    ],
    roundTrip: [],
    advice: [
      [
        'Sledges are for hire at the top; helmets cost nothing.',
        'Schlitten gibt es oben zu mieten; der Helm kostet nichts.',
      ],
      ['On Fridays the run is lit until ten.', 'Am Freitag ist die Bahn bis zehn Uhr beleuchtet.'],
      [
        'Fastest early in the morning, funniest after fondue.',
        'Am schnellsten am frühen Morgen, am lustigsten nach dem Fondue.',
      ],
    ],
    equipment: [
      'Firm boots, gloves, helmet and goggles. Children sit in front.',
      'Feste Schuhe, Handschuhe, Helm und Brille. Kinder sitzen vorne.',
    ],
    safety: [
      'Keep your distance, brake in good time, and clear the run at once after a fall.',
      'Abstand halten, früh bremsen und die Bahn nach einem Sturz sofort freigeben.',
    ],
  },
]
