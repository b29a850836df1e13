/*
 * Assembles stored tours from facts that point into shared tables by number. tourRecords first
 * turns the table of texts into language objects, then makes one record at a time. tourRecord
 * looks up sentences, practical texts and paths by their places and joins the paths to the start
 * as JSON text. Categories, tags, seasons and commune names come from lookups whose objects are
 * shared between records, so a finished record must not be changed in place.
 */
import { tourCategories, tourTags, tourTypes } from '../vocabulary'
import { type Envelope, type LocalizedTag, type PrimaryCategory, primaryCategory } from './envelope'
import type { ExploreContentImage } from './pictures'
import { sharedByKey } from './sharedByKey'
import { type LocaleString, localeMarkdown, localeString, type Texts } from './texts'

/**
 * The order counts: seasonOf takes a month's place in this list plus one as its number.
 */
const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'] as const

/** The practical texts of a tour, in their stored order. */
export const practicalTexts = [
  'startDescription',
  'gettingThere',
  'parking',
  'directions',
  'safetyGuidelines',
  'equipment',
  'tip',
  'additionalInformation',
  'destination',
  'publicTransit',
] as const

/**
 * Derived from the list, so a name added there becomes a required member of ExploreContentTour,
 * and tourRecord no longer compiles until it fills it.
 */
export type PracticalText = (typeof practicalTexts)[number]

export type ExploreContentTourSeason = Record<(typeof months)[number], boolean> & {
  __typename: 'ExploreContentTourSeason'
}

/** Each member is a text that holds JSON. */
export interface ExploreContentTourFeature {
  line: string
  simplifiedLine: string
  center: string
  northEast: string
  southWest: string
  start: string
  end: string
  __typename: 'ExploreContentTourFeature'
}

export interface Commune {
  id: string
  name: LocaleString
  __typename: 'Commune'
}

interface TourFigures {
  /** Metres. */
  ascent: number
  descent: number
  distance: number
  /** Minutes. */
  duration: number
  maxAltitude: number
  minAltitude: number
  difficulty: 'VERYEASY' | 'EASY' | 'INTERMEDIATE' | 'DIFFICULT' | 'ACCESSTRAIL' | ''
  /** From 1 to 6, 0 when nobody has rated it. */
  stamina: number
  landscape: number
  qualityOfExperience: number
  technique: number
  loop: boolean
}

export interface ExploreContentTour
  extends Envelope<'exploreContentTour', 'ExploreContentTour'>,
    TourFigures,
    Record<PracticalText, LocaleString> {
  season: ExploreContentTourSeason
  icon: string
  feature: ExploreContentTourFeature
  status: 'OPEN' | 'CLOSED' | 'UNKNOWN' | null
  communes: Commune[]
}

export interface TourFacts {
  id: string
  type: keyof typeof tourTypes
  category: keyof typeof tourCategories
  title: Texts
  summary: Texts
  /** Its sentences, as places in the family's table of texts. */
  description: number[]
  tags: (keyof typeof tourTags)[]
  pictures: number
  figures: TourFigures
  /** Months in which the tour is at its best, January being 1. */
  season: number[]
  /** Places in the family's table of texts. */
  practical: number[]
  /** The first position as JSON. */
  start: string
  /** The way from there on, as places in the family's table of paths. */
  paths: number[]
  center: string
  corners: [northEast: string, southWest: string]
  status: ExploreContentTour['status']
  communes: [id: string, name: string][]
}

/** Positions as JSON, without the one where the path begins. */
export interface TourPath {
  /**
   * Positions separated by commas, without brackets around the whole, because tourRecord puts the
   * start in front and adds the outer brackets itself.
   */
  line: string
  simplifiedLine: string
}

/** Tours go the same paths and share most of their sentences, so each is kept once. */
export interface TourFamily {
  /**
   * A text is known by its place alone. Inserting, removing or sorting entries would make the
   * numbers in description and practical point at other texts.
   */
  texts: Texts[]
  paths: TourPath[]
  tours: TourFacts[]
}

/**
 * These sizes become part of the picture's file name.
 */
const pictureSizes = { thumbnail: '420x237', medium: '600x360', image: '1200x720' }

export function* tourRecords(
  tours: Iterable<TourFacts>,
  { texts, paths }: Omit<TourFamily, 'tours'>,
  imageHost: string,
) {
  // Converted once for the whole table, so tours with the same practical text share one object.
  // Inside this function the name hides the exported list of member names.
  const practicalTexts = texts.map(localeString)
  for (const tour of tours) yield tourRecord(tour, { texts, practicalTexts, paths }, imageHost)
}

function tourRecord(
  facts: TourFacts,
  { texts, practicalTexts, paths }: Omit<TourFamily, 'tours'> & { practicalTexts: LocaleString[] },
  imageHost: string,
): ExploreContentTour {
  // Longitude comes first. Only these two numbers reach location and simplifiedLine, while line
  // and start keep the text of the first position as it was given.
  const [lon, lat] = JSON.parse(facts.start) as [number, number]
  const positions = (kind: 'line' | 'simplifiedLine') => facts.paths.map(path => paths[path]?.[kind])
  // An array inside a template is joined with commas. Start "[9,46]" and one path
  // "[10,47],[11,48]" give "[[9,46],[10,47],[11,48]]". The end is later cut from this text, from
  // the last opening bracket up to the outer closing one: "[11,48]". That works only while
  // positions are flat arrays.
  const line = `[${[facts.start, ...positions('line')]}]`
  // Picks one language of each sentence and puts spaces between them. A null sentence adds no
  // words, and a tour without sentences gets an empty text, not null.
  const sentences = (language: 0 | 1) => facts.description.map(text => texts[text]?.[language]).join(' ')
  const { ascent, descent, distance, duration, maxAltitude, minAltitude, difficulty } = facts.figures
  const { stamina, landscape, qualityOfExperience, technique, loop } = facts.figures
  // The index is a place in the exported practicalTexts list, so the calls below must keep its
  // order. When a tour lists fewer texts, the place falls back to -1, which finds nothing in the
  // table, and the empty text is used.
  const practical = (index: number) => practicalTexts[facts.practical[index] ?? -1] ?? noPracticalText
  return {
    id: facts.id,
    _type: 'exploreContentTour',
    contentType: 'tour',
    title: localeString(facts.title),
    summary: localeString(facts.summary),
    description: localeMarkdown([sentences(0), sentences(1)]),
    location: { lon, lat, alt: 0, __typename: 'ExploreContentLocation' },
    images: facts.pictures
      ? Array.from({ length: facts.pictures }, (_, index) => tourPicture(facts, index + 1, imageHost))
      : null,
    address: null,
    phone1: null,
    phone2: null,
    email: null,
    website: null,
    primaryCategory: typeOf[facts.type],
    categories: [categoryOf[facts.category]],
    tags: facts.tags.map(id => tagOf[id].text.de ?? ''),
    localizedTags: facts.tags.map(id => tagOf[id]),
    openTimes: null,
    searchKeywords: null,
    socialMedia: null,
    __typename: 'ExploreContentTour',
    ascent,
    descent,
    distance,
    duration,
    maxAltitude,
    minAltitude,
    difficulty,
    stamina,
    landscape,
    qualityOfExperience,
    technique,
    loop,
    season: seasonOf(facts.season.join()),
    startDescription: practical(0),
    gettingThere: practical(1),
    parking: practical(2),
    directions: practical(3),
    safetyGuidelines: practical(4),
    equipment: practical(5),
    tip: practical(6),
    additionalInformation: practical(7),
    destination: practical(8),
    publicTransit: practical(9),
    icon: tourIcons[facts.type],
    feature: {
      line,
      simplifiedLine: `[[${lon},${lat}],${positions('simplifiedLine')}]`,
      center: facts.center,
      northEast: facts.corners[0],
      southWest: facts.corners[1],
      start: facts.start,
      end: line.slice(line.lastIndexOf('['), -1),
      __typename: 'ExploreContentTourFeature',
    },
    status: facts.status,
    communes: facts.communes.map(([id, name]) => ({ id, name: nameOf(name), __typename: 'Commune' })),
  }
}

/**
 * The type asks for an icon for each key of tourTypes, so a new tour type does not compile until
 * it has one here.
 */
const tourIcons: Record<keyof typeof tourTypes, string> = {
  'hike-trail': 'hiking',
  'bike-tour': 'biking',
  'winter-hiking-trail': 'walking',
  'cross-country-skiing': 'x-country-skiing-filled',
  'back-country-skiing': 'skiing-filled',
  'freeride-skiing': 'skiing-filled',
  'snowshoe-trail': 'snowshoeing-filled',
  unknown: 'sledding-filled',
}

/**
 * Made once when the module loads; tours of one type all hold the same category object.
 */
const typeOf = mapped(tourTypes, (words, id): PrimaryCategory => primaryCategory(id, words))
const categoryOf = mapped(tourCategories, (words, id): PrimaryCategory => primaryCategory(id, words))
/**
 * Serves both tag members of a tour: localizedTags holds these objects themselves, tags only their
 * German text.
 */
const tagOf = mapped(
  tourTags,
  (words, id): LocalizedTag => ({ id, text: localeString(words), __typename: 'LocalizedTag' }),
)

function mapped<Id extends string, Entry>(
  words: Record<Id, Texts>,
  make: (words: Texts, id: string) => Entry,
) {
  // Object.entries gives its keys as plain strings, so the cast below restores the exact ids and
  // lets lookups by a tour's type, category or tag be checked.
  const entries = Object.entries<Texts>(words).map(([id, text]) => [id, make(text, id)])
  return Object.fromEntries(entries) as Record<Id, Entry>
}

function tourPicture({ type, id }: TourFacts, index: number, imageHost: string): ExploreContentImage {
  // Pictures count from 1. The first thumbnail of a "hike-trail" ends in
  // "-1-420x237.jpg?category=hike-trail", after the tour's id.
  const address = (size: string) =>
    [imageHost, 'images/tours', `${id}-${index}-${size}.jpg?category=${type}`].join('/')
  return {
    thumbnail: address(pictureSizes.thumbnail),
    medium: address(pictureSizes.medium),
    image: address(pictureSizes.image),
    title: null,
    author: null,
    __typename: 'ExploreContentImage',
  }
}

/**
 * Holds empty texts where localeString without an argument would give nulls, so a practical text
 * that is left out is stored as empty.
 */
const noPracticalText = localeString(['', ''])

/**
 * Communes have one name for both languages, and tours in the same commune share its object.
 */
const nameOf = sharedByKey(name => localeString([name, name]))

/**
 * The key is the list of months joined by commas: "6,7,8" sets jun, jul and aug. The same months
 * in another order would make a second, equal object.
 */
const seasonOf = sharedByKey((season): ExploreContentTourSeason => {
  // Split again so that whole numbers are compared: searching the text itself would find the 1 of
  // January in "10" or "12". An empty season leaves all months false.
  const best = season.split(',')
  const flags = months.map((month, index) => [month, best.includes(String(index + 1))])
  return { ...Object.fromEntries(flags), __typename: 'ExploreContentTourSeason' }
})
