/*
 * Makes the stored record of a place: placeEnvelope does the work under this family's type names
 * and category, and the record adds a null guestCardOffers.
 */
import { type Envelope, type PlaceFacts, placeEnvelope, primaryCategory } from './envelope'

export interface ExploreContentPoi extends Envelope<'exploreContentPoi', 'ExploreContentPoi'> {
  guestCardOffers: null
}

const family = {
  _type: 'exploreContentPoi',
  __typename: 'ExploreContentPoi',
  primaryCategory: primaryCategory('poi', ['POI', 'POI']),
} as const

export function placeRecord(facts: PlaceFacts, imageHost: string): ExploreContentPoi {
  return { ...placeEnvelope(family, facts, imageHost), guestCardOffers: null }
}
