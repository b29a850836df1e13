/*
 * Builds the stored record of a house or place from a short set of facts. placeEnvelope fills in
 * what the facts leave out, hands texts, pictures and opening times to their own helpers, and
 * resolves category and tag ids against the vocabulary. It reads constants declared further down,
 * so it can only be called once they are initialised, not while the module is still loading.
 */
import { categories, tags } from '../vocabulary'
import { type ExploreContentOpenTimes, type OpenTimesFacts, openTimesRecord } from './openTimes'
import { cmsPicture, type ExploreContentImage } from './pictures'
import { sharedByKey } from './sharedByKey'
import { type LocaleMarkdown, type LocaleString, localeMarkdown, localeString, type Texts } from './texts'

export interface ExploreContentLocation {
  lon: number | null
  lat: number | null
  alt: number | null
  __typename: 'ExploreContentLocation'
}

export interface ExploreContentAddress {
  street: string | null
  zip: string | null
  district: string | null
  city: string | null
  country: string | null
  __typename: 'ExploreContentAddress'
}

export interface PrimaryCategory {
  id: string
  name: LocaleString
  __typename: 'PrimaryCategory'
}

export interface LocalizedTag {
  id: string
  text: LocaleString
  __typename: 'LocalizedTag'
}

export interface SocialMedia {
  twitter: string | null
  facebook: string | null
  youtube: string | null
  flickr: string | null
  wikipedia: string | null
  instagram: string | null
  __typename: 'SocialMedia'
}

/**
 * Records without social media facts hold this very object, not a copy, so changing it through one
 * record would change the others.
 */
const noSocialMedia: SocialMedia = {
  twitter: null,
  facebook: null,
  youtube: null,
  flickr: null,
  wikipedia: null,
  instagram: null,
  __typename: 'SocialMedia',
}

/** The members that accommodations, events, places, restaurants and tours share, in their stored order. */
export interface Envelope<Type extends string, Typename extends string> {
  id: string
  _type: Type
  /**
   * placeEnvelope writes poi whatever family it is given, accommodations included.
   */
  contentType: 'poi' | 'event' | 'restaurant' | 'tour'
  title: LocaleString
  summary: LocaleString
  description: LocaleMarkdown
  location: ExploreContentLocation | null
  images: ExploreContentImage[] | null
  address: ExploreContentAddress | null
  phone1: string | null
  phone2: string | null
  email: string | null
  website: string | null
  primaryCategory: PrimaryCategory
  categories: PrimaryCategory[] | null
  /**
   * The English text of each tag, in the same order as localizedTags, which also keeps the ids.
   */
  tags: string[] | null
  localizedTags: LocalizedTag[] | null
  openTimes: ExploreContentOpenTimes | null
  searchKeywords: string[] | null
  socialMedia: SocialMedia | null
  __typename: Typename
}

/** What sets a house or place of the content pool apart. Whatever is left out is stored as the pool does; null is stored as null. */
export interface PlaceFacts {
  id: string
  title: Texts
  summary?: Texts
  description?: Texts
  position?: readonly [longitude: number, latitude: number, altitude?: number]
  /** Some editors fill this in without a position. */
  altitude?: number
  /** A name for each picture; places that name the same one show the same picture. */
  pictures?: string[]
  /** The category or tag that the pictures show, if not the first category. */
  motif?: string
  /** Credited on the first picture. */
  photographer?: string
  /** Location, address, contacts and social media are null as a whole. */
  sparse?: boolean
  street?: string | null
  zip?: string | null
  city?: string
  country?: string
  phone1?: string | null
  phone2?: string | null
  email?: string | null
  website?: string | null
  categories?: string[]
  tags?: string[]
  /**
   * Null is stored as null, while leaving it out still calls openTimesRecord, with undefined.
   */
  openTimes?: OpenTimesFacts | null
  socialMedia?: { facebook?: string; instagram?: string }
}

/**
 * The motif default applies whenever the argument is undefined. A caller that passes the second
 * category therefore falls back to facts.motif and then to the first category when there is no
 * second one. A motif that is passed takes precedence over facts.motif.
 */
export function placeEnvelope<Type extends string, Typename extends string>(
  {
    _type,
    __typename,
    primaryCategory,
  }: { _type: Type; __typename: Typename; primaryCategory: PrimaryCategory },
  facts: PlaceFacts,
  imageHost: string,
  motif = facts.motif ?? facts.categories?.[0] ?? '000000000000',
): Envelope<Type, Typename> {
  // Without a position, lon and lat are null but the location object remains. The altitude is
  // looked up separately, so facts.altitude still counts then, and also when the position has only
  // two numbers.
  const { position = [null, null], socialMedia, photographer } = facts
  // These defaults replace undefined only, so a null in the facts reaches the record as null.
  const { street = ' ', zip = '', phone1 = '', phone2 = '', email = '', website = '' } = facts
  return {
    id: facts.id,
    _type,
    contentType: 'poi',
    title: localeString(facts.title),
    summary: localeString(facts.summary),
    description: localeMarkdown(facts.description),
    location: {
      lon: position[0],
      lat: position[1],
      alt: position[2] ?? facts.altitude ?? null,
      __typename: 'ExploreContentLocation',
    },
    images:
      facts.pictures?.map((key, index) =>
        cmsPicture(imageHost, motif, key, index ? undefined : photographer),
      ) ?? null,
    address: {
      street,
      zip,
      district: 'Graubünden',
      city: facts.city ?? null,
      country: facts.country ?? 'Schweiz',
      __typename: 'ExploreContentAddress',
    },
    phone1,
    phone2,
    email,
    website,
    primaryCategory,
    categories: facts.categories?.map(category) ?? null,
    tags: facts.tags?.map(id => tag(id).text.en ?? '') ?? null,
    localizedTags: facts.tags?.map(tag) ?? null,
    openTimes: facts.openTimes === null ? null : openTimesRecord(facts.openTimes),
    searchKeywords: searchKeywords(facts.title),
    socialMedia: socialMedia ? { ...noSocialMedia, ...socialMedia } : noSocialMedia,
    __typename,
    ...(facts.sparse && withoutPlace),
  }
}

/**
 * Spread last in placeEnvelope, so for sparse facts these nulls win over the values set before.
 * The keys already exist by then, which keeps the members in their stored order.
 */
const withoutPlace = {
  location: null,
  address: null,
  phone1: null,
  phone2: null,
  email: null,
  website: null,
  socialMedia: null,
}

/**
 * German comes first: the title ['Lake', 'See'] gives ['See', 'Lake']. Without English only the
 * German word is left, and without German the result is null even if there is an English title.
 */
export function searchKeywords([en, de]: Texts) {
  if (!de) return null
  return en ? [de, en] : [de]
}

export function primaryCategory(id: string, name: Texts): PrimaryCategory {
  return { id, name: localeString(name), __typename: 'PrimaryCategory' }
}

const category = sharedByKey(id => primaryCategory(id, wordsFor(categories, id)))

const tag = sharedByKey(
  (id): LocalizedTag => ({ id, text: localeString(wordsFor(tags, id)), __typename: 'LocalizedTag' }),
)

function wordsFor(vocabulary: Record<string, Texts>, id: string) {
  const words = vocabulary[id]
  // Fails loudly so that a mistyped category or tag id can't end up in a record without a name.
  if (!words) throw new Error(`The vocabulary has no entry ${id}`)
  return words
}
