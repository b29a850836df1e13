/*
 * Holds the shop's catalogue and the helpers that look products up and read days out of somebody's
 * choices. Each product carries its own texts, the attributes to ask for and a price function that
 * turns the choices into francs for one item; the templates outing and good fill in what their
 * kinds have in common. The list goes through keptToSeasons once, when the module loads, and the
 * exported lookup works on that result. Prices here are before discounts and not yet rounded,
 * which is left to the pricing code.
 */
import type { Moment } from 'moment-timezone'
import { localNow, localTime } from '../../localTime'
import { type Localized, text } from '../Localized'
import {
  type Attribute,
  answer,
  anyOf,
  atLeast,
  type Condition,
  choice,
  dayAndTime,
  equals,
  guestFields,
  hidden,
  LAST_LIFT,
  note,
  oneDay,
  oneOf,
  pick,
  quantities,
  severalDays,
} from './attributes'
import { keptToSeasons } from './seasons'
import { ridesBeforeSunrise } from './sunrise'

/**
 * What somebody has chosen so far, keyed by attributeId. The values come from outside and may be
 * missing or of any type, which is why the code below turns them into strings or numbers before it
 * uses them.
 */
type Choices = Record<string, unknown>

interface Addon {
  id: string
  title: Localized
  description: Localized
  /** For one item, in francs. */
  price: number
  /**
   * A condition on the choices. The cancellation cover of the mountain pass, for one, needs at
   * least two days, and pricing leaves it out when the condition doesn't hold, even if it was
   * ticked.
   */
  requiredVariants?: Condition
}

/**
 * One entry of the catalogue. The optional fields decide how it is treated elsewhere: shipping
 * puts it in the parcel and leaves it without a ticket, and earlyBird opens it to the early
 * booking discount.
 */
export interface Product {
  /**
   * Has to be unique, since productWith takes the first match. It is also part of the picture's
   * file name, and orders make a gift card for the id gift-card, so a new id needs changes there
   * too.
   */
  id: string
  /** The section of the shop, which is also its catalogue. */
  section: string
  /**
   * Ids of the categories or shelves under which a section lists the product. An id that the
   * section doesn't have leaves the product out of the grouped layout's groups.
   */
  categories: string[]
  title: Localized
  shortDescription: Localized
  description: Localized
  /** What its pictures show. */
  motif: string
  /**
   * What is asked once for the product. Pricing tries out the open values of these attributes
   * only, and the chosen titles join the product's name in this order.
   */
  common: Attribute[]
  /** Without them an item is for whoever holds it. */
  guest?: Attribute[]
  /**
   * Asked for each item, next to the guest. The price should not depend on these answers, because
   * possiblePrices doesn't try out their values.
   */
  further?: Attribute[]
  addons: Addon[]
  /** For one item, in francs, once everything is chosen. */
  price(choices: Choices): number
  /** Bought early it costs less. */
  earlyBird?: boolean
  /** Comes by post. */
  shipping?: number
  /** Further pictures push the choices off the first screen, so only what sells by its views has them. */
  hasGallery?: boolean
  /** Shown to guests who have hidden listings switched on. */
  isHidden?: boolean
}

/** Guests pay by their age. */
const guestsByAge = quantities(text('Guests', 'Gäste'), [
  ['adult', 'Adult', 'Erwachsen', '18 and older', '18 und älter', [18, 120]],
  ['youth', 'Youth', 'Jugend', '13 to 17', '13 bis 17', [13, 17]],
  ['child', 'Child', 'Kind', '6 to 12, half the price', '6 bis 12, zum halben Preis', [6, 12]],
  ['infant', 'Small child', 'Kleinkind', 'Up to 5, free', 'Bis 5, gratis', [0, 5]],
])
/** Without a note, so that each row shows its price. */
const adultsAndChildren = quantities(text('Guests', 'Gäste'), [
  ['adult', 'Adult', 'Erwachsen', '', ''],
  ['minor', 'Child up to 17', 'Kind bis 17', '', ''],
])
/**
 * The keys are the ids of the two lists above, so a new age group needs its share here. Without
 * one it pays the full price.
 */
const shareOfAge: Record<string, number> = { adult: 1, youth: 0.75, child: 0.5, minor: 0.5, infant: 0 }
/**
 * Francs for an adult's first day, by area. An area that is missing here costs 0 in forLifts, so a
 * new choice of ticketTypeId needs its rate in this table.
 */
const dayRates: Record<string, number> = {
  valley: 82,
  'corn-fura': 74,
  'plaun-alba': 66,
  'plaun-curtins': 38,
}

/**
 * Takes the adult price first and the choices later, so that the result can serve as a product's
 * price function: byAge(48) gives 36 for a youth. The fallback must be ?? and not ||, or the share
 * of 0 for small children would turn into the full price.
 */
const byAge =
  (price: number) =>
  ({ category }: Choices) =>
    price * (shareOfAge[`${category}`] ?? 1)

/** The more days, the less each of them costs. Until they are chosen, the fewest count. */
const forLifts = ({ ticketTypeId, numberOfDays, category }: Choices) => {
  // Plaun Curtins is sold for a single day and every other area from two days on, so these are the
  // fewest that can be chosen. The count normally comes from choicesOf, which derives it from the
  // first and last day.
  const days = Number(numberOfDays ?? (ticketTypeId === 'plaun-curtins' ? 1 : 2))
  // Each day after the first takes 4 % off the daily rate, up to the seventh, where it stays at 76
  // %. Five days in the whole valley cost 82 * 0.84 * 5 = 344.40 for an adult, ten days 82 * 0.76
  // * 10 = 623.20.
  const rate = (dayRates[`${ticketTypeId}`] ?? 0) * (1 - 0.04 * (Math.min(days, 7) - 1))
  return byAge(rate * days)({ category })
}

/**
 * Both languages in the order that text expects, so that a pair can be spread straight into it.
 */
type Texts = [en: string, de: string]

/** Booked for a day, and paid by the head. */
const outing = (
  id: string,
  motif: string,
  price: number,
  closesAt: string,
  title: Texts,
  short: Texts,
  long: Texts,
): Product => ({
  id,
  section: 'activities',
  categories: [id],
  title: text(...title),
  shortDescription: text(...short),
  description: text(...long),
  motif,
  common: [oneDay(60, closesAt), adultsAndChildren],
  addons: [],
  price: byAge(price),
})

/** Comes by post. */
const good = (
  id: string,
  shelf: string,
  motif: string,
  price: number,
  title: Texts,
  short: Texts,
): Product => ({
  id,
  section: 'goods',
  categories: [shelf],
  title: text(...title),
  shortDescription: text(...short),
  description: text(`${short[0]}. With you within three days.`, `${short[1]}. In drei Tagen bei dir.`),
  motif,
  common: [quantities(text('Quantity', 'Anzahl'), [['piece', 'Quantity', 'Anzahl', '', '']])],
  addons: [],
  // Returns the number handed to good, whatever is chosen. It is the price of one item, without
  // the parcel.
  price: () => price,
  shipping: 7,
})

/**
 * The order here is the order in the shop, as the filters and maps that follow keep it. An entry
 * may start from a template and replace parts of it, as the baths do with their add-ons; such
 * fields must stand after the spread, or the template would win.
 */
const assortment: Product[] = [
  {
    id: 'day-pass',
    section: 'tickets',
    categories: ['mountains'],
    title: text('Day pass', 'Tageskarte'),
    shortDescription: text('All lifts of the valley for one day', 'Alle Anlagen des Tals für einen Tag'),
    description: text(
      'From the first car to the last run, on all four mountains. It costs less the earlier you buy it.',
      'Von der ersten Bahn bis zur letzten Abfahrt, auf allen vier Bergen. Je früher du kaufst, desto weniger kostet sie.',
    ),
    motif: 'cable-car',
    common: [oneDay(120, LAST_LIFT), guestsByAge, hidden('HiddenString2', 'ticketTypeId', 'valley')],
    guest: guestFields(true),
    addons: [
      {
        id: 'insurance',
        title: text('Rescue insurance', 'Rettungsversicherung'),
        description: text(
          'Covers **rescue on the mountain**, by sledge or helicopter.',
          'Deckt die **Rettung am Berg**, mit Schlitten oder Helikopter.',
        ),
        price: 5,
      },
    ],
    // Area and number of days are fixed here instead of being read from the choices. Without the
    // 1, forLifts would count two days, its minimum for the whole valley. An adult pays 82, a
    // youth 61.50 and a child 41.
    price: ({ category }) => forLifts({ ticketTypeId: 'valley', numberOfDays: 1, category }),
    earlyBird: true,
  },
  {
    id: 'mountain-pass',
    section: 'tickets',
    categories: ['mountains'],
    title: text('Mountain pass', 'Bergpass'),
    shortDescription: text('For one mountain or the whole valley', 'Für einen Berg oder das ganze Tal'),
    description: text(
      'One pass for two days or more, on Plaun Curtins for a single day. It costs less the earlier you buy it.\n\nWith a keycard you go straight to the gate. Without one you pick up a new card at any valley station.',
      'Ein Pass für zwei oder mehr Tage, am Plaun Curtins für einen einzigen. Je früher du kaufst, desto weniger kostet er.\n\nMit einer Keycard gehst du direkt ans Drehkreuz. Ohne holst du dir an einer Talstation eine neue.',
    ),
    motif: 'cable-car',
    common: [
      choice('ticketTypeId', text('Area', 'Gebiet'), [
        ['valley', 'Whole valley', 'Ganzes Tal'],
        ['corn-fura', 'Corn Furà', 'Corn Furà'],
        ['plaun-alba', 'Plaun Alba', 'Plaun Alba'],
        ['plaun-curtins', 'Plaun Curtins, one day', 'Plaun Curtins, ein Tag'],
      ]),
      severalDays(200, null, equals('ticketTypeId', 'valley')),
      severalDays(200, 7, anyOf(equals('ticketTypeId', 'corn-fura'), equals('ticketTypeId', 'plaun-alba'))),
      severalDays(200, 1, equals('ticketTypeId', 'plaun-curtins')),
      hidden('NumberOfDays2', 'numberOfDays'),
      guestsByAge,
      hidden('HiddenString2', 'channel', 'app'),
      note(
        'buses',
        text('The bus is included', 'Der Bus ist dabei'),
        text('Show your pass to the driver.', 'Zeig dem Fahrer deinen Pass.'),
        text('/pages/en/faq', '/pages/de/faq'),
        anyOf(equals('ticketTypeId', 'valley'), equals('ticketTypeId', 'corn-fura')),
      ),
    ],
    guest: guestFields(true),
    addons: [
      {
        id: 'insurance',
        title: text('Cancellation cover', 'Annullationsschutz'),
        description: text(
          'You get the days back **without a doctor’s note**, also if somebody of your group falls ill.',
          'Du bekommst die Tage **ohne Arztzeugnis** zurück, auch wenn jemand aus deiner Gruppe krank wird.',
        ),
        price: 9,
        requiredVariants: atLeast('numberOfDays', '2'),
      },
      {
        id: 'depot',
        title: text('Locker', 'Schliessfach'),
        description: text(
          'Heated, at the valley station of your mountain; for the whole valley in Crestavel.',
          'Geheizt, in der Talstation deines Bergs; fürs ganze Tal in Crestavel.',
        ),
        price: 12,
      },
    ],
    price: forLifts,
    earlyBird: true,
  },
  {
    id: 'sunrise',
    hasGallery: true,
    section: 'tickets',
    categories: ['mountains'],
    title: text('Sunrise on Corn Furà', 'Sonnenaufgang auf dem Corn Furà'),
    shortDescription: text('Up with the first car', 'Mit der ersten Bahn hinauf'),
    description: text(
      'The car leaves before daybreak. Up there you have at least a quarter of an hour until the sun comes over the ice.',
      'Die Bahn fährt vor Tagesanbruch. Oben bleibt mindestens eine Viertelstunde, bis die Sonne über das Eis kommt.',
    ),
    motif: 'cable-car',
    common: [dayAndTime([6, 7], ridesBeforeSunrise), hidden('HiddenTime2', 'time'), guestsByAge],
    guest: guestFields(false),
    addons: [
      {
        id: 'breakfast',
        title: text('Breakfast', 'Frühstück'),
        description: text('With bread from Mundasch.', 'Mit Brot aus Mundasch.'),
        price: 26,
      },
    ],
    price: byAge(48),
  },
  {
    id: 'lift-card',
    section: 'tickets',
    categories: ['mountains'],
    title: text('Lift card', 'Punktekarte'),
    shortDescription: text('Single rides, for whoever holds it', 'Einzelfahrten für alle, die sie haben'),
    description: text(
      'The gate takes off one ride at a time. The card is good for two years and may be passed on.',
      'Das Drehkreuz bucht jede Fahrt einzeln ab. Die Karte gilt zwei Jahre und ist übertragbar.',
    ),
    motif: 'cable-car',
    common: [
      choice('rides', text('Rides', 'Fahrten'), [
        ['10', '10 rides', '10 Fahrten'],
        ['30', '30 rides', '30 Fahrten'],
      ]),
    ],
    addons: [],
    // Ten rides cost 6.50 each and thirty 5.50 each. Anything but the string 30 gets the price for
    // ten.
    price: ({ rides }) => (rides === '30' ? 165 : 65),
  },
  {
    id: 'track-pass',
    section: 'tickets',
    categories: ['tracks'],
    title: text('Cross-country pass', 'Loipenpass'),
    shortDescription: text(
      'All tracks from Giavrina to Plan Sulèr',
      'Alle Loipen von Giavrina bis Plan Sulèr',
    ),
    description: text(
      'The tracks are groomed from four in the morning. Children under sixteen ski free.',
      'Präpariert wird ab vier Uhr früh. Kinder unter sechzehn laufen gratis.',
    ),
    motif: 'cross-country',
    common: [
      choice('duration', text('Duration', 'Dauer'), [
        ['day', 'One day', 'Ein Tag'],
        ['week', 'One week', 'Eine Woche'],
        ['season', 'Whole season', 'Ganze Saison'],
      ]),
      oneDay(120, LAST_LIFT, anyOf(equals('duration', 'day'), equals('duration', 'week'))),
      quantities(text('Passes', 'Pässe'), [['adult', 'Adult', 'Erwachsen', '', '']]),
    ],
    addons: [],
    // A duration that isn't in the table costs 0. While none is chosen, possiblePrices tries all
    // three, and the pass starts from 12.
    price: ({ duration }) => ({ day: 12, week: 42, season: 110 })[`${duration}`] ?? 0,
  },
  {
    id: 'rental',
    section: 'activities',
    categories: ['equipment'],
    title: text('Skis or bike for a day', 'Ski oder Velo für einen Tag'),
    shortDescription: text('Ready when you arrive', 'Steht bereit, wenn du kommst'),
    description: text(
      'We set everything up for whoever uses it. Pick it up in Crestavel from eight.',
      'Wir stellen alles passend ein. Abholen in Crestavel ab acht Uhr.',
    ),
    motif: 'cable-car',
    common: [oneDay(90, LAST_LIFT), guestsByAge],
    guest: guestFields(false),
    further: [
      answer('height', text('Height in cm', 'Grösse in cm'), 'NUMBER_PAD', '172'),
      pick('level', text('Level', 'Können'), [
        ['beginner', 'First time', 'Zum ersten Mal'],
        ['advanced', 'Relaxed', 'Gemütlich'],
        ['expert', 'Fast', 'Schnell'],
      ]),
      oneOf('helmet', text('Helmet', 'Helm'), [
        ['yes', 'Yes, please', 'Ja, gern'],
        ['no', 'I have my own', 'Ich habe einen'],
      ]),
    ],
    addons: [],
    price: byAge(52),
  },
  {
    id: 'glacier-walk',
    hasGallery: true,
    section: 'activities',
    categories: ['guided'],
    title: text('Across the glacier', 'Über den Gletscher'),
    shortDescription: text(
      'Six hours with a mountain guide, from June to October',
      'Sechs Stunden mit Bergführerin, von Juni bis Oktober',
    ),
    description: text(
      'We meet at half past eight at the valley station in Crestavel, and walk on a rope from Corn Furà to Chamanna Tamberla. Crampons are there; bring sturdy boots and something to eat.',
      'Treffpunkt ist um halb neun an der Talstation in Crestavel; am Seil geht es vom Corn Furà zur Chamanna Tamberla. Steigeisen sind da; bring feste Schuhe und etwas zu essen mit.',
    ),
    motif: 'mountain-hut',
    common: [
      // The guide telephones the evening before. From any day of the year the next summer is in sight.
      oneDay(240, '00:00'),
      quantities(text('Guests', 'Gäste'), [['adult', 'From 12 years', 'Ab 12 Jahren', '', '', [12, 120]]]),
      note(
        'equipment',
        text('Good to know', 'Gut zu wissen'),
        text(
          'In bad weather the guide calls you the evening before.',
          'Bei schlechtem Wetter meldet sich die Führerin am Vorabend.',
        ),
        text('/pages/en/shop-terms', '/pages/de/shop-terms'),
      ),
    ],
    guest: guestFields(false),
    addons: [],
    // The same for everybody: the age range limits who may come along and has no effect on the
    // price.
    price: () => 130,
  },
  outing(
    'sledging',
    'sled',
    24,
    '16:00',
    ['Sledge for a day', 'Schlitten für einen Tag'],
    ['From Muot Sarnura down to Punt Marola', 'Vom Muot Sarnura nach Punt Marola'],
    ['Pick it up at the top and leave it at the bottom.', 'Oben abholen, unten stehen lassen.'],
  ),
  outing(
    'school',
    'family',
    90,
    '09:30',
    ['A morning with a teacher', 'Ein Vormittag mit Lehrerin'],
    ['In a group of six at most', 'In einer Gruppe von höchstens sechs'],
    [
      'We meet at half past nine at the chairlift in Fuornera.',
      'Wir treffen uns um halb zehn beim Sessellift in Fuornera.',
    ],
  ),
  {
    ...outing(
      'baths',
      'spa',
      36,
      '21:00',
      ['A day in the baths', 'Ein Tag im Bad'],
      ['Warm water, cold air', 'Warmes Wasser, kalte Luft'],
      [
        'The pools and the sauna of the mineral baths in Talvero, until nine in the evening.',
        'Becken und Sauna im Mineralbad Talvero, bis neun Uhr abends.',
      ],
    ),
    addons: [
      {
        id: 'towel',
        title: text('Towel', 'Badetuch'),
        description: text('At the desk, warm from the oven.', 'An der Kasse, warm aus dem Ofen.'),
        price: 6,
      },
    ],
  },
  outing(
    'tastings',
    'fondue',
    28,
    '10:00',
    ['At the cheese dairy', 'In der Käserei'],
    ['Stir, press and taste', 'Rühren, pressen, probieren'],
    [
      'Two hours at the copper kettle of the dairy in Mundasch, from ten. The demonstration at three is something else.',
      'Zwei Stunden am Kupferkessel der Käserei Mundasch, ab zehn Uhr. Die Vorführung um drei ist etwas anderes.',
    ],
  ),
  outing(
    'museums',
    'museum',
    18,
    '17:00',
    ['Museum pass', 'Museumspass'],
    ['All museums of the valley', 'Alle Museen des Tals'],
    ['Show the code at each desk.', 'Zeig den Code an jeder Kasse.'],
  ),
  {
    id: 'hat',
    section: 'goods',
    categories: ['wool'],
    title: text('Valley hat', 'Talmütze'),
    shortDescription: text('Wool from the sheep of Vezzalia', 'Wolle von den Schafen aus Vezzalia'),
    description: text(
      'Knitted by eleven people whom you can meet at the Thursday market.',
      'Gestrickt von elf Leuten, die man am Donnerstagsmarkt treffen kann.',
    ),
    motif: 'souvenir',
    common: [
      choice('color', text('Colour', 'Farbe'), [
        ['larch', 'Larch', 'Lärche'],
        ['lake', 'Lake', 'See'],
      ]),
      quantities(text('Size', 'Grösse'), [
        ['small', 'Small', 'Klein', '', ''],
        ['large', 'Large', 'Gross', '', ''],
      ]),
    ],
    addons: [],
    // Colour and size make no difference, so all four combinations cost the same and the shop can
    // show a fixed price instead of a lowest one.
    price: () => 59,
    shipping: 7,
  },
  good(
    'blanket',
    'wool',
    'forest',
    180,
    ['Hut blanket', 'Hüttendecke'],
    ['Woven in Mundasch', 'In Mundasch gewoben'],
  ),
  good(
    'cheese',
    'pantry',
    'mountain-hut',
    24,
    ['Alp cheese', 'Alpkäse'],
    ['One summer old', 'Einen Sommer alt'],
  ),
  good(
    'honey',
    'pantry',
    'view',
    19,
    ['Alpine rose honey', 'Alpenrosenhonig'],
    ['From above the trees', 'Von oberhalb der Bäume'],
  ),
  good(
    'nut-cake',
    'pantry',
    'coffee',
    27,
    ['Nut cake', 'Nusstorte'],
    ['Keeps for weeks, in theory', 'Hält theoretisch Wochen'],
  ),
  good(
    'map',
    'paper',
    'hike',
    22,
    ['Walking map', 'Wanderkarte'],
    ['Tearproof, 1:25 000', 'Reissfest, 1:25 000'],
  ),
  good(
    'calendar',
    'paper',
    'lake',
    34,
    ['Wall calendar', 'Wandkalender'],
    ['Twelve mornings in the valley', 'Zwölf Morgen im Tal'],
  ),
  {
    id: 'gift-card',
    section: 'goods',
    categories: ['vouchers'],
    title: text('Gift card', 'Gutschein'),
    shortDescription: text('For everything in this shop', 'Für alles in diesem Shop'),
    description: text('The code comes with your order.', 'Der Code kommt mit deiner Bestellung.'),
    motif: 'gift',
    common: [
      quantities(text('Amount', 'Betrag'), [
        ['50', 'CHF 50', 'CHF 50', '', ''],
        ['100', 'CHF 100', 'CHF 100', '', ''],
        ['200', 'CHF 200', 'CHF 200', '', ''],
      ]),
    ],
    addons: [],
    // The id of the chosen value is the amount itself, so the string 100 costs 100 francs. Each id
    // in that list has to be a plain number, otherwise the price would be NaN. The order takes the
    // value of the new card from this price.
    price: ({ category }) => Number(category),
  },
  {
    id: 'crew-pass',
    section: 'tickets',
    categories: ['mountains'],
    title: text('Crew pass', 'Crew-Pass'),
    shortDescription: text('For people who work here', 'Für alle, die hier arbeiten'),
    description: text('Please bring your badge.', 'Bitte bring deinen Ausweis mit.'),
    motif: 'cable-car',
    common: [
      oneDay(30, LAST_LIFT),
      quantities(text('Passes', 'Pässe'), [['adult', 'Adult', 'Erwachsen', '', '']]),
    ],
    addons: [],
    price: () => 20,
    isHidden: true,
  },
]

/**
 * Everything else reads this list and not the assortment, so that the rules of the seasons hold
 * for each product that is listed, looked up or priced.
 */
export const products = assortment.map(keptToSeasons)

/**
 * How the app names a product in its requests and gets it back in the answers. Only productId is
 * used to find one.
 */
export interface Upid {
  catalogId: string
  productId: string
  subsetId: string
}

/**
 * The catalogue is the section, and the subset is the same for all products, so these two can be
 * derived and need no fields of their own.
 */
export const upidOf = ({ section, id }: Product): Upid => ({
  catalogId: section,
  productId: id,
  subsetId: 'standard',
})

/**
 * Gives undefined for an id that isn't in the catalogue, and each caller has to decide what that
 * means: an order skips the item, an offer has no prices. The other two parts of the upid are not
 * compared.
 */
export const productWith = ({ productId }: Upid) => products.find(({ id }) => id === productId)

/** The first and the last day that somebody chose, as far as the product has days. */
export function daysOf({ dates, startDate }: Choices): Moment[] {
  // A range in dates goes before a single startDate. Two entries give the first and the last day,
  // a startDate gives one day, and neither gives an empty list once the missing value has been
  // filtered out. Nothing is sorted, so the earlier day has to come first.
  const chosen = Array.isArray(dates) ? dates : [startDate]
  // Cut to the start of the day, so that the distance between two of them is a whole number of
  // days.
  return chosen.filter(Boolean).map(day => localTime(`${day}`).startOf('day'))
}

/** The number of days follows from the days, whether the app has counted them or not. */
export function choicesOf({ attributes }: { attributes: Choices }): Choices {
  // Both ends count: from the 3rd to the 7th the difference is 4 and the pass is for 5 days. The
  // result replaces a number that the app has sent. With a single day or none there is no last,
  // and the choices go back as they came.
  const [first, last] = daysOf(attributes)
  return first && last ? { ...attributes, numberOfDays: last.diff(first, 'days') + 1 } : attributes
}

/**
 * As it looks there this month. The motif is in the name: a `category` would add a sign, which the product's page cuts
 * in half.
 */
export const picturesOf = ({ id, motif, hasGallery }: Product) =>
  (hasGallery ? [1, 2, 3] : [1]).map(number => ({
    __typename: 'ShopUniversalImageUrl0',
    url: `/images/${motif}-${id.replaceAll('-', '')}${number}-1500x1000.jpg?w=1152&day=${localNow().format('YYYY-MM')}`,
  }))

/** A pass that begins today is of no use once the lifts stand still. */
export function endOfSale({ common }: Product, day: Moment) {
  // Takes the first attribute that has a closing time. Midnight is the text 00:00, which is not
  // empty and so counts as one: sales for the glacier walk end as its day begins, and the evening
  // before is the last chance.
  const closesAt = common.find(attribute => attribute.closesAt)?.closesAt
  // The closing time falls on the given day itself, so a sledge for today is on sale until 16:00.
  // Without one, the sale runs until the day is over. The clone is needed because endOf changes a
  // moment in place, and this one belongs to the caller.
  return closesAt ? localTime(`${day.format('YYYY-MM-DD')}T${closesAt}`) : day.clone().endOf('day')
}
