/*
 * Holds the interests a guest can choose from, the options of the first screen and a store for
 * what each user has declared. The interest helper turns short rows into Interest records, which
 * groups gathers under headings in two languages. Each interest ties its id to the categories of
 * the explore records that fit it. Everything leaves through seedInterests, which adds a new,
 * empty store to the two fixed lists on every call.
 */
import { type Localized, text } from '../Localized'
import { PerUser } from '../PerUser'

/**
 * One choice offered to the guest. Title and description are for reading, while categories alone
 * connect the interest with places, tours or events. A category that matches no record leaves the
 * interest without results, so the spelling has to follow the records.
 */
interface Interest {
  /**
   * The value a client sends back when the guest declares this interest, as the tests do with
   * "crafts" or "events". It travels without its group, so it has to be unique across all groups.
   */
  id: string
  title: Localized
  description: Localized
  /**
   * What the explore records that fit are filed under: kinds of tours by id, other categories by their English name.
   * Kinds that have no category of their own stand in the titles, as in "Ice rink at …".
   */
  categories: string[]
}

/**
 * Builds an interest from positional arguments to keep the list below compact. The categories come
 * before the texts, and each text is a pair with English first and German second. Swapping the two
 * languages would still compile, since both are plain strings.
 */
const interest = (
  id: string,
  categories: string[],
  title: [en: string, de: string],
  description: [en: string, de: string],
): Interest => ({
  id,
  title: text(...title),
  description: text(...description),
  categories,
})

/**
 * The order here is the order in which groups and interests are handed on. Where an interest has
 * several categories, one of them is enough: for "crafts" the tests accept a place that mentions
 * either Souvenirs or Delicatessen. Ids with hyphens and small letters such as "bike-tour" are
 * kinds of tours, while names such as "Ice rink" must keep their capitals and spaces.
 */
const groups = [
  {
    id: 'summer',
    title: { en: 'Summer outside', de: 'Sommer draussen' },
    interests: [
      interest(
        'hiking',
        ['hike-trail'],
        ['Hiking', 'Wandern'],
        ['From the lake shore to the ridge', 'Vom Seeufer bis auf den Grat'],
      ),
      interest(
        'biking',
        ['bike-tour'],
        ['Mountain biking', 'Mountainbiken'],
        ['Flow trails and long descents', 'Flowtrails und lange Abfahrten'],
      ),
      interest(
        'climbing',
        ['Climbing crag'],
        ['Climbing', 'Klettern'],
        ['Crags, via ferratas and the hall for rainy days', 'Fels, Klettersteig und Halle für Regentage'],
      ),
      interest(
        'lakes',
        ['Lake'],
        ['Lakes and swimming', 'Seen und Baden'],
        ['Clear, cold and worth it', 'Klar, kalt und den Sprung wert'],
      ),
      interest(
        'wildlife',
        ['Forest', 'Natural Monument'],
        ['Wildlife', 'Wildtiere'],
        ['Ibex, marmots and where to be quiet', 'Steinböcke, Murmeltiere und wo man leise ist'],
      ),
    ],
  },
  {
    id: 'winter',
    title: { en: 'Snow and ice', de: 'Schnee und Eis' },
    interests: [
      interest(
        'skiing',
        ['freeride-skiing', 'back-country-skiing'],
        ['Skiing and snowboarding', 'Ski und Snowboard'],
        ['First tracks, parks and long lunch breaks', 'Erste Spur, Parks und lange Mittagspausen'],
      ),
      interest(
        'cross-country',
        ['cross-country-skiing'],
        ['Cross-country skiing', 'Langlauf'],
        ['Tracks across frozen lakes', 'Loipen über gefrorene Seen'],
      ),
      interest(
        'snowshoeing',
        ['snowshoe-trail'],
        ['Snowshoeing', 'Schneeschuhwandern'],
        ['Quiet woods away from the slopes', 'Stille Wälder abseits der Pisten'],
      ),
      interest(
        'sledging',
        ['Toboggan run'],
        ['Sledging', 'Schlitteln'],
        ['Four kilometres down, by night as well', 'Vier Kilometer bergab, auch nachts'],
      ),
      interest(
        'skating',
        ['Ice rink'],
        ['Ice skating', 'Eislaufen'],
        ['Rinks and, in a cold January, black ice', 'Eisplätze und im kalten Januar Schwarzeis'],
      ),
    ],
  },
  {
    id: 'food',
    title: { en: 'Food and drink', de: 'Essen und Trinken' },
    interests: [
      interest(
        'mountain-huts',
        ['Mountain hut', 'Mountain restaurant'],
        ['Mountain huts', 'Berghütten'],
        ['Sun terraces you have to walk to', 'Sonnenterrassen, die man sich erläuft'],
      ),
      interest(
        'local-food',
        ['Local specialities'],
        ['Local dishes', 'Lokale Küche'],
        ['Chestnuts, barley soup and nut cake', 'Kastanien, Gerstensuppe und Nusstorte'],
      ),
      interest(
        'fine-dining',
        ['Gourmet restaurant'],
        ['Fine dining', 'Gehobene Küche'],
        ['Evenings to dress up for', 'Abende, für die man sich schön macht'],
      ),
      interest(
        'cafes',
        ['Coffee / Bistro'],
        ['Cafés and bakeries', 'Cafés und Bäckereien'],
        ['For the hour between two walks', 'Für die Stunde zwischen zwei Wegen'],
      ),
    ],
  },
  {
    id: 'culture',
    title: { en: 'Culture and villages', de: 'Kultur und Dörfer' },
    interests: [
      interest(
        'museums',
        ['Museum', 'Gallery'],
        ['Museums and galleries', 'Museen und Galerien'],
        ['Painters, smugglers and old parlours', 'Maler, Schmuggler und alte Stuben'],
      ),
      interest(
        'events',
        ['event'],
        ['Concerts and festivals', 'Konzerte und Feste'],
        ['From village band to string quartet', 'Von der Dorfmusik bis zum Streichquartett'],
      ),
      interest(
        'architecture',
        ['Church', 'Historic part of the village'],
        ['Old houses and churches', 'Alte Häuser und Kirchen'],
        ['Painted walls that tell stories', 'Bemalte Mauern, die Geschichten erzählen'],
      ),
      interest(
        'crafts',
        ['Souvenirs & Gifts', 'Delicatessen'],
        ['Crafts and shops', 'Handwerk und Läden'],
        ['Made in the valley', 'Im Tal gemacht'],
      ),
    ],
  },
  {
    id: 'ease',
    title: { en: 'Taking it easy', de: 'Zeit lassen' },
    interests: [
      interest(
        'wellness',
        ['Spa & Wellness'],
        ['Baths and wellness', 'Bäder und Wellness'],
        ['Warm water with a view', 'Warmes Wasser mit Aussicht'],
      ),
      interest(
        'family',
        ['Playground'],
        ['With children', 'Mit Kindern'],
        ['Short ways and big playgrounds', 'Kurze Wege und grosse Spielplätze'],
      ),
      interest(
        'dogs',
        ['Fireplace'],
        ['With the dog', 'Mit dem Hund'],
        ['Trails, water and places that welcome both', 'Wege, Wasser und Orte, die beide willkommen heissen'],
      ),
    ],
  },
]

/** The first screen of a new guest; who chooses none of the links tells the app about interests. */
const landingOptions = [
  {
    priority: 1,
    title: { en: 'I am planning my holiday', de: 'Ich plane meine Ferien' },
    description: {
      en: 'Tell us what you like and we put together a first selection.',
      de: 'Sag uns, was du magst, und wir stellen eine erste Auswahl zusammen.',
    },
    deeplinkUrl: null,
  },
  {
    priority: 2,
    title: { en: 'I am here already', de: 'Ich bin schon da' },
    description: {
      en: 'Lifts, weather and webcams as they are right now.',
      de: 'Bahnen, Wetter und Webcams, wie sie gerade sind.',
    },
    deeplinkUrl: 'live',
  },
  {
    priority: 3,
    title: { en: 'I need a ticket', de: 'Ich brauche ein Ticket' },
    description: {
      en: 'Day passes and more, without queueing.',
      de: 'Tageskarten und mehr, ohne Anstehen.',
    },
    deeplinkUrl: 'shop',
  },
]

/**
 * Groups and landing options are the same objects in every result, so changing them in one place
 * would change them for all holders. Only the store of declared interests is new on each call,
 * which keeps the choices of one server apart from those of the next. Its function returns a fresh
 * array each time, so a user who has declared nothing starts with an empty list of their own.
 */
export const seedInterests = () => ({
  groups,
  landingOptions,
  declared: new PerUser<string[]>(() => []),
})
