/*
 * Lists the places a timetable can name: one for each village, at the village's own position,
 * followed by two entries with positions of their own.
 */
import type { Position } from './geo'
import { village, villageIds } from './villages'

/** A railway or bus station as the timetable knows it. */
export interface Station {
  stationId: string
  name: string
  position: Position
}

export const stations: Station[] = [
  ...villageIds.map(id => {
    const { stationId, name, position } = village(id)
    return { stationId, name, position }
  }),
  { stationId: '8599113', name: 'Ospizi Lischna', position: [9.9851, 46.4252] },
  { stationId: '8599114', name: 'Val Tamberla', position: [9.9246, 46.4704] },
]
