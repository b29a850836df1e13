/*
 * Describes kinds of tour as data with a few small functions: which ways qualify, how fast and
 * hard they are, when they are at their best, and what is said about them in English and German. A
 * way is judged by mayPass for single places and by suits for its two ends, next to bounds for
 * length and climb. Altitude, distance and climb then lead to category, season and grade, and the
 * kind of way to its opening sentences. Several styles test against the same lists of place ids,
 * so changing one list can move more than one kind of tour.
 */
import { isInValley, type TrailNode } from '../destination/trails'
import type { Texts } from '../records/texts'
import type { TourFacts } from '../records/tour'
import { textRows } from '../table'
import type { WayKind } from './ways'

/** What makes a way through the valley a tour of its type. */
export interface TourStyle {
  /**
   * No two entries of tourStyles share a value. The union belongs to TourFacts, so a new kind of
   * tour needs its value there first. Toboggan runs carry 'unknown', which leaves their title to
   * say what they are.
   */
  type: TourFacts['type']
  /**
   * Set by hand and not derived from the other fields: from 11 for freeride to 206 for hikes, 483
   * over all entries. Narrower lengths or a stricter suits leave fewer ways that qualify, so look
   * at this number again then.
   */
  amount: number
  /** As the crow flies from place to place, in metres. */
  lengths: [shortest: number, longest: number]
  /**
   * Judges one place by itself, without knowing the way or the neighbouring places. A rule about
   * where a way starts or ends belongs in suits.
   */
  mayPass: (node: TrailNode) => boolean
  /**
   * The order matters: a bike tour may start at a mountain station and end in a village, but the
   * reverse is refused unless the station is itself a village. For a loop pass the same object
   * twice, not a copy, because the snowshoe style compares the ends with ===. A style that cares
   * only for the start may leave out the second parameter.
   */
  suits: (start: TrailNode, end: TrailNode) => boolean
  /** Elsewhere a tour through a village would rather begin there. */
  passesVillages?: boolean
  /**
   * Left out, it is undefined and counts as false. Freeride and toboggan runs set it in addition
   * to their rules for start and end, since the two ends alone can't show what the way does in
   * between.
   */
  onlyDownhill?: boolean
  /** Metres above the start. */
  climbsAtMost?: number
  /** The sort of tour, by its highest point and its length in metres. */
  category: (altitude: number, distance: number) => TourFacts['category']
  /** Kilometres an hour on the flat, metres an hour up and down. */
  pace: [flat: number, up: number, down: number]
  /** Metres of climb, or of long descent, from which a tour is easy, of medium difficulty, difficult. */
  grades: [easy: number, intermediate: number, difficult: number]
  /** From the gentlest on; a tour that has none here is not graded. */
  difficulties: TourFacts['figures']['difficulty'][]
  /** Months at their best below 1900 metres, below 2400 metres and above. */
  seasons: [low: number[], middle: number[], high: number[]]
  /** Put before the places in a title. */
  title: Texts
  /**
   * First sentences by where the way leads, "stroll" for short ones in the valley, "other" for what has none. Words: start, end, via, km, hours ("an hour"),
   * ascent, descent, and with their prepositions from (the start), over (the highest place on the way) and to (the end).
   */
  openings: { other: Texts[]; stroll?: Texts[] } & { [Kind in WayKind]?: Texts[] }
  /** How the way back is told where one does not walk it. */
  descents?: Texts[]
  /** For the two easier and the two harder grades. */
  advice: [easy: Texts[], hard: Texts[]]
  /**
   * One pair for the whole style, English first and German second as in the sentences above. These
   * texts contain no words in braces and don't depend on the grade, so they have to fit the
   * gentlest and the hardest tour of the style alike. The same holds for safety.
   */
  equipment: Texts
  safety: Texts
}

/** Nothing else is at its best in January. */
export const isWinterTour = ({ seasons: [low] }: TourStyle) => low.includes(1)

/**
 * In the order of the season, not sorted by number. It contains 1, so a style with this as its
 * first season list counts as a winter tour in isWinterTour. The styles share this one array, and
 * changing it in place through one of them would change the others.
 */
const winter = [12, 1, 2, 3]
/**
 * Used in opposite ways: hikes, bike tours and winter walks may start at these places, freeride
 * has to, and a ski tour must not end at one. The entries are compared with a node's id as plain
 * strings, so a misspelt one raises no type error and simply never matches.
 */
const mountainStations = ['corn-fura', 'plaun-fura', 'plaun-alba', 'muot-sarnura', 'plaun-curtins']
/**
 * Extra starts for hikes and ski tours, next to the villages. The other styles don't look at this
 * list, so a bike tour can't begin at 'alp-tamberla' unless that node is marked as a village.
 */
const trainStops = ['alp-tamberla', 'ospizi-lischna']
/**
 * Read only by mayPass of the winter walks, where it widens the way beyond the valley. Being
 * listed here lets a walk pass a place but doesn't make it a start: suits asks for a village or a
 * mountain station there.
 */
const sunnyPlaces = ['motta-sulagl', 'fedra', 'alp-sursila', 'alp-pruevada', 'alp-fuorna', 'blais-tschierv']

/**
 * Four names stand against three thresholds in grades, since a tour below the first threshold has
 * a grade too. With the hike values 120, 450 and 950, a climb of 100 metres is VERYEASY, 120 is
 * EASY, 500 is INTERMEDIATE and 950 is DIFFICULT. Keep the order when changing an entry, as the
 * names have to rise with the thresholds.
 */
const usualDifficulties: TourStyle['difficulties'] = ['VERYEASY', 'EASY', 'INTERMEDIATE', 'DIFFICULT']

/**
 * Each entry has openings under other, the one list the type insists on. A cross-country track
 * along the valley draws on it, for instance, because that style adds only round. The round
 * sentences do without {to}, as a loop ends where it began, and use {over} instead. Keep the same
 * words in braces in both languages of a pair, or one of them loses a fact.
 */
export const tourStyles: TourStyle[] = [
  {
    type: 'hike-trail',
    amount: 206,
    lengths: [2200, 13_500],
    // One node is left out by its exact id, and altitude sets no limit. That leaves room for the
    // topmost category, which needs a highest point above 2900 metres.
    mayPass: ({ id }) => id !== 'piz-tamberla',
    // Only the start counts, so a hike may end at a summit, a lake or a hut alike. The category
    // below tests the highest band first: a highest point of 2500 metres gives
    // 'tour-subcategory-13' whatever the length. Distance matters only up to an altitude of 1880,
    // where a way of 6500 metres gives 'tour-subcategory-12' and one of exactly 6000 gives
    // 'tour-subcategory-11', as the comparisons are strict.
    suits: start => start.isVillage || mountainStations.includes(start.id) || trainStops.includes(start.id),
    category: (altitude, distance) =>
      altitude > 2900
        ? 'tour-subcategory-14'
        : altitude > 2300
          ? 'tour-subcategory-13'
          : altitude > 1880 || distance > 6000
            ? 'tour-subcategory-12'
            : 'tour-subcategory-11',
    pace: [4.5, 450, 1100],
    grades: [120, 450, 950],
    difficulties: usualDifficulties,
    seasons: [
      [4, 5, 6, 7, 8, 9, 10, 11],
      [6, 7, 8, 9, 10],
      [7, 8, 9],
    ],
    title: ['', ''],
    openings: {
      summit: [
        [
          'A summit for a clear day, with {ascent} metres of ascent {to}.',
          'Ein Gipfel für einen klaren Tag, mit {ascent} Höhenmetern {to}.',
        ],
        [
          '{hours} {from} {to}, for people who are sure on their feet.',
          '{hours} {from} {to}, für trittsichere Leute.',
        ],
        [
          'One of the great viewpoints of the valley. The last hour {to} goes over rock and scree.',
          'Einer der grossen Aussichtspunkte im Tal. Die letzte Stunde {to} führt über Fels und Geröll.',
        ],
        [
          'Plan the whole day: it is a long climb {from}, and you will want to stay at the top.',
          'Für diese Tour braucht es den ganzen Tag: Der Aufstieg {from} ist lang, und oben möchte man bleiben.',
        ],
        [
          'Better as a second or third tour, when you are used to the altitude: {from} {to}.',
          'Besser erst als zweite oder dritte Tour, wenn man sich an die Höhe gewöhnt hat: {from} {to}.',
        ],
      ],
      pass: [
        [
          'Up to the pass {from}: {ascent} metres of ascent, first on grass and later over stones.',
          'Hinauf zum Pass: {ascent} Höhenmeter {from}, zuerst auf Gras, später über Steine.',
        ],
        [
          'From the top you look into the next valley. {hours} {from}.',
          'Oben sieht man ins nächste Tal. {hours} {from}.',
        ],
        [
          'A quiet tour {to}; most people turn round earlier.',
          'Eine ruhige Tour {to}; die meisten kehren früher um.',
        ],
        [
          'Fresh air even in August: {km} kilometres {from} {to}.',
          'Auch im August frische Luft: {km} Kilometer {from} {to}.',
        ],
      ],
      lake: [
        [
          'This hike ends at a mountain lake, {hours} {from}.',
          'Diese Wanderung endet an einem Bergsee, {hours} {from}.',
        ],
        [
          'Take a towel, at least for your feet: the path leads {to}.',
          'Ein Badetuch einpacken, wenigstens für die Füsse: Der Weg führt {to}.',
        ],
        ['A good choice for a hot day, {from} {to}.', 'Ein gutes Ziel für einen heissen Tag: {from} {to}.'],
        [
          'A steady climb with water at the end: {ascent} metres {to}.',
          'Ein gleichmässiger Aufstieg mit Wasser am Ziel: {ascent} Höhenmeter {to}.',
        ],
        [
          'Bring a picnic; the nicest places are right by the water. {km} kilometres {from}.',
          'Picknick mitnehmen, die schönsten Plätze liegen direkt am Wasser. {km} Kilometer {from}.',
        ],
      ],
      hut: [
        [
          'There is something to eat at the end: {hours} {from} {to}.',
          'Am Ziel gibt es etwas zu essen: {hours} {from} {to}.',
        ],
        [
          'A classic outing {from}: up {to}, a long break and back.',
          'Ein klassischer Ausflug {from}: hinauf {to}, lange Pause und zurück.',
        ],
        [
          'Pack light: there is food at the end. {km} kilometres {from} {to}.',
          'Der Rucksack kann leicht bleiben, gegessen wird am Ziel. {km} Kilometer {from} {to}.',
        ],
        [
          'A hike with a terrace at the end, {ascent} metres higher than the start.',
          'Eine Wanderung mit einer Terrasse am Ziel, {ascent} Meter höher als der Start.',
        ],
        [
          'Half a day {from} {to}, with time for a long lunch.',
          'Ein halber Tag {from} {to}, mit Zeit für ein langes Mittagessen.',
        ],
      ],
      view: [
        ['For the view: {ascent} metres up {to}.', 'Für die Aussicht: {ascent} Höhenmeter hinauf {to}.'],
        [
          'A good first tour {from}; at the end you see the whole valley.',
          'Eine gute erste Tour {from}; am Schluss sieht man das ganze Tal.',
        ],
        [
          'Go up in the afternoon and stay for the evening light: {from} {to}.',
          'Am Nachmittag hinauf und für das Abendlicht bleiben: {from} {to}.',
        ],
        [
          'Uphill for {hours}, and the view gets wider all the time.',
          '{hours} bergauf, und die Aussicht wird immer weiter.',
        ],
      ],
      down: [
        [
          'The lift does the climbing; on foot it is all downhill {to}.',
          'Den Aufstieg übernimmt die Bahn; zu Fuss geht es nur noch hinunter {to}.',
        ],
        [
          'Easy on the lungs, harder on the knees: {descent} metres down {to}.',
          'Leicht für die Lunge, streng für die Knie: {descent} Höhenmeter hinunter {to}.',
        ],
        [
          'A pleasant way back after a day up there: {km} kilometres {from} {to}.',
          'Ein schöner Rückweg nach einem Tag in der Höhe: {km} Kilometer {from} {to}.',
        ],
        [
          'On foot {from} down {to}, {hours} without the breaks.',
          'Zu Fuss {from} hinunter {to}, {hours} ohne Pausen.',
        ],
      ],
      valley: [
        [
          '{km} kilometres along the valley floor; you can get on a bus or train in every village.',
          '{km} Kilometer durch den Talboden; in jedem Dorf kann man in den Bus oder Zug steigen.',
        ],
        [
          'A long hike with hardly a slope: {from} {to}.',
          'Eine lange Wanderung fast ohne Steigung: {from} {to}.',
        ],
        [
          '{hours} on foot {from} {to}, and back by bus or train.',
          '{hours} zu Fuss {from} {to}, zurück mit Bus oder Bahn.',
        ],
        [
          'For days when there are clouds on the mountains: {from} {to}.',
          'Für Tage, an denen die Berge in den Wolken stecken: {from} {to}.',
        ],
      ],
      stroll: [
        [
          'An easy walk {from} {to}, good for the day you arrive.',
          'Ein leichter Weg {from} {to}, gut für den Anreisetag.',
        ],
        [
          '{km} kilometres without a steep stretch, {from} {to}.',
          '{km} Kilometer ohne steile Stelle, {from} {to}.',
        ],
        [
          'On foot {from} {to}, and back by bus or train.',
          'Zu Fuss {from} {to} und mit Bus oder Bahn zurück.',
        ],
        [
          'Fine even in light rain: the path {from} {to} is firm.',
          'Auch bei leichtem Regen schön; der Weg {from} {to} ist befestigt.',
        ],
        [
          'Wide and level, so that you can walk side by side: {from} {to}.',
          'Breit und flach, sodass man nebeneinander gehen kann: {from} {to}.',
        ],
        [
          'A walk for the late afternoon, {from} {to}.',
          'Ein Spaziergang für den späten Nachmittag, {from} {to}.',
        ],
      ],
      round: [
        [
          'A round trip {from} {over}, {hours} without the breaks.',
          'Eine Runde {from} {over}, {hours} ohne Pausen.',
        ],
        [
          'You come back to where you left the car: {km} kilometres {from} {over}.',
          'Am Schluss steht man wieder beim Auto: {km} Kilometer {from} {over}.',
        ],
        [
          'Up on one side and down on the other, {from} {over}.',
          'Auf der einen Seite hinauf, auf der anderen hinunter: {from} {over}.',
        ],
        [
          'This loop is as nice the other way round: {from} {over}.',
          'Diese Runde ist auch in der Gegenrichtung schön: {from} {over}.',
        ],
      ],
      other: [
        [
          'Over the mountain instead of along the road: {from} {over} {to}.',
          'Über den Berg statt der Strasse entlang: {from} {over} {to}.',
        ],
        [
          'A varied hike {from} {to}, {hours} with a good climb.',
          'Eine abwechslungsreiche Wanderung {from} {to}, {hours} mit einem rechten Aufstieg.',
        ],
        [
          'There are shorter ways {to}, but none that leads {over}.',
          'Es gibt kürzere Wege {to}, aber keinen anderen {over}.',
        ],
        [
          'You meet no cars on these {km} kilometres {from} {to}.',
          'Auf diesen {km} Kilometern {from} {to} begegnet man keinem Auto.',
        ],
        ['A mountain lies in between: {from} {over} {to}.', 'Dazwischen liegt ein Berg: {from} {over} {to}.'],
      ],
    },
    advice: [
      [
        [
          'Good with children if you allow time for breaks.',
          'Gut mit Kindern, wenn genug Zeit für Pausen bleibt.',
        ],
        [
          'There are fountains on the way, one bottle is enough.',
          'Unterwegs hat es Brunnen, eine Flasche genügt.',
        ],
        ['Trainers with a good sole are enough.', 'Turnschuhe mit gutem Profil genügen.'],
        ['Dogs stay on the lead where cattle graze.', 'Wo Vieh weidet, gehören Hunde an die Leine.'],
        [
          'It is at its best early in the morning or towards evening.',
          'Am schönsten ist es früh am Morgen oder gegen Abend.',
        ],
      ],
      [
        ['You need sturdy shoes and some experience.', 'Es braucht feste Schuhe und etwas Bergerfahrung.'],
        [
          'Take a warm layer: at the top it can be ten degrees colder than in the village.',
          'Etwas Warmes mitnehmen: Oben kann es zehn Grad kälter sein als im Dorf.',
        ],
        [
          'In summer there are often thunderstorms in the afternoon, so start early.',
          'Im Sommer gibt es am Nachmittag oft Gewitter, darum früh starten.',
        ],
        [
          'Part of the route has no phone signal; tell somebody where you are going.',
          'Auf einem Teil der Strecke hat man keinen Empfang; besser jemandem sagen, wohin man geht.',
        ],
        ['Poles help on the way down.', 'Für den Abstieg helfen Stöcke.'],
      ],
    ],
    equipment: [
      'Hiking shoes with a good sole, sun cream, a warm layer and waterproofs.',
      'Wanderschuhe mit gutem Profil, Sonnencreme, etwas Warmes und etwas gegen Regen.',
    ],
    safety: [
      'Stay on the marked path, turn back if the weather changes, and give cows with calves a wide berth.',
      'Auf dem markierten Weg bleiben, bei Wetterumschwung umkehren und um Kühe mit Kälbern einen grossen Bogen machen.',
    ],
  },
  {
    type: 'bike-tour',
    amount: 93,
    lengths: [8000, 21_000],
    // Both conditions have to hold. The ceiling is strict, so a place at 2559 metres is allowed
    // and one at 2560 is not. 'cascada-nera' is left out by name, whatever its altitude.
    mayPass: ({ id, altitude }) => altitude < 2560 && id !== 'cascada-nera',
    // The brackets are needed because && binds more tightly than ||. Without them a village start
    // would be accepted with any end, even a summit. As written, village to village and mountain
    // station to village both suit, and so does a loop that comes back to its own village.
    suits: (start, end) => (start.isVillage || mountainStations.includes(start.id)) && end.isVillage,
    passesVillages: true,
    // Length plays no part here, unlike for hikes. A highest point of 1879 metres gives
    // 'tour-subcategory-21' and 1880 gives 'tour-subcategory-22'. Hikes use the same height but
    // compare with >, so there exactly 1880 still falls on the lower side.
    category: altitude => (altitude < 1880 ? 'tour-subcategory-21' : 'tour-subcategory-22'),
    pace: [14, 550, 6000],
    grades: [150, 500, 900],
    difficulties: ['ACCESSTRAIL', 'EASY', 'INTERMEDIATE', 'DIFFICULT'],
    seasons: [
      [4, 5, 6, 7, 8, 9, 10, 11],
      [6, 7, 8, 9, 10],
      [7, 8, 9],
    ],
    title: ['Bike tour', 'Biketour'],
    openings: {
      valley: [
        [
          'A leisurely ride along the valley floor, {km} kilometres {from} {to}.',
          'Gemütlich durch den Talboden, {km} Kilometer {from} {to}.',
        ],
        [
          'Quiet side roads and gravel {from} {to}; a trailer is no problem.',
          'Ruhige Nebenstrassen und Kies {from} {to}; auch mit Anhänger kein Problem.',
        ],
        [
          'One way by bike, back by bus or train: {from} {to}.',
          'Hin mit dem Velo, zurück mit Bus oder Bahn: {from} {to}.',
        ],
        [
          '{hours} on level paths, with a fountain in every village: {from} {to}.',
          '{hours} auf ebenen Wegen, mit einem Brunnen in jedem Dorf: {from} {to}.',
        ],
        ['Beside water nearly all the way, {from} {to}.', 'Fast immer dem Wasser entlang, {from} {to}.'],
      ],
      down: [
        [
          'The lift takes you and your bike up; {from} {to} it is mostly downhill.',
          'Die Bahn bringt einen samt Velo hinauf; {from} {to} geht es meist bergab.',
        ],
        [
          '{descent} metres of descent {to}; check your brakes first.',
          '{descent} Höhenmeter Abfahrt {to}; vorher die Bremsen prüfen.',
        ],
        [
          'More downhill than uphill: {km} kilometres {from} {to}.',
          'Mehr bergab als bergauf: {km} Kilometer {from} {to}.',
        ],
      ],
      round: [
        [
          'A loop {from} {over} with {ascent} metres of ascent.',
          'Eine Runde {from} {over} mit {ascent} Höhenmetern.',
        ],
        [
          '{km} kilometres {from} {over}, with the best descent at the end.',
          '{km} Kilometer {from} {over}, mit der schönsten Abfahrt am Schluss.',
        ],
        [
          'In summer many locals ride this loop after work: {from} {over}.',
          'Diese Runde fahren im Sommer viele Einheimische nach Feierabend: {from} {over}.',
        ],
        [
          'With a break it takes half a day, {from} {over} and back.',
          'Mit Pause ein halber Tag: {from} {over} und zurück.',
        ],
      ],
      other: [
        [
          '{ascent} metres of ascent and a long descent: {from} {over} {to}.',
          '{ascent} Höhenmeter bergauf und eine lange Abfahrt: {from} {over} {to}.',
        ],
        [
          'Gravel, roots and a few narrow bends, for riders with some practice: {from} {to}.',
          'Kies, Wurzeln und ein paar enge Kurven, für Leute mit etwas Übung: {from} {to}.',
        ],
        [
          'A good tour for electric bikes, too: {km} kilometres {from} {over} {to}.',
          'Auch mit dem E-Bike eine gute Tour: {km} Kilometer {from} {over} {to}.',
        ],
        [
          'Mostly gravel road, the rest is trail: {from} {over} {to}.',
          'Zum grössten Teil Kiesstrasse, der Rest ist Trail: {from} {over} {to}.',
        ],
        [
          'The climb is at the beginning and in the shade, if you start early {from}.',
          'Wer früh startet, hat den Aufstieg {from} im Schatten.',
        ],
        ['{hours} of riding without the breaks, {from} {to}.', '{hours} reine Fahrzeit, {from} {to}.'],
      ],
    },
    advice: [
      [
        ['Please ring your bell before you overtake walkers.', 'Vor dem Überholen bitte klingeln.'],
        [
          'Close the pasture gates behind you, even if you found them open.',
          'Weidegatter wieder schliessen, auch wenn sie offen standen.',
        ],
        [
          'In the morning the ground is firm and there is little traffic.',
          'Am Morgen ist der Boden fest und wenig los.',
        ],
      ],
      [
        ['With an electric bike start with a full battery.', 'Mit dem E-Bike voll geladen starten.'],
        ['Some short stretches are easier on foot.', 'Ein paar kurze Stellen gehen zu Fuss besser.'],
        [
          'Carry a spare tube; the nearest workshop is down in the valley.',
          'Ersatzschlauch mitnehmen; die nächste Werkstatt ist unten im Tal.',
        ],
        ['After rain the roots are slippery.', 'Nach Regen sind die Wurzeln rutschig.'],
      ],
    ],
    equipment: [
      'Helmet, gloves, a spare tube and lights for the tunnels.',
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
    lengths: [1800, 8000],
    // Outside the valley only the eleven places in the two lists are open to a winter walk. They
    // are joined anew on each such call, so an addition to either list takes effect here too.
    // Altitude isn't tested; climbsAtMost limits the height instead.
    mayPass: node => isInValley(node) || [...mountainStations, ...sunnyPlaces].includes(node.id),
    // A village start suits with any end, so a walk may climb to a sunny place. From a mountain
    // station that is no village, the walk has to come down into the valley. The limit below is
    // relative to the start: a walk that begins at 1800 metres may go up to 2130.
    suits: (start, end) => start.isVillage || (mountainStations.includes(start.id) && isInValley(end)),
    climbsAtMost: 330,
    // The winter styles have one category each, whatever the altitude and length. TypeScript
    // accepts a function without parameters where two are declared. What still tells these walks
    // apart is the climb: 250 metres make one EASY, 300 make it INTERMEDIATE.
    category: () => 'tour-subcategory-31',
    pace: [4, 380, 900],
    grades: [80, 300, 700],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Winter walk', 'Winterwanderung'],
    openings: {
      down: [
        [
          'Up by lift, down on foot through the winter forest: {from} {to}.',
          'Mit der Bahn hinauf und zu Fuss durch den Winterwald hinunter: {from} {to}.',
        ],
        [
          'From the sunny terrace down into the valley, {hours} {from} {to}.',
          'Von der Sonnenterrasse ins Tal, {hours} {from} {to}.',
        ],
      ],
      round: [
        [
          'A winter loop {from} {over}, {hours} on packed snow.',
          'Eine Winterrunde {from} {over}, {hours} auf gewalztem Schnee.',
        ],
      ],
      valley: [
        [
          'A groomed winter path {from} {to}, {km} kilometres.',
          'Ein präparierter Winterweg {from} {to}, {km} Kilometer.',
        ],
        [
          'Snow under your boots and hardly a slope: {from} {to}.',
          'Schnee unter den Schuhen und kaum Steigung: {from} {to}.',
        ],
        [
          'A walk for the afternoon, {hours} {from} {to}.',
          'Ein Spaziergang für den Nachmittag, {hours} {from} {to}.',
        ],
        [
          'For days without skis: {from} {to} on foot, and back by bus or train.',
          'Für Tage ohne Ski: zu Fuss {from} {to}, zurück mit Bus oder Bahn.',
        ],
        [
          'Level and well signposted, {km} kilometres {from} {to}.',
          'Flach und gut beschildert, {km} Kilometer {from} {to}.',
        ],
      ],
      other: [
        [
          'A winter path that climbs: {ascent} metres up {to}, on packed snow.',
          'Ein Winterweg mit Steigung: {ascent} Höhenmeter {to}, auf gewalztem Schnee.',
        ],
        ['A leisurely walk in the sun, {from} {to}.', 'Ohne Eile und an der Sonne {from} {to}.'],
        ['{hours} on foot through the snow, {from} {to}.', '{hours} zu Fuss durch den Schnee, {from} {to}.'],
      ],
    },
    advice: [
      [
        [
          'The path is rolled every morning; after fresh snow it is ready at ten.',
          'Der Weg wird jeden Morgen gewalzt; nach Neuschnee ist er um zehn Uhr bereit.',
        ],
        ['Prams with large wheels manage well.', 'Mit grossen Rädern geht es auch mit dem Kinderwagen.'],
        [
          'Gloves, a hat and a thermos flask are worth bringing.',
          'Handschuhe, Mütze und Thermosflasche lohnen sich.',
        ],
        ['You can bring a sledge.', 'Schlitten dürfen mit.'],
      ],
      [['Shoes with a good sole and poles help.', 'Gutes Profil und Stöcke helfen.']],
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
    mayPass: isInValley,
    // The end needs no condition for the terrain, as mayPass is isInValley itself and holds the
    // track to the valley. A track may end at a valley place that is no village, or return to its
    // start, for which there is a round opening.
    suits: start => start.isVillage,
    // The top grade comes sooner here than in any other style: a climb of 320 metres is already
    // DIFFICULT, while for a hike or a ski tour it is only EASY. Raising the thresholds would also
    // move tracks to the easy half of advice.
    category: () => 'tour-subcategory-32',
    pace: [10, 600, 3000],
    grades: [60, 160, 320],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Cross-country track', 'Loipe'],
    openings: {
      other: [
        [
          'Classic and skating, groomed every night: {from} {to}.',
          'Klassisch und Skating, jede Nacht frisch präpariert: {from} {to}.',
        ],
        ['{km} kilometres {from} {to}, mostly flat.', '{km} Kilometer {from} {to}, meistens flach.'],
        [
          'Good for practising, with long level stretches {from} {to}.',
          'Gut zum Üben, mit langen flachen Stücken {from} {to}.',
        ],
        [
          'One way on skis, back by bus or train: {from} {to}.',
          'Hin auf Ski, zurück mit Bus oder Bahn: {from} {to}.',
        ],
        [
          'In the morning the track is hard and fast: {hours} {from} {to}.',
          'Am Morgen ist die Spur hart und schnell: {hours} {from} {to}.',
        ],
        [
          'A part of the long track through the valley, {from} {to}.',
          'Ein Teil der langen Loipe durch das Tal, {from} {to}.',
        ],
      ],
      round: [
        [
          'A loop {from} {over}, good for a second lap.',
          'Eine Runde {from} {over}, die man gut zweimal laufen kann.',
        ],
      ],
    },
    advice: [
      [
        [
          'You need a track pass; children under sixteen ski free.',
          'Es braucht einen Loipenpass; Kinder unter sechzehn laufen gratis.',
        ],
        ['Please ski in the marked direction.', 'Bitte in der markierten Richtung laufen.'],
        [
          'Beginners find a level field for practising at the start.',
          'Für Anfänger gibt es beim Einstieg ein flaches Übungsfeld.',
        ],
      ],
      [
        ['On the short descents keep to the right.', 'In den kurzen Abfahrten rechts bleiben.'],
        ['Take something to drink.', 'Etwas zu trinken mitnehmen.'],
      ],
    ],
    equipment: [
      'Classic or skating skis, thin gloves, and a dry shirt for the way home.',
      'Klassische oder Skating-Ski, dünne Handschuhe und ein trockenes Leibchen für den Heimweg.',
    ],
    safety: [
      'Step off the track when you stop. Cross frozen lakes only on the marked line.',
      'Für Pausen die Spur freigeben. Gefrorene Seen nur auf der markierten Linie queren.',
    ],
  },
  {
    type: 'back-country-skiing',
    amount: 36,
    lengths: [3000, 11_500],
    mayPass: () => true,
    // Three conditions have to hold together. The brackets keep the choice of start in one piece;
    // without them a village start would be enough, whatever the end. The end has to lie above
    // 2350 metres, so 2351 suits and 2350 doesn't. A mountain station is refused as the end even
    // when it is high enough.
    suits: (start, end) =>
      (start.isVillage || trainStops.includes(start.id)) &&
      end.altitude > 2350 &&
      !mountainStations.includes(end.id),
    // At 380 metres an hour a climb of 1140 metres takes three hours. The way down is told in
    // descents, which no other style has. In that block each row is one pair, with a bar between
    // English and German. The sentence on the avalanche bulletin stands in both halves of advice,
    // because a tour belongs to only one of them.
    category: () => 'tour-subcategory-33',
    pace: [5, 380, 6000],
    grades: [300, 700, 1150],
    difficulties: usualDifficulties,
    seasons: [
      [1, 2, 3],
      [1, 2, 3, 4],
      [2, 3, 4, 5],
    ],
    title: ['Ski tour', 'Skitour'],
    openings: {
      other: [
        [
          '{ascent} metres of ascent {from} {to}, on skins all the way.',
          '{ascent} Höhenmeter {from} {to}, die ganze Strecke mit Fellen.',
        ],
        [
          'Among the ski tours of the valley this is a classic: {from} {to}.',
          'Unter den Skitouren im Tal ein Klassiker: {from} {to}.',
        ],
        [
          'If you start {from} before it gets light, you have firm snow on the way down.',
          'Wer {from} vor Tagesanbruch startet, hat für die Abfahrt festen Schnee.',
        ],
        ['Best after a few cold days: {from} {to}.', 'Am besten nach ein paar kalten Tagen: {from} {to}.'],
        [
          'Allow {hours} for the climb {to}, and enough time for the descent.',
          'Für den Aufstieg {to} {hours} einrechnen, und genug Zeit für die Abfahrt.',
        ],
        ['Few tracks and plenty of peace: {from} {to}.', 'Wenig Spuren und viel Ruhe: {from} {to}.'],
      ],
    },
    advice: [
      [
        [
          'The guides’ office in Selvarun leads groups of six.',
          'Das Bergführerbüro in Selvarun führt Gruppen von sechs Personen.',
        ],
        [
          'Read the avalanche bulletin the evening before and once more in the morning.',
          'Das Lawinenbulletin am Vorabend lesen und am Morgen nochmals.',
        ],
      ],
      [
        [
          'Read the avalanche bulletin the evening before and once more in the morning.',
          'Das Lawinenbulletin am Vorabend lesen und am Morgen nochmals.',
        ],
        [
          'In spring be off the steep slopes by eleven.',
          'Im Frühling bis elf Uhr aus den steilen Hängen sein.',
        ],
        ['Ski crampons are useful on the steep parts.', 'An den steilen Stellen sind Harscheisen nützlich.'],
      ],
    ],
    descents: textRows(`
      The time is for the climb; you ski down the same slopes. | Die Zeit gilt für den Aufstieg; die Abfahrt führt über dieselben Hänge.
      The descent follows the track of the climb and is not part of the time given. | Die Abfahrt folgt der Aufstiegsspur und ist in der Zeit nicht inbegriffen.
      On the way down keep to the slopes you have seen on the way up. | Für die Abfahrt die Hänge nehmen, die man vom Aufstieg kennt.
      Allow another hour for the descent, with a rest in the sun. | Für die Abfahrt noch eine Stunde einrechnen, mit einer Pause an der Sonne.
    `),
    equipment: [
      'Touring skis with skins and crampons, transceiver, shovel and probe for each person.',
      'Tourenski mit Fellen und Harscheisen, für jede Person Suchgerät, Schaufel und Sonde.',
    ],
    safety: [
      'Only with avalanche training or a guide. Stay out of the wildlife refuges.',
      'Nur mit Lawinenkenntnis oder Bergführer. Die Wildruhezonen meiden.',
    ],
  },
  {
    type: 'freeride-skiing',
    amount: 11,
    lengths: [1500, 9000],
    // No place is ruled out, as for ski tours, so the run is shaped by the rest: its two ends, at
    // most 9000 metres of length, and onlyDownhill. Loosening one of those meets no second check
    // here.
    mayPass: () => true,
    // A village isn't enough as a start, unlike for bike tours. A new entry in mountainStations
    // therefore opens freeride runs from that place, along with hikes, bike tours and winter
    // walks.
    suits: (start, end) => mountainStations.includes(start.id) && end.isVillage,
    onlyDownhill: true,
    // Two thresholds of 0 lift every run past the two easier grades: 500 metres of descent make it
    // INTERMEDIATE, and from 700 on it is DIFFICULT. That is why the first half of advice can be
    // an empty list. Raise the zeros and an easy run becomes possible, so that half would then
    // need sentences of its own.
    category: () => 'tour-subcategory-34',
    pace: [12, 400, 6000],
    grades: [0, 0, 700],
    difficulties: usualDifficulties,
    seasons: [winter, winter, winter],
    title: ['Freeride', 'Freeride'],
    openings: {
      other: [
        [
          'Away from the slopes {from} {to}, {descent} metres of descent.',
          'Abseits der Pisten {from} {to}, {descent} Höhenmeter Abfahrt.',
        ],
        [
          'Worth getting up for after a night of snow: {from} {to}.',
          'Nach einer Schneenacht lohnt sich das Aufstehen: {from} {to}.',
        ],
        ['Open slopes at the top, forest below: {from} {to}.', 'Oben offene Hänge, unten Wald: {from} {to}.'],
        [
          'For good skiers with the right equipment: {from} {to}.',
          'Für sichere Fahrerinnen und Fahrer mit der richtigen Ausrüstung: {from} {to}.',
        ],
        [
          '{km} kilometres without a groomed metre, {from} {to}.',
          '{km} Kilometer ohne einen gewalzten Meter, {from} {to}.',
        ],
        [
          'Deep snow between the larches, if you know where to turn off: {from} {to}.',
          'Tiefschnee zwischen den Lärchen, wenn man weiss, wo man abbiegt: {from} {to}.',
        ],
      ],
    },
    advice: [
      [],
      [
        ['Never go alone, and only when the gate is open.', 'Nie allein und nur, wenn das Tor offen ist.'],
        ['The last part is flat; keep your speed.', 'Das letzte Stück ist flach; genug Schwung mitnehmen.'],
        [
          'Ask at the lift in the morning which slopes are open.',
          'Am Morgen bei der Bahn fragen, welche Hänge offen sind.',
        ],
        ['A guide knows where the snow is safe.', 'Ein Bergführer weiss, wo der Schnee sicher ist.'],
      ],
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
    lengths: [2200, 8000],
    // The limit for passing lies 80 metres above the one for the end in suits. A trail may cross a
    // place at 2450 metres on the way to a lower end, but it can't finish there. From 2480 on a
    // place is out altogether.
    mayPass: ({ altitude }) => altitude < 2480,
    // Two shapes are allowed: a loop back to the same village, or a way out of the valley. The
    // comparison start === end is needed because a loop from a valley village also ends in the
    // valley and would otherwise be refused. Going from one valley village to another doesn't
    // suit. For a loop the limit of 2400 metres tests the village's own altitude.
    suits: (start, end) => start.isVillage && (start === end || !isInValley(end)) && end.altitude < 2400,
    // The third season list below differs from the other two: from 2400 metres up the best months
    // run from January to April. It concerns only a narrow band, as mayPass ends at 2480. The
    // first list still holds January, which makes this a winter tour.
    category: () => 'tour-subcategory-35',
    pace: [3.5, 330, 800],
    grades: [150, 400, 700],
    difficulties: usualDifficulties,
    seasons: [winter, winter, [1, 2, 3, 4]],
    title: ['Snowshoe tour', 'Schneeschuhtour'],
    openings: {
      round: [
        [
          'A snowshoe loop {from} {over}, {km} kilometres.',
          'Eine Schneeschuhrunde {from} {over}, {km} Kilometer.',
        ],
        [
          '{hours} in the snow, and you are back where you started: {from} {over}.',
          '{hours} im Schnee, und man ist wieder am Anfang: {from} {over}.',
        ],
      ],
      other: [
        [
          'Marked with pink poles, {ascent} metres of ascent {from} {to}.',
          'Mit pinken Stangen markiert, {ascent} Höhenmeter {from} {to}.',
        ],
        [
          'A quiet route {from} {to}, marked all the way.',
          'Eine ruhige Route {from} {to}, durchgehend markiert.',
        ],
        [
          '{hours} through the snow {to}; the way back is quicker.',
          '{hours} durch den Schnee {to}; zurück geht es schneller.',
        ],
        [
          'Nicest on the morning after a snowfall: {from} {to}.',
          'Am schönsten am Morgen nach einem Schneefall: {from} {to}.',
        ],
        [
          'Through the forest first, then out into the sun: {from} {to}.',
          'Zuerst durch den Wald, dann hinaus an die Sonne: {from} {to}.',
        ],
      ],
    },
    advice: [
      [
        ['Snowshoes are for hire in every village.', 'Schneeschuhe kann man in jedem Dorf mieten.'],
        [
          'Stay between the poles; outside them the animals rest.',
          'Zwischen den Stangen bleiben; ausserhalb ruhen die Tiere.',
        ],
        ['With a full moon you hardly need a lamp.', 'Bei Vollmond braucht es kaum eine Lampe.'],
      ],
      [
        ['The climb takes time; start before ten.', 'Der Aufstieg braucht Zeit; vor zehn Uhr starten.'],
        ['Check the avalanche bulletin before you go.', 'Vor dem Start das Lawinenbulletin lesen.'],
      ],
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
    lengths: [1500, 7000],
    // The ^ and the hyphen matter: an id with "lej" further in, or one that merely begins with
    // those letters, still passes. The pattern has no g flag, so one call of test doesn't
    // influence the next. Places from 2460 metres up are out whatever their id.
    mayPass: ({ id, altitude }) => altitude < 2460 && !/^(lej|chamanna)-/.test(id),
    // Both checks on the start are needed, as a village need not be in the valley and a valley
    // place need not be a village. The end has to be a village and the start must not be one, so
    // they can never be the same node. That is why this style has no round openings.
    suits: (start, end) => !start.isVillage && !isInValley(start) && end.isVillage,
    onlyDownhill: true,
    // A position looked up in the empty difficulties list gives undefined, so don't count on a
    // grade for these runs. The thresholds stay because the type asks for three numbers. One
    // opening uses {end}, the bare name, because the sentence brings its own preposition: "get up
    // again in Selvarun". With {to} there would be two.
    category: () => 'tour-subcategory-36',
    pace: [10, 400, 3000],
    grades: [0, 300, 900],
    difficulties: [],
    seasons: [winter, winter, winter],
    title: ['Toboggan run', 'Schlittelweg'],
    openings: {
      other: [
        ['{km} kilometres on a sledge, {from} {to}.', '{km} Kilometer auf dem Schlitten, {from} {to}.'],
        ['A run for the whole family, {from} {to}.', 'Eine Bahn für die ganze Familie, {from} {to}.'],
        [
          '{descent} metres of descent {to}, with wide bends.',
          '{descent} Höhenmeter hinunter {to}, mit weiten Kurven.',
        ],
        [
          'Sit down at the top and get up again in {end}.',
          'Oben aufsitzen und erst in {end} wieder absteigen.',
        ],
      ],
    },
    advice: [
      [
        ['On Fridays the run is lit until ten.', 'Am Freitag ist die Bahn bis zehn Uhr beleuchtet.'],
        [
          'Children need a helmet; you can borrow one.',
          'Kinder brauchen einen Helm; man kann ihn ausleihen.',
        ],
      ],
      [
        ['In the morning the run is icy and fast.', 'Am Morgen ist die Bahn eisig und schnell.'],
        [
          'Sledges with a brake are the better choice here.',
          'Hier ist ein Schlitten mit Bremse die bessere Wahl.',
        ],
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
