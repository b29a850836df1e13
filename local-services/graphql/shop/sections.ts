/*
 * Holds the layout of the shop as constant data, with no logic of its own. Sections contain
 * categories, and both share the shape of an entry, so a section can carry whatever a category
 * can. Linked products stand in a separate list and point back to their section and categories by
 * id. Texts are pairs made by text, English first and German second, and page paths that differ by
 * language are built the same way.
 */
import { type Localized, text } from '../Localized'

type ListType = 'MEDIUM_CARD_LIST' | 'MEDIUM_CARD_TILES' | 'LARGE_CARD_TILES'

interface Entry {
  /**
   * linkedProducts refers to sections and categories by this string, for instance 'tickets' and
   * 'mountains'. The compiler does not compare the two, so a renamed id has to be changed in both
   * places.
   */
  id: string
  title: Localized
  summary: Localized
  /**
   * Accepts any string, so the type check does not notice a misspelt motif. Entries may share one,
   * as 'tickets' and its category 'mountains' do with 'cable-car'.
   */
  motif: string
  /** Set when the entry opens a page of the web shop. */
  url?: Localized
  /**
   * Of the categories only 'tracks' names one: it is a list within a section of tiles.
   */
  listType?: ListType
}

interface Section extends Entry {
  /**
   * Must be present even where there is nothing to list, so 'goods' and 'help' have an empty
   * array: the first has shelves instead, the second a url.
   */
  categories: Entry[]
  /** Categories that show only inside the section, all on one page. */
  shelves?: Pick<Entry, 'id' | 'title'>[]
  /**
   * Declared again without the question mark, which makes it compulsory: a section without a list
   * type does not compile, while a category without one does.
   */
  listType: ListType
}

export const sections: Section[] = [
  {
    id: 'tickets',
    title: text('Tickets and passes', 'Tickets und Pässe'),
    summary: text('Up the mountain and across the valley', 'Auf den Berg und durchs Tal'),
    motif: 'cable-car',
    listType: 'MEDIUM_CARD_TILES',
    categories: [
      {
        id: 'mountains',
        title: text('Mountain railways', 'Bergbahnen'),
        summary: text('Corn Furà, Plaun Alba and the others', 'Corn Furà, Plaun Alba und die anderen'),
        motif: 'cable-car',
      },
      {
        id: 'tracks',
        title: text('Cross-country tracks', 'Loipen'),
        summary: text('From Giavrina to Plan Sulèr', 'Von Giavrina bis Plan Sulèr'),
        motif: 'cross-country',
        listType: 'MEDIUM_CARD_LIST',
      },
    ],
  },
  {
    id: 'activities',
    title: text('Things to do', 'Erlebnisse'),
    summary: text('With a guide, or with the right equipment', 'Mit Führung oder mit dem richtigen Material'),
    motif: 'hike',
    listType: 'LARGE_CARD_TILES',
    categories: [
      {
        id: 'guided',
        title: text('With a guide', 'Mit Führung'),
        summary: text('Ice, rock and stories', 'Eis, Fels und Geschichten'),
        motif: 'mountain-hut',
      },
      {
        id: 'equipment',
        title: text('Skis and bikes', 'Ski und Velos'),
        summary: text('Reserved and set up for you', 'Reserviert und für dich eingestellt'),
        motif: 'bike',
      },
      {
        id: 'sledging',
        title: text('Sledging', 'Schlitteln'),
        summary: text('By day and by moonlight', 'Bei Tag und bei Mondlicht'),
        motif: 'sled',
      },
      {
        id: 'school',
        title: text('Ski school', 'Skischule'),
        summary: text('For the first turns and the last polish', 'Für erste Kurven und den letzten Schliff'),
        motif: 'family',
      },
      {
        id: 'baths',
        title: text('Baths', 'Bäder'),
        summary: text('For tired legs', 'Für müde Beine'),
        motif: 'spa',
      },
      {
        id: 'tastings',
        title: text('Tastings', 'Kostproben'),
        summary: text('Where the food comes from', 'Wo das Essen herkommt'),
        motif: 'fondue',
      },
      {
        id: 'museums',
        title: text('Museums', 'Museen'),
        summary: text('For a day of rain', 'Für einen Regentag'),
        motif: 'museum',
      },
    ],
  },
  {
    id: 'goods',
    title: text('Gifts', 'Geschenke'),
    summary: text('Something of the valley to take home', 'Etwas vom Tal für daheim'),
    motif: 'gift',
    listType: 'MEDIUM_CARD_LIST',
    categories: [],
    shelves: [
      { id: 'wool', title: text('Of wool', 'Aus Wolle') },
      { id: 'pantry', title: text('From the pantry', 'Aus der Vorratskammer') },
      { id: 'paper', title: text('On paper', 'Auf Papier') },
      { id: 'vouchers', title: text('Gift cards', 'Gutscheine') },
    ],
  },
  {
    id: 'help',
    title: text('Answers', 'Antworten'),
    summary: text('On keycards, refunds and bad weather', 'Zu Keycards, Erstattung und schlechtem Wetter'),
    motif: 'info',
    url: text('/pages/en/faq', '/pages/de/faq'),
    listType: 'MEDIUM_CARD_LIST',
    categories: [],
  },
]

/** Sold on a page of its own. */
export const linkedProducts = [
  {
    __typename: 'ShopLayoutItemProductLink0',
    section: 'tickets',
    categories: ['mountains'],
    upid: { catalogId: 'tickets', productId: 'groups', subsetId: 'standard' },
    title: text('Groups from ten guests', 'Gruppen ab zehn Gästen'),
    shortDescription: text('Ask for an offer', 'Offerte anfragen'),
    image: {
      __typename: 'ShopUniversalImageUrl0',
      url: '/images/groups-1500x1000.jpg?w=750&category=family',
    },
    url: { __typename: 'ShopUnsignedUrl0', url: text('/pages/en/groups', '/pages/de/groups') },
  },
]
