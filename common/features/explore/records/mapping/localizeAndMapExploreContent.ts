/*
 * Turns stored records into the items of the app, in one language. The __typename of a record
 * picks its mapper, and the results gather in three places: a map of places, events and tours, a
 * map of info pages, and a list of stations. The stations can be grouped only after the last
 * record, so the walk through the records is awaited first.
 */
import { forEachInSlices } from 'common/base/forEachInSlices'
import { logError } from 'common/base/logger'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { ExploreContentInfoPage, ExploreContentItem, StoredExploreContent } from '../ExploreContent'
import { mapAndLocalizeGenerics } from './mapAndLocalizeGenerics'
import { mapExploreContentEvent } from './mapExploreContentEvent'
import { mapExploreContentInfoPage } from './mapExploreContentInfoPage'
import { mapExploreContentRestaurant } from './mapExploreContentRestaurant'
import { mapExploreContentTour, mapVelundaTrail } from './mapExploreContentTour'
import { groupTransportStations, mapTransportStation } from './transportHighlightStations'

/** Screens go by the content type, and rely on members that other kinds of records do not have. */
const HAVE_OWN_MEMBERS = ['restaurant', 'tour', 'event', 'info-content']

/**
 * 'restaurant' passes for a restaurant alone, while a type without members of its own, such as
 * 'webcam', passes for any kind. The error ends in the catch below, which leaves out that one
 * record.
 */
function asKind<Item extends ExploreContentItem>(kind: Item['contentType'], item: Item) {
  if (item.contentType !== kind && HAVE_OWN_MEMBERS.includes(item.contentType))
    throw new Error(`A record of the kind "${kind}" cannot have the content type "${item.contentType}"`)
  return item
}

/** Makes the records that the app works with; of two with the same id the later one counts, a broken one never. */
export async function localizeAndMapExploreContent(
  records: Iterable<StoredExploreContent>,
  language: LanguageCode,
) {
  const content = new Map<string, ExploreContentItem>()
  const infoContent = new Map<string, ExploreContentInfoPage>()
  const stations: ReturnType<typeof mapTransportStation>[] = []
  // The mapper runs before `set`, so when a later record breaks, an earlier one with the same id
  // stays.
  function add(record: StoredExploreContent) {
    switch (record.__typename) {
      case 'ExploreContentPoi':
      case 'ExploreContentAccommodation':
        content.set(record.id, asKind('poi', mapAndLocalizeGenerics(record, language)))
        break
      case 'ExploreContentRestaurant':
        content.set(record.id, asKind('restaurant', mapExploreContentRestaurant(record, language)))
        break
      case 'ExploreContentEvent':
        content.set(record.id, asKind('event', mapExploreContentEvent(record, language)))
        break
      case 'ExploreContentTour':
        // Needs no asKind, as the mapper itself sets the content type to 'tour'.
        content.set(record.id, mapExploreContentTour(record, language))
        break
      case 'ExploreContentVelundaTrail':
        content.set(record.id, mapVelundaTrail(record, language))
        break
      case 'ExploreContentInfoPage': {
        const page = asKind('info-content', mapExploreContentInfoPage(record, language))
        // The key is the id of the mapped page, which can differ from that of the record.
        infoContent.set(page.id, page)
        break
      }
      case 'ExploreContentTransportHighlightStation':
        stations.push(mapTransportStation(record, language))
    }
  }
  await forEachInSlices(records, record => {
    try {
      add(record)
    } catch (error) {
      // `?.` matters if the record itself is null: reading its id would throw again, this time
      // outside the try.
      logError(new Error(`The record ${record?.id} is left out`, { cause: error }))
    }
  })
  return { content, infoContent, transportStations: groupTransportStations(stations) }
}
