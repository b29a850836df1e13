import type { GetUpdatedExploreContentQuery } from 'common/backend/operations.generated'
import type { OpenTimeDay, OpenTimeRange, OpenTimes } from 'common/core/openingHours/OpenTimes'

type UpdatedExploreContent = NonNullable<GetUpdatedExploreContentQuery['updatedExploreContent']>

/** A record in all languages, as the backend sends it and the snapshot holds it. */
export type StoredExploreContent = NonNullable<UpdatedExploreContent['items']>[number]
export type StoredExploreContentOf<Kind extends StoredExploreContent['__typename']> = Extract<
  StoredExploreContent,
  { __typename: Kind }
>

type StoredPlace = StoredExploreContentOf<'ExploreContentPoi'>

export const exploreContentTypes = [
  'poi',
  'restaurant',
  'event',
  'webcam',
  'public-transport',
  'info-content',
  'guest-card-offer',
  'loyalty-shop-item',
  'tour',
  'info-button-content',
] as const

export type ExploreContentType = (typeof exploreContentTypes)[number]

interface ExploreCategory {
  id: string
  name: string
}

export interface ExploreImage {
  thumbnail: string | null
  medium: string | null
  image: string | null
  title?: string | null
  author?: string | null
}

interface LocalizedComment {
  /** In the guest's language. */
  localizedComment: string | null
}

export interface ExploreOpenTimeDay extends OpenTimeDay, LocalizedComment {}

export interface ExploreOpenTimeRange extends OpenTimeRange, LocalizedComment {
  days: ExploreOpenTimeDay[] | null
}

export interface ExploreOpenTimes extends OpenTimes {
  main?: ExploreOpenTimeDay[]
  ranges: ExploreOpenTimeRange[] | null
}

/** A record as the app works with it: in the guest's language. Nobody changes one after it is made. */
export interface ExploreContentItem
  extends Partial<
    Pick<
      StoredPlace,
      'location' | 'address' | 'phone1' | 'phone2' | 'email' | 'website' | 'searchKeywords' | 'socialMedia'
    >
  > {
  id: string
  contentType: ExploreContentType
  title: string
  summary?: string
  description: string
  images: ExploreImage[] | null
  primaryCategory: ExploreCategory
  categories?: ExploreCategory[]
  tags?: string[] | null
  openTimes?: ExploreOpenTimes
  /** Only info pages can hide. */
  hideFromSearch?: boolean
  /** Of a webcam that is not for everybody. */
  premium?: boolean
}

/** An editorial page; its id is the key that links name it by. */
export interface ExploreContentInfoPage extends ExploreContentItem {
  recordId: string
  hideFromSearch: boolean
}

export type PaymentOption = 'credit-card' | 'cash' | 'loyalty-points'

export interface ExploreContentRestaurant
  extends ExploreContentItem,
    Pick<StoredExploreContentOf<'ExploreContentRestaurant'>, 'menuUrl' | 'orderingId' | 'orderInfoMarkdown'> {
  paymentOptions: PaymentOption[]
  priceSegment: string[]
  tableReservation: {
    byPhone?: boolean
    online?: boolean
    inApp?: boolean
    /** The restaurant's id at the table-booking provider. */
    inAppId?: string
  }
}

export type EventOccurrence = Omit<
  NonNullable<StoredExploreContentOf<'ExploreContentEvent'>['occurrences']>[number],
  '__typename'
>

export interface ExploreContentEvent extends ExploreContentItem {
  occurrences: EventOccurrence[]
  bookingDetails: string
  meetingPoint: string
  priceDetails: string
}

export type TourDifficulty = 'very-easy' | 'easy' | 'intermediate' | 'difficult' | 'access-trail' | 'unknown'

/** Longitude, latitude and, where known, altitude. */
export type Position = number[]

/** Missing positions are empty. */
export interface TourFeature {
  line: GeoJSON.Feature<GeoJSON.LineString, { id: string; category: string; difficulty: TourDifficulty }>
  center: Position
  northEast: Position
  southWest: Position
  start: Position
  end: Position
}

type TourText =
  | 'startDescription'
  | 'gettingThere'
  | 'parking'
  | 'directions'
  | 'safetyGuidelines'
  | 'equipment'
  | 'tip'
  | 'additionalInformation'
  | 'destination'
  | 'publicTransit'

type TourFact =
  | 'icon'
  | 'landscape'
  | 'loop'
  | 'maxAltitude'
  | 'minAltitude'
  | 'qualityOfExperience'
  | 'season'
  | 'stamina'
  | 'status'
  | 'technique'

export interface ExploreContentTour
  extends ExploreContentItem,
    Record<TourText, string>,
    Pick<StoredExploreContentOf<'ExploreContentTour'>, TourFact> {
  contentType: 'tour'
  difficulty: TourDifficulty
  feature: TourFeature
  /** The picture of the route first, then the tour's own. */
  images: ExploreImage[]
  carouselImages: ExploreImage[]
  /** Metres, as are descent and distance. */
  ascent: number
  descent: number
  distance: number
  /** Minutes. */
  duration: number
  communes?: ExploreCategory[]
}

export type BikeParkRegion =
  'gorsa-lenwick' | 'ivsen-vime' | 'nimra-folt' | 'japen-quorn' | 'ulvo-zenard' | 'pirel-dosk'

/** A trail of a bike park. */
export interface ExploreContentVelundaTrail extends ExploreContentTour {
  velundaTrail: true
  region?: BikeParkRegion
  /** Addresses of pictures of the route, in the sizes of the trail log and of an activity-feed card. */
  trailLogImage: string
  activityFeedImage: string
  agility: number
  endurance: number
  explorer: number
  trailId: string
}

export const isExploreContentRestaurant = (item: ExploreContentItem): item is ExploreContentRestaurant =>
  item.contentType === 'restaurant'

export const isExploreContentTour = (item: ExploreContentItem): item is ExploreContentTour =>
  item.contentType === 'tour'

export const isExploreContentEvent = (item: ExploreContentItem): item is ExploreContentEvent =>
  item.contentType === 'event'

export const isExploreContentWebcam = ({ contentType }: ExploreContentItem) => contentType === 'webcam'

export const isExploreContentPOI = ({ contentType }: ExploreContentItem) =>
  contentType === 'poi' || contentType === 'public-transport'
