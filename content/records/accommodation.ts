import { type Envelope, type PlaceFacts, placeEnvelope, primaryCategory } from './envelope'

export type ExploreContentAccommodation = Envelope<
  'exploreContentAccommodation',
  'ExploreContentAccommodation'
>

const family = {
  _type: 'exploreContentAccommodation',
  __typename: 'ExploreContentAccommodation',
  primaryCategory: primaryCategory('accommodation', ['Accommodation', 'Unterkunft']),
} as const

export function accommodationRecord(facts: PlaceFacts, imageHost: string): ExploreContentAccommodation {
  // The pictures show the kind of house, which comes after its stars.
  return placeEnvelope(family, facts, imageHost, facts.categories?.[1])
}
