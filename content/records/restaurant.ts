/*
 * Builds the stored record of a restaurant on top of the envelope it shares with places.
 * restaurantRecord passes the facts to placeEnvelope together with the second category, then adds
 * the members that only restaurants have. Facts that are left out become null, and some members
 * are null for each restaurant because the facts have no source for them.
 */
import { type Envelope, type PlaceFacts, placeEnvelope, primaryCategory } from './envelope'

interface TableReservation {
  byPhone: boolean
  online: boolean
  inApp: boolean
  inAppId: string
  __typename: 'ExploreContentTableReservation'
}

export interface ExploreContentRestaurant
  extends Envelope<'exploreContentRestaurant', 'ExploreContentRestaurant'> {
  priceSegment: string[] | null
  paymentOptions: string[] | null
  menuUrl: string | null
  tableReservation: TableReservation | null
  orderingId: string | null
  orderInfoMarkdown: string | null
  guestCardOffers: null
}

export interface RestaurantFacts extends PlaceFacts {
  priceSegment?: string[]
  paymentOptions?: string[]
  /** Its id at the table booking service. */
  bookingId?: string
}

const family = {
  _type: 'exploreContentRestaurant',
  __typename: 'ExploreContentRestaurant',
  primaryCategory: primaryCategory('restaurant', ['Restaurant', 'Restaurant']),
} as const

export function restaurantRecord(facts: RestaurantFacts, imageHost: string): ExploreContentRestaurant {
  // This id alone decides on reservations: with one, phone, online and app booking are all set to
  // true; without one, tableReservation as a whole is null.
  const { bookingId } = facts
  return {
    // The second category says more about a house than the first, which is mostly "Restaurant".
    ...placeEnvelope(family, facts, imageHost, facts.categories?.[1]),
    contentType: 'restaurant',
    priceSegment: facts.priceSegment ?? null,
    paymentOptions: facts.paymentOptions ?? null,
    menuUrl: null,
    tableReservation: bookingId
      ? {
          byPhone: true,
          online: true,
          inApp: true,
          inAppId: bookingId,
          __typename: 'ExploreContentTableReservation',
        }
      : null,
    orderingId: null,
    orderInfoMarkdown: null,
    guestCardOffers: null,
  }
}
