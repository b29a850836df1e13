import { accommodationRecord, type ExploreContentAccommodation } from './accommodation'
import type { PlaceFacts } from './envelope'
import {
  type ExploreContentTransportHighlightStation,
  type HighlightStationFacts,
  highlightStationRecord,
} from './highlightStation'
import { type ExploreContentInfoPage, type InfoPageFacts, infoPageRecord } from './infoPage'
import { type ExploreContentPoi, placeRecord } from './place'
import type { Texts } from './texts'
import { type ExploreContentTour, type TourFacts, tourRecord } from './tour'

export type StoredRecord =
  | ExploreContentAccommodation
  | ExploreContentInfoPage
  | ExploreContentPoi
  | ExploreContentTour
  | ExploreContentTransportHighlightStation

/** What the build writes, one file for each member; the records of a family stand in ascending order of id. */
export interface SnapshotFacts {
  accommodations: PlaceFacts[]
  infoPages: InfoPageFacts[]
  places: PlaceFacts[]
  /** Tours share most of their practical texts. */
  tours: { texts: Texts[]; tours: TourFacts[] }
  highlightStations: HighlightStationFacts[]
}

/** The records of every family in the order of the snapshot. Pictures are fetched from the given host. */
export function recordsByFamily(facts: SnapshotFacts, imageHost: string): StoredRecord[][] {
  return [
    facts.accommodations.map(house => accommodationRecord(house, imageHost)),
    facts.infoPages.map(page => infoPageRecord(page, imageHost)),
    facts.places.map(place => placeRecord(place, imageHost)),
    facts.tours.tours.map(tour => tourRecord(tour, facts.tours.texts, imageHost)),
    facts.highlightStations.map(station => highlightStationRecord(station, imageHost)),
  ]
}
