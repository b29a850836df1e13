/** A block of the timetable's board: one station, several that share a cell, or the way to any other. */
export interface TransportHighlightStation {
  type: 'STANDARD' | 'AVATAR' | 'CUSTOM_LOCATION'
  size: 'FULL' | 'HALF'
  contentType: 'public-transport'
  /** The timetable's id of the station. */
  id?: string
  name?: string
  /** The address of its picture; empty without one. */
  image?: string
  /** Lower comes first. */
  priority?: number
  children?: Partial<TransportHighlightStation>[]
}
