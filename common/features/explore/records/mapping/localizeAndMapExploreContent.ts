import { forEachInSlices } from 'common/base/forEachInSlices'
import { logError } from 'common/base/logger'
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { ExploreContentInfoPage, ExploreContentItem, StoredExploreContent } from '../ExploreContent'
import { mapAndLocalizeGenerics, parseContentType } from './mapAndLocalizeGenerics'
import { mapExploreContentEvent } from './mapExploreContentEvent'
import { mapExploreContentInfoPage } from './mapExploreContentInfoPage'
import { mapExploreContentRestaurant } from './mapExploreContentRestaurant'
import { mapExploreContentTour, mapVelundaTrail } from './mapExploreContentTour'
import { groupTransportStations, mapTransportStation } from './transportHighlightStations'

/** Screens rely on members that a place does not have. */
const HAVE_OWN_MEMBERS = ['restaurant', 'tour', 'event', 'info-content']

/** Makes the records that the app works with; of two with the same id the later one counts, a broken one never. */
export async function localizeAndMapExploreContent(
  records: Iterable<StoredExploreContent>,
  language: LanguageCode,
) {
  const content = new Map<string, ExploreContentItem>()
  const infoContent = new Map<string, ExploreContentInfoPage>()
  const stations: ReturnType<typeof mapTransportStation>[] = []
  function add(record: StoredExploreContent) {
    switch (record.__typename) {
      case 'ExploreContentPoi':
      case 'ExploreContentAccommodation':
        if (HAVE_OWN_MEMBERS.includes(parseContentType(record.contentType)))
          throw new Error(`A place cannot be a ${record.contentType}`)
        content.set(record.id, mapAndLocalizeGenerics(record, language))
        break
      case 'ExploreContentRestaurant':
        content.set(record.id, mapExploreContentRestaurant(record, language))
        break
      case 'ExploreContentEvent':
        content.set(record.id, mapExploreContentEvent(record, language))
        break
      case 'ExploreContentTour':
        content.set(record.id, mapExploreContentTour(record, language))
        break
      case 'ExploreContentVelundaTrail':
        content.set(record.id, mapVelundaTrail(record, language))
        break
      case 'ExploreContentInfoPage': {
        const page = mapExploreContentInfoPage(record, language)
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
      logError(new Error(`The record ${record?.id} is left out`, { cause: error }))
    }
  })
  return { content, infoContent, transportStations: groupTransportStations(stations) }
}
