/*
 * Builds the stored record of a station from a few facts. The two language texts become one name
 * object, and the address of the picture is worked out from the station's id, so the facts need
 * not name a picture. The same facts and host give an equal record each time.
 */
import { cmsPictureAddress } from './pictures'
import { type LocaleString, localeString, type Texts } from './texts'

export interface ExploreContentTransportHighlightStation {
  _type: 'exploreContentTransportHighlightStation'
  id: string
  stationId: string
  contentType: 'public-transport'
  name: LocaleString
  image: {
    url: string
    crop: null
    __typename: 'ExploreContentTransportHighlightStationImage'
  }
  priority: number
  winter: boolean
  fullSize: boolean
  __typename: 'ExploreContentTransportHighlightStation'
}

/** A cell of the timetable's board. */
export interface HighlightStationFacts {
  id: string
  stationId: string
  name: Texts
  priority: number
  winter?: boolean
  fullSize?: boolean
}

/** Stands for a station in the address of a picture, where places have a category's id. */
const STATION_MOTIF = '57a710000000'

export function highlightStationRecord(
  { id, stationId, name, priority, winter = false, fullSize = false }: HighlightStationFacts,
  imageHost: string,
): ExploreContentTransportHighlightStation {
  // The picture hangs on stationId, not on id: two entries for one station show the same picture,
  // and a changed stationId leads to another address.
  return {
    _type: 'exploreContentTransportHighlightStation',
    id,
    stationId,
    contentType: 'public-transport',
    name: localeString(name),
    image: {
      url: `${cmsPictureAddress(imageHost, STATION_MOTIF, `station/${stationId}`)}?w=400`,
      crop: null,
      __typename: 'ExploreContentTransportHighlightStationImage',
    },
    priority,
    winter,
    fullSize,
    __typename: 'ExploreContentTransportHighlightStation',
  }
}
