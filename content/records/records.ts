import { accommodationRecord, type ExploreContentAccommodation } from './accommodation'
import type { PlaceFacts } from './envelope'
import {
  type ExploreContentTransportHighlightStation,
  type HighlightStationFacts,
  highlightStationRecord,
} from './highlightStation'
import { type ExploreContentInfoPage, type InfoPageFacts, infoPageRecord } from './infoPage'
import { type ExploreContentPoi, placeRecord } from './place'
import { localeString, type Texts } from './texts'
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
  const { accommodations, infoPages, places, tours, highlightStations } = facts
  const tourTexts = tours.texts.map(localeString)
  return [
    accommodations.map(house => accommodationRecord(house, imageHost)),
    infoPages.map(page => infoPageRecord(page, imageHost)),
    places.map(place => placeRecord(place, imageHost)),
    tours.tours.map(tour => tourRecord(tour, tourTexts, imageHost)),
    highlightStations.map(station => highlightStationRecord(station, imageHost)),
  ]
}
