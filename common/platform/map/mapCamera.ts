import { isOnGlobe } from './onGlobe'

export type Coordinate = [longitude: number, latitude: number]
type Padding = [vertical: number, horizontal: number]

/** Moves the map on screen. Durations are milliseconds. */
export interface MapCamera {
  flyTo(center: Coordinate, duration?: number, zoomLevel?: number): void
  /** Takes two opposite corners in any order. */
  fitBounds(corner: number[], oppositeCorner: number[], padding?: Padding, duration?: number): void
  setCamera(view: { centerCoordinate: Coordinate; zoomLevel: number }): void
}

interface CameraMoves {
  move(center: Coordinate, zoomLevel: number | undefined, duration: number): void
  frame(northEast: Coordinate, southWest: Coordinate, padding: Padding, duration: number): void
}

/** Maps throw at a place that does not exist, and show the whole world for corners that are swapped. */
export const createMapCamera = ({ move, frame }: CameraMoves): MapCamera => ({
  flyTo(center, duration = 0, zoomLevel) {
    if (isOnGlobe(center)) move(center, zoomLevel, duration)
  },
  fitBounds(corner, oppositeCorner, padding = [0, 0], duration = 0) {
    if (!isOnGlobe(corner) || !isOnGlobe(oppositeCorner)) return
    const outermost = (pick: typeof Math.max): Coordinate => [
      pick(corner[0], oppositeCorner[0]),
      pick(corner[1], oppositeCorner[1]),
    ]
    frame(outermost(Math.max), outermost(Math.min), padding, duration)
  },
  setCamera({ centerCoordinate, zoomLevel }) {
    if (isOnGlobe(centerCoordinate)) move(centerCoordinate, zoomLevel, 0)
  },
})
