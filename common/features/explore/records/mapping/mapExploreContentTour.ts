/*
 * Turns stored tours and bike-park trails into the tours of the app, with localized texts, 0 for
 * missing numbers, a parsed route and pictures drawn from it. mapExploreContentTour serves both
 * kinds, and mapVelundaTrail adds to its result what trails alone have. Routes are stored as JSON
 * texts; one that cannot be parsed throws, and localizeAndMapExploreContent then leaves out the
 * record.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import { contentWidth, screenWidth } from 'common/theme/screenMetrics'
import type {
  BikeParkRegion,
  ExploreContentTour,
  ExploreContentVelundaTrail,
  Position,
  StoredExploreContentOf,
  TourDifficulty,
  TourFeature,
} from '../ExploreContent'
import { USER_ACTIVITY_FEED_CARD_IMAGE_HEIGHT } from '../exploreImageSizes'
import {
  type LocalizedText,
  localizeNamed,
  localizeText,
  mapAndLocalizeGenerics,
} from './mapAndLocalizeGenerics'
import {
  exploreMapImageFromCoordinatesAndDifficulty,
  mapImageFromCoordinatesAndDifficulty,
} from './tourMapImages'

type StoredTrail = StoredExploreContentOf<'ExploreContentVelundaTrail'>
/**
 * Trails pass through the tour mapper too, so it can read only members that both kinds have.
 */
type StoredTour = StoredExploreContentOf<'ExploreContentTour'> | StoredTrail

const TRAIL_LOG_IMAGE_HEIGHT = 251

export function mapExploreContentTour(record: StoredTour, language: LanguageCode): ExploreContentTour {
  const { icon, landscape, loop, maxAltitude, minAltitude, qualityOfExperience } = record
  const { season, stamina, status, technique } = record
  const text = (texts: LocalizedText) => localizeText(texts, language)
  // Comes first because the route picture and the properties of the line both need it.
  const difficulty = mapExploreContentTourFragmentDifficulty(record.difficulty)
  const ownImages = record.images ?? []
  const routeImage = exploreMapImageFromCoordinatesAndDifficulty(
    simplifiedLine(record),
    difficulty,
    ownImages.length > 0,
  )
  // `contentType` must follow the spread: a tour stored without a type would otherwise be a 'poi'.
  // `images` begins with the drawn route where there is one, while `carouselImages` has the tour's
  // own pictures alone.
  return {
    ...mapAndLocalizeGenerics(record, language),
    contentType: 'tour',
    difficulty,
    feature: mapFeature(record, difficulty),
    images: routeImage ? [routeImage, ...ownImages] : ownImages,
    carouselImages: ownImages,
    ascent: record.ascent ?? 0,
    descent: record.descent ?? 0,
    distance: record.distance ?? 0,
    duration: record.duration ?? 0,
    startDescription: text(record.startDescription),
    gettingThere: text(record.gettingThere),
    parking: text(record.parking),
    directions: text(record.directions),
    safetyGuidelines: text(record.safetyGuidelines),
    equipment: text(record.equipment),
    tip: text(record.tip),
    additionalInformation: text(record.additionalInformation),
    destination: text(record.destination),
    publicTransit: text(record.publicTransit),
    icon,
    landscape,
    loop,
    maxAltitude,
    minAltitude,
    qualityOfExperience,
    season,
    stamina,
    status,
    technique,
    communes: record.communes?.map(commune => localizeNamed(commune, language)),
  }
}

export function mapVelundaTrail(record: StoredTrail, language: LanguageCode): ExploreContentVelundaTrail {
  const tour = mapExploreContentTour(record, language)
  // Draws the same simplified line once for each size, in the difficulty that the tour mapper has
  // already worked out.
  const routeImage = (width: number, height: number) =>
    mapImageFromCoordinatesAndDifficulty(simplifiedLine(record), tour.difficulty, width, height)
  return {
    ...tour,
    velundaTrail: true,
    region: mapVelundaRegion(record.region),
    trailLogImage: routeImage(screenWidth, TRAIL_LOG_IMAGE_HEIGHT),
    activityFeedImage: routeImage(contentWidth, USER_ACTIVITY_FEED_CARD_IMAGE_HEIGHT),
    agility: record.agility ?? 0,
    endurance: record.endurance ?? 0,
    explorer: record.explorer ?? 0,
    trailId: record.trailId ?? '',
  }
}

const regions: Record<string, BikeParkRegion | undefined> = {
  GORSALENWICK: 'gorsa-lenwick',
  IVSENVIME: 'ivsen-vime',
  NIMRAFOLT: 'nimra-folt',
  JAPENQUORN: 'japen-quorn',
  ULVOZENARD: 'ulvo-zenard',
  PIRELDOSK: 'pirel-dosk',
}

/**
 * A missing or empty region means 'gorsa-lenwick', while a name that is not in the table gives
 * undefined, so users of `region` must expect that.
 */
const mapVelundaRegion = (region: string | null) => (region ? regions[region] : 'gorsa-lenwick')

const difficulties: Record<string, TourDifficulty | undefined> = {
  ACCESSTRAIL: 'access-trail',
  DIFFICULT: 'difficult',
  VERYEASY: 'very-easy',
  EASY: 'easy',
  INTERMEDIATE: 'intermediate',
}

/**
 * null is looked up as '', which has no entry, so a missing grade and an unknown one both become
 * 'unknown'.
 */
const mapExploreContentTourFragmentDifficulty = (difficulty: string | null) =>
  difficulties[difficulty ?? ''] ?? 'unknown'

/**
 * Keeps its shape without a stored feature: the line then has no coordinates and the points are
 * empty lists, so a reader must not count on two numbers in them.
 */
function mapFeature({ id, primaryCategory, feature }: StoredTour, difficulty: TourDifficulty): TourFeature {
  const [northEast, southWest] = inOrder(parse(feature?.northEast), parse(feature?.southWest))
  return {
    line: {
      type: 'Feature',
      id,
      geometry: { type: 'LineString', coordinates: parse(feature?.line) },
      properties: { id, category: primaryCategory.id, difficulty },
    },
    center: parse(feature?.center),
    northEast,
    southWest,
    start: parse(feature?.start),
    end: parse(feature?.end),
  }
}

/** The stored corners of the route's bounds may be swapped. */
function inOrder(a: Position, b: Position): [northEast: Position, southWest: Position] {
  // Compares the corners number by number: [9.8, 46.4] and [9.9, 46.5] give [9.9, 46.5] with
  // Math.max and [9.8, 46.4] with Math.min, whichever comes first. Where `b` is shorter, the value
  // of `a` stands; if `a` is empty, so is the result.
  const extremes = (most: (...values: number[]) => number) =>
    a.map((value, index) => most(value, b[index] ?? value))
  return [extremes(Math.max), extremes(Math.min)]
}

/**
 * Gives an empty list where no simplified line is stored; the full line does not step in.
 */
const simplifiedLine = ({ feature }: StoredTour) => parse<Position[]>(feature?.simplifiedLine)

/** Positions travel as texts of JSON. */
const parse = <Positions extends Position | Position[] = Position>(text?: string | null): Positions =>
  JSON.parse(text || '[]')
