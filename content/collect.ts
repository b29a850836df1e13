import { accommodations } from './accommodation/accommodations'
import { events } from './events/events'
import { infoPages } from './infoPages/infoPages'
import { places } from './places/places'
import type { SnapshotFacts } from './records/records'
import { restaurants } from './restaurants/restaurants'
import { highlightStations } from './stations/highlightStations'
import { tours } from './tours/tours'

/** The facts of all families, made from the sources. A new slice takes its place in its family's list. */
export function collectFacts(): SnapshotFacts {
  const houses = accommodations()
  const tourFamily = tours()
  return {
    accommodations: ascending(houses),
    events: ascending(events()),
    infoPages: ascending(infoPages(tourFamily.tours, houses)),
    places: ascending(places()),
    restaurants: ascending(restaurants()),
    tours: ascending(tourFamily.tours),
    tourTexts: tourFamily.texts,
    tourPaths: tourFamily.paths,
    highlightStations: ascending(highlightStations()),
  }
}

/** By the characters of the ids, so that 222970 comes before 23116. */
function ascending<Facts extends { id: string }>(records: Facts[]) {
  return records.sort((a, b) => (a.id < b.id ? -1 : 1))
}
