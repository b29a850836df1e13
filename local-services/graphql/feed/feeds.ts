/*
 * Puts together the feeds of cards that the app shows, each made anew when it is asked for.
 * feedItems looks up the builder by the feed's id and passes it the time, which decides the
 * season's picture and tours. The builders start each entry with item and add the fields its kind
 * needs. Cards for tours, restaurants and info pages are drawn from the destination records, those
 * for offers from the memberships.
 */
import { villageIds } from 'content/destination/villages'
import type { Moment } from 'moment-timezone'
import { destinationRecords } from '../../destinationRecords'
import { type Localized, text } from '../Localized'
import { winterOrSummer } from '../live/statuses'
import { seedOffers } from '../memberships/offers'

/**
 * Holds the fields common to all entries. Kind and type are passed separately because one doesn't
 * always follow from the other: LiveReportCta goes with LIVE_REPORT, without the ending. Fields
 * that only some kinds have are added by the caller after spreading the result.
 */
const item = (kind: string, type: string, id: string, title: Localized, description: Localized) => ({
  __typename: `ContentFeedItem${kind}`,
  type: `FEED_ITEM_${type}`,
  id,
  title,
  description,
})

/** What guests go out for. */
const kindsOfTour = [
  'winter-hiking-trail',
  'snowshoe-trail',
  'cross-country-skiing',
  'hike-trail',
  'bike-tour',
]

/**
 * The order of this list is the order of the feed. Five kinds of tour with up to two cards each
 * make ten at most, and kinds out of season simply add none. The info pages are stricter: every
 * village needs a page named after its id with "-sights" at the end, and a single missing one
 * makes the whole feed fail.
 */
const explore = (now: Moment) => {
  // Only the picture of Corn Furà depends on this. Both of its endings bring their own question
  // mark, because the size that follows begins with "&": winter gives
  // corn-fura-ridge?category=slope&w=1074&h=900.
  const season = winterOrSummer(now)
  // Texts stay in both languages here, and so does the address of the questions page. The guest's
  // language is picked later, when fillInForGuest hands out the single fields.
  return [
    {
      ...item(
        'LargeCarousel',
        'LARGE_CAROUSEL',
        'tours-of-the-season',
        text('Out today', 'Heute draussen'),
        text('Ways that are at their best right now', 'Wege, die gerade am schönsten sind'),
      ),
      cards: kindsOfTour.flatMap(kind => tourCards(kind, now)),
    },
    {
      ...item(
        'FullWidthCta',
        'FULL_WIDTH_CTA',
        'corn-fura',
        text('From the larches to the ice', 'Von den Lärchen zum Eis'),
        text(
          'Fifteen minutes by cable car, and the south lies at your feet. See what is open on Corn Furà today.',
          'Fünfzehn Minuten mit der Seilbahn, und der Süden liegt dir zu Füssen. Sieh nach, was heute am Corn Furà offen ist.',
        ),
      ),
      image: `/images/corn-fura-${season === 'winter' ? 'ridge?category=slope' : 'ice?category=cable-car'}&w=1074&h=900`,
      url: 'live/detail/corn-fura',
      showWebsiteInModal: false,
    },
    {
      ...item(
        'SmallCarousel',
        'SMALL_CAROUSEL',
        'villages',
        text('Twelve villages', 'Zwölf Dörfer'),
        text('What not to miss in each', 'Was du in keinem verpassen solltest'),
      ),
      cards: villageIds.map(id => pageCard(`${id}-sights`)),
    },
    {
      ...item(
        'DividerCta',
        'DIVIDER_CTA',
        'day-pass',
        text('First up, first coffee', 'Zuerst oben, zuerst Kaffee'),
        text(
          'Your pass costs less the earlier you buy it, and there is no queue in the app.',
          'Dein Pass kostet umso weniger, je früher du ihn kaufst, und in der App steht niemand an.',
        ),
      ),
      emoji: '🎿',
      url: 'shop',
      buttonText: text('To the shop', 'Zum Shop'),
      button2Text: text('Lifts', 'Bergbahnen'),
      button2Url: 'explore/info/mountain-railways',
      theme: 'savvy-adventurers',
    },
    {
      ...item(
        'LargeCarousel',
        'LARGE_CAROUSEL',
        'tables',
        text('Hungry yet?', 'Schon Hunger?'),
        text('Where locals take their guests', 'Wohin Einheimische ihre Gäste führen'),
      ),
      cards: restaurantCards(),
    },
    {
      ...item(
        'TwoByTwo',
        'TWO_BY_TWO',
        'stories',
        text('Good to know up here', 'Gut zu wissen hier oben'),
        text('Four short reads', 'Vier kurze Geschichten'),
      ),
      theme: 'culture-enthusiasts',
      cards: [
        pageCard(
          'stargazing',
          text(
            'On a clear night three thousand stars stand over the valley. These are the best seats, and this is when to take them.',
            'In einer klaren Nacht stehen dreitausend Sterne über dem Tal. Das sind die besten Plätze und die besten Stunden.',
          ),
        ),
        pageCard(
          'romansh',
          text(
            'You will hear it at the baker’s and on the bus. Start with one word of the valley’s own language, and doors open.',
            'Du hörst es beim Bäcker und im Bus. Fang mit einem Wort in der Sprache des Tals an, und Türen gehen auf.',
          ),
        ),
        pageCard('drinking-water', text('Fill your bottle at the fountain', 'Füll deine Flasche am Brunnen')),
        pageCard(
          'wildlife-refuges',
          text(
            'Deer need their quiet. Where to leave them alone, and where to watch them.',
            'Hirsche brauchen Ruhe. Wo man sie in Frieden lässt und wo man sie sieht.',
          ),
        ),
      ],
    },
    item(
      'LiveReportCta',
      'LIVE_REPORT',
      'live-report',
      text('Live', 'Live'),
      text('What is open', 'Was offen ist'),
    ),
    {
      ...item(
        'LoginCta',
        'LOGIN_CTA',
        'login',
        text('Welcome', 'Willkommen'),
        text('Log in and keep your favorites', 'Melde dich an und behalte deine Favoriten'),
      ),
      image: '/images/welcome?w=1152',
    },
    {
      ...item(
        'RequestPushCta',
        'REQUEST_PUSH_CTA',
        'push',
        text('First to know', 'Zuerst informiert'),
        text('We tell you when the first lift opens', 'Wir sagen dir, wenn der erste Lift öffnet'),
      ),
      image: '/images/first-tracks?w=1152',
    },
    {
      ...item(
        'FullWidthCta',
        'FULL_WIDTH_CTA',
        'questions',
        text('Questions?', 'Fragen?'),
        text('Guests ask these most often.', 'Das fragen Gäste am häufigsten.'),
      ),
      image: '/images/questions?w=1074&h=900&category=village',
      url: { en: '/pages/en/faq', de: '/pages/de/faq' },
      showWebsiteInModal: true,
    },
  ]
}

/**
 * Needs no time, as nothing in this feed changes with the season. The offers are read from
 * seedOffers on every call. One without pictures or categories still gets a card, with those
 * fields undefined.
 */
const memberships = () => [
  {
    ...item(
      'LargeCarousel',
      'LARGE_CAROUSEL',
      'offers',
      text('With your guest card', 'Mit deiner Gästekarte'),
      text('Free or for less, all over the valley', 'Gratis oder günstiger, im ganzen Tal'),
    ),
    cards: seedOffers().offers.map(({ id, title, description, images, categories }) => ({
      title,
      description,
      image: images[0]?.medium,
      url: `explore/membership/offer/${id}`,
      category: categories[0]?.title,
      carouselCardId: id,
    })),
  },
  {
    ...item(
      'DividerCta',
      'DIVIDER_CTA',
      'guest-card',
      text('Your card opens doors', 'Deine Karte öffnet Türen'),
      text('Activate it with the code of your host.', 'Aktiviere sie mit dem Code deiner Unterkunft.'),
    ),
    emoji: '🎟️',
    url: 'profile/membership/memberships',
    buttonText: text('My guest card', 'Meine Gästekarte'),
    theme: 'soft-explorers',
  },
]

/**
 * Holds functions and not finished lists, so that nothing is built before a request brings its
 * time. A new feed needs an entry here under the id the app asks for.
 */
const feeds = new Map<string, (now: Moment) => object[]>([
  ['explore', explore],
  ['membership-feed', memberships],
])

/**
 * An unknown id gives an empty feed, not an error.
 */
export const feedItems = (feedId: string, now: Moment) => feeds.get(feedId)?.(now) ?? []

/** The two best rated of a kind that have a picture, as long as they are in season. */
function tourCards(kind: string, now: Moment) {
  // Returning the record in a list or an empty list filters and also tells TypeScript that only
  // tours are left. Months count from 0, so July reads the seventh flag. The sort works on the new
  // list and leaves the shared records in their order. A tour without a rating counts as 0: of 3,
  // none, 5 and 4, the tours rated 5 and 4 are kept.
  return destinationRecords()
    .flatMap(record =>
      record.__typename === 'ExploreContentTour' &&
      record.primaryCategory.id === kind &&
      record.status !== 'CLOSED' &&
      // A flag for each month, from January on.
      Object.values(record.season)[now.month()] === true &&
      record.images?.length
        ? [record]
        : [],
    )
    .sort((a, b) => (b.qualityOfExperience ?? 0) - (a.qualityOfExperience ?? 0))
    .slice(0, 2)
    .map(({ id, title, description, images, primaryCategory }) => ({
      title,
      description,
      image: images?.[0]?.medium,
      url: `explore/detail/${id}`,
      category: primaryCategory.name,
      carouselCardId: id,
    }))
}

/**
 * The finished ids are compared with those of the records as a whole, so the prefix has to match
 * exactly.
 */
const FAVORITE_TABLES = [178165, 154598, 146198, 131597, 188752].map(
  number => `imported-content-pool-gastronomie-${number}`,
)

/**
 * Cards appear in the order of the records, not in that of FAVORITE_TABLES. A number without a
 * restaurant is passed over silently, unlike a missing page in pageCard.
 */
function restaurantCards() {
  return destinationRecords()
    .flatMap(record =>
      record.__typename === 'ExploreContentRestaurant' && FAVORITE_TABLES.includes(record.id) ? [record] : [],
    )
    .map(({ id, title, description, images, primaryCategory }) => ({
      title,
      description,
      image: images?.[0]?.medium,
      url: `explore/detail/${id}`,
      category: primaryCategory.name,
      carouselCardId: id,
    }))
}

/**
 * The story takes the place of the category on the card. Without one, as for the villages, the
 * category stays undefined.
 */
function pageCard(key: string, story?: Localized) {
  // Not every kind of record has an infoPageId, so its presence is tested before it is read.
  const page = destinationRecords().find(record => 'infoPageId' in record && record.infoPageId === key)
  // Catches both a key that is not found, where the type is undefined, and a record of another
  // kind. After this line TypeScript knows the page's fields.
  if (page?.__typename !== 'ExploreContentInfoPage') throw new Error(`There is no info page ${key}`)
  // The key serves as address and card id alike, so a page shown twice in one carousel would have
  // the same card id twice.
  return {
    title: page.title,
    image: page.headerImage?.url,
    url: `explore/info/${key}`,
    category: story,
    carouselCardId: key,
  }
}
