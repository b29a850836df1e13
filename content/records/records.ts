/*
 * Turns the facts of all families into one stream of stored records. makeRecords walks the
 * families one after another and passes each entry to the function that builds its kind of record.
 * As a generator it builds a record only when the consumer asks for the next, so the finished
 * records need not be in memory together. It neither sorts nor checks: the order within a family
 * is the order in which the facts arrive.
 */
import { accommodationRecord, type ExploreContentAccommodation } from './accommodation'
import type { PlaceFacts } from './envelope'
import { type EventFacts, type ExploreContentEvent, eventRecord } from './event'
import {
  type ExploreContentTransportHighlightStation,
  type HighlightStationFacts,
  highlightStationRecord,
} from './highlightStation'
import { type ExploreContentInfoPage, type InfoPageFacts, infoPageRecord } from './infoPage'
import { type ExploreContentPoi, placeRecord } from './place'
import { type ExploreContentRestaurant, type RestaurantFacts, restaurantRecord } from './restaurant'
import type { Texts } from './texts'
import { type ExploreContentTour, type TourFacts, type TourPath, tourRecords } from './tour'

export type StoredRecord =
  | ExploreContentAccommodation
  | ExploreContentEvent
  | ExploreContentInfoPage
  | ExploreContentPoi
  | ExploreContentRestaurant
  | ExploreContentTour
  | ExploreContentTransportHighlightStation

/** What the build writes; the records of a family stand in ascending order of id. */
export interface SnapshotFacts {
  accommodations: Iterable<PlaceFacts>
  events: Iterable<EventFacts>
  infoPages: Iterable<InfoPageFacts>
  places: Iterable<PlaceFacts>
  restaurants: Iterable<RestaurantFacts>
  tours: Iterable<TourFacts>
  tourTexts: Iterable<Texts>
  tourPaths: Iterable<TourPath>
  highlightStations: Iterable<HighlightStationFacts>
}

/** In the order of the snapshot, each made when it is its turn. Pictures are fetched from the given host. */
export function* makeRecords(facts: SnapshotFacts, imageHost: string): Generator<StoredRecord> {
  for (const house of facts.accommodations) yield accommodationRecord(house, imageHost)
  for (const event of facts.events) yield eventRecord(event, imageHost)
  for (const page of facts.infoPages) yield infoPageRecord(page, imageHost)
  for (const place of facts.places) yield placeRecord(place, imageHost)
  for (const restaurant of facts.restaurants) yield restaurantRecord(restaurant, imageHost)
  // Tours point into the texts and paths by position, so both are read to their end into arrays
  // before the first tour is made. This happens only once the families above are through; an
  // iterable that can be read a single time is used up here.
  yield* tourRecords(facts.tours, { texts: [...facts.tourTexts], paths: [...facts.tourPaths] }, imageHost)
  for (const station of facts.highlightStations) yield highlightStationRecord(station, imageHost)
}
