/*
 * Turns stored stations into cells for the transport highlights. Each record is first mapped to a
 * flat station in the guest's language; the stations are then grouped by priority, put in order
 * and followed by a cell for a place of one's own.
 */
import type { LanguageCode } from 'common/base/settings/SettingsTree'
import type { TransportHighlightStation } from 'common/features/transport-timetable/highlights/TransportHighlightStation'
import type { StoredExploreContentOf } from '../ExploreContent'
import { localizeTitle } from './mapAndLocalizeGenerics'

type StoredStation = StoredExploreContentOf<'ExploreContentTransportHighlightStation'>

/**
 * Stations without a priority all get this one, so they end up in one group.
 */
const LAST_PRIORITY = 999

export function mapTransportStation({ winter, ...record }: StoredStation, language: LanguageCode) {
  return {
    id: record.stationId,
    contentType: 'public-transport',
    name: localizeTitle(record.name, language),
    image: record.image?.url ?? '',
    priority: record.priority ?? LAST_PRIORITY,
    size: record.fullSize ? 'FULL' : 'HALF',
    type: 'STANDARD',
    winter,
  } as const
}

type Station = ReturnType<typeof mapTransportStation>

const summerStationPredicate = ({ winter }: Station) => !winter

/** Stations of one priority share a cell; those of the winter have none. */
export function groupTransportStations(stations: Station[]): TransportHighlightStation[] {
  // A station without any value for winter counts as one to show.
  const shown = stations.filter(summerStationPredicate)
  const withPriorityOf = ({ priority }: Station) => shown.filter(station => station.priority === priority)
  // Only the first station of each priority stands for its group: priorities 2, 1, 2 give two
  // blocks, sorted to 1, 2.
  const blocks = shown
    .filter(station => withPriorityOf(station)[0] === station)
    .sort((a, b) => a.priority - b.priority)
    .map((first): TransportHighlightStation => {
      // A station alone takes the full width whatever its stored size; a group borrows the image
      // of its first station and carries the rest as children.
      const children = withPriorityOf(first)
      const { type, contentType, image, priority } = first
      return children.length === 1
        ? { ...first, size: 'FULL' }
        : { type, size: 'HALF', contentType, image, priority, children }
    })
  // Comes last, and also when there are no stations at all.
  return [...blocks, { type: 'CUSTOM_LOCATION', size: 'FULL', contentType: 'public-transport' }]
}
