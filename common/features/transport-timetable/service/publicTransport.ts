import type { IconGlyphName } from 'common/theme/icons/glyphMap.generated'

export type PublicTransportType = 'bus' | 'train' | 'tram' | 'unknown' | 'walk'

export const PublicTransportTypeIconMap: Record<PublicTransportType, IconGlyphName> = {
  bus: 'bus-solid',
  train: 'train-solid',
  tram: 'tram-solid',
  unknown: 'train-solid',
  walk: 'walking',
}

export interface PublicTransportStation {
  /** Empty for a place that the timetable finds but cannot route to; absent for an end that is still open. */
  id?: string
  name: string
  latitude?: number
  longitude?: number
}

export interface PublicTransportStop {
  station: PublicTransportStation
  /** ISO 8601, with its offset. */
  time: string
  platform?: string
  /** Whole minutes. */
  delay?: number
}

export interface PublicTransportJourney {
  category: string
  number: string
  /** Where the vehicle ends. */
  to: string
  type: PublicTransportType
  free: boolean
}

export interface PublicTransportSection {
  walking: boolean
  journey: PublicTransportJourney | null
  departure: PublicTransportStop
  arrival: PublicTransportStop
}

export interface PublicTransportConnection {
  id: string
  departure: PublicTransportStop
  arrival: PublicTransportStop
  sections: PublicTransportSection[]
}

/** The two ends of a search, as the connections screen takes them. An open end has no id and an empty name. */
export interface TripParams {
  departureId?: string
  departureName: string
  arrivalId?: string
  arrivalName: string
}

export interface PublicTransportStationBoardItem extends Required<TripParams> {
  departure: string
  /** Whole minutes. */
  delay?: number
  transportType: PublicTransportType
  routeNumber: string
  direction: string
  free: boolean
  /** Both empty for a line without colours. */
  routeColor: string
  routeTextColor: string
}
